import { FormFieldItem, type FormFieldItemProps } from './FormFieldItem';
import { RelatedFormItem } from './RelatedFormItem';

/** Draws a field, with regard to those it depends on. */
export function FormItem(props: FormFieldItemProps) {
  const { relations, relationConfig } = props.data;
  if (!relations && !relationConfig) return <FormFieldItem {...props} />;
  return <RelatedFormItem {...props} relations={relations} relationConfig={relationConfig} />;
}
