import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface MaterialReceiveRouteParams {
  /** Receives the order `orderId`, edits the receipt `receiptOrderId`, or starts empty. */
  MaterialReceiveCreate: { orderId?: string; receiptOrderId?: string; onRefresh?: () => unknown };
  MaterialReceiveDetail: { receiptOrderId: string; title?: string; onRefresh?: () => unknown };
  ReceiveByOrderList: undefined;
  /** Without a project, of the current one. */
  RecevieMaterialRecord: { projectId?: string };
}

export const materialReceiveRoutes: Routes<MaterialReceiveRouteParams> = {
  MaterialReceiveCreate: route(() => import('./MaterialReceiveCreate'), {
    path: 'receiving/create',
    options: (props) => lightOptions(props.route.params.orderId ? '材料收料' : '手动收料')(props),
  }),
  MaterialReceiveDetail: route(() => import('./MaterialReceiveDetail'), {
    options: (props) => lightOptions(props.route.params.title || '收料单')(props),
  }),
  ReceiveByOrderList: route(() => import('./ReceiveByOrderList'), {
    path: 'receiving/byOrder',
    options: lightOptions('按单收料'),
  }),
  RecevieMaterialRecord: route(() => import('./MaterialReceiveRecords'), {
    path: 'receiving/materialRecords',
    options: lightOptions('收料记录'),
  }),
};
