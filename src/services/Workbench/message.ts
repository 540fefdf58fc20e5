import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export interface MessageRecord {
  sequenceId: string | number;
  read?: boolean | null;
  message?: {
    gmtCreate?: string | number | null;
    /** Without a `scheme` it can only be handled on a computer. */
    content?: { title?: string | null; scheme?: string | null } | null;
    /** `poster` is the code of the message's type. */
    attributes?: { poster?: string | null } | null;
  } | null;
}

export interface CompanyReadRecord {
  id: string;
  name?: string | null;
  /** Whether there is something to read. */
  hasRead?: boolean | null;
}

export interface ReadStatus {
  unreadMessage?: number | null;
}

export const msgNotificationList = (query: PageQuery) =>
  post<PageResult<MessageRecord> | null>('/message/store/scan/v2', query);
export const makeMsgRead = (params: Pick<MessageRecord, 'sequenceId'>) =>
  get<ReadStatus | null>('/message/store/scan/read', params);
export const getReadStatus = () => get<ReadStatus | null>('/message/store/readStatus', undefined, { isSilent: true });
export const getReadAll = () => get<object | null>('/message/store/readAll');
export const getAllUnReadMessage = () => get<number | null>('/message/store/getAllUnReadMessage');
export const allCompany = () => get<CompanyReadRecord[] | null>('/api/common/message/allCompanyRead');
