import { ScrollView, StyleSheet, View } from 'react-native';
import DetailRow from '~/components/form/fields/DetailRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { SaveToAlbumSheet } from '~/components/media/SaveToAlbumSheet';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { categoryPath, MaterialTab } from '~/screens/Receiving/shared/MaterialTab';
import { useVoidOrder } from '~/screens/Receiving/shared/useVoidOrder';
import type { MaterialRow } from '~/services/Material/material';
import type { ReceivingSheet } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { PictureList } from './PictureList';
import { isVoided, statusOf } from './status';

/** One receiving order, from where it is voided. */
export default function MaterialReceiptDetail({ route: { params } }: ScreenProps<'MaterialReceiptDetail'>) {
  const { id, isShowInvalid = true, onRefresh } = params;
  const { receivingMaterialStore } = useStores();
  const { data: order, loading, reload } = useLoaded(() => receivingMaterialStore.fetchMaterialReceiptDetail(id), id);
  const voidOrder = useVoidOrder(onRefresh);
  const isGone = isEmptyRecord(order);
  useHeaderButton(isShowInvalid && order && !isGone && !isVoided(order) && '作废', () => voidOrder(order?.id ?? id), {
    color: dangerColor,
  });

  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isGone}>
      {() => order && <Order order={order} />}
    </LoadState>
  );
}

function Order({ order }: { order: ReceivingSheet }) {
  const { text, color } = statusOf(order);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Row style={[styles.block, styles.head]}>
        <Text style={[styles.name, styles.fill]}>{`供应商: ${order.supplierName ?? '-'}`}</Text>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={{ color }}>{text}</Text>
      </Row>
      {order.receiptItemInfoList?.map((row, index) => (
        <Material key={index} row={row} index={index} />
      ))}
      <View style={styles.foot}>
        <DetailRow label="签收人" value={order.signer} />
        <DetailRow label="签收时间" value={order.signTime} />
        {order.imageList?.length ? (
          <View style={styles.documents}>
            <SaveToAlbumSheet title="单据照片" picList={order.imageList} />
          </View>
        ) : null}
      </View>
    </ScrollView>
  );
}

const Material = ({ row, index }: { row: MaterialRow; index: number }) => (
  <Row style={styles.block}>
    <View style={[styles.fill, styles.facts]}>
      <MaterialTab text={`材料 ${index + 1}`} />
      <Text style={styles.name}>{row.materialName ?? '-'}</Text>
      <Text style={styles.note}>{[categoryPath(row, 2), row.specification].filter(Boolean).join(' ')}</Text>
      <Text style={styles.count}>{`签收数量：${row.receiptCount ?? '-'}${row.unit ?? ''}`}</Text>
    </View>
    <View style={styles.photos}>
      <PictureList isAtEnd picList={row.imageList as string[] | null} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  page: { gap: spaces.s, paddingBottom: spaces.l },
  block: { gap: spaces.s, padding: spaces.edge, backgroundColor: whiteColor },
  head: { alignItems: 'center', paddingVertical: spaces.m },
  fill: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  facts: { alignItems: 'flex-start', gap: spaces.xs },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  count: { fontSize: fontSizes.body },
  photos: { maxWidth: 126, justifyContent: 'center' },
  foot: { paddingHorizontal: spaces.edge, backgroundColor: whiteColor },
  documents: { paddingVertical: spaces.m },
});
