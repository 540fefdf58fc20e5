import Info from 'lucide-react-native/icons/info';
import { useCallback } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import type { RowInfo } from '~/components/lists/DataList';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OverduePayment } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { backgroundColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { paymentNoOvertime } from '../urgeKinds';
import { useExceptionUrge } from '../useExceptionUrge';

/** Requests whose planned day of payment has gone by. */
export default function PaymentNoOvertime({ route: { params } }: ScreenProps<'PaymentNoOvertime'>) {
  const { exceptionListStore } = useStores();
  const { projectId } = params;
  const [urge, sheets] = useExceptionUrge<OverduePayment>(paymentNoOvertime, params);
  const renderRow = useCallback(
    ({ item }: RowInfo<OverduePayment>) => <OverdueCard data={item} onUrge={urge} />,
    [urge],
  );
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <View style={styles.hint}>
        <Info size={18} color={primaryColor} />
        <Text style={styles.hintText}>
          超过了付款申请计划支付时间仍未付款，可选择负责人进行催办，完成付款登记可消除异常
        </Text>
      </View>
      <SectionGap />
      <PagedListView
        store={exceptionListStore.paymentOvertimeListStore}
        params={{ projectId }}
        rowKey="id"
        emptyTitle="暂无数据"
        ListFooterComponent={<Spacer height={100} />}
        renderRow={renderRow}
      />
      {sheets}
    </View>
  );
}

const OverdueCard = ({ data, onUrge }: { data: OverduePayment; onUrge: (row: OverduePayment) => unknown }) => (
  <>
    <View style={styles.card}>
      <Text style={styles.name}>{data.supplierName ?? '-'}</Text>
      <View style={styles.foot}>
        <Text style={styles.date}>{`计划付款日期:${data.planPaymentDate ?? '-'}`}</Text>
        <TouchableOpacity style={styles.button} onPress={() => onUrge(data)} accessibilityRole="button">
          <Text style={styles.buttonText}>催一下</Text>
        </TouchableOpacity>
      </View>
    </View>
    <SectionGap />
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  hint: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingVertical: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: '#E8F1FF',
  },
  hintText: { flex: 1, fontSize: fontSizes.note, lineHeight: 18 },
  card: { gap: spaces.xs, padding: spaces.edge, backgroundColor: whiteColor },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { fontSize: fontSizes.note, color: grayTextColor },
  button: {
    minWidth: 88,
    minHeight: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 6,
  },
  buttonText: { fontSize: fontSizes.body, color: primaryColor },
});
