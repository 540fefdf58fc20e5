import { StyleSheet, TouchableOpacity } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text, type TextProps } from '~/components/text/Text';
import { amountColor, linkColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { textOf } from './values';

export const column = (
  title: TableColumn['title'],
  dataIndex: string,
  width = 110,
  more?: TableColumn,
): TableColumn => ({
  title,
  dataIndex,
  width,
  render: textOf,
  ...more,
});

/** Stays in place while the others scroll. */
export const fixedColumn = (title: TableColumn['title'], dataIndex: string, width = 130, more?: TableColumn) =>
  column(title, dataIndex, width, { fixed: true, align: 'flex-start', ellipsis: 3, ...more });

/** A figure as it is stored. */
export const figureColumn = (title: TableColumn['title'], dataIndex: string, width = 110, more?: TableColumn) =>
  column(title, dataIndex, width, { align: 'flex-end', ...more });

export const moneyColumn = (title: string, dataIndex: string, width = 120) =>
  figureColumn(title, dataIndex, width, { render: (value) => formatNumber(value) });

/** Money in the colour of amounts. */
export const amountColumn = (title: string, dataIndex: string, width = 120) =>
  figureColumn(title, dataIndex, width, {
    render: (value) => <CellText color={amountColor}>{formatNumber(value)}</CellText>,
  });

export const CellText = ({ color, style, ...text }: TextProps & { color?: string }) => (
  <Text numberOfLines={3} {...text} style={[styles.cell, color ? { color } : null, style]} />
);

export const CellLink = ({ before, text, onPress }: { before?: string; text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} hitSlop={12} onPress={onPress} accessibilityRole="link">
    {before ? <CellText>{before}</CellText> : null}
    <CellText color={linkColor}>{text}</CellText>
  </TouchableOpacity>
);

/** A column's title that counts the rows. */
export const countedTitle = (title: string, count: number) => () => (
  <Text bold style={styles.cell}>
    {title}(<Text style={styles.count}>{count}</Text>)
  </Text>
);

const styles = StyleSheet.create({
  cell: { fontSize: 14 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { fontSize: 14, color: amountColor },
});
