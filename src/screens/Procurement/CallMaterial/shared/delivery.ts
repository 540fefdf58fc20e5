import type { FormFieldSchema } from '~/components/form/types';
import { toEditorField } from '~/screens/Material/shared/columns';

/** Where the goods of a call order or a cash purchase go. */
export const deliveryLabels = {
  deliveryAllAddress: '送货地址',
  purchaseUnitContact: '联系人',
  purchaseUnitPhone: '电话',
  customProjectName: '工程名称',
  purchaseUnitName: '购货商',
};

export const deliveryFields = Object.entries(deliveryLabels).map(([dataKey, label]) =>
  toEditorField({ dataKey, label, required: true, comConfig: { placeholder: '请输入' } }),
);

/** Rows of the same sheet that are only read, by their keys. */
export const readOnlyFields = (labels: Record<string, string>): FormFieldSchema[] =>
  Object.entries(labels).map(([dataKey, label]) => toEditorField({ dataKey, label, comConfig: { editable: false } }));
