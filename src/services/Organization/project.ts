import { get, post } from '~/utils/ApiClient';

/** 筹备, 立项, 在建, 完工, 停工. */
export type ProjectStage = '001' | '002' | '003' | '004' | '005';

export interface ProjectStageItem {
  id: string;
  name: string;
  stage?: ProjectStage | null;
  stageName?: string | null;
  /** Progress in percent. */
  proportion?: number | null;
  remainingDays?: number | null;
  projectLeader?: string | null;
  leaderPhone?: string | null;
}

export interface ProjectUnit {
  unitsName?: string | null;
  corpCode?: string | null;
  /** What the unit does in the project. */
  unitsTypeText?: string | null;
}

export interface ProjectProfile {
  name?: string | null;
  companyName?: string | null;
  businessLicenseNo?: string | null;
  projectTypeName?: string | null;
  managementTypeName?: string | null;
  stageName?: string | null;
  contractCostText?: string | null;
  contractCostChinese?: string | null;
  projectAddress?: string | null;
  constructLicenseNo?: string | null;
  constructLicenseUrl?: string | null;
  startDate?: string | null;
  finishDate?: string | null;
  projectLeader?: string | null;
  leaderPhone?: string | null;
  unitsVOS?: readonly ProjectUnit[] | null;
}

/** A project to choose; some lists call its fields `id` and `name`. */
export interface ProjectOption {
  projectId?: string | null;
  projectName?: string | null;
  id?: string | null;
  name?: string | null;
}

type Options = readonly ProjectOption[] | null;

export const fetchProjects = (params: { companyId?: string; stage: ProjectStage | null }) =>
  post<readonly ProjectStageItem[] | null>('/organization/app/project/listByStage/v1', params);
export const fetchProjectDetail = (params: { id?: string }) =>
  get<ProjectProfile | null>('/organization/app/project/getProjectUnit/v1', params);
export const fetchCompanyProjects = (params: { companyId?: string }) =>
  get<Options>('/organization/app/project/list/v1', params);
/** The projects in which the person may use the function of that resource code. */
export const fetchCompanyPermissionProjects = (params: { resId?: string }) =>
  get<Options>('auth/resource/getProjectByRes', params);
