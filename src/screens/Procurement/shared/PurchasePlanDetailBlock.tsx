import { StyleSheet, View } from 'react-native';
import DetailRow from '~/components/form/fields/DetailRow';
import { BorderedFrame } from '~/components/layout/Frames';
import { Text } from '~/components/text/Text';
import { ApprovalWarningBanner } from '~/screens/Approval/Views/shared/ApprovalWarningBanner';
import type { PurchasePlan } from '~/services/Procurement/purchasePlan';
import { dangerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { CreatorTimeFooter } from './CreatorTimeFooter';
import { planColumns } from './detailColumns';
import MaterialDetailTable from './MaterialDetailTable';

interface PurchasePlanDetailBlockProps {
  data?: PurchasePlan | null;
  projectId?: string | null;
  /** Shows the warnings that approvers should see. */
  hasException?: boolean;
}

const VOIDED = 6;

/** A whole purchase plan, only to be read. */
export function PurchasePlanDetailBlock({ data, hasException }: PurchasePlanDetailBlockProps) {
  const plan = data ?? {};
  return (
    <View style={styles.block}>
      {hasException && <ApprovalWarningBanner businessType="purchasePlan" businessId={plan.id} />}
      <BorderedFrame style={styles.frame}>
        <DetailRow {...cell} label="到场日期" value={plan.arrivalDate} />
        <MaterialDetailTable isTable hasTag hasPlanTag label="材料种类" value={plan.infoList} columns={planColumns} />
        <DetailRow {...cell} inline={false} label="需方留言" value={plan.remarks || '/'} />
      </BorderedFrame>
      <CreatorTimeFooter data={plan} />
      {plan.status === VOIDED && (
        <View style={styles.stamp} pointerEvents="none">
          <Text style={styles.stampText}>已作废</Text>
        </View>
      )}
    </View>
  );
}

const cell = { isTable: true, noBorder: false };

const styles = StyleSheet.create({
  block: { backgroundColor: whiteColor },
  frame: { marginHorizontal: spaces.edge, marginTop: spaces.edge },
  stamp: {
    position: 'absolute',
    top: 50,
    left: 83,
    width: 197,
    height: 141,
    alignItems: 'center',
    justifyContent: 'center',
  },
  stampText: {
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderWidth: 4,
    borderRadius: 8,
    borderColor: dangerColor,
    color: dangerColor,
    fontSize: 36,
    fontWeight: 'bold',
    opacity: 0.45,
    transform: [{ rotate: '-20deg' }],
  },
});
