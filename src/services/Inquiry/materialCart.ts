import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { post } from '~/utils/ApiClient';

/** Waiting materials whose prices have been asked for. */
export interface MaterialInquiry {
  id: string;
  gmtCreate?: string | null;
  itemList?: readonly MaterialRow[] | null;
}

export const inquiryList = (query: PageQuery) => post('/contract/app/inquiry/inInquiryList/v1', query);
export const submitInquiryList = (inquiry: object) => post('/contract/purchase/inquiry/add/v1', inquiry);
export const cancelInquiryList = (query: object) => post('/contract/app/inquiry/cancel/v1', query);
export const getEnquiryList = (query: PageQuery) =>
  post<PageResult<MaterialInquiry> | null>('contract/purchase/inquiry/page/v1', query);
export const getEnquiryDetailInfo = (query: object) =>
  post<MaterialInquiry | null>('/contract/purchase/inquiry/get/v1', query);
export const getInquiryTotal = (params: { projectId?: string }) => post('/contract/app/inquiry/total/v1', params);
