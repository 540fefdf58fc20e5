import { ScrollView, StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { ApprovalSuitType } from '~/services/Approval/approval';
import type { RectificationForm } from '~/services/Safety/rectify';
import { useStores } from '~/stores/useStores';

interface RectifyApprovalDialogProps {
  order: RectificationForm;
  visible: boolean;
  onClose: () => void;
  onSent: () => unknown;
}

/** Sends an order for approval. Who approves is looked up, and changed, for this order alone. */
export function RectifyApprovalDialog({ order, visible, onClose, onSent }: RectifyApprovalDialogProps) {
  const { rectifyStore } = useStores();
  const project = useFormProject(order);
  const approvers = useApprovers({
    suitType: ApprovalSuitType.RECTIFICATION_APPLY,
    inputData: { materialApprove: { projectId: project.projectId } },
  });

  const submit = async () => {
    const { approver } = await approvers.forSubmit();
    await rectifyStore.fetchRectificationProcessStart({ id: order.id, approver });
    onClose();
    await onSent();
  };

  return (
    <SheetPopWindow isVisible={visible} avoidKeyboard notSetOnDismiss dismissCallBack={onClose}>
      <HeaderWithCancelTitle title="整改单确认审批" dismissCallBack={onClose} />
      <ScrollView style={styles.content}>
        <ApproversCard isDetail required label="审批流程" approvers={approvers} project={project} />
      </ScrollView>
      <FooterButton text="提交申请" onPress={submit} />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 0, flexShrink: 1, minHeight: 120 } });
