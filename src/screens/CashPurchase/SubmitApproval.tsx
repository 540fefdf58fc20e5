import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { FooterButton } from '../../components/controls/FooterButton';
import { closeScreen } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { HEADER_HEIGHT } from '../../navigation/sizes';
import { ApprovalSuitType } from '../../services/workflow';
import { useStores } from '../../stores/useStores';
import { confirm, Toast } from '../../utils/feedback';
import { ApproversCard } from '../Approval/shared/ApproversCard';
import { peopleOf } from '../Approval/shared/flowRules';
import { useApprovers } from '../Approval/shared/useApprovers';
import CashProcurementView from '../ApprovalViews/shared/CashProcurementView';
import { PurchaseOrderDetailBlock } from '../Procurement/shared/PurchaseOrderDetailBlock';
import { isCashOrder, projectOf } from './orders';

/** Starts an order's own approval, or that of its payment. */
export default observer(function SubmitApproval({
  route: { key, name, params },
}: ScreenProps<'ProcurementOrderCashApproval' | 'ProcurementCashApproval'>) {
  const { piecemealStore, root } = useStores();
  const order = params.initData ?? {};
  const project = projectOf(order, root.getProjectInfo());
  const isOwn = name === 'ProcurementOrderCashApproval';
  const suitType = isOwn ? ApprovalSuitType.CASH_REGISTRATION : ApprovalSuitType.CASH_PURCHASE_REIMBURSEMENT;
  const inputData = isOwn ? { cashOrder: { ...order, suitType, ...project }, suitType } : { ...order, suitType };
  const approvers = useApprovers({ suitType, inputData });
  const page = useRef<ScrollView>(null);

  const submit = async () => {
    const { approver } = await approvers.forSubmit();
    if (approver.length && !peopleOf(approver[0]).length) return Toast.show('请选择审批人');
    await confirm('是否确认提交?');
    const body = { ...order, ...project, approver };
    if (!(await (isOwn ? piecemealStore.fetchCashOrderApproval(body) : piecemealStore.fetchStartProcess(body)))) return;
    params.onRefresh?.();
    closeScreen(key);
  };

  return (
    <>
      <ScrollView ref={page}>
        {isCashOrder(order) ? (
          <CashProcurementView data={order} type={Number(order.settlementMethod)} />
        ) : (
          <PurchaseOrderDetailBlock data={order} projectId={project.projectId} />
        )}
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
    </>
  );
});
