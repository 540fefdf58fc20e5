import { get, post } from '~/utils/ApiClient';
import type { ProjectOption } from './project';

/** A person of the company or of a project; `userId` alone tells who it is. */
export interface OrganizationMember {
  userId: string;
  userName?: string | null;
  /** The name in lists; it may differ from `userName`. */
  orgName?: string | null;
  avatar?: string | null;
  phone?: string | null;
  positionId?: string | null;
  positionName?: string | null;
  /** All posts of the person. */
  positionIdNames?: readonly { positionName?: string }[] | null;
  /** Of the record, not of the person. */
  id?: string | null;
}

export interface OrganizationQuery {
  companyId?: string;
  projectId?: string;
  type?: unknown;
}

export interface SupplierQuery {
  type?: number;
  projectId?: string;
  /** 1 lessors, 4 material suppliers. */
  supplierType?: number;
}

export interface SupplierOption {
  supplierId: string;
  supplierName: string;
  /** The name in pinyin, whole and by its initials. */
  nameSpell?: string | null;
  nameSpellHead?: string | null;
}

type People = readonly OrganizationMember[] | null;

export const getOrganizationUserList = () => get<People>('/organization/app/department/user/allByCompanyId/v1');
export const getOrganizationNoOneselfList = () =>
  get<People>('/organization/app/department/user/allCompanyNoOneself/v1');
export const getOrganizationUserList1 = (params: object) =>
  post<People>('/organization/app/department/user/listProComUser/v1', params);
export const getOrganizationList = (params?: OrganizationQuery) =>
  post<People>('/organization/app/department/user/listCompanyOrProject/v1', params);
export const getSupplierList = (params?: SupplierQuery) =>
  post<SupplierOption[] | null>('/organization/supplier/client/listBySupplier/v1', params);
/** The projects of the signed-in person. */
export const getUserProjectList = () =>
  get<readonly ProjectOption[] | null>('/organization/app/department/user/project/listByCompany/v1');
