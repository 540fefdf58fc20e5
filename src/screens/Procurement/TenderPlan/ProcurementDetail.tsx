import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ProjectNameTag } from '~/screens/Procurement/shared/ProjectNameTag';
import type { TenderPlanMaterial } from '~/services/Procurement/tenderPlan';
import { useStores } from '~/stores/useStores';
import {
  containerBackgroundColor,
  dividerColor,
  grayTextColor,
  noteColor,
  primaryColor,
  whiteColor,
} from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { TenderStatusTag, wayOf } from './TenderPlanRow';

/** A tender plan with what it buys. */
export default function ProcurementDetail({ route: { params } }: ScreenProps<'ProcurementDetail'>) {
  const { procurement } = useStores();
  const { data: plan, loading, reload } = useLoaded(() => procurement.getPurchaseDetails(params.planId), params.planId);
  if (loading !== 0) return <LoadState loading={loading} onRefresh={reload} />;
  if (!plan) return <GoneView />;

  const materials = plan.materialListing?.materials ?? [];
  const publisher = [plan.publisher?.username, plan.publisher?.position].filter(Boolean).join(' ');
  return (
    <ScrollView style={styles.page}>
      <View style={styles.head}>
        <Row style={styles.line}>
          <Text style={styles.title} numberOfLines={1}>
            {plan.planName}
          </Text>
          <TenderStatusTag status={plan.statusInfo?.status} />
        </Row>
        <Text style={styles.note}>{`创建时间:${plan.gmtCreate ?? ''}`}</Text>
        <Row style={styles.projects}>
          {plan.projects?.map(({ name }, index) => (
            <ProjectNameTag key={index} name={name} />
          ))}
        </Row>
        <Text style={styles.fact}>{wayOf(plan)}</Text>
        <Text style={styles.fact}>{`发布人：${publisher}`}</Text>
        <Text style={styles.fact}>{`采购ID：${plan.planId ?? ''}`}</Text>
      </View>
      <Text style={[styles.note, styles.band]} accessibilityRole="header">
        采购清单
      </Text>
      <Row style={[styles.line, styles.row]}>
        <Text style={styles.note}>物料</Text>
        <Text style={styles.note}>数量</Text>
      </Row>
      {materials.map((material, index) => (
        <TenderPlanMaterialRow key={index} material={material} />
      ))}
      {!materials.length && <Text style={[styles.note, styles.none]}>暂无数据</Text>}
    </ScrollView>
  );
}

function TenderPlanMaterialRow({ material }: { material: TenderPlanMaterial }) {
  const { materialName, category, brand, specification, unit, quantity } = material;
  const categories = category?.flatMap(({ categoryName }) => categoryName || []).join('、');
  return (
    <Row style={[styles.line, styles.row]}>
      <View style={styles.texts}>
        <Text bold>{materialName}</Text>
        <Text style={styles.note} numberOfLines={2}>
          {['物料类目:', categories, ' / 品牌:', brand || '-', ' / 规格型号:', specification, ' / 单位:', unit].join(
            '',
          )}
        </Text>
      </View>
      <Text style={styles.quantity}>
        {quantity ?? '-'} <Text style={styles.note}>{unit}</Text>
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  head: { gap: spaces.s, padding: spaces.m },
  line: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.edge },
  title: { flex: 1, fontSize: 19, fontWeight: 'bold' },
  projects: { alignItems: 'center', flexWrap: 'wrap', gap: spaces.s },
  fact: { fontSize: 14, color: grayTextColor },
  note: { fontSize: fontSizes.note, fontWeight: 'normal', color: noteColor },
  band: { paddingHorizontal: spaces.m, paddingVertical: spaces.s, backgroundColor: containerBackgroundColor },
  row: {
    marginHorizontal: spaces.m,
    paddingVertical: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  texts: { flex: 1, gap: spaces.xs },
  quantity: { fontSize: fontSizes.title, fontWeight: 'bold', color: primaryColor },
  none: { padding: spaces.l, textAlign: 'center' },
});
