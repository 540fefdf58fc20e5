import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { QuoteSelection } from './shared/QuoteSelection';
import { QuoteTable } from './shared/QuoteTable';

/** How the quotes compared when a supplier was chosen. */
export default function EnquirySupplierComparisonDetail({
  route: { params },
  navigation,
}: ScreenProps<'EnquirySupplierComparisonDetail'>) {
  const { enquiryStore } = useStores();
  const query =
    'purchaseOrderId' in params
      ? { purchaseOrderId: params.purchaseOrderId }
      : { id: params.orderId, purchaseId: params.purchaseId, projectId: params.projectId };

  const { data, loading, reload } = useLoaded(async () => {
    if (query.purchaseOrderId !== undefined) {
      const matrix = await enquiryStore.fetchQuoteList(query);
      return { quotes: new QuoteSelection(matrix?.itemList, matrix?.supplierList) };
    }
    const comparison = await enquiryStore.fetchEnquiryCompare(query);
    const quotes = new QuoteSelection(comparison?.infoList, comparison?.supplierList);
    return { quotes, title: `${comparison?.name ?? ''}询价单比价情况` };
  }, query);

  const title = data?.title;
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  if (!data) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <View style={styles.page}>
      <QuoteTable quotes={data.quotes} hasSummary={'id' in query} emptyTitle="暂无供应商报价" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
