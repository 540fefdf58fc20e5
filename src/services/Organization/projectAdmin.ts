import type { ProjectInfo } from '~/native/records';
import { get, post } from '~/utils/ApiClient';

type Id = string;

/** What the service tells of a project to those who administer it; the misspelt names are its own. */
export interface ProjectManageView {
  pojectName?: string | null;
  /** The administrators. */
  pojectUserList?: readonly { userName?: string }[] | null;
  userCount?: number | null;
  /** People who were invited and wait for an administrator. */
  approveCount?: number | null;
  /** 1 when an administrator has to confirm whom members invite. */
  type?: number | null;
}

export const INVITATION_PASSED = 2;
export const INVITATION_REJECTED = 3;

export interface PendingMember {
  id: Id;
  /** Passed, rejected, or anything else while it waits. */
  type?: number | null;
  inviterName?: string | null;
  beInviterName?: string | null;
  beInviterId?: Id | null;
  inviteTime?: string | number | null;
}

export interface AdminProjectItem {
  id: Id;
  name?: string | null;
  /** Of members. */
  count?: number | null;
}

export const MAIN_ADMIN = 1;
export const ADMIN = 2;
export const ORDINARY_MEMBER = 3;

export interface ProjectMember {
  id: Id;
  userId: Id;
  /** The person's name. */
  orgName?: string | null;
  avatar?: string | null;
  /** The role: main administrator, administrator, or anything else for the others. */
  adminSort?: number | null;
  /** On the main administrator's record: 1 when the role can be handed over. */
  isAdmin?: number | null;
}

export interface InvitationInfo {
  projectName?: string | null;
}

/** The host is given the whole record. */
export type ProjectBrief = ProjectInfo;

export interface NewProject {
  userId?: Id;
  projectName: string;
  companyName?: string;
  contacts?: string;
  provinceCode?: string;
  cityCode?: string;
  areaCode?: string;
  street?: string;
}

interface MemberOfProject {
  projectId: Id;
  userId: Id;
}

export interface PhoneInviteRequest {
  projectId?: Id;
  phones: string[];
}

export const getProjectManage = (params: { projectId?: Id }) =>
  get<ProjectManageView | null>('/organization/app/project/invitation/getProjectManage/v1', params);
/** Whether invitations have to be confirmed: 1 on, 2 off. */
export const addOrCancel = (params: { projectId?: Id; type: 1 | 2 }) =>
  post('/organization/app/invitation/is/addOrCancel/v1', params);
export const getPendingReviewMemberList = (params: { projectId?: Id }) =>
  get<readonly PendingMember[] | null>('/organization/app/project/invitation/list/v1', params);
export const editApprove = (params: { id: Id; type: number }) =>
  post('/organization/app/project/invitation/editApprove/v1', params);

export const createProject = (params: NewProject) =>
  post<ProjectBrief | null>('/organization/app/project/addSimple/v1', params);
export const editProjectName = (params: { id?: Id; name: string }) =>
  post('/organization/app/project/editSimple/v1', params);
/** The projects that somebody administers. */
export const getMyAdminProjectList = (params: { userId?: Id }) =>
  post<readonly AdminProjectItem[] | null>('/organization/app/project/admin/listMyAdmin/v1', params);

export const getListByProjectIdPure = (params: { projectId?: Id }) =>
  post<readonly ProjectMember[] | null>('/organization/app/department/user/listByProjectIdPure/v1', params);
export const getAdminAdd = (params: MemberOfProject) => post('/organization/app/project/admin/add/v1', params);
export const getAdminRemove = (params: MemberOfProject) => post('/organization/app/project/admin/remove/v1', params);
/** Takes a member out of the project. */
export const getInvitationRemove = (params: MemberOfProject) =>
  post('/organization/app/project/invitation/remove/v1', params);
export const getTransferAdmin = (params: { projectId: Id; adminUserId: Id; newAdminUserId: Id }) =>
  post('/organization/app/project/admin/transferAdmin/v1', params);

export const getInvitationInfo = (params: { token: string }) =>
  get<InvitationInfo | null>('/organization/app/project/invitation/token/get/v1', params);
/** Joins the signed-in person to the project of an invitation. */
export const getAddProject = (params: { token: string }) =>
  post<ProjectBrief | null>('/organization/app/project/invitation/addCodeUserByUserId/v1', params);
export const getAddListPhone = (body: PhoneInviteRequest) =>
  post<object | null>('/organization/app/project/invitation/token/addListPhone/v1', body);
/** What an invitation into the project carries in its link. */
export const getInvitationToken = (params: { projectId?: Id }) =>
  post<string | null>('/organization/app/project/invitation/token/add/v1', params);
