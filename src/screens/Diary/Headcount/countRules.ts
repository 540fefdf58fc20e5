import type { PlanActualRow } from '~/services/Diary/diary';
import type { CountedPart } from '~/services/Diary/headcount';
import { groupBy } from '~/utils/ArrayHelper';
import { isMissing } from '~/utils/amounts';

/** What is typed into a count: whole numbers, as "1,200" is one. Nothing when it is emptied. */
export const toCount = (text: string) =>
  text
    .replace(/[,，\s]/g, '')
    .match(/^\d+/)?.[0]
    .replace(/^0+(?=\d)/, '');

/** Whether somebody counted it: nobody came is a count too. */
export const isCounted = ({ planAmount, actualAmount }: PlanActualRow) =>
  !isMissing(planAmount) || !isMissing(actualAmount);

export const isHalfCounted = ({ planAmount, actualAmount }: PlanActualRow) =>
  isMissing(planAmount) !== isMissing(actualAmount);

/** What a row counts: a work type or a machine, at whatever part. */
export const itemOf = ({ originalId, id, name }: PlanActualRow) => originalId || id || name || '';

/** A row for something that is still to be counted. */
const blank = (template: PlanActualRow): PlanActualRow => ({
  ...template,
  planAmount: undefined,
  actualAmount: undefined,
});

export type Merge = (rows: readonly PlanActualRow[], templates: readonly PlanActualRow[]) => PlanActualRow[];

/** Rows as the templates have them, behind those of something else; what was counted twice stays twice. */
export const inTemplateOrder: Merge = (rows, templates) => {
  const rowsOf = new Map(groupBy(rows, itemOf).map(({ key, data }) => [key, data]));
  const listed = templates.flatMap((template) => {
    const own = rowsOf.get(itemOf(template));
    rowsOf.delete(itemOf(template));
    return own?.map((row) => ({ ...row, id: template.id })) ?? [blank(template)];
  });
  return [...rows.filter((row) => rowsOf.has(itemOf(row))), ...listed];
};

/** Rows as they are, and below them the templates of what isn't among them. */
export const givenFirst: Merge = (rows, templates) => {
  const given = new Set(rows.map(itemOf));
  return [...rows, ...templates.filter((template) => !given.has(itemOf(template))).map(blank)];
};

/** Rows by the names that the templates have now, but for those that were taken over from a headcount. */
export function asNamed(rows: readonly PlanActualRow[], templates: readonly PlanActualRow[]) {
  const names = new Map(templates.map((template) => [itemOf(template), template.name]));
  return rows.map((row) => (row.isSynch === 1 ? row : { ...row, name: names.get(itemOf(row)) ?? row.name }));
}

/** What is sent of a part: its rows with figures. */
export const countedPart = ({ position, itemList }: CountedPart): Required<CountedPart> => ({
  position: position ?? '',
  itemList: (itemList ?? []).filter(isCounted),
});

/** What keeps a day's headcount from being sent. */
export function faultOfHeadcount(workers: CountedPart, machines: CountedPart) {
  const kinds = [
    { ...countedPart(workers), name: '工种', title: '点人员' },
    { ...countedPart(machines), name: '机械', title: '点机械' },
  ];
  const half = kinds.find(({ itemList }) => itemList?.some(isHalfCounted));
  if (half) return `请填写${half.name}数量`;
  for (const { itemList, position, name, title } of kinds) {
    if (itemList?.length && !position) return `请填写${title}施工部位`;
    if (!itemList?.length && position) return `请填写${name}信息`;
  }
  if (!kinds.some(({ itemList }) => itemList?.length)) return '请填写人员或机械数量';
}

/**
 * Rows as a diary takes them over, with the part chosen for them: what was added is there, and what is older stays where it
 * was. With nothing added another part than at first is a correction of all.
 */
export function placedAt(rows: readonly PlanActualRow[], position: string, isOther: boolean) {
  const hasAdded = rows.some((row) => row.isSynch !== 1 && !row.position);
  return rows.map((row) => {
    if (row.isSynch === 1 || (row.position && (hasAdded || !isOther))) return row;
    return { ...row, position };
  });
}

/** Whether its figures can only be read. */
export const isFixedRow = ({ isEditable, isSynch }: PlanActualRow) => isEditable === 0 || isSynch === 1;
