import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

export interface MomentPerson {
  userId?: string | null;
  username?: string | null;
  avatar?: string | null;
}

export interface MomentComment {
  id: string;
  momentId: string;
  memberInfo?: MomentPerson | null;
  content?: string | null;
  gmtCreate?: string | number | null;
  /** Whether the person wrote it himself. */
  self?: boolean | null;
  /** The answers to it, each with its own. */
  comments?: readonly MomentComment[] | null;
}

/** The answer to a problem on site. */
export interface MomentRemark {
  id: string;
  momentId: string;
  content?: string | null;
  pictures?: readonly UploadedFile[] | null;
}

/** The record that a moment tells of. Beyond these fields each origin has its own. */
export interface MomentContent {
  id?: string | null;
  /** 1 for a problem that somebody is to rectify. */
  type?: number | null;
  content?: string | null;
  photos?: readonly (UploadedFile | string)[] | string | null;
  projectId?: string | null;
  projectName?: string | null;
  position?: string | null;
  recorderId?: string | null;
  recorderName?: string | null;
  rectifierId?: string | null;
  rectifierName?: string | null;
  /** 1: somebody was chosen, 2: the field was left empty, 0: there was none. */
  rectifierSelected?: number | null;
  /** 0 until it is rectified. */
  status?: number | null;
  expiryDate?: string | null;
  [field: string]: unknown;
}

export interface CircleMoment {
  id: string;
  origin?: string | null;
  gmtCreate?: string | number | null;
  favor?: boolean | null;
  publisher?: MomentPerson | null;
  comment?: readonly MomentComment[] | null;
  /** What the person may do with it. */
  operators?: readonly { code?: string | null }[] | null;
  content?: MomentContent | null;
}

export interface MomentMessage {
  id: string;
  momentId: string;
  fromMemberInfo?: MomentPerson | null;
  title?: string | null;
  content?: string | null;
  gmtCreate?: string | number | null;
  pictures?: readonly (UploadedFile | string)[] | null;
}

export interface OperatorRequest {
  momentId: string;
  /** "delete", "replacement", "publish", "marked" or "recanted". */
  code: string;
  newRectifierId?: string;
  /** 2 when nobody was picked. */
  rectifierSelected?: 2;
}

export interface ProblemOwner {
  /** Missing where nobody is to rectify. */
  rectifierId?: string | null;
  recorderName?: string | null;
  avatar?: string | null;
  positions?: readonly string[] | null;
  count?: number | null;
}

/** How many moments a feed holds, and how many of its problems are open. */
export interface MomentCount {
  total?: number | null;
  notRectified?: number | null;
}

export interface RemarkBody {
  momentId: string;
  id?: string;
  content?: string | null;
  pictures?: readonly (UploadedFile | string)[] | null;
}

/** What is put into the circle as a problem on site. */
export interface SiteProblem {
  content?: string;
  photos?: readonly (UploadedFile | string)[];
  position?: string;
  projectId?: string;
  projectName?: string;
  /** The note that it was. */
  id?: string;
  isCallback: boolean;
  isShare?: true;
  /** Nobody is named to rectify it. */
  rectifierSelected: 0;
}

export interface MomentPermission {
  show?: boolean | null;
  unReadCount?: number | null;
}

export const processCountAssort = () => get('/workflow/back/process/countAssort');

export const getMomentList = (query: object) =>
  get<{ moments?: readonly CircleMoment[] | null; nextSequenceId?: string | null } | null>(
    '/office/moment/list',
    query,
  );
export const getMomentCount = (query: object) => get<MomentCount | null>('/office/moment/getCount', query);
/** Silent: the screen of a moment says itself that it is gone, and a reload after a saved change is no news. */
export const getMomentDetail = (id: string) =>
  get<CircleMoment | null>('/office/moment/detail', { id }, { isSilent: true });
export const favorMoment = (params: { momentId: string; favor: boolean }) => get('/office/moment/favor', params);
export const commentMoment = (comment: { momentId: string; content: string; commentId?: string }) =>
  post('/office/moment/comment', comment);
/** Deletes a comment; a moment goes by `operatorMoment`. */
export const deleteMoment = (commentId: string) => get('/office/moment/comment/delete', { commentId });
export const remarkMoment = (remark: RemarkBody) => post('/office/moment/remark', remark);
export const updateRemarkMoment = (remark: RemarkBody) => post('/office/moment/remark/update', remark);
export const deleteRemarkMoment = (commentId: string) => get('/office/moment/remark/delete', { commentId });
export const operatorMoment = (request: OperatorRequest) => post('/office/moment/operator', request);
export const publishCircleCamera = (moment: object) => post('/office/moment/publish', moment);
export const getMomentOrigins = () => get('/office/moment/origins');
export const getMomentStatistical = () => get('/office/moment/statistical');

export const getMomentMessageList = (query: object) =>
  get<{ data?: readonly MomentMessage[] | null; nextSequenceId?: string | null; readCount?: number | null } | null>(
    '/office/moment/message/list',
    query,
  );
export const getMessageCountUnread = () => get<{ unRedCount?: number } | null>('/office/moment/message/countUnRead');
export const readAllMessage = (messageIds: readonly string[]) => post('/office/moment/message/readAll', { messageIds });
export const clearAllMessage = () => get('/office/moment/message/cleanAll');

export const getMomentUserNotRectifier = (filter: object) =>
  get<{ sum?: number | null; list?: readonly ProblemOwner[] | null } | null>(
    '/office/moment/countUserNotRectifier',
    filter,
  );

export const publishNotepad = (problem: SiteProblem) => post('/workflow/count/notepad/publish/v1', problem);
export const getMomentHasPermission = () => get<MomentPermission | null>('/office/moment/hasPermission');
