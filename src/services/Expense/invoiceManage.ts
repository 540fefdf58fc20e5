import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';
import type { SavedInvoice } from './invoice';

type Figure = number | string | null;

/** The invoices of one counterparty, taken together. */
export interface CounterpartSummary {
  counterParty?: string | null;
  counterPartyName?: string | null;
  nature?: number | null;
  billingAmountTax?: Figure;
  /** How many there are. */
  id?: number | null;
  /** How many of them have yet to be linked to a contract. */
  bindContract?: number | null;
}

export interface InvoiceTypeTotal {
  typeText?: string | null;
  /** How many invoices there are of this type. */
  id?: number | null;
  billingAmountTax?: Figure;
  taxAmount?: Figure;
}

/** "Income" are the invoices received, "sales" those issued. */
export interface InvoiceTotals {
  incomeCount?: number | null;
  incomeBillingAmountTax?: Figure;
  incomeTaxAmount?: Figure;
  incomeList?: readonly InvoiceTypeTotal[] | null;
  salesCount?: number | null;
  salesBillingAmountTax?: Figure;
  salesTaxAmount?: Figure;
  salesList?: readonly InvoiceTypeTotal[] | null;
}

export interface InvoiceContractTotal {
  id: string;
  contractName?: string | null;
  billingAmountTax?: Figure;
  paidAndReceivedAmount?: Figure;
}

export interface InvoiceLink {
  id: string;
  bindContract: 1;
  /** None for an invoice that needs no contract. */
  contractId?: string;
  oldBindContract?: number | null;
}

/** The invoices exchanged with one party. */
export interface InvoicePartyRow {
  counterParty: string;
  counterPartyName?: string | null;
  billingAmountTax?: Figure;
  /** How many there are, and how many of them belong to no contract. */
  id?: Figure;
  bindContract?: Figure;
}

/** The invoices of one day. */
export interface InvoiceDay {
  id?: string;
  dateCreate?: string | null;
  budgetInvoiceSummaryList?:
    | readonly { id: string; counterPartyName?: string | null; gmtCreate?: string | null; billingAmountTax?: Figure }[]
    | null;
}

export interface InvoiceFilter {
  nature?: number;
  type?: number;
  startDate?: string;
  endDate?: string;
}

export const getInvoiceTotal = (params: { projectId?: string; bindContract?: number }) =>
  post<InvoiceTotals | null>('/contract/budget/invoice/total/v1', params);
export const getInvoiceStatistics = getInvoiceTotal;
export const getInvoiceSupplierInfo = (params: { counterParty: string; projectId?: string }) =>
  post<readonly InvoiceContractTotal[] | null>('/contract/budget/invoice/total/v4', params);
export const getInvoiceRecordList = (query: PageQuery) =>
  post<PageResult<CounterpartSummary> | null>('/contract/budget/invoice/page/v3', query);
export const getInvoiceSupplierList = (query: PageQuery) =>
  post<PageResult<SavedInvoice> | null>('/contract/budget/invoice/page/v1', query);
export const getInvoiceConnectionList = (query: PageQuery) =>
  post<PageResult<CounterpartSummary> | null>('/contract/budget/invoice/app/page/v3', query);
export const invoiceConnectionList = (params: { counterParty: string; bindContract: number; projectId?: string }) =>
  post<readonly SavedInvoice[] | null>('/contract/budget/invoice/app/list/v1', params);
export const inputInvoiceList = (params: { budgetInvoiceList: readonly InvoiceLink[] }) =>
  post('/contract/budget/invoice/update/contract/list/v1', params);
/** The first few parties. */
export const getInvoiceOverviewList = (params: { projectId?: string; nature: number }) =>
  post<readonly InvoicePartyRow[] | null>('/contract/budget/invoice/list/v4', params);
/** The invoices of a project, day by day. */
export const getInvoiceList = (query: PageQuery) =>
  post<PageResult<InvoiceDay> | null>('/contract/budget/invoice/app/page/v1', query);
