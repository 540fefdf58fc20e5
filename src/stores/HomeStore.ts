import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { getSuperviseSetting, type SuperviseConfig } from '~/services/Supervision/supervise';
import {
  type AuthInfo,
  getAuthInfo,
  getFeedback,
  getHomeBanner,
  getHomeProjectList,
  getProjectAdmin,
  type ProjectOption,
} from '~/services/Workbench/home';
import { getHomeCountDay, getHomeSummary, type HomeSummary } from '~/services/Workbench/todo';
import { getHomeEntrance } from '~/services/Workbench/workbench';

/** The project home page, the summary of the company to-dos, and what the 我的 pages show. */
export class HomeStore extends BaseStore {
  @observableRef accessor todoData: HomeSummary = {};
  /** Raised by whoever changes the person's to-dos; the to-do tab reloads then. */
  @observable accessor needRefresh = false;
  @observableRef accessor persionProjectList: readonly ProjectOption[] = [];
  @observableRef accessor projectsLoading: LoadingFlag;
  @observableRef accessor authInfo: AuthInfo = {};
  @observableRef accessor projectAdmin: { type?: number } = {};
  @observableRef accessor superviseConfig: SuperviseConfig = {};
  @observableRef accessor feedback: object = {};

  @action setRefresh(value: boolean) {
    this.needRefresh = value;
  }

  async getTodoData() {
    this.setRefresh(false);
    await this.keepNewest('todoData', getHomeSummary(), {});
  }

  /** What the person has arranged for a project. */
  async fetchHomeEntrance(params?: { projectId?: string }) {
    const query = params && 'projectId' in params ? params : await this.inProject(params);
    return (await getHomeEntrance(query))?.commonUsed?.quickEntrances ?? [];
  }

  @floatLoading
  async fetchHomeBanner(params?: object) {
    return (await getHomeBanner(await this.inProject(params)))?.records ?? [];
  }

  @floatLoading
  async fetchHomeCountDay(params?: object) {
    return (await getHomeCountDay({ ...params, size: 2, current: 1 })) ?? {};
  }

  @floatLoading
  @pageLoading('projectsLoading')
  async fetchHomeProjects() {
    const projects = await getHomeProjectList();
    this.keep({ persionProjectList: projects?.projectList ?? [] });
  }

  @floatLoading
  async fetchAuthInfo() {
    const info = getAuthInfo();
    await this.keepNewest('authInfo', info, {});
    return info;
  }

  @floatLoading
  async fetchProjectAdmin(params: { userId?: string; projectId?: string }) {
    const admin = await getProjectAdmin(params);
    this.keep({ projectAdmin: admin ?? {} });
    return admin;
  }

  async fetchSuperviseConfig(params: object) {
    const config = await getSuperviseSetting(params);
    this.keep({ superviseConfig: config ?? {} });
    return config;
  }

  @floatLoading
  async fetchFeedback(params: object) {
    const answer = await getFeedback(params);
    this.keep({ feedback: answer ?? {} });
    return answer;
  }
}
