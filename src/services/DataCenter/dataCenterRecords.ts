/*
 * Reads the detailed records behind a project's figures: approved output by month, money flows,
 * and accounts with suppliers. A supplier account holds contracts, and each contract carries its
 * own settlements, payments and invoices. Lists at every level may be null, so code that walks
 * down must guard each step.
 */
import { get, post } from '~/utils/ApiClient';

type Text = string | null;
type Figure = number | string | null;
type List<Row> = readonly Row[] | null;
type InProject = { projectId?: string };

/** What was approved of a month's work. */
export interface OutputItem {
  id: string;
  month?: Text;
  outputAmount?: Figure;
}

export interface ProductionAnswer {
  outputItemList?: List<OutputItem>;
  accumulateOutputAmount?: Figure;
}

export interface FlowEntry {
  /**
   * Can be missing, so a rendered list needs another key to fall back on.
   */
  id?: string;
  tradeParty?: Text;
  tradeAmount?: Figure;
  /** 1 income, 2 expenditure. */
  type?: number | null;
  date?: Text;
  tradeType?: Text;
}

export interface BalanceAnswer {
  incomeSummary?: Figure;
  paymentSummary?: Figure;
  /**
   * Entries are grouped by month, and a month's own `flowList` can be null even when the month is
   * present.
   */
  monthlyList?: List<{ month?: Text; flowList?: List<FlowEntry> }>;
}

/**
 * `type` uses the codes of `FlowEntry` and adds 0: 1 asks for income, 2 for expenditure, 0 for
 * both. Each date is optional by itself, so a range may be open at one end.
 */
export interface BalanceQuery extends InProject {
  /** 0 for both. */
  type?: number;
  costType?: number;
  startDate?: string;
  endDate?: string;
}

/** How a contract with a supplier stands; ratios are fractions. */
export interface SupplierContract {
  id?: string;
  mainContractName?: Text;
  contractAmount?: Figure;
  accumulateSettlementAmount?: Figure;
  accumulateInvoiceAmount?: Figure;
  accumulateContractAmount?: Figure;
  accumulatePaymentAmount?: Figure;
  settlementRatio?: Figure;
  paymentRatio?: Figure;
  settlementBalanceAmount?: Figure;
  contractBalanceAmount?: Figure;
  /**
   * The three lists name their date and amount differently: `settlementDate` with `totalPrice`,
   * `date` with `amount`, and `gmtCreate` with `billingAmountTax`. Code shared between them needs
   * a mapping.
   */
  settlementList?: List<{ settlementDate?: Text; totalPrice?: Figure; payableAmount?: Figure }>;
  paymentList?: List<{ date?: Text; amount?: Figure }>;
  invoiceList?: List<{ gmtCreate?: Text; billingAmountTax?: Figure; typeText?: Text }>;
}

export interface SupplierAccount {
  supplierName?: Text;
  supplierTypeText?: Text;
  list?: List<SupplierContract>;
}

export const getProductionList = (params: InProject) =>
  get<ProductionAnswer | null>('/contract/app/dataCenter/detail/output/list/v1', params);
export const getBalanceData = (params: BalanceQuery) =>
  post<BalanceAnswer | null>('/contract/app/dataCenter/detail/costIncome/flow/v1', params);
/** The day of the project's first record. */
export const getEarliestDate = (params: InProject) =>
  get<{ date?: Text } | null>('/contract/app/dataCenter/detail/earliestDate/get/v1', params, { isSilent: true });
export const getSupplierDetail = (params: InProject & { supplierId: string }) =>
  get<SupplierAccount | null>('/contract/app/dataCenter/detail/supplier/get/v1', params);
/**
 * Wraps the accounts in an object with `list`, whereas `getSupplierDetail` answers with one
 * account directly.
 */
export const getSupplierList = (query: InProject) =>
  post<{ list?: List<SupplierAccount> } | null>('/contract/app/dataCenter/detail/supplier/list/v1', query);
