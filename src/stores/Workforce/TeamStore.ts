import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { TeamRecord } from '~/services/Workforce/team';
import * as service from '~/services/Workforce/team';

/** The teams of any project, and who leads them. */
export class TeamStore extends BaseStore {
  async getTeamSummaryList(projectId?: string) {
    return (await service.fetchTeamSummaryList(await this.inProject({ projectId })))?.list ?? [];
  }

  async getTeamDetailInfo(teamId?: string, projectId?: string) {
    return (await service.teamPageList(projectId, teamId)) ?? {};
  }

  @floatLoading
  async setTeamLeader(teamId: string | null | undefined, workerId: string) {
    await service.fetchSettingTeamLeader({ teamId, workerId });
    this.root.tagStore.tag('GroupIndexTag');
  }

  async fetchTeamList(projectId?: string): Promise<TeamRecord[]> {
    const rows = (await service.fetchTeamList(await this.inProject({ projectId }))) ?? [];
    return rows.map(({ id, name }) => ({ teamId: id, teamName: name }));
  }
}
