import type { ReceiptRemark } from '~/services/Receiving/receiving';
import { decimal, regExp } from '~/utils/amounts';
import { ungrouped } from '~/utils/number';
import { isEmpty } from '~/utils/objects';

export const isFigure = (value: unknown) => regExp.Reg_Number.test(String(ungrouped(value)));

/** A typed figure as it is sent: "1,200." is "1200". What is no figure stays as it is. */
export const cleanFigure = <Value>(value: Value) =>
  typeof value === 'string' && isFigure(value) ? decimal(value).toFixed() : value;

export const cleanCosts = (remark: ReceiptRemark): ReceiptRemark => ({
  ...remark,
  receiptCostRemarkList: remark.receiptCostRemarkList?.map((cost) => ({
    ...cost,
    remarkCost: cleanFigure(cost.remarkCost),
  })),
});

/** What is wrong with the extra costs of a receipt, if anything. */
export function faultOfCosts({ receiptCostRemarkList }: ReceiptRemark) {
  const costs = receiptCostRemarkList ?? [];
  if (costs.some(({ remarkName }) => !remarkName?.trim())) return '额外费用名称不能为空';
  if (costs.some(({ remarkCost }) => isEmpty(remarkCost))) return '额外费用金额不能为空';
  if (costs.some(({ remarkCost }) => !isFigure(remarkCost))) return '额外费用金额不合法';
}
