import type { PaymentPlanRouteParams, PlanSearchRouteParams } from '~/screens/Payment/Plan/routes';
import { handBack, type Samples } from '../types';

const plan = { planId: 'plan1', pageName: '本月排款计划', isEditable: 1 };

export const paymentPlan: Samples<PaymentPlanRouteParams & PlanSearchRouteParams> = {
  PaymentPlanList: undefined,
  PaymentPlanDetail: [
    { ...plan, isApproval: 1, onRefresh: handBack },
    { ...plan, planId: 'plan20' },
    { planId: 'plan3', pageName: '被拒绝的排款计划', isAgain: 1 },
  ],
  PaymentPlanDetailSearch: plan,
  PaymentPlanFundsDetail: { planId: 'plan1' },
  PaymentPlanItemDetail: [
    { itemId: 'plan1-s1', pageName: plan.pageName, isEditable: 1 },
    { itemId: 'plan2-s24', pageName: '排款详情', isEditable: false },
  ],
  PaymentPlanResult: undefined,
  PaymentConditionDetail: { paymentCondition: '<p>每月25日对账，次月15日前支付<b>80%</b>。</p>' },
  SearchPaymentPlanList: {
    ...plan,
    remote: true,
    searchKey: 'supplierName',
    placeholder: '请输入供应商名称',
    cacheKey: 'PaymentPlanDetailCacheKey',
  },
};
