import type { PaymentRouteParams } from '~/screens/Payment/Records/routes';
import type { Samples } from '../types';

export const payment: Samples<PaymentRouteParams> = {
  PaymentDetail: [
    { id: 'pay5', source: '2' },
    { id: 'paid1', source: 1, projectName: '滨江花园三期' },
  ],
  PaymentRequestDetails: { id: 'batch1' },
  PaymentShowList: undefined,
  PaymentShowListSearch: undefined,
};
