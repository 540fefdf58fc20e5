import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { ColumnTitle } from './ColumnTitle';

interface MaterialCountTitleProps {
  count?: number;
  required?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
}

/** The heading over the names of materials, with their number. */
export const MaterialCountTitle = ({ count, required, titleStyle, countStyle }: MaterialCountTitleProps) => (
  <ColumnTitle title="材料名称" required={required} style={titleStyle}>
    <Text style={[{ fontSize: 14 }, countStyle]}>({count})</Text>
  </ColumnTitle>
);
