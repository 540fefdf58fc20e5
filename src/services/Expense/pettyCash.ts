import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

type Yuan = number | null;

/** A small expense that somebody on site paid in cash. */
export interface CashUseRecord {
  id: string;
  itemName?: string | null;
  date?: string | null;
  count?: string | null;
  price?: string | null;
  totalPrice?: string | null;
  /** 1 when it was paid from a reserve. */
  isPettyPay?: number | null;
  isPettyPayText?: string | null;
  /** Who handled it. */
  operator?: string | null;
  remark?: string | null;
  voucher?: readonly UploadedFile[] | null;
  projectId?: string;
  projectName?: string;
  /** 1 until it has been reimbursed. */
  status?: number | null;
  statusText?: string | null;
  /** 1 when the person may change and delete it. */
  isEditDelete?: number | null;
}

/** Cash that the person holds to pay small expenses from. */
export interface PettyCashReserve {
  id: string;
  /** What it was given for. */
  purpose?: string | null;
  /** Everything given so far. */
  accumulatedAmount?: Yuan;
  /** What is left. */
  balance?: Yuan;
}

export interface PettyCashApplication {
  title?: string;
  purpose?: string;
  amount?: number | string;
  bankCardNo?: string;
  bank?: string;
  remark?: string;
  approver?: readonly ApprovalFlowNode[];
  projectId?: string;
  projectName?: string;
}

export const getCashSingInList = (query: PageQuery) =>
  post<PageResult<CashUseRecord> | null>('/contract/app/cashUse/page/v1', query);
/** Adds the registration, or changes that of its `id`. */
export const getCashSingInAdd = (record: Partial<CashUseRecord>) => post('/contract/app/cashUse/add/v1', record);
export const getCashSingInDetail = (params: { id: string }) =>
  get<CashUseRecord | null>('/contract/app/cashUse/get/v1', params);
export const deleteCashSingIn = (params: { id: string }) => post('/contract/cashUse/remove/v1', params);

/** The reserves of whoever is signed in. */
export const getPettyCashSum = (params: { projectId?: string; attribute?: number }) =>
  post<readonly PettyCashReserve[] | null>('/contract/pettyCashSum/listByUserId/v1', params);
/** Answers with the new application's id. */
export const getPettyCashAdd = (application: PettyCashApplication) =>
  post<string | null>('/contract/pettyCash/add/v1', application);
/** The bank that a card is of. */
export const getBankName = (query: { bankCardNo: string }) =>
  post<{ name?: string | null } | null>('/contract/apply/payment/getBankName/v1', query);
