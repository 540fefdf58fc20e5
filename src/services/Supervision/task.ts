import { get, post } from '~/utils/ApiClient';

/** What somebody is to do after an approval has passed. */
export interface AssignedTask {
  projectId?: string;
  /** Of the approval. */
  outId: string;
  /** What is to be done. */
  detailName: string;
  userId: string;
  userName?: string | null;
  userMobile?: string | null;
  /** The approval in a few lines. */
  itemContent?: unknown;
}

export const addTask = (task: AssignedTask) => post<object | null>('/office/urge/approve/add', task);
export const getDetail = (params: object) => get<object | null>('/office/urge/approve/detail', params);
export const submitTaskReply = (reply: object) => post<object | null>('/office/urge/approve/complete', reply);
