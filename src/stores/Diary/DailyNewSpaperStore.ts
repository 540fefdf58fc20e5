import { BaseStore } from '~/framework/BaseStore';
import { dailyNewSpaperlList, type ProjectDailyReport } from '~/services/Diary/projectDaily';

/** What happened in a project's business, day by day. */
export class DailyNewSpaperStore extends BaseStore {
  readonly dailyListStore = this.pagedInProject<ProjectDailyReport>(dailyNewSpaperlList);
}
