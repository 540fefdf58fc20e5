import type { PageQuery } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';

export interface PiecemealProject {
  projectId: string;
  projectName?: string | null;
}

type Projects = readonly PiecemealProject[] | null;

export const getPiecemealApplyList = (query: PageQuery) => post('/category/app/piecemeal/apply/page/v1', query);
export const getPiecemealWaitList = (query: PageQuery) => post('/category/app/piecemeal/apply/waitPage/v1', query);
export const getPiecemealReceivingList = (query: PageQuery) => post('/category/app/piecemeal/purchase/page/v1', query);
export const getPiecemealProjectList = () => post<Projects>('/category/app/piecemeal/apply/projectList/v1');
export const getPiecemealPurchaseProjectList = () => post<Projects>('/category/app/piecemeal/purchase/projectList/v1');
export const createReceivingOrder = (params: { list: readonly object[] }) =>
  post('/category/app/piecemeal/purchase/add/v1', params);
export const commitLittleProcurementApply = (apply: object) => post('/category/app/piecemeal/apply/add/v1', apply);
