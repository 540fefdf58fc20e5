import { post } from '../utils/ApiClient';

/** What an invitation into the project carries in its link. */
export const getInvitationToken = (params: { projectId?: string }) =>
  post<string | null>('/organization/app/project/invitation/token/add/v1', params);
