import { BaseStore } from '~/framework/BaseStore';
import {
  getConstructionProject,
  getFilterBusinessMetadata,
  getOperatingStatistics,
  getProjectDynamic,
  getProjectWaitWork,
  type WorkType,
} from '~/services/DataCenter/companyBoard';

type InProject = { projectId?: string };

/** What the boards show. Several may be open, so each keeps what it has asked for. */
export class CompanyBoardStore extends BaseStore {
  async fetchConstructionProject() {
    return (await getConstructionProject()) ?? {};
  }

  /** Without a project, of the whole company. `isHidden` leaves out the rows without data. */
  async fetchOperatingStatistics(query: InProject & { isHidden: boolean }) {
    return (await getOperatingStatistics(query)) ?? {};
  }

  async fetchProjectDynamic(query: InProject & { startDate: string; endDate: string }) {
    return (await getProjectDynamic(query)) ?? {};
  }

  async fetchProjectWaitWork(query: InProject & { type?: WorkType['key'] }) {
    return (await getProjectWaitWork(query)) ?? {};
  }

  /** The work types by which the pending works can be narrowed. */
  async fetchFilterBusinessMetadata(query: InProject) {
    return (await getFilterBusinessMetadata(query))?.[0]?.data ?? [];
  }
}
