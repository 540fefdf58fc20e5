import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MaterialRow } from '~/services/Material/material';
import { lightOptions } from '~/theme/headers';

interface OrderCallbacks {
  /** After the order has changed. */
  onRefresh?: () => unknown;
  /** When the person goes back from the order to the comparison of quotes. */
  enquiryVisible?: () => unknown;
}

/** How a plan hands some of its materials to the form that buys them. */
export interface FromPlanParams {
  planId?: string;
  planName?: string;
  /** By when the plan needs its materials on site. */
  arrivalDate?: string;
  list?: readonly MaterialRow[];
  /** "waitList" keeps other plans out of the material picker. */
  launchType?: string;
  /** Of a new document; else the current one. */
  projectId?: string;
  projectName?: string;
  onRefresh?: () => unknown;
}

export interface ProcCreateParams extends OrderCallbacks, FromPlanParams {
  /** The order to edit. */
  orderId?: string;
  /** The appointed quote to start from. */
  appointId?: string;
}

export interface PurchaseOrderRouteParams {
  ProcCreate: ProcCreateParams;
  ProcDetail: OrderCallbacks & {
    orderId: string;
    /** Until the order has loaded. */
    title?: string;
    /** Comes with a re-initiation; the order is loaded all the same. */
    initData?: object;
  };
  ProcList: undefined;
}

export const purchaseOrderRoutes: Routes<PurchaseOrderRouteParams> = {
  ProcCreate: route(() => import('./ProcCreate'), { options: lightOptions('新建采购单') }),
  ProcDetail: route(() => import('./ProcDetail'), {
    options: (props) => lightOptions(props.route.params.title || '采购单')(props),
  }),
  ProcList: route(() => import('./ProcList'), { path: 'procurement/purchaseOrders', options: lightOptions('采购单') }),
};
