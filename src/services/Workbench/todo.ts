import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';
import type { TodoRecord } from './home';

export const getMyWaitingTaskList = (query: PageQuery) =>
  post<PageResult<TodoRecord> | null>('/message/push/todo/list/v1', query);
export const getMyFinishTaskList = getMyWaitingTaskList;
