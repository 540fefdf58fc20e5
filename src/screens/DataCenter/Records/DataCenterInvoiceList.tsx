/*
 * Lists a project's invoices grouped by day, under the sums of sales and incoming invoices. One
 * query, made of the project and the confirmed filter, drives both the paged list and the totals,
 * so the sums describe the same selection as the rows. The search bar works apart from this: it
 * has its own page store and starts from the project alone. Rows in the list and in the search
 * results are drawn by the same component and open the same screen.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import type { InvoiceDay, InvoiceFilter } from '~/services/Expense/invoiceManage';
import { useStores } from '~/stores/useStores';
import { dividerColor, noteColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';
import { INVOICELISTCACHEKEY } from '~/utils/searchHistory';
import { RecordFilter } from './RecordFilter';
import { expenditureColor, incomeColor, Totals } from './Totals';

/**
 * One shared object on purpose: RecordFilter compares by identity with what it got as empty to
 * recognise a reset. A fresh {} in its place would count as an ordinary choice and have dates
 * added to it.
 */
const NO_FILTER: InvoiceFilter = {};

/**
 * Both groups bring their own "全部" chip with the value 0, which is why the screen fills in 0 for
 * nature and type when the filter lacks them. The "as const" keeps the keys as literal types, so
 * they can be matched with the fields of the filter.
 */
const groups = [
  {
    key: 'nature' as const,
    title: '发票性质',
    noAll: true,
    options: [
      { label: '全部', value: 0 },
      { label: '销项发票', value: 2 },
      { label: '进项发票', value: 1 },
    ],
  },
  {
    key: 'type' as const,
    title: '发票类型',
    noAll: true,
    options: [
      { label: '全部', value: 0 },
      { label: '增值税专票', value: 1 },
      { label: '增值税普票', value: 2 },
    ],
  },
];

/** The invoices of a project that belong to a contract, day by day. */
export default function DataCenterInvoiceList({ route }: ScreenProps<'DataCenterInvoiceList'>) {
  const { projectId } = useFormProject(route.params);
  const { dataCenterStore } = useStores();
  // The initialiser function runs at mount, so the same store object is kept through later
  // renders. This one feeds the paged list, the next one the search bar.
  const [list] = useState(() => dataCenterStore.getInvoicePageStore());
  const [found] = useState(() => dataCenterStore.getInvoicePageStore());
  const [filter, setFilter] = useState(NO_FILTER);
  // The filter is spread last. Choosing "销项发票" and "增值税专票" without months gives the project plus
  // nature 2, type 1 and two empty dates; after a reset just the project is left.
  const query = { projectId, ...filter };
  // Loaded apart from the list, so a failure here leaves the rows usable and gets its own retry
  // line. Pulling the list down reloads the sums too, which keeps the two in step.
  const totals = useLoaded(() => dataCenterStore.fetchInvoiceAmount(query), query);

  return (
    <BluePage>
      <RecordFilter
        hasMonths
        groups={groups}
        value={{ nature: 0, type: 0, ...filter }}
        empty={NO_FILTER}
        onConfirm={setFilter}
      />
      <SearchEntryBar
        dark
        radius
        remote
        text="请输入供应商名称"
        store={found}
        searchKey="counterPartyName"
        initParams={{ projectId }}
        cacheKey={INVOICELISTCACHEKEY}
        renderItem={({ item }: { item: InvoiceDay }, _, press) => (
          <Day day={item} onPress={(id) => press(() => open(id))()} />
        )}
      />
      <Totals
        list={[
          { title: '销项总额', amount: totals.data?.salesBillingAmountTax, color: incomeColor },
          { title: '进项总额', amount: totals.data?.incomeBillingAmountTax, color: expenditureColor },
        ]}
      />
      {totals.loading !== 1 && <RetryLine loading={totals.loading} onRetry={totals.reload} />}
      <PagedListView
        store={list}
        params={query}
        onRefresh={totals.reload}
        renderRow={({ item }) => <Day day={item} onPress={open} />}
      />
    </BluePage>
  );
}

/**
 * Declared below the component that uses it, which works because it is first read while rendering,
 * after the module has been evaluated. The search results wrap it in the press function they are
 * given and call the outcome at once.
 */
const open = (id: string) => push('InvoiceDetailContent', { id, dataCenter: true });

/**
 * The press is left to the caller, since a search result has to go through the search bar's own
 * handler first. A day without a list of invoices still shows its header, and a missing date reads
 * "-".
 */
const Day = ({ day, onPress }: { day: InvoiceDay; onPress: (id: string) => void }) => (
  <>
    <GroupHeader title={day.dateCreate ?? '-'} />
    {day.budgetInvoiceSummaryList?.map(({ id, counterPartyName, gmtCreate, billingAmountTax }) => (
      <TouchableOpacity key={id} style={styles.row} onPress={() => onPress(id)} accessibilityRole="button">
        <View style={styles.party}>
          <Text numberOfLines={2}>{counterPartyName || '-'}</Text>
          <Text style={styles.note}>{gmtCreate}</Text>
        </View>
        <Text style={styles.amount}>{formatNumber(billingAmountTax, '0,0.00', '--')}</Text>
      </TouchableOpacity>
    ))}
  </>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  party: { flex: 1, gap: 4 },
  note: { fontSize: 13, color: noteColor },
  amount: { fontWeight: 'bold' },
});
