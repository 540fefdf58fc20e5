import { useMemo } from 'react';
import { RowEditorSheet, type RowEditorSheetProps } from '~/components/form/RowEditorSheet';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { getEditorFields, type MaterialTableColumn, toEditorField } from '~/screens/Material/shared/columns';
import type { InvoiceItem } from '~/services/Expense/invoice';
import { InvoiceAmountField } from './InvoiceAmountField';
import { changeInvoiceFormAmount, changeInvoiceFormItemInfo, withTotal } from './invoiceItems';

interface InvoiceGoodsLineSheetProps
  extends Pick<RowEditorSheetProps, 'visible' | 'onClose' | 'index' | 'onDelete' | 'showDelete'> {
  /** The line that is edited. */
  info: InvoiceItem;
  columns?: readonly MaterialTableColumn[] | null;
  onSave: (line: InvoiceItem) => void;
  /** What the lines are called. */
  materialNameKey: string;
}

/** One line of an invoice. Its amounts follow while it is typed. */
export function InvoiceGoodsLineSheet({ columns, materialNameKey, ...sheet }: InvoiceGoodsLineSheetProps) {
  const fields = useMemo(() => [...ofGoods, ...getEditorFields(columns).map(withSign)], [columns]);
  return <RowEditorSheet {...sheet} title={`填写${materialNameKey}明细`} columns={fields} derive={derive} />;
}

/** They may lie below 0. */
const amounts = ['billingAmount', 'taxAmount'];
const withSign = (field: FormFieldSchema): FormFieldSchema =>
  amounts.includes(field.dataKey ?? '') ? { ...field, component: InvoiceAmountField } : field;

const comConfig = { placeholder: '请输入' };

const ofGoods = [
  toEditorField({ dataKey: 'name', label: '名称', required: true, comConfig }),
  toEditorField({ dataKey: 'specification', label: '规格', comConfig }),
  toEditorField({ dataKey: 'unitName', label: '单位', comConfig }),
];

function derive(changed: FormValues, all: FormValues) {
  if (('quantity' in changed && all.unitPrice) || ('unitPrice' in changed && all.quantity)) {
    const { billingAmount, taxAmount, totalAmount } = changeInvoiceFormItemInfo(all);
    return { billingAmount, taxAmount, totalAmount };
  }
  if ('taxRate' in changed || 'billingAmount' in changed) {
    const { taxAmount, totalAmount } = changeInvoiceFormAmount(all);
    return { taxAmount, totalAmount };
  }
  if ('taxAmount' in changed) return { totalAmount: withTotal(all).totalAmount };
}
