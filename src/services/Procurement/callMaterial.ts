import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** Where the goods go, and who has ordered them. */
export interface CallDefaults {
  calledDate?: string | null;
  callUserId?: string | null;
  callUserName?: string | null;
  deliveryAllAddress?: string | null;
  purchaseUnitContact?: string | null;
  purchaseUnitPhone?: string | null;
  customProjectName?: string | null;
  purchaseUnitName?: string | null;
}

interface SupplierOrderFields extends CallDefaults {
  id?: string;
  orderId?: string;
  callOrderName?: string | null;
  projectId?: string | null;
  projectName?: string | null;
  supplierId?: string | null;
  supplierName?: string | null;
  supplierContact?: string | null;
  supplierPhone?: string | null;
  itemsList?: readonly MaterialRow[] | null;
  remark?: string | null;
  approvalId?: string | null;
  /** The day under which lists group it. */
  date?: string | null;
}

/** Asks a supplier to bring material. The first version is known by `id`, the second by `orderId`. */
export interface CallOrder extends SupplierOrderFields {
  /** 2 a call order, 1 a piecemeal purchase. */
  source?: number | null;
  approachDate?: string | null;
  approver?: readonly object[];
  status?: number | null;
  creatorName?: string | null;
  receiptOrderId?: string | null;
  materialTypeNum?: number | null;
  materialNameJoin?: string | null;
  shareUrl?: string | null;
}

/** Material paid by its buyer, to be reimbursed, or from the company's account. */
export interface CashPurchaseOrder extends SupplierOrderFields {
  /** 1 from the company's account. Sent as a text, answered as a number. */
  settlementMethod?: number | string | null;
  cashSupplierName?: string | null;
  cashBankAccount?: string | null;
  cashBank?: string | null;
  cashVoucher?: readonly UploadedFile[] | null;
  totalPrice?: number | string | null;
  gmtCreate?: string | null;
  /** -1 not submitted, 0 under approval, 1 waiting for receipt, 2 received, 3 rejected. */
  status?: number | string | null;
  /** Of its payment or reimbursement: 1 under approval, 2 approved, 3 rejected, 4 not started, 5 paid. */
  approvalStatus?: number | string | null;
  /** The order's own approval; `approvalId` is that of its payment or reimbursement. */
  selfApprovalId?: string | null;
  /** False where orders need no approval of their own. */
  cashApprovalOpen?: boolean | string | null;
  canEdit?: boolean | null;
  canRemove?: boolean | null;
}

/** A template with which a purchase can be reimbursed. */
export interface ReimbursementFlow {
  id: string;
  name?: string | null;
  icon?: string | null;
}

type OrderKey = { orderId: string };

export const getCallDefaultValue = (params: { projectId?: string }) =>
  get<(CallDefaults & { itemList?: unknown; itemsList?: unknown }) | null>(
    '/category/procurement/calledV2/defaultValue',
    params,
  );
export const getMaterialCall = (order: CallOrder) =>
  post<string | null>('/category/procurement/calledV2/create', order);
export const getMaterialCallUpdate = (order: CallOrder) =>
  post<string | null>('/category/procurement/calledV2/update', order);
export const getProcurementCalledList = (query: PageQuery) =>
  post<PageResult<CallOrder> | null>('/category/procurement/calledV2/page', query);
export const getProcurementCalledDetail = (params: OrderKey) =>
  get<CallOrder | null>('/category/procurement/calledV2/getCalledOrder', params);
export const getProcurementCalledDelete = (params: OrderKey) => get('/category/procurement/calledV2/delete', params);

export const getCashDetail = (params: OrderKey) =>
  get<CashPurchaseOrder | null>('/category/procurement/cash/getCashOrder', params);
export const getCashCreate = (order: CashPurchaseOrder) =>
  post<string | null>('/category/procurement/cash/create', order);
export const getCashUpdate = (order: CashPurchaseOrder) =>
  post<string | null>('/category/procurement/cash/update', order);
export const getCashList = (query: PageQuery) =>
  post<PageResult<CashPurchaseOrder> | null>('/category/procurement/cash/page', query);
export const getCashDelete = (params: OrderKey) => get('/category/procurement/cash/delete', params);
export const getStartProcess = (order: object) => post('/category/procurement/cash/startProcess', order);
export const getSelectableFlow = () =>
  get<readonly ReimbursementFlow[] | null>('/category/procurement/cash/selectableFlows');
export const getCashOrderApproval = (order: object) => post('/contract/material/purchase/start/process', order);
