import { get } from '~/utils/ApiClient';
import type { ProjectOption } from './home';

/** A menu or action entry that the signed-in person may use; `scheme` is its permission code. */
export interface ResourceNode {
  scheme?: string | null;
  children?: ResourceNode[] | null;
}

/** A single right; the service writes it as a boolean or as text. */
export interface RightAnswer {
  hasPermission?: boolean | string | null;
}

export const getTree = (params?: object, options?: { isSilent?: boolean }) =>
  get<ResourceNode[] | null>('/auth/app/resource/tree/v2', params, options);
export const getHasPermission = (params: { code: string; projectId?: string }) =>
  get<RightAnswer | null>('/auth/app/resource/hasPermission', params);
export const getProjectList = (params: { code: string }) =>
  get<ProjectOption[] | null>('/auth/app/resource/getProjectByResCode', params);

export const isGranted = (answer: RightAnswer | null | undefined) => String(answer?.hasPermission) === 'true';
