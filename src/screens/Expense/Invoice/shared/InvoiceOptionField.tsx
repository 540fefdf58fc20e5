import { FormRow, type FormRowProps } from '~/components/form/FormRow';

interface InvoiceOptionFieldProps extends Omit<FormRowProps, 'value' | 'children'> {
  value?: string | number | null;
  options?: readonly { label: string; value: string | number }[] | null;
}

/** A code that is only read, by its label where it has one. */
export function InvoiceOptionField({ value, options, placeholder = '/', ...row }: InvoiceOptionFieldProps) {
  const option = options?.find((one) => String(one.value) === String(value));
  return <FormRow {...row} placeholder={placeholder} value={option?.label ?? value} />;
}
