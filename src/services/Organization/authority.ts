import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** A function of the system, or a group of functions, in the tree of one post or person. */
export interface AuthorityNode {
  id?: string | null;
  name?: string | null;
  /** Tints the group; only top nodes bring one. */
  background?: string | null;
  icon?: string | null;
  /** The picture on the tile. */
  originIcon?: string | null;
  /** 1 when it is held. */
  status?: number | null;
  /** What is saved when it is held. */
  resId?: string | null;
  children?: readonly AuthorityNode[] | null;
  /** Held by the person already, so that it can't be switched. */
  cannotEdit?: boolean;
  /** On a tile: the node that holds it, and in a sub-group the one above that. */
  parentId?: string | null;
  grandparentId?: string | null;
}

type Tree = readonly AuthorityNode[];

interface PostContent {
  positionName: string;
  userIds: string[];
  moduleIds: string[];
}

/** What is overdue for a member of the project. */
export interface UsageException {
  rectificationOverdueCount?: number | null;
  todoTimeOutCount?: number | null;
  diaryUnsubmitDays?: number | null;
  rectificationList?: readonly OverdueRectification[] | null;
  todoList?: readonly OverdueTodo[] | null;
  /** The days without a construction log. */
  unsubmitDayList?: readonly string[] | null;
}

export interface OverdueRectification {
  id: string;
  proposerName?: string | null;
  expiryDate?: string | null;
  status?: number | null;
  statusText?: string | null;
}

export interface OverdueTodo {
  title?: string | null;
  endTime?: string | null;
  /** Opens the to-do; without it only the web console can. */
  scheme?: string | null;
}

export interface UsageMember {
  id: string;
  userId: string;
  userName?: string | null;
  phone?: string | null;
  avatar?: string | null;
  lastTime?: string | null;
  /** 1 when something is wrong. */
  isException?: number | null;
  exception?: UsageException | null;
}

export interface UsagePosition {
  positionName?: string | null;
  userLastLoginExceptionList?: readonly UsageMember[] | null;
}

/** A post of a project. Whoever belongs to it holds its permissions. */
export interface ProjectPost {
  id: string;
  positionName?: string | null;
  /** The names of its permissions, as one text. */
  moduleNames?: string | null;
  /** Ticked in the post picker. */
  checked?: boolean;
}

/** A post as a person's record names it. */
export interface PositionIdName {
  positionId: string;
  positionName?: string | null;
}

/** A person of a project with the posts held there. */
export interface ProjectUserPosts {
  userName?: string | null;
  avatar?: string | null;
  phone?: string | null;
  positionIdNames?: readonly PositionIdName[] | null;
}

export interface MemberPostsRow extends ProjectUserPosts {
  /** Of the membership, not of the person. */
  id: string;
  projectId: string;
  userId: string;
}

export interface PostAssignment extends ProjectPost {
  udpVOs?: readonly { userId: string; userName?: string | null }[] | null;
}

/** A function with the people who hold it, or a group of functions. */
export interface OverviewNode {
  id: string;
  name?: string | null;
  users?: readonly { name?: string }[] | null;
  children?: readonly OverviewNode[] | null;
}

interface PersonQuery {
  projectId?: string;
  userId: string;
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
  positionName?: string | null;
}) => post<{ state?: boolean; msg?: string } | null>('/organization/app/position/addModule/v1', params);
export const addUserPosition = (params: PostContent & { projectId?: string }) =>
  post('/organization/app/position/addUser/v1', params);
export const editUserPosition = (params: PostContent & { projectId?: string; id: string }) =>
  post('/organization/app/position/editUser/v1', params);
export const deletePosition = (params: { projectId?: string; id: string }) =>
  post('/organization/position/remove/v1', params);
export const getUsageList = (params: { attribute: number; projectId?: string }) =>
  post<readonly UsagePosition[] | null>('/organization/app/position/listUserException/v1', params);

export const getPositionList = (params: { projectId?: string }) =>
  get<readonly ProjectPost[] | null>('/organization/app/position/listProject/v1', params);
export const getMemberList = (params: PageQuery) =>
  post<PageResult<MemberPostsRow> | null>('/organization/app/department/user/pageProjectUser/v1', params);
/** `positionIds` are all the posts that the person is to have. */
export const editPostPermission = (params: PersonQuery & { positionIds: string[] }) =>
  post('/organization/app/department/user/editProjectUser/v1', params);
export const getByProjectUserId = (params: PersonQuery) =>
  post<ProjectUserPosts | null>('/organization/app/department/user/getByProjectUserId/v1', params);
export { getByProjectUserId as getJobsByProjectUserId };
export const getPermissionsOverview = (params: { projectId?: string }) =>
  get<readonly OverviewNode[] | null>('/auth/app/resource/overview', params);
export const getListUserModule = (params: { projectId?: string }) =>
  post<readonly PostAssignment[] | null>('/organization/app/position/listUserModule/v1', params);
