import type { MaterialRow } from '~/services/Material/material';
import type { OverReceiptBand } from '~/services/Receiving/receiving';
import { CompareNum, decimal } from '~/utils/amounts';

/** What the project's bands say of receiving more of a material than is due. */
export function judgeOverReceipt(
  { receiptCount, residueCount }: Pick<MaterialRow, 'receiptCount' | 'residueCount'>,
  bands: readonly OverReceiptBand[] | null | undefined,
) {
  const over = CompareNum(receiptCount, residueCount) ?? 0;
  if (over <= 0) return { isOver: false, needsApproval: false, exceedsMaximum: false };
  const due = decimal(residueCount);
  const percent = due.eq(0) ? Number.POSITIVE_INFINITY : decimal(over).times(100).div(due).toNumber();

  let maximum = 0;
  let needsApproval = false;
  for (const { startScope, endScope, approveId } of bands ?? []) {
    // An open band lifts the limit.
    maximum = endScope ? Math.max(maximum, endScope) : 0;
    needsApproval = Boolean(approveId) && percent > (startScope ?? 0) && (!endScope || percent <= endScope);
    if (needsApproval) break;
  }
  return { isOver: true, needsApproval, exceedsMaximum: maximum > 0 && percent > maximum };
}
