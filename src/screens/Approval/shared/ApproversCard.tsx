import { StyleSheet } from 'react-native';
import { SectionCard, type SectionCardProps } from '~/components/layout/SectionCard';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ApprovalFlowField, CopyToFlowField } from './ApprovalFlowField';
import type { Approvers } from './useApprovers';

interface ApproversCardProps extends Pick<SectionCardProps, 'isDetail' | 'onLayout'> {
  approvers: Approvers;
  label?: string;
  required?: boolean;
  project?: object;
  /** Also shows who gets a copy. */
  hasCopyTo?: boolean;
}

/** What `useApprovers` found: the flow to edit, why nothing can be submitted, or a way to ask again. */
export function ApproversCard({
  approvers,
  label = '审批人',
  required,
  project,
  hasCopyTo,
  ...card
}: ApproversCardProps) {
  const { approverList, copySendMan, canSubmit, hint, loading } = approvers;
  if (!canSubmit) return <Text style={styles.hint}>{hint}</Text>;
  return (
    <>
      {approverList.length ? (
        <SectionCard {...card}>
          <ApprovalFlowField
            label={label}
            required={required}
            project={project}
            dataList={approverList}
            onSelect={approvers.setApproverList}
          />
        </SectionCard>
      ) : (
        <RetryLine loading={loading} onRetry={approvers.reload} />
      )}
      {hasCopyTo && copySendMan.length > 0 && (
        <SectionCard>
          <CopyToFlowField
            label="抄送人"
            project={project}
            dataList={copySendMan}
            onSelect={approvers.setCopySendMan}
          />
        </SectionCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hint: {
    marginTop: 15,
    paddingHorizontal: spaces.m,
    fontSize: fontSizes.body,
    textAlign: 'center',
    color: grayTextColor,
  },
});
