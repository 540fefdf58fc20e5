import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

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

export const getCashSingInList = (query: PageQuery) =>
  post<PageResult<CashUseRecord> | null>('/contract/app/cashUse/page/v1', query);
/** Adds the registration, or changes that of its `id`. */
export const getCashSingInAdd = (record: Partial<CashUseRecord>) => post('/contract/app/cashUse/add/v1', record);
export const getCashSingInDetail = (params: { id: string }) =>
  get<CashUseRecord | null>('/contract/app/cashUse/get/v1', params);
export const deleteCashSingIn = (params: { id: string }) => post('/contract/cashUse/remove/v1', params);
