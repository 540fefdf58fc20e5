import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PopoverBubble } from '../../components/dialogs/PopoverBubble';
import { useLoaded } from '../../components/hooks/useLoaded';
import { useShownAgain } from '../../components/hooks/useShownAgain';
import { TabView } from '../../components/layout/TabView';
import { UnderlineTabBar } from '../../components/layout/UnderlineTabBar';
import { LoadState } from '../../components/states/LoadState';
import { RetryLine } from '../../components/states/RetryLine';
import { Text } from '../../components/text/Text';
import { failureOf } from '../../framework/loading';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { useStores } from '../../stores/useStores';
import { dangerColor, grayTextColor, primaryColor, whiteColor } from '../../theme/colors';
import { fontSizes, spaces } from '../../theme/sizes';
import { QuoteSelection } from '../EnquirySheet/shared/QuoteSelection';
import { PricingSheetPanel } from './PricingSheetPanel';
import { QuoteMatrixTab } from './QuoteMatrixTab';

/** The quotes on a purchase order: choose a supplier for each material, then send the pricing sheets for approval. */
export default function MaterialInputPrice({ route }: ScreenProps<'MaterialInputPrice'>) {
  const { purchaseOrderId, onRefresh } = route.params;
  const { enquiryStore } = useStores();
  const [tab, setTab] = useState(0);
  const [hintTop, setHintTop] = useState<number>();
  const tabBar = useRef<View>(null);
  const tabBarBottom = useRef(0);

  const matrix = useLoaded(async () => {
    const answer = await enquiryStore.fetchQuoteList({ purchaseOrderId });
    return new QuoteSelection(answer?.itemList, answer?.supplierList, 'perMaterial');
  }, purchaseOrderId);
  const sheets = useLoaded(() => enquiryStore.fetchFixedQuote({ purchaseOrderId }), purchaseOrderId);
  const supplierCount = new Set(sheets.data?.map(({ supplierName }) => supplierName)).size;

  const reloadSheets = () => {
    onRefresh?.();
    return sheets.reload();
  };
  const reload = () => Promise.all([matrix.reload(), reloadSheets()]);
  // A sheet may have been decided on in its approval.
  useShownAgain(() => tab === 1 && reload());

  const onConfirmed = async () => {
    await reloadSheets();
    if (supplierCount) setHintTop(tabBarBottom.current);
  };

  const pricing = !sheets.data ? (
    <LoadState loading={sheets.loading} onRefresh={sheets.reload} />
  ) : failureOf(sheets.loading) ? (
    // Sheets that may have been sent or deleted meanwhile would offer that step twice.
    <RetryLine loading={sheets.loading} onRetry={sheets.reload} />
  ) : (
    <PricingSheetPanel dataList={sheets.data} purchaseOrderId={purchaseOrderId} onChanged={reload} />
  );

  return (
    <>
      <TabView
        locked
        style={styles.page}
        onChangeTab={({ i }) => setTab(i)}
        renderTabBar={(bar) => (
          <View
            ref={tabBar}
            onLayout={() =>
              tabBar.current?.measureInWindow((_, y, __, height) => {
                tabBarBottom.current = y + height;
              })
            }
          >
            <UnderlineTabBar
              {...bar}
              underlineWidth={35}
              underlineStyle={styles.underline}
              containerStyle={styles.bar}
            />
          </View>
        )}
        pages={[
          {
            heading: <TabHeading lines={['录入线下报价', '选定供应商']} isActive={tab === 0} />,
            content: (
              <QuoteMatrixTab
                matrix={matrix}
                purchaseOrderId={purchaseOrderId}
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
      <SupplierTabHint top={hintTop} onClose={() => setHintTop(undefined)} />
    </>
  );
}

function TabHeading({ lines, isActive, count }: { lines: [string, string]; isActive: boolean; count?: number }) {
  const color = { color: isActive ? primaryColor : grayTextColor };
  return (
    <View style={styles.heading}>
      <Text style={[styles.line, color]}>
        {lines[0]}
        {count ? (
          <Text style={[styles.count, color]}>
            （<Text style={[styles.count, styles.red]}>{count}</Text>家）
          </Text>
        ) : null}
      </Text>
      <Text style={[styles.line, color]}>{lines[1]}</Text>
    </View>
  );
}

/** Points from below at the tab in which the chosen suppliers wait. */
const SupplierTabHint = ({ top, onClose }: { top?: number; onClose: () => void }) => (
  <PopoverBubble visible={top !== undefined} dismissCallBack={onClose} top={top ?? 0} right={22} arrowsX={40}>
    <Text style={styles.hint}>在这里发起审批</Text>
  </PopoverBubble>
);

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  bar: { height: 75 },
  underline: { height: 4, borderRadius: 2 },
  heading: { alignItems: 'center', gap: 2 },
  line: { fontSize: fontSizes.body, fontWeight: '500' },
  count: { fontSize: fontSizes.small },
  red: { color: dangerColor },
  hint: { padding: spaces.s, fontSize: fontSizes.note, color: whiteColor },
});
