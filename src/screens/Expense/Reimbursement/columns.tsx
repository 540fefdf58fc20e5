import { StyleSheet, TouchableOpacity } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';
import { type DateValue, formatDate } from '~/utils/date';

/** Shows which rows are chosen; a press on the row changes it. */
export const checkColumn = <Row,>(isSelected: (row: Row) => boolean): TableColumn<Row> => ({
  width: 40,
  align: 'center',
  fixed: true,
  render: (_, row) => <CheckBox checked={isSelected(row)} />,
});

/** A day that opens the record when it is pressed. */
export const renderDate =
  <Row,>(open: (row: Row) => void) =>
  (date: DateValue, row: Row) => (
    <TouchableOpacity onPress={() => open(row)} hitSlop={10} accessibilityRole="link">
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.date}>
        {String(formatDate(date, 'YYYYMMDD') ?? '')}
      </Text>
    </TouchableOpacity>
  );

const styles = StyleSheet.create({ date: { fontSize: 14, color: primaryColor } });
