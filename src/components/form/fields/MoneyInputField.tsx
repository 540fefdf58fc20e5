import formatAmountInWords from '~/utils/amounts';
import NumberInputField, { type NumberInputFieldProps } from './NumberInputField';

/** An amount, written out in capital numerals under the input. */
export default function MoneyInputField(input: NumberInputFieldProps) {
  const { value } = input;
  return <NumberInputField {...input} note={value || value === 0 ? formatAmountInWords(value) : undefined} />;
}
