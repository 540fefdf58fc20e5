import { BaseStore } from '~/framework/BaseStore';
import * as service from '~/services/Workforce/labour';

/** The labour teams of a project and the workers in them. */
export class LaborStore extends BaseStore {
  async fetchLaborList() {
    return (await service.fetchLaborList(await this.inProject())) ?? [];
  }

  async fetchLaborWorkerList(query: Parameters<typeof service.fetchLaborWorkerList>[0] = {}) {
    return (await service.fetchLaborWorkerList(await this.inProject(query))) ?? [];
  }
}
