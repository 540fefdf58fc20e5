import { get, post } from '~/utils/ApiClient';

/** An unfinished form, kept by the kind of form and the project. */
export interface DraftBoxEntry {
  id: string;
  formInfo: Record<string, unknown>;
  gmtModified?: string | null;
  gmtCreated?: string | null;
}

export interface DraftKey {
  type?: string;
  projectId?: string;
}

// Drafts are kept behind the person's back, so their failures aren't told.
const options = { isSilent: true };

export const getDraftBoxList = (key: DraftKey) =>
  post<DraftBoxEntry[] | null>('/office/draftBox/list/v1', key, options);

/** Answers the draft's id; without one in the request it is a new draft. */
export const editDraftBox = (draft: DraftKey & Pick<DraftBoxEntry, 'formInfo'> & { id?: string }) =>
  post<string>('/office/draftBox/add/v1', draft, options);

export const delDraftBox = (id: string) => get('/office/draftBox/del/v1', { id }, options);
