import type { SettlementRouteParams } from '../../src/screens/Settlement/routes';
import type { Samples } from './types';

export const settlement: Samples<SettlementRouteParams> = {
  SettlementReceipts: { type: 'laborWage', initData: [{ month: '2026-11-01', settlementWages: 86400 }] },
};
