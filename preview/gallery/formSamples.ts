import type { FieldValue, FormFieldSchema } from '../../src/components/form/types';

export interface FormSample extends Pick<FormFieldSchema, 'label' | 'comConfig' | 'children' | 'comType'> {
  /** What the filled field holds. */
  value?: FieldValue;
  /** The settings with which the field is only read, if it has any. */
  readOnly?: FormFieldSchema['comConfig'];
}

/** One sample for each key of `FieldTypeRegistry`; the page of form fields draws its states from it. */
export const formSamples: Record<string, FormSample> = {
  default: { label: '材料名称', comConfig: { placeholder: '请输入材料名称' }, value: 'HRB400E 螺纹钢' },
  singleInput: {
    label: '数量',
    comConfig: { placeholder: '请输入数量', isNumDot: true, keyboardType: 'numeric', unit: '吨' },
    value: '12.5',
    readOnly: { editable: false },
  },
};
