import { action, observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { type LoadingFlag, pageLoading } from '../framework/loading';
import { getDailyLeaseMachineList, type LeaseMachine } from '../services/machineTeam';

/** The machines that the project leases by the day. */
export class MachineTeamStore extends BaseStore {
  @observableRef accessor machineDataList: readonly LeaseMachine[] = [];
  @observableRef accessor checkedList: readonly LeaseMachine[] = [];
  @observableRef accessor machineHistoryLoading: LoadingFlag;

  @pageLoading('machineHistoryLoading')
  async fetchMachiMeDataList(params?: object, fetcher = getDailyLeaseMachineList) {
    this.keep({ checkedList: [] });
    const answer = await fetcher(params);
    this.keep({ machineDataList: answer?.records ?? [] });
  }

  @action setOrgData(list: readonly LeaseMachine[] = []) {
    this.machineDataList = list;
  }
}
