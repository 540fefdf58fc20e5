/*
 * Declares the parameters, paths and header options of the record screens. The parameter interface
 * is the source for the types: the route table is checked against its keys, and the screens read
 * their params through the same names. A new screen therefore needs an entry in both.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

/** Without one, the current project. */
interface InProject {
  projectId?: string;
}

export interface DataCenterRecordRouteParams {
  /** `type`: 1 income, 2 expenditure, 0 both. */
  BalanceRecord: InProject & { type?: number | string };
  /**
   * An invoice is found by its id alone, so no project goes with it.
   */
  DataCenterInvoiceDetail: { id: string };
  DataCenterInvoiceList: InProject;
  /**
   * Takes no parameters at all, not even a project.
   */
  DataCenterMaterialException: undefined;
  DataCenterOutputRecord: InProject;
  /** `supplierType`: one of `supplierTypes`. */
  DataCenterSupplierDetail: InProject & { id: string; name?: string; supplierType?: number | string };
}

/**
 * For the screens that open with a list or sums right below the header: a dark header without the
 * shadow line. The two detail screens pass a plain title instead.
 */
const flat = (title: string) => darkOptions(title, { headerShadowVisible: false });

/**
 * The imports sit inside functions, so evaluating this table doesn't load the screens.
 */
export const dataCenterRecordRoutes: Routes<DataCenterRecordRouteParams> = {
  BalanceRecord: route(() => import('./BalanceRecord'), { path: 'dataCenter/balance', options: flat('收支流水') }),
  DataCenterInvoiceDetail: route(() => import('./DataCenterInvoiceDetail'), {
    path: 'dataCenter/invoice',
    options: { title: '发票详情' },
  }),
  DataCenterInvoiceList: route(() => import('./DataCenterInvoiceList'), {
    path: 'dataCenter/invoices',
    options: flat('发票清单'),
  }),
  DataCenterMaterialException: route(() => import('./DataCenterMaterialException'), {
    path: 'dataCenter/materialExceptions',
    options: flat('材料清单'),
  }),
  DataCenterOutputRecord: route(() => import('./DataCenterOutputRecord'), {
    path: 'dataCenter/output',
    options: flat('产值记录'),
  }),
  DataCenterSupplierDetail: route(() => import('./DataCenterSupplierDetail'), {
    path: 'dataCenter/supplier',
    options: { title: '供应商详情' },
  }),
};
