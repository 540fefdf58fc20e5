import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PaymentRecord } from '~/services/Payment/payment';
import { darkOptions } from '~/theme/headers';

export interface PaymentRouteParams {
  /** For the payments of a request, `id` is that request's number. */
  PaymentDetail: Pick<PaymentRecord, 'id' | 'source'> & { projectName?: string };
  /** A batch of requests, by its `applyUuid`. */
  PaymentRequestDetails: { id: string };
  PaymentShowList: undefined;
  PaymentShowListSearch: undefined;
}

export const paymentRoutes: Routes<PaymentRouteParams> = {
  PaymentDetail: route(() => import('./PaymentDetail'), { options: darkOptions('付款详情') }),
  PaymentRequestDetails: route(() => import('./PaymentRequestDetails'), { options: darkOptions('付款申请详情') }),
  PaymentShowList: route(() => import('./PaymentShowList'), {
    path: 'payment/records',
    options: darkOptions('付款记录'),
  }),
  PaymentShowListSearch: route(() => import('./PaymentShowListSearch'), { options: { headerShown: false } }),
};
