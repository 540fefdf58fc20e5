import { StyleSheet } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MISSING } from '~/screens/Payment/Plan/shared/figures';
import type { SettlementSheet } from '~/services/Payment/settlement';
import { amountColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';

export const settlementTypes = [
  { value: 1, label: '材料', color: '#09A857' },
  { value: 2, label: '劳务', color: '#6F00C7' },
  { value: 3, label: '机械', color: '#E800BB' },
  { value: 4, label: '分包', color: '#FF6F18' },
  { value: 5, label: '其他', color: '#FFAA1D' },
];

const settlementNames = ['供应商名称', '结算日期', '状态', '对账人', '本期结算额', '本期结算应付额'] as const;

const [SUPPLIER, DAY, TYPE, PERSON, SETTLED, PAYABLE] = settlementNames;

export const amountText = (amount: unknown) => formatNumber(amount, '0,0.00', MISSING);

function typeLabel(code: unknown) {
  const type = settlementTypes.find(({ value }) => value === Number(code));
  return type && <Text style={[styles.type, { color: type.color }]}>{type.label}</Text>;
}

function cellOf(title: string, value: string | number | null | undefined) {
  const label = title === TYPE && typeLabel(value);
  if (label) return label;
  if (title === SETTLED || title === PAYABLE) return <Text style={styles.amount}>{amountText(value)}</Text>;
  return (
    <Text numberOfLines={3} style={styles.cell}>
      {value ?? '-'}
    </Text>
  );
}

export const createColumn = (
  title: string,
  count: number | undefined,
  dataIndex: keyof SettlementSheet,
  align: TableColumn['align'] = 'center',
  width = 0,
): TableColumn<SettlementSheet> => ({
  dataIndex,
  align,
  ...(width > 0 ? { width } : { flex: 1 }),
  fixed: title === SUPPLIER,
  title: () =>
    count ? (
      <Text style={styles.title}>
        {title}(<Text style={[styles.title, styles.count]}>{count}</Text>)
      </Text>
    ) : (
      <Text style={styles.title}>{title}</Text>
    ),
  render: (value) => cellOf(title, value),
});

const typeColumn = createColumn(TYPE, 0, 'type', 'center', 77);
const knownTypeColumn = { ...typeColumn, render: (value: unknown) => typeLabel(value) ?? '' };

/** The list shows the code of a type that it doesn't know, the search nothing. */
export const settlementColumns = (count: number, isSearch = false) => [
  createColumn(SUPPLIER, count, 'supplierName', 'flex-start', 158),
  createColumn(DAY, 0, 'settlementDay', 'center', 117),
  isSearch ? knownTypeColumn : typeColumn,
  createColumn(PERSON, 0, 'settlementPerson', 'center', 85),
  createColumn(SETTLED, 0, 'settlementAmount', 'flex-end', 145),
  createColumn(PAYABLE, 0, 'payableAmount', 'flex-end', 150),
];

const ink = '#272C45';
const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: 'bold', color: ink },
  count: { color: amountColor },
  cell: { fontSize: 16, color: ink },
  type: { fontSize: fontSizes.note },
  amount: { fontSize: 16, fontWeight: 'bold', color: amountColor },
});
