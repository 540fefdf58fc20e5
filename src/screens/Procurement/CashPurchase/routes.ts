import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { CashPurchaseOrder } from '~/services/Procurement/cashPurchase';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { type HeaderProps, lightOptions } from '~/theme/headers';

/** Approvals and reimbursements are started alike for both kinds of order. */
export type SubmittedOrder = CashPurchaseOrder | PurchaseOrder;

interface SubmitParams {
  initData?: SubmittedOrder | null;
  title?: string;
  onRefresh?: () => unknown;
}

export interface CashPurchaseRouteParams {
  ProcurementCashCreate: { initData?: CashPurchaseOrder; orderId?: string; onRefresh?: () => unknown };
  ProcurementCashRecords: undefined;
  ProcurementCashDetail: {
    orderId: string;
    /** Until the order has come. */
    title?: string;
    onRefresh?: () => unknown;
    /** Set from inside the order's approval, whose copy an edit then starts from. */
    processId?: string;
  };
  /** The order's own approval. */
  ProcurementOrderCashApproval: SubmitParams;
  /** The approval of its payment. */
  ProcurementCashApproval: SubmitParams;
  ProcurementCashSelectableFlow: { cashDetail?: SubmittedOrder | null };
}

const titled = (props: HeaderProps<{ title?: string }>) => lightOptions(props.route.params.title || '采购单')(props);
const submit = () => import('./SubmitApproval');

export const cashPurchaseRoutes: Routes<CashPurchaseRouteParams> = {
  ProcurementCashCreate: route(() => import('./ProcurementCashCreate'), {
    path: 'cashPurchase/create',
    options: lightOptions('现金采购登记'),
  }),
  ProcurementCashRecords: route(() => import('./ProcurementCashRecords'), {
    path: 'cashPurchase/records',
    options: lightOptions('现金采购记录'),
  }),
  ProcurementCashDetail: route(() => import('./ProcurementCashDetail'), { options: titled }),
  ProcurementOrderCashApproval: route(submit, { options: titled }),
  ProcurementCashApproval: route(submit, { options: titled }),
  ProcurementCashSelectableFlow: route(() => import('./ProcurementCashSelectableFlow'), {
    options: lightOptions('现金采购登记报销审批'),
  }),
};
