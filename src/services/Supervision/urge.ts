import { get, post } from '~/utils/ApiClient';

/** Somebody who can do what a business step waits for. */
export interface UrgeUser {
  userId: string;
  username: string;
  phone?: string | null;
}

export interface UrgeRequest extends UrgeUser {
  /** What is waited for, such as "叫料无合同". */
  bizType: string;
  projectId?: string;
  supplierName?: string;
}

export const getListUserByProjectPermission = (params: { code: string; projectId?: string }) =>
  get<UrgeUser[] | null>('/auth/app/resource/listUserByProjectPermission/v1', params);

/** Until when this person can't be urged again for the same business; null when they can. */
export const getCommonUrgeTime = (request: UrgeRequest) =>
  post<string | number | null>('/message/push/common/urgeTime/v1', request);

export const sendCommonUrge = (request: UrgeRequest & { userMobile?: string }) =>
  post('/message/push/common/urge/v1', request);
