import equal from 'fast-deep-equal';
import { action, computed, observable, observableRef, runInAction } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import {
  type CashOrderToPickFrom,
  type CategoryQuery,
  type ChosenMaterials,
  getCallContractMaterialList,
  getCashMaterialList,
  getChangeMaterialSelectedList,
  getCommonMaterialsPage,
  getContractMaterialList,
  getContractSelectableMaterialList,
  getExactLeaseMaterial,
  getExactMaterial,
  getLeaseProjectClassify,
  getLeaseProjectMaterial,
  getLeasesOrderList,
  getMaterialClassify,
  getMaterialSelectList,
  getReceiptMaterialList,
  getSubjectMaterial,
  type LeaseContractItems,
  type MaterialCategory,
  type MaterialRow,
  materialList,
  type OrderToPickFrom,
  type PlanToPickFrom,
  type SourceQuery,
  type TypedMaterial,
} from '~/services/Material/material';
import {
  getApplyMaterialsPage,
  getProcurementedList,
  getProcurementedListV2,
} from '~/services/Procurement/procurementWait';
import {
  getCommonUrgeTime,
  getListUserByProjectPermission,
  sendCommonUrge,
  type UrgeRequest,
} from '~/services/Supervision/urge';
import type { RootStore } from '../RootStore';
import { asTableRow, findNeighbours, isSameLine, readSelection, tickedAgain, toggled } from './materialSelection';
import { addToLibrary, newDraft, toCartLine } from './newMaterials';

type Lines = readonly MaterialRow[];

const NO_SOURCES = {
  subjectList: [],
  LeaseProjectClassifyList: [],
  contractList: [],
  callContractList: [],
  materialSelectContracts: [],
  receiptContract: {},
  contractLeaseContractMaterial: {},
  leasesOrderMaterial: [],
  materialSelectCallOrders: [],
  cashMaterial: [],
  materialSelectPurchase: [],
};

type Source = keyof typeof NO_SOURCES;

const blankRow = () => newDraft({ receiptType: 1 });

/**
 * What a material picker offers and what is ticked in it: each open one has its own. The shared one looks materials up,
 * and urges colleagues whom a material step waits for.
 */
export class MaterialSelectedStore extends BaseStore {
  constructor(
    root: RootStore,
    /** Of what is offered, unless a question names another. */
    private readonly projectId?: string,
  ) {
    super(root);
  }

  protected inProject<Params extends object>(params?: Params & { projectId?: string | null }) {
    const projectId = params?.projectId === undefined ? this.projectId : params.projectId;
    return super.inProject({ ...params, projectId } as Params & { projectId?: string | null });
  }

  readonly waitPurchaseStore = this.pagedInProject<MaterialRow>(getProcurementedList, { purchaseStatus: 0 });
  readonly donePurchaseStore = this.pagedInProject<MaterialRow>(getProcurementedListV2);
  readonly budgetListStore = this.pagedInProject<MaterialRow>(materialList, { budgetType: '20' });
  readonly applyMaterialsPage = this.pagedInProject<MaterialRow>(getApplyMaterialsPage);
  readonly commonMaterialsPage = this.pagedInProject<MaterialRow>(getCommonMaterialsPage);
  readonly subjectMaterialPage = this.pagedInProject<MaterialRow>(getSubjectMaterial);
  readonly leaseProjectMaterialPage = this.pagedInProject<MaterialRow>(getLeaseProjectMaterial);

  /** In the order of ticking. */
  @observableRef accessor selectedList: Lines = [];
  /** The rows of the form for new materials; never none. */
  @observableRef accessor addInfoList: Lines = [blankRow()];

  @observableRef accessor subjectList: readonly MaterialCategory[] = [];
  @observableRef accessor LeaseProjectClassifyList: readonly MaterialCategory[] = [];
  @observableRef accessor contractList: Lines = [];
  @observableRef accessor callContractList: Lines = [];
  @observableRef accessor materialSelectContracts: Lines = [];
  @observableRef accessor receiptContract: { items?: Lines | null } = {};
  @observableRef accessor contractLeaseContractMaterial: LeaseContractItems = {};
  @observableRef accessor leasesOrderMaterial: Lines = [];
  @observableRef accessor materialSelectCallOrders: readonly OrderToPickFrom[] = [];
  @observableRef accessor cashMaterial: readonly CashOrderToPickFrom[] = [];
  @observableRef accessor materialSelectPurchase: readonly PlanToPickFrom[] = [];

  /** How often materials were added to the library: its lists load again when this changes. */
  @observable accessor additions = 0;
  /** Until when the person asked about last can't be urged again. */
  @observable accessor urgeTime: string | number | null | undefined;
  @observableRef accessor urgeTimeLoading: LoadingFlag;

  /** The rows that the form gave: only in them has anything been typed. */
  private given: Lines = [];
  /** The lines under which they were unticked last. */
  private readonly untickedUnder = new Map<MaterialRow, MaterialRow>();

  /** The newest load of each source while it runs: only that one is kept. */
  private readonly loads = new Map<Source, { query: object; answer: Promise<unknown> }>();

  @computed private get selectedByMaterial() {
    const lines = new Map<MaterialRow['supplierMaterial'], MaterialRow[]>();
    for (const line of this.selectedList)
      lines.set(line.supplierMaterial, [...(lines.get(line.supplierMaterial) ?? []), line]);
    return lines;
  }

  @computed private get neighbours() {
    const contracts = [this.contractList, this.callContractList, this.materialSelectContracts];
    const orders = [...this.materialSelectCallOrders, ...this.cashMaterial].map(({ items }) => items);
    const plans = this.materialSelectPurchase.map(({ materials }) => materials);
    const others = [this.receiptContract.items, this.contractLeaseContractMaterial.items, this.leasesOrderMaterial];
    const pages = [this.waitPurchaseStore, this.donePurchaseStore, this.budgetListStore].map(({ list }) => list);
    return findNeighbours([...contracts, ...orders, ...plans, ...others, ...pages].map((lines) => lines ?? []));
  }

  /** The ticked line that stands for this one. */
  getSelected(line: MaterialRow) {
    return this.selectedByMaterial.get(line.supplierMaterial)?.find((one) => isSameLine(one, line, this.neighbours));
  }

  checkSelected(line: MaterialRow) {
    return Boolean(this.getSelected(line));
  }

  /** Takes the lines of a form, as JSON. */
  @action setSelectedList(initSelectList?: string) {
    this.selectedList = readSelection(initSelectList);
    this.given = this.selectedList;
  }

  /** Ticks a line, or unticks it. */
  @action setSelectedItem(line?: MaterialRow) {
    if (!line) return;
    const taken = this.checkSelected(line) ? this.withFigures(line) : this.asBefore(line);
    this.selectedList = toggled(this.selectedList, taken, this.neighbours);
    this.noteUnticked([line]);
  }

  /** Ticks all these lines or none of them, whichever were ticked before. */
  @action setSelectedItems(lines: Lines, isTicked: boolean) {
    const others = this.selectedList.filter((one) => !lines.some((line) => isSameLine(one, line, this.neighbours)));
    this.selectedList = [...others, ...(isTicked ? lines.map((line) => this.asBefore(line)) : [])];
    this.noteUnticked(lines);
  }

  private getGiven(line: MaterialRow) {
    return this.given.find((one) => isSameLine(one, line, this.neighbours));
  }

  private noteUnticked(lines: Lines) {
    for (const line of lines) {
      const given = this.checkSelected(line) ? undefined : this.getGiven(line);
      if (given) this.untickedUnder.set(given, line);
    }
  }

  /** What was typed in a line outlives a tick that was taken back by mistake. */
  private asBefore(line: MaterialRow) {
    const earlier = this.getSelected(line) ?? this.getGiven(line);
    return earlier
      ? tickedAgain(this.withFigures(line), earlier, this.untickedUnder.get(earlier))
      : this.withFigures(line);
  }

  @action clearSelected() {
    this.selectedList = [];
  }

  /** The line with what the other loaded lists know of its material. */
  private withFigures(line: MaterialRow): MaterialRow {
    const find = (lines: Lines) => {
      const same = lines.filter((one) => one.supplierMaterial === line.supplierMaterial);
      return same.find((one) => one.id === line.id) ?? same.at(0);
    };
    const contract =
      find(this.contractList) ??
      find(this.callContractList) ??
      find(this.materialSelectContracts) ??
      find(this.receiptContract.items ?? []);
    const applyCount = find(this.waitPurchaseStore.list)?.applyCount;
    const budget = find(this.budgetListStore.list);
    const prices = [
      line.price,
      find(this.commonMaterialsPage.list)?.price,
      Number(budget?.addSource) === 2 ? budget?.actualPrice : undefined,
      line.unitPriceTax,
    ];
    return {
      ...asTableRow(line),
      receiptType: contract ? 2 : 1,
      residueCount: contract?.residueCount,
      applyCount,
      calledCount: applyCount,
      price: prices.find(Number),
    };
  }

  /** For another supplier, whose lines are others. */
  @action clearSources() {
    this.loads.clear();
    Object.assign(this, NO_SOURCES);
    for (const store of [this.waitPurchaseStore, this.commonMaterialsPage, this.budgetListStore]) store.listPage = {};
  }

  /** Two tabs that ask the same at once share one request. */
  private load<Field extends Source, Query extends SourceQuery, Answer>(
    field: Field,
    query: Query,
    ask: (query: Query) => Promise<Answer>,
    read: (answer: Answer) => this[Field] | null | undefined,
  ) {
    const running = this.loads.get(field);
    if (running && equal(running.query, query)) return running.answer as Promise<Answer>;
    const isNewest = () => this.loads.get(field)?.answer === answer;
    const answer: Promise<Answer> = this.inProject(query)
      .then((asked) => ask(asked as Query))
      .then((given) => {
        if (isNewest()) runInAction(() => Object.assign(this, { [field]: read(given) ?? NO_SOURCES[field] }));
        return given;
      })
      .finally(() => isNewest() && this.loads.delete(field));
    this.loads.set(field, { query, answer });
    return answer;
  }

  fetchMaterialClassify(query: CategoryQuery) {
    return this.load('subjectList', { parentId: 0, type: '20', ...query }, getMaterialClassify, (all) => all);
  }

  fetchLeaseProjectClassify(query: CategoryQuery) {
    return this.load('LeaseProjectClassifyList', query, getLeaseProjectClassify, (all) => all);
  }

  fetchContractList(query: SourceQuery & { partyBId?: string }) {
    return this.load('contractList', query, getContractMaterialList, (all) => all);
  }

  fetchCallContractMaterialList(query: SourceQuery) {
    return this.load('callContractList', query, getCallContractMaterialList, (answer) => answer?.items);
  }

  fetchMaterialCallContractList(query: SourceQuery) {
    return this.load('materialSelectContracts', query, getMaterialSelectList, (answer) => answer?.contract?.items);
  }

  fetchReceiptContractMaterialList(query: SourceQuery) {
    return this.load('receiptContract', query, getReceiptMaterialList, (answer) => answer?.contract);
  }

  fetchContractSelectableMaterialList(query: SourceQuery) {
    return this.load('contractLeaseContractMaterial', query, getContractSelectableMaterialList, (all) => all);
  }

  fetchLeasesOrderList(query: SourceQuery) {
    return this.load('leasesOrderMaterial', query, getLeasesOrderList, (all) => all);
  }

  fetchMaterialCallOrderList(query: SourceQuery) {
    return this.load('materialSelectCallOrders', query, getMaterialSelectList, (answer) => answer?.callOrders);
  }

  fetchCashMaterialList(query: SourceQuery) {
    return this.load('cashMaterial', query, getCashMaterialList, (all) => all);
  }

  fetchMaterialPurchaseList(query: SourceQuery) {
    return this.load('materialSelectPurchase', query, getMaterialSelectList, (answer) => answer?.purchasePlanOrders);
  }

  @action addInfoItem() {
    this.addInfoList = [...this.addInfoList, blankRow()];
  }

  @action editAddInfoItem(id: MaterialRow['id'], key: string, value: unknown) {
    this.addInfoList = this.addInfoList.map((row) => (row.id === id ? { ...row, [key]: value } : row));
  }

  @action deleteAddInfoItem(id: MaterialRow['id']) {
    const rest = this.addInfoList.filter((row) => row.id !== id);
    this.addInfoList = rest.length ? rest : [blankRow()];
  }

  /** Adds typed materials to the library and ticks them. */
  @floatLoading
  async addMaterialList(rows: Lines) {
    const { projectId } = await this.inProject();
    const created = await addToLibrary(this.root, rows, projectId);
    this.include(created.map((record) => toCartLine({ ...record, unit: record.unit || record.unitName })));
    this.keep({ addInfoList: [blankRow()] });
    return created;
  }

  /** Ticks materials that have just joined the library. One that it had already may be ticked, and stays so. */
  @action include(lines: Lines) {
    for (const line of lines) if (!this.checkSelected(line)) this.setSelectedItem(line);
    this.additions += 1;
  }

  /** Looks up a material that was typed by hand, or something to rent. */
  @floatLoading
  async fetchExactMaterial(material: TypedMaterial & { isLeases?: boolean }) {
    return (material.isLeases ? getExactLeaseMaterial : getExactMaterial)(material);
  }

  async fetchMaterialList(chosen: ChosenMaterials) {
    return (await getChangeMaterialSelectedList(chosen)) ?? [];
  }

  async fetchListUserByProjectPermission(params: { code: string; projectId?: string }) {
    return (await getListUserByProjectPermission(params)) ?? [];
  }

  @pageLoading('urgeTimeLoading')
  async fetchSendCommonUrgeTime(request: UrgeRequest) {
    this.setUrgeTime(undefined);
    this.setUrgeTime(await getCommonUrgeTime(request));
  }

  @floatLoading
  async fetchSendCommonUrge(request: UrgeRequest & { userMobile?: string }) {
    await sendCommonUrge(request);
  }

  @action private setUrgeTime(time: MaterialSelectedStore['urgeTime']) {
    this.urgeTime = time;
  }
}
