import { BaseStore } from '../framework/BaseStore';
import { fetchSettlementApprovalList, type SettlementListQuery } from '../services/settlement';

export class SettlementManageStore extends BaseStore {
  /** The settlements that one addition of a settlement stands for. */
  async fetchSettlementApprovalList(query: SettlementListQuery) {
    return (await fetchSettlementApprovalList(query)) ?? [];
  }
}
