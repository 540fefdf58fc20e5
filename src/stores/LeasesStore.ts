import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getRepairList } from '../services/lease';

/** Leased scaffolding: taken, given back, repaired or lost. */
export class LeasesStore extends BaseStore {
  @observableRef accessor repairList: readonly string[] = [];

  async fetchRepairList() {
    const list = (await getRepairList()) ?? [];
    this.keep({ repairList: list });
    return list;
  }
}
