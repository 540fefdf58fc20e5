import { action, observableRef, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { floatLoading } from '../framework/loading';
import { PagedListStore } from '../framework/PagedListStore';
import type { CompanyInfo } from '../native/records';
import { getProjectList } from '../services/dataCenter';
import {
  type EntranceItem,
  getCompanyList,
  getDailyDay,
  getForceRead,
  getForceRemindMessage,
  getHomeCountDay,
  getHomeEntrance,
  getMomentHasPermission,
  getProjectPositionList,
  getSuperviseEdit,
  getSuperviseList,
  getSuperviseProjectList,
  getTodoForUser,
  getTodoUrge,
  getUserCards,
  type HomeEntrances,
  type MomentPermission,
  type ProjectOption,
  type SuperviseCard,
  type TodoPage,
  type TodoRecord,
} from '../services/home';
import { getUnFinishTodoConfig, type TodoUser } from '../services/supervise';

/** Context and lists of the company workspace tabs. */
export class MainStore extends BaseStore {
  @observableRef accessor countDayData: TodoPage = {};
  @observableRef accessor forewarningData: TodoPage = {};
  @observableRef accessor projectData: object = {};
  @observableRef accessor companyList: readonly object[] = [];
  @observableRef accessor projectPositionList: readonly ProjectOption[] = [];
  @observableRef accessor commonList: readonly EntranceItem[] = [];
  @observableRef accessor commonInfo: HomeEntrances = {};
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
  @observableRef accessor regulatoryTodo: readonly TodoUser[] = [];
  @observableRef accessor urgeTodo: object = {};

  /** The open to-dos of one person. */
  get regulatoryTodoStore() {
    this.todos ??= new PagedListStore<TodoRecord>(getTodoForUser, this.root);
    return this.todos;
  }

  private todos?: PagedListStore<TodoRecord>;

  async fetchHomeCountDay(params: { complete?: boolean; timer?: boolean }) {
    const page = await getHomeCountDay({ ...params, size: 2, current: 1 });
    runInAction(() => {
      if (params.timer) this.forewarningData = page ?? {};
      else this.countDayData = page ?? {};
    });
    return page;
  }

  async fetchMainDataCenter(params: { projectId: string }) {
    return this.answered('projectData', await getUserCards(params));
  }

  async fetchCompanyList(params?: object) {
    return this.answered('companyList', await getCompanyList(params), []);
  }

  async fetchProjectPositionList(params?: object) {
    return this.answered('projectPositionList', await getProjectPositionList(params), []);
  }

  async fetchCommonList(params?: object) {
    const entrances = await getHomeEntrance(params);
    this.keep({ commonInfo: entrances ?? {}, commonList: entrances?.commonUsed?.quickEntrances ?? [] });
    return this.commonList;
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
    return this.answered('superviseList', await getSuperviseList(), []);
  }

  async fetchSuperviseProjectList(params?: object) {
    return this.answered('superviseProjectList', await getSuperviseProjectList(params), []);
  }

  async fetchMomentHasPermission() {
    return this.answered('momentHasPermission', await getMomentHasPermission());
  }

  @floatLoading
  async fetchSuperviseEdit(params: object) {
    return this.answered('superviseEdit', await getSuperviseEdit(params));
  }

  @action setCompanyInfo(company: CompanyInfo) {
    this.companyInfo = { companyId: company.id, companyName: company.name, tenantId: company.tenantId };
  }

  async setProjectInfo(project: ProjectOption) {
    this.keep({ projectInfo: { ...project } });
    const permitted = (await getProjectList({ code: 'project_datacenter' })) ?? [];
    runInAction(() => {
      this.projectList = permitted;
      const shown = permitted.some((one) => one.id === project.id) ? project : permitted[0];
      if (shown) this.permissionProjectInfo = { ...shown };
    });
  }

  async fetchRegulatoryTodo(params: object) {
    const config = await getUnFinishTodoConfig(params);
    this.keep({ regulatoryTodo: config?.users ?? [] });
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
