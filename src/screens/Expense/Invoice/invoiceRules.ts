import type { Fault } from '~/components/form/faults';
import type { FormProject } from '~/components/hooks/useFormProject';
import { type InvoiceRecord, InvoiceStatus, type RecognisedInvoice } from '~/services/Expense/invoice';
import { decimal, sumOf } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { changeInvoiceFormItemList, sentAmount } from './shared/invoiceItems';

/** Stands among the contracts for having none. */
export const NO_CONTRACT = '无';

const specialKinds: unknown[] = ['专用发票', '电子发票(专用发票)', '电子专用发票'];

/** The other side as it was read off the photo. */
export const partyOf = (read: Pick<InvoiceRecord, 'sellerInfo' | 'purchaserInfo'>, nature: number) =>
  nature === 2 ? read.purchaserInfo : read.sellerInfo;

export const noParty = {
  counterPartyName: '',
  counterRegisterNum: '',
  counterPartyBank: '',
  counterPartyBankAccount: '',
};

/** What the form starts with after a recognition. */
export function fromRecognition(read: RecognisedInvoice, companyName?: string): InvoiceRecord {
  const nature = read.sellerName && read.sellerName === companyName ? 2 : 1;
  return {
    ...read,
    // Beside a seller that wasn't read stands the purchaser, which is our own company.
    ...(nature === 1 && noParty),
    ...partyOf(read, nature),
    nature,
    type: specialKinds.includes(read.type) ? 1 : 2,
    invoiceDetailsList: changeInvoiceFormItemList(read.invoiceDetailsList),
  };
}

/** What the form starts with when an invoice is edited. */
export const fromStored = (invoice: InvoiceRecord): InvoiceRecord => ({
  ...invoice,
  contractId: invoice.contractId || NO_CONTRACT,
  invoiceDate: formatDate(invoice.invoiceDate)?.toString(),
  enterDate: formatDate(invoice.enterDate)?.toString(),
});

const needed: [field: keyof InvoiceRecord, message: string][] = [
  ['nature', '请选择发票性质'],
  ['counterPartyName', '请输入交易方'],
  ['contractId', '请选择合同'],
  ['counterRegisterNum', '请输入纳税人识别号'],
  ['type', '请选择开票类型'],
  ['isElectronic', '请选择发票类型'],
  ['invoiceDate', '请选择开票日期'],
  ['enterDate', '请选择入账日期'],
  ['number', '请输入发票号码'],
  ['billingAmount', '请输入金额合计'],
  ['taxAmount', '请输入税额合计'],
  ['billingAmountTax', '请输入价税合计'],
];

const namedItems = ({ invoiceDetailsList }: InvoiceRecord) => invoiceDetailsList?.filter((item) => item.name) ?? [];

/** The first thing that keeps the form from being sent. */
export function faultOfInvoice(values: InvoiceRecord, hasProject: boolean): Fault | undefined {
  const isGiven = (key: keyof InvoiceRecord) =>
    (values[key] && values[key] !== '-') ||
    (key === 'isElectronic' && values[key] === 0) ||
    (key === 'contractId' && !hasProject);
  const missing = needed.find(([key]) => !isGiven(key));
  if (missing) return missing;

  const items = namedItems(values);
  if (!items.length || items.some((item) => !item.billingAmount)) return ['invoiceDetailsList', '请先完善发票明细信息'];
  const sum = sumOf(changeInvoiceFormItemList(items), 'totalAmount');
  if (!decimal(values.billingAmountTax).eq(sum)) return ['billingAmountTax', '价税合计与发票明细价税合计金额不相等'];
}

export const buildInvoice = (values: InvoiceRecord, id?: string, project?: FormProject): InvoiceRecord => ({
  ...values,
  billingAmount: sentAmount(values.billingAmount),
  taxAmount: sentAmount(values.taxAmount),
  billingAmountTax: sentAmount(values.billingAmountTax),
  invoiceDetailsList: changeInvoiceFormItemList(namedItems(values)),
  files: values.files ?? [],
  contractId: values.contractId === NO_CONTRACT ? undefined : values.contractId,
  id,
  ...project,
});

/** What the viewer can do with an invoice. */
export function actionsOf({ status, isOwner, processId }: InvoiceRecord) {
  const isApproved = status === InvoiceStatus.APPROVED;
  const canSubmit = Boolean(isOwner) && (status === InvoiceStatus.DRAFT || status === InvoiceStatus.REJECTED);
  return { canSubmit, canEdit: canSubmit || (isApproved && !processId), canVoid: isApproved && Boolean(isOwner) };
}
