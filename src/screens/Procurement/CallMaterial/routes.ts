import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MaterialRow } from '~/services/Material/material';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { darkOptions, lightOptions } from '~/theme/headers';

/** The current project unless given. */
export interface OfProject {
  projectId?: string;
  projectName?: string;
}

export interface CallMaterialRouteParams {
  // Call orders of the first version, known by `id`.
  AddCallMaterial: OfProject & {
    /** An order to register again, or with `isEdit` to change. */
    data?: CallOrder;
    isEdit?: boolean;
    /** The materials and the supplier to start with. */
    itemsList?: readonly MaterialRow[];
    supplierId?: string;
    supplierName?: string;
    doRefresh?: () => unknown;
  };
  CallMaterialDetails: OfProject & { id: string; doRefresh?: () => unknown };
  PurchaseRecords: OfProject & { initialPage?: number };

  // Those of the second, known by `orderId`.
  ProcurementCalledCreate: { orderId?: string; onRefresh?: () => unknown };
  ProcurementCalledDetail: { orderId: string; title?: string; status?: number | null; onRefresh?: () => unknown };
  ProcurementCalledList: undefined;
}

export const callMaterialRoutes: Routes<CallMaterialRouteParams> = {
  AddCallMaterial: route(() => import('./AddCallMaterial'), { options: lightOptions('叫料登记') }),
  CallMaterialDetails: route(() => import('./CallMaterialDetails'), { options: darkOptions('叫料详情') }),
  PurchaseRecords: route(() => import('./PurchaseRecords'), {
    path: 'procurement/purchaseRecords',
    options: lightOptions('采购记录'),
  }),
  ProcurementCalledCreate: route(() => import('./ProcurementCalledCreate'), {
    path: 'callMaterial/create',
    options: lightOptions('材料叫料', {}, true),
  }),
  ProcurementCalledDetail: route(() => import('./ProcurementCalledDetail'), {
    options: (props) => lightOptions(props.route.params.title ?? '叫料单', {}, true)(props),
  }),
  ProcurementCalledList: route(() => import('./ProcurementCalledList'), {
    path: 'callMaterial/records',
    options: lightOptions('叫料记录', {}, true),
  }),
};
