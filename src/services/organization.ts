import { post } from '../utils/ApiClient';

/** A person of the company or of a project. */
export interface OrganizationMember {
  userId: string;
  userName: string;
  orgName?: string;
  avatar?: string;
  phone?: string;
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
  nameSpell?: string;
  nameSpellHead?: string;
}

export const getOrganizationList = (params?: object) =>
  post<OrganizationMember[] | null>('/organization/app/department/user/listCompanyOrProject/v1', params);

export const getSupplierList = (params?: SupplierQuery) =>
  post<SupplierOption[] | null>('/organization/supplier/client/listBySupplier/v1', params);
