import type { PageQuery } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

type Id = string;
type Text = string | null;

export const STARRED = 1;
export const BLACKLISTED = 2;

/** A worker of the person's own library. */
export interface WorkerRecord {
  /** The same in every project and team. */
  baseId: Id;
  name?: Text;
  headPhoto?: Text;
  /** The first letter of the name, and the whole name, in pinyin. */
  firstPinYin?: Text;
  fullPinYin?: Text;
  /** 0, or one of the constants above. */
  type?: number | null;
}

export interface LibraryWorkerInfo extends Partial<WorkerRecord> {
  phone?: Text;
  idCard?: Text;
  workerType?: number | null;
  workerTypeText?: Text;
}

/** A worker entered into a project before coming to the site. */
export interface PreInputWorker {
  workerId: Id;
  name?: Text;
  idCard?: Text;
  headPhoto?: Text;
  /** A value of `workerTypes`. */
  workerType?: number | null;
  workerTypeText?: Text;
  departmentId?: Id | null;
  teamId?: Id | null;
  teamName?: Text;
  projectId?: Id | null;
  projectName?: Text;
  /** A value of `approachStates`. */
  approachState?: number | null;
  approachStateText?: Text;
}

/** What the entry form sends. */
export type EnteredWorker = Partial<
  Pick<PreInputWorker, 'name' | 'idCard' | 'workerType' | 'departmentId' | 'teamId' | 'projectId'>
>;

export interface PreInputCount {
  totalCount?: number | null;
  inCount?: number | null;
  notInCount?: number | null;
  projectName?: Text;
}

type WorkerList = { list?: readonly WorkerRecord[] | null } | null;
interface Worker {
  baseId: Id;
}

/** `type` 1 asks for the library, 2 for those of it who can be entered into the project. */
export const getWorkersList = (params: { type: number; projectId?: Id }) =>
  post<WorkerList>('/worker/app/library/list/v1', params);
export const getBlacklist = (params?: object) => get<WorkerList>('/worker/app/library/blacklist/list/v1', params);
export const addStar = (params: Worker) => post('/worker/app/library/star/add/v1', params);
export const removeStar = (params: Worker) => post('/worker/app/library/star/remove/v1', params);
export const getWorkerInfo = (baseId?: Id) => get<LibraryWorkerInfo | null>('/worker/app/library/get/v1', { baseId });
export const deleteWorker = (params: Worker) => post('/worker/app/library/remove/v1', params);
export const addBlacklist = (params: Worker) => post('/worker/app/library/blacklist/add/v1', params);
export const removeBlacklist = (params: Worker) => post('/worker/app/library/blacklist/move/v1', params);
export const batchAdd = (baseIds: readonly Id[]) => post('/worker/app/library/batchAdd/v1', { baseIds });
export const getTeamWorkerList = (params: { projectId?: Id | null; teamId?: Id | null }) =>
  post<WorkerList>('/worker/app/library/team/list/v1', params);

export const preInputWorkerPage = (query: PageQuery) => post('/worker/app/preinput/page/v1', query);
export const preInputaWorkerList = (body: object) => post('/worker/app/workerPreInput/listLibraryWorkers/v1', body);
export const preInputWorkerCount = (projectId?: Id) =>
  post<PreInputCount | null>('/worker/app/preinput/count/v1', { projectId });
export const preInputAddWorker = (worker: EnteredWorker) => post('/worker/app/preinput/add/v1', worker);
export const preInputEditWorker = (worker: EnteredWorker & { workerId: Id }) =>
  post('/worker/app/preinput/edit/v1', worker);
export const preInputRemoveWorker = (workerId: Id) => post('/worker/app/preinput/remove/v1', { workerId });
export const isInBlacklist = (idCard?: Text) =>
  post<{ flag?: number | null } | null>('/worker/app/preinput/blacklist/check/v1', { idCard });
export const preInputBatchAdd = (baseIds: readonly Id[], teamId?: Id | null) =>
  post('/worker/app/preinput/library/batchAdd/v1', { baseIds, teamId });
export const preInputWorkerInfo = (workerId?: Id) =>
  get<PreInputWorker | null>('/worker/app/preinput/get/v1', { workerId });
