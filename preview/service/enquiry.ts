import { purchaseOrders } from './data/purchaseOrders';
import type { Endpoints } from './types';

const { id: _, status: _status, processId: _process, type: _type, ...quote } = purchaseOrders.find('order5');

export const enquiry: Endpoints = {
  'GET /contract/app/supplierQuote/v4/appoint/get': () => quote,
};
