import { FormRow } from '~/components/form/FormRow';
import type { FieldComponentProps, FormFieldSchema, FormValues } from '~/components/form/types';
import type { ContactSheet } from '~/services/Contract/contactSheet';
import { dangerColor, grayTextColor } from '~/theme/colors';
import {
  type Adjustment,
  costChanges,
  costOf,
  durationChanges,
  durationOf,
  labelOf,
  STATUS,
  wordsOf,
} from './adjustments';

const ContactStatusDisplay = ({ label, value }: FieldComponentProps) => (
  <FormRow label={label} required value={labelOf(STATUS, value || 1) ?? '-'} />
);

const AdjustDisplay = ({ label, adjustment }: FieldComponentProps & { adjustment: Adjustment }) => (
  <FormRow
    label={label}
    value={wordsOf(adjustment)}
    valueStyle={{ color: adjustment.way === -1 ? dangerColor : grayTextColor }}
  />
);

const required = (id: string, label: string, type: string, comConfig: FormValues): FormFieldSchema => ({
  id,
  label,
  type,
  required: true,
  comConfig,
});
const typed = { placeholder: '请输入' };
const chosen = { placeholder: '请选择' };
const amount = (id: string, unit: string) =>
  required(id, ' ', 'singleInput', { ...typed, unit, keyboardType: 'numeric', isNumDot: true });

const papers = (needsFile: boolean, editable: boolean): FormFieldSchema[] => [
  {
    id: 'accessories',
    label: '上传联系单',
    type: 'fileUpload',
    group: true,
    required: needsFile,
    comConfig: { max: 9, placeholder: '请上传联系单' },
  },
  {
    id: 'remark',
    label: '备注',
    type: 'textarea',
    group: true,
    comConfig: { placeholder: editable ? '请输入' : '-', maxNum: 200, hasBorder: true, editable },
  },
];

export const newSheetItems = (hasCost: boolean, hasDuration: boolean): FormFieldSchema[] => [
  required('contactNo', '联系单编号', 'singleInput', { ...typed, keyboardType: 'email-address' }),
  required('promoter', '发起人', 'singleInput', typed),
  required('contactTime', '联系日期', 'selectDate', chosen),
  { id: 'status', label: '当前状态', component: ContactStatusDisplay },
  required('costAdjust', '费用调整', 'select', { ...chosen, options: costChanges }),
  ...(hasCost ? [amount('costAdjustAmount', '元')] : []),
  required('durationAdjust', '工期调整', 'select', { ...chosen, options: durationChanges }),
  ...(hasDuration ? [amount('durationAdjustDays', '天')] : []),
  ...papers(false, true),
];

export const statusChangeItems = (
  sheet: ContactSheet,
  needsFile: boolean,
  onStatus: (status: number) => void,
): FormFieldSchema[] => [
  { id: 'contactNo', label: '联系单编号', type: 'singleText' },
  { id: 'promoter', label: '发起人', type: 'singleText' },
  { id: 'contactTime', label: '联系日期', type: 'singleText' },
  { ...required('status', '选择状态', 'select', { ...chosen, options: STATUS }), config: { onChange: onStatus } },
  { id: 'costAdjust', label: '费用调整', component: AdjustDisplay, comConfig: { adjustment: costOf(sheet) } },
  { id: 'durationAdjust', label: '工期调整', component: AdjustDisplay, comConfig: { adjustment: durationOf(sheet) } },
  ...papers(needsFile, false),
];

/** An adjustment by nothing is none. */
export function faultOfAdjustments({ costAdjust, costAdjustAmount, durationAdjust, durationAdjustDays }: FormValues) {
  if (costAdjust && Number(costAdjustAmount) === 0) return '请输入调整费用';
  return durationAdjust && Number(durationAdjustDays) === 0 ? '请输入工期调整' : undefined;
}
