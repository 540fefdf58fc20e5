import type { SettlementRouteParams } from '~/screens/Payment/Settlement/routes';
import {
  machineSheet,
  pointWork,
  receiptSheet,
  reconciliation,
  rewardFine,
  wageSheet,
} from '../../service/data/approvalRecords';
import type { Samples } from '../types';

export const settlement: Samples<SettlementRouteParams> = {
  SettlementContractDetail: {
    multiContract: reconciliation.contracts.map((one) => ({ ...one, settlementAmount: one.totalPrice })),
  },
  SettlementDetail: [{ id: 'ct4-st1' }, { id: 'st-cable' }],
  SettlementMachineSummary: { data: machineSheet },
  SettlementManage: {},
  SettlementReceipts: [
    { type: 'pointWorker', initData: [pointWork] },
    { type: 'laborWage', initData: [wageSheet] },
    { type: 'rewardFine', initData: [rewardFine] },
    { type: 'behalfPay' },
  ],
  SettlementReceiveSummary: { data: receiptSheet },
  SettlementSearch: {},
  StatementApprovalDetail: { settlementIds: ['st0'], projectId: 'p1' },
};
