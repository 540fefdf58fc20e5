import { action, computed, observableRef, runInAction } from 'mobx';
import { floatLoading } from '~/framework/loading';
import { type MaterialRow, materialList } from '~/services/Material/material';
import {
  type ApplicationMonths,
  type ApplicationRow,
  applyMaterialAdd,
  applyMaterialApplyUsers,
  applyMaterialDelete,
  applyMaterialDeleteItem,
  applyMaterialDetail,
  applyMaterialDraftPage,
  applyMaterialPage,
  getDynamicMaterialItem,
  getMaterialCount,
  getMaterialCountList,
  type MaterialApplication,
  type MaterialCountQuery,
} from '~/services/Procurement/materialApply';
import { getMaterialApprovalSetting, type MaterialApprovalSetting } from '~/services/Procurement/piecemeal';
import { ProjectFlowStore } from '~/stores/DataCenter/ProjectFlowStore';
import { overlaid } from '~/utils/objects';
import { getItem, MATERIAL_HISTORY, setItem } from '~/utils/storage';
import { keepCartByProject } from '../cartByProject';
import type { RootStore } from '../RootStore';
import { addOneToLibrary, addToLibrary, NEW_MATERIAL, newDraft, toCartLine } from './newMaterials';

const COUNT_PAUSE = 300;
const HISTORY_LENGTH = 30;

const keyOf = (line: MaterialRow) => line.materialId ?? line.id;

/** What an application says beside its materials. It waits with them while the person looks for one more. */
interface ApplicationNotes extends Pick<MaterialApplication, 'remark' | 'files'> {
  /** Whom the form had as approvers. */
  approvers: object;
}

const noNotes = (): ApplicationNotes => ({ approvers: {} });

/** A line without its ties to a saved application, so that it can go into a new one. */
const detachLine = ({ isDraft: _, id: _id, itemId: _item, ...line }: MaterialRow): MaterialRow => line;

/**
 * The cart in which a material application is put together. The shared one is for a new application; a draft, and
 * whatever else is written over something stored, has one of its own.
 */
export class MaterialInfoStore extends ProjectFlowStore {
  readonly materialListSearchStore = this.pagedInProject<MaterialRow>(materialList);
  readonly materialListStore = this.pagedInProject<MaterialRow>(materialList);
  readonly draftStore = this.pagedInProject<ApplicationRow>(applyMaterialDraftPage);
  readonly recordStore = this.pagedInProject<ApplicationRow, ApplicationMonths>(applyMaterialPage);
  readonly recordSearchStore = this.pagedInProject<ApplicationRow, ApplicationMonths>(applyMaterialPage);

  @observableRef accessor settingDetail: MaterialApprovalSetting = {};
  @observableRef accessor selectedList: readonly MaterialRow[] = [];
  @observableRef accessor notes = noNotes();
  @observableRef accessor dynamicMaterialItemsInfo: { itemList?: readonly MaterialRow[] | null } = {};
  /** The application or draft that is being edited. */
  @observableRef accessor detail: Partial<MaterialApplication> = {};
  /** What the service says of the quantities, by `supplierMaterial`. */
  @observableRef accessor materialCountMap: Readonly<Record<string, MaterialRow>> = {};
  @observableRef accessor addInfo: MaterialRow = NEW_MATERIAL;
  @observableRef accessor addInfoList: readonly MaterialRow[] = [newDraft()];
  @observableRef accessor searchHistories: readonly string[] = [];

  /** The last question about each material: answers to earlier ones are dropped. */
  private readonly countQuestions = new Map<string, object>();

  constructor(root: RootStore, { endsWithScreen = false } = {}) {
    super(root);
    if (endsWithScreen) return;
    keepCartByProject(root, {
      take: () => {
        const { selectedList, materialCountMap, notes } = this;
        return { selectedList, materialCountMap, notes };
      },
      put: (cart) => this.keep(cart ?? { selectedList: [], materialCountMap: {}, notes: noNotes() }),
      empty: () => this.clearSelected(),
    });
    getItem<string[]>(MATERIAL_HISTORY).then((stored) => {
      if (Array.isArray(stored)) this.keepHistory([...this.searchHistories, ...stored]);
    });
  }

  @computed get selectedListIds() {
    return this.selectedList.map(keyOf);
  }

  async getSetting(projectId: string | undefined) {
    const setting = (await getMaterialApprovalSetting(projectId)) ?? {};
    this.keep({ settingDetail: setting });
    return setting;
  }

  checkSelected(line: MaterialRow) {
    return this.selectedListIds.includes(keyOf(line));
  }

  /** Takes a line out of the cart, or puts it in. */
  @action setSelectedList(line?: MaterialRow) {
    if (!line) return;
    if (!this.checkSelected(line)) {
      this.selectedList = [...this.selectedList, line];
      return;
    }
    this.forgetCount(line.supplierMaterial);
    this.selectedList = this.selectedList.filter((one) => keyOf(one) !== keyOf(line));
  }

  @action settingItemsDate(ids: readonly unknown[], arrivalDate: string) {
    this.selectedList = this.selectedList.map((line) =>
      ids.includes(line.materialId) ? { ...line, arrivalDate } : line,
    );
  }

  /** The cart becomes these materials; those it holds already keep their quantity and date. */
  @action changeSelectedList(ids: readonly unknown[], isSearch?: boolean) {
    const rows = (isSearch ? this.materialListSearchStore : this.materialListStore).list;
    this.selectedList = ids.flatMap<MaterialRow>((id) => {
      const held = this.selectedList.find((line) => keyOf(line) === id);
      const row = rows.find((one) => keyOf(one) === id);
      return held ?? (row ? fromLibrary(row) : []);
    });
  }

  async delMaterialItem(line: MaterialRow) {
    if (line.isDraft) await applyMaterialDeleteItem({ id: line.id as string });
    if (this.checkSelected(line)) this.setSelectedList(line);
  }

  @action editMaterialItem(index: number, line: MaterialRow) {
    this.selectedList = this.selectedList.map((one, i) => (i === index ? line : one));
  }

  @action clearSelected() {
    this.selectedList = [];
    this.materialCountMap = {};
    this.notes = noNotes();
    this.countQuestions.clear();
  }

  @action setNotes(notes: Partial<ApplicationNotes>) {
    this.notes = { ...this.notes, ...notes };
  }

  @floatLoading
  async save(form: Partial<MaterialApplication>) {
    const stored = form.id && String(this.detail.id) === String(form.id) ? this.detail : undefined;
    const project = stored?.projectId ? undefined : await this.flowProject();
    return applyMaterialAdd({ ...stored, ...project, ...form, itemList: this.selectedList });
  }

  /** Loads an application into the cart; with `isItemsOnly` its lines begin a new one. */
  @floatLoading
  async getDetail(id?: string, isItemsOnly?: boolean) {
    if (!id) return void this.keep({ detail: {} });
    const application = await applyMaterialDetail({ id });
    runInAction(() => {
      if (!isItemsOnly) this.detail = application ?? {};
      this.selectedList = (application?.itemList ?? []).map((line) =>
        isItemsOnly ? detachLine(line) : { ...line, isDraft: true },
      );
      this.setNotes({ remark: application?.remark, files: application?.files });
      this.setProject(application ?? undefined);
    });
    return application;
  }

  /** Asks about a quantity once its typing pauses. */
  async getMaterialCount(query: MaterialCountQuery) {
    const key = query.supplierMaterial ?? '';
    const question = {};
    const isLatest = () => this.countQuestions.get(key) === question;
    this.countQuestions.set(key, question);
    await new Promise<void>((resolve) => setTimeout(resolve, COUNT_PAUSE));
    if (!isLatest()) return;
    if (!Number(query.applyCount)) return this.forgetCount(key);
    const count = await getMaterialCount(query);
    if (isLatest()) this.keep({ materialCountMap: { ...this.materialCountMap, [key]: count ?? {} } });
  }

  async getMaterialCountList(itemList: readonly MaterialCountQuery[]) {
    if (!itemList.length) return;
    const question = {};
    for (const { supplierMaterial } of itemList) this.countQuestions.set(supplierMaterial ?? '', question);
    const counts = ((await getMaterialCountList({ itemList })) ?? [])
      .map((count) => [count.supplierMaterial ?? '', count] as const)
      .filter(([key]) => this.countQuestions.get(key) === question);
    this.keep({ materialCountMap: { ...this.materialCountMap, ...Object.fromEntries(counts) } });
  }

  @action private forgetCount(supplierMaterial: string | null | undefined) {
    const { [supplierMaterial ?? '']: _, ...others } = this.materialCountMap;
    this.materialCountMap = others;
    this.countQuestions.delete(supplierMaterial ?? '');
  }

  @floatLoading
  delDraft(id: string) {
    return applyMaterialDelete({ id });
  }

  @action addInfoItem() {
    this.addInfoList = [...this.addInfoList, newDraft()];
  }

  @action editAddInfoItem(id: MaterialRow['id'], key: string, value: unknown) {
    this.addInfoList = this.addInfoList.map((draft) => (draft.id === id ? { ...draft, [key]: value } : draft));
  }

  @action copyAddInfo(draft: MaterialRow) {
    this.addInfoList = [...this.addInfoList, newDraft(draft)];
  }

  @action deleteAddInfoItem(id: MaterialRow['id']) {
    if (this.addInfoList.length > 1) this.addInfoList = this.addInfoList.filter((draft) => draft.id !== id);
  }

  @action initAddInfoList(fields?: MaterialRow) {
    this.addInfoList = [newDraft(fields)];
  }

  @action setAddInfo(fields: MaterialRow) {
    this.addInfo = { ...this.addInfo, ...fields };
  }

  /** Those who have applied in a project, or in the one that is being applied for. */
  async getApplyUsers(projectId?: string) {
    const id = projectId ?? (await this.flowProject()).projectId;
    return (await applyMaterialApplyUsers(id)) ?? [];
  }

  @floatLoading
  async addMaterialList(drafts: readonly MaterialRow[]) {
    const created = await addToLibrary(this.root, drafts, (await this.flowProject()).projectId);
    runInAction(() => {
      this.include(created.map((record, i) => toCartLine(record, drafts[i])));
      this.initAddInfoList();
    });
    return created;
  }

  @floatLoading
  async addMaterial() {
    const created = await addOneToLibrary(this.addInfo, (await this.flowProject()).projectId);
    if (created) {
      this.include([toCartLine(created)]);
      this.keep({ addInfo: NEW_MATERIAL });
    }
    return created;
  }

  /** The library answers a material that it has already with that one, which may be in the cart. */
  @action include(lines: readonly MaterialRow[]) {
    for (const line of lines) if (!this.checkSelected(line)) this.setSelectedList(line);
  }

  async getDynamicMaterialItemInfo(processId: string) {
    const figures = (await getDynamicMaterialItem(processId)) ?? {};
    this.keep({ dynamicMaterialItemsInfo: figures });
    return figures;
  }

  changeSearchContent(text: string) {
    this.setSearchHistories([text, ...this.searchHistories]);
  }

  setSearchHistories(texts: readonly string[]) {
    this.keepHistory(texts);
    setItem(MATERIAL_HISTORY, this.searchHistories);
  }

  @action private keepHistory(texts: readonly string[]) {
    this.searchHistories = [...new Set(texts)].slice(0, HISTORY_LENGTH);
  }
}

function fromLibrary({ id, ...row }: MaterialRow): MaterialRow {
  const available = row.surplusAvailableQuantity as number | undefined;
  return {
    ...overlaid({ surplusCount: available, applyCount: Number(available) > 0 ? available : '' }, row),
    materialId: row.materialId ?? id,
    unitName: row.unitName || row.unit,
  };
}
