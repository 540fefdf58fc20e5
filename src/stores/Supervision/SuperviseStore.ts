import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  type ExceptionMessage,
  type FlowNodeQuery,
  getCompanySupervise,
  getExceptionToday,
  getFlowNodePerson,
  getSuperviseSetting,
  getSupervisionHistory,
  getSupervisionHistoryFlowNode,
  getSupervisionHistoryFlowNodeStatistical,
  getSupervisionHistoryPerson,
  getSupervisionToday,
  getSupervisionTodayFlowNode,
  getSupervisionTodayPerson,
  type SuperviseConfigRow,
  setSuperviseEdit,
} from '~/services/Supervision/supervise';
import { getTodoTakePush, getUnFinishTodoConfig, todoSetTimerPush } from '~/services/Workbench/todo';

type InProject = { projectId?: string };

/** What the supervision screens show. Each keeps its own answers, as two may be open about different projects. */
export class SuperviseStore extends BaseStore {
  /** What went wrong at one node of a flow. */
  readonly todayFlowNodeListStore = this.pagedInProject<ExceptionMessage>(getExceptionToday);
  readonly historyFlowNodeListStore = this.pagedInProject<ExceptionMessage>(getSupervisionHistoryFlowNode);

  async fetchUnFinishTodoConfig() {
    return (await getUnFinishTodoConfig()) ?? {};
  }

  @floatLoading
  fetchTodoTakePush() {
    return getTodoTakePush();
  }

  @floatLoading
  fetchSetTodoTimerPush(params: { timingPush: boolean }) {
    return todoSetTimerPush(params);
  }

  /** The projects at risk. Of several cards that have some, the last one counts. */
  async fetchCompanySupervise() {
    const cards = (await getCompanySupervise()) ?? [];
    const card = cards.filter(({ code, slices }) => code === 'project' && slices?.length).at(-1);
    return card?.slices?.[0]?.data?.riskProjectList ?? [];
  }

  async fetchSuperviseSetting() {
    return (await getSuperviseSetting()) ?? {};
  }

  /** The loading layer stays until the screen has the settings anew. */
  @floatLoading
  async fetchSuperviseEdit(row: SuperviseConfigRow, reload: () => Promise<void>) {
    await setSuperviseEdit(row);
    await reload();
  }

  async fetchSupervisionToday(params: InProject) {
    return (await getSupervisionToday(await this.inProject(params))) ?? {};
  }

  async fetchSupervisionTodayPerson(params: InProject) {
    return (await getSupervisionTodayPerson(await this.inProject(params))) ?? [];
  }

  async fetchSupervisionHistory(params: InProject) {
    return (await getSupervisionHistory(await this.inProject(params))) ?? {};
  }

  async fetchSupervisionHistoryPerson(params: InProject) {
    return (await getSupervisionHistoryPerson(await this.inProject(params))) ?? {};
  }

  /** A node of the history, for all its name says. */
  async fetchSupervisionTodayFlowNode(query: FlowNodeQuery) {
    return (await getSupervisionTodayFlowNode(await this.inProject(query))) ?? [];
  }

  async fetchSupervisionHistoryFlowNodeStatistical(query: FlowNodeQuery) {
    return (await getSupervisionHistoryFlowNodeStatistical(await this.inProject(query))) ?? [];
  }

  async fetchFlowNodePerson(query: FlowNodeQuery) {
    return (await getFlowNodePerson(await this.inProject(query))) ?? [];
  }
}
