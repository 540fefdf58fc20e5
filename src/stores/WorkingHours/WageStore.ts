import { action, observable } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { TeamRecord } from '~/services/Workforce/team';
import * as service from '~/services/WorkingHours/wage';
import { BASE, BONUS, type WageApplication } from '~/services/WorkingHours/wage';
import { sumOf } from '~/utils/amounts';
import { Toast } from '~/utils/feedback';

type Query<Ask extends (query: never) => unknown> = Parameters<Ask>[0];

/** Applying for wages, and what has been paid. */
export class WageStore extends BaseStore {
  readonly applyRecordStore = this.pagedInProject<service.WageApplyRecord>(service.applyPageService);

  /** Bonuses as typed, by the worker's `baseId`. Those of an earlier application are offered again. */
  readonly applyAchbonusPrices = observable.map<string, string>();

  @action inputAchbonusPrice(baseId: string, text: string) {
    this.applyAchbonusPrices.set(baseId, text);
  }

  /** The sum of what is typed for these workers. */
  achbonusPricesTotal(lines: readonly { baseId: string }[]) {
    return sumOf(lines, ({ baseId }) => this.applyAchbonusPrices.get(baseId));
  }

  async getFormanList(query?: { teamId?: string | null }) {
    return (await service.summayFormanListService(await this.inProject(query))) ?? {};
  }

  async getFormanDetail(query: Query<typeof service.summayFormanDetailService>) {
    return (await service.summayFormanDetailService(query)) ?? {};
  }

  async getApplyBaseWages(query: Query<typeof service.applyBasewagesWorkerDetailService>) {
    return (await service.applyBasewagesWorkerDetailService(query))?.list ?? [];
  }

  async getApplyAchbonusWages(query: Query<typeof service.applyAchbonusWorkerDetailService>) {
    return (await service.applyAchbonusWorkerDetailService(query))?.list ?? [];
  }

  async getSummaryWorkerList() {
    return (await service.summaryWorkerListService(await this.inProject())) ?? {};
  }

  async getWorkerList(query: Query<typeof service.applyWorkerListService>) {
    return (await service.applyWorkerListService(query))?.list ?? [];
  }

  async checkWorkerInfo(query: Query<typeof service.checkWorkerInfo>) {
    return (await service.checkWorkerInfo(query))?.list ?? [];
  }

  async getWorkerSummaryDetail(query: Query<typeof service.summaryWorkerDetailService>) {
    return (await service.summaryWorkerDetailService(await this.inProject(query))) ?? {};
  }

  async getApplyTotal() {
    return (await service.applyTotalService(await this.inProject())) ?? {};
  }

  async getSummaryProjectList() {
    return (await service.summaryProjectListService(await this.inProject())) ?? {};
  }

  async getWageLaborDetail(type: number | undefined, id: string) {
    const ask = type === BONUS ? service.applyAchbonusDetailService : service.applyBasewagesDetailService;
    return (await ask(id))?.list ?? [];
  }

  @floatLoading
  async applyAdd(application: WageApplication) {
    const projectId = application.projectId || undefined;
    await service.applyAddService(await this.inProject({ ...application, projectId }));
    Toast.show('申请成功');
    this.root.tagStore.tag('WageApplyTotalTag');
    // Its approval may wait for the person themselves.
    this.root.homeStore.setRefresh(true);
  }

  applyBaseAdd(team: TeamRecord, month: string, remarks: string, lines: readonly service.BaseWageLine[]) {
    return this.applyAdd({
      ...aboutTeam(team, month, remarks),
      paymentType: BASE,
      applyTotal: sumOf(lines, 'baseWages'),
      paymentTargets: lines.map(({ baseId, baseWages }) => ({ baseId, paymentMoney: baseWages })),
    });
  }

  /** Only for those for whom something was typed. */
  applyAchbonusAdd(team: TeamRecord, month: string, remarks: string, lines: readonly service.MeritWageLine[]) {
    return this.applyAdd({
      ...aboutTeam(team, month, remarks),
      paymentType: BONUS,
      applyTotal: this.achbonusPricesTotal(lines),
      paymentTargets: lines
        .filter(({ baseId }) => this.applyAchbonusPrices.has(baseId))
        .map(({ baseId }) => ({ baseId, paymentMoney: this.applyAchbonusPrices.get(baseId) })),
    });
  }
}

const aboutTeam = ({ teamId, projectId }: TeamRecord, month: string, remarks: string) => ({
  teamId,
  projectId,
  month,
  remarks,
});
