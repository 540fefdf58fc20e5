import type { ContractPaymentSummary } from '~/services/Payment/paymentRequest';
import { decimal, regExp } from '~/utils/amounts';
import { MONTHLY } from './codes';

export interface AmountLimits {
  /** The way of settlement: only monthly payments have limits. */
  isAdvance?: number | null;
  planDetail?: ContractPaymentSummary | null;
  earlyWarningAmount?: number | string | null;
}

/** Which of the contract's figures would be exceeded once this amount is paid too. */
export function excessTags(amount: unknown, { isAdvance = MONTHLY, planDetail, earlyWarningAmount }: AmountLimits) {
  if (isAdvance !== MONTHLY || !regExp.Reg_Number.test(String(amount)) || !Number(amount)) return [];
  const total = decimal(amount).plus(decimal(planDetail?.accumulatePaymentAmount)).round(2);
  const limits = {
    超对账: planDetail?.accumulateSettlementAmount,
    超合同: planDetail?.contractAmount,
    超发票: planDetail?.contractInvoiceAmount,
    超合同预警值: earlyWarningAmount,
  };
  return Object.entries(limits).flatMap(([tag, limit]) => (Number(limit) && total.gt(decimal(limit)) ? tag : []));
}
