import type { PageQuery } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import type { OrganizationMember } from '~/services/Organization/organization';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

export type SitePicture = { url: string } | string;

/** Marks who is to put a problem right: 1 somebody, 2 nobody though asked, 0 not asked. */
export type RectifierSelected = 0 | 1 | 2;

/** What an order's form holds. */
export interface RectificationDraft {
  projectId?: string | null;
  projectName?: string | null;
  /** Part of the site. */
  position?: string | null;
  inspectors?: readonly Partial<OrganizationMember>[] | null;
  rectifierId?: string | null;
  rectifierName?: string | null;
  /** The day by which it has to be put right. */
  expiryDate?: string | null;
  /** A value of `ProblemTypeEnum`. */
  type?: number | null;
  problemDesc?: string | null;
  photos?: readonly SitePicture[] | null;
}

/** An order to put a problem right. Lists bring only a part of it. */
export interface RectificationForm extends RectificationDraft {
  id: string;
  proposerName?: string | null;
  /** When the problem was seen. */
  date?: string | null;
  /** 0 when it isn't. */
  isOverdue?: number | null;
  typeText?: string | null;
  /** 0 open, 1 put right, 2 closed. */
  status?: number | null;
  statusText?: string | null;
  createTime?: string | null;
  /** As the month summaries have it. */
  month?: string | number | null;
  message?: readonly RectifyMessage[] | null;
  /** What the person may do with it now: codes of `operations`. */
  buttonTypes?: readonly string[] | null;
  processId?: string | null;
  /** 0 offers not to ask again this month before an acceptance. */
  notShow?: number | null;
}

/** One entry of an order's timeline. */
export interface RectifyMessage {
  creatorName?: string | null;
  message?: string | null;
  messageType?: string | null;
  messageTypeText?: string | null;
  createTime?: string | null;
  photos?: readonly (UploadedFile | string)[] | null;
  /** Of an approval that has ended. */
  processId?: string | null;
}

interface RectifyCounts {
  totalCount?: number | null;
  /** As the service spells it. */
  unrectifiredCount?: number | null;
}

export type RectifyTotal = RectifyCounts;

/** The orders of one person who raised or has to follow them. */
export interface RectifyGroup extends RectifyCounts {
  title?: string | null;
  avatar?: string | null;
  formList?: readonly RectificationForm[] | null;
}

export interface RectifyTodayResult {
  totalCount?: number | null;
  /** Spelt otherwise than in the groups. */
  unrectifiedCount?: number | null;
  todayList?: readonly RectifyGroup[] | null;
}

export interface RectifyMonthSummary extends RectifyCounts {
  month?: string | number | null;
}

export interface RectifyUser {
  userId: string;
  userName?: string | null;
}

export type RectifyGrouping = 'proposer' | 'rectifier';

export type NewRectifyMessage = { id: string } & (
  | { messageType: 'reply' | 'reject'; message?: string | null; photos?: readonly SitePicture[] | null }
  | { messageType: 'approval'; notShow: 0 | 1 }
);

type InProject = { projectId?: string };
type List<Row> = { list?: readonly Row[] | null } | null;

export const rectifyAdd = (order: RectificationDraft & { rectifierSelected: RectifierSelected }) =>
  post('/workflow/rectificationForm/add/v1', order);
export const getRectifyTodayList = (params: InProject & { groupBy: RectifyGrouping }) =>
  post<RectifyTodayResult | null>('/workflow/rectificationForm/today/v1', params);
export const getRectifyTotal = (params: InProject) =>
  post<RectifyTotal | null>('/workflow/rectificationForm/total/v1', params);
export const getRectificationFormList = (query: PageQuery) => post('/workflow/rectificationForm/page/v1', query);
export const getRectificationDetails = (params: { id: string }) =>
  get<RectificationForm | null>('/workflow/rectificationForm/get/v1', params);
export const closeRectificationForm = (params: { id: string }) => post('/workflow/rectificationForm/close/v1', params);
export const rectificationFormMessage = (message: NewRectifyMessage) =>
  post('/workflow/rectificationForm/message/v1', message);
/** Rewrites the reply. */
export const rectificationFormMessageEdit = (message: NewRectifyMessage) =>
  post('/workflow/rectificationForm/message/edit/v1', message);
export const rectifyUsers = (params: InProject) =>
  post<List<RectifyUser>>('/workflow/rectificationForm/rectifier/list/v1', params);
export const proposerUsers = (params: InProject) =>
  post<List<RectifyUser>>('/workflow/rectificationForm/proposer/list/v1', params);
export const rectificationFormMonth = (params: InProject & object) =>
  post<List<RectifyMonthSummary>>('/workflow/rectificationForm/month/summary/v1', params);
export const rectificationProcessStart = (params: { id: string; approver: readonly ApprovalFlowNode[] }) =>
  post('/workflow/rectificationForm/process/start/v1', params);
