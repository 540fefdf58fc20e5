import { isGiven, leadingNumber, workloadOf } from '~/screens/Machinery/shared/sheetRules';
import type {
  DailyLeaseSheet,
  DaySheet,
  Figure,
  MachineRegisterSheet,
  OtherFeeSheet,
} from '~/services/Machinery/machinery';
import { decimal, isMissing, sumOf } from '~/utils/amounts';

export const dailyTypes = [
  { id: 1, label: '日常租赁' },
  { id: 2, label: '其他租赁' },
];

/** A count never entered has no settlement quantity; a cleared one has 0.000. */
export const total = (length: Figure, weight: Figure, count: Figure) =>
  count === undefined || count === null
    ? undefined
    : decimal(leadingNumber(length, 1)).times(leadingNumber(weight, 1)).times(leadingNumber(count, 0)).toFixed(3);

export const settled = ({ length, weight, todayInCount, todayOutCount }: DailyLeaseSheet) => ({
  settlementInCount: total(length, weight, todayInCount),
  settlementOutCount: total(length, weight, todayOutCount),
});

export const extraFeesOf = ({ otherFees }: OtherFeeSheet) =>
  sumOf(otherFees, ({ remarkPrice, remarkCost }) => leadingNumber(remarkPrice ?? remarkCost, 0));

export const feeTotal = (sheet: OtherFeeSheet) =>
  decimal(leadingNumber(sheet.quantity, 1)).times(leadingNumber(sheet.price, 0)).plus(extraFeesOf(sheet)).toNumber();

const hasSupplier = (sheet: DaySheet) => sheet.supplierId && sheet.supplierName;

export function faultOfMachine(sheet: MachineRegisterSheet) {
  const { materialName, schedules, periodType } = workloadOf(sheet);
  if (!hasSupplier(sheet)) return '请选择供应商';
  if (!materialName) return '请选择机械';
  if (!schedules?.length) return '请填写工作内容';
  const open = periodType === 1 && schedules.find(({ start, end }) => !start || !end);
  if (open) return open.start ? '请选择停机时间' : '请选择开机时间';
}

export function faultOfLease(sheet: DailyLeaseSheet) {
  if (!hasSupplier(sheet)) return '请选择供应商';
  if (!isGiven(sheet.supplierMaterial)) return '请选择品名';
  if (!isGiven(sheet.price)) return '请输入单价';
  if (!sheet.todayInCount && !sheet.todayOutCount) return '请输入进场数量或出场数量';
}

export function faultOfFee(sheet: OtherFeeSheet) {
  if (!hasSupplier(sheet)) return '请选择供应商';
  if (!sheet.content) return '请输入工作内容';
  if (isMissing(sheet.price)) return '请输入单价';
}
