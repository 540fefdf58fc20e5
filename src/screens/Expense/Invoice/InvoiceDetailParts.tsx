import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { RoundedAvatar } from '~/components/media/Avatar';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { ProgressSection } from '~/screens/Approval/Views/shared/ProgressSection';
import { approvalDetail } from '~/services/Approval/approval';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { dangerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { InvoiceStatusTag } from './InvoiceTags';

export const InvoiceHead = ({ invoice }: { invoice: InvoiceRecord }) => (
  <Row style={styles.head}>
    <RoundedAvatar isAvatar src={invoice.avatar} style={styles.avatar} />
    <View style={styles.lines}>
      <Row style={styles.titleLine}>
        <Text style={styles.title}>{invoice.creatorName ? `${invoice.creatorName}的` : ''}发票登记审批</Text>
        <InvoiceStatusTag status={invoice.status} />
      </Row>
      <Text style={styles.number}>发票号码（{invoice.number || '-'}）</Text>
    </View>
  </Row>
);

interface InvoiceProgressProps {
  processId: string;
  /** The progress loads again when it changes, and whenever the screen is shown again. */
  status: InvoiceRecord['status'];
  onOpen?: () => void;
}

export function InvoiceProgress({ processId, status, onOpen }: InvoiceProgressProps) {
  const { data, loading, reload } = useLoaded(() => approvalDetail({ processId }), [processId, status]);
  useShownAgain(reload);
  if (!data?.approveUser?.length) return <RetryLine loading={loading} onRetry={reload} />;
  return <ProgressSection flowItems={data.approveUser} onOpen={onOpen} />;
}

export const VoidStamp = () => (
  <View style={styles.stamp} pointerEvents="none">
    <Text style={styles.stampText}>作废</Text>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: spaces.edge, padding: spaces.edge },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  lines: { flex: 1, gap: spaces.xs },
  titleLine: { alignItems: 'center', gap: spaces.s },
  title: { flexShrink: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  number: { fontSize: fontSizes.note, color: grayTextColor },
  stamp: {
    position: 'absolute',
    top: 24,
    alignSelf: 'center',
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    borderWidth: 3,
    borderColor: dangerColor,
    opacity: 0.6,
    transform: [{ rotate: '-20deg' }],
  },
  stampText: { fontSize: 28, fontWeight: 'bold', color: dangerColor },
});
