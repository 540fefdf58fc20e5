import { BaseStore } from '~/framework/BaseStore';
import {
  fetchSettlementApprovalList,
  fetchSettlementDetail,
  fetchSettlementList,
  fetchSettlementPersonList,
  type SettlementListQuery,
  type SettlementSheet,
} from '~/services/Payment/settlement';

export class SettlementManageStore extends BaseStore {
  readonly settlementListStore = this.pagedInProject<SettlementSheet>(fetchSettlementList);

  getProjectInfo() {
    return this.root.getProjectInfo();
  }

  /** Those who have reconciled a sheet of the project. */
  async fetchSettlementPersonList(query?: { projectId?: string }) {
    return (await fetchSettlementPersonList(await this.inProject(query))) ?? [];
  }

  fetchSettlementDetail(query: { id: string }) {
    return fetchSettlementDetail(query);
  }

  /** The settlements that one addition of a settlement stands for. */
  async fetchSettlementApprovalList(query: SettlementListQuery) {
    return (await fetchSettlementApprovalList(query)) ?? [];
  }
}
