import { isEmpty } from '~/screens/Material/shared/rows';
import type { ReceiptRemark } from '~/services/receipt';
import { regExp } from '~/utils/amounts';

export const isFigure = (value: unknown) => regExp.Reg_Number.test(String(value));

/** What is wrong with the extra costs of a receipt, if anything. */
export function findCostProblem({ receiptCostRemarkList }: ReceiptRemark) {
  const costs = receiptCostRemarkList ?? [];
  if (costs.some(({ remarkName }) => !remarkName)) return '额外费用名称不能为空';
  if (costs.some(({ remarkCost }) => isEmpty(remarkCost))) return '额外费用金额不能为空';
  if (costs.some(({ remarkCost }) => !isFigure(remarkCost))) return '额外费用金额不合法';
}
