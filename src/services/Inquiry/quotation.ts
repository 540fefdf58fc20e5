import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';

type Figure = number | string | null;

/** A category under inquiry. */
export interface QuoteSubjectRow {
  inquirySubjectId: string;
  inquirySubjectName?: string | null;
  /** How many suppliers have quoted. */
  supplierCounts?: Figure;
  itemTypeNumber?: Figure;
}

/** One supplier's prices for one material. */
export interface MaterialQuote {
  quotePrice?: Figure;
  totalPrice?: Figure;
  negotiationPrice?: Figure;
  negotiationTotalPrice?: Figure;
  /** How far the unit price lies above the lowest. */
  diffThanMin?: Figure;
  isAppoint?: Figure;
}

export interface QuotedMaterial {
  id: string;
  supplierMaterial?: string | null;
  name?: string | null;
  specification?: string | null;
  unit?: string | null;
  isAppoint?: Figure;
  /** The lowest unit price, and the lowest total. */
  minPrice?: Figure;
  totalPrice?: Figure;
  /** In the order of the suppliers. */
  quoteList?: readonly (MaterialQuote | null)[] | null;
}

type Names = readonly (string | null)[] | null;

export interface SubjectQuotes {
  supplierList?: Names;
  materialList?: readonly QuotedMaterial[] | null;
}

export const getQuoteList = (query: PageQuery) =>
  post<PageResult<QuoteSubjectRow> | null>('/contract/quote/list/v1', query);
export const quoteAdd = (quote: object) => post('/contract/quote/add/v1', quote);
export const getQuoteItemList = (query: object) => post<SubjectQuotes | null>('/contract/quote/item/list/v1', query);
export const inputNegotiationPrice = (prices: object) => post('/contract/quote/inputNegotiationPrice/v1', prices);
export const getQuoteSupplierList = (query: object) =>
  post<{ list?: Names } | null>('/contract/quote/supplier/list/v1', query);
export const appointSupplier = (appointment: object) => post('/contract/quote/appointSupplier/batch/v1', appointment);
export const getQuoteDetail = (query: object) =>
  post<{ list?: readonly object[] | null } | null>('/contract/quote/detail/v1', query);
