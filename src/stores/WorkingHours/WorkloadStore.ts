import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import type { WorkloadCalcRule, WorkloadModification, WorkloadUpdateLog } from '~/services/WorkingHours/workload';
import * as service from '~/services/WorkingHours/workload';
import { LOCKED } from '~/services/WorkingHours/workload';

type Query<Ask extends (query: never) => unknown> = Parameters<Ask>[0];

const IN_DAYS = 1;

/** The hours by which a team is paid: changing them, the rules behind them, and reporting them for good. */
export class WorkloadStore extends BaseStore {
  readonly modifyRecordStore = new PagedListStore<WorkloadUpdateLog>(service.getModifyRecordList, this.root);

  /** The workers of a team, and the unit in which their work is counted. */
  async getWorkloadList(query: Query<typeof service.getWorkloadList>) {
    const answer = await service.getWorkloadList(await this.inProject(query));
    return { workers: answer?.workerList ?? [], unit: answer?.type === IN_DAYS ? '工' : '小时' };
  }

  async getBatchWorkloadCalenderData(query: Query<typeof service.getBatchWorkloadCalenderData>) {
    return (await service.getBatchWorkloadCalenderData(await this.inProject(query))) ?? {};
  }

  /** A worker's month. Which of its days are locked is known of the whole team. */
  async getWorkloadDetailList(query: Query<typeof service.getWorkloadDetailList>) {
    const { month, teamId } = query;
    const [detail, ofTeam] = await Promise.all([
      service.getWorkloadDetailList(query),
      this.getBatchWorkloadCalenderData({ month, teamId }),
    ]);
    const locked = (ofTeam.list ?? []).filter(({ auditStatus }) => auditStatus === LOCKED).map(({ date }) => date);
    const recorded = new Map((detail?.list ?? []).map((day) => [day.date, day]));
    for (const date of locked) recorded.set(date, { ...recorded.get(date), date, auditStatus: LOCKED });
    return { ...detail, list: [...recorded.values()] };
  }

  @floatLoading
  submitWorkloadModifyList(modification: WorkloadModification) {
    return this.approving(service.submitWorkloadModifyList(modification));
  }

  async getWorkloadCalcRule(teamId?: string) {
    return (await service.getWorkloadCalcRule({ teamId })) ?? {};
  }

  @floatLoading
  async updateWorkloadCalcRule(rule: WorkloadCalcRule) {
    await service.updateWorkloadCalcRule(rule);
  }

  async getWorkloadDateRange(teamId?: string) {
    return (await service.getWorkloadDateRange(teamId)) ?? {};
  }

  async getWorkloadDetailData(query: Query<typeof service.getWorkloadDetailData>) {
    return (await service.getWorkloadDetailData(query)) ?? {};
  }

  @floatLoading
  commitWorkloadDetailData(report: Query<typeof service.commitWorkloadDetailData>) {
    return this.approving(service.commitWorkloadDetailData(report));
  }

  /** What has to be approved may wait for the person themselves. */
  private async approving(request: Promise<unknown>) {
    await request;
    this.root.homeStore.setRefresh(true);
  }
}
