import type { CashPurchaseOrder } from '~/services/Procurement/callMaterial';
import type { FlowProject } from '~/stores/DataCenter/ProjectFlowStore';
import type { SubmittedOrder } from './routes';

export const isCashOrder = (order: SubmittedOrder): order is CashPurchaseOrder =>
  'itemsList' in order || 'callOrderName' in order;

/** A stored order stays in its own project. */
export const projectOf = ({ projectId, projectName }: SubmittedOrder, current: FlowProject): FlowProject =>
  projectId ? { projectId, projectName: projectName ?? undefined } : current;

/** What the form of a reimbursement starts with. */
export function reimbursementOf(order: SubmittedOrder, project: FlowProject) {
  const { id, gmtCreate, totalPrice } = order;
  const name = isCashOrder(order) ? order.callOrderName : order.name;
  return {
    project,
    expense: {
      project,
      title: `${name ?? ''}采购单报销`,
      attribute: 2,
      amount: totalPrice,
      ...project,
      sporadicList: [{ ...order, calledDate: gmtCreate, id, purchaseAmount: totalPrice }],
    },
    type: '2',
    projectId: project.projectId,
  };
}
