import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { getSettlementSetting } from '~/services/Approval/approval';
import { get, post } from '~/utils/ApiClient';

export interface SupplierContact {
  contactUser?: string | null;
  contactPhone?: string | null;
}

/** A firm that the company buys from, leases from or lets work, as lists and pickers pass it. */
export interface SupplierRecord extends SupplierContact {
  supplierId: string;
  supplierName?: string | null;
  /** 1 lessors, 2 subcontractors, 3 labour, 4 material, 5 others. */
  supplierTypes?: readonly number[] | null;
  /** 1 when nobody may choose it. */
  disableStatus?: number | null;
  /** The first is the main contact. */
  contactsInfo?: readonly SupplierContact[] | null;
  companyId?: string | null;
  /** The account that it is paid into. */
  bankCardNo?: string | null;
  bankCardName?: string | null;
  openBank?: string | null;
}

export interface SupplierProfile {
  supplierName?: string | null;
  creditCode?: string | null;
  contactInfo?: SupplierContact | null;
  address?: { provinceName?: string | null; cityName?: string | null } | null;
  mainIndustry?: readonly { name?: string | null }[] | null;
  mainProduct?: readonly { name?: string | null }[] | null;
  introduce?: string | null;
}

/** A supplier that is being added; one taken over from the company has its `supplierId`. */
export type SupplierDraft = Partial<SupplierRecord> & { name?: string | null; projectId?: string };

/** The `supplierType` of those who deliver material. */
export const MATERIAL_SUPPLIER = 4;

export interface SupplierFilter {
  projectId?: string;
  supplierType?: number | string;
  supplierTypes?: readonly number[];
  type?: number | string;
}

export const getSupplierList = (query: PageQuery) =>
  post<PageResult<SupplierRecord> | null>('/organization/app/supplier/client/page/v1', query);
export const getSupplierDetail = (params: { supplierId: string }) =>
  get<SupplierProfile | null>('/account/app/supplier/get/v1', params);
export const getReceiptSupplierList = (params: { projectId?: string }) =>
  get<readonly SupplierRecord[] | null>('/category/procurement/waiting/receipt/supplier', params);
export const getCompanySupplierList = (filter: SupplierFilter) =>
  post<readonly SupplierRecord[] | null>('/organization/app/supplier/client/listBySupplier/v1', filter);
export const getCompanySupplierListPage = (query: PageQuery) =>
  post<PageResult<SupplierRecord> | null>('/organization/app/supplier/client/pageBySupplier/v1', query);
export const newSupplier = (params: { supplierName: string }) =>
  post('/category/app/piecemeal/purchase/addSupplier/v1', params);
export const addNewSupplier = (draft: SupplierDraft) =>
  post<string | null>('/organization/app/supplier/client/add/v1', draft);
export const getTlementSetting = () => getSettlementSetting({});

export const getSupplierInfo = (params: object) =>
  get<SupplierRecord | null>('/organization/app/supplier/client/get/v1', params);
