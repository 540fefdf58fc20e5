import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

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

export interface BannerItem {
  url: string;
  /** 1: `pageUrl` is a deep link; 2: it is a page of the service's H5 site. */
  type?: number | null;
  pageUrl?: string | null;
  title?: string | null;
}

export interface TodoRecord {
  id?: string | number | null;
  /** Of the record that it is about. */
  bId?: string | number | null;
  /** True or "true" once somebody has urged it. */
  urge?: boolean | string | null;
  urgeTime?: string | null;
  itemContent?: { key?: string | null; value?: string | number | null }[] | null;
  /** "1" changed, "2" closed. */
  extStatus?: string | null;
  complete?: boolean | null;
  todoId?: string | null;
  name?: string | null;
  title?: string | null;
  gmtCreate?: string | null;
  type?: string | null;
  /** Has a deadline, `endTime`. */
  timer?: boolean | null;
  endTime?: string | null;
  scheme?: string | null;
}

export type TodoPage = PageResult<TodoRecord>;

export interface ProjectOption {
  id: string;
  name: string;
  fullName?: string;
  /** 1 stands for the company itself. */
  type?: number;
  nameSpell?: string;
  nameSpellHead?: string;
  managementType?: number;
  projectLeader?: string;
  leaderPhone?: string;
}

export interface CompanyOption {
  id: string;
  name?: string;
  tenantId?: string;
  /** Unread messages. */
  badgeNumber?: number | null;
}

export interface HomeSummary {
  rectificationCount?: number | null;
  partake?: number | null;
}

export interface AuthInfo {
  id?: string | null;
  avatar?: string | null;
  orgName?: string | null;
}

export interface MomentPermission {
  show?: boolean | null;
  unReadCount?: number | null;
}

type Params = object;

export const getHomeSummary = () => get<HomeSummary>('/auth/home/summary');
export const getHomeEntrance = (params?: Params) => get<HomeEntrances | null>('/api/mobile/home/company', params);
export const getHomeBanner = (params?: Params) =>
  post<PageResult<BannerItem> | null>('/office/carousel/page/v1', params);
export const getHomeCountDay = (params?: Params) => post<TodoPage | null>('/message/push/todo/list/v1', params);
export const getHomeProjectList = () =>
  get<{ projectList?: ProjectOption[] } | null>('/organization/app/jurisdiction/listCompanyProject/v1');
export const getAuthInfo = () => get<AuthInfo | null>('/account/user/authInfo/get/v1');
export const getProjectAdmin = (params?: Params) =>
  post<{ type?: number } | null>('/organization/app/project/admin/getByProjectUserId/v1', params);
export const getFeedback = (params?: Params) => post<object | null>('/office/feedback/add/v1', params);
export const getUserCards = (params?: Params) => get<object | null>('/auth/mobile/dashboard/userCards', params);
export const getCompanyList = (params?: Params) =>
  get<CompanyOption[] | null>('/organization/app/jurisdiction/company/list/v1', params);
export const getProjectPositionList = (params?: Params) =>
  get<ProjectOption[] | null>('/organization/app/jurisdiction/projectPosition/list/v1', params);
export const getDailyDay = (params?: Params) => get<object | null>('/office/project/daily/day', params);
export const getForceRemindMessage = (params?: Params) =>
  get<object[] | null>('/message/store/getForceRemindMessage', params);
export const getForceRead = (params?: Params) => get<object | null>('/message/store/force/read', params);
export const getSuperviseProjectList = (params?: Params) =>
  get<object[] | null>('/contract/supervise/project/home', params);
export const getMomentHasPermission = () => get<MomentPermission | null>('/office/moment/hasPermission');
export const getApprovalCommonEntrance = () => get<EntranceItem[] | null>('/auth/app/resource/approval/quickEntrance');
export const getEditApprovalCommonEntrance = (params: { list: string[] }) =>
  post<object | null>('/auth/app/resource/entrance/approval/edit', params);
export const getTodoForUser = (params: PageQuery) =>
  post<PageResult<TodoRecord> | null>('/message/push/todo/forUser', params);
export const getTodoUrge = (params?: Params) => post<object | null>('/message/push/todo/urge', params);
export const getFeatureSearchList = (params: { projectId?: string; name?: string }) =>
  get<EntranceItem[] | null>('/auth/app/resource/search', params);
