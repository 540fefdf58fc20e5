import type { TableColumn } from '~/components/table/tableProps';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';

export interface InvoiceColumn extends MaterialTableColumn, Pick<TableColumn, 'align'> {}

const typed = { placeholder: '请输入' };
const numeric = { ...typed, keyboardType: 'numeric' };
const derived = { editable: false };
const money = { width: 120, align: 'flex-end' } as const;

/** What a line of an invoice tells besides name, specification and unit. */
export const itemColumns: readonly InvoiceColumn[] = [
  { label: '数量', dataIndex: 'quantity', type: 'numberInput', comConfig: typed },
  { label: '单价(元)', dataIndex: 'unitPrice', type: 'numberInput', ...money, comConfig: typed },
  // A discount is a line with an amount below 0.
  {
    label: '金额(元)',
    dataIndex: 'billingAmount',
    required: true,
    ...money,
    comConfig: { ...numeric, isNumDot: false },
  },
  { label: '税率', dataIndex: 'taxRate', width: 90, comConfig: { ...numeric, unit: '%' } },
  { label: '税额', dataIndex: 'taxAmount', ...money, comConfig: { ...numeric, isNumDot: false } },
  { label: '小计', dataIndex: 'totalAmount', ...money, comConfig: derived },
];

/** Words in place of a figure, such as 免税, take no unit. */
export const withUnit = (value: unknown, unit = '') => `${value}${Number.isFinite(Number(value)) ? unit : ''}`;
