/*
 * Shows a project's cash flow grouped by month under totals, with a filter and a search by trading
 * party. The confirmed filter and the project form one query, whose answer feeds the totals, the
 * monthly list and the search alike. The earliest date comes from a separate request and serves
 * only the filter.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import type { BalanceQuery, FlowEntry } from '~/services/DataCenter/dataCenterRecords';
import { useStores } from '~/stores/useStores';
import { dividerColor, noteColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { quietly } from '~/utils/quietly';
import { RecordFilter } from './RecordFilter';
import { expenditureColor, incomeColor, Totals } from './Totals';

/**
 * The project is left out because it comes from the route and must survive a reset of the filter.
 */
type Filter = Omit<BalanceQuery, 'projectId'>;

/**
 * BOTH exists only as a filter value; INCOME is also compared with the type of each entry to
 * choose its colour.
 */
const [BOTH, INCOME, EXPENDITURE] = [0, 1, 2];
/**
 * Carries no type, so applying it makes the type fall back to BOTH below.
 */
const NO_FILTER: Filter = {};

/**
 * The group brings its own option for all, with the value 0, and sets noAll alongside it.
 */
const groups = [
  {
    key: 'type' as const,
    title: '收支类型',
    noAll: true,
    options: [
      { label: '全部', value: BOTH },
      { label: '收入', value: INCOME },
      { label: '支出', value: EXPENDITURE },
    ],
  },
];

/** What a project has received and spent, month by month. */
export default function BalanceRecord({ route }: ScreenProps<'BalanceRecord'>) {
  const { projectId } = useFormProject(route.params);
  const { dataCenterStore } = useStores();
  // A missing type becomes NaN and then BOTH, while the text "2" becomes 2, so the page can open
  // already narrowed.
  const [filter, setFilter] = useState<Filter>({ type: Number(route.params.type) || BOTH });
  const [earliestDate, setEarliestDate] = useState('');
  const query = { projectId, ...filter };
  // The query is both what is requested and the subject of the load, so a field added to the
  // filter takes part in both.
  const { data, loading, reload } = useLoaded(() => dataCenterStore.getBalanceData(query), query);
  const { type = BOTH } = filter;
  // Missing data or a missing list counts as no months, which lets the search below run before
  // anything has loaded.
  const months = data?.monthlyList ?? [];

  // Depends on the project but not on the filter, so confirming a filter does not ask for the date
  // again.
  useEffect(() => {
    quietly(dataCenterStore.getEarliestDate({ projectId }).then(setEarliestDate));
  }, [dataCenterStore, projectId]);

  // With type 1 only the income total is shown, with type 2 only the expenditure, and with 0 both.
  const totals = [
    { title: '累计收入', amount: data?.incomeSummary, color: incomeColor, isShown: type !== EXPENDITURE },
    { title: '累计支出', amount: data?.paymentSummary, color: expenditureColor, isShown: type !== INCOME },
  ];

  // On confirming, the costType from the filter is dropped. Expenditure gets costType 0 instead,
  // and the other types send none. The search runs in memory over the entries of the loaded
  // months, so it finds only what the current filter let through, and entries without a trading
  // party never match.
  return (
    <BluePage>
      <RecordFilter
        hasMonths
        groups={groups}
        value={{ ...filter, type }}
        empty={NO_FILTER}
        earliestDate={earliestDate}
        onConfirm={({ costType: _, ...chosen }) =>
          setFilter(chosen.type === EXPENDITURE ? { ...chosen, costType: 0 } : chosen)
        }
      />
      <SearchEntryBar
        dark
        radius
        text="请输入交易方名称"
        data={months.flatMap(({ flowList }) => flowList ?? [])}
        filterFuc={(entry: FlowEntry, text) => entry.tradeParty?.includes(text)}
        renderItem={({ item }: { item: FlowEntry }) => <FlowRow entry={item} />}
      />
      {data ? (
        <>
          <Totals list={totals.filter(({ isShown }) => isShown)} />
          <DataList
            data={months}
            rowKey="month"
            emptyCode="content"
            renderRow={({ item }) => (
              <>
                <GroupHeader title={item.month ?? '-'} />
                {item.flowList?.map((entry, i) => (
                  <FlowRow key={i} entry={entry} />
                ))}
              </>
            )}
          />
        </>
      ) : (
        <LoadState loading={loading} onRefresh={reload} />
      )}
    </BluePage>
  );
}

/**
 * Used for both the monthly list and the search results, so an entry looks the same in each. Any
 * type other than INCOME takes the expenditure colour, a missing one included.
 */
const FlowRow = ({ entry: { tradeParty, tradeAmount, type, date, tradeType } }: { entry: FlowEntry }) => (
  <View style={styles.row}>
    <Row style={styles.line}>
      <Text style={styles.party} numberOfLines={2}>
        {tradeParty || '-'}
      </Text>
      <Text style={[styles.amount, { color: type === INCOME ? incomeColor : expenditureColor }]}>
        {formatNumber(tradeAmount, '0,0.00', '--')}
      </Text>
    </Row>
    <Row style={styles.line}>
      <Text style={styles.note}>{date}</Text>
      <Text style={styles.note}>{tradeType}</Text>
    </Row>
  </View>
);

const styles = StyleSheet.create({
  row: {
    gap: 6,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  line: { justifyContent: 'space-between', gap: 12 },
  party: { flex: 1 },
  amount: { fontWeight: 'bold' },
  note: { fontSize: 13, color: noteColor },
});
