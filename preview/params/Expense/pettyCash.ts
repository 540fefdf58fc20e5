import type { PettyCashRouteParams } from '~/screens/Expense/PettyCash/routes';
import { handBack, type Samples } from '../types';

export const pettyCash: Samples<PettyCashRouteParams> = {
  StandbyFundsApply: undefined,
  StandbyFundsResult: { id: 'wf-reserve' },
  CashSignInList: undefined,
  CashSingInCreate: [{ onRefresh: handBack }, { id: 'cu1' }],
  CashSingInDetail: { id: 'cu1', onRefresh: handBack },
};
