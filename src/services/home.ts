import type { PageQuery, PageResult } from '../framework/PagedListStore';
import { get, post } from '../utils/ApiClient';

/** A function of the service that a home grid offers. */
export interface EntranceItem {
  resId?: string | null;
  icon?: string | null;
  name?: string | null;
  scheme?: string | null;
  /** Leads to all functions. */
  isMore?: boolean;
  close?: boolean | null;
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

export interface TodoPage {
  records?: TodoRecord[] | null;
  total?: number | null;
}

export interface ProjectOption {
  id: string;
  name: string;
  fullName?: string;
  type?: number;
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

export interface SuperviseCard {
  code?: string | null;
  slices?: { data?: { riskProjectList?: { projectId: string; projectName: string; type?: string[] }[] } }[] | null;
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
export const getSuperviseConfig = (params?: Params) =>
  get<{ companyConfig?: unknown[]; projectConfig?: unknown[] } | null>('/contract/supervise/config/get/v1', params);
export const getFeedback = (params?: Params) => post<object | null>('/office/feedback/add/v1', params);
export const getUserCards = (params?: Params) => get<object | null>('/auth/mobile/dashboard/userCards', params);
export const getCompanyList = (params?: Params) =>
  get<object[] | null>('/organization/app/jurisdiction/company/list/v1', params);
export const getProjectPositionList = (params?: Params) =>
  get<ProjectOption[] | null>('/organization/app/jurisdiction/projectPosition/list/v1', params);
export const getDailyDay = (params?: Params) => get<object | null>('/office/project/daily/day', params);
export const getForceRemindMessage = (params?: Params) =>
  get<object[] | null>('/message/store/getForceRemindMessage', params);
export const getForceRead = (params?: Params) => get<object | null>('/message/store/force/read', params);
export const getSuperviseList = () => get<SuperviseCard[] | null>('/contract/supervise/company/home');
export const getSuperviseProjectList = (params?: Params) =>
  get<object[] | null>('/contract/supervise/project/home', params);
export const getMomentHasPermission = () => get<MomentPermission | null>('/office/moment/hasPermission');
export const getSuperviseEdit = (params?: Params) => post<object | null>('/contract/supervise/config/edit/v1', params);
export const getApprovalCommonEntrance = () => get<EntranceItem[] | null>('/auth/app/resource/approval/quickEntrance');
export const getEditApprovalCommonEntrance = (params: { list: string[] }) =>
  post<object | null>('/auth/app/resource/entrance/approval/edit', params);
export const getTodoForUser = (params: PageQuery) =>
  post<PageResult<TodoRecord> | null>('/message/push/todo/forUser', params);
export const getTodoUrge = (params?: Params) => post<object | null>('/message/push/todo/urge', params);
export const getFeatureSearchList = (params: { projectId?: string; name: string }) =>
  get<EntranceItem[] | null>('/auth/app/resource/search', params);
