import { post } from '~/utils/ApiClient';
import type { PlanActualDetail, PlanActualQuery, PlanActualRow } from './diary';

/** A work type or a machine that a project counts. */
export interface WorkerMachineItem extends PlanActualRow {
  /** 1 when it comes with every project: nobody can change or delete it. */
  attribute?: number | null;
  specifications?: string | null;
}

/** Answers a change of the catalogue. */
export interface CatalogueAnswer {
  /** False when the service refuses, with the reason in `msg`. */
  state?: boolean | null;
  msg?: string | null;
}

/** What was counted of one kind at one part of the site. */
export interface CountedPart {
  position?: string | null;
  itemList?: readonly PlanActualRow[] | null;
}

/** Who and what was on the site on a day. */
export interface SiteHeadcount {
  projectId?: string;
  date: string;
  workerList: CountedPart;
  machineryList: CountedPart;
}

export interface HeadcountRecord extends CountedPart {
  id: string;
  projectName?: string | null;
  recordTime?: string | null;
}

type InProject = { projectId?: string };
type Catalogue = readonly WorkerMachineItem[] | null;
/** What a person counts; `flag` while he hasn't read yet where a preset list comes from. */
type Counted<Name extends string> = ({ [Key in Name]?: Catalogue } & { flag?: boolean | null }) | null;
type ChosenItems = InProject & { idNameAddBOS: readonly WorkerMachineItem[] };
type Item = InProject & WorkerMachineItem;

export const getListByUserWork = (query: InProject) =>
  post<Counted<'workTypeUserVOS'>>('/workflow/worker/type/listByUser/v1', query);
export const getProjectListByUserWork = (query: InProject) =>
  post<Catalogue>('/workflow/worker/type/listByProject/v1', query);
export const managerUserWorker = (chosen: ChosenItems) => post('/workflow/worker/type/addUser/v1', chosen);
export const addProjectWorker = (item: Item) => post<CatalogueAnswer | null>('/workflow/worker/type/add/v1', item);
export const changeProjectWorker = (item: Item) => post<CatalogueAnswer | null>('/workflow/worker/type/edit/v1', item);
export const deleteProjectWorker = (item: Item) =>
  post<CatalogueAnswer | null>('/workflow/worker/type/remove/v1', item);

export const getMachineListByUser = (query: InProject) =>
  post<Counted<'machineTemplateVOS'>>('/workflow/machine/listByUser/v1', query);
export const getMachineListByProject = (query: InProject) =>
  post<Catalogue>('/workflow/machine/listByProject/v1', query);
export const managerUserMachine = (chosen: ChosenItems) => post('/workflow/machine/addUser/v1', chosen);
export const addProjectMachine = (item: Item) => post<CatalogueAnswer | null>('/workflow/machine/add/v1', item);
export const changeProjectMachine = (item: Item) => post<CatalogueAnswer | null>('/workflow/machine/edit/v1', item);
export const deleteProjectMachine = (item: Item) => post<CatalogueAnswer | null>('/workflow/machine/remove/v1', item);

/** The person has read where the preset work types (1) or machines (2) come from. */
export const changeKnowTemplate = (note: InProject & { type: 1 | 2 }) => post('/workflow/know/template/add/v1', note);

export const submitCountAdd = (headcount: SiteHeadcount) => post('/workflow/count/add/v1', headcount);
export const submitCountEdit = (count: InProject & CountedPart & { id: string; date: string }) =>
  post('/workflow/count/edit/v1', count);
export const submitCountStatus = (row: InProject & PlanActualRow) => post('/workflow/count/problem/edit/v1', row);
/** 1 people, 2 machines. */
export const countAddHistory = (query: InProject & { type: 1 | 2; date: string }) =>
  post<{ list?: readonly HeadcountRecord[] | null } | null>('/workflow/count/history/list/v1', query);
export const getCountNumber = (query: InProject & { date: string }) =>
  post<{ workerAmount?: number | null; machineryAmount?: number | null } | null>('/workflow/count/amount/v1', query);
export const getDiaryPersonalPersonnelList = (query: PlanActualQuery) =>
  post<PlanActualDetail | null>('/workflow/count/problem/list/v1', query);
/** The day's headcount, as rows for a diary. */
export const getSynchData = (query: InProject & { date: string }) =>
  post<readonly PlanActualRow[] | null>('/workflow/count/synch/v1', query);
