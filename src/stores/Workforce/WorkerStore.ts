import { BaseStore } from '~/framework/BaseStore';
import { fetchWorkerDetail, fetchWorkerList } from '~/services/Workforce/roster';

/** The workers registered on a project. */
export class WorkerStore extends BaseStore {
  async getWorkerList(projectId?: string) {
    return (await fetchWorkerList(projectId || (await this.root.getProjectId())))?.list ?? [];
  }

  async getWorkerDetail(workerId: string) {
    return (await fetchWorkerDetail(workerId)) ?? {};
  }
}
