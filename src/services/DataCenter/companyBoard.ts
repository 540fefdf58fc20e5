/*
 * Supplies a company board with its projects, operating figures, recent events and waiting work.
 * The rows of its tables share `BoardRow`, so one look at `levelType` separates summaries from
 * ordinary rows in any of them. Where a query takes a `projectId` it is optional. The work types
 * come from a request of their own, and their keys serve as the filter for the waiting work.
 */
import { get, post } from '~/utils/ApiClient';

type Text = string | null;
/**
 * Convert before calculating: a figure that arrives as the text "12" turns 12 + 3 into "123".
 */
type Figure = number | string | null;
type List<Row> = readonly Row[] | null;

/** What every row of a board's tables may say of itself: anything but 0 is a summary. */
interface BoardRow {
  levelType?: number | null;
}

export interface BoardProjectRow extends BoardRow {
  projectId: string;
  projectName?: Text;
  /** Pending works, and what has happened lately. */
  workerAmount?: Figure;
  dynamicAmount?: Figure;
}

export interface ConstructionProjects {
  projectAmount?: Figure;
  projects?: List<BoardProjectRow>;
}

/** Amounts come ready for display, ratios as fractions. */
export interface IncomeSummaryRow extends BoardRow {
  subjectName?: Text;
  incomeAmount?: Figure;
  contractAmount?: Figure;
  outputAmount?: Figure;
  contractReceivableAmount?: Figure;
  outputUnReceivedAmount?: Figure;
  contractUnReceivedAmount?: Figure;
  /**
   * A fraction unlike the amounts around it: 0.25 means 25 percent, so multiply by 100 before
   * showing it.
   */
  outputCompleteRatio?: Figure;
  outputReceivedRatio?: Figure;
  receiveAmount?: Figure;
}

export interface CostSummaryRow extends BoardRow {
  subjectName?: Text;
  accumulatedPaid?: Figure;
  contractAmount?: Figure;
  reconciliationAmount?: Figure;
  payableAmount?: Figure;
  reconciliationUnPaymentAmount?: Figure;
  settlementUnPaymentAmount?: Figure;
  settlementContractRatio?: Figure;
  settlementPaymentRatio?: Figure;
  paymentAmount?: Figure;
  settlementAmount?: Figure;
}

export interface OperatingStatistics {
  incomeSummaryList?: List<IncomeSummaryRow>;
  expendSummaryList?: List<CostSummaryRow>;
  /** In ten thousands of yuan. */
  projectProfit?: Figure;
  outputBalance?: Figure;
}

export interface DynamicRow extends BoardRow {
  label?: Text;
  count?: Figure;
  unit?: Text;
  person?: Text;
  businessType?: Text;
}

export interface ProjectDynamics {
  openDays?: Figure;
  remainDays?: Figure;
  detail?: List<DynamicRow>;
}

export interface WaitWorkRow extends BoardRow {
  label?: Text;
  /** How long it has waited, and for whom. */
  count?: Figure;
  unit?: Text;
  person?: Text;
  processId?: Text;
}

export interface WaitWorks {
  /**
   * Not to be mixed up with `count` in a row, which tells how long that single work has waited.
   */
  count?: Figure;
  data?: List<WaitWorkRow>;
}

export interface WorkType {
  title?: Text;
  /**
   * Handed back as `type` in `getProjectWaitWork`, whose parameter borrows this field's type, so
   * changing it here changes the filter too.
   */
  key?: Text | number;
}

type InProject = { projectId?: string };

export const getConstructionProject = () => get<ConstructionProjects | null>('/api/board/company/constructionProject');
export const getOperatingStatistics = (query: InProject & { isHidden: boolean }) =>
  post<OperatingStatistics | null>('/contract/app/cost/account/summary/v1', query);
/**
 * Both dates are required even when no project is given.
 */
export const getProjectDynamic = (query: InProject & { startDate: string; endDate: string }) =>
  get<ProjectDynamics | null>('/api/board/company/project/dynamic', query);
export const getProjectWaitWork = (query: InProject & { type?: WorkType['key'] }) =>
  get<WaitWorks | null>('/api/board/company/project/waitWork', query);
/**
 * The types lie two levels deep: the answer is an array of groups, each with its own `data` list.
 * Either level may be missing, so flatten with a fallback to an empty list. This is the one
 * request here that passes `isSilent`.
 */
export const getFilterBusinessMetadata = (query: InProject) =>
  get<{ data?: List<WorkType> }[] | null>('/workflow/mobile/template/filterBusinessMetadata', query, {
    isSilent: true,
  });
