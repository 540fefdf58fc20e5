import { type DateValue, formatDate } from '~/utils/date';
import { Text, type TextProps } from './Text';

interface FormatDateProps extends Omit<TextProps, 'children'> {
  value?: DateValue;
  children?: DateValue;
  format?: string;
}

export const FormatDate = ({ value, children, format, ...rest }: FormatDateProps) => (
  <Text {...rest}>{formatDate(children || value, format) as string}</Text>
);
