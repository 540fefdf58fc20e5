import type { SettlementRouteParams } from '../../src/screens/Settlement/routes';
import { machineSheet, pointWork, receiptSheet, rewardFine, wageSheet } from '../service/data/approvalRecords';
import type { Samples } from './types';

export const settlement: Samples<SettlementRouteParams> = {
  SettlementMachineSummary: { data: machineSheet },
  SettlementReceipts: [
    { type: 'pointWorker', initData: [pointWork] },
    { type: 'laborWage', initData: [wageSheet] },
    { type: 'rewardFine', initData: [rewardFine] },
    { type: 'behalfPay' },
  ],
  SettlementReceiveSummary: { data: receiptSheet },
  StatementApprovalDetail: { settlementIds: ['st0'], projectId: 'p1' },
};
