import type { SafetyPlanRouteParams } from '~/screens/Safety/Plan/routes';
import { plans } from '../../service/data/safetyChecks';
import { handBack, type Samples } from '../types';

const { name = '', items } = plans.find('plan-1');

export const safetyPlan: Samples<SafetyPlanRouteParams> = {
  CheckItem: [
    { items: items ?? [], callbackCheckItem: handBack },
    { items: [], callbackCheckItem: handBack },
  ],
  CheckItemSearch: { callbackSearchCheckItem: handBack },
  CheckItemsDetail: { item: items?.[1] ?? {}, callbackCheckItemDetail: handBack },
  CustomCheckItem: { callbackCustomCheckItem: handBack },
  NewPlan: { callbackRefresh: handBack },
  PlanDetail: [
    { id: 'plan-1', title: name ?? '', callbackRefresh: handBack },
    { id: 'plan-2', title: '冬季施工消防专项检查计划（含宿舍区）' },
  ],
  SafetyPlanList: undefined,
};
