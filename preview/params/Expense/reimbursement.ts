import type { ReimbursementRouteParams } from '~/screens/Expense/Reimbursement/routes';
import { handBack, type Samples } from '../types';

const invoice = { id: 'iv2', invoiceDate: '2026-03-27', number: '24332000000184538', billingAmountTax: 101 };
const document = { id: 'doc2-1', calledDate: '2026-03-28', purchaseAmount: 999.5, materialNameJoin: '铁钉、扎丝' };

export const reimbursement: Samples<ReimbursementRouteParams> = {
  SelectCashUse: { projectId: 'p1', initValue: [{ id: 'cu2', amount: '257' }], callBack: handBack },
  SelectInvoice: [
    { projectId: 'p1', projectOrCompany: 2, initValue: [invoice], callBack: handBack },
    { detailList: [invoice] },
  ],
  SelectPiecemeal: [{ projectId: 'p1', initValue: [document], callBack: handBack }, { detailList: [document] }],
};
