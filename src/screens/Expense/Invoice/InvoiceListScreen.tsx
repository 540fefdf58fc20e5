import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type FieldItem, FilterBar } from '~/components/filter/FilterBar';
import { Chevron } from '~/components/layout/Chevron';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SavedInvoice } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { unlessExpected } from '~/utils/ApiClient';
import { formatDate } from '~/utils/date';
import { dayHeading } from '~/utils/dayHeading';
import { InvoiceNatureTag, InvoiceStatusTag, invoiceStatuses } from './InvoiceTags';
import { NatureOptions } from './shared/options';

const listed = { comType: 'list', labelKey: 'label', rowKey: 'value', isShowSearchInput: false };

const filters: FieldItem[] = [
  { key: 'counterPartyName', label: '供应商', comType: 'input' },
  { key: 'nature', label: '发票性质', ...listed, list: NatureOptions, flex: 1.2 },
  { key: 'status', label: '状态', ...listed, list: invoiceStatuses },
  { key: 'date', label: '开票日期', comType: 'date', type: 'day', keys: ['startDate', 'endDate'], flex: 1.2 },
];

/** The invoices of the project, or of the whole company, by the day of their registration. */
export default function InvoiceListScreen({ route }: ScreenProps<'InvoiceListScreen'>) {
  const { entranceType } = route.params;
  const { invoicePageStore: store } = useStores().invoiceStore;
  const onRefresh = () => store.refreshList().catch(unlessExpected);

  return (
    <View style={styles.page}>
      <FilterBar fields={filters} onConfirm={(search) => store.getSearchList(search).catch(unlessExpected)} />
      <Divider />
      <PagedListView
        store={store}
        params={{ projectId: entranceType === 'company' ? null : undefined }}
        emptyTitle="暂无发票"
        groupOf={({ gmtCreate }) => formatDate(gmtCreate)?.toString()}
        renderGroupHeader={(day) => <DayHeader day={day} />}
        renderRow={({ item }) => (
          <InvoiceRow
            invoice={item}
            onPress={() => navigate('InvoiceDetail', { id: item.id, onRefresh, entranceType })}
          />
        )}
      />
    </View>
  );
}

const DayHeader = observer(function DayHeader({ day }: { day: string }) {
  const { groupDate } = useStores().invoiceStore.invoicePageStore.restResult;
  const [large, small] = dayHeading(day);
  return (
    <Row style={styles.day}>
      <Text style={styles.large} accessibilityRole="header">
        {large}
        {small && <Text style={styles.small}> {small}</Text>}
      </Text>
      <Text style={styles.note}>{`共${groupDate?.find(({ date }) => date === day)?.count ?? ''}份`}</Text>
    </Row>
  );
});

const InvoiceRow = ({ invoice, onPress }: { invoice: SavedInvoice; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <View style={styles.facts}>
      <Text numberOfLines={1} style={styles.name}>
        {invoice.counterPartyName || '-'}
      </Text>
      <Row style={styles.amount}>
        {invoice.nature ? <InvoiceNatureTag status={invoice.nature} /> : null}
        <Text style={[styles.name, styles.bold]}>￥{invoice.billingAmountTax ?? '-'}</Text>
      </Row>
      <Text style={styles.note}>{`开票日期: ${formatDate(invoice.invoiceDate, 'YYYY/MM/DD') ?? '-'}`}</Text>
    </View>
    <InvoiceStatusTag status={invoice.status} />
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  day: { alignItems: 'baseline', justifyContent: 'space-between', padding: spaces.edge, paddingBottom: spaces.s },
  large: { fontSize: 20, fontWeight: 'bold' },
  small: { fontSize: fontSizes.small, fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    padding: spaces.edge,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  facts: { flex: 1, gap: spaces.xs },
  amount: { alignItems: 'center', gap: spaces.s },
  name: { fontSize: fontSizes.body },
  bold: { fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
