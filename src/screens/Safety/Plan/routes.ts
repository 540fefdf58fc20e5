import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { SafetyCheckItem } from '~/services/Safety/safety';
import { lightOptions } from '~/theme/headers';

type Items = readonly SafetyCheckItem[];

export interface SafetyPlanRouteParams {
  /** Hands back the plan's items as they are to be from now on. */
  CheckItem: { items: Items; callbackCheckItem?: (items: Items) => void };
  /** Hands back the templates that were found and ticked. */
  CheckItemSearch: { callbackSearchCheckItem?: (templates: Items) => void };
  /** Hands back the edited item, or null to take it out. */
  CheckItemsDetail: { item: SafetyCheckItem; callbackCheckItemDetail?: (item: SafetyCheckItem | null) => void };
  CustomCheckItem: { callbackCustomCheckItem?: (item: SafetyCheckItem) => void };
  /** Both call back once the plan is saved. */
  NewPlan: { callbackRefresh?: () => unknown };
  PlanDetail: { id: string; title?: string; callbackRefresh?: () => unknown };
  SafetyPlanList: undefined;
}

export const safetyPlanRoutes: Routes<SafetyPlanRouteParams> = {
  CheckItem: route(() => import('./CheckItem'), { options: lightOptions('检查项') }),
  CheckItemSearch: route(() => import('./CheckItemSearch'), { options: { headerShown: false } }),
  CheckItemsDetail: route(() => import('./CheckItemsDetail'), {
    options: (props) => lightOptions(`${props.route.params.item?.name ?? ''}项详情`)(props),
  }),
  CustomCheckItem: route(() => import('./CustomCheckItem'), { options: lightOptions('自定义检查项') }),
  NewPlan: route(() => import('./NewPlan'), { options: lightOptions('新建计划') }),
  PlanDetail: route(() => import('./PlanDetail'), {
    options: (props) => lightOptions(props.route.params.title || '安全计划')(props),
  }),
  SafetyPlanList: route(() => import('./SafetyPlanList'), { path: 'safety/plans', options: lightOptions('安全计划') }),
};
