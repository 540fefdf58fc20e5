import type { ProjectOption } from '~/services/Workbench/home';
import { get } from '~/utils/ApiClient';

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
export const getHasPermission = (params: { code: string; projectId?: string }, options?: { isSilent?: boolean }) =>
  get<RightAnswer | null>('/auth/app/resource/hasPermission', params, options);
export const getProjectList = (params: { code: string }) =>
  get<ProjectOption[] | null>('/auth/app/resource/getProjectByResCode', params);
/** Who may set up accounts and permissions. */
export const getListUserByPermission = (params: { code: string }) =>
  get<object[] | null>('/auth/companyUser/listUserByPermission', params, { isSilent: true });

/** Nothing before the service has told. */
export const isGranted = (answer: RightAnswer | null | undefined) =>
  answer?.hasPermission == null ? undefined : String(answer.hasPermission) === 'true';
