import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

interface InProject {
  /** Else the current one. */
  projectId?: string;
}

interface OfCounterparty {
  counterParty: string;
  /** After its invoices have changed. */
  onRefresh?: () => unknown;
}

export interface InvoiceManageRouteParams {
  InvoiceManage: InProject;
  invoiceManageSearch: InProject & {
    /** The tab that the list shows again afterwards. */
    currentPage?: number;
  };
  InvoiceTotal: InProject;
  InvoiceSupplierInfo: InProject & OfCounterparty & { counterPartyName?: string | null; nature?: number | null };
  InvoicePendingCompanyList: undefined;
  InvoiceEnteredCompanyList: undefined;
  InvoiceConnectionList: OfCounterparty;
  InvoiceCompany: OfCounterparty & { title?: string | null };
  SelectContractList: InProject & OfCounterparty & { selectInvoices: readonly { id: string }[] };
}

export const invoiceManageRoutes: Routes<InvoiceManageRouteParams> = {
  InvoiceManage: route(() => import('./InvoiceManage'), { path: 'invoice/manage', options: darkOptions('发票管理') }),
  invoiceManageSearch: route(() => import('./InvoiceManageSearch'), { options: { headerShown: false } }),
  InvoiceTotal: route(() => import('./InvoiceTotal'), { options: darkOptions('发票统计') }),
  InvoiceSupplierInfo: route(() => import('./InvoiceSupplierInfo'), { options: darkOptions('供应商详情') }),
  InvoicePendingCompanyList: route(() => import('./InvoicePendingCompanyList'), {
    path: 'invoice/pending',
    options: darkOptions('待关联合同'),
  }),
  InvoiceEnteredCompanyList: route(() => import('./InvoiceEnteredCompanyList'), {
    path: 'invoice/entered',
    options: darkOptions('已录入'),
  }),
  InvoiceConnectionList: route(() => import('./InvoiceConnectionList'), { options: darkOptions('待关联合同') }),
  InvoiceCompany: route(() => import('./InvoiceCompany'), {
    options: (props) => darkOptions(props.route.params.title || '已录入')(props),
  }),
  SelectContractList: route(() => import('./SelectContractList'), { options: darkOptions('选择合同') }),
};
