import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '../../components/controls/FooterButton';
import { closeScreen } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { ApprovalSuitType } from '../../services/workflow';
import { useStores } from '../../stores/useStores';
import { whiteColor } from '../../theme/colors';
import { confirm, Toast } from '../../utils/feedback';
import { ApproversCard } from '../Approval/shared/ApproversCard';
import { useApprovers } from '../Approval/shared/useApprovers';
import { PurchasePlanDetailBlock } from '../Procurement/shared/PurchasePlanDetailBlock';
import { useDocumentProject } from '../PurchaseOrder/shared/useDocumentProject';

const suitType = ApprovalSuitType.MATERIAL_SHARE_PROCURE_APPLY;

/** Starts the approval of a saved plan, with the approvers that the person confirms. */
export default observer(function ProcurementPlanApproval({ route }: ScreenProps<'ProcurementPlanApproval'>) {
  const { initData, onRefresh } = route.params;
  const { procurementPlanStore } = useStores();
  const { project } = useDocumentProject(false, initData);
  const plan = { ...initData, ...project };
  const approvers = useApprovers({ suitType, inputData: { suitType, shareProcureApply: { ...plan, suitType } } });
  const page = useRef<ScrollView>(null);

  const submit = async () => {
    const { approver } = await approvers.forSubmit({ required: approvers.approverList.length > 0 });
    await confirm('是否确认提交?');
    const answer = await procurementPlanStore.fetchPlanOrderApproval({ ...plan, approver });
    if (!answer) return Toast.show('提交失败，请稍后再试');
    onRefresh?.();
    closeScreen(route.key);
  };

  return (
    <View style={styles.page}>
      <ScrollView ref={page}>
        <PurchasePlanDetailBlock data={initData} projectId={project.projectId} />
        <ApproversCard
          approvers={approvers}
          label="审批流程"
          required
          isDetail
          project={project}
          onLayout={({ nativeEvent }) => page.current?.scrollTo({ y: nativeEvent.layout.y })}
        />
      </ScrollView>
      <FooterButton text="提交审批" onPress={submit} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
