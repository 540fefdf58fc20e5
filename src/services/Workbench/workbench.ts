import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** The kinds of common entries. */
export const AllCommons = Object.freeze({ Approval: 'approval', Company: 'company', Project: 'project' } as const);

export type CommonKind = (typeof AllCommons)[keyof typeof AllCommons];

/** A function of the service that a home grid offers. */
export interface EntranceItem {
  resId?: string | null;
  icon?: string | null;
  name?: string | null;
  scheme?: string | null;
  /** Leads to all functions. */
  isMore?: boolean;
  /** The name on a tile, where it differs. */
  showName?: string | null;
  /** True or "true" when the person has no right to it. */
  close?: boolean | string | null;
  /** Made by the app itself, with a picture of its own. */
  local?: boolean;
}

export interface HomeEntrances {
  commonUsed?: { quickEntrances?: EntranceItem[] } | null;
}

/** The service titles and fills its groups in two ways. */
export interface EntranceGroup {
  label?: string | null;
  name?: string | null;
  list?: readonly EntranceItem[] | null;
  children?: readonly EntranceItem[] | null;
}

export interface FootprintRecord {
  id: string;
  gmtCreate?: string | number | null;
  message?: string | null;
  businessTypeName?: string | null;
}

type InProject = { projectId?: string };

export const getListFootprint = (query: PageQuery) =>
  post<PageResult<FootprintRecord> | null>('/message/company/operation/page', query);
export const getEntranceList = (params?: InProject) =>
  get<EntranceGroup[] | null>('/auth/app/resource/entrance/list', params);
export const getQuickEntranceList = (params?: object) =>
  get<EntranceItem[] | null>('/auth/app/resource/quickEntrance', params);
export const getApprovalEntranceList = () => get<EntranceGroup[] | null>('/auth/back/approval/auth/tree');
export const getEditCommonEntrance = (body: InProject & { list: string[] }) =>
  post<object | null>('/auth/app/resource/entrance/edit/v2', body);
export const getHomeEntrance = (params?: object) => get<HomeEntrances | null>('/api/mobile/home/company', params);
export const getApprovalCommonEntrance = () => get<EntranceItem[] | null>('/auth/app/resource/approval/quickEntrance');
export const getEditApprovalCommonEntrance = (params: { list: string[] }) =>
  post<object | null>('/auth/app/resource/entrance/approval/edit', params);
export const getFeatureSearchList = (params: { projectId?: string; name?: string }) =>
  get<EntranceItem[] | null>('/auth/app/resource/search', params);
