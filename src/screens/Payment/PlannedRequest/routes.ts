import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { ApprovalInstance } from '~/services/Approval/approval';
import type { SettlementShare, WageSettlementSheet } from '~/services/Payment/paymentRequest';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface SheetSelection<Sheet> {
  /** Those chosen so far. */
  initData?: readonly Sheet[] | null;
  projectId?: string;
  supplierId?: string;
  contractId?: string;
  /** Gets nothing when none is to stay chosen. */
  callBack?: (sheets?: readonly Sheet[]) => void;
}

export interface RequestPayment {
  creator?: string | null;
  gmtCreate?: string | null;
  payAmount?: number | string | null;
  /** Vouchers. */
  paymentFile?: readonly (string | { url: string })[] | null;
  remark?: string | null;
}

/** The first version of payment requests. */
export interface PaymentRequestRouteParams {
  PaymentRequestSelectList: undefined;
  PaymentRequestSelectListSearch: undefined;
  PaymentRequestCreate: {
    /** The approval of a request that is to be made again. */
    approveData?: ApprovalInstance;
    /** Whose contracts are looked up, in place of the current project's. */
    projectId?: string;
    /** The line of the month's plan that is to be paid. */
    id?: string;
    supplierId?: string | null;
    supplierName?: string | null;
    planAmount?: number | string | null;
  };
  PaymentRequestResult: { id: string };
  PaymentRequestShowList: undefined;
  PaymentRequestShowListSearch: undefined;
  PaymentRequestDetail: { id: string };
  /** A link brings the list as JSON. */
  PaymentRequestPayList: { paymentList?: readonly RequestPayment[] | string | null };
  StatementSelect: SheetSelection<SettlementShare>;
  StatementDetail: { initData?: readonly SettlementShare[] | null };
  StatementSalarySelect: SheetSelection<WageSettlementSheet>;
  StatementSalaryDetail: { initData?: readonly WageSettlementSheet[] | null };
  LaborWageSettlement: { id: string };
}

const noHeader = { options: { headerShown: false } };

export const paymentRequestRoutes: Routes<PaymentRequestRouteParams> = {
  PaymentRequestSelectList: route(() => import('./lists/PaymentRequestSelectList'), {
    path: 'payment/plannedSuppliers',
    options: darkOptions('发起付款申请'),
  }),
  PaymentRequestSelectListSearch: route(() => import('./lists/PaymentRequestSelectListSearch'), noHeader),
  PaymentRequestCreate: route(() => import('./form/PaymentRequestCreate'), { options: lightOptions('发起付款申请') }),
  PaymentRequestResult: route(() => import('./PaymentRequestResult'), noHeader),
  PaymentRequestShowList: route(() => import('./lists/PaymentRequestShowList'), {
    path: 'payment/plannedRequests',
    options: darkOptions('付款申请列表'),
  }),
  PaymentRequestShowListSearch: route(() => import('./lists/PaymentRequestShowListSearch'), noHeader),
  PaymentRequestDetail: route(() => import('./PaymentRequestDetail'), { options: lightOptions('付款申请详情') }),
  // No link path: it shows whatever its link says was paid.
  PaymentRequestPayList: route(() => import('./PaymentRequestPayList'), {
    options: lightOptions('付款申请详情', { headerStyle: { backgroundColor: '#E9EBED' } }),
  }),
  StatementSelect: route(() => import('./sheets/StatementSelect'), { options: lightOptions('请选择结算单') }),
  StatementDetail: route(() => import('./sheets/StatementDetail'), { options: darkOptions('已选择结算单') }),
  StatementSalarySelect: route(() => import('./sheets/StatementSalarySelect'), {
    options: lightOptions('请选择工资结算单'),
  }),
  StatementSalaryDetail: route(() => import('./sheets/StatementSalaryDetail'), { options: lightOptions('结算单') }),
  LaborWageSettlement: route(() => import('./sheets/LaborWageSettlement'), { options: lightOptions('工资结算单详情') }),
};
