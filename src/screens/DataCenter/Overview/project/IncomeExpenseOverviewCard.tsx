/*
 * Shows a project's profit as a formula, the amounts receivable and payable and, where
 * managementType is 1, its income and expense records. Everything but the record table is drawn
 * from the shared BaseData context; the table makes its own request for the tab chosen. One entry
 * of TABS decides the total that is marked, the type requested, the table's columns and the list
 * opened by the button. The small row components further down only lay out what they are given.
 */
import CircleIcon from 'lucide-react-native/icons/circle';
import { useContext, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Divider, Spacer } from '~/components/layout/Dividers';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { ScrollingRow } from '~/screens/DataCenter/shared/ScrollingRow';
import { type Figures, getSummaryOverviewList } from '~/services/DataCenter/projectData';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { decimal, isPositive } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { expenditureColumns, incomeColumns } from '../overviewColumns';
import { AxisStackedBarChart, type Bar } from './AxisStackedBarChart';
import { OverviewCardTitle } from './OverviewCardTitle';
import { OverviewTable } from './OverviewTable';
import { BaseData, useOverview } from './useOverview';

type Figure = Figures[string];

/** What a project earns and spends; a project that the company runs itself also shows its records. */
export function IncomeExpenseOverviewCard({
  projectId,
  managementType,
}: {
  projectId: string;
  /**
   * Only 1 brings the records; any other value, or none, ends the card with a spacer.
   */
  managementType?: number;
}) {
  // The same load that BaseFigures reads, so a retry here refreshes the figures there as well.
  const load = useContext(BaseData);
  // The empty object lets the groups be taken apart before the data has come; each is then
  // undefined.
  const { funds, owned, income, cost } = load?.data ?? {};
  // The sign of this balance becomes the operator, and the amount is shown without it: -3.5 is
  // drawn as "-" and 3.5. This line also runs before the data has come, which is why the row is
  // given the amount only once load.data is there.
  const other = decimal(funds?.otherBalance);
  return (
    <>
      <OverviewCardTitle title="收入支出" popoverText="展示项目管理流程中的收入支出，便于管理员统筹项目经营管理" />
      <OverviewCardTitle small title="利润" popoverText="项目利润是在核算项目的应收应付款后，去除实际收支的实际利润" />
      <ProfitFormulaRow
        list={[
          { title: '实际利润/万', funds: funds?.actualProfit },
          { operator: '=', title: '审定产值', funds: funds?.outputAmount },
          { operator: '-', title: '已结算金额', funds: funds?.settlementAmount },
          {
            operator: isPositive(funds?.otherBalance) ? '+' : '-',
            title: '其他费用',
            funds: load?.data && other.abs().toNumber(),
          },
        ]}
      />
      {load && !load.isLoaded && <RetryLine loading={load.loading} onRetry={load.reload} />}
      <Divider style={styles.divider} />
      <OverviewCardTitle small title="应收应付" popoverText="项目审定产值记为应收款项， 项目结算记为应付款项" />
      <FundsFigureRow
        list={[
          { title: '应收金额', unit: '万', funds: owned?.ownedEngineeringFunds },
          { title: '应付余额', unit: '万', funds: owned?.unpaidSettlementFunds },
          { title: '欠收发票', unit: '万', funds: owned?.ownedInvoiceFunds },
        ]}
      />
      {managementType === 1 ? (
        <Records projectId={projectId} income={income ?? {}} cost={cost ?? {}} isLoaded={Boolean(load?.data)} />
      ) : (
        <Spacer height={10} />
      )}
    </>
  );
}

/** The two kinds of records, each with its total. */
export const TABS = [
  { label: '项目收入(万)', valueKey: 'totalIncome', type: 1, columns: incomeColumns },
  { label: '项目支出(万)', valueKey: 'totalPayment', type: 2, columns: expenditureColumns },
] as const;

interface RecordsProps {
  projectId: string;
  income: Figures;
  cost: Figures;
  /**
   * Needed because income and cost are empty objects both while the data is missing and when the
   * project has no such figures. Only this flag tells a dash from a 0.
   */
  isLoaded: boolean;
}

/**
 * A component of its own, so that its request is made only for projects that show records; a hook
 * can't be called conditionally inside the card.
 */
function Records({ projectId, income, cost, isLoaded }: RecordsProps) {
  // Holds the entry of TABS itself rather than an index, so type, columns and marked card can't
  // drift apart.
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0]);
  // The answer is itself the list of rows, unlike the contract list, whose rows are in records.
  const list = useOverview(() => getSummaryOverviewList({ projectId, type: tab.type }), tab.type);
  // Until the base data is there, the totals show a dash and the chart is left out, so that no
  // bars are drawn from empty figures.
  return (
    <>
      <Divider />
      <OverviewCardTitle small title="项目收入/支出" />
      <TotalSwitchCards
        list={TABS}
        store={isLoaded ? { totalIncome: income.totalIncome, totalPayment: cost.totalPayment } : undefined}
        value={tab}
        onChange={setTab}
      />
      {isLoaded && (
        <AxisStackedBarChart
          list={[
            barOf('项目收入', ['工程款收入', income.engineeringIncome], ['其他收入', income.otherIncome]),
            barOf('项目支出', ['工程款支出', cost.engineeringPayment], ['其他支出', cost.otherPayment]),
          ]}
        />
      )}
      <OverviewCardTitle small title="项目收入记录" />
      <OverviewTable
        load={list}
        rows={list.data}
        columns={tab.columns}
        emptyTitle="暂无记录"
        onMore={() => navigate('IncomeList', { projectId, type: tab.type })}
      />
    </>
  );
}

/**
 * Returns a component, not an element. It is called at module level, once for each colour, so the
 * icons keep their identity from one render to the next.
 */
const dotOf = (color: string) => () => <CircleIcon size={10} color={color} fill={color} />;
/**
 * Matched to a bar's children by position: the first is blue, the second green. A third child
 * would get neither colour nor icon unless an entry is added here.
 */
const parts = ['#007CFA', '#5AD8A6'].map((color) => ({ color, icon: dotOf(color) }));
/**
 * With 80 for 工程款收入 and 20 for 其他收入 it gives a bar of two children, 80 in #007CFA and 20 in
 * #5AD8A6.
 */
const barOf = (title: string, ...children: [label: string, value: Figure][]): Bar => ({
  title,
  children: children.map(([label, value], i) => ({ ...parts[i], label, value })),
});

/**
 * Serves two rows: the formula reads operator, the row of receivables reads unit. The title is
 * also the React key, so it has to be unique within a list.
 */
interface Box {
  title: string;
  funds: Figure;
  /**
   * Left out for the first box, which is the result on the left of the equals sign.
   */
  operator?: string;
  unit?: string;
}

/** All its decimals stay. */
const grouped = (funds: Figure) => formatNumber(funds, '0,0.[0000]');

/**
 * The figures keep their size here, and long amounts make the scrolling row longer; FundsFigureRow
 * shrinks its text instead.
 */
const ProfitFormulaRow = ({ list }: { list: readonly Box[] }) => (
  <View style={styles.formula}>
    <ScrollingRow contentStyle={styles.boxes}>
      {list.map(({ title, funds, operator }) => (
        <View key={title} style={styles.box}>
          {operator && <Text style={styles.large}>{operator}</Text>}
          <View>
            <Text style={styles.small}>{title}</Text>
            <Text style={styles.large}>{grouped(funds)}</Text>
          </View>
        </View>
      ))}
    </ScrollingRow>
  </View>
);

/**
 * The amounts have to share the width of the card, so columns may shrink and the text with them,
 * down to a tenth of its size: from 24 to 2.4.
 */
const FundsFigureRow = ({ list }: { list: readonly Box[] }) => (
  <View style={styles.figures}>
    {list.map(({ title, funds, unit }) => (
      <View key={title} style={styles.figure}>
        <Text style={styles.caption}>
          {title}({unit})
        </Text>
        <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.1}>
          {grouped(funds)}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Generic so that onChange hands back the full entry, including fields such as type and columns
 * that the cards themselves don't read.
 */
interface TotalSwitchCardsProps<Tab> {
  list: readonly Tab[];
  store: Figures | undefined;
  value: Tab;
  onChange: (tab: Tab) => void;
}

/**
 * The selected card is found by its label, which is the key as well, so labels have to be unique.
 * A total missing from the store shows as 0, while a missing store shows as a dash.
 */
const TotalSwitchCards = <Tab extends { label: string; valueKey: string }>({
  list,
  store,
  value,
  onChange,
}: TotalSwitchCardsProps<Tab>) => (
  <View style={styles.cards}>
    {list.map((tab) => (
      <TouchableOpacity
        key={tab.label}
        style={[styles.card, tab.label === value.label && styles.selected]}
        onPress={() => onChange(tab)}
        accessibilityRole="tab"
        accessibilityState={{ selected: tab.label === value.label }}
        accessibilityLabel={tab.label}
      >
        <Text>{tab.label}</Text>
        <Text style={styles.total}>{store ? formatNumber(store[tab.valueKey] || 0) : '-'}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * A card takes 2 on each side in either state: a margin of 1.5 and a border of 0.5, or, when
 * selected, no margin and a border of 2. Change these together, or the cards shift when tapped.
 */
const styles = StyleSheet.create({
  divider: { width: 'auto', marginHorizontal: 12 },
  formula: {
    marginHorizontal: 12,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 5,
    backgroundColor: whiteColor,
  },
  boxes: { gap: 12, padding: 12 },
  box: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  small: { fontSize: 12 },
  large: { fontSize: 20, lineHeight: 26, fontWeight: 'bold' },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  figure: { flexShrink: 1 },
  caption: { fontSize: 13, color: '#676B7C' },
  amount: { fontSize: 24, lineHeight: 32, fontWeight: '700' },
  cards: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginBottom: 12 },
  card: {
    flex: 1,
    gap: 6,
    margin: 1.5,
    padding: 12,
    borderWidth: 0.5,
    borderColor: '#ccc',
    borderRadius: 5,
    elevation: 3,
    backgroundColor: whiteColor,
  },
  selected: { margin: 0, borderWidth: 2, borderColor: primaryColor },
  total: { fontSize: 18, fontWeight: 'bold' },
});
