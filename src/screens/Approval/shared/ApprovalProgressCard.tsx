import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionCard } from '~/components/layout/SectionCard';
import { RetryLine } from '~/components/states/RetryLine';
import { approvalDetail } from '~/services/Approval/approval';
import { spaces } from '~/theme/sizes';
import { ApprovalProgress } from './ApprovalProgress';

interface ApprovalProgressCardProps {
  /** Of the record's approval; a record without one shows nothing. */
  processId?: string | null;
  title?: string;
  /** It loads again when this changes, such as the record's status, and whenever the screen is shown again. */
  version?: unknown;
}

/** The progress of one record's approval, which it loads for itself. */
export function ApprovalProgressCard({ processId, title = '审批进度', version }: ApprovalProgressCardProps) {
  const { data, loading, reload } = useLoaded(
    async () => (processId ? approvalDetail({ processId }) : null),
    [processId, version],
  );
  useShownAgain(reload);
  if (!processId || (loading === 0 && !data?.approveUser?.length)) return null;
  return (
    <SectionCard hasTitle label={title}>
      <View style={styles.body}>
        {data ? <ApprovalProgress flowItems={data.approveUser} /> : <RetryLine loading={loading} onRetry={reload} />}
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({ body: { paddingVertical: spaces.m } });
