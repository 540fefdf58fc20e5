import type { PagedListStore } from '~/framework/PagedListStore';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PaymentPlanItem } from '~/services/Payment/paymentPlan';
import { darkOptions, type HeaderProps, lightOptions } from '~/theme/headers';

/** On when it is 1; a link brings it as a text. */
export type PlanFlag = number | string | boolean | null;

export interface PlanParams {
  planId: string;
  pageName?: string;
  isEditable?: PlanFlag;
  isAgain?: PlanFlag;
  isApproval?: PlanFlag;
  /** After every change that the service has accepted. */
  onRefresh?: () => unknown;
}

export interface PaymentPlanRouteParams {
  PaymentPlanList: undefined;
  PaymentPlanDetail: PlanParams;
  PaymentPlanDetailSearch: PlanParams;
  PaymentPlanFundsDetail: { planId: string };
  PaymentPlanItemDetail: Pick<PlanParams, 'pageName' | 'isEditable'> & { itemId: string };
  PaymentPlanResult: undefined;
  /** The text is HTML. */
  PaymentConditionDetail: { paymentCondition?: string | null };
}

export interface PlanSearchRouteParams {
  SearchPaymentPlanList: Partial<Pick<PlanParams, 'planId' | 'pageName' | 'isEditable'>> & {
    placeholder?: string;
    defaultValue?: string;
    /** Searches here; otherwise the text goes to `onSubmit`. */
    remote?: boolean | string;
    onSubmit?: (text: string) => void;
    /** Without one, as from a link, the lines of `planId` are searched. */
    store?: PagedListStore<PaymentPlanItem>;
    initParams?: object;
    searchKey?: string;
    /** Where the device keeps the history. */
    cacheKey?: string;
    rowKey?: string;
    /** The caller's lines: with none there is nothing to edit. */
    data?: readonly unknown[];
  };
}

const noHeader = { options: { headerShown: false } };
const named = (props: HeaderProps<{ pageName?: string }>) =>
  darkOptions(props.route.params.pageName ?? '排款详情')(props);

export const paymentPlanRoutes: Routes<PaymentPlanRouteParams> = {
  PaymentPlanList: route(() => import('./PaymentPlanList'), {
    path: 'payment/plans',
    options: darkOptions('排款计划'),
  }),
  PaymentPlanDetail: route(() => import('./PaymentPlanDetail'), { options: named }),
  PaymentPlanDetailSearch: route(() => import('./PaymentPlanDetailSearch'), noHeader),
  PaymentPlanFundsDetail: route(() => import('./PaymentPlanFundsDetail'), {
    path: 'payment/planFunds',
    options: darkOptions('资金详情'),
  }),
  PaymentPlanItemDetail: route(() => import('./PaymentPlanItemDetail'), { options: named }),
  PaymentPlanResult: route(() => import('./PaymentPlanResult'), noHeader),
  PaymentConditionDetail: route(() => import('./PaymentConditionDetail'), {
    options: lightOptions('付款条件详情', { headerStyle: { backgroundColor: '#E9EBED' } }),
  }),
};

export const planSearchRoutes: Routes<PlanSearchRouteParams> = {
  SearchPaymentPlanList: route(() => import('./SearchPaymentPlanList')),
};
