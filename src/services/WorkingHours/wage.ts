import type { PageQuery } from '~/framework/PagedListStore';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { get, post } from '~/utils/ApiClient';

type Id = string;
type Text = string | null;
type Figure = number | string | null;

export const BASE = 1;
export const BONUS = 2;
/** A value of `paidForTypes`. */
export const PIECE_WORK = 2;

export interface WageApplication {
  /** `BASE` or `BONUS`. */
  paymentType: number;
  /** 2024-05 */
  month: string;
  teamId?: Id | null;
  projectId?: Id | null;
  remarks: string;
  applyTotal: number;
  paymentTargets: readonly { baseId: Id; paymentMoney?: Figure }[];
}

export interface WageApplyRecord {
  id: Id;
  applyName?: Text;
  /** A value of `approvalStates`. */
  approvalState?: number | null;
  approvalStateText?: Text;
  applyTime?: Text;
  applyTotal?: Figure;
  processId?: Id | null;
  paymentType?: number | null;
}

/** What has been approved in the project so far. */
export interface WageApplyTotals {
  approvalSuccessTotal?: Figure;
  approvalSuccessBase?: Figure;
  approvalSuccessMerit?: Figure;
}

interface WorkerLine {
  baseId: Id;
  name?: Text;
  salaryType?: number | null;
  salaryTypeText?: Text;
}

interface WorkedLine extends WorkerLine {
  workingHours?: Figure;
  workingUnitText?: Text;
  /** Yuan a unit. */
  salaryPrice?: Figure;
}

export interface BaseWageLine extends WorkedLine {
  baseWages?: Figure;
}

export interface MeritWageLine extends WorkerLine {
  headPhoto?: Text;
  /** Of piece workers. */
  subitemList?: readonly { subitemId: Id; name?: Text; declareTotal?: Figure }[] | null;
  /** Of the others. */
  spotTotal?: { accumulatedTotal?: Figure } | null;
  /** Paid to him so far. */
  paymentTotal?: Figure;
}

export interface WageApplyDetailLine extends WorkedLine {
  remarks?: Text;
  paymentMoney?: Figure;
}

type List<Row> = { list?: readonly Row[] | null } | null;
type Summary<Row, Name extends string = never> = {
  list?: readonly Row[] | null;
  paymentTotal?: Figure;
} & { [Field in Name]?: Text };

export interface MonthWage {
  month?: Text;
  paymentMoney?: Figure;
  teamId?: Id | null;
}
export interface WorkerWage {
  baseId: Id;
  name?: Text;
  paymentMoney?: Figure;
}
export interface TeamWage {
  teamId: Id;
  teamName?: Text;
  paymentMoney?: Figure;
}

export interface PersonalWageDetail {
  paymentTotal?: Figure;
  month?: Text;
  baseWages?: Figure;
  achBonus?: Figure;
  name?: Text;
  /** What the bonus comes from. */
  subitemList?: readonly { subitemId: Id; name?: Text }[] | null;
}

interface ProjectQuery {
  projectId?: Id;
}
interface WorkersOfTeam {
  baseIds: readonly Id[];
  teamId?: Id | null;
}

export const applyAddService = (application: WageApplication) => post('/wages/app/apply/add/v1', application);
export const applyPageService = (query: PageQuery) => post('/wages/app/apply/page/v1', query);
export const applyDetailService = (id: Id) => get<WageApplyRecord | null>('/wages/app/apply/detail/v1', { id });
export const applyTotalService = (query: ProjectQuery) =>
  post<WageApplyTotals | null>('/wages/app/apply/total/v1', query);
export const applyBasewagesWorkerDetailService = (query: WorkersOfTeam & { month: string }) =>
  post<List<BaseWageLine>>('/wages/app/apply/basewages/worker/detail/v1', query);
export const applyAchbonusWorkerDetailService = (query: WorkersOfTeam) =>
  post<List<MeritWageLine>>('/wages/app/apply/achbonus/worker/detail/v1', query);
export const applyAchbonusDetailService = (applyId?: Id) =>
  get<List<WageApplyDetailLine>>('/wages/app/apply/achbonus/detail/v1', { applyId });
export const applyBasewagesDetailService = (applyId?: Id) =>
  get<List<WageApplyDetailLine>>('/wages/app/apply/basewages/detail/v1', { applyId });
export const summayFormanListService = (query: ProjectQuery & { teamId?: Id | null }) =>
  post<Summary<MonthWage, 'teamId' | 'teamName'> | null>('/wages/app/summary/forman/list/v1', query);
export const summayFormanDetailService = (query: { teamId?: Id | null; month?: Text }) =>
  post<Summary<WorkerWage, 'teamId' | 'teamName' | 'month'> | null>('/wages/app/summary/forman/detail/v1', query);
export const summaryWorkerListService = (query: ProjectQuery) =>
  post<Summary<MonthWage> | null>('/wages/app/summary/worker/list/v1', query);
export const summaryWorkerDetailService = (query: ProjectQuery & { teamId?: Id; baseId?: Id; month?: string }) =>
  post<PersonalWageDetail | null>('/wages/app/summary/worker/detail/v1', query);
export const summaryProjectListService = (query: ProjectQuery) =>
  post<Summary<TeamWage, 'projectName'> | null>('/wages/app/summary/project/list/v1', query);
export const applyWorkerListService = (query: { teamId?: Id | null; month: string; paymentType: number }) =>
  post<List<WorkerRecord>>('/wages/app/apply/team/list/v1', query);
/** Names those whose data in the team are incomplete. */
export const checkWorkerInfo = (query: WorkersOfTeam) =>
  post<List<{ name?: Text }>>('/wages/app/apply/checkWorkerInfo/v1', query);
