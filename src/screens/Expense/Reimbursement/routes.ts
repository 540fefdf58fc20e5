import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { InvoiceRow, PurchaseDocument } from '~/services/Expense/reimbursement';
import { lightOptions } from '~/theme/headers';
import type { ReimburseDetailRow } from './shared/reimbursements';

interface PickerParams<Row> {
  /** Gets what was chosen. */
  callBack?: (rows: Row[]) => void;
  /** None for what belongs to the company as a whole. */
  projectId?: string;
  /** Chosen at first. */
  initValue?: readonly Row[] | null;
  /** Only shows these, without a choice. */
  detailList?: readonly Row[] | null;
}

export interface ReimbursementRouteParams {
  SelectCashUse: Omit<PickerParams<ReimburseDetailRow>, 'detailList'>;
  SelectInvoice: PickerParams<InvoiceRow> & {
    /** 2 for the invoices of a project, otherwise those of the company. */
    projectOrCompany?: number;
  };
  SelectPiecemeal: PickerParams<PurchaseDocument>;
}

export const reimbursementRoutes: Routes<ReimbursementRouteParams> = {
  SelectCashUse: route(() => import('./SelectCashUse'), { options: lightOptions('选择现金使用登记') }),
  SelectInvoice: route(() => import('./SelectInvoice'), { options: lightOptions('选择发票') }),
  SelectPiecemeal: route(() => import('./SelectPiecemeal'), { options: lightOptions('添加单据') }),
};
