import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';

/** Explains a function, in words and with a video. */
export interface HelpEntry {
  id: string;
  name?: string | null;
  introduction?: string | null;
  /** The cover of the video. */
  videoFrame?: string | null;
  video?: { url?: string; title?: string } | null;
}

export const getHelperList = (params: PageQuery) =>
  post<PageResult<HelpEntry> | null>('/auth/back/helper/page', params);
