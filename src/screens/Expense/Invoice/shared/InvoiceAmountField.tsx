import InputRow, { type InputRowProps } from '~/components/form/fields/InputRow';
import { signedAmount } from './invoiceItems';

/** An amount of an invoice, which may lie below 0. */
export const InvoiceAmountField = ({ onChange, ...row }: InputRowProps) => (
  <InputRow {...row} isNumDot={false} onChange={(text) => onChange?.(signedAmount(String(text ?? '')))} />
);
