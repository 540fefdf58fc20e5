import { post } from '../utils/ApiClient';
import type { MaterialRow } from './material';

type Figure = string | number | null;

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

export const fetchSettlementApprovalList = (query: SettlementListQuery) =>
  post<SettlementListRow[] | null>('/contract/settlementContract/list/v1', query);
