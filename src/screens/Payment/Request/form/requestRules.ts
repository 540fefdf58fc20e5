import { type Fault, faultOf } from '~/components/form/faults';
import { decimal, exceeds, isPositive, sumOf } from '~/utils/amounts';
import { labels, PayType, type RowKey } from '../vocabulary';
import { deductionOf, linkedTotals, type RequestValues } from './requestValues';

export const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && !value.length);

export const faultOfDeduction = (deduction: unknown, applyAmount: unknown, advance: unknown) =>
  (exceeds(deduction, applyAmount) && '抵扣金额不得大于申请支付金额') ||
  (exceeds(deduction, advance) && '抵扣金额不得大于预付款可用金额') ||
  undefined;

/** Labour, subcontracts and settlement sheets bring their own cost categories. */
export const hasCostRows = (type: number) => type !== PayType.LABOR && type !== PayType.SUBCONTRACT;
export const needsCostRows = (type: number, values: RequestValues) =>
  hasCostRows(type) && !linkedTotals(values).relateSettlementTotal;

/** The amount may have changed since it was split. */
const isSplitStale = ({ costCategory, costCategoryInfo, applyAmount }: RequestValues) =>
  costCategory === 2 &&
  !isEmpty(costCategoryInfo) &&
  !decimal(applyAmount).minus(sumOf(costCategoryInfo, 'amount')).round(2).eq(0);

/** The first thing that keeps a request from being saved. */
export function faultOfRequest(type: number, values: RequestValues, advance: unknown): Fault | undefined {
  const { applyAmount, isAdvanceDeduction } = values;
  const isLabor = type === PayType.LABOR;
  const mayDeduct = type === PayType.SUPPLIER;
  const needsCosts = needsCostRows(type, values);
  const totals = Object.values(linkedTotals(values));
  const deduction = deductionOf(values);
  const overdrawn = faultOfDeduction(deduction, applyAmount, advance);
  const problems: [fails: unknown, field: RowKey, message: string][] = [
    [!values.name?.trim(), 'name', '请输入单据名称'],
    [isLabor && !values.teamInfo?.id, 'teamInfo', '请选择班组'],
    [!isLabor && !values.supplierInfo?.supplierId, 'supplierInfo', '请选择收款单位'],
    [type === PayType.SUBCONTRACT && !values.subpackageInfo?.id, 'subpackageInfo', '请选择分包工程'],
    [!isLabor && isEmpty(values.contractId), 'contractId', '请选择合同'],
    [type === PayType.TAX_REFUND && isEmpty(values.relateInvoice), 'relateInvoice', '请选择关联发票'],
    [type === PayType.PURCHASE && isEmpty(values.relatePurchase), 'relatePurchase', '请选择关联采购单'],
    [!isPositive(applyAmount), 'applyAmount', '请输入申请支付金额'],
    [totals.some((total) => total && exceeds(applyAmount, total)), 'applyAmount', '请检查申请支付金额'],
    [mayDeduct && exceeds(advance, 0) && isEmpty(isAdvanceDeduction), 'isAdvanceDeduction', '请选择是否使用预付款抵扣'],
    [mayDeduct && isAdvanceDeduction === 1 && !isPositive(deduction), 'advanceDeductionAmount', '请输入抵扣金额'],
    [overdrawn, 'advanceDeductionAmount', overdrawn ?? ''],
    [needsCosts && !values.costCategory, 'costCategory', '请选择成本分类'],
    [needsCosts && isEmpty(values.costCategoryInfo), 'costCategoryInfo', '请选择分类明细'],
    [isSplitStale(values), 'costCategoryInfo', '请分配完付款金额'],
    [isEmpty(values.applyUserInfo), 'applyUserInfo', '请选择申请人'],
  ];
  return faultOf(problems);
}

export function submitQuestion(type: number, values: RequestValues) {
  return type === PayType.PURCHASE && exceeds(linkedTotals(values).procTotal, values.applyAmount)
    ? '采购单只能使用一次。本次申请支付金额小于采购单金额，请确认是否生成付款申请。'
    : '是否确认提交?';
}

const amountRows: RowKey[] = ['applyAmount', 'isAdvanceDeduction', 'advanceDeductionAmount', 'costCategoryInfo'];
const underContract: RowKey[] = ['relateSettlement', ...amountRows];
const underPayee: RowKey[] = ['contractId', 'relateInvoice', 'relatePurchase', ...underContract];

/** The rows that no longer hold once that one has another value. */
export const dependentRows = {
  supplierInfo: ['subpackageInfo', ...underPayee] as RowKey[],
  teamInfo: underPayee,
  subpackageInfo: underPayee,
  contractId: underContract,
};

/** What to tell somebody who opens a row before those that it needs; `before` is that row. */
export function missingBefore(before: RowKey, type: number, values: RequestValues) {
  const choices: RowKey[] =
    type === PayType.LABOR
      ? ['teamInfo']
      : ['supplierInfo', ...(type === PayType.SUBCONTRACT ? ['subpackageInfo' as const] : []), 'contractId'];
  const needed = before === 'relatePurchase' ? choices.slice(0, 1) : choices;
  const own = needed.indexOf(before);
  const missing = (own < 0 ? needed : needed.slice(0, own)).find((key) => isEmpty(values[key]));
  return missing && `请先选择${labels[missing]}`;
}
