import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Leads to the plan that an order or enquiry was made from, if there is one. */
export function PlanLink({ order }: { order: Pick<PurchaseOrder, 'purchasePlanId' | 'purchasePlanName'> }) {
  const { purchasePlanId, purchasePlanName } = order;
  if (!purchasePlanName) return null;
  return (
    <TouchableOpacity
      style={styles.link}
      hitSlop={spaces.edge}
      disabled={!purchasePlanId}
      onPress={() => navigate('ProcurementPlanDetail', { orderId: purchasePlanId as string })}
      accessibilityRole="link"
    >
      <Text style={styles.linked}>已关联</Text>
      <Text style={styles.plan} numberOfLines={1}>{`${purchasePlanName}采购计划单`}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spaces.xs, marginLeft: spaces.s },
  linked: { fontSize: fontSizes.note, color: noteColor },
  plan: { flexShrink: 1, fontSize: fontSizes.note, color: primaryColor },
});
