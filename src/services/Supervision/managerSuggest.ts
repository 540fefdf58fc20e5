import { get } from '~/utils/ApiClient';

/** Advises a manager to look after a record. */
export interface SuggestionRecord {
  /** Of the record that it is about. */
  bId: string;
  /** "approval", "construction", "payment", "other" or another of the service's. */
  type?: string | null;
  typeDesc?: string | null;
  message?: string | null;
  projectId?: string | null;
}

type AboutRecord = Pick<SuggestionRecord, 'bId' | 'type' | 'projectId'>;

/** That somebody was called about a record, or is to be urged. */
export interface SuggestionUrge extends AboutRecord {
  targetUserId: string;
  whetherCall?: 1;
  whetherUrge?: 1;
}

export const getManagerSuggestList = () => get<readonly SuggestionRecord[] | null>('/office/management/list');
export const getManagerSuggestUrge = (urge: SuggestionUrge) => get<unknown>('/office/management/urge', urge);
export const getManagerSuggestCancle = (ignored: AboutRecord & { whetherUrge: 1 }) =>
  get<unknown>('/office/management/setIgnore', ignored);
