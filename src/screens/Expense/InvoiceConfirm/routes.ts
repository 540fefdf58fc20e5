import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { CostCategoryLine, CostSubject } from '~/services/Expense/invoice';
import { darkOptions } from '~/theme/headers';

export interface InvoiceConfirmParams {
  /** The photos to confirm one after another. */
  imageUrls?: readonly string[];
  /** The same as JSON text, from the host. */
  imageUrlData?: string;
  /** Of new invoices; else the current one. */
  projectId?: string;
  /** A saved invoice, in place of photos. */
  id?: string;
  edit?: boolean;
  /** Saving starts its approval again, after that of `processId` has ended. */
  reset?: boolean;
  processId?: string;
  /** The data centre only reads. */
  dataCenter?: boolean;
  /** 1 offers to delete the invoice. */
  pageComeFrom?: number;
  /** After the saved invoice has changed. */
  onRefresh?: () => unknown;
}

export interface InvoiceConfirmRouteParams {
  InvoiceDetailContent: InvoiceConfirmParams;
  InvoiceCategoryDetail: {
    selectCategoryList?: readonly CostCategoryLine[] | null;
    /** What is split. */
    costTotle?: number | string | null;
    /** The top categories. */
    categoryList?: readonly CostSubject[] | null;
    callback?: (lines: CostCategoryLine[]) => void;
  };
  InvoiceAddSuccess: undefined;
}

export const invoiceConfirmRoutes: Routes<InvoiceConfirmRouteParams> = {
  InvoiceDetailContent: route(() => import('./InvoiceDetailContent'), {
    options: (props) => darkOptions(props.route.params.id ? '发票详情' : '确认发票内容')(props),
  }),
  InvoiceCategoryDetail: route(() => import('./InvoiceCategoryDetail'), { options: darkOptions('多分类关联分类') }),
  InvoiceAddSuccess: route(() => import('./InvoiceAddSuccess'), { options: { headerShown: false } }),
};
