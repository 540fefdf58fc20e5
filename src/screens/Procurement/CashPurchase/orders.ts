import type { FormProject } from '~/components/hooks/useFormProject';
import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import type { SubmittedOrder } from './routes';

export const isCashOrder = (order: SubmittedOrder): order is CashPurchaseOrder =>
  'itemsList' in order || 'callOrderName' in order;

/** What the form of a reimbursement starts with. */
export function reimbursementOf(order: SubmittedOrder, project: FormProject) {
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
