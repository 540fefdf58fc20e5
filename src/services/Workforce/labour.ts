import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

type Id = string;
type Text = string | null;
type Figure = number | string | null;

export interface LaborTeamRecord {
  id: Id;
  name?: Text;
  /** Of people. */
  count?: number | null;
  contractor?: Text;
  contractorPhone?: Text;
  projectId?: Id | null;
}

export interface LaborWorkerRecord {
  id: Id;
  name?: Text;
  teamId?: Id | null;
  teamName?: Text;
  contractorPhone?: Text;
}

export const fetchLaborList = (query: { projectId?: Id }) =>
  post<readonly LaborTeamRecord[] | null>('/worker/app/team/worker/list/v1', query);
/** Without a team those of the whole project. */
export const fetchLaborWorkerList = (query: { projectId?: Id | null; teamId?: Id | null }) =>
  post<readonly LaborWorkerRecord[] | null>('/worker/app/team/worker/base/list/v1', query);

export interface LabourWorkerInfo {
  name?: Text;
  idCard?: Text;
  contractorPhone?: Text;
  teamName?: Text;
  paymentMethod?: Text;
  wageStandard?: Figure;
  bankCard?: Text;
  bank?: Text;
}

export interface DailyWorkload {
  /** 20240510 */
  attendanceDate?: Figure;
  workload?: Figure;
}

/** A worker's month; days without work are missing. */
export interface MonthAttendanceRow {
  id: Id;
  workerName?: Text;
  teamName?: Text;
  month?: Text;
  sumWorkload?: Figure;
  list?: readonly DailyWorkload[] | null;
}

export interface WorkerMonthSettlement {
  id: Id;
  month?: Text;
  accAttendanceDays?: Figure;
  accPayable?: Figure;
  accAgencyPayment?: Figure;
  accOwned?: Figure;
}

export interface MonthlySalaryRecord {
  workerName?: Text;
  teamName?: Text;
  payable?: Figure;
  agencyPayment?: Figure;
  attendanceDays?: Figure;
  /** Yuan for a day's work. */
  price?: Figure;
  paymentMethod?: Text;
}

/** What has come together up to the month. */
export interface PayrollSettlementRecord {
  workerName?: Text;
  teamName?: Text;
  accAttendanceDays?: Figure;
  price?: Figure;
  accPayable?: Figure;
  accAgencyPayment?: Figure;
  accOwned?: Figure;
  /** Paid in the month itself. */
  agencyPayment?: Figure;
}

export interface LabourTeamOption {
  id: Id;
  name?: Text;
}

export interface SupplierContract {
  id: Id;
  contractName?: Text;
}

export interface WorkContentItem {
  id?: Id;
  content?: Text;
  unit?: Text;
  /** Still open on the contract. */
  surplusCount?: Figure;
}

/** Work that a supplier has completed in a period. */
export interface WorkloadRegistration {
  projectId?: Id;
  supplierId?: Id;
  supplierName?: string;
  contractId: Id;
  contractName: string;
  /** 2024-05-10 */
  periodStart?: string;
  periodEnd?: string;
  items: readonly (WorkContentItem & { completeCount?: string })[];
  quantityFile?: readonly UploadedFile[];
  remark?: string;
  /** 2 of a labour supplier, 4 of a subcontractor. */
  type: number;
}

/** What somebody has worked on in a day. */
export interface WorkRecord {
  onWorker?: Figure;
  remarks?: Text;
  [field: string]: unknown;
}

interface OneWorker {
  projectId?: Id;
  workerId?: Id;
  teamId?: Id;
}

export const getWorkerBaseInfo = (id: Id) =>
  get<LabourWorkerInfo | null>('/worker/app/team/worker/base/get/v1', { id });
/** `month` as 202405. */
export const getMonthAttendanceList = (query: PageQuery | (OneWorker & { size: number; current: number })) =>
  post<PageResult<MonthAttendanceRow> | null>('/worker/laborAttendanceDaily/monthAttendance/v1', query);
export const getPayrollSettlementList = (query: PageQuery) => post('/worker/app/wages/settlement/page/v1', query);
export const getMonthSettlementList = (query: OneWorker) =>
  post<{ list?: readonly WorkerMonthSettlement[] | null } | null>('/worker/app/wages/worker/settlement/list/v1', query);
export const getWorkRecordList = (query: { projectId?: Id; date: string }) =>
  post<{ list?: readonly WorkRecord[] | null } | null>('/worker/app/workRecord/list/v1', query);
/** Each record names its `projectId` and `date`. */
export const getAddWorkRecord = (body: { items: readonly WorkRecord[] }) => post('/worker/app/workRecord/add/v1', body);
export const getMonthlySalaryList = (query: PageQuery) => post('/worker/app/wages/page/v1', query);
export const getWorkerTeamsList = (query: { projectId?: Id }) =>
  post<readonly LabourTeamOption[] | null>('/worker/team/worker/list/v1', query);
export const getWorkeContentList = (query: PageQuery) => post('/contract/budget/work/content/assortPage/v1', query);
export const engineeringQuantity = (record: object) => post('/contract/budget/engineeringQuantity/v1', record);
