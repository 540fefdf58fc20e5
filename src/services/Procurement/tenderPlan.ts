/*
 * Reads tender plans: a POST brings a page of them, and a GET brings one by its `planId`. Both
 * answers use the same type, so fields that belong to one of the two are optional, and either
 * answer may be null.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export interface TenderPlanMaterial {
  materialName?: string | null;
  /**
   * A list, which may be absent, null or empty; a reader can't count on a first entry.
   */
  category?: readonly { categoryName?: string | null }[] | null;
  brand?: string | null;
  specification?: string | null;
  unit?: string | null;
  quantity?: number | null;
}

/** A purchase that is published, bid for and awarded. */
export interface TenderPlan {
  planId: string;
  planName?: string | null;
  gmtCreate?: string | null;
  /** 1 bought by the company, 2 by the project. */
  planWay?: number | null;
  /** Of list rows; the detail has `statusInfo`. */
  status?: number | null;
  statusInfo?: { status?: number | null } | null;
  firstCategoryName?: string | null;
  supplier?: { supplierName?: string | null } | null;
  projects?: readonly { name?: string | null }[] | null;
  publisher?: { username?: string | null; position?: string | null } | null;
  /**
   * Two levels may be null here, the listing and its `materials`, and both need a check before the
   * rows are read.
   */
  materialListing?: { materials?: readonly TenderPlanMaterial[] | null } | null;
}

export const getPurchaseRecords = (query: PageQuery) =>
  post<PageResult<TenderPlan> | null>('/procurement/app/plan/page/v1', query);
export const getPurchaseDetails = (params: { planId: string }) =>
  get<TenderPlan | null>('/procurement/app/plan/get/v1', params);
