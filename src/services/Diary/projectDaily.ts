import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';

type Count = number | string | null;

/** A project's business of a day: what came that day, and what there is in all. */
export interface ProjectDailyReport {
  id: string;
  gmtCreated?: string | null;
  receiptCount?: Count;
  receiptTotal?: Count;
  reconciliationCount?: Count;
  reconciliationTotal?: Count;
  paymentCount?: Count;
  paymentTotal?: Count;
  procurementCount?: Count;
  procurementTotal?: Count;
  contractCount?: Count;
  contractTotal?: Count;
  /** Safety problems that were put right. */
  securityCount?: Count;
  securityTotal?: Count;
}

export const dailyNewSpaperlList = (query: PageQuery) =>
  post<PageResult<ProjectDailyReport>>('/office/project/daily/page', query);
