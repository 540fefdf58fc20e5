import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { navigate } from '~/navigation/navigate';
import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import type { DayCounts } from '~/stores/Procurement/PiecemealStore';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { DayHeader, dayOf } from './shared/DayHeader';
import { titleOf } from './status';
import { CashPurchaseStatusTag, ReceiveStatusTag } from './tags';

interface CashPurchaseRecordTabProps {
  store: PagedListStore<CashPurchaseOrder, DayCounts>;
  /** 0 paid in cash, 1 from the company's account. */
  type: 0 | 1;
  /** An order may have changed. */
  onChanged: () => void;
}

const statusOptions = (...late: string[]) =>
  ['审批中', '已通过', '已拒绝', ...late].map((name, index) => ({ id: index + 1, name }));

const tabs = [
  { emptyTitle: '暂无个人现金支付记录', statuses: statusOptions('待报销', '已报销') },
  { emptyTitle: '暂无公司现金支付记录', statuses: statusOptions('待审批', '已付款') },
];

/** The orders of one way to pay, by day. */
export const CashPurchaseRecordTab = observer(function CashPurchaseRecordTab({
  store,
  type,
  onChanged,
}: CashPurchaseRecordTabProps) {
  const { projectId } = useStores();
  const { emptyTitle, statuses } = tabs[type];
  const fields: FieldItem[] = [
    { key: 'supplierId', label: '供应商', comType: 'supplier', supplierType: 4, projectId },
    { key: 'approvalStatus', label: '状态', comType: 'list', list: statuses },
    { key: 'date', label: '采购日期', comType: 'date', keys: ['startDate', 'endDate'] },
  ];
  const open = (order: CashPurchaseOrder) =>
    navigate('ProcurementCashDetail', {
      orderId: order.orderId as string,
      title: titleOf(order),
      onRefresh: onChanged,
    });

  return (
    <View style={styles.page}>
      <FilterBar fields={fields} onConfirm={(filters) => quietly(store.getSearchList(filters))} />
      <PagedListView
        frozen
        store={store}
        rowKey="orderId"
        emptyTitle={emptyTitle}
        groupOf={dayOf}
        renderGroupHeader={(day) => <DayHeader day={day} store={store} />}
        renderRow={({ item }) => <OrderRow order={item} type={type} onPress={() => open(item)} />}
      />
    </View>
  );
});

const OrderRow = ({ order, type, onPress }: { order: CashPurchaseOrder; type: number; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <View style={styles.texts}>
      <Row style={styles.heading}>
        <Text style={styles.name} numberOfLines={1}>
          {titleOf(order)}
        </Text>
        <ReceiveStatusTag status={order.status ?? null} />
      </Row>
      <Text style={styles.note} numberOfLines={1}>{`供应商: ${order.supplierName ?? '-'}`}</Text>
    </View>
    <CashPurchaseStatusTag status={order.status} approvalStatus={order.approvalStatus} type={type} />
    <ChevronRight size={18} color={grayColor} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  note: { fontSize: fontSizes.note, color: noteColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingVertical: spaces.edge,
    paddingLeft: spaces.m,
    paddingRight: spaces.s,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  heading: { alignItems: 'center', gap: spaces.s },
  name: { flexShrink: 1, fontSize: 16 },
});
