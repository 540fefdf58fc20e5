import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

type Yuan = number | null;

/** What a project means to pay its suppliers in one month. */
export interface PaymentPlan {
  id: string;
  month?: string | null;
  date?: string | null;
  summaryAmount?: Yuan;
  /** Who changed it last, and when. */
  operator?: string | null;
  operateTime?: string | null;
  status?: number | null;
  statusText?: string | null;
  /** 1 while its amounts may be adjusted and it may be finished. */
  isEditable?: number | null;
  /** 1 when it may be planned again. */
  isAgain?: number | null;
  /** 1 when finishing it starts an approval. */
  isApproval?: number | null;
}

export interface PaymentPlanHeader {
  availableAmount?: Yuan;
  /** The sum of its items. */
  accumulatePlanAmount?: Yuan;
  /** The total as stored, which goes back with every change. */
  planSummaryAmount?: Yuan;
}

/** What has been settled and paid to date. */
interface SettlementFigures {
  accumulateSettlementAmount?: Yuan;
  accumulateContractAmount?: Yuan;
  accumulatePaymentAmount?: Yuan;
  settlementBalanceAmount?: Yuan;
}

export interface PaymentPlanFunds extends SettlementFigures {
  availableAmount?: Yuan;
  planSummaryAmount?: Yuan;
  contractUnpaidAmount?: Yuan;
  balance?: Yuan;
}

export interface PlanAmountLog {
  id: string;
  operateTime?: string | null;
  operator?: string | null;
  /** The amount that was set. */
  updateAmount?: Yuan;
}

/** A supplier's line in a plan. */
export interface PaymentPlanItem {
  id: string;
  supplierId?: string | null;
  supplierName?: string | null;
  planAmount?: Yuan;
  /** What is settled as payable and not yet paid. */
  contractBalanceAmount?: Yuan;
  /** 1 when the amount has been changed. */
  isUpdate?: number | null;
  updateList?: readonly PlanAmountLog[] | null;
}

export interface PaymentPlanItemInfo extends SettlementFigures {
  supplierName?: string | null;
  supplierTypeText?: string | null;
  mainProducts?: string | null;
  mainContractName?: string | null;
  mainContractId?: string | null;
  category?: number | null;
  /** HTML. */
  contractPaymentDesc?: string | null;
  isLitigation?: number | null;
  planAmount?: Yuan;
  /** 0.5 for half. */
  paymentRatio?: number | null;
  contractBalanceAmount?: Yuan;
  logList?: readonly PlanAmountLog[] | null;
}

export interface PlanItemChange {
  id: string;
  planAmount: number | string;
  /** The new amount minus the stored one. */
  changeAmount?: number;
}

export interface PlanChange {
  planId: string;
  planSummaryAmount?: Yuan;
  itemList: readonly PlanItemChange[];
}

export interface PlanAddCheck {
  /** 0: no payment cycle is set; 1: plans are made by hand; 2: they make themselves. */
  isAdd?: number | null;
  /** The day on which they do; -1 is the last of the month. */
  deadline?: number | null;
}

export interface PlanAddResult {
  isSuccess?: boolean | string | null;
  tips?: string | null;
}

export interface PlannedSupplier {
  id: string;
  supplierId?: string | null;
  supplierName?: string | null;
  planAmount?: number | string | null;
}

type OfPlan = { planId: string };
type OfProject = { projectId?: string };

export const getPaymentPlanList = (params: PageQuery) =>
  post<PageResult<PaymentPlan> | null>('/contract/app/paymentPlan/page/v1', params);
export const getPaymentPlanDetailList = (params: PageQuery) =>
  post<PageResult<PaymentPlanItem> | null>('/contract/app/paymentPlan/monthly/item/page/v1', params);
export const getPaymentPlanHeaderInfo = (params: OfPlan) =>
  get<PaymentPlanHeader | null>('/contract/app/paymentPlan/get/v1', params);
export const getPaymentPlanFundsInfo = (params: OfPlan) =>
  get<PaymentPlanFunds | null>('/contract/app/paymentPlan/funds/get/v1', params);
export const getPaymentPlanItemDetail = (params: { itemId: string }) =>
  get<PaymentPlanItemInfo | null>('/contract/app/paymentPlan/item/get/v1', params);

export const commitPaymentPlanChange = (change: PlanChange) => post('/contract/app/paymentPlan/edit/v1', change);
export const commitPaymentPlanItemChange = (change: { itemId: string; updateAmount: string }) =>
  post('/contract/app/paymentPlan/item/edit/v1', change);
export const commitPaymentPlanApproval = (params: OfPlan) => post('/contract/app/paymentPlan/process/v1', params);
export const commitPaymentPlanConfirm = (params: OfPlan) => post('/contract/app/paymentPlan/confirm/v1', params);
export const commitAgainApproval = (params: { id: string }) =>
  post<Pick<PaymentPlan, 'isApproval'> | null>('/contract/app/paymentPlan/again/v1', params);

export const getAddPlan = (params: OfProject) => post<PlanAddResult | null>('/contract/app/paymentPlan/add/v1', params);
export const getIsAddPlan = (params: OfProject) =>
  post<PlanAddCheck | null>('/contract/app/paymentPlan/isAdd/v1', params);

/** The lines of this month's plan, from which payment requests are made. */
export const getPaymentRequestSelectList = (query: PageQuery) =>
  post<PageResult<PlannedSupplier> | null>('/contract/app/paymentPlan/item/page/v1', query);
