import type { CostCategoryLine } from '~/services/Expense/invoice';
import type {
  ContractPaymentSummary,
  PayingBank,
  PaymentRequest,
  SupplierContract,
} from '~/services/Payment/paymentRequest';
import { decimal, exceeds, isPositive, sumOf } from '~/utils/amounts';
import { BANK_TRANSFER, MONTHLY, ON_BEHALF, SPLIT_COST, WITHOUT_CONTRACT } from '../shared/codes';

type Payee = Pick<PaymentRequest, 'supplierId' | 'supplierName' | 'bankCardNo' | 'bankCardName' | 'openBank'>;

export interface ContractChoice extends Omit<SupplierContract, 'id'> {
  value: string;
  label: string;
  category?: number | null;
}

/** What the form holds. A row is emptied with null: without any value it would fall back to its first one. */
export interface RequestValues extends PaymentRequest {
  supplier?: Payee | null;
  contractInfo?: ContractChoice | null;
  entrustSupplier?: Payee | null;
}

const noContract: ContractChoice = { value: WITHOUT_CONTRACT, label: '无' };

export const contractChoices = (contracts: readonly SupplierContract[] = []): ContractChoice[] => [
  ...contracts.map((contract) => ({ ...contract, value: contract.id, label: contract.contractName ?? '-' })),
  noContract,
];

/** What a draft or an earlier request hands on as it is. Settlement sheets may have been taken meanwhile. */
const restored = [
  'planPaymentDate',
  'paymentMethod',
  'type',
  'bankCardNo',
  'bankCardName',
  'openBank',
  'applyAmount',
  'advanceDeductionAmount',
  'laborWageSettlements',
  'hasInvoice',
  'costCategory',
  'costCategoryInfo',
  'paymentFile',
  'remark',
] as const satisfies (keyof PaymentRequest)[];

function restoredContract(source: PaymentRequest, contracts?: readonly SupplierContract[]): ContractChoice | null {
  const { contractId, contractName, earlyWarningAmount } = source;
  if (!contractId) return String(source.hasContract) === '0' ? noContract : null;
  if (!contracts) return { value: contractId, label: contractName ?? '-', earlyWarningAmount };
  const offered = contractChoices(contracts).find(({ value }) => value === contractId);
  return offered ? { ...offered, earlyWarningAmount: earlyWarningAmount ?? offered.earlyWarningAmount } : null;
}

export const restoredBankType = (source: PaymentRequest) => source.accountObj?.type ?? source.outBankType;

/** The form as `source` left it, less the contract and the account that the service no longer offers. */
export function initialValuesOf(
  source: PaymentRequest,
  contracts?: readonly SupplierContract[],
  banks?: readonly PayingBank[],
): RequestValues {
  const { supplierId, supplierName, entrustSupplierId, entrustSupplierName, accountObj } = source;
  const accounts = accountObj && banks?.find(({ openBank }) => openBank === accountObj.openBank)?.accountList;
  return {
    ...Object.fromEntries(restored.map((key) => [key, source[key]])),
    isAdvance: source.isAdvance ?? MONTHLY,
    isDeductionAdvance: Number(source.isDeductionAdvance) || 0,
    supplier: supplierId ? { supplierId, supplierName } : null,
    entrustSupplier: entrustSupplierId ? { supplierId: entrustSupplierId, supplierName: entrustSupplierName } : null,
    contractInfo: restoredContract(source, contracts),
    outBankType: restoredBankType(source),
    outOpenBank: accounts,
    accountObj: accounts?.find(({ bankCardNo }) => bankCardNo === accountObj?.bankCardNo),
  };
}

export const accountOf = ({ bankCardNo = null, bankCardName = null, openBank = null }: Payee) => ({
  bankCardNo,
  bankCardName,
  openBank,
});

const noSheets = { reconciliationContractList: null, laborWageSettlements: null };

/** What else changes when the person changes a row. Choosing what is chosen already changes nothing. */
export function consequencesOf(changed: RequestValues, before: RequestValues): RequestValues {
  const { supplier, contractInfo, outOpenBank } = changed;
  const isOther = (key: 'outBankType' | 'costCategory') => key in changed && changed[key] !== before[key];

  if (supplier) return { ...noSheets, ...accountOf(supplier), contractInfo: null };
  if (contractInfo && contractInfo.value !== before.contractInfo?.value) {
    const { costCategory = null, costCategoryInfo = null } = contractInfo;
    return { ...noSheets, applyAmount: '', advanceDeductionAmount: '', costCategory, costCategoryInfo };
  }
  if (isOther('outBankType')) return { outOpenBank: null, accountObj: null };
  if (outOpenBank && outOpenBank !== before.outOpenBank) return { accountObj: null };
  return isOther('costCategory') ? { costCategoryInfo: null } : {};
}

const deductionOf = (values: RequestValues) =>
  (values.isDeductionAdvance === 1 && values.advanceDeductionAmount) || undefined;

/** What is really paid, and what the cost lines add up to. */
export function actualAmountOf(values: RequestValues) {
  if (!values.applyAmount) return undefined;
  const rest = decimal(values.applyAmount).minus(decimal(deductionOf(values)));
  return rest.gt(0) ? rest.toNumber() : '0';
}

function faultOfCosts(lines: readonly CostCategoryLine[], total: unknown) {
  if (!lines.length) return undefined;
  if (lines.some(({ subjectId, amount }) => !subjectId || !isPositive(amount))) return '请完善成本分类和支付金额';
  return decimal(total).eq(sumOf(lines, 'amount')) ? undefined : '成本分类金额之和,必须等于支付金额';
}

/** The first thing that speaks against a form whose required rows are filled. */
export function faultOf(values: RequestValues, summary?: ContractPaymentSummary | null) {
  const deduction = deductionOf(values);
  if (!exceeds(values.applyAmount, 0)) return '申请支付金额必须大于0';
  const split = values.costCategory === SPLIT_COST ? values.costCategoryInfo : null;
  const costs = faultOfCosts(split ?? [], actualAmountOf(values));
  if (costs) return costs;
  if (values.isDeductionAdvance === 1 && !isPositive(deduction)) return '请输入预付款金额';
  if (exceeds(deduction, summary?.contractSurplusAdvanceAmount)) return '预付金额不能大于预付款余额';
  return exceeds(deduction, values.applyAmount) ? '预付金额不能大于申请支付金额' : undefined;
}

const noAccounts = {
  bankCardNo: undefined,
  bankCardName: undefined,
  openBank: undefined,
  outBankType: undefined,
  outOpenBank: undefined,
  accountObj: undefined,
};

/** The request as it is sent: what hidden rows still hold is no part of it. */
export function toRequest(values: RequestValues, summary?: ContractPaymentSummary | null): PaymentRequest {
  const { supplier, contractInfo, entrustSupplier, ...rows } = values;
  const hasContract = contractInfo?.value !== WITHOUT_CONTRACT;
  const entrusted = values.isAdvance === ON_BEHALF ? entrustSupplier : null;
  const sheets = values.reconciliationContractList;
  return {
    ...supplier,
    earlyWarningAmount: contractInfo?.earlyWarningAmount,
    ...summary,
    ...rows,
    ...(values.paymentMethod !== BANK_TRANSFER && noAccounts),
    id: undefined,
    supplierId: supplier?.supplierId,
    supplierName: supplier?.supplierName,
    hasContract: contractInfo ? String(Number(hasContract)) : undefined,
    contractId: hasContract ? contractInfo?.value : undefined,
    contractName: contractInfo?.label,
    advanceDeductionAmount: deductionOf(values),
    isAdvanceDeductionActualAmount: actualAmountOf(values),
    entrustSupplierId: entrusted?.supplierId,
    entrustSupplierName: entrusted?.supplierName,
    reconciliationContractAmount: sheets?.length ? sumOf(sheets, 'payableAmount') : undefined,
    costCategoryInfo: values.costCategoryInfo?.filter(({ subjectId }) => subjectId),
  };
}
