import { action, observableRef } from 'mobx';
import { floatLoading } from '~/framework/loading';
import type { MaterialRow } from '~/services/material';
import {
  abortList,
  addAbort,
  addListAbort,
  appliedList,
  getProcurementAbortDetail,
  getProcurementedDetail,
  getProcurementedList,
  getShareId,
  getWaitDetailInfo,
  type MaterialQuery,
  type NewAbort,
  submitInquiryList,
  waitPurchasePageHeader,
} from '~/services/piecemeal';
import { ProjectFlowStore } from './ProjectFlowStore';

/** Approved materials that nobody has bought yet. */
export class ProcurementWaitStore extends ProjectFlowStore {
  readonly waitProcurementStore = this.pagedInProject<MaterialRow>(getProcurementedList);
  readonly procurementedStore = this.pagedInProject<MaterialRow>(getProcurementedList);
  readonly abortStore = this.pagedInProject<MaterialRow>(abortList);
  readonly appliedListStore = this.pagedInProject<MaterialRow>(appliedList);

  @observableRef accessor selectedList: readonly MaterialRow[] = [];
  @observableRef accessor waitHeader: object = {};

  private selectionProjectId: string | undefined;

  /** The purchases of one material, for one visit of their screen. */
  makePurchaseList() {
    return this.pagedInProject<MaterialRow>(getProcurementedList);
  }

  /** What was ticked in another project's list would be bought for this one. */
  selectIn(projectId: string | undefined) {
    if (!projectId || projectId === this.selectionProjectId) return;
    this.selectionProjectId = projectId;
    this.clearSelected();
  }

  checkSelected(line: MaterialRow) {
    return this.selectedList.some(({ id }) => id === line.id);
  }

  /** Ticks a line, or unticks it. */
  @action setSelectedList(line?: MaterialRow) {
    if (!line) return;
    this.selectedList = this.checkSelected(line)
      ? this.selectedList.filter(({ id }) => id !== line.id)
      : [...this.selectedList, { ...line, calledCount: line.applyCount }];
  }

  @action changeSelectedList(ids: readonly unknown[]) {
    this.selectedList = ids.flatMap<MaterialRow>((id) => {
      const held = this.selectedList.find((line) => line.id === id);
      const row = this.waitProcurementStore.list.find((line) => line.id === id);
      if (held || !row) return held ?? [];
      return { ...row, calledCount: row.applyCount, unitName: row.unitName || row.unit, isMaterialApply: true };
    });
  }

  @action clearSelected() {
    this.selectedList = [];
  }

  @floatLoading
  async fetchWaitDetailInfo(query: MaterialQuery) {
    return getWaitDetailInfo(await this.inProject(query));
  }

  @floatLoading
  async fetchProcurementedDetail(query: MaterialQuery) {
    return getProcurementedDetail(await this.inProject(query));
  }

  @floatLoading
  async fetchProcurementAbortDetail(query: MaterialQuery) {
    return getProcurementAbortDetail(await this.inProject(query));
  }

  @floatLoading
  async fetchWaitPurchasePageHeader(query: object) {
    this.keep({ waitHeader: (await waitPurchasePageHeader(query)) ?? {} });
  }

  @floatLoading
  async fetchAddAbort(abort: NewAbort) {
    return addAbort(await this.inProject(abort));
  }

  @floatLoading
  async fetchAddListAbort(params: { ids: readonly string[]; projectId?: string }) {
    return addListAbort(await this.inProject(params));
  }

  @floatLoading
  async submitMaterial(form: object) {
    return submitInquiryList({ ...(await this.flowProject()), ...form, itemList: this.selectedList });
  }

  @floatLoading
  fetchShareId(params: { ids: readonly string[] }) {
    return getShareId(params);
  }
}
