import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type FieldItem, FilterBar } from '~/components/filter/FilterBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Divider } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { PayRequest } from '~/services/Payment/payRequest';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, dividerColor, grayColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { dayHeading } from '~/utils/dayHeading';
import { formatNumber } from '~/utils/number';
import { quietly } from '~/utils/quietly';
import { PayRequestStatusBadge, PayTypeBadge } from './badges';
import { auditStates, PayType, TypeConfig } from './vocabulary';

const types = Object.entries(TypeConfig).map(([value, look]) => ({ value: Number(value), label: look?.typeText }));
const choice = { comType: 'list', labelKey: 'label', rowKey: 'value', isShowSearchInput: false };

const filters: FieldItem[] = [
  { key: 'name', label: '收款单位', comType: 'input', flex: 1.5 },
  { ...choice, key: 'type', label: '款项类型', list: types, flex: 1.5 },
  { ...choice, key: 'auditStatus', label: '状态', list: auditStates },
  { key: 'dates', label: '申请日期', comType: 'date', keys: ['gmtCreateStart', 'gmtCreateEnd'], flex: 1.5 },
];

const dayOf = ({ gmtCreate }: PayRequest) => (gmtCreate ? String(formatDate(gmtCreate)) : undefined);

/** The project's payment requests, by the day they were made. */
export default function PayRequestList() {
  const store = useStores().paymentRequestStore.payRequestPageStore;
  const onRefresh = () => quietly(store.refreshList());
  useHeaderButton('新增', () => push('PayRequestTypeSelect'));
  // A new one has been made, or another list above has asked for something else.
  useShownAgain(onRefresh);

  return (
    <View style={styles.page}>
      <FilterBar fields={filters} onConfirm={(chosen) => quietly(store.getSearchList(chosen))} />
      <Divider />
      <PagedListView
        store={store}
        emptyTitle="暂无付款申请单"
        groupOf={dayOf}
        renderGroupHeader={(day) => <DayHeader day={day} />}
        renderRow={({ item }) => (
          <RequestRow request={item} onPress={() => push('PayRequestDetail', { id: item.id as string, onRefresh })} />
        )}
      />
    </View>
  );
}

const DayHeader = observer(function DayHeader({ day }: { day: string }) {
  const { groupDate } = useStores().paymentRequestStore.payRequestPageStore.restResult;
  const count = groupDate?.find(({ date }) => date === day)?.count;
  const [large, small] = dayHeading(day);
  return (
    <View style={styles.day}>
      <Text style={styles.large} accessibilityRole="header">
        {large}
        {small && <Text style={styles.small}>{small}</Text>}
      </Text>
      {count != null && <Text style={styles.note}>{`共${count}份`}</Text>}
    </View>
  );
});

function RequestRow({ request, onPress }: { request: PayRequest; onPress: () => void }) {
  const { name, type, teamName, supplierName, applyAmount, auditStatus } = request;
  return (
    <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text numberOfLines={1} style={styles.name}>{`${name ?? ''}付款申请单`}</Text>
          <PayTypeBadge type={type} />
        </View>
        <Text numberOfLines={1} style={styles.note}>
          {type === PayType.LABOR ? `班组名称：${teamName ?? '-'}` : `收款单位：${supplierName ?? '-'}`}
        </Text>
        <Text style={styles.note}>{`申请支付(元)：${formatNumber(applyAmount, undefined, '-')}`}</Text>
      </View>
      <PayRequestStatusBadge status={auditStatus} />
      <ChevronRight size={20} color={grayColor} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  day: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
  },
  large: { fontSize: 20, fontWeight: 'bold' },
  small: { fontSize: fontSizes.note, fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaces.edge,
    paddingRight: spaces.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1, gap: spaces.xs, marginRight: spaces.s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '500' },
  note: { fontSize: 14, color: grayTextColor },
});
