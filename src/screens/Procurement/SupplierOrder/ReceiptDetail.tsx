import { ScrollView, StyleSheet } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { ImageStrip } from '~/components/media/ImageStrip';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { LoadedOrder } from './LoadedOrder';
import { OrderMaterialBlock } from './OrderMaterialBlock';
import { Facts } from './parts';

export default function ReceiptDetail({ route: { params } }: ScreenProps<'ReceiptDetail'>) {
  return (
    <LoadedOrder id={params.id}>
      {(order) => {
        const {
          code,
          operator,
          receivingDate,
          receivingEvidenceBuildUrl: photos,
          remark,
        } = order.orderReceivingInfo ?? {};
        return (
          <ScrollView style={styles.page}>
            <OrderMaterialBlock isReceipt order={order} />
            <SectionGap />
            <Facts
              title="收货信息"
              facts={[
                ['收货单编号：', code],
                ['收货人：', operator?.userName],
                ['收货时间：', receivingDate],
              ]}
            />
            <Facts title={photos?.length ? '收货凭证' : undefined}>
              <ImageStrip imageUrls={photos} imageSize={96} bothSidesSpace={2 * spaces.m} style={styles.photos} />
              {remark ? <Text style={styles.remark}>{remark}</Text> : null}
            </Facts>
          </ScrollView>
        );
      }}
    </LoadedOrder>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  photos: { marginTop: 0 },
  remark: { fontSize: 14, color: grayTextColor },
});
