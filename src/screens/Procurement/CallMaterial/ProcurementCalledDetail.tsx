import { ScrollView, StyleSheet } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import BuyerInfoRow from '~/components/form/business/BuyerInfoRow';
import DetailRow from '~/components/form/fields/DetailRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { BorderedFrame } from '~/components/layout/Frames';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import { NativeShare } from '~/native/NativeShare';
import { closeScreen, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import { MaterialBusinessType } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { lineColumns } from './orderForm';
import { CallMaterialHelper } from './shared/CallMaterialHelper';
import { deliveryLabels, readOnlyFields } from './shared/delivery';
import { CallMaterialListStatusEnums } from './shared/statuses';

/** A call order of the second version; it can be changed or deleted until it is delivered. */
export default function ProcurementCalledDetail({ route: { key, params } }: ScreenProps<'ProcurementCalledDetail'>) {
  const { callMaterialStore: store, root } = useStores();
  const { orderId, onRefresh } = params;
  const {
    data: order,
    isLoaded,
    loading,
    reload,
  } = useLoaded(() => {
    onRefresh?.();
    return store.fetchCalledDetail({ orderId });
  }, orderId);

  const isShown = isLoaded && !failureOf(loading);
  // The list's word may be older than the order's own.
  const isOpen =
    Boolean(isShown && order) &&
    Number(order?.status ?? params.status) === CallMaterialListStatusEnums.UnReceived.status;
  useHeaderButton(isOpen && '删除', async () => {
    await confirm('删除叫料单?', undefined, { isDanger: true });
    await store.fetchCalledDelete({ orderId });
    onRefresh?.();
    closeScreen(key);
  });

  if (!isShown) return <LoadState loading={loading} onRefresh={reload} />;
  if (!order) return <GoneView />;

  const edit = () => push('ProcurementCalledCreate', { orderId, onRefresh: reload });
  const share = () =>
    order.shareUrl && NativeShare.shareWeb(`来自${root.orgName ?? ''}的分享`, order.shareUrl, '叫料单');

  return (
    <>
      <ScrollView style={styles.page}>
        <BorderedFrame style={styles.frame}>
          <BuyerInfoRow
            {...cell}
            label="供应商"
            hasArrow={false}
            nameKey="supplierName"
            peopleKey="supplierContact"
            phoneKey="supplierPhone"
            value={order}
          />
          <BuyerInfoRow
            {...cell}
            label="送货至"
            peopleKey="purchaseUnitContact"
            hasFooter={false}
            columns={delivery}
            value={{ ...order, calledDate: CallMaterialHelper.formatDate(order.calledDate, '') }}
          />
          <MaterialDetailTable
            isTable
            hasTag
            label="材料明细"
            businessType={MaterialBusinessType.CALL_MATERIAL_BUSINESS}
            businessId={orderId}
            supplierId={order.supplierId}
            columns={columns}
            value={order.itemsList}
          />
          <DetailRow isTable label="备注" value={order.remark || undefined} />
        </BorderedFrame>
      </ScrollView>
      <ActionBar actions={[isOpen && { text: '修改', onPress: edit }, { text: '分享', onPress: share }]} />
    </>
  );
}

const cell = { isTable: true, isDetail: true, noBorder: false };
const columns = lineColumns('numberCompareText');
const delivery = readOnlyFields({ ...deliveryLabels, callUserName: '叫料人', calledDate: '叫料时间' });

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor }, frame: { margin: spaces.s } });
