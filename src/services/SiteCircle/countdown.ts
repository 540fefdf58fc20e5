import type { PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** A dated piece of work that somebody is to do. */
export interface CountdownItem {
  id: string;
  content?: string | null;
  projectName?: string | null;
  detail?: string | null;
  /** Days left, as the service counts them; below 0 it is late. */
  days?: number | null;
  expiryDate?: string | null;
  /** 1 once it is done. */
  status?: number | null;
  dealDate?: string | null;
  /** What a tap opens: 1 its own detail, 2 the linked record. */
  contentType?: number | null;
  /** The link to the record in which it is done. */
  scheme?: string | null;
  rectifierName?: string | null;
  photos?: readonly string[] | null;
}

export interface CountdownUserTotals {
  unprocessedTimeOtNum?: number | null;
  unprocessedNoTimeOtNum?: number | null;
  handledNum?: number | null;
}

export interface CountdownCalendarDay {
  date: string;
  count?: number | null;
}

/** 2 overdue, 0 not yet, 1 done. */
export type CountdownCategory = 0 | 1 | 2;

export interface CountdownCategoryTotal {
  category: CountdownCategory;
  total?: number | null;
}

/** Somebody of the team, with his countdowns of one category. */
export interface CountdownTeamPerson {
  projectId?: string;
  rectifierId: string;
  category: CountdownCategory;
  avatar?: string | null;
  rectifierName?: string | null;
  positionName?: readonly string[] | null;
  total?: number | null;
}

export interface PermittedProject {
  id: string;
  name?: string | null;
}

type Page<Row> = PageResult<Row> | null;

export const getProjectList = (params: { companyId?: string }) =>
  get<readonly PermittedProject[] | null>('/organization/app/project/listByCompany/v1', params);

export const getCountdownList = (query: object) => post<Page<CountdownItem>>('/workflow/countdownDay/page/v1', query);
export const getCountdownCountByUser = () =>
  get<CountdownUserTotals | null>('/workflow/countdownDay/getCountByUser/v1');
export const getCountdownCalendar = (months: readonly string[]) =>
  post<readonly CountdownCalendarDay[] | null>('/workflow/countdownDay/calendar/v1', { months });
export const getCountdownListByOneDay = (date: string) =>
  post<readonly CountdownItem[] | null>('/workflow/countdownDay/listByOneDay/v1', { date });
export const getCountdownDetails = (id: string) => get<CountdownItem | null>('/workflow/countdownDay/get/v1', { id });
export const getCountdownDayTeamTotal = (params: { projectId?: string }) =>
  post<readonly CountdownCategoryTotal[] | null>('/workflow/countdownDay/team/category/total/v1', params);
export const getCountdownDayTotal = (query: object) =>
  post<Page<CountdownTeamPerson>>('/workflow/countdownDay/team/page/total/v1', query);
export const getCountdownDayPage = (query: object) =>
  post<Page<CountdownItem>>('/workflow/countdownDay/team/page/v1', query);
