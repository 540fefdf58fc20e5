import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export interface TodoRecord {
  id?: string | number | null;
  /** Of the record that it is about. */
  bId?: string | number | null;
  /** True or "true" once somebody has urged it. */
  urge?: boolean | string | null;
  urgeTime?: string | null;
  itemContent?: { key?: string | null; value?: string | number | null }[] | null;
  /** "1" changed, "2" closed. */
  extStatus?: string | null;
  complete?: boolean | null;
  todoId?: string | null;
  name?: string | null;
  title?: string | null;
  gmtCreate?: string | null;
  type?: string | null;
  /** Has a deadline, `endTime`. */
  timer?: boolean | null;
  endTime?: string | null;
  scheme?: string | null;
}

export type TodoPage = PageResult<TodoRecord>;

export interface HomeSummary {
  rectificationCount?: number | null;
  partake?: number | null;
}

export interface TodoUser {
  userId: string;
  avatar?: string | null;
  orgName?: string | null;
  /** Open to-dos. */
  count?: number | null;
}

export interface TodoConfig {
  users?: readonly TodoUser[] | null;
  /** Whether reminders are sent at a set time. */
  timingPush?: boolean | null;
}

export const getHomeSummary = () => get<HomeSummary>('/auth/home/summary');
export const getHomeCountDay = (params?: object) => post<TodoPage | null>('/message/push/todo/list/v1', params);
export { getHomeCountDay as getMyFinishTaskList, getHomeCountDay as getMyWaitingTaskList };
export const getTodoForUser = (params: PageQuery) =>
  post<PageResult<TodoRecord> | null>('/message/push/todo/forUser', params);
export const getTodoUrge = (params?: object) => post<object | null>('/message/push/todo/urge', params);

export const getUnFinishTodoConfig = (params?: { size?: number }) =>
  get<TodoConfig | null>('/message/todo/getConfig', params);
export const todoSetTimerPush = (params: { timingPush: boolean }) => get('/message/todo/setTimerPush', params);
/** Reminds everybody who has open to-dos. */
export const getTodoTakePush = () => get('/message/todo/takePush');
