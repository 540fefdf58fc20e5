import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type {
  LinkedInvoice,
  LinkedPurchase,
  LinkedSettlement,
  PayChoice,
  PayRequest,
  PayScope,
} from '~/services/Payment/payRequest';
import { lightOptions } from '~/theme/headers';

export interface PayRequestCreateParams {
  type: number;
  /** The saved request to change. */
  id?: string;
  /** The purchase order to pay. */
  orderId?: string;
  /** Of a new request; else the current one. */
  projectId?: string;
  projectName?: string;
  /** After a saved request has been changed. */
  onRefresh?: () => unknown;
}

export interface LinkedParams<Row> {
  initData?: readonly Row[] | null;
}

export interface LinkParams<Row> extends LinkedParams<Row>, PayScope {
  /** Gets nothing when nothing is chosen. */
  callBack?: (rows?: Row[]) => void;
}

export interface ChoiceParams {
  initData?: PayChoice | null;
  projectId?: string;
  callBack?: (choice: PayChoice) => unknown;
}

export interface PayRequestRouteParams {
  InvoicePaySelect: LinkParams<LinkedInvoice>;
  InvoicePaySelectDetail: LinkedParams<LinkedInvoice>;
  PayRequestCreate: PayRequestCreateParams;
  PayRequestDetail: { id: string; onRefresh?: () => unknown };
  PayRequestDetailApproval: { data: PayRequest; id: string; onRefresh?: () => unknown };
  PayRequestList: undefined;
  PayRequestTypeSelect: undefined;
  ProcPaySelect: LinkParams<LinkedPurchase>;
  ProcPaySelectDetail: LinkedParams<LinkedPurchase>;
  StatementPaySelect: LinkParams<LinkedSettlement> & { editable?: boolean };
  StatementPaySelectDetail: LinkedParams<LinkedSettlement>;
  SubpackagePaySelect: ChoiceParams;
  TeamPaySelect: ChoiceParams;
}

const titled = (title: string) => ({ options: lightOptions(title, {}, true) });

export const payRequestRoutes: Routes<PayRequestRouteParams> = {
  InvoicePaySelect: route(() => import('./pickers/InvoicePaySelect'), titled('关联发票')),
  InvoicePaySelectDetail: route(() => import('./pickers/InvoicePaySelectDetail'), titled('关联发票')),
  PayRequestCreate: route(() => import('./PayRequestCreate'), titled('付款申请单')),
  PayRequestDetail: route(() => import('./PayRequestDetail'), titled('付款申请单')),
  PayRequestDetailApproval: route(() => import('./PayRequestDetailApproval'), titled('付款申请单')),
  PayRequestList: route(() => import('./PayRequestList'), {
    path: 'payment/index',
    options: lightOptions('付款申请列表'),
  }),
  PayRequestTypeSelect: route(() => import('./PayRequestTypeSelect'), {
    path: 'payment/create',
    ...titled('新建付款申请'),
  }),
  ProcPaySelect: route(() => import('./pickers/ProcPaySelect'), titled('关联采购单')),
  ProcPaySelectDetail: route(() => import('./pickers/ProcPaySelectDetail'), titled('关联采购单')),
  StatementPaySelect: route(() => import('./pickers/StatementPaySelect'), titled('关联结算单')),
  StatementPaySelectDetail: route(() => import('./pickers/StatementPaySelectDetail'), titled('关联结算单')),
  SubpackagePaySelect: route(() => import('./pickers/SubpackagePaySelect'), titled('选择分包工程')),
  TeamPaySelect: route(() => import('./pickers/TeamPaySelect'), titled('选择班组')),
};
