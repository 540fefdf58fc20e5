import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import {
  getListByCompany,
  getListByUser,
  getWorkbenchAssociate,
  getWorkbenchDirect,
  getWorkbenchException,
} from '~/services/DataCenter/projectHealth';
import { getMaterialBoardData } from '~/services/Material/materialBoard';
import {
  type EntranceGroup,
  type EntranceItem,
  type FootprintRecord,
  getApprovalCommonEntrance,
  getApprovalEntranceList,
  getEditApprovalCommonEntrance,
  getEditCommonEntrance,
  getEntranceList,
  getFeatureSearchList,
  getHomeEntrance,
  getListFootprint,
  getQuickEntranceList,
} from '~/services/Workbench/workbench';
import { uriPrefix } from '~/utils/links';

type InProject = { projectId?: string };

/** The tile that ends a grid of common entries. */
export const viewAllTile = (link: string): EntranceItem => ({
  showName: '查看全部',
  local: true,
  scheme: uriPrefix + link,
});

/** The home page's own way to all functions comes in the same list, but is nothing that one can choose. */
const withoutMore = (entries: readonly EntranceItem[] | null | undefined) =>
  (entries ?? []).filter((entry) => !entry.isMore);
const getCommon = async (params?: InProject) =>
  withoutMore((await getHomeEntrance(params))?.commonUsed?.quickEntrances);

/** The functions that the person may open, those they use most, and how the projects are doing. */
export class WorkBenchStore extends BaseStore {
  readonly footprintStore = new PagedListStore<FootprintRecord>(getListFootprint, this.root, () => ({
    projectId: this.root.projectId,
  }));

  @observableRef accessor approvalCommonList: readonly EntranceItem[] = [];
  @observableRef accessor companyEntranceList: readonly EntranceGroup[] = [];
  @observableRef accessor projectEntranceList: readonly EntranceGroup[] = [];
  @observableRef accessor approvalEntrance: readonly EntranceGroup[] = [];
  @observableRef accessor projectAndCommonEntranceList: readonly EntranceGroup[] = [];
  @observableRef accessor quickEntranceList: readonly EntranceItem[] = [];
  @observableRef accessor featureSearchList: readonly EntranceItem[] = [];
  @observableRef accessor editEntrance: object = {};
  @observableRef accessor editApprovalEntrance: object = {};
  @observableRef accessor materialKanBan: object = {};

  fetchCompanyCommonList() {
    return getCommon();
  }

  /** Without a project the service answers with the company's entries. */
  fetchCommonList(params: InProject) {
    return getCommon(params);
  }

  fetchEntranceList(params?: InProject): Promise<readonly EntranceGroup[]> {
    const field = params?.projectId ? 'projectEntranceList' : 'companyEntranceList';
    return this.keepNewest(field, getEntranceList(params), [], params?.projectId || undefined);
  }

  fetchProjectEntranceList(params: InProject) {
    const load = async () => {
      const groups = (await getEntranceList(params)) ?? [];
      const list = [...(await getCommon(params)), viewAllTile('commonEdit/index?type=project&maxNum=19')];
      return [{ label: '每日必做', list }, ...groups];
    };
    return this.keepNewest('projectAndCommonEntranceList', load(), [], params.projectId);
  }

  @floatLoading
  fetchApprovalEntranceList() {
    return this.keepNewest('approvalEntrance', getApprovalEntranceList(), []);
  }

  @floatLoading
  fetchApprovalCommonEntrance() {
    return this.keepNewest('approvalCommonList', getApprovalCommonEntrance(), []);
  }

  @floatLoading
  fetchQuickEntranceList(params?: object) {
    return this.keepNewest('quickEntranceList', getQuickEntranceList(params), []);
  }

  @floatLoading
  fetchEditCommonEntrance(body: InProject & { list: string[] }) {
    return this.keepNewest('editEntrance', getEditCommonEntrance(body), {});
  }

  @floatLoading
  fetchEditApprovalCommonEntrance(body: { list: string[] }) {
    return this.keepNewest('editApprovalEntrance', getEditApprovalCommonEntrance(body), {});
  }

  @floatLoading
  fetchFeatureSearchList(params: InProject & { name?: string }) {
    return this.keepNewest('featureSearchList', getFeatureSearchList(params), [], params.projectId);
  }

  /** 1 asks for all projects of the company, anything else for the person's own. */
  async fetchWorkProjectList(kind?: unknown) {
    return (await (kind === 1 ? getListByCompany() : getListByUser())) ?? {};
  }

  async fetchWorkbenchSummary({ isDirect, projectId }: InProject & { isDirect?: boolean }) {
    const ask = isDirect ? getWorkbenchDirect : getWorkbenchAssociate;
    return (await ask({ projectId })) ?? {};
  }

  async fetchException(params: InProject) {
    return (await getWorkbenchException(params)) ?? {};
  }

  async fetchMaterialBoard(params: InProject) {
    return (await getMaterialBoardData(params)) ?? {};
  }

  /** What was done last in a project. */
  async fetchLatestFootprints(params: InProject) {
    return (await getListFootprint({ ...params, current: 1, size: 3 }))?.records ?? [];
  }

  @floatLoading
  fetchMaterialKanBan() {
    return this.keepNewest('materialKanBan', getMaterialBoardData({}), {});
  }
}
