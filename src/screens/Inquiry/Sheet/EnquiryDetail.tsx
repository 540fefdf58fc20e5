import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';
import { EnquiryShareSheet } from './EnquiryShareSheet';
import { EnquirySheetBlock } from './EnquirySheetBlock';
import { GeneratedOrders } from './GeneratedOrders';
import type { SheetParams } from './routes';
import { isCompleted } from './statuses';

/** An enquiry sheet with the orders that came of it; until it is completed it can be changed, sent and deleted. */
export default function EnquiryDetail({ route, navigation }: ScreenProps<'EnquiryDetail'>) {
  const { orderId, onRefresh } = route.params;
  const { enquiryStore } = useStores();
  const [isSending, setSending] = useState(false);
  const loaded = useLoaded(() => enquiryStore.fetchEnquiryDetail({ id: orderId }), orderId);
  const orders = useLoaded(() => enquiryStore.fetchEnquiryPurchaseList({ id: orderId }), orderId);
  const sheet = loaded.data;
  const reload = () => Promise.all([loaded.reload(), orders.reload()]);
  useShownAgain(reload);

  const title = sheet && `${sheet.name ?? ''}询价单`;
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const remove = async () => {
    await confirm('关联的采购计划单内的材料将被恢复为待采购', '确定删除该询价单吗？', { isDanger: true });
    await enquiryStore.fetchEnquiryDelete({ id: orderId });
    onRefresh?.();
    Toast.show('删除成功');
    const results = navigation
      .getState()
      .routes.find(
        ({ name, params }) => name === 'EnquiryCompare' && isSameId((params as SheetParams).orderId, orderId),
      );
    closeScreen(route.key, results?.key);
  };
  useHeaderButton(sheet && !isCompleted(sheet) && '删除', remove);

  if (!loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={reload} />;
  if (!sheet) return <GoneView />;

  return (
    <View style={styles.page}>
      <ScrollView>
        {orders.data?.length ? (
          <>
            <Text style={styles.heading}>关联的单据</Text>
            <GeneratedOrders
              list={orders.data}
              onSelect={({ id }) => navigate('ProcDetail', { orderId: id as string, onRefresh })}
            />
          </>
        ) : null}
        {failureOf(loaded.loading || orders.loading) && (
          <RetryLine loading={loaded.loading || orders.loading} onRetry={reload} />
        )}
        <EnquirySheetBlock data={sheet} />
      </ScrollView>
      {!isCompleted(sheet) && (
        <ActionBar
          actions={[
            { text: '修改', onPress: () => navigate('EnquiryCreate', { orderId, onRefresh }) },
            { text: '去询价', onPress: () => setSending(true) },
          ]}
        />
      )}
      <EnquiryShareSheet
        visible={isSending}
        onCancel={() => setSending(false)}
        id={orderId}
        infoList={sheet.infoList}
        onRefresh={onRefresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  heading: { paddingTop: spaces.m, paddingHorizontal: spaces.edge, fontSize: 18, fontWeight: 'bold' },
});
