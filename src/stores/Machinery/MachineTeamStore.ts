import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import {
  addMachineTeam,
  type DailyLeaseSheet,
  deleteDailyLeaseData,
  deleteMechanicalWorkloadData,
  deleteOtherFeesData,
  getCalendarData,
  getDailyLeaseCalendarData,
  getDailyLeaseDetail,
  getDailyLeaseListData,
  getDailyLeaseMachineList,
  getDailyLeasePageData,
  getFilterList,
  getMachineRecordList,
  getMechanicalWorkloadData,
  getOtherFeesCalendarData,
  getOtherFeesDetail,
  getOtherFeesListData,
  getOtherFeesPageData,
  getTimeRangeData,
  type LeaseMachine,
  type MachineRegisterSheet,
  type MachineStat,
  type OtherFeeSheet,
  type PickedMachine,
  saveDailyLeaseData,
  saveMechanicalWorkloadData,
  saveOtherFeesData,
} from '~/services/Machinery/machinery';
import { DayRegister } from './DayRegister';

const withJobDate = (sheet: DailyLeaseSheet): DailyLeaseSheet => ({ ...sheet, jobDate: sheet.recordDate });

/** Machinery, daily lease and other-fee sheets, and the machines that they name. */
export class MachineTeamStore extends BaseStore {
  @observableRef accessor machineDataList: readonly LeaseMachine[] = [];
  @observableRef accessor checkedList: readonly LeaseMachine[] = [];
  @observableRef accessor machineHistoryLoading: LoadingFlag;
  /** Minutes that a photo may lie from the start or stop that it shows. */
  @observableRef accessor timeRange = 15;

  async fetchTimeRangeData(params: { projectId?: string }) {
    this.keep({ timeRange: (await getTimeRangeData(await this.inProject(params))) ?? this.timeRange });
  }

  @pageLoading('machineHistoryLoading')
  async fetchMachiMeDataList(params?: object, fetcher = getDailyLeaseMachineList) {
    this.keep({ checkedList: [] });
    const answer = await fetcher(params);
    this.keep({ machineDataList: answer?.records ?? [] });
  }

  @action setOrgData(list: readonly LeaseMachine[] = []) {
    this.machineDataList = list;
  }

  readonly dailyLeaseHistoryStore = this.pagedInProject<PickedMachine>(getDailyLeaseMachineList, { materialName: '' });
  readonly filterMechanicalStore = this.pagedInProject<MachineStat>(getFilterList, { groupBy: 1 });
  readonly filterSupplierStore = this.pagedInProject<MachineStat>(getFilterList, { groupBy: 2 });

  getMachinePageStore = () => this.pagedInProject<MachineStat>(getMachineRecordList, { status: 1 });
  getDailyLeasePageStore = () => this.pagedInProject<DailyLeaseSheet>(getDailyLeasePageData, { status: '1' });
  getOtherFeesPageStore = () => this.pagedInProject<OtherFeeSheet>(getOtherFeesPageData, { status: '1' });

  machineRegister = (projectId?: string) =>
    new DayRegister<MachineRegisterSheet>(this.root, projectId, {
      blank: { mechanicalWorkloads: [{ schedules: [], periodType: 1 }] },
      list: (jobDate, query) => getMechanicalWorkloadData({ ...query, jobDate }),
      calendar: getCalendarData,
      save: async (sheet) => (await saveMechanicalWorkloadData(sheet))?.id,
      remove: deleteMechanicalWorkloadData,
    });

  dailyLeaseRegister = (projectId?: string) =>
    new DayRegister<DailyLeaseSheet>(this.root, projectId, {
      blank: { lengthUnitName: '米', weightUnitName: '吨', type: 1 },
      list: async (recordDate, query) => (await getDailyLeaseListData({ ...query, recordDate }))?.map(withJobDate),
      calendar: getDailyLeaseCalendarData,
      save: (sheet) => saveDailyLeaseData({ ...sheet, recordDate: sheet.jobDate }),
      remove: deleteDailyLeaseData,
    });

  otherFeesRegister = (projectId?: string) =>
    new DayRegister<OtherFeeSheet>(this.root, projectId, {
      blank: {},
      list: (jobDate, query) => getOtherFeesListData({ ...query, jobDate }),
      calendar: getOtherFeesCalendarData,
      save: saveOtherFeesData,
      remove: deleteOtherFeesData,
    });

  async fetchCalendarData(params: { projectId?: string; months: string[] }) {
    return (await getCalendarData(await this.inProject(params))) ?? [];
  }

  async fetchMachineAffectingData(filters: object) {
    return (await getMechanicalWorkloadData(await this.inProject(filters))) ?? [];
  }

  async fetchDailyLeaseDetail(id: string, projectId?: string) {
    const sheet = await getDailyLeaseDetail(await this.inProject({ id, projectId }));
    return sheet && withJobDate(sheet);
  }

  async fetchOtherFeesDetail(id: string, projectId?: string) {
    return getOtherFeesDetail(await this.inProject({ id, projectId }));
  }

  @floatLoading
  async addMachineTeam(record: object) {
    return addMachineTeam(await this.inProject(record));
  }
}
