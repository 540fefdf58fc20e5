import { faultOfCosts, isFigure } from '~/screens/Receiving/shared/checks';
import type { MaterialRow } from '~/services/Material/material';
import type { ReceiptRemark, ReceivingSetting, ReceivingSheet } from '~/services/Receiving/receiving';
import { calcListTotal, decimal, sumOf } from '~/utils/amounts';
import { getToday } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { overlaid } from '~/utils/objects';
import type { ReceiveSheetRouteParams } from './routes';

export const SheetStatus = { REGISTERED: 1, CONFIRMED: 2 } as const;
export type SheetStatus = (typeof SheetStatus)[keyof typeof SheetStatus];

type FromType = ReceiveSheetRouteParams['ReceiveMaterial']['fromType'];

export interface Sheet extends ReceivingSheet {
  /** The amount follows the materials and the extra costs. */
  isCalculate?: boolean;
  contactUser?: string | null;
  contactPhone?: string | null;
}

export interface CalledOrder extends Sheet {
  source?: number | null;
  itemsList?: readonly MaterialRow[] | null;
}

/** Whether a delivery is being received now, as against a sheet that is on record. */
export const isReceiving = (fromType: FromType) => !fromType || fromType === 'waitingReceive';

export const newSheet = (signer?: string, signerId?: string): Sheet => ({
  signTime: getToday(),
  signer,
  signerId,
  receiptType: 1,
  isCalculate: true,
});

const overlaidWith = (blank: Sheet, record: Sheet): Sheet => ({
  ...overlaid({ ...blank, receiptType: 2, totalImageList: [], imageList: [], approvalImageList: [] }, record),
  supplierId: record.supplierId || undefined,
  supplierName: record.supplierName || undefined,
});

export const fromRecord = (blank: Sheet, record: ReceivingSheet): Sheet => ({
  ...overlaidWith(blank, record),
  itemInfoList: (record.receiptItemInfoList ?? []).map((item) => ({ ...item, oldReceiptCount: item.receiptCount })),
  isCalculate: 'deliverOrderAmount' in record,
});

/** Everything that was called is taken to have come, until the receiver says otherwise. */
export const fromOrder = (blank: Sheet, order: CalledOrder): Sheet => ({
  ...overlaidWith(blank, order),
  id: undefined,
  calledOrderId: order.id,
  calledOrderSource: order.source,
  itemInfoList: (order.itemsList ?? []).map((item) => ({ ...item, receiptCount: item.calledCount })),
  deliverOrderAmount: calcListTotal(order.itemsList ?? [], ['calledCount', 'price']),
});

export function titleOf(fromType: FromType, { calledOrderId }: Sheet) {
  if (!fromType) return '手动收料';
  return calledOrderId ? '收料单' : '手动收料单';
}

/** A change of materials or extra costs, with the amount that goes with it. */
export function withAmount(sheet: Sheet, change: Sheet): Sheet {
  if (!sheet.isCalculate) return change;
  const { itemInfoList, receiptRemark } = { ...sheet, ...change };
  const goods = sumOf(itemInfoList, ({ receiptCount, price }) => decimal(receiptCount).times(decimal(price)));
  const total = sumOf([goods, sumOf(receiptRemark?.receiptCostRemarkList, 'remarkCost')]);
  return { ...change, deliverOrderAmount: formatNumber(total, '0.00') };
}

export type SheetAction = 'register' | 'confirm' | 'cancel' | 'confirmRecorded' | 'edit' | 'saveChanges';

interface Situation {
  fromType: FromType;
  status?: number | null;
  maySave: boolean;
  mayConfirm: boolean;
  /** Also while that isn't known. */
  isSettled: boolean;
  isEdit: boolean;
}

/** What the footer offers, from left to right. */
export function actionsOf({ fromType, status, maySave, mayConfirm, isSettled, isEdit }: Situation): SheetAction[] {
  if (fromType === 'detail') return [];
  if (isReceiving(fromType))
    return [...(maySave ? ['register' as const] : []), ...(mayConfirm ? ['confirm' as const] : [])];
  if (status === SheetStatus.REGISTERED) return mayConfirm ? ['cancel', 'confirmRecorded'] : ['cancel'];
  if (status !== SheetStatus.CONFIRMED || isSettled) return [];
  return isEdit ? ['saveChanges'] : ['cancel', 'edit'];
}

/** Whether one of these keeps what is filled in. */
export const hasSaving = (actions: readonly SheetAction[]) =>
  actions.some((action) => action !== 'cancel' && action !== 'edit');

/** What every sheet needs, also one that is only registered. */
export function faultOfBasics(sheet: Sheet, fromType: FromType) {
  if (!sheet.supplierName) return '请选择供应商';
  if (isReceiving(fromType) && !sheet.deliverWatermarkImages?.length) return '请选择送货单照片';
}

export function faultOfConfirmation(sheet: Sheet, { needTotalImage }: ReceivingSetting) {
  const items = sheet.itemInfoList ?? [];
  if (needTotalImage && !sheet.approachImages?.length) return '请选择车辆进场照';
  if (!items.length) return '请至少添加一种材料';
  if (!sheet.signerId) return '请选择收料人';
  if (items.some(({ receiptCount }) => receiptCount == null)) return '必须填写材料数量';
  if (items.some(({ receiptCount }) => !isFigure(receiptCount))) return '材料数量不合法';
  return faultOfCosts(sheet.receiptRemark ?? {});
}

/** The remark with the two flags that say what it holds. */
export function flagged(remark: ReceiptRemark | null | undefined): ReceiptRemark {
  const costs = remark?.receiptCostRemarkList ?? [];
  const isHaveQuality = Boolean(remark?.qualityRemark || remark?.qualityImages?.length);
  return {
    ...remark,
    isHaveCost: costs.length > 0,
    receiptCostRemarkList: costs,
    isHaveQuality,
    ...(!isHaveQuality && { qualityRemark: '', qualityImages: [] }),
  };
}
