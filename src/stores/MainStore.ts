import { action, computed, observableRef, runInAction } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import * as host from '~/native/NativeBridge';
import type { CompanyInfo } from '~/native/records';
import { getProjectList } from '~/services/Organization/permission';
import { getMomentHasPermission, type MomentPermission } from '~/services/SiteCircle/siteCircle';
import { getCompanySupervise, type SuperviseCard, setSuperviseEdit } from '~/services/Supervision/supervise';
import {
  type CompanyOption,
  getCompanyList,
  getDailyDay,
  getForceRead,
  getForceRemindMessage,
  getProjectPositionList,
  getSuperviseProjectList,
  getUserCards,
  type ProjectOption,
} from '~/services/Workbench/home';
import {
  getHomeCountDay,
  getTodoForUser,
  getTodoUrge,
  getUnFinishTodoConfig,
  type TodoPage,
  type TodoRecord,
  type TodoUser,
} from '~/services/Workbench/todo';
import { isSameId } from '~/utils/ids';
import { quietly } from '~/utils/quietly';

/** Context and lists of the company workspace tabs. */
export class MainStore extends BaseStore {
  @observableRef accessor countDayData: TodoPage = {};
  @observableRef accessor forewarningData: TodoPage = {};
  @observableRef accessor projectData: object = {};
  @observableRef accessor companyList: readonly CompanyOption[] = [];
  @observableRef accessor projectPositionList: readonly ProjectOption[] = [];
  @observableRef accessor dailyDay: object = {};
  @observableRef accessor forceRemindList: readonly object[] = [];
  @observableRef accessor forceRead: object = {};
  @observableRef accessor superviseList: readonly SuperviseCard[] = [];
  @observableRef accessor superviseProjectList: readonly object[] = [];
  @observableRef accessor momentHasPermission: MomentPermission = {};
  @observableRef accessor superviseEdit: object = {};
  @observableRef accessor companyInfo: { companyId?: string; companyName?: string; tenantId?: string } = {};
  @observableRef accessor projectInfo: Partial<ProjectOption> = {};
  /** The project that the data centre shows. */
  @observableRef accessor permissionProjectInfo: Partial<ProjectOption> = {};
  @observableRef accessor projectList: readonly ProjectOption[] = [];
  @observableRef accessor projectListLoading: LoadingFlag;
  @observableRef accessor regulatoryTodo: readonly TodoUser[] = [];
  @observableRef accessor urgeTodo: object = {};

  /** The open to-dos of one person. */
  get regulatoryTodoStore() {
    this.todos ??= new PagedListStore<TodoRecord>(getTodoForUser, this.root);
    return this.todos;
  }

  private todos?: PagedListStore<TodoRecord>;

  /** The company whose projects have been asked for. */
  private projectsOf?: string;
  /** The project with which the data centre's came last. */
  private permittedFor?: string;
  private rightsFailed = false;

  /** The projects that the person can switch to. */
  @computed get offeredProjects() {
    return this.projectPositionList.filter(({ type }) => type !== 1);
  }

  fetchHomeCountDay(params: { complete?: boolean; timer?: boolean }) {
    const page = getHomeCountDay({ ...params, size: 2, current: 1 });
    return this.keepNewest(params.timer ? 'forewarningData' : 'countDayData', page, {});
  }

  /** Makes another company the current one. Nothing of the former stays, its project least of all. */
  @action switchCompany(company: CompanyOption) {
    const { root } = this;
    host.setCompanyInfo(company);
    root.setProjectInfo({ type: 1, id: '', name: '' });
    root.setCompanyInfo(company);
    root.forgetAnswers();
    this.projectInfo = {};
    this.permissionProjectInfo = {};
    this.projectList = [];
    this.projectListLoading = undefined;
    this.projectsOf = undefined;
    this.setCompanyInfo(company);
    this.loadRights();
  }

  @action renameProject(id: string, name: string) {
    const renamed = <Project extends Partial<ProjectOption>>(project: Project) =>
      isSameId(project.id, id) ? { ...project, name } : project;
    this.projectInfo = renamed(this.projectInfo);
    this.permissionProjectInfo = renamed(this.permissionProjectInfo);
    this.projectPositionList = this.projectPositionList.map(renamed);
    this.projectList = this.projectList.map(renamed);
  }

  switchProject(project: ProjectOption) {
    const { root } = this;
    const projectId = project.id;
    root.setProjectInfo(project);
    const shown = this.setProjectInfo(project);
    shown.catch(() => {
      this.projectsOf = undefined;
    });
    quietly(
      this.fetchMainDataCenter({ projectId }),
      root.permissionStore.fetchPermissionTree({ projectId }),
      root.dataStore.fetchHasPermission(),
      root.dataStore.fetchProjectHasPermission(),
    );
    return shown;
  }

  /** Tabs and buttons that need a right stay hidden until the service has granted it. */
  loadRights() {
    const { permissionStore, dataStore } = this.root;
    this.rightsFailed = false;
    Promise.all([
      permissionStore.fetchPermissionTree(),
      permissionStore.fetchAddressBookHasPermission({ code: 'company_addressbook' }),
      dataStore.fetchHasPermission(),
      dataStore.fetchProjectHasPermission(),
    ]).catch(() => {
      this.rightsFailed = true;
    });
  }

  /** Loads the person's projects in this company. The host's stays the current one if it is among them. */
  @pageLoading('projectListLoading')
  async loadProjects() {
    const { companyId } = this.companyInfo;
    const [currentId] = await Promise.all([this.root.getProjectId(), this.fetchProjectPositionList()]);
    if (companyId !== this.companyInfo.companyId) return;
    const current = this.offeredProjects.find(({ id }) => isSameId(id, this.root.projectId || currentId));
    if (!current && this.offeredProjects.length) await this.switchProject(this.offeredProjects[0]);
    else if (current && current.id !== this.permittedFor) await this.setProjectInfo(current);
  }

  /** For a pull-down or a retry. */
  reloadWorkspace() {
    if (this.rightsFailed) this.loadRights();
    return this.loadProjects();
  }

  /** For the tabs, each of which asks when it is shown: loads only what hasn't been asked for, or has failed. */
  async loadWhatIsMissing() {
    if (this.rightsFailed) this.loadRights();
    if (this.projectsOf === this.companyInfo.companyId) return;
    this.projectsOf = this.companyInfo.companyId;
    await this.loadProjects().catch(() => {
      this.projectsOf = undefined;
    });
  }

  async fetchMainDataCenter(params: { projectId: string }) {
    return this.keepNewest('projectData', getUserCards(params), {}, params.projectId);
  }

  async fetchCompanyList(params?: object) {
    return this.answered('companyList', await getCompanyList(params), []);
  }

  async fetchProjectPositionList(params?: object) {
    return this.keepNewest('projectPositionList', getProjectPositionList(params), []);
  }

  async fetchDailyDay(params?: object) {
    return this.answered('dailyDay', await getDailyDay(params));
  }

  async fetchForceRemindMessage(params?: object) {
    return this.answered('forceRemindList', await getForceRemindMessage(params), []);
  }

  async fetchForceRead(params?: object) {
    return this.answered('forceRead', await getForceRead(params));
  }

  async fetchSuperviseList() {
    return this.keepNewest('superviseList', getCompanySupervise(), []);
  }

  async fetchSuperviseProjectList(params?: object) {
    return this.answered('superviseProjectList', await getSuperviseProjectList(params), []);
  }

  async fetchMomentHasPermission() {
    return this.keepNewest('momentHasPermission', getMomentHasPermission(), {});
  }

  @floatLoading
  async fetchSuperviseEdit(params: object) {
    return this.answered('superviseEdit', await setSuperviseEdit(params));
  }

  @action setCompanyInfo(company: CompanyInfo) {
    this.companyInfo = { companyId: company.id, companyName: company.name, tenantId: company.tenantId };
  }

  async setProjectInfo(project: ProjectOption) {
    this.keep({ projectInfo: { ...project } });
    this.permittedFor = undefined;
    const permitted = (await getProjectList({ code: 'project_datacenter' })) ?? [];
    if (this.projectInfo.id !== project.id) return;
    runInAction(() => {
      this.permittedFor = project.id;
      this.projectList = permitted;
      const shown = permitted.some((one) => one.id === project.id) ? project : permitted[0];
      if (shown) this.permissionProjectInfo = { ...shown };
    });
  }

  async fetchRegulatoryTodo(params: { size?: number }) {
    const config = getUnFinishTodoConfig(params);
    await this.keepNewest(
      'regulatoryTodo',
      config.then((answer) => answer?.users),
      [],
    );
    return config;
  }

  async fetchUrgeTodo(params: { todoId: string }) {
    return this.answered('urgeTodo', await getTodoUrge(params));
  }

  /** Keeps an answer in its field; nothing answered leaves the field empty. */
  @action private answered<K extends keyof this>(field: K, answer: this[K] | null, empty = {} as object) {
    this[field] = answer ?? (empty as this[K]);
    return answer;
  }
}
