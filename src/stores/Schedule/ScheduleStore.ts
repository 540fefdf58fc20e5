import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  type ActualDates,
  addProjectSchedule,
  changeConstructionPeriod,
  getProjectScheduleDelayList,
  getRecordCreatorList,
  getRecordList,
  getRecordTypeList,
  getRoportOverview,
  getScheduleDetail,
  type ProjectSchedule,
  type ScheduleDelay,
  type ScheduleLogEntry,
  submitMatters,
} from '~/services/Schedule/schedule';
import { refuse } from '~/utils/feedback';

export const PLAN_UNREAD = '没有读到进度计划，请稍后重试';

/** What a save comes to, given the plan that the service has. */
export interface PlanToSave {
  /** Missing when the service has it all already. */
  plan?: ProjectSchedule;
  /** To be agreed to first. */
  question?: string;
}

export interface RecordFilterGroup {
  code: 'type' | 'creator';
  data: readonly { id: string | number; title: string }[];
}

/** What is asked and sent about a project's schedule. Each screen keeps the plan that it has loaded itself. */
export class ScheduleStore extends BaseStore {
  readonly projectScheduleDelayListStore = this.pagedInProject<ScheduleDelay>(getProjectScheduleDelayList);

  /** An answer that doesn't say whether there is a plan counts as none: over an empty one, all would be lost. */
  async getDetail(projectId?: string): Promise<ProjectSchedule> {
    const detail = await getScheduleDetail(projectId);
    if (detail?.hasSchedule == null) refuse(PLAN_UNREAD);
    return detail;
  }

  /**
   * Stores a plan in place of the one that the service has. `build` gets that one as it is now, for others may have
   * changed it meanwhile. Once the person has agreed to a question, it is read again: answering takes time, too.
   */
  async saveProjectSchedule(
    projectId: string | undefined,
    build: (current: ProjectSchedule) => PlanToSave,
    ask: (question: string) => Promise<unknown>,
    agreed?: string,
  ): Promise<unknown> {
    const current = this.getDetail(projectId);
    this.root.loading.setFullLoading(current);
    const { plan, question } = build(await current);
    if (question && question !== agreed) {
      await ask(question);
      return this.saveProjectSchedule(projectId, build, ask, question);
    }
    return plan && this.addProjectSchedule(plan);
  }

  @floatLoading
  addProjectSchedule(plan: ProjectSchedule) {
    return addProjectSchedule(plan);
  }

  /** A matter as the service has it now. */
  @floatLoading
  async findMatter(projectId: string, id: string) {
    const { scheduleNodeList } = await this.getDetail(projectId);
    return scheduleNodeList?.flatMap(({ mattersBOS }) => mattersBOS ?? []).find((matter) => matter.id === id);
  }

  @floatLoading
  submitMatters(entry: ActualDates) {
    return submitMatters(entry);
  }

  @floatLoading
  changeConstructionPeriod(change: ScheduleDelay) {
    return changeConstructionPeriod(change);
  }

  async fetchScheduleReportData(params: { projectId?: string }) {
    return (await getRoportOverview(params)) ?? {};
  }

  /** Each caller has a list of its own. */
  getRecordPageStore(projectId?: string) {
    return this.pagedInProject<ScheduleLogEntry>(getRecordList, { projectId });
  }

  /** What the records of a project can be narrowed to. */
  async fetchRecordFilterList(projectId?: string): Promise<RecordFilterGroup[]> {
    const [types, creators] = await Promise.all([getRecordTypeList(), getRecordCreatorList({ projectId })]);
    return [
      { code: 'type', data: (types ?? []).map(({ type, typeText }) => ({ id: type, title: typeText ?? '' })) },
      {
        code: 'creator',
        data: (creators ?? []).flatMap(({ creator }) => (creator ? [{ id: creator, title: creator }] : [])),
      },
    ];
  }
}
