import ArrowDownWideNarrow from 'lucide-react-native/icons/arrow-down-wide-narrow';
import Search from 'lucide-react-native/icons/search';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PaymentPlanItem } from '~/services/Payment/paymentPlan';
import { grayColor, normalColor, primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { PlanAmountCell } from './PlanAmountCell';
import { CountedTitle } from './shared/CountedTitle';
import { money } from './shared/figures';

export type SortKey = '' | 'plan_amount' | 'contract_balance_amount';

type Column = TableColumn<PaymentPlanItem>;
type Cell = Omit<ComponentProps<typeof PlanAmountCell>, 'data'>;
type Counted = { total: number };

const edge = { paddingLeft: spaces.edge };
const end = { paddingRight: spaces.edge };

/** The widths of both amounts. */
const [PLANNED, OWED] = [106, 122];

const lineColumns = (cell: Cell, screenWidth: number, [supplier, amount, balance]: Column['title'][]): Column[] => [
  {
    title: supplier,
    dataIndex: 'supplierName',
    // On a narrow phone a name wraps, so that amounts needn't be cut.
    width: Math.min(138, screenWidth - PLANNED - OWED),
    fixed: true,
    style: edge,
    titleStyle: edge,
  },
  {
    title: amount,
    dataIndex: 'planAmount',
    width: PLANNED,
    titleStyle: { alignItems: 'flex-end' },
    render: (_, line) => <PlanAmountCell {...cell} data={line} />,
  },
  {
    title: balance,
    dataIndex: 'contractBalanceAmount',
    width: OWED,
    align: 'flex-end',
    style: end,
    titleStyle: end,
    render: money,
  },
];

export const searchColumns = (list: Counted, isEditable: boolean, screenWidth: number) =>
  lineColumns({ isEditable }, screenWidth, [
    () => <CountedTitle name="供应商名称" list={list} />,
    '排款金额',
    '结算应付额',
  ]);

interface Titles {
  list: Counted;
  sortKey: SortKey;
  onSort: (key: SortKey) => void;
  onSearch: () => void;
}

export function planColumns(cell: Cell, screenWidth: number, { list, sortKey, onSort, onSearch }: Titles) {
  const sorting = (title: string, key: SortKey) => () => {
    const selected = key === (sortKey || 'plan_amount');
    return (
      <TitleButton onPress={() => onSort(key)} accessibilityState={{ selected }}>
        <Text style={styles.title}>{title}</Text>
        <ArrowDownWideNarrow size={14} color={selected ? primaryColor : grayColor} />
      </TitleButton>
    );
  };
  const searching = () => (
    <TitleButton onPress={onSearch} accessibilityLabel="搜索供应商">
      <CountedTitle name="供应商" list={list} />
      <Search size={14} color={normalColor} />
    </TitleButton>
  );
  return lineColumns(cell, screenWidth, [
    searching,
    sorting('排款金额', 'plan_amount'),
    sorting('结算应付余额', 'contract_balance_amount'),
  ]);
}

const TitleButton = (button: ComponentProps<typeof TouchableOpacity> & { children: ReactNode }) => (
  <TouchableOpacity {...button} style={styles.button} hitSlop={12} accessibilityRole="button" />
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: '500' },
});
