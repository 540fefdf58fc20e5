import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { LoadFailure } from '~/components/states/LoadFailure';
import { Text } from '~/components/text/Text';
import type { PaymentPlanHeader } from '~/services/Payment/paymentPlan';
import { excessColor, linkColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes, spaces } from '~/theme/sizes';
import type { PlanEdits } from './PlanEdits';
import { PlanInfoRow } from './PlanInfoRow';
import { exceeds, MISSING, yuan } from './shared/figures';

interface PlanSummaryProps {
  header: Loaded<PaymentPlanHeader | null>;
  edits: PlanEdits;
  onShowFunds: () => void;
}

/** The month's funds against the plan's total, with what has been typed. */
export const PlanSummary = observer(function PlanSummary({ header, edits, onShowFunds }: PlanSummaryProps) {
  const available = header.data?.availableAmount;
  const isOver = header.isLoaded && exceeds(edits.total, available);
  const shown = (amount: unknown) => (header.isLoaded ? yuan(amount) : MISSING);
  return (
    <>
      <PlanInfoRow
        title="项目可用资金"
        content={shown(available)}
        contextStyle={styles.amount}
        afterTitle={
          <TouchableOpacity style={styles.chip} hitSlop={12} onPress={onShowFunds} accessibilityRole="button">
            <Text style={styles.chipText}>详情</Text>
            <ChevronRight size={12} color={linkColor} />
          </TouchableOpacity>
        }
      />
      <PlanInfoRow title="排款" content={shown(edits.total)} contextStyle={[styles.amount, isOver && styles.excess]} />
      {isOver && (
        <Row style={styles.warning}>
          <CircleAlert size={14} color={excessColor} />
          <Text style={[styles.note, styles.excess]}>超出本月最大可用余额</Text>
        </Row>
      )}
      <LoadFailure of={header} />
    </>
  );
});

const styles = StyleSheet.create({
  amount: { fontSize: fontSizes.title, fontFamily: DINProMediumFont },
  excess: { color: excessColor },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spaces.s,
    paddingRight: spaces.xs,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: linkColor,
  },
  chipText: { fontSize: fontSizes.small, lineHeight: 18, color: linkColor },
  warning: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.xs,
    paddingHorizontal: spaces.m,
    paddingBottom: spaces.s,
  },
  note: { fontSize: fontSizes.note },
});
