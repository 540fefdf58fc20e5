import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import type { ConstructionLogEntry, ConstructionLogOverviewItem } from '~/services/Diary/constructionLog';
import * as logs from '~/services/Diary/constructionLog';
import type { CostSubItem } from '~/services/Diary/diary';
import * as api from '~/services/Diary/diary';
import type { CompanyDiaryDay } from '~/services/Diary/diarySummary';
import * as summaries from '~/services/Diary/diarySummary';
import * as counts from '~/services/Diary/headcount';
import { getStockHistoryPartList } from '~/services/Stock/stock';

type Sent<Send extends (params: never) => unknown> = Parameters<Send>[0];
type InProject = { projectId?: string };

/** The names of all sub-items, each behind those above it: 主体结构/二层. */
const pathsOf = (items: CostSubItem['children'], above = ''): { name: string }[] =>
  (items ?? []).flatMap(({ name, children }) =>
    name ? [{ name: above + name }, ...pathsOf(children, `${above}${name}/`)] : [],
  );

/**
 * The construction diary: of a day, of a project's day and of the old form, with the headcount of the site. What was
 * answered belongs to the screen that asked.
 */
export class DiaryStore extends BaseStore {
  // A recorder's diary

  async fetchHeaderDatesData(params: Sent<typeof api.getProjectDiaryCalendarData>) {
    return (await api.getProjectDiaryCalendarData(await this.inProject(params))) ?? [];
  }

  async fetchProjectDiaryData(params: InProject & { date: string }) {
    const [userId, companyId] = await Promise.all([this.root.getUserId(), this.root.getCompanyId()]);
    return (await api.getMechanicalWorkloadData(await this.inProject({ userId, companyId, ...params }))) ?? {};
  }

  fetchDiaryPersonalDetail(params: Sent<typeof api.getDiaryPersonalDetail>) {
    return api.getDiaryPersonalDetail(params);
  }

  @floatLoading
  commitDiaryRequest(entry: Sent<typeof api.getDiaryRequest>) {
    return api.getDiaryRequest(entry);
  }

  async fetchSynchData(params: Sent<typeof counts.getSynchData>) {
    return (await counts.getSynchData(await this.inProject(params))) ?? [];
  }

  async fetchSynchroData(params: Sent<typeof api.getSynchroData>) {
    return (await api.getSynchroData(await this.inProject(params))) ?? [];
  }

  async fetchDiaryTip(params: InProject) {
    return api.getIsTip(await this.inProject(params));
  }

  async closeDiaryTip(params: InProject) {
    return api.getCloseTip(await this.inProject(params));
  }

  // The summary of a day

  fetchDiaryCollectDetail(params: Sent<typeof summaries.getDiaryCollectDetail>) {
    return summaries.getDiaryCollectDetail(params);
  }

  fetchDiaryRecord(params: Sent<typeof summaries.getDiaryRecord>) {
    return summaries.getDiaryRecord(params);
  }

  async fetchDiaryPersonnelList(params: Sent<typeof api.getDiaryPersonnelList>) {
    return (await api.getDiaryPersonnelList(params)) ?? {};
  }

  async fetchDiaryPersonalPersonnelList(params: Sent<typeof counts.getDiaryPersonalPersonnelList>) {
    return (await counts.getDiaryPersonalPersonnelList(params)) ?? {};
  }

  async fetchDiaryPersonneModRecordlList(params: Sent<typeof summaries.getDiaryPersonneModRecordlList>) {
    return (await summaries.getDiaryPersonneModRecordlList(params)) ?? {};
  }

  async fetchCompanyDiaryHeaderDatesData({ months }: Sent<typeof summaries.getCompanyDiaryCalendarData>) {
    return (await summaries.getCompanyDiaryCalendarData({ months })) ?? [];
  }

  /** All projects of the day, also when the service spreads them over several pages. */
  async fetchCompanyDiaryData(params: { date: string }): Promise<CompanyDiaryDay> {
    const query = { userId: await this.root.getUserId(), ...params };
    const first = (await summaries.getCompanyDiaryListData(query)) ?? {};
    const others = Array.from({ length: Math.max(0, (first.pages ?? 1) - 1) }, (_, index) =>
      summaries.getCompanyDiaryListData({ ...query, current: index + 2 }),
    );
    const pages = [first, ...(await Promise.all(others))];
    return { ...first, records: pages.flatMap((page) => page?.records ?? []) };
  }

  // Logs of the old form

  getConstructionLogOverviewPageStore() {
    return new PagedListStore<ConstructionLogOverviewItem>(logs.getConstructionLogOverviewList, this.root);
  }

  getConstructionLogPageStore(month: string, projectId?: string) {
    return this.pagedInProject<ConstructionLogEntry>(logs.getConstructionLogList, { month, projectId });
  }

  async getConstructionLogPeopleList(projectId?: string) {
    return (await logs.getConstructionLogPeopleList(await this.inProject({ projectId })))?.list ?? [];
  }

  async fetchDailyRecordCalendarList(params: Sent<typeof logs.getDailyRecordCalendarList>) {
    return (await logs.getDailyRecordCalendarList(await this.inProject(params))) ?? {};
  }

  async fetchDailyRecordCalendarDetail(params: Sent<typeof logs.getDailyRecordCalendarDetail>) {
    return (await logs.getDailyRecordCalendarDetail(await this.inProject(params))) ?? {};
  }

  async fetchVacantNumbers(params: Sent<typeof logs.getVacantNumbers>) {
    return (await logs.getVacantNumbers(await this.inProject(params))) ?? {};
  }

  async fetchDiaryWeatherInfo(params: InProject) {
    return (await logs.getDiaryWeatherInfo(await this.inProject(params))) ?? {};
  }

  fetchDiaryDetailInfo(id: string) {
    return logs.getDiaryDetail({ id });
  }

  @floatLoading
  fetchDiaryCreate(entry: ConstructionLogEntry) {
    return logs.createDiary(entry);
  }

  @floatLoading
  fetchDiaryEdit(entry: ConstructionLogEntry) {
    return logs.editDiary(entry);
  }

  // Parts of a site

  async fetchDiaryPartList(params: InProject) {
    return (await api.getDiaryPartList(await this.inProject(params))) ?? [];
  }

  async fetchHistoryPartList(params: InProject) {
    return (await api.getHistoryPartList(await this.inProject(params))) ?? [];
  }

  async fetchStockHistoryPartList(params: InProject) {
    return (await getStockHistoryPartList(await this.inProject(params)))?.usePlaceList ?? [];
  }

  async fetchCostPartList(params: InProject) {
    return pathsOf((await api.getCostPartList(await this.inProject(params)))?.children);
  }

  async fetchConstructionPartList(params: Sent<typeof api.getConstructionPartList>) {
    return (await api.getConstructionPartList(await this.inProject(params))) ?? [];
  }

  // Work types and machines

  async fetchListByUserWork(params: InProject = {}) {
    return (await counts.getListByUserWork(await this.inProject(params))) ?? {};
  }

  async fetchMachineListByUser(params: InProject = {}) {
    return (await counts.getMachineListByUser(await this.inProject(params))) ?? {};
  }

  async fetchProjectListByUserWork(params: InProject = {}) {
    return (await counts.getProjectListByUserWork(await this.inProject(params))) ?? [];
  }

  async fetchMachineListByProject(params: InProject = {}) {
    return (await counts.getMachineListByProject(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async managerUserWorkerList(params: Sent<typeof counts.managerUserWorker>) {
    return counts.managerUserWorker(await this.inProject(params));
  }

  @floatLoading
  async managerUserMachineList(params: Sent<typeof counts.managerUserMachine>) {
    return counts.managerUserMachine(await this.inProject(params));
  }

  @floatLoading
  async addProjectWorkerName(name: string, projectId?: string) {
    return counts.addProjectWorker(await this.inProject({ projectId, name }));
  }

  @floatLoading
  async addProjectMachineItem(params: Sent<typeof counts.addProjectMachine>) {
    return counts.addProjectMachine(await this.inProject(params));
  }

  @floatLoading
  async deleteWorkerItem(item: Sent<typeof counts.deleteProjectWorker>) {
    return counts.deleteProjectWorker(await this.inProject(item));
  }

  @floatLoading
  async deleteMachineItem(item: Sent<typeof counts.deleteProjectMachine>) {
    return counts.deleteProjectMachine(await this.inProject(item));
  }

  @floatLoading
  async changeWorkerItem(item: Sent<typeof counts.changeProjectWorker>) {
    return counts.changeProjectWorker(await this.inProject(item));
  }

  @floatLoading
  async changeMachineItem(item: Sent<typeof counts.changeProjectMachine>) {
    return counts.changeProjectMachine(await this.inProject(item));
  }

  async changeKnowTemplate(params: Sent<typeof counts.changeKnowTemplate>) {
    return counts.changeKnowTemplate(await this.inProject(params));
  }

  // The headcount of a day

  @floatLoading
  async commitCountAddRequest(headcount: Sent<typeof counts.submitCountAdd>) {
    return counts.submitCountAdd(await this.inProject(headcount));
  }

  @floatLoading
  async commitCountEditRequest(params: Sent<typeof counts.submitCountEdit>) {
    return counts.submitCountEdit(await this.inProject(params));
  }

  @floatLoading
  async commitCountStatusRequest(params: Sent<typeof counts.submitCountStatus>) {
    return counts.submitCountStatus(await this.inProject(params));
  }

  async countNumberRequest(params: Sent<typeof counts.getCountNumber>) {
    return (await counts.getCountNumber(await this.inProject(params))) ?? {};
  }

  async requestCountWorkerHistoryRequest(params: Sent<typeof counts.countAddHistory>) {
    return (await counts.countAddHistory(await this.inProject(params))) ?? {};
  }
}
