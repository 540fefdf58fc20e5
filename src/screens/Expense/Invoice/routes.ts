import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { darkOptions, lightOptions } from '~/theme/headers';

interface Entrance {
  /** "company" works apart from the current project. An invoice that has a project keeps it either way. */
  entranceType?: string;
  /** After the invoice has changed. */
  onRefresh?: () => unknown;
}

export interface InvoiceRouteParams {
  InvoiceIndex: Entrance & {
    /** The invoice to edit. */
    id?: string;
  };
  InvoiceListScreen: Pick<Entrance, 'entranceType'>;
  InvoiceDetail: Entrance & { id: string };
  InvoiceDetailApproval: Entrance & { id: string; data: InvoiceRecord };
}

export const invoiceRoutes: Routes<InvoiceRouteParams> = {
  InvoiceIndex: route(() => import('./InvoiceIndex'), { path: 'invoice/index', options: darkOptions('发票登记') }),
  InvoiceListScreen: route(() => import('./InvoiceListScreen'), {
    path: 'invoice/list',
    options: darkOptions('发票列表'),
  }),
  InvoiceDetail: route(() => import('./InvoiceDetail'), { options: lightOptions('发票详情') }),
  InvoiceDetailApproval: route(() => import('./InvoiceDetailApproval'), { options: lightOptions('发票详情') }),
};
