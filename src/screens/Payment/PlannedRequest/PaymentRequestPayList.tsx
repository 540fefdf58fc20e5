import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { Divider } from '~/components/layout/Dividers';
import { DataList } from '~/components/lists/DataList';
import { SaveToAlbumSheet } from '~/components/media/SaveToAlbumSheet';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { statusBarWhiteColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { parseRecord } from '~/utils/links';
import type { RequestPayment } from './routes';
import { PayDetailRow } from './shared/PayDetailRow';

/** What has been paid on a request, with the vouchers. */
export default function PaymentRequestPayList({ route }: ScreenProps<'PaymentRequestPayList'>) {
  const given = parseRecord(route.params.paymentList);
  const payments: RequestPayment[] = Array.isArray(given) ? given : [];
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <DataList
        data={payments}
        emptyCode="content"
        renderRow={({ item, index }) => <Payment payment={item} isFirst={index === 0} />}
      />
    </View>
  );
}

function Payment({ payment, isFirst }: { payment: RequestPayment; isFirst: boolean }) {
  const { creator, gmtCreate, payAmount, paymentFile, remark } = payment;
  return (
    <View style={[styles.card, isFirst && styles.first]}>
      <Text style={styles.heading}>{[creator, gmtCreate].filter(Boolean).join(' ')}</Text>
      <Divider />
      <PayDetailRow title="支付金额" content={payAmount == null ? null : `${payAmount}元`} />
      <PayDetailRow title="附件">
        <SaveToAlbumSheet picList={paymentFile} isAtEnd />
      </PayDetailRow>
      {remark ? <PayDetailRow title="备注" content={remark} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#E9EBED' },
  card: { marginBottom: 10, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  first: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  heading: { paddingVertical: spaces.edge, fontSize: 18, fontWeight: 'bold', color: '#272C45' },
});
