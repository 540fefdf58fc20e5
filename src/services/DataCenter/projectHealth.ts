/*
 * Fetches the project lists and the workbench figures of a single project, all as GET requests
 * that hand back the promise of `get` without reshaping the answer. The list calls take no
 * parameters, while the workbench calls take a `projectId`, such as one from a listed record.
 * Answers and nearly all their fields may be null, so readers have to check at each level.
 */
import { get } from '~/utils/ApiClient';

type InProject = { projectId?: string };

export interface HealthProjectRecord {
  projectId: string;
  projectName?: string | null;
  /**
   * May arrive as a number or a text, so a strict comparison needs a conversion first: `'1' === 1`
   * is false.
   */
  managementType?: number | string | null;
  /** 1 directly managed, 2 joint, 3 completed. */
  proType?: number | null;
  /** 1 优秀, 2 良好, 3 危险. */
  capitalStatusInt?: number | null;
  projectCapitalStatus?: string | null;
  /** 1 正常, 2 有风险, 3 延期. */
  dateExplainInt?: number | null;
  projectDateExplain?: string | null;
}

export interface HealthProjects {
  allProjectDCVOs?: HealthProjectRecord[] | null;
}

type Figure = number | string | null;
/**
 * Accepts any key, so a misspelt one compiles and reads as undefined. Convert before adding, as
 * `'1' + 2` gives `'12'`.
 */
type Figures = Readonly<Record<string, Figure | undefined>>;

/** Money is in ten thousands of yuan, ratios are fractions. */
export interface ProjectSummary {
  capital?: Figures | null;
  funds?: Figures | null;
  income?: Figures | null;
  cost?: Figures | null;
  owned?: {
    ownedEngineeringFunds?: Figure;
    unpaidSettlementFunds?: Figure;
    ownedInvoiceFunds?: Figure;
    otherOwnedFunds?: Figure;
    otherOwnedList?: readonly { subjectName?: string | null; amount?: Figure }[] | null;
  } | null;
  /** What was paid by kind of cost. */
  distribute?: { data?: readonly { name?: string | null; value?: Figure }[] | null; totalPayment?: Figure } | null;
}

export interface ExceptionCountRecord {
  attribute?: string | null;
  name?: string | null;
  countInt?: number | null;
}

export interface ExceptionCounts {
  listVO?: ExceptionCountRecord[] | null;
}

export const getListByCompany = () => get<HealthProjects | null>('/contract/app/cost/workBench/listByCompany/v1');
export const getListByUser = () => get<HealthProjects | null>('/contract/app/cost/workBench/listByUser/v1');
export const getWorkbenchDirect = (params: InProject) =>
  get<ProjectSummary | null>('/contract/app/Workbench/direct/get/v1', params);
export const getWorkbenchAssociate = (params: InProject) =>
  get<ProjectSummary | null>('/contract/app/Workbench/associate/get/v1', params);
export const getWorkbenchException = (params: InProject) =>
  get<ExceptionCounts | null>('/organization/app/exception/count/listProjectNoType/v1', params);
