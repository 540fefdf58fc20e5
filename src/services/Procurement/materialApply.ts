import type { PageQuery } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** A team that has applied for material. */
export interface ApplyTeam {
  subjectName?: string | null;
}

export const getTeamList = (query: object) =>
  post<readonly ApplyTeam[] | null>('/contract/cost/subject/listLabour/v1', query);
export const getMaterialApply = (application: object) => post('/contract/app/apply/material/add/v1', application);
export const getMaterialApplyReceiptPage = (query: PageQuery) => post('/contract/apply/material/page/v1', query);
export const getApplyTeams = (params: { projectId?: string }) =>
  post<readonly ApplyTeam[] | null>('/contract/apply/material/applyTeams/v1', params);

/** A site's request for materials. */
export interface MaterialApplication {
  id?: string;
  projectId?: string | null;
  projectName?: string | null;
  /** 0 a draft, 1 submitted. */
  status?: number | null;
  remark?: string | null;
  files?: readonly UploadedFile[] | null;
  subjectName?: string | null;
  itemList?: readonly MaterialRow[] | null;
  approver?: readonly object[];
  copySendMan?: readonly object[];
}

/** An application or a draft in a list. */
export interface ApplicationRow {
  id: string;
  processId?: string | null;
  applyTime?: string | null;
  applyUserName?: string | null;
  /** 1 in review, 2 rejected, 3 approved. */
  auditStatus?: number | null;
  auditStatusText?: string | null;
  materialNames?: string | null;
}

/** What a page of applications tells beside its rows. */
export interface ApplicationMonths {
  month: readonly { subMonth?: string | null; monthCount?: number | null }[] | null;
}

export interface MaterialCountQuery {
  supplierMaterial?: string | null;
  projectId?: string;
  applyCount?: number | string | null;
}

export const applyMaterialPage = getMaterialApplyReceiptPage;
export const applyMaterialDraftPage = (query: PageQuery) => post('/contract/apply/material/draft/page/v1', query);
export const applyMaterialAdd = (application: MaterialApplication) =>
  post<{ id?: string; processId?: string | null } | null>('/contract/apply/material/add/v1', application);
export const applyMaterialDetail = (params: { id: string }) =>
  post<MaterialApplication | null>('/contract/apply/material/detail/v1', params);
export const applyMaterialDelete = (params: { id: string }) => post('/contract/apply/material/delete/v1', params);
export const applyMaterialDeleteItem = (params: { id: string }) =>
  post('/contract/apply/material/item/delete/v1', params);
export const applyMaterialApplyUsers = (projectId: string | undefined) =>
  get<readonly { applyUserName?: string | null }[] | null>('/contract/apply/material/applyUsers/v1', { projectId });
/** How much of a material is budgeted, contracted and received. */
export const getMaterialCount = (query: MaterialCountQuery) =>
  post<MaterialRow | null>('/contract/apply/material/count/v1', query, { isSilent: true });
export const getMaterialCountList = (params: { itemList: readonly MaterialCountQuery[] }) =>
  post<readonly MaterialRow[] | null>('/contract/apply/material/countList/v1', params);
export const getDynamicMaterialItem = (processId: string) =>
  get<{ itemList?: readonly MaterialRow[] | null } | null>('/contract/apply/material/dynamic/v1', { processId });
