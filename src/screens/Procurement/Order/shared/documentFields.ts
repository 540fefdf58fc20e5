import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import type { FormFieldSchema } from '~/components/form/types';
import { NAME_LENGTH } from './documentRules';
import { InvoiceTypes } from './vocabulary';

const cell = { isTable: true, noBorder: false };
const placeholder = '请输入';

/** What a document is called, before its kind, and when its materials are due. */
export const headFields = (kind: string): FormFieldSchema[] => [
  {
    dataKey: 'name',
    label: '单据名称',
    required: true,
    comConfig: { ...cell, placeholder: '<请输入>', maxLength: NAME_LENGTH, tailName: kind },
  },
  {
    dataKey: 'arrivalDate',
    type: 'selectDate',
    label: '到场日期',
    required: true,
    comConfig: { ...cell, placeholder: '请选择' },
  },
];

export const contactField: FormFieldSchema = {
  dataKey: 'contactInfo',
  component: ContactPhoneRow,
  required: true,
  comConfig: { placeholder, noBorder: true },
};

const invoiceType: FormFieldSchema = {
  dataKey: 'invoiceType',
  type: 'radioButton',
  label: '发票类型',
  required: true,
  comConfig: { ...cell, options: InvoiceTypes },
};

const taxRate: FormFieldSchema = {
  dataKey: 'invoiceTaxRate',
  label: '发票税率',
  required: true,
  comConfig: { ...cell, placeholder, tailName: '%', maxLength: 20, isNumDot: true, keyboardType: 'numeric' },
};

export const invoiceFields = (asksTaxRate: boolean) => (asksTaxRate ? [invoiceType, taxRate] : [invoiceType]);
