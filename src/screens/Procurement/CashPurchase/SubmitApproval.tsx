import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SendForApproval } from '~/screens/Approval/shared/SendForApproval';
import CashProcurementView from '~/screens/Approval/Views/shared/CashProcurementView';
import { PurchaseOrderDetailBlock } from '~/screens/Procurement/shared/PurchaseOrderDetailBlock';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { isCashOrder } from './orders';

/** Starts an order's own approval, or that of its payment. */
export default function SubmitApproval({
  route: { name, params },
}: ScreenProps<'ProcurementOrderCashApproval' | 'ProcurementCashApproval'>) {
  const { piecemealStore } = useStores();
  const order = params.initData ?? {};
  const project = useFormProject(order);
  const isOwn = name === 'ProcurementOrderCashApproval';
  const suitType = isOwn ? ApprovalSuitType.CASH_REGISTRATION : ApprovalSuitType.CASH_PURCHASE_REIMBURSEMENT;
  const inputData = isOwn ? { cashOrder: { ...order, suitType, ...project }, suitType } : { ...order, suitType };
  return (
    <SendForApproval
      query={{ suitType, inputData }}
      project={project}
      send={(approver) =>
        piecemealStore[isOwn ? 'fetchCashOrderApproval' : 'fetchStartProcess']({ ...order, ...project, approver })
      }
      onSent={params.onRefresh}
    >
      {isCashOrder(order) ? (
        <CashProcurementView data={order} type={Number(order.settlementMethod)} />
      ) : (
        <PurchaseOrderDetailBlock data={order} projectId={project.projectId} />
      )}
    </SendForApproval>
  );
}
