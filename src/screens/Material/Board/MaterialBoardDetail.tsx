import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PageTypeEnum } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { MaterialDetailTabPage } from './MaterialDetailTabPage';

const tabs = [
  ['数据', PageTypeEnum.Data],
  ['申请', PageTypeEnum.Request],
  ['合同', PageTypeEnum.Contract],
  ['收货', PageTypeEnum.Goods],
  ['结算', PageTypeEnum.Settlement],
] as const;

/** One material from its budget through applications, contracts and receipts to its settlements. */
export default function MaterialBoardDetail({ route }: ScreenProps<'MaterialBoardDetail'>) {
  const { supplierMaterial, projectId } = route.params;
  const { materialsBoardStore: store } = useStores();
  const material = { supplierMaterial, projectId };
  const loaded = useLoaded(() => store.fetchBoardMaterialDetailData(supplierMaterial, projectId), material);
  const { data: detail, loading, reload } = loaded;
  // A receipt may have been deleted from here.
  useShownAgain(reload);
  if (!detail) return <LoadState loading={loading} onRefresh={reload} />;
  if (isEmptyRecord(detail)) return <GoneView />;

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <View style={styles.head}>
        <Text style={styles.name}>{detail.materialName || '-'}</Text>
        <Row style={styles.facts}>
          <Text note style={styles.specification}>
            规格 {detail.specification || '-'}
          </Text>
          <Text note>成本科目 {detail.subjectCodeName || '未分类'}</Text>
        </Row>
        {Number(detail.source) !== 1 && <ColorLabelTag labelText="预算外材料" color="#FF7D00" style={styles.badge} />}
      </View>
      <RetryLine loading={failureOf(loading)} onRetry={reload} />
      <TabView
        textStyle={styles.tab}
        activeTextStyle={styles.activeTab}
        renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={28} underlineStyle={styles.underline} />}
        pages={tabs.map(([heading, pageType]) => ({
          heading,
          content: (isActive) => (
            <MaterialDetailTabPage
              {...material}
              pageType={pageType}
              detail={detail}
              isActive={isActive}
              load={loaded}
            />
          ),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  head: { padding: spaces.edge, paddingTop: 28, gap: spaces.edge },
  name: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', textAlign: 'center' },
  facts: { gap: spaces.m },
  specification: { flex: 1 },
  badge: { position: 'absolute', top: spaces.xs, right: spaces.xs },
  tab: { color: grayTextColor },
  activeTab: { fontWeight: 'bold', color: normalColor },
  underline: { backgroundColor: normalColor },
});
