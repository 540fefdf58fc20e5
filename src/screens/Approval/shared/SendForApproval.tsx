import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useSaving } from '~/components/hooks/useSaving';
import { HEADER_HEIGHT } from '~/navigation/sizes';
import type { ApprovalFlowNode, ApproverRequest } from '~/services/Approval/approval';
import { whiteColor } from '~/theme/colors';
import { ApproversCard } from './ApproversCard';
import { useApprovers } from './useApprovers';

interface SendForApprovalProps {
  query: ApproverRequest;
  project?: object;
  /** Answers whether the approval has started. */
  send: (approver: readonly ApprovalFlowNode[]) => Promise<unknown>;
  onSent?: () => unknown;
  /** The record, to be read. */
  children: ReactNode;
}

/** A whole screen: shows a saved record once more with those who are to approve it, sends it, and leaves. */
export function SendForApproval({ query, project, send, onSent, children }: SendForApprovalProps) {
  const save = useSaving();
  const approvers = useApprovers(query);
  const page = useRef<ScrollView>(null);

  const submit = async () => {
    const { approver } = await approvers.forSubmit();
    await save({ question: '是否确认提交?', send: () => send(approver), needsAnswer: true, onSaved: onSent });
  };

  return (
    <View style={styles.page}>
      <ScrollView ref={page}>
        {children}
        <ApproversCard
          required
          isDetail
          label="审批流程"
          approvers={approvers}
          project={project}
          onLayout={({ nativeEvent }) =>
            page.current?.scrollTo({ y: Math.max(0, nativeEvent.layout.y - HEADER_HEIGHT) })
          }
        />
      </ScrollView>
      <FooterButton text="提交审批" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
