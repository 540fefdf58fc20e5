import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { editCommonList, getDataCenter, type HomeModuleEntry } from '~/services/DataCenter/dashboard';
import { getHasPermission, getListUserByPermission, type RightAnswer } from '~/services/Organization/permission';
import {
  type FlowException,
  getFlowPersonnelList,
  getSuperviseTabFlowExceptionList,
  getSuperviseTabFlowList,
  getSuperviseTabList,
} from '~/services/Supervision/businessFlow';

type FlowQuery = { projectId?: string; type: string };

/** The data centre: who may see it, its cards, and how a project's business flows run. */
export class DataStore extends BaseStore {
  @observableRef accessor permissionData: RightAnswer = {};
  @observableRef accessor permissionProjectData: RightAnswer = {};

  @observableRef accessor listUserByPermission: readonly object[] = [];

  /** What has gone wrong at one node of a flow. */
  readonly flowExceptionPageStore = this.pagedInProject<FlowException>(getSuperviseTabFlowExceptionList);

  fetchHasPermission() {
    return this.keepNewest('permissionData', getHasPermission({ code: 'company_datacenter' }), {});
  }

  /** Asks about no project: it is granted to whoever may see any. */
  fetchProjectHasPermission() {
    return this.keepNewest('permissionProjectData', getHasPermission({ code: 'project_datacenter' }), {});
  }

  fetchListUserByPermission() {
    const code = 'setting-account,setting-permission';
    return this.keepNewest('listUserByPermission', getListUserByPermission({ code }), []);
  }

  /** Without a project, the cards of the company. */
  async fetchDataCenter(params: { projectId?: string } = {}) {
    return (await getDataCenter(params)) ?? {};
  }

  fetchEditCommonList(body: { common: readonly HomeModuleEntry[]; projectId?: string }) {
    return editCommonList(body);
  }

  async fetchSuperviseTabList(params: { projectId?: string }) {
    return (await getSuperviseTabList(await this.inProject(params))) ?? [];
  }

  async fetchSuperviseTabFlowList(params: FlowQuery) {
    return (await getSuperviseTabFlowList(await this.inProject(params))) ?? [];
  }

  /** The people responsible for one node of a flow. */
  async fetchFlowPersonnelList(params: FlowQuery & { nodeType?: string | null }) {
    return (await getFlowPersonnelList(await this.inProject(params))) ?? [];
  }
}
