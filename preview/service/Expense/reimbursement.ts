import { InvoiceStatus } from '~/services/Expense/invoice';
import { containing } from '../collection';
import { invoices } from '../data/invoices';
import { cashUses } from '../data/pettyCash';
import { ordersFor } from '../Procurement/purchaseOrder';
import { type Endpoints, page } from '../types';

export const reimbursement: Endpoints = {
  'POST /auth/app/resource/tenantHasPermission': () => ({ piecemeal_create: true, inquiry_cashProcurement: true }),
  'POST /contract/budget/invoice/page/v5': ({ projectId, summaryType, number, ...paging }) =>
    invoices.page(paging, {
      projectId: (id: unknown) => (summaryType === 2 ? !id : id === projectId),
      nature: 1,
      status: InvoiceStatus.APPROVED,
      number: containing(number),
    }),
  'POST /contract/cashUse/page/v1': ({ projectId, status, ...paging }) => cashUses.page(paging, { projectId, status }),
  'POST /contract/material/purchase/reimburseList': (query) =>
    page(
      ordersFor(query)
        .filter(({ type, status }) => type === 1 && [3, 7, 11].includes(status))
        .map(({ id, gmtCreate, totalPrice, supplierName, infoList }) => ({
          id,
          type: 1,
          calledDate: gmtCreate.slice(0, 10),
          purchaseAmount: totalPrice,
          supplierName,
          materialNameJoin: infoList.map(({ materialName }) => materialName).join('、'),
        })),
      query,
    ),
};
