import type { PageQuery, PageResult } from '../framework/PagedListStore';
import { post } from '../utils/ApiClient';
import type { MaterialRow } from './material';

/** A team that has applied for material. */
export interface ApplyTeam {
  subjectName?: string | null;
}

export const getTeamList = (query: object) =>
  post<readonly ApplyTeam[] | null>('/contract/cost/subject/listLabour/v1', query);
export const getMaterialApply = (application: object) => post('/contract/app/apply/material/add/v1', application);
export const getMaterialApplyReceiptPage = (query: PageQuery) => post('/contract/apply/material/page/v1', query);
export const getMaterialApplyMaterialPage = (query: PageQuery) =>
  post<PageResult<MaterialRow> | null>('/contract/apply/material/item/pages/v1', query);
export const getApplyTeams = (params: { projectId?: string }) =>
  post<readonly ApplyTeam[] | null>('/contract/apply/material/applyTeams/v1', params);
