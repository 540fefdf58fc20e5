import type { PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** A note of the person's own, with what reminds of it. */
export interface NotepadEntry {
  id: string;
  localContent?: string | null;
  localPhotos?: readonly (UploadedFile | string)[] | null;
  /** Puts the note among the to-dos of that day. */
  completeDate?: string | null;
  /** 1 while the reminder is on; the other members then say when. */
  remindStatus?: number | null;
  cycle?: number | null;
  cycleValue?: number | null;
  remindDate?: string | null;
  remindTime?: string | null;
  recordTime?: string | null;
  share?: unknown;
  /** 1 once it is finished. */
  status?: number | null;
}

export const getNotepadPage = (query: object) =>
  post<PageResult<NotepadEntry> | null>('/workflow/notepad/page/v1', query);
export const addNotepad = (note: Omit<NotepadEntry, 'id'>) => post<string | null>('/workflow/notepad/add/v1', note);
export const updateNotepad = (note: NotepadEntry) => post('/workflow/notepad/update/v1', note);
export const getNotepadDetail = (id: string) => get<NotepadEntry | null>('/workflow/notepad/detail/v1', { id });
export const deleteNotepad = (id: string) => get('/workflow/notepad/delete/v1', { id });
export const finishNotepad = (id: string) => get('/workflow/notepad/finish/v1', { id });
export const shareNotepad = (body: object) => post('/workflow/notepad/share/v1', body);
