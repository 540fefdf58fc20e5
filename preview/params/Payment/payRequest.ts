import type { PayRequestRouteParams } from '~/screens/Payment/Request/routes';
import { invoices } from '../../service/data/invoices';
import { linkedSettlement, payRequests, payTeams } from '../../service/data/payments';
import { purchaseOrders } from '../../service/data/purchaseOrders';
import { handBack, type Samples } from '../types';

const picking = { projectId: 'p1', callBack: handBack };
const sheets = [linkedSettlement('ct1-st1')];

export const payRequest: Samples<PayRequestRouteParams> = {
  InvoicePaySelect: picking,
  InvoicePaySelectDetail: { initData: [{ ...invoices.find('iv2'), id: 'iv2' }] },
  PayRequestCreate: [
    { type: 1, id: 'pay1', onRefresh: handBack },
    { type: 5, id: 'pay3' },
    { type: 2 },
    { type: 3 },
    { type: 6 },
    { type: 7, orderId: 'order4' },
  ],
  PayRequestDetail: [{ id: 'pay1' }, { id: 'pay3' }, { id: 'pay6' }],
  PayRequestDetailApproval: { id: 'pay3', data: payRequests.find('pay3'), onRefresh: handBack },
  PayRequestList: undefined,
  PayRequestTypeSelect: undefined,
  ProcPaySelect: { ...picking, supplierId: 's3' },
  ProcPaySelectDetail: { initData: [purchaseOrders.find('order4')] },
  StatementPaySelect: { ...picking, supplierId: 's1', contractId: 'ct1', initData: sheets, editable: true },
  StatementPaySelectDetail: [{ initData: sheets }, {}],
  SubpackagePaySelect: picking,
  TeamPaySelect: { ...picking, initData: payTeams[1] },
};
