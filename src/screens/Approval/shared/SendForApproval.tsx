import { useRoute } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { closeScreen } from '~/navigation/navigate';
import { HEADER_HEIGHT } from '~/navigation/sizes';
import type { ApprovalFlowNode, ApproverRequest } from '~/services/workflow';
import { whiteColor } from '~/theme/colors';
import { confirm, refuse } from '~/utils/feedback';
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
  const { key } = useRoute();
  const approvers = useApprovers(query);
  const page = useRef<ScrollView>(null);

  const submit = async () => {
    const { approver } = await approvers.forSubmit();
    await confirm('是否确认提交?');
    if (!(await send(approver))) refuse('提交失败，请稍后再试');
    onSent?.();
    closeScreen(key);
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
