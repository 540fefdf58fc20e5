import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { InvoiceAmountField } from './shared/InvoiceAmountField';
import { InvoiceChoiceField } from './shared/InvoiceChoiceField';
import InvoiceFormField from './shared/InvoiceFormField';
import { InvoicePhotoField } from './shared/InvoicePhotoField';
import { itemColumns } from './shared/itemColumns';
import { ElectronicOptions, NatureOptions, TypeOptions } from './shared/options';

const field =
  (editor: Pick<FormFieldSchema, 'type' | 'component'>, settings?: FormValues) =>
  (dataKey: string, label: string, { required = true, ...comConfig }: FormValues = {}): FormFieldSchema => ({
    ...editor,
    dataKey,
    label,
    required,
    comConfig: { isTable: true, noBorder: false, ...settings, ...comConfig },
  });

const text = field({ type: 'singleInput' }, { placeholder: '请输入' });
const figure = field({ type: 'singleInput' }, { placeholder: '请输入', keyboardType: 'numeric' });
const amount = field(
  { component: InvoiceAmountField },
  { placeholder: '请输入', keyboardType: 'numeric', maxLength: 11 },
);
const choice = field({ component: InvoiceChoiceField });
const date = field({ type: 'selectDate' }, { placeholder: '请选择' });
const select = field({ type: 'select' }, { placeholder: '请选择', isLabelCenter: true });
const optional = { required: false };

interface InvoiceFieldSettings {
  /** None for an invoice of the company. */
  contracts?: readonly { label: string; value: string }[];
  /** Why none of them can be chosen yet. */
  contractObstacle?: string | false;
  onNatureChange: (nature: number) => void;
}

/** The stars are marks only: `faultOfInvoice` decides. */
export const invoiceFields = ({
  contracts,
  contractObstacle,
  onNatureChange,
}: InvoiceFieldSettings): FormFieldSchema[] => [
  field({ component: InvoicePhotoField })('invoiceFile', '发票照片', { preview: true }),
  choice('nature', '发票性质', { options: NatureOptions, onChange: onNatureChange }),
  text('counterPartyName', '交易方', { popoverHintText: '如公司未在供应商列表中，提交后将会自动新增！' }),
  ...(contracts ? [select('contractId', '合同名称', { options: contracts, obstacle: contractObstacle })] : []),
  text('counterRegisterNum', '纳税人识别号', { maxLength: 20 }),
  text('counterPartyBank', '开户银行', { ...optional, maxLength: 20 }),
  figure('counterPartyBankAccount', '银行账号', { ...optional, maxLength: 25 }),
  choice('type', '开票类型', { options: TypeOptions }),
  choice('isElectronic', '发票类型', { options: ElectronicOptions }),
  date('invoiceDate', '开票日期'),
  date('enterDate', '入账日期'),
  figure('number', '发票号码', { maxLength: 20 }),
  figure('code', '发票代码', { ...optional, maxLength: 20 }),
  amount('billingAmount', '金额合计(元)'),
  amount('taxAmount', '税额合计(元)'),
  amount('billingAmountTax', '价税合计(元)'),
  field({ component: InvoiceFormField }, { isSpace: false })('invoiceDetailsList', '发票明细', {
    ...optional,
    columns: itemColumns,
    fixed: true,
    hasTotal: true,
  }),
  field({ type: 'imagePicker' })('files', '上传附件(如:销货清单)', { ...optional, imageSize: 54 }),
  field({ type: 'textarea' })('remarks', '备注', { ...optional, noBorder: true, placeholder: '请输入', maxNum: 200 }),
];
