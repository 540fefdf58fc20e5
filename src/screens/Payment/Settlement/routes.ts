import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type {
  ApprovalSettlementSheet,
  SettlementContractLine,
  SettlementListQuery,
} from '~/services/Payment/settlement';
import { darkOptions, lightOptions } from '~/theme/headers';

/** The lists behind the figures of a labour or subcontract settlement. */
export type ReceiptKind = 'laborWage' | 'pointWorker' | 'rewardFine' | 'behalfPay';

export interface SettlementRouteParams {
  SettlementContractDetail: { multiContract?: readonly SettlementContractLine[] | null };
  SettlementDetail: { id: string };
  SettlementMachineSummary: { data: ApprovalSettlementSheet };
  /** Without a project, the current one. */
  SettlementManage: { projectId?: string };
  SettlementReceipts: { initData?: readonly object[] | null; type: ReceiptKind };
  SettlementReceiveSummary: { data: ApprovalSettlementSheet };
  SettlementSearch: { projectId?: string };
  StatementApprovalDetail: SettlementListQuery;
}

const options = lightOptions('结算单', {}, true);

export const settlementRoutes: Routes<SettlementRouteParams> = {
  SettlementContractDetail: route(() => import('./manage/SettlementContractDetail'), {
    options: darkOptions('结算单合同详情'),
  }),
  SettlementDetail: route(() => import('./manage/SettlementDetail'), { options: darkOptions('结算单详情') }),
  SettlementMachineSummary: route(() => import('./SettlementMachineSummary'), { options }),
  SettlementManage: route(() => import('./manage/SettlementManage'), {
    path: 'payment/settlements',
    options: darkOptions('结算管理'),
  }),
  SettlementReceipts: route(() => import('./SettlementReceipts'), { options: darkOptions('已选择结算单') }),
  SettlementReceiveSummary: route(() => import('./SettlementReceiveSummary'), { options }),
  SettlementSearch: route(() => import('./manage/SettlementSearch'), { options: { headerShown: false } }),
  StatementApprovalDetail: route(() => import('./StatementApprovalDetail'), { options }),
};
