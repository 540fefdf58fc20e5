import { formatNumber } from '~/utils/number';
import { Text, type TextProps } from './Text';

type Value = number | string | null;

export interface FormatNumberProps extends Omit<TextProps, 'children'> {
  value?: Value;
  children?: Value;
  format?: string;
  /** Stands in for what is no number. */
  noneText?: string;
  /** The unit, such as 元. */
  suffix?: string;
}

export const FormatNumber = ({
  value,
  children,
  format = '0,0.[0000]',
  noneText,
  suffix,
  ...rest
}: FormatNumberProps) => (
  <Text {...rest}>
    {formatNumber(value || (children ?? value), format, noneText)}
    {suffix}
  </Text>
);
