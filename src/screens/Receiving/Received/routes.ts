import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MaterialRow } from '~/services/Material/material';
import { darkOptions } from '~/theme/headers';

export interface ReceivedMaterialRouteParams {
  /** The material, with how much of it was received in all. Without a project, in the current one. */
  AllMaterialDetail: { record?: MaterialRow; projectId?: string };
  /** One line of a receipt. */
  MaterialAuditRecords: { record?: MaterialRow; id?: string | null };
  /** `onRefresh` is told when the receipt has been deleted. */
  ReceivingOrderDetail: { id: string; onRefresh?: () => unknown };
  ReceivingOrderDetailResult: undefined;
}

export const receivedMaterialRoutes: Routes<ReceivedMaterialRouteParams> = {
  AllMaterialDetail: route(() => import('./AllMaterialDetail'), { options: darkOptions('材料明细') }),
  MaterialAuditRecords: route(() => import('./MaterialAuditRecords'), { options: darkOptions('审核记录') }),
  ReceivingOrderDetail: route(() => import('./ReceivingOrderDetail'), { options: darkOptions('收料记录详情') }),
  ReceivingOrderDetailResult: route(() => import('./ReceivingOrderDetailResult'), { options: { headerShown: false } }),
};
