import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import {
  getLeaseList,
  getLeasesCreate,
  getLeasesDelete,
  getLeasesDetail,
  getRepairList,
} from '~/services/Machinery/lease';
import {
  getLeaseOtherStatisticList,
  getLeaseStatisticDetailList,
  getLeaseStatisticList,
  getMachineDetail,
  getMechanicalStatisticDetailList,
  getMechanicalStatisticList,
  getOtherStatisticDetailList,
  getRepairClassStatisticList,
} from '~/services/Machinery/leaseStatistics';

/** Leased scaffolding: taken, given back, repaired or lost. */
export class LeasesStore extends BaseStore {
  readonly leaseListStore = this.pagedInProject<ScaffoldLeaseDoc>(getLeaseList);
  readonly leaseReturnListStore = this.pagedInProject<ScaffoldLeaseDoc>(getLeaseList);
  readonly leaseRepairListStore = this.pagedInProject<ScaffoldLeaseDoc>(getLeaseList);

  @observableRef accessor repairList: readonly string[] = [];

  @floatLoading
  async fetchLeasesCreate(doc: ScaffoldLeaseDoc) {
    return getLeasesCreate(await this.inProject({ ...doc, projectId: doc.projectId ?? undefined }));
  }

  fetchLeasesDetail(query: { id: string }) {
    return getLeasesDetail(query);
  }

  @floatLoading
  fetchLeasesDelete(query: { id: string }) {
    return getLeasesDelete(query);
  }

  async fetchRepairList() {
    const list = (await getRepairList()) ?? [];
    this.keep({ repairList: list });
    return list;
  }

  // The statistics belong to the tab or sheet that asked: none is kept here.
  fetchMechanicalStatisticList(query: object) {
    return this.inProject(query).then(getMechanicalStatisticList);
  }

  fetchMechanicalStatisticDetailList(query: object) {
    return this.inProject(query).then(getMechanicalStatisticDetailList);
  }

  fetchMachineDetail(query: { id: string }) {
    return getMachineDetail(query);
  }

  fetchLeaseStatisticList(query: object) {
    return this.inProject(query).then(getLeaseStatisticList);
  }

  fetchLeaseStatisticDetailList(query: object) {
    return this.inProject(query).then(getLeaseStatisticDetailList);
  }

  fetchRepairClassStatisticList(query: object) {
    return this.inProject(query).then(getRepairClassStatisticList);
  }

  fetchLeaseOtherStatisticList(query: object) {
    return this.inProject(query).then(getLeaseOtherStatisticList);
  }

  fetchOtherStatisticDetailList(query: object) {
    return this.inProject(query).then(getOtherStatisticDetailList);
  }
}
