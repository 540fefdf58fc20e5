import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoreActionSheet } from '~/components/dialogs/MoreActionSheet';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { closeScreen, navigate, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { QuoteSupplier } from '~/services/Inquiry/enquirySheet';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { useStores } from '~/stores/useStores';
import { dangerColor, whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { askToComplete } from './askToComplete';
import { ChangePriceMenu } from './ChangePriceMenu';
import { CompareFooter } from './CompareFooter';
import { EnquiryShareSheet } from './EnquiryShareSheet';
import { GeneratedOrdersSheet } from './GeneratedOrders';
import type { SheetParams } from './routes';
import { QuoteTable } from './shared/QuoteTable';
import { isCompleted } from './statuses';
import { useComparison } from './useComparison';

/** The quotes on an enquiry sheet side by side: order from the best, and complete the sheet. */
export default function EnquiryCompare({ route: { key, params } }: ScreenProps<'EnquiryCompare'>) {
  return <Results key={params.orderId} routeKey={key} {...params} />;
}

/** What lies over the table. */
type Layer =
  { name: 'more' } | { name: 'share'; quoteId?: string } | { name: 'orders'; list: readonly PurchaseOrder[] };

function Results({ routeKey, orderId, onRefresh }: SheetParams & { routeKey: string }) {
  const { enquiryStore } = useStores();
  const [layer, setLayer] = useState<Layer>();
  const [, run] = useRunning();
  const here = useHere();
  const project = useFormProject();
  const { projectId } = project;
  const loaded = useComparison(orderId, projectId);
  const orders = useLoaded(() => enquiryStore.fetchPurchaseList({ id: orderId, projectId }));
  const reload = () => Promise.all([loaded.reload(), orders.reload()]);
  useShownAgain(reload);

  // The service completes a sheet by itself once all its materials are bought.
  const enquiryVisible = useStable(() => isCompleted(loaded.data?.comparison) && closeScreen(routeKey));
  const enterQuote = useStable((quoteId?: string) =>
    navigate('EnquiryEnterCreate', { ...project, id: orderId, quoteId, onRefresh }),
  );
  const renderAction = useCallback(
    ({ id }: QuoteSupplier) => (
      <ChangePriceMenu onEnter={() => enterQuote(id)} onAsk={() => setLayer({ name: 'share', quoteId: id })} />
    ),
    [enterQuote],
  );

  if (!loaded.data) return <LoadState loading={loaded.loading} onRefresh={reload} />;
  const { comparison, quotes, isFiltered } = loaded.data;
  if (!comparison) return <GoneView />;
  const close = () => setLayer(undefined);

  const generate = async () => {
    const appointment = quotes.toAppointment();
    if (!appointment) return Toast.show('请先选择供应商报价');
    const appointId = await here(enquiryStore.fetchAppointId(appointment));
    if (!appointId) return Toast.show('未能生成采购单，请稍后再试');
    const refresh = () => Promise.all([onRefresh?.(), reload()]);
    navigate('ProcCreate', { ...project, appointId, enquiryVisible, onRefresh: refresh });
  };

  const openOrder = ({ id, name }: PurchaseOrder) => {
    close();
    navigate('ProcDetail', { orderId: id as string, title: `${name ?? ''}采购单`, onRefresh });
  };

  const complete = async () => {
    const known = orders.loading === 0 && orders.data;
    const list = known || (await here(enquiryStore.fetchPurchaseList({ id: orderId, projectId })));
    if (!(await askToComplete(quotes.itemList, list, () => setLayer({ name: 'orders', list })))) return;
    await here(enquiryStore.fetchEnquiryDone({ id: orderId, projectId }).then(() => onRefresh?.()));
    replaceScreen(routeKey, 'EnquiryDetail', { orderId, onRefresh });
  };

  const list = orders.data ?? [];
  const showOrders = () => (list.length === 1 ? openOrder(list[0]) : setLayer({ name: 'orders', list }));
  const entry = (label: string, action: () => unknown, color = '#1677FF') => ({
    label,
    value: label,
    color,
    onPress: () => {
      close();
      action();
    },
  });

  return (
    <View style={styles.page}>
      <QuoteTable
        quotes={quotes}
        hasSummary
        unit="家"
        renderAction={renderAction}
        emptyTitle="供应商报价中，请耐心等待"
      />
      <RetryLine loading={loaded.loading || failureOf(orders.loading)} onRetry={reload} />
      <CompareFooter
        quotes={quotes}
        orderCount={orders.data?.length}
        // Quotes that may have been ordered from meanwhile would be bought twice.
        isStale={loaded.loading !== 0}
        onMore={() => setLayer({ name: 'more' })}
        onGenerate={() => run(generate)}
      />
      <MoreActionSheet
        visible={layer?.name === 'more'}
        onCancel={() => setLayer((shown) => (shown?.name === 'more' ? undefined : shown))}
        buttonList={[
          ...(list.length ? [entry(`查看采购单(${list.length})`, showOrders)] : []),
          entry('查看询价单', () => navigate('EnquiryDetail', { orderId, onRefresh })),
          entry('再次询价', () => setLayer({ name: 'share' })),
          entry('录入线下报价', () => enterQuote()),
          entry(isFiltered ? '查看全部材料' : '仅看未指定', loaded.toggleFilter),
          entry('完成询价', () => run(complete), dangerColor),
        ]}
      />
      <EnquiryShareSheet
        visible={layer?.name === 'share'}
        onCancel={close}
        id={orderId}
        quoteId={layer?.name === 'share' ? layer.quoteId : undefined}
        infoList={quotes.itemList}
        onRefresh={onRefresh}
      />
      <GeneratedOrdersSheet
        visible={layer?.name === 'orders'}
        onClose={close}
        list={layer?.name === 'orders' ? layer.list : list}
        onSelect={openOrder}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
