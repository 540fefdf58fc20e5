import type { Amount, PlanActualRow } from '~/services/Diary/diary';
import { groupBy } from '~/utils/ArrayHelper';
import { decimal, isMissing, sumOf } from '~/utils/amounts';

/** A row among those of its name: the first of them reaches over the others. */
export interface GroupedRow extends PlanActualRow {
  rowSpan: number;
  isMergerows: boolean;
  /** Of the whole group; nothing when none of its rows was counted. */
  totalPlanAmount?: number;
  totalActualAmount?: number;
}

interface PlanActualGroup {
  name?: string | null;
  list: GroupedRow[];
}

type AmountField = 'planAmount' | 'actualAmount';

/** What the rows come to: 0 is a count, and no count is none. */
export const totalOf = (rows: readonly PlanActualRow[], field: AmountField) =>
  rows.every((row) => isMissing(row[field])) ? undefined : sumOf(rows, field);

/** The rows by their name, in the order in which the names come first. */
export const getGroupColumnsData = (rows: readonly PlanActualRow[] | null | undefined): PlanActualGroup[] =>
  groupBy(rows, 'name').map(({ key: name, data }) => {
    const totalPlanAmount = totalOf(data, 'planAmount');
    const totalActualAmount = totalOf(data, 'actualAmount');
    return {
      name,
      list: data.map((row, index) => ({
        ...row,
        rowSpan: index ? 0 : data.length,
        isMergerows: data.length > 1,
        totalPlanAmount,
        totalActualAmount,
      })),
    };
  });

/** Of rows that were entered in a diary: nobody is missing. */
const isNormalStatus = ({ diffAmount }: PlanActualRow) => decimal(diffAmount).lt(1);

export const isRectifiedStatus = ({ status }: PlanActualRow) => status === 1;

/** The rows of the groups, or of those alone in which somebody is missing. */
export const getDataSource = (groups: readonly PlanActualGroup[], isAll = false) =>
  groups.filter(({ list }) => isAll || !list.every(isNormalStatus)).flatMap(({ list }) => list);

/** How many work types or machines are all there. */
export const getPersonnelNumber = (groups: readonly PlanActualGroup[]) =>
  groups.filter(({ list }) => list.every(isNormalStatus)).length;

export interface DifferenceLook {
  text: string;
  color: string;
}

/** In words, what came less what was planned. */
export function getDiffInfo({ diffAmount }: { diffAmount?: Amount }): DifferenceLook {
  const difference = decimal(diffAmount).toNumber();
  if (difference < 0) return { text: `缺${-difference}`, color: '#FF1515' };
  if (difference > 0) return { text: `多${difference}`, color: '#008230' };
  return { text: isMissing(diffAmount) ? '' : '正常', color: '#121212' };
}

/** What came less what was planned, once both were counted. */
export const differenceOf = ({ planAmount, actualAmount }: PlanActualRow) =>
  isMissing(planAmount) || isMissing(actualAmount)
    ? undefined
    : decimal(actualAmount).minus(decimal(planAmount)).toNumber();
