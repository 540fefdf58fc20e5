import type { RootStore } from '../stores/RootStore';

export class BaseStore {
  constructor(readonly root: RootStore) {}

  /** The parameters of a request about a project: the current one, where they name none. */
  protected async inProject<Params extends { projectId?: string }>(params: Params) {
    return { ...params, projectId: params.projectId || (await this.root.getProjectId()) };
  }
}
