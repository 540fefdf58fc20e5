import { BaseStore } from '~/framework/BaseStore';
import { fetchManagerRosterDetail, newLaunchManagerFliterList } from '~/services/Workforce/roster';

/** The people who manage a project. */
export class ManagerStore extends BaseStore {
  /** The kinds of units that take part in the project. */
  async getLaunchManagerFliterList(projectId?: string) {
    return (await newLaunchManagerFliterList(projectId || (await this.root.getProjectId()))) ?? [];
  }

  async fetchManagerRosterDetail(projectId: string | undefined, unitsType: string) {
    const answer = await fetchManagerRosterDetail({
      projectId: projectId || (await this.root.getProjectId()),
      unitsType,
    });
    return answer ?? [];
  }
}
