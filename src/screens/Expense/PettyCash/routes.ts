import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface PettyCashRouteParams {
  StandbyFundsApply: undefined;
  StandbyFundsResult: {
    /** Of the approval that was started. */
    id?: string;
  };
  CashSignInList: undefined;
  CashSingInCreate: {
    /** The registration to edit. */
    id?: string;
    onRefresh?: () => unknown;
  };
  CashSingInDetail: { id: string; onRefresh?: () => unknown };
}

export const pettyCashRoutes: Routes<PettyCashRouteParams> = {
  StandbyFundsApply: route(() => import('./StandbyFundsApply'), {
    path: 'pettyCash/apply',
    options: lightOptions('备用金申请'),
  }),
  StandbyFundsResult: route(() => import('./StandbyFundsResult'), { options: { headerShown: false } }),
  CashSignInList: route(() => import('./CashSignInList'), {
    path: 'pettyCash/cashUses',
    options: lightOptions('现金使用登记列表'),
  }),
  CashSingInCreate: route(() => import('./CashSingInCreate'), { options: lightOptions('现金使用登记') }),
  CashSingInDetail: route(() => import('./CashSingInDetail'), { options: lightOptions('现金使用登记详情') }),
};
