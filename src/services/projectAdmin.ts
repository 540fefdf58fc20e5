import type { ProjectInfo } from '../native/records';
import { get, post } from '../utils/ApiClient';

export interface ProjectInvitation {
  projectName?: string;
}

/** Joins the signed-in person to the project of an invitation. */
export const addCodeUser = (params: { token: string }) =>
  post<ProjectInfo | null>('/organization/app/project/invitation/addCodeUserByUserId/v1', params);
export const getInvitation = (params: { token: string }) =>
  get<ProjectInvitation | null>('/organization/app/project/invitation/token/get/v1', params);
