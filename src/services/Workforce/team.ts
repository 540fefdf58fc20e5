import { get, post } from '~/utils/ApiClient';

type Id = string;
type Text = string | null;
type Count = number | null;

/** A team as lists, pickers and the device's choice of one pass it. */
export interface TeamRecord {
  teamId?: Id | null;
  teamName?: Text;
  /** In place of `teamName` where a screen was opened for the team by name. */
  name?: Text;
  projectId?: Id | null;
  projectName?: Text;
  departmentId?: Id | null;
}

export interface TeamMember {
  /** The worker as a member of this team. */
  workerId: Id;
  /** The same person in every team. */
  baseId: Id;
  name?: Text;
  headPhoto?: Text;
  phone?: Text;
  /** A value of `workerTypes`. */
  workerType?: Count;
  workerTypeText?: Text;
  /** A value of `paidForTypes`. */
  salaryType?: Count;
  salaryTypeText?: Text;
  /** Stands in for the team's leader. */
  isAgency?: boolean | null;
  /** A value of `inGroupStates`. */
  inGroupState?: Count;
  inGroupStateText?: Text;
  /** A value of `approachStates`. */
  approachState?: Count;
  approachStateText?: Text;
}

export const ON_SITE = 1;

export interface TeamView extends TeamRecord {
  inGroupCount?: Count;
  leaveGroupCount?: Count;
  /** Who ever entered the site, who is there, and who has left it. */
  inputCount?: Count;
  inCount?: Count;
  outCount?: Count;
  /** 1 when the real names have been reported. */
  isUpload?: Count;
  forman?: Partial<TeamMember> | null;
  workerList?: readonly TeamMember[] | null;
}

/** A construction sub-item as a worker takes part in it. */
export interface WorkerSubitem {
  id: Id;
  name?: Text;
  /** Yuan for each `salaryUnit`. */
  salaryRule?: number | Text;
  salaryUnit?: Text;
}

export interface TeamMemberDetail extends Partial<TeamMember> {
  projectName?: Text;
  teamName?: Text;
  /** Yuan for a day's work. */
  salaryPrice?: number | Text;
  bankCard?: { openBank?: Text; bankCardNo?: Text } | null;
  subitemList?: readonly WorkerSubitem[] | null;
  approachVouches?: { approachTime?: Text; faceList?: readonly Text[] | null } | null;
}

/** One stay in a team. */
export interface FootprintEntry {
  id: Id;
  approachTime?: Text;
  departureTime?: Text;
  projectName?: Text;
  teamName?: Text;
  workerTypeText?: Text;
}

export interface TeamMemberBaseInfo {
  name?: Text;
  headPhoto?: Text;
  idCard?: Text;
  phone?: Text;
  workerType?: Count;
  workerTypeText?: Text;
  footList?: readonly FootprintEntry[] | null;
}

/** A worker in one of the teams. */
export interface Membership {
  teamId?: Id;
  workerId?: Id;
}

type List<Row> = { list?: readonly Row[] | null } | null;

/** Without a team the service chooses one of the project. */
export const teamPageList = (projectId: Id | undefined, teamId?: Id | null) =>
  post<TeamView | null>('/worker/app/team/view/v1', { projectId, teamId: teamId ?? undefined });
export const getAllTeamList = () => get<readonly TeamRecord[] | null>('/organization/app/team/formanAllTeamList/v1');
/** The teams that the person may see, as a leader or for the whole project. */
export const formanTeamList = (projectId?: Id) =>
  get<readonly TeamRecord[] | null>('/organization/app/team/listByIdentity/v1', { projectId });
/** The person's own teams. */
export const workerTeamList = (projectId?: Id) =>
  post<List<TeamRecord>>('/worker/app/mine/team/list/inProject/v1', { projectId });

export const teamWorker = (query: Membership) => post<TeamMemberDetail | null>('/worker/app/team/list/v1', query);
export const editTeamWorker = (body: {
  workerId?: Id;
  workerType?: number;
  salaryType?: number;
  salaryPrice?: string;
}) => post('/worker/app/team/edit/v1', body);
export const teamInfo = (body: object) => post('/worker/app/teamInfo/show/v1', body);
export const teamBaseDetailService = (query: Membership) =>
  post<TeamMemberBaseInfo | null>('/worker/app/team/base/get/v1', query);

export const getMonitorList = (teamId?: Id) => post<List<TeamMember>>('/worker/app/team/agency/list/v1', { teamId });
export const addAgencyMonitor = (teamId: Id | undefined, workerId: Id) =>
  post('/worker/app/team/agency/add/v1', { teamId, workerId });
export const removeAgencyMonitor = (teamId: Id | undefined, workerId: Id) =>
  post('/worker/app/team/agency/remove/v1', { teamId, workerId });

export interface TeamSummaryRow {
  id: Id;
  name?: Text;
  formanName?: Text;
  formanPhone?: Text;
  inputCount?: Count;
  outCount?: Count;
  /** 1 when the real names have been reported. */
  isUpload?: Count;
}

export const fetchTeamSummaryList = (query: { projectId?: Id }) =>
  get<List<TeamSummaryRow>>('/worker/app/team/summary/v1', query);
export const fetchSettingTeamLeader = (body: { teamId?: Id | null; workerId: Id }) =>
  post('/worker/app/team/forman/set/v1', body);
export const fetchTeamList = (query: { projectId?: Id }) =>
  get<readonly { id: Id; name?: Text }[] | null>('/organization/team/listByProjectId/v1', query);
