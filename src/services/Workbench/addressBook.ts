/*
 * Types and calls for finding people by position, by department or in a paged list. Some calls
 * answer with whole lists and others with pages, and their person records differ, so a screen that
 * mixes them has to map the fields itself.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export interface PositionMemberCount {
  positionId: string;
  positionName?: string | null;
  sum?: number | null;
}

export interface ColleagueRecord {
  id: string;
  avatar?: string | null;
  /** The person's name. */
  orgName?: string | null;
  phone?: string | null;
}

/**
 * A flat row without children: its place in the tree follows from `parentDepartmentId`. `userList`
 * holds ids only, so names must come from another call.
 */
export interface StructureDepartment {
  departmentId?: string | null;
  departmentName?: string | null;
  /** "top" for the company itself. */
  parentDepartmentId?: string | null;
  projectId?: string | null;
  sum?: number | null;
  userList?: { userId: string }[] | null;
}

/** A department as it came, or a whole project under its name. */
export type AddressBookEntry = StructureDepartment;

export interface CompanyPersonRecord {
  id: string;
  /**
   * Separate from `id`, and both are plain strings, so the compiler won't notice a mix-up.
   */
  userId: string;
  userName?: string | null;
  phone?: string | null;
  avatar?: string | null;
  positionList?: { positionName?: string | null }[] | null;
}

type InProject = { projectId?: string };

export const getListCountUser = (params: InProject) =>
  get<PositionMemberCount[] | null>('/organization/app/position/listCountUser/v1', params);
export const getPageProjectMailList = (query: PageQuery) =>
  post<PageResult<ColleagueRecord> | null>('/organization/app/department/user/pageProjectMailList/v1', query);
export const getProjectPositionIdPureList = (body: InProject & { positionId: string }) =>
  post<ColleagueRecord[] | null>('/organization/app/department/user/listByProjectPositionIdPure/v1', body);
export const getAddressBook = (params?: InProject) =>
  get<StructureDepartment[] | null>('/organization/v2/structureView/queryStructureView', params);
/**
 * The rows sit one level down, and both levels can be null. Their `id` and `name` must be mapped
 * before they fit an `AddressBookEntry`.
 */
export const getAddressProjectList = () =>
  post<{ list?: { id: string; name?: string | null }[] | null } | null>('/organization/project/list/v1');
export const getPagePeopleList = (query: PageQuery) =>
  post<PageResult<CompanyPersonRecord> | null>('/organization/v2/addressBook/page', query);
