/*
 * Brings together what the overview of a project needs: totals for each field of business and the
 * rows listed beneath them. Contracts, invoices and materials partly reuse requests of other
 * services, re-exported under local names; `getInvoiceAmount` and `getInvoiceOverview` are one and
 * the same function. Most totals come as `Figures`, looked up by field name. Some lists answer
 * with a plain array and others with a page, so they cannot be swapped without adapting the
 * caller.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ContractListRow } from '~/services/Contract/contract';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import type { SettlementSheet } from '~/services/Payment/settlement';
import { get, post } from '~/utils/ApiClient';

export { getContractListV2 as getContractOverviewList } from '~/services/Contract/contract';
export {
  getInvoiceTotal as getInvoiceAmount,
  getInvoiceTotal as getInvoiceOverview,
} from '~/services/Expense/invoiceManage';
export {
  getMaterialBoardData as getMaterialOverview,
  getPurchasedList as getProcurementPage,
} from '~/services/Material/materialBoard';

type Text = string | null;
type Figure = number | string | null;
type List<Row> = readonly Row[] | null;
type InProject = { projectId?: string };

/** Figures by the name of their field. */
export type Figures = Readonly<Record<string, Figure | undefined>>;

/** What a project earns, spends and is owed, in ten thousands of yuan. */
export interface ProjectBaseData {
  income?: Figures | null;
  capital?: Figures | null;
  cost?: Figures | null;
  funds?: Figures | null;
  owned?: Figures | null;
  /**
   * TypeScript requires each named field to fit this index signature, which is why the union
   * includes `Figures` and undefined. A field of another type must be added to the union as well,
   * and a lookup by a computed name has to be narrowed before use.
   */
  [figure: string]: Figure | Figures | undefined;
}

/** The two flags mark what exceeds its limit. */
export interface OverviewContractRow extends ContractListRow {
  /**
   * Both flags may be texts, and the text "false" is truthy, so compare String(flag) with "true"
   * instead of testing the flag itself.
   */
  payableAmountRed?: boolean | Text;
  contractPaidAmountRed?: boolean | Text;
}

export interface ContractOverview {
  /** The contracts in which something is wrong. */
  abnormalList?: List<OverviewContractRow>;
  /**
   * Covers the remaining figures by name. It has to admit the row list too, because `abnormalList`
   * falls under the same signature, so rule out an array before treating a value as a figure.
   */
  [figure: string]: Figure | List<OverviewContractRow> | undefined;
}

/** Income has `date`, `payer` and its kind; a payment has `payDate`, its contract and whom it went to. */
export interface FundsRecord {
  /**
   * One shape serves income and payments, so nearly everything but the id is optional. Take the
   * day from `date` for income and from `payDate` for a payment; reading only one leaves the other
   * kind without a day.
   */
  id: string;
  date?: Text;
  payDate?: Text;
  amount?: Figure;
  costSubject?: Text;
  payer?: Text;
  contractName?: Text;
  supplierName?: Text;
  inputPerson?: Text;
  inputTime?: Text;
}

export interface DayLaborRow {
  id: string;
  supplierName?: Text;
  contractName?: Text;
  dispatchTeamName?: Text;
  useDate?: Text;
  totalQuantity?: Figure;
  totalAmount?: Figure;
  useDesc?: Text;
  statusText?: Text;
  declarer?: Text;
}

export interface PatrolRow {
  id: string;
  inspector?: Text;
  time?: Text;
  caption?: Text;
  requiredProcessor?: Text;
  requiredTime?: Text;
  processor?: Text;
  processTime?: Text;
  processCaption?: Text;
  closeDate?: Text;
}

/**
 * Names no answer type, unlike `getBaseData` below, so its callers get no field checking from this
 * declaration.
 */
export const getSummaryOverview = (params: InProject) => post('/contract/dataCenter/summary/v2', params);
export const getBaseData = (params: InProject) =>
  post<ProjectBaseData | null>('/contract/dataCenter/summary/v3', params);
export const getContractOverview = (params: InProject & { category: number }) =>
  post<ContractOverview | null>('/contract/budget/home/count/v2', params);
/**
 * Answers with a plain array that may be null; the two requests below return the same rows inside
 * a page.
 */
export const getSummaryOverviewList = (params: InProject & { type: number }) =>
  post<List<FundsRecord>>('/contract/cost/costTwoInOne/Limit/v1', params);
export const getIncomePage = (query: PageQuery) =>
  post<PageResult<FundsRecord> | null>('/contract/cost/income/report/page/v1', query);
export const getPaymentPage = (query: PageQuery) =>
  post<PageResult<FundsRecord> | null>('/contract/cost/payment/report/page/v1', query);
/**
 * An unknown field name compiles and yields undefined, so misspelt names are not caught by the
 * type.
 */
export const getFinanceOverview = (params: InProject) =>
  post<Figures | null>('/contract/settlementKanBan/totalData/v1', params);
export const getFinanceOverviewList = (params: InProject) =>
  post<List<SettlementSheet>>('/contract/settlementKanBan/pageLimit/v1', params);
export const getConstructionOverview = (params: InProject) =>
  post<Figures | null>('/workflow/constructionDiaryV2/kanBan/v1', params);
export const getConstructionOverviewList = (params: InProject & { status: number }) =>
  post<List<PatrolRow>>('/workflow/constructionDiaryV2/pageLimit/v1', params);
/**
 * Sent with GET, while the other requests defined here use POST.
 */
export const getLaborOverview = (params: InProject) =>
  get<Figures | null>('/worker/app/team/worker/data/center/report', params);
/**
 * Returns a page, not the bare array that the finance and construction lists give, so its rows
 * must be taken out of the page first.
 */
export const getLaborOverviewList = (query: PageQuery) =>
  post<PageResult<DayLaborRow> | null>('/contract/pointWorker/page/v1', query);

/** An invoice with the names of its codes. */
export interface ContractInvoice extends InvoiceRecord {
  /** One of `invoiceTypes`. */
  category?: number | null;
  natureText?: Text;
  typeText?: Text;
  classification?: Text;
}
