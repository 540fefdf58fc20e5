import type { PageQuery } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** A machine that the project leases by the day. */
export interface LeaseMachine {
  materialName: string;
}

export const getDailyLeaseMachineList = (params?: object) =>
  post<{ records?: LeaseMachine[] | null } | null>('/category/daily/lease/material/list', params);

export const getContractHistory = (query: PageQuery) => post('/contract/budget/material/countAssort/page/v2', query);
export const getMachineHistory = (query: PageQuery) => post('/category/mechanical/workload/history/v1', query);

type Sent<Fields> = { [Field in keyof Fields]?: Fields[Field] | null };
type Texts<Name extends string> = Sent<Record<Name, string>>;
export type Figure = number | string | null | undefined;
type Figures<Name extends string> = Partial<Record<Name, Figure>>;
export type SheetPicture = string | UploadedFile;

export type PickedMachine = Texts<'materialName' | 'specification' | 'unit' | 'lengthUnitName' | 'weightUnitName'> &
  Figures<'id' | 'supplierMaterial' | 'unitPriceTax' | 'length' | 'weight'> &
  Sent<{ category: string | readonly string[]; periodType: number }>;

export type OtherItem = Texts<'remarkName'> & Figures<'remarkPrice' | 'remarkCost'>;

export type WorkSchedule = Texts<'id' | 'start' | 'end' | 'startImageUrl' | 'endImageUrl'> &
  Figures<'tempId' | 'startStatus' | 'endStatus' | 'workingHours'>;

export type Workload = PickedMachine &
  /** `priceType` is the way of registering that the price belongs to. */
  Figures<'workingHours' | 'totalPrice' | 'priceType'> &
  Sent<{ content: string; schedules: readonly WorkSchedule[] }>;

/** What the sheets of the three day registers have in common. */
export type DaySheet = Texts<'id' | 'projectId' | 'supplierId' | 'supplierName' | 'creatorName'> &
  Sent<{ jobDate: string | number; status: number; isPlaceholder: boolean; isEdit: boolean; isReconciled: boolean }>;

export type MachineRegisterSheet = DaySheet &
  Sent<{
    isAbnormal: number;
    periodType: number;
    mechanicalWorkloads: readonly Workload[];
    otherFees: readonly OtherItem[];
    settlementFile: readonly string[];
  }>;

export type DailyLeaseSheet = DaySheet &
  Omit<PickedMachine, 'id'> &
  Figures<'price' | 'todayInCount' | 'todayOutCount' | 'settlementInCount' | 'settlementOutCount'> &
  Sent<{ recordDate: string | number; type: number; remark: string; evidenceImage: readonly SheetPicture[] }>;

export type OtherFeeSheet = DaySheet &
  Texts<'content' | 'usageTimeStart' | 'usageTimeEnd' | 'remark'> &
  Figures<'quantity' | 'price' | 'totalPrice'> &
  Sent<{ otherFees: readonly OtherItem[]; feeFile: readonly SheetPicture[] }>;

export type RegisterDayRecord = Sent<{ jobDate: string; quantity: number; status: number; statusText: string }>;

export type MachineStatRow = Texts<'id' | 'supplierName' | 'materialName' | 'periodTypeText'> &
  Figures<'workloads' | 'isAbnormal' | 'workingHours' | 'otherFeesCount'>;
export type MachineStatTable = 'subList' | 'workloadSubList' | 'inOutFactoryList' | 'mileageList' | 'otherList';
export type MachineStat = Texts<'id' | 'supplierId' | 'supplierName' | 'materialName' | 'supplierMaterial'> &
  Sent<Record<MachineStatTable, readonly MachineStatRow[]>>;

type Days = RegisterDayRecord[] | null;

export const addMachineTeam = (params: object) => post('category/app/mechanical/workload/add/v1', params);
export const getMachineTeamList = (query: PageQuery) => post('category/app/mechanical/workload/page/v1', query);
export const getMachineTeamDetail = (params: { id: string }) =>
  post<MachineRegisterSheet | null>('category/app/mechanical/workload/get/v1', params);
export const getFilterList = (params: object) => post('category/mechanical/workload/page/v2', params);
export const getMachineRecordList = (params: object) => post('/category/mechanical/workload/statPage/v1', params);
export const getCalendarData = (params: object) => post<Days>('/category/mechanical/workload/calendar/v1', params);
export const getMechanicalWorkloadData = (params: object) =>
  post<MachineRegisterSheet[] | null>('/category/mechanical/workload/list/v1', params);
export const saveMechanicalWorkloadData = (params: object) =>
  post<{ id?: string | null } | null>('/category/app/mechanical/workload/add/v2', params);
export const deleteMechanicalWorkloadData = (params: object) => post('/category/mechanical/workload/delete/v1', params);
export const getTimeRangeData = (params: object) =>
  post<number | null>('/category/mechanical/workload/timeRange/v1', params);
export const getOtherFeesPageData = (params: object) => post('/category/otherFees/page/v1', params);
export const getOtherFeesListData = (params: object) =>
  post<OtherFeeSheet[] | null>('/category/otherFees/list/v1', params);
export const getOtherFeesDetail = (params: object) => post<OtherFeeSheet | null>('/category/otherFees/get/v1', params);
export const getOtherFeesCalendarData = (params: object) => post<Days>('/category/otherFees/calendar/v1', params);
export const deleteOtherFeesData = (params: object) => get('/category/otherFees/delete/v1', params);
export const saveOtherFeesData = (params: object) => post<string | null>('/category/otherFees/add/v1', params);
export const getDailyLeasePageData = (params: object) => post('/category/daily/lease/page', params);
export const getDailyLeaseListData = (params: object) =>
  post<DailyLeaseSheet[] | null>('/category/daily/lease/list', params);
export const getDailyLeaseDetail = (params: object) =>
  get<DailyLeaseSheet | null>('/category/daily/lease/detail', params);
export const getDailyLeaseCalendarData = (params: object) => post<Days>('/category/daily/lease/calendar/v1', params);
export const deleteDailyLeaseData = (params: object) => get('/category/daily/lease/delete', params);
export const saveDailyLeaseData = (params: object) => post<string | null>('/category/daily/lease/save-update', params);
