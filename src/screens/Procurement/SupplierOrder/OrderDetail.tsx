import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Store from 'lucide-react-native/icons/store';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { SectionGap } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ProjectNameTag } from '~/screens/Procurement/shared/ProjectNameTag';
import type { SupplierOrder } from '~/services/Procurement/supplierOrder';
import { useStores } from '~/stores/useStores';
import { grayColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { GoodsManagement } from '~/utils/permissions';
import { LoadedOrder } from './LoadedOrder';
import { OrderMaterialBlock } from './OrderMaterialBlock';
import { Facts, OrderStatusTag } from './parts';
import { CANCELLED, despatchFacts, isReceived, isShipped, RECEIVABLE } from './rules';

export default observer(function OrderDetail({ route: { params } }: ScreenProps<'OrderDetail'>) {
  const { id } = params;
  const mayReceive = useStores().permissionStore.checkPermission(GoodsManagement);
  return (
    <LoadedOrder id={id}>
      {(order, reload) => {
        const onReceiptChanged = () => {
          reload();
          params.onReceiptChanged?.();
        };
        const { orderStatus, projectName, companyName, orderCode, createDate } = order.orderBaseInfo ?? {};
        return (
          <>
            <ScrollView style={styles.page}>
              <OrderHeaderBlock order={order} />
              <OrderMaterialBlock order={order} />
              {isShipped(orderStatus) && <Facts facts={despatchFacts(order)} />}
              <SectionGap />
              <Facts
                title="订单信息"
                facts={[
                  ['下单项目：', projectName],
                  ['采购公司：', companyName],
                  ['订单号：', orderCode],
                  ['订单提交时间：', createDate],
                ]}
              />
              <SectionGap />
            </ScrollView>
            {orderStatus === RECEIVABLE && mayReceive && (
              <FooterButton text="收货" onPress={() => navigate('InputReceiptDetail', { id, onReceiptChanged })} />
            )}
            {isReceived(orderStatus) && (
              <FooterButton bordered text="收货单" onPress={() => navigate('ReceiptDetail', { id })} />
            )}
          </>
        );
      }}
    </LoadedOrder>
  );
});

function OrderHeaderBlock({ order }: { order: SupplierOrder }) {
  const base = order.orderBaseInfo ?? {};
  const { provisionsArrivalDate, address, contactInfo } = order.orderReceivingInfo ?? {};
  const { supplierId } = base;
  return (
    <>
      <Row style={styles.head}>
        <TouchableOpacity
          style={styles.supplier}
          disabled={!supplierId}
          onPress={() => supplierId && navigate('SupplierDetail', { supplierId })}
          accessibilityRole="link"
        >
          <View>
            <Store size={18} color={primaryColor} />
          </View>
          <Text style={styles.name} numberOfLines={1}>
            {base.supplierName || '-'}
          </Text>
          <View>
            <ChevronRight size={18} color={grayColor} />
          </View>
        </TouchableOpacity>
        <OrderStatusTag status={base.orderStatus} />
      </Row>
      <Row style={styles.head}>
        <ProjectNameTag name={base.projectName} />
      </Row>
      {base.orderStatus === CANCELLED ? (
        <Facts
          title="订单信息(已取消)"
          facts={[
            ['订单号：', base.orderCode],
            ['订单提交时间：', base.createDate],
            ['订单取消时间：', base.closeDate],
            ['取消原因：', base.closeReason],
          ]}
        />
      ) : (
        <Facts
          title="收货信息"
          facts={[
            ['要求到货时间：', provisionsArrivalDate],
            ['要求送货地址：', address?.allAddress],
            ['联系人：', contactInfo?.contactUser],
            ['电话：', contactInfo?.contactPhone],
          ]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  head: { alignItems: 'center', gap: spaces.s, paddingHorizontal: spaces.m },
  supplier: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: 52 },
  name: { flexShrink: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
});
