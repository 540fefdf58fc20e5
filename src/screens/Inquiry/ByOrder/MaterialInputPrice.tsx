import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { QuoteSelection } from '~/screens/Inquiry/Sheet/shared/QuoteSelection';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { PricingSheetPanel } from './PricingSheetPanel';
import { QuoteMatrixTab } from './QuoteMatrixTab';
import { QuoteTabBar, TabHeading } from './QuoteTabBar';

/** The quotes on a purchase order: choose a supplier for each material, then send the pricing sheets for approval. */
export default function MaterialInputPrice({ route }: ScreenProps<'MaterialInputPrice'>) {
  const { purchaseOrderId, onRefresh } = route.params;
  const { enquiryStore } = useStores();
  const project = useFormProject(route.params);
  const { projectId } = project;
  const [tab, setTab] = useState(0);
  const [hasHint, setHint] = useState(false);

  const matrix = useLoaded(async () => {
    const answer = await enquiryStore.fetchQuoteList({ purchaseOrderId, projectId });
    return new QuoteSelection(answer?.itemList, answer?.supplierList, 'perMaterial');
  }, purchaseOrderId);
  const sheets = useLoaded(() => enquiryStore.fetchFixedQuote({ purchaseOrderId }), purchaseOrderId);
  const supplierCount = new Set(sheets.data?.map(({ supplierName }) => supplierName)).size;

  const reloadSheets = () => {
    onRefresh?.();
    return sheets.reload();
  };
  const reload = () => Promise.all([matrix.reload(), reloadSheets()]);

  const onConfirmed = async () => {
    await reloadSheets();
    setHint(true);
  };

  const pricing = sheets.data ? (
    <PricingSheetPanel
      dataList={sheets.data}
      loading={sheets.loading}
      isShown={tab === 1}
      purchaseOrderId={purchaseOrderId}
      project={project}
      onChanged={reload}
    />
  ) : (
    <LoadState loading={sheets.loading} onRefresh={sheets.reload} />
  );

  return (
    <TabView
      locked
      style={styles.page}
      onChangeTab={({ i }) => setTab(i)}
      renderTabBar={(bar) => <QuoteTabBar {...bar} hasHint={hasHint} onCloseHint={() => setHint(false)} />}
      pages={[
        {
          heading: <TabHeading lines={['录入线下报价', '选定供应商']} isActive={tab === 0} />,
          content: (
            <QuoteMatrixTab
              matrix={matrix}
              purchaseOrderId={purchaseOrderId}
              project={project}
              onQuoted={reload}
              onConfirmed={onConfirmed}
            />
          ),
        },
        {
          heading: <TabHeading lines={['查看供应商', '发起审批']} isActive={tab === 1} count={supplierCount} />,
          content: pricing,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor } });
