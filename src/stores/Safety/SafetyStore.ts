import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { CheckedItem, SafetyCheckPlan } from '~/services/Safety/safety';
import * as api from '~/services/Safety/safety';

type Sent<Send extends (params: never) => unknown> = Parameters<Send>[0];

/** Safety checks: their plans, what is due, what was found, and who is late with putting it right. */
export class SafetyStore extends BaseStore {
  readonly securityListStore = this.pagedInProject<SafetyCheckPlan>(async (query) =>
    api.fetchSecurityCheckList({ companyId: await this.root.getCompanyId(), ...query }),
  );
  readonly allTasksStore = this.pagedInProject<CheckedItem>(api.getAllTasks);

  async fetchSafetyCheckList(params: Sent<typeof api.getSafetyCheckList>) {
    return api.getSafetyCheckList(await this.inProject(params));
  }

  @floatLoading
  fetchAddSecurityCheck(plan: SafetyCheckPlan) {
    return this.changing(api.fetchAddSecurityCheck(plan));
  }

  fetchSecurityCheckDetail(params: { id: string }) {
    return api.fetchSecurityCheckDetail(params);
  }

  async fetchSecurityTemplate(params?: { name?: string }) {
    return (await api.fetchSecurityTemplate(params)) ?? [];
  }

  @floatLoading
  fetchAddQualified(check: Sent<typeof api.getAddQualified>) {
    return this.changing(api.getAddQualified(check));
  }

  @floatLoading
  fetchAddUnQualified(check: Sent<typeof api.getAddUnQualified>) {
    return this.changing(api.getAddUnQualified(check));
  }

  @floatLoading
  fetchAddOther(problem: Sent<typeof api.getAddOther>) {
    return this.changing(api.getAddOther(problem));
  }

  async fetchCheckRecordList(params: Sent<typeof api.getCheckRecordList>) {
    return (await api.getCheckRecordList(await this.inProject(params))) ?? [];
  }

  async fetchCheckRectifyList(params: Sent<typeof api.getCheckRectifyList>) {
    return (await api.getCheckRectifyList(await this.inProject(params))) ?? {};
  }

  async fetchTasksRecordList(params: Sent<typeof api.getTasksRecordList>) {
    return api.getTasksRecordList(await this.inProject(params));
  }

  async fetchRiskProjectList() {
    return (await api.getRiskProjectList()) ?? [];
  }

  async fetchSafetyRiskList(params: Sent<typeof api.getSafetyRiskList>) {
    return (await api.getSafetyRiskList(await this.inProject(params))) ?? {};
  }

  fetchRectify(params: { id: string }) {
    return api.getRectify(params);
  }

  fetchSecurityCheck(params: { id: string }) {
    return api.getSecurityCheck(params);
  }

  fetchUrgeCheck(urge: Sent<typeof api.getUrgeCheck>) {
    return api.getUrgeCheck(urge);
  }

  fetchUrgeRectify(urge: Sent<typeof api.getUrgeRectify>) {
    return api.getUrgeRectify(urge);
  }

  fetchCheckWaitHurry(urge: Sent<typeof api.getCheckWaitHurry>) {
    return api.getCheckWaitHurry(urge);
  }

  /** The home page counts what waits for the person. */
  private async changing(request: Promise<unknown>) {
    const answer = await request;
    this.root.homeStore.setRefresh(true);
    return answer;
  }
}
