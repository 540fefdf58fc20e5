import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { TintedTag } from '~/screens/Procurement/shared/TintedTag';
import type { TenderPlan } from '~/services/Procurement/tenderPlan';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const TenderPlanStatus: Readonly<Record<string, string>> = {
  1: '待发布',
  2: '询价中',
  3: '已开标',
  4: '已定标',
  5: '履约中',
  6: '已完成',
  7: '已取消',
};

const ways: Readonly<Record<string, string>> = { 1: '公司集采', 2: '项目直采' };

export const wayOf = ({ planWay }: Pick<TenderPlan, 'planWay'>) => `采购方式：${ways[String(planWay)] ?? ''}`;

export const TenderStatusTag = ({ status }: Pick<TenderPlan, 'status'>) => (
  <TintedTag text={TenderPlanStatus[String(status)]} color={primaryColor} />
);

export function TenderPlanRow({ plan }: { plan: TenderPlan }) {
  const facts = [
    `创建时间:${plan.gmtCreate ?? ''}`,
    `采购物料：${plan.firstCategoryName || '-'}`,
    wayOf(plan),
    `供应商：${plan.supplier ? (plan.supplier.supplierName ?? '') : '未确定合作供应商'}`,
  ];
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={() => navigate('ProcurementDetail', { planId: plan.planId })}
      accessibilityRole="button"
    >
      <Row style={styles.head}>
        <Text style={styles.name} numberOfLines={1}>
          {plan.planName}
        </Text>
        <TenderStatusTag status={plan.status} />
      </Row>
      {facts.map((fact) => (
        <Text key={fact} style={styles.fact}>
          {fact}
        </Text>
      ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spaces.xs,
    marginHorizontal: spaces.edge,
    marginVertical: spaces.xs,
    padding: spaces.m,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  head: { alignItems: 'center', gap: spaces.s, marginBottom: spaces.xs },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  fact: { fontSize: fontSizes.note, color: grayTextColor },
});
