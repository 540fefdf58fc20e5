import type { InvoiceManageRouteParams } from '~/screens/Expense/InvoiceManage/routes';
import { handBack, type Samples } from '../types';

const counterParty = 's1';
const counterPartyName = '杭州恒固钢材有限公司';

export const invoiceManage: Samples<InvoiceManageRouteParams> = {
  InvoiceManage: {},
  invoiceManageSearch: { currentPage: 0 },
  InvoiceTotal: { projectId: 'p1' },
  InvoiceSupplierInfo: { counterParty, counterPartyName, nature: 1 },
  InvoicePendingCompanyList: undefined,
  InvoiceEnteredCompanyList: undefined,
  InvoiceConnectionList: { counterParty: 's2' },
  InvoiceCompany: { counterParty, title: counterPartyName },
  SelectContractList: { counterParty, selectInvoices: [{ id: 'iv7' }], onRefresh: handBack },
};
