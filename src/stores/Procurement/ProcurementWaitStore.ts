import equal from 'fast-deep-equal';
import { action, computed, observableRef } from 'mobx';
import { floatLoading } from '~/framework/loading';
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { submitInquiryList } from '~/services/Inquiry/materialCart';
import type { MaterialRow } from '~/services/Material/material';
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
  waitPurchasePageHeader,
} from '~/services/Procurement/procurementWait';
import { ProjectFlowStore } from '~/stores/DataCenter/ProjectFlowStore';

const NONE: readonly MaterialRow[] = [];

/** Approved materials that nobody has bought yet. */
export class ProcurementWaitStore extends ProjectFlowStore {
  readonly waitProcurementStore = this.pagedInProject<MaterialRow>(async (query) => {
    const answer: PageResult<MaterialRow> | null = await getProcurementedList(query);
    this.noteArrival(query, answer ?? {});
    return answer;
  });
  readonly procurementedStore = this.pagedInProject<MaterialRow>(getProcurementedList);
  readonly abortStore = this.pagedInProject<MaterialRow>(abortList);
  readonly appliedListStore = this.pagedInProject<MaterialRow>(appliedList);

  /** What is ticked, by project: it outlives the list, and is never bought for another project. */
  @observableRef private accessor selections: Readonly<Record<string, readonly MaterialRow[]>> = {};
  @observableRef accessor waitHeader: object = {};

  /** The rows of the waiting list so far, which comes page by page. */
  private arrived: { total?: number; rows: ReadonlyMap<unknown, MaterialRow> } = { rows: new Map() };

  /** The purchases of one material, for one visit of their screen. */
  makePurchaseList() {
    return this.pagedInProject<MaterialRow>(getProcurementedList);
  }

  /** Of the current project unless one is named, as in all that follows. */
  selectedIn(projectId = this.root.projectId) {
    return this.selections[projectId ?? ''] ?? NONE;
  }

  @computed get selectedList() {
    return this.selectedIn();
  }

  checkSelected(line: MaterialRow, projectId?: string) {
    return this.selectedIn(projectId).some(({ id }) => id === line.id);
  }

  /** Ticks a line, or unticks it. */
  setSelectedList(line?: MaterialRow, projectId?: string) {
    if (!line) return;
    const selected = this.selectedIn(projectId);
    const others = selected.filter(({ id }) => id !== line.id);
    const isTicked = others.length < selected.length;
    this.select(isTicked ? others : [...selected, { ...line, calledCount: line.applyCount }], projectId);
  }

  changeSelectedList(ids: readonly unknown[], projectId?: string) {
    const selected = ids.flatMap<MaterialRow>((id) => {
      const held = this.selectedIn(projectId).find((line) => line.id === id);
      const row = this.waitProcurementStore.list.find((line) => line.id === id);
      if (held || !row) return held ?? [];
      return { ...row, calledCount: row.applyCount, unitName: row.unitName || row.unit, isMaterialApply: true };
    });
    this.select(selected, projectId);
  }

  clearSelected(projectId?: string) {
    this.select(NONE, projectId);
  }

  @action private select(lines: readonly MaterialRow[], projectId = this.root.projectId) {
    this.selections = { ...this.selections, [projectId ?? '']: lines };
  }

  /** What a colleague has bought meanwhile isn't to be bought again: once the whole list has come, its quantities hold. */
  private noteArrival({ current, size: _, projectId, ...filters }: PageQuery, page: PageResult<MaterialRow>) {
    const { total, rows } = current === 1 ? { total: page.total, rows: new Map<unknown, MaterialRow>() } : this.arrived;
    // Rows have moved between the pages when the total has changed.
    const isWhole = total === page.total;
    const arrived = new Map([...rows, ...(page.records ?? []).map((row) => [row.id, row] as const)]);
    this.arrived = { total: isWhole ? total : undefined, rows: arrived };
    if (this.arrived.total !== arrived.size || Object.values(filters).some(Boolean)) return;
    const selected = this.selectedIn(projectId as string);
    const waiting = selected.flatMap<MaterialRow>((line) => {
      const { applyCount } = arrived.get(line.id) ?? line;
      if (!arrived.has(line.id)) return [];
      return applyCount === line.applyCount ? line : { ...line, applyCount, calledCount: applyCount };
    });
    if (!equal(waiting, selected)) this.select(waiting, projectId as string);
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
    const project = await this.flowProject();
    return submitInquiryList({ ...project, ...form, itemList: this.selectedIn(project.projectId) });
  }

  @floatLoading
  fetchShareId(params: { ids: readonly string[] }) {
    return getShareId(params);
  }
}
