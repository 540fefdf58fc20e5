import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyView } from '~/components/states/EmptyView';
import { HtmlText } from '~/components/text/HtmlText';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** How a contract is to be paid, in its own words. */
export default function PaymentConditionDetail({ route }: ScreenProps<'PaymentConditionDetail'>) {
  const { paymentCondition } = route.params;
  if (!paymentCondition) return <EmptyView code="content" title="暂无数据" />;
  return (
    <View style={styles.page}>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.text}>
        <HtmlText html={paymentCondition} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#E9EBED' },
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15, backgroundColor: whiteColor },
  text: { padding: spaces.m },
});
