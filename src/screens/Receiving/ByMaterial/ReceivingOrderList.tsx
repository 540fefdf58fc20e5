import { useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { TabView } from '~/components/layout/TabView';
import { PagedListView } from '~/components/lists/PagedListView';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { type ReceivingOrderRecord, ReceivingOrderStatus } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { orderStatuses } from './rules';

const companyTabs = { 已提交: '2', 已废弃: '3' };
const projectTabs = { 全部: null, 未提交: '1', ...companyTabs };

/** A project's receiving orders by status. Only those who work in the project write new ones. */
export default function ReceivingOrderList({ route: { params } }: ScreenProps<'ReceivingOrderList'>) {
  const { projectId } = params;
  const { receivingMaterialStore: store } = useStores();
  const { data: hasOrders, loading, reload } = useLoaded(() => store.fetchHasOrder(projectId), projectId);
  const isInProject = store.isProjectIdenitty();
  const lists = useMemo(
    () =>
      Object.entries(isInProject ? projectTabs : companyTabs).map(([heading, status]) => ({
        heading,
        orders: store.getReceivingOrderPageStore(status, projectId),
      })),
    [store, isInProject, projectId],
  );
  // What is submitted or voided moves from one tab to another.
  const onRefresh = () => quietly(...lists.map(({ orders }) => orders.refreshList()));
  const onCreated = () => {
    reload();
    onRefresh();
  };
  const create = () =>
    navigate('ReceivingOrder', { receiptStatus: ReceivingOrderStatus.NEW, projectId, onRefresh: onCreated });
  useHeaderButton(isInProject && hasOrders && '新建', create);
  const open = ({ id, receiptCode, receiptStatus }: ReceivingOrderRecord) =>
    navigate('ReceivingOrder', { id, receiptCode, receiptStatus, projectId, onRefresh });
  const pages = lists.map(({ heading, orders }) => ({
    heading,
    content: (isActive: boolean) => (
      <PagedListView
        store={orders}
        frozen={!isActive}
        renderRow={({ item }) => <ReceivingOrderRow order={item} onPress={() => open(item)} />}
      />
    ),
  }));
  const firstOrder = (
    <Button rounded onPress={create}>
      新建收料单
    </Button>
  );
  const empty = isInProject ? { action: firstOrder } : { title: '当前没有收料单' };
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (hasOrders ? <TabView pages={pages} /> : <EmptyView code="content" {...empty} />)}
    </LoadState>
  );
}

function ReceivingOrderRow({ order, onPress }: { order: ReceivingOrderRecord; onPress: () => void }) {
  const status = orderStatuses[Number(order.receiptStatus)];
  return (
    <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
      <Row style={styles.line}>
        <Text style={styles.code}>{`单据编号：${order.receiptCode ?? '-'}`}</Text>
        {status && <Text style={{ color: status.color }}>{status.text}</Text>}
      </Row>
      <Row style={styles.line}>
        <Text style={[styles.note, styles.column]}>{`收料种类：${order.itemTypeNumber ?? '-'}种`}</Text>
        <Text style={[styles.note, styles.column]}>{`收料数量：${order.itemNumber ?? '-'}`}</Text>
        <Text style={styles.note}>{`图片数量：${order.imageNumber ?? '-'}`}</Text>
      </Row>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: spaces.s,
    padding: spaces.edge,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  line: { flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: spaces.s },
  code: { flex: 1, fontSize: fontSizes.body },
  column: { minWidth: '32%' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
