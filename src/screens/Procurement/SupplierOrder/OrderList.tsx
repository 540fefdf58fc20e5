import Store from 'lucide-react-native/icons/store';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { ProjectNameTag } from '~/screens/Procurement/shared/ProjectNameTag';
import type { SupplierOrderRow } from '~/services/Procurement/supplierOrder';
import { useStores } from '~/stores/useStores';
import { noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { GoodsManagement } from '~/utils/permissions';
import { LineRow, OrderStatusTag } from './parts';
import { RECEIVABLE, words } from './rules';

/** The orders that are to be received, or have been. */
export default observer(function OrderList() {
  const { orderStore, permissionStore } = useStores();
  const [store] = useState(() => orderStore.getOrderPageStore());
  const mayReceive = permissionStore.checkPermission(GoodsManagement);
  const onReceiptChanged = () => store.refreshList().catch(() => {});
  return (
    <PagedListView
      store={store}
      rowKey="orderCode"
      extraData={mayReceive}
      contentContainerStyle={styles.list}
      renderRow={({ item }) => (
        <OrderCard
          order={item}
          onOpen={() => navigate('OrderDetail', { id: item.id, onReceiptChanged })}
          onReceive={
            mayReceive && item.orderStatus === RECEIVABLE
              ? () => navigate('InputReceiptDetail', { id: item.id, onReceiptChanged })
              : undefined
          }
        />
      )}
    />
  );
});

interface OrderCardProps {
  order: SupplierOrderRow;
  onOpen: () => void;
  onReceive?: () => void;
}

const OrderCard = ({ order, onOpen, onReceive }: OrderCardProps) => (
  <View style={styles.card}>
    <TouchableOpacity onPress={onOpen} accessibilityRole="button">
      <Row style={styles.head}>
        <View>
          <Store size={18} color={primaryColor} />
        </View>
        <Text style={styles.supplier} numberOfLines={1}>
          {order.supplierName}
        </Text>
        <OrderStatusTag status={order.orderStatus} />
      </Row>
      {order.orderMaterialList?.slice(0, 2).map(({ id, materialName, category, orderQuantity, unit }) => (
        <LineRow
          key={id}
          name={materialName}
          notes={[words('物料类目:', category?.flatMap(({ categoryName }) => categoryName || []).join('/'))]}
        >
          <Text>{words(orderQuantity, unit)}</Text>
        </LineRow>
      ))}
      <Text style={styles.more}>更多物料进入详情查看</Text>
      <Row style={[styles.foot, onReceive && styles.besideButton]}>
        <ProjectNameTag name={order.projectName} />
      </Row>
    </TouchableOpacity>
    {onReceive && (
      <Button rounded style={styles.receive} onPress={onReceive}>
        收货
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: spaces.edge },
  card: { marginTop: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  head: { alignItems: 'center', gap: spaces.s, paddingHorizontal: spaces.m, paddingTop: spaces.m },
  supplier: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  more: { paddingTop: spaces.s, textAlign: 'center', fontSize: fontSizes.small, color: noteColor },
  foot: { alignItems: 'center', height: 56, paddingHorizontal: spaces.m },
  besideButton: { marginRight: 88 },
  receive: { position: 'absolute', right: spaces.m, bottom: 10, width: 80, height: 36, minHeight: 36 },
});
