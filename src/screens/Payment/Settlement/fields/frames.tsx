import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { DataTable, type DataTableProps } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { SettledOrder } from '~/services/Payment/settlement';
import { dividerColor, noteColor, primaryColor } from '~/theme/colors';
import { calcListTotal } from '~/utils/amounts';
import { type DateValue, formatDate } from '~/utils/date';

/** What the form gives a field that lists the settled documents. */
export interface OrdersFieldProps {
  value?: readonly SettledOrder[] | null;
  hasSideBorder?: boolean;
  totalStyle?: StyleProp<TextStyle>;
}

export const slashDate = (date: DateValue) => String(formatDate(date, 'YYYY/MM/DD') ?? '');

/** None where a row lacks its amount: a total without it would be believed. */
export const totalOf = (rows: readonly object[], keys: readonly string[]) =>
  calcListTotal(rows as Record<string, unknown>[], keys);

/** Stands for an empty list. */
export const NoRows = () => <Text style={[styles.row, styles.text]}>/</Text>;

export const SheetTable = (table: DataTableProps) => (
  <DataTable hasSideBorder={false} rowKey={(_, index) => index} {...table} />
);

interface FigureRowProps {
  /** The unit is added. */
  title?: string | null;
  figure?: string | number | null;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export const FigureRow = ({ title, figure, style, onPress }: FigureRowProps) => (
  <FieldRow isTable noBorder={false} label={`${title ?? ''}(元)`} onPress={onPress}>
    <Text style={[styles.text, onPress && styles.link, style]}>{figure ?? '/'}</Text>
  </FieldRow>
);

interface OrderTitleProps {
  /** Before the name. */
  position: string;
  name?: string | null;
  date: DateValue;
  onPress: () => void;
}

/** Heads one settled document, and opens it. */
export const OrderTitle = ({ position, name, date, onPress }: OrderTitleProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="link">
    <Text style={styles.text}>
      {position}
      <Text style={[styles.text, styles.link]}>{name}</Text>
      {date ? <Text style={styles.date}>{`(${slashDate(date)})`}</Text> : null}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { padding: 12, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  text: { fontSize: 16 },
  link: { color: primaryColor },
  date: { fontSize: 13, color: noteColor },
});
