import type { ReceiveSheetRouteParams } from '~/screens/Receiving/Sheet/routes';
import type { Samples } from '../types';

export const receiveSheet: Samples<ReceiveSheetRouteParams> = {
  ReceiptRecordList: {},
  ReceiveMaterial: [
    {},
    { fromType: 'waitingReceive', detailId: 'doc2-3' },
    { fromType: 'alreadyReceive', detailId: 'receipt3' },
    { fromType: 'alreadyReceive', detailId: 'receipt1' },
    { fromType: 'detail', detailId: 'ro3' },
  ],
  WaitingReceiveList: {},
};
