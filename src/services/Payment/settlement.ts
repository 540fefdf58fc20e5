import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { MaterialRow } from '~/services/Material/material';
import { post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

type Figure = string | number | null;

export interface SettlementWorkItem {
  name?: string | null;
  quantity?: Figure;
  price?: Figure;
  totalPrice?: Figure;
}

export interface SettlementCostLine {
  subjectName?: string | null;
  reconciliationAmount?: Figure;
  payableAmount?: Figure;
}

/** The part of a sheet that falls on one contract. */
export interface SettlementContractLine {
  contractName?: string | null;
  settlementAmount?: Figure;
  payableAmount?: Figure;
  /** 1 books it to one category, 2 to several. */
  costCategory?: number | null;
  costCategoryInfo?: readonly SettlementCostLine[] | null;
  remark?: string | null;
}

/** What was settled with one supplier; the list's rows end with `payableAmount`. */
export interface SettlementSheet {
  id: string;
  supplierName?: string | null;
  settlementDay?: string | null;
  /** 1 materials, 2 labour, 3 machinery, 4 subcontract, 5 other: not the codes of `ApprovalSettlementSheet`. */
  type?: number | null;
  settlementPerson?: string | null;
  settlementAmount?: Figure;
  payableAmount?: Figure;
  hasContract?: number | null;
  multiContract?: readonly SettlementContractLine[] | null;
  remark?: string | null;
  settlementFile?: readonly UploadedFile[] | null;
  items?: readonly SettlementWorkItem[] | null;
}

/** A line of a settled document; what else it has depends on the document's kind. */
export type SettlementLine = MaterialRow & Record<string, unknown>;

/** A receipt order, machinery register sheet, quantity sheet or lease group that a settlement settles. */
export interface SettledOrder {
  id: string;
  label?: string | null;
  name?: string | null;
  /** Of a lease group: 5 for repairs, any other for rent. */
  type?: number | null;
  signTime?: string | null;
  jobDate?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  quantityTypeText?: string | null;
  totalPrice?: Figure;
  itemList?: readonly SettlementLine[] | null;
  /** The machines of a register sheet. */
  materials?: readonly { unit?: string | null; subjectAmount?: Figure }[] | null;
  deliverImages?: readonly (string | { name: string; url: string })[] | null;
}

/** A settlement of the second version, as an approval carries it; its type's fields name further keys. */
export interface ApprovalSettlementSheet {
  id?: string;
  /** 1 machinery, 3 labour, 4 received materials, 6 lease by period. */
  type?: number | null;
  laborSettlementType?: number | null;
  remark?: string | null;
  totalIncreaseAmount?: Figure;
  startDate?: string | null;
  endDate?: string | null;
  /** 1 books it to one category, any other to several. */
  costCategory?: number | null;
  subjectObj?: readonly { subjectId?: string | null; subjectName?: string | null; amount?: Figure }[] | null;
  contractName?: string | null;
  contractId?: string | null;
  orders?: readonly SettledOrder[] | null;
  creatorName?: string | null;
  gmtCreate?: string | null;
}

export interface SettlementListQuery {
  settlementIds: readonly string[];
  projectId?: string;
}

export interface SettlementListRow {
  id: string;
  name?: string | null;
  settlementAmount?: Figure;
  creatorName?: string | null;
}

export const fetchSettlementList = (query: PageQuery) =>
  post<PageResult<SettlementSheet> | null>('/contract/settlement/page/v1', query);
export const fetchSettlementPersonList = (query: { projectId?: string }) =>
  post<readonly Pick<SettlementSheet, 'settlementPerson'>[] | null>(
    '/contract/settlement/settlementPersonList/v1',
    query,
  );
export const fetchSettlementDetail = (query: { id: string }) =>
  post<SettlementSheet | null>('/contract/settlement/get/v1', query);
export const fetchSettlementApprovalList = (query: SettlementListQuery) =>
  post<SettlementListRow[] | null>('/contract/settlementContract/list/v1', query);
