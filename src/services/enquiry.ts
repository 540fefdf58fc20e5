import { get } from '../utils/ApiClient';
import type { PurchaseOrder } from './purchaseOrder';

/** An appointed quote, as the purchase order that follows from it. */
export const getAppointInfo = (params: { id: string }) =>
  get<PurchaseOrder | null>('/contract/app/supplierQuote/v4/appoint/get', params);
