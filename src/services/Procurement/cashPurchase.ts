import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';
import type { SupplierOrderFields } from './callMaterial';

type OrderKey = { orderId: string };

/** A `settlementMethod`, as it is sent; it is answered as a number or a text. */
export const COMPANY_ACCOUNT = '1';

/** Material paid by its buyer, to be reimbursed, or from the company's account. */
export interface CashPurchaseOrder extends SupplierOrderFields {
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
