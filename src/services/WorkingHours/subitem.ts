import type { PageQuery } from '~/framework/PagedListStore';
import type { WorkerSubitem } from '~/services/Workforce/team';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { get, post } from '~/utils/ApiClient';

type Id = string;
type Figure = number | string | null;

/** A piece of work that is paid by quantity. */
export interface SubitemRecord extends WorkerSubitem {
  workerCount?: number | null;
  workerList?: readonly WorkerRecord[] | null;
  /** Yuan declared so far. */
  declareTotal?: Figure;
  /** Quantity declared so far, in `salaryUnit`. */
  declareTotalAmount?: Figure;
}

/** What a form sends; the workers travel by their ids. */
export interface SubitemEdit {
  id?: Id;
  name: string;
  salaryUnit: string;
  salaryRule: string;
  baseIds: readonly Id[];
  projectId?: Id;
}

/** The quantity done in a month. */
export interface SubitemDeclaration {
  subitemId: Id;
  /** 2024-05 */
  month: string;
  amount: string;
  remarks: string;
  companyId?: Id;
}

export interface DeclarationHistoryRow {
  id?: Id;
  declareName?: string | null;
  /** A value of `approvalStates`. */
  approvalState?: number | null;
  approvalStateText?: string | null;
  processId?: Id | null;
}

export const getSubitemList = (projectId?: Id) =>
  get<{ list?: readonly SubitemRecord[] | null } | null>('/wages/app/project/subitem/list/v1', { projectId });
export const getTeamSubitemList = (query: { projectId?: Id | null; teamId?: Id | null; subitemId: Id }) =>
  post<{ list?: readonly WorkerRecord[] | null } | null>('/wages/app/project/subitem/team/list/v1', query);
export const addSubitem = (record: SubitemEdit) => post('/wages/app/project/subitem/add/v1', record);
export const editSubitem = (record: SubitemEdit) => post('/wages/app/project/subitem/edit/v1', record);
export const getSubitemDetail = (subitemId: Id) =>
  get<Partial<SubitemRecord> | null>('/wages/app/project/subitem/detail/v1', { subitemId });
export const declareListHistory = (query: PageQuery) =>
  post('/wages/app/project/subitem/declare/listByHistory/v1', query);
export const subitemDeclare = (declaration: SubitemDeclaration) =>
  post('/wages/app/project/subitem/declare/add/v1', declaration);
export const declareTotal = (projectId?: Id) =>
  post<{ declareTotal?: Figure } | null>('/wages/app/project/subitem/declare/total/get/v1', { projectId });
/** `subitemIds` are all that the worker is to take part in. */
export const addWorkerSubitems = (body: { subitemIds: readonly Id[]; workerId: Id }) =>
  post('/wages/app/subitem/worker/addSubitems/v1', body);
export const removeSubitemService = (subitemId: Id) => post('/wages/app/project/subitem/remove/v1', { subitemId });
