import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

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

export const getPositionList = (params: { projectId?: string }) =>
  get<readonly ProjectPost[] | null>('/organization/app/position/listProject/v1', params);
export const getMemberList = (params: PageQuery) =>
  post<PageResult<MemberPostsRow> | null>('/organization/app/department/user/pageProjectUser/v1', params);
/** `positionIds` are all the posts that the person is to have. */
export const editPostPermission = (params: PersonQuery & { positionIds: string[] }) =>
  post('/organization/app/department/user/editProjectUser/v1', params);
export const getByProjectUserId = (params: PersonQuery) =>
  post<ProjectUserPosts | null>('/organization/app/department/user/getByProjectUserId/v1', params);
export const getPermissionsOverview = (params: { projectId?: string }) =>
  get<readonly OverviewNode[] | null>('/auth/app/resource/overview', params);
export const getListUserModule = (params: { projectId?: string }) =>
  post<readonly PostAssignment[] | null>('/organization/app/position/listUserModule/v1', params);
