import { route } from '../../navigation/route';
import type { Routes } from '../../navigation/types';
import type { ApprovalSettlementSheet, SettlementListQuery } from '../../services/settlement';
import { darkOptions, lightOptions } from '../../theme/headers';

/** The lists behind the figures of a labour or subcontract settlement. */
export type ReceiptKind = 'laborWage' | 'pointWorker' | 'rewardFine' | 'behalfPay';

export interface SettlementRouteParams {
  SettlementMachineSummary: { data: ApprovalSettlementSheet };
  SettlementReceipts: { initData?: readonly object[] | null; type: ReceiptKind };
  SettlementReceiveSummary: { data: ApprovalSettlementSheet };
  StatementApprovalDetail: SettlementListQuery;
}

const options = lightOptions('结算单', {}, true);

export const settlementRoutes: Routes<SettlementRouteParams> = {
  SettlementMachineSummary: route(() => import('./SettlementMachineSummary'), { options }),
  SettlementReceipts: route(() => import('./SettlementReceipts'), { options: darkOptions('已选择结算单') }),
  SettlementReceiveSummary: route(() => import('./SettlementReceiveSummary'), { options }),
  StatementApprovalDetail: route(() => import('./StatementApprovalDetail'), { options }),
};
