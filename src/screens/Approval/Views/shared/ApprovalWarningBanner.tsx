import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Info from 'lucide-react-native/icons/info';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Text } from '~/components/text/Text';
import { approvalWarning, type BusinessWarning } from '~/services/Approval/businessWarning';
import { useStores } from '~/stores/useStores';
import { dangerColor, successColor } from '~/theme/colors';
import { listOf, type Scalar, textOf } from '../parts/values';

interface ApprovalWarningBannerProps {
  businessType?: string | null;
  businessId?: Scalar;
  /** At the end of the list. */
  children?: ReactNode;
}

/** What the service's own check found about a business record. */
export function ApprovalWarningBanner({ businessType, businessId, children }: ApprovalWarningBannerProps) {
  const { approvalDetailStore } = useStores();
  const { data: setting } = useLoaded(() => approvalDetailStore.fetchSettlementSetting());
  const warning = useWarning(businessType, businessId);
  const isEnabled = !setting || !Object.keys(setting).length || setting.approvalWarning === 1;
  if (!isEnabled || !warning?.title) return null;

  const { title, success } = warning;
  const messages = listOf(warning.abnormalMsg);
  const color = success ? successColor : dangerColor;
  const Icon = success ? Info : CircleAlert;
  const lines = [
    success ? title : `异常提示：${title} ${messages.length ? '存在以下异常：' : ''}`,
    ...messages.map((message, index) => `${index + 1}、${textOf(message)}`),
  ];
  return (
    <View style={[styles.box, { borderColor: color }]} accessibilityRole="alert">
      <Icon size={20} color={color} />
      <View style={styles.lines}>
        {lines.map((line) => (
          <Text key={line} style={[styles.line, { color }]}>
            {line}
          </Text>
        ))}
        {children}
      </View>
    </View>
  );
}

/** An answer counts only for the record it was asked about. A failure shows nothing. */
function useWarning(businessType: string | null | undefined, businessId: Scalar) {
  const [warning, setWarning] = useState<BusinessWarning | null>();
  useEffect(() => {
    if (!businessType || !businessId) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const answer = await approvalWarning(businessType, businessId).catch(() => null);
      if (isCurrent) setWarning(answer);
    }, 300);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      setWarning(undefined);
    };
  }, [businessType, businessId]);
  return warning;
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, margin: 12, padding: 12, borderWidth: 1, borderRadius: 6 },
  lines: { flex: 1, gap: 4 },
  line: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
});
