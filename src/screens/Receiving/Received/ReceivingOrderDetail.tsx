import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MaterialDeleteModal } from '~/screens/Material/shared/MaterialDeleteModal';
import { ReceiptState } from '~/screens/Receiving/shared/receiptLines';
import { SupplierHeading } from '~/screens/Receiving/shared/SupplierHeading';
import type { ReceiptRemark } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, successColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { MATERIAL_RECEIVING_DELETE, MATERIAL_RECEIVING_EDIT } from '~/utils/permissions';
import { CollapsibleImageRow, Fact } from './facts';
import { ReceivedMaterialTable } from './ReceivedMaterialTable';

type Props = ScreenProps<'ReceivingOrderDetail'>;

const audited = { labelText: '已审核', color: successColor };
const unaudited = { labelText: '待审核', color: warningColor };

/** One submitted receipt. */
export default function ReceivingOrderDetail({ route }: Props) {
  const { id } = route.params;
  const { receivingMaterialStore: store } = useStores();
  const { data: receipt, loading, reload } = useLoaded(() => store.fetchMaterialReceiptDetail(id), id);
  const isOpen = useLoaded(() => store.canDelete(id), id);
  // The supervision lists open receipts of other projects than the current one.
  const hasAudits = useLoaded(
    async () => Boolean(receipt) && store.fetchMaterialApprovalIsExist(receipt?.projectId ?? undefined),
    receipt,
  );

  if (!receipt || isEmptyRecord(receipt)) {
    return <LoadState loading={loading} onRefresh={() => Promise.all([reload(), isOpen.reload()])} isGone />;
  }
  const failed = [isOpen, hasAudits].find((one) => failureOf(one.loading));
  return (
    <View style={styles.page}>
      <ScrollView>
        <SupplierHeading name={receipt.supplierName}>
          {receipt.approvalStatus != null && <ColorLabelTag {...(receipt.approvalStatus ? audited : unaudited)} />}
        </SupplierHeading>
        <ReceivedMaterialTable rows={receipt.receiptItemInfoList ?? []} hasAudits={hasAudits.data} />
        <View style={styles.section}>
          <AccentSectionHeader label="基本信息" />
          <Fact label="收货日期" value={receipt.signTime} />
          <CollapsibleImageRow label="总览照片" value={receipt.totalImageList} />
          <CollapsibleImageRow label="送货单照片" value={receipt.imageList} />
        </View>
        <Remarks {...receipt.receiptRemark} />
      </ScrollView>
      {failed && <RetryLine loading={failed.loading} onRetry={failed.reload} />}
      {isOpen.data && <Footer route={route} />}
    </View>
  );
}

const Remarks = ({
  collaborativeReceiving,
  isHaveQuality,
  qualityRemark,
  isHaveCost,
  receiptCostRemarkList,
}: ReceiptRemark) => (
  <View style={styles.section}>
    <AccentSectionHeader label="备注" />
    {collaborativeReceiving ? <Fact label="协同收料人" value={collaborativeReceiving} /> : null}
    <Fact label="材料有无质量问题" value={isHaveQuality ? '有' : '无'} />
    {isHaveQuality ? <Text style={[styles.box, styles.text]}>{qualityRemark || '-'}</Text> : null}
    <Fact label="材料有无额外费用" value={isHaveCost ? '有' : '无'} />
    {isHaveCost
      ? receiptCostRemarkList?.map(({ remarkName, remarkCost }, index) => (
          <View key={index} style={styles.box}>
            <Text bold style={styles.text}>{`${index + 1}.材料额外费用`}</Text>
            <Fact label="收费名称" value={remarkName} />
            <Fact label="具体费用" value={`${remarkCost ?? '-'}元`} />
          </View>
        ))
      : null}
  </View>
);

const Footer = observer(function Footer({ route: { key, params } }: Pick<Props, 'route'>) {
  const { receivingMaterialStore: store, permissionStore } = useStores();
  const [isAsking, setAsking] = useState(false);
  const here = useHere();
  const [, run] = useRunning();
  const close = () => setAsking(false);
  const edit = () =>
    replaceScreen(key, 'CreateReceivingOrder', {
      draftId: params.id,
      status: ReceiptState.SUBMITTED,
      onRefresh: params.onRefresh,
    });
  const remove = async () => {
    close();
    await here(store.fetchDeleteDraft(params.id, ReceiptState.SUBMITTED).then(() => void params.onRefresh?.()));
    replaceScreen(key, 'ReceivingOrderDetailResult');
  };

  return (
    <>
      <ActionBar
        actions={[
          permissionStore.checkPermission(MATERIAL_RECEIVING_DELETE) && {
            text: '删除',
            isMain: false,
            isDanger: true,
            onPress: () => setAsking(true),
          },
          permissionStore.checkPermission(MATERIAL_RECEIVING_EDIT) && { text: '编辑', onPress: edit },
        ]}
      />
      <MaterialDeleteModal
        visible={isAsking}
        title="温馨提示"
        content="删除本条收料记录后，相关数据将清空，是否确认删除本条记录"
        cancelText="确认删除"
        onCancel={() => void run(remove)}
        okText="我再想想"
        onConfirm={close}
        onClose={close}
      />
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  section: { marginTop: spaces.edge, paddingBottom: spaces.s, backgroundColor: whiteColor },
  box: { marginHorizontal: spaces.edge, marginBottom: 1, backgroundColor: containerBackgroundColor },
  text: { padding: spaces.edge, fontSize: fontSizes.body },
});
