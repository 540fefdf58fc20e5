import { device } from './storage';

/** Where each list keeps what was searched in it. */
export const CONTRACTCACHEKEY = 'ContractCacheKey';
export const BALANCERECORDCACHEKEY = 'BalanceRecordCacheKey';
export const PAYMENTREQUESTSELECTLISTCACHEKEY = 'PaymentRequestSelectListCacheKey';
export const SUPPLIERLISTCACHEKEY = 'SupplierListCacheKey';
export const PAYMENTPLANDETAILCACHEKEY = 'PaymentPlanDetailCacheKey';
export const PAYMENTREQUESTSHOWLISTCACHEKEY = 'PaymentRequestShowListCacheKey';
export const INVOICELISTCACHEKEY = 'InvoiceListCacheKey';

/** The terms of a history, newest first. It is kept as one text that joins them with "-". */
export const searchTerms = (history: string) => [...new Set(history.split('-').filter((term) => term.trim()))];

export const addSearchTerm = (history: string, text: string) => searchTerms(`${text}-${history}`).join('-');

export function readSearchHistory(key: string): string {
  try {
    return device().getString(key) ?? '';
  } catch {
    return '';
  }
}

/** An empty history is removed. Tells whether that worked. */
export function writeSearchHistory(key: string, history: string): boolean {
  try {
    if (history) device().set(key, history);
    else device().remove(key);
    return true;
  } catch {
    return false;
  }
}
