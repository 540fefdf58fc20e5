import { route } from '../../navigation/route';
import type { Routes } from '../../navigation/types';
import { darkOptions } from '../../theme/headers';

/** The lists behind the figures of a labour or subcontract settlement. */
export type ReceiptKind = 'laborWage' | 'pointWorker' | 'rewardFine' | 'behalfPay';

export interface SettlementRouteParams {
  SettlementReceipts: { initData?: readonly object[] | null; type: ReceiptKind };
}

export const settlementRoutes: Routes<SettlementRouteParams> = {
  SettlementReceipts: route(() => import('./SettlementReceipts'), { options: darkOptions('已选择结算单') }),
};
