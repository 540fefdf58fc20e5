import { get } from '../utils/ApiClient';

export interface TodoUser {
  userId: string;
  avatar?: string;
  orgName?: string;
  /** Open to-dos. */
  count?: number;
}

export const getUnFinishTodoConfig = (params?: object) =>
  get<{ users?: TodoUser[] } | null>('/message/todo/getConfig', params);
