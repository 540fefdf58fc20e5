import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PurchasePlan } from '~/services/Procurement/purchasePlan';
import { type HeaderProps, lightOptions } from '~/theme/headers';

interface PlanDetailParams {
  orderId: string;
  /** After the plan has changed. */
  onRefresh?: () => unknown;
  /** Until the plan has loaded. */
  title?: string;
}

export interface PurchasePlanRouteParams {
  ProcurementPlanApproval: { initData?: PurchasePlan; onRefresh?: () => unknown; title?: string };
  /** With `orderId` it edits that plan. */
  ProcurementPlanCreate: { orderId?: string; onRefresh?: () => unknown };
  ProcurementPlanDetail: PlanDetailParams;
  ProcurementPlanList: undefined;
  ProcWaitDetail: PlanDetailParams;
  ProcWaitList: undefined;
}

const titled = (fallback: string) => (props: HeaderProps<{ title?: string }>) =>
  lightOptions(props.route.params.title || fallback)(props);

const detail = () => import('./ProcurementPlanDetail');

export const purchasePlanRoutes: Routes<PurchasePlanRouteParams> = {
  ProcurementPlanApproval: route(() => import('./ProcurementPlanApproval'), { options: titled('采购单') }),
  ProcurementPlanCreate: route(() => import('./ProcurementPlanCreate'), { options: lightOptions('新建采购计划单') }),
  ProcurementPlanDetail: route(detail, { options: titled('采购计划单') }),
  ProcurementPlanList: route(() => import('./ProcurementPlanList'), {
    path: 'procurement/plans',
    options: lightOptions('采购计划'),
  }),
  ProcWaitDetail: route(detail, { options: titled('采购计划单') }),
  ProcWaitList: route(() => import('./ProcWaitList'), {
    path: 'procurement/waitingPlans',
    options: lightOptions('待采购列表'),
  }),
};
