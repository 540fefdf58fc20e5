import type { ReimbursementRouteParams } from '../../src/screens/Reimbursement/routes';

/** Pages that features still to come will bring, and that forms open. */
const later = {
  InvoiceDetailContent: { id: 'iv1' },
  ProcDetail: { orderId: 'doc1-1' },
  PiecemealDetail: { id: 'doc2-1', projectId: 'p1' },
  SelectContract: { projectId: 'p1' },
  SelectCashUse: { projectId: 'p1' },
  SupplierList: { route: 'FormGallery' },
  SupplierAdd: {},
};

const invoice = { id: 'iv2', invoiceDate: '2026-03-27', number: '24332000000184538', billingAmountTax: 101 };
const document = { id: 'doc2-1', calledDate: '2026-03-28', purchaseAmount: 999.5, materialNameJoin: '铁钉、扎丝' };

export const reimbursement: Record<keyof ReimbursementRouteParams | keyof typeof later, object | object[]> = {
  ...later,
  SelectInvoice: [{ projectId: 'p1', projectOrCompany: 2, initValue: [invoice] }, { detailList: [invoice] }],
  SelectPiecemeal: [{ projectId: 'p1', initValue: [document] }, { detailList: [document] }],
};
