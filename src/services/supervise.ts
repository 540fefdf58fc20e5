import { get } from '~/utils/ApiClient';

export interface TodoUser {
  userId: string;
  avatar?: string | null;
  orgName?: string | null;
  /** Open to-dos. */
  count?: number | null;
}

export const getUnFinishTodoConfig = (params?: object) =>
  get<{ users?: TodoUser[] } | null>('/message/todo/getConfig', params);
