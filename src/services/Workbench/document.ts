/*
 * Types and calls for received and sent documents, which share one record type. Lists, creation
 * and document types have a call for each kind, while details and comments go through one call for
 * both, so the caller must remember the kind where it matters.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

export interface DocReader {
  orgName?: string | null;
  avatar?: string | null;
}

/**
 * The inherited `orgName` and `avatar` are those of whoever wrote the comment.
 */
export interface DocComment extends DocReader {
  message?: string | null;
  time?: string | number | null;
}

/** A received or a sent document. */
export interface DocRecord {
  id: string;
  theme?: string | null;
  number?: string | null;
  sender?: string | null;
  receiver?: string | null;
  type?: string | null;
  time?: string | null;
  creator?: string | null;
  content?: string | null;
  accessories?: UploadedFile[] | null;
  receipt?: UploadedFile[] | null;
  /** 1 the people of `circulatePerson`, 2 everybody. */
  circulatePersonSelected?: number | null;
  circulatePerson?: DocReader[] | null;
  /** 1 when one may see who has read it. */
  readOrNot?: number | null;
  readPerson?: DocReader[] | null;
  unreadPerson?: DocReader[] | null;
  comment?: DocComment[] | null;
}

/**
 * Built by leaving fields out, so a field added to `DocRecord` becomes part of this body too
 * unless it is named here. The remaining fields are optional, so even `{}` compiles and required
 * input must be checked beforehand.
 */
export type DocAddBody = Omit<DocRecord, 'id' | 'creator' | 'readPerson' | 'unreadPerson' | 'comment'>;

export const getReceiveList = (query: PageQuery) =>
  post<PageResult<DocRecord> | null>('/device/receiveDoc/page/v1', query);
export const getSendDocList = (query: PageQuery) =>
  post<PageResult<DocRecord> | null>('/device/sendDoc/page/v1', query);
/** Serves both kinds, as `postComment` does. */
export const getReceiveDetails = (params: { id: string }) => get<DocRecord | null>('/device/sendDoc/get/v1', params);
export const postComment = (body: { id: string; message: string }) => post('/device/sendDoc/comment/v1', body);
/**
 * Creates a document despite the `get` in its name, so don't call it to load or refresh.
 */
export const getReceiveDocAdd = (body: DocAddBody) => post<object | null>('/device/receiveDoc/add/v1', body);
export const getSendDocAdd = (body: DocAddBody) => post<object | null>('/device/sendDoc/add/v1', body);
export const getReceiveDocTypeList = () => post<string[] | null>('/device/receiveDoc/type/list/v1');
export const getSendDocTypeList = () => post<string[] | null>('/device/sendDoc/type/list/v1');
