import dayjs from 'dayjs';
import { pickerDate } from '~/components/pickers/picker';
import type { MaterialRow } from '~/services/Material/material';

/** What the service says of the quantities, by `supplierMaterial`. */
export type Counts = Readonly<Record<string, MaterialRow | undefined>>;

/** Only materials of the budget have figures to compare with. */
export const hasFigures = (row: MaterialRow) => Number(row.addSource) === 1;

export const countQueries = (rows: readonly MaterialRow[] | null | undefined, projectId: string | undefined) =>
  (rows ?? [])
    .filter(hasFigures)
    .map(({ supplierMaterial, applyCount }) => ({ projectId, supplierMaterial, applyCount }));

const hasCount = ({ applyCount }: MaterialRow) => String(applyCount ?? '') !== '';

export const isAbnormal = (row: MaterialRow, counts: Counts) =>
  hasFigures(row) && hasCount(row) && Boolean(counts[row.supplierMaterial ?? '']?.isRed);

/** What keeps these materials from being applied for, if anything. */
export function faultOfApplication(rows: readonly MaterialRow[]) {
  if (!rows.length) return '请选择材料';
  if (rows.some((row) => !hasCount(row) || !row.arrivalDate)) return '请完善材料申请数量和进场时间';
  if (rows.some(({ applyCount }) => !(Number(applyCount) > 0))) return '申请数量只能为大于0的数字';
}

/** Completes with nothing when the person cancels. */
export const pickArrivalDate = (from?: string | null) =>
  pickerDate({ selectedValue: dayjs(from || undefined).format('YYYY-MM-DD'), maxYear: dayjs().year() + 3 }).catch(
    () => undefined,
  );
