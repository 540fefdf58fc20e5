import { get } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

export interface NoticeRecord {
  title?: string | null;
  publishTime?: string | null;
  /** HTML, as its author wrote it. */
  content?: string | null;
  /** Missing once the notice was deleted. */
  state?: string | null;
  attachments?: UploadedFile[] | null;
}

export const getNoticeDetail = (id: string) => get<NoticeRecord | null>('/device/notice/get', { id });
