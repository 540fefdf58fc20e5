/*
 * Holds the record shapes and requests for visits that salespeople pay to companies. Drafts and
 * committed visits travel through one add endpoint and differ only in the `status` stamped on the
 * record just before it is sent. A single visit is read or a draft deleted by its id, while
 * visits, salespeople and daily totals are listed in pages. The codes stored in a visit are
 * explained by the option lists that `fetchVisitEnums` loads.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';

export interface VisitPhoto {
  /** "0" taken at the entry, "1" at the exit. */
  type: string;
  url: string;
  time?: number | null;
}

/**
 * A code may come as a number or as a text, and 1 === "1" is false, so bring both sides to one
 * type before matching a record's code with an option.
 */
type OptionValue = string | number;

/** A salesperson's visit to a company. */
export interface VisitRecord {
  /**
   * Optional here, although viewing a visit and deleting a draft both require an id, so check it
   * before calling either.
   */
  id?: string;
  /** Milliseconds. */
  visitDate?: number | null;
  visitCompanyName?: string | null;
  /** Empty when the name was typed. */
  visitCompanyId?: string | null;
  address?: string | null;
  /** What the company intends; a value of `resultType`. */
  result?: OptionValue | null;
  resultText?: string | null;
  contactPerson?: string | null;
  contactPost?: OptionValue | null;
  contactPostText?: string | null;
  contactPhone?: string | null;
  images?: readonly VisitPhoto[] | null;
  summary?: string | null;
  province?: string | null;
  city?: string | null;
  area?: string | null;
  lat?: number | null;
  lng?: number | null;
  /** 0 a draft, 1 committed. */
  status?: number | null;
  submitTime?: string | number | null;
}

export interface VisitOption {
  label: string;
  value: OptionValue;
}

/**
 * Each list can be absent or null, so looking up the label of a code must cope with having no
 * options at all.
 */
export interface VisitEnums {
  resultType?: readonly VisitOption[] | null;
  contactPost?: readonly VisitOption[] | null;
}

export interface VisitCompany {
  id?: string;
  name?: string | null;
  address?: string | null;
}

export interface SalesPersonRow {
  userId: string;
  userName?: string | null;
  avatar?: string | null;
  manageDepartmentName?: string | null;
  /** Today's visits. */
  visitNumber?: number | null;
}

/** A salesperson's day: how many of the visited companies intend what. */
export interface VisitDaily {
  id: string;
  userName?: string | null;
  avatar?: string | null;
  visitDate?: string | number | null;
  intentionNumber?: number | null;
  generalIntentionNumber?: number | null;
  unIntentionNumber?: number | null;
  invalidNumber?: number | null;
}

export interface VisitDailyDetail {
  daily?: VisitDaily | null;
  list?: readonly VisitRecord[] | null;
}

/**
 * Not exported, so other modules must go through the two wrappers below, which always set
 * `status`.
 */
const addVisit = (record: VisitRecord) => post('/office/app/visit/add/v1', record);

export const fetchVisitRecordDraftList = (query: PageQuery) =>
  post<PageResult<VisitRecord>>('/office/app/visit/page/v1', query);
export const fetchVisitDraftData = (query: { id: string }) =>
  post<VisitRecord | null>('/office/app/visit/view/v1', query);
/**
 * Both the answer and its `list` can be null, so guard both levels before reading the matches.
 */
export const searchCompany = (query: { visitCompanyName: string }) =>
  post<{ list?: readonly VisitCompany[] | null } | null>('/office/app/visit/company/search/v1', query);
/**
 * `status` comes after the spread and therefore wins: a record holding 1 is still sent with 0. The
 * spread makes a new object, so the caller's record keeps its own status.
 */
export const saveCompanyVisitRecord = (record: VisitRecord) => addVisit({ ...record, status: 0 });
/**
 * A loaded draft with status 0 goes out with 1, and its other fields, `id` included, are sent
 * along unchanged.
 */
export const commitCompanyVisitRecord = (record: VisitRecord) => addVisit({ ...record, status: 1 });
export const fetchVisitEnums = () => post<VisitEnums | null>('/office/app/visit/enums/v1');
export const deleteVisitDraft = (query: { id: string }) => post('/office/app/visit/deleteDraft/v1', query);
export const getVisitPeopleList = (query: PageQuery) =>
  post<PageResult<SalesPersonRow>>('organization/app/department/user/pageByComUserId/v1', query);
export const getVisitDailyList = (query: PageQuery) =>
  post<PageResult<VisitDaily>>('office/app/visit/daily/page/v1', query);
export const getVisitDailyDetail = (query: { id: string }) =>
  post<VisitDailyDetail | null>('office/app/visit/daily/detail/v1', query);
