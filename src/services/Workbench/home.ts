import type { PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export interface BannerItem {
  url: string;
  /** 1: `pageUrl` is a deep link; 2: it is a page of the service's H5 site. */
  type?: number | null;
  pageUrl?: string | null;
  title?: string | null;
}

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

export interface AuthInfo {
  id?: string | null;
  avatar?: string | null;
  orgName?: string | null;
}

type Params = object;

export const getHomeBanner = (params?: Params) =>
  post<PageResult<BannerItem> | null>('/office/carousel/page/v1', params);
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
