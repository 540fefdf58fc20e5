import type { ContractDetailRecord } from '~/services/Contract/contract';
import { contractCategories } from '~/services/Contract/contract';
import { decimal } from '~/utils/amounts';

interface BarEntry {
  title: string;
  figure: string | number;
  /** Of the largest figure; none while all are 0. */
  percent?: number;
}

const isIncome = ({ category }: ContractDetailRecord) => category === contractCategories.CONTRACT_CLIENT;

export function barsOf(contract: ContractDetailRecord): BarEntry[] {
  const entries: [title: string, figure: ContractDetailRecord['contractAmount']][] = isIncome(contract)
    ? [
        ['审定产值', contract.completeOutputAmount],
        ['已收款', contract.accumulatedIncome],
      ]
    : [
        ['对账额', contract.reconciliationSettlementAmount],
        ['应付款', contract.payableAmount],
        ['已付款', contract.contractPaidAmount],
      ];
  entries.push(['发票额', contract.contractInvoiceAmount]);
  const figures = [
    contract.contractAmount,
    contract.reconciliationSettlementAmount,
    ...entries.map(([, figure]) => figure),
  ];
  const scale = Math.max(...figures.map((figure) => Number(figure) || 0));
  entries.unshift(['合同额', contract.signContractAmount]);

  return entries.map(([title, figure]) => ({
    title,
    figure: figure || 0,
    // Cut, so that only the whole reads 100%.
    percent: scale > 0 ? decimal(figure).times(100).div(scale).round(2, 0).toNumber() : undefined,
  }));
}

/** A fraction as a percentage, cut after two decimals. */
export const ratioText = (ratio: unknown) => (Number(ratio) ? `${decimal(ratio).times(100).round(2, 0)}%` : '- -');

export function ratiosOf(contract: ContractDetailRecord): [label: string, value: string | number][] {
  const unpaidContract: [string, string | number] = ['合同未付款', contract.unpaidContract || 0];
  const unpaidInvoices: [string, string | number] = ['发票未付款', contract.unpaidInvoices || 0];
  return isIncome(contract)
    ? [
        ['合同收款比例', ratioText(contract.paymentProportion)],
        ['发票收款比例', ratioText(contract.invoicePayment)],
        unpaidContract,
        unpaidInvoices,
      ]
    : [
        ['合同支付比例', ratioText(contract.paymentProportion)],
        ['对账支付比例', ratioText(contract.settlementPaymentRatio)],
        ['发票支付比例', ratioText(contract.invoicePayment)],
        unpaidContract,
        ['对账未付款', contract.settlementUnpaid || 0],
        unpaidInvoices,
      ];
}
