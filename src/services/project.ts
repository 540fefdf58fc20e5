import { get, post } from '../utils/ApiClient';

/** 筹备, 立项, 在建, 完工, 停工. */
export type ProjectStage = '001' | '002' | '003' | '004' | '005';

export interface ProjectStageItem {
  id: string;
  name: string;
  stage?: ProjectStage;
  stageName?: string;
  /** Progress in percent. */
  proportion?: number;
  remainingDays?: number;
  projectLeader?: string;
  leaderPhone?: string;
}

export interface ProjectUnit {
  unitsName?: string;
  corpCode?: string;
  /** What the unit does in the project. */
  unitsTypeText?: string;
}

export interface ProjectProfile {
  name?: string;
  companyName?: string;
  businessLicenseNo?: string;
  projectTypeName?: string;
  managementTypeName?: string;
  stageName?: string;
  contractCostText?: string;
  contractCostChinese?: string;
  projectAddress?: string;
  constructLicenseNo?: string;
  constructLicenseUrl?: string;
  startDate?: string;
  finishDate?: string;
  projectLeader?: string;
  leaderPhone?: string;
  unitsVOS?: readonly ProjectUnit[] | null;
}

/** A project to choose; some lists call its fields `id` and `name`. */
export interface ProjectOption {
  projectId?: string;
  projectName?: string;
  id?: string;
  name?: string;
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
