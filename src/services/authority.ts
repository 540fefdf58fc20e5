import { get, post } from '../utils/ApiClient';

export { getByProjectUserId as getJobsByProjectUserId } from './position';

/** A function of the system, or a group of functions, in the tree of one post or person. */
export interface AuthorityNode {
  id?: string;
  name?: string;
  /** Tints the group; only top nodes bring one. */
  background?: string;
  icon?: string;
  /** The picture on the tile. */
  originIcon?: string;
  /** 1 when it is held. */
  status?: number | null;
  /** What is saved when it is held. */
  resId?: string;
  children?: readonly AuthorityNode[] | null;
  /** Held by the person already, so that it can't be switched. */
  cannotEdit?: boolean;
  /** On a tile: the node that holds it, and in a sub-group the one above that. */
  parentId?: string;
  grandparentId?: string;
}

type Tree = readonly AuthorityNode[];

interface PostContent {
  positionName: string;
  userIds: string[];
  moduleIds: string[];
}

/** What is overdue for a member of the project. */
export interface UsageException {
  rectificationOverdueCount?: number;
  todoTimeOutCount?: number;
  diaryUnsubmitDays?: number;
  rectificationList?: readonly OverdueRectification[] | null;
  todoList?: readonly OverdueTodo[] | null;
  /** The days without a construction log. */
  unsubmitDayList?: readonly string[] | null;
}

export interface OverdueRectification {
  id: string;
  proposerName?: string;
  expiryDate?: string;
  status?: number;
  statusText?: string;
}

export interface OverdueTodo {
  title?: string;
  endTime?: string;
  /** Opens the to-do; without it only the web console can. */
  scheme?: string;
}

export interface UsageMember {
  id: string;
  userId: string;
  userName?: string;
  phone?: string;
  avatar?: string;
  lastTime?: string;
  /** 1 when something is wrong. */
  isException?: number;
  exception?: UsageException | null;
}

export interface UsagePosition {
  positionName?: string;
  userLastLoginExceptionList?: readonly UsageMember[] | null;
}

export const getAllAuthority = (params: { projectId?: string }) =>
  get<{ children?: Tree | null } | null>('/auth/app/resource/allTree', params);
export const getPersonnelAuthority = (params: { projectId?: string; userId: string }) =>
  get<Tree | null>('/auth/app/resource/personTree', params);
export const getJobAuthority = (params: { projectId?: string; roleId: string }) =>
  get<{ tree?: Tree | null; resIds?: readonly string[] | null } | null>('/auth/app/resource/roleTree', params);
/** Adds permissions to a post, which is made when it has no `positionId`; the person gets the post. */
export const submitPersonnelAuthority = (params: {
  projectId?: string;
  userId: string;
  moduleIds: string[];
  positionId?: string;
  positionName?: string;
}) => post<{ state?: boolean; msg?: string } | null>('/organization/app/position/addModule/v1', params);
export const addUserPosition = (params: PostContent & { projectId?: string }) =>
  post('/organization/app/position/addUser/v1', params);
export const editUserPosition = (params: PostContent & { projectId?: string; id: string }) =>
  post('/organization/app/position/editUser/v1', params);
export const deletePosition = (params: { projectId?: string; id: string }) =>
  post('/organization/position/remove/v1', params);
export const getUsageList = (params: { attribute: number; projectId?: string }) =>
  post<readonly UsagePosition[] | null>('/organization/app/position/listUserException/v1', params);
