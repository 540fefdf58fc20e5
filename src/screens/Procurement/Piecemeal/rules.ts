import type { PiecemealOrder } from '~/services/Expense/reimbursement';
import type { MaterialRow } from '~/services/Material/material';
import type { PiecemealPurchase } from '~/services/Procurement/piecemeal';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { decimal, isMissing, isPositive } from '~/utils/amounts';
import { getToday } from '~/utils/date';

const CASH = 0;
export const ON_ACCOUNT = 1;

export const settlementMethods = [
  { id: CASH, title: '现金支付', desc: '使用现金支付，后续通过报销或备用金等进行核销' },
  { id: ON_ACCOUNT, title: '非现金支付', desc: '采用对账、付款申请等流程进行支付' },
];

export const settlementText = (method: unknown) => (method === CASH ? '现金支付' : '非现金支付');

/** What the form holds besides its materials. */
export interface PiecemealValues {
  supplier?: SupplierRecord;
  settlementMethod: number;
  approachDate?: string | null;
  remark?: string | null;
}

/** Of a stored purchase, a draft, or none. */
export function valuesOf(purchase: PiecemealPurchase = {}): PiecemealValues {
  const { supplierId, supplierName, contactUser, contactPhone, remark } = purchase;
  return {
    supplier: supplierId ? { supplierId, supplierName, contactUser, contactPhone } : undefined,
    settlementMethod: purchase.settlementMethod ?? CASH,
    approachDate: purchase.approachDate || getToday(),
    remark,
  };
}

/** What the approval of a purchase carries, as the form keeps it. */
export const purchaseOf = ({
  items,
  arrivalDate,
  settlementMethodText,
  ...order
}: PiecemealOrder): PiecemealPurchase => ({
  ...order,
  id: undefined,
  approachDate: arrivalDate,
  settlementMethod: settlementMethods.find(({ title }) => title === settlementMethodText)?.id,
  itemsList: items?.map((line) => ({
    ...line,
    calledCount: line.calledCount ?? line.count,
    images: line.images ?? (line.materialFile as MaterialRow['images']),
  })),
});

export const bodyOf = ({ supplier, settlementMethod, approachDate, remark }: PiecemealValues): PiecemealPurchase => ({
  ...supplier,
  remark,
  receiveSetting: settlementMethod,
  settlementMethod,
  approachDate: settlementMethod === ON_ACCOUNT ? approachDate : undefined,
});

/** The first thing that keeps the purchase from being sent. */
export function faultOfPurchase(values: PiecemealValues, lines: readonly MaterialRow[]) {
  if (!values.supplier?.supplierName) return '请选择供应商';
  if (!lines.length) return '请选择材料';
  if (lines.some(({ price, calledCount }) => isMissing(price) || !isPositive(calledCount)))
    return '请完善采购单价或者采购数量';
  if (values.settlementMethod === ON_ACCOUNT && !values.approachDate) return '请选择进场时间';
}

const figureOf = (typed: unknown) => decimal(Number.parseFloat(String(typed)));

export const withPrice = (line: MaterialRow): MaterialRow => ({
  ...line,
  isApply: 1,
  procurementPrice: figureOf(line.calledCount).times(figureOf(line.price)).toNumber(),
});
