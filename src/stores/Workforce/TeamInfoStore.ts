import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { Membership, TeamRecord } from '~/services/Workforce/team';
import * as service from '~/services/Workforce/team';
import { isSameId } from '~/utils/ids';
import { getItem, setItem } from '~/utils/storage';

const SELECTED_TEAM = 'SelectTeamKey';
/** Lies beside the team, whose record need not name a project. */
const SELECTED_IN = 'SelectTeamProjectKey';

interface Teams {
  /** The person or project they were loaded for. */
  of?: string;
  list: readonly TeamRecord[];
}

const NO_TEAMS: Teams = { list: [] };

/** The teams of a team leader, and the one that he has chosen on this device. */
export class TeamInfoStore extends BaseStore {
  @observableRef accessor selectedTeam: TeamRecord = {};
  @observableRef accessor ownTeams = NO_TEAMS;
  @observableRef accessor teamsInProject = NO_TEAMS;

  private selectedIn?: string;
  private isChosen = false;
  /** Ends once the choice of an earlier run is known. */
  readonly whenRestored = this.restore();

  private async restore() {
    const [team, projectId] = await Promise.all([getItem<TeamRecord>(SELECTED_TEAM), getItem<string>(SELECTED_IN)]);
    if (this.isChosen || !team) return;
    this.selectedIn = projectId;
    this.keep({ selectedTeam: team });
  }

  /** Makes it the team that all screens of one team work on. */
  async selectTeam(team: TeamRecord) {
    this.isChosen = true;
    this.keep({ selectedTeam: team });
    const projectId = this.root.projectId || (await this.root.getProjectId());
    if (this.selectedTeam !== team) return;
    this.selectedIn = projectId;
    await Promise.all([setItem(SELECTED_TEAM, team), setItem(SELECTED_IN, this.selectedIn)]);
  }

  /** The selected team, unless it belongs to another project. */
  async getSelectedTeam(): Promise<TeamRecord> {
    const projectId = await this.root.getProjectId();
    await this.whenRestored;
    const home = this.selectedTeam.projectId || this.selectedIn;
    return !home || isSameId(home, projectId) ? this.selectedTeam : {};
  }

  /** The page of that team, else of the selected one, else of one that the service chooses. */
  async getTeamPageList(teamId?: string | null) {
    const projectId = await this.root.getProjectId();
    return (await service.teamPageList(projectId, teamId || (await this.getSelectedTeam()).teamId)) ?? {};
  }

  /** Every team of the person, in all projects. */
  get teamList() {
    return this.ownTeams.of === this.root.userId ? this.ownTeams.list : NO_TEAMS.list;
  }

  /** Teams of the current project. */
  get projectTeamList() {
    return isSameId(this.teamsInProject.of, this.root.projectId) ? this.teamsInProject.list : NO_TEAMS.list;
  }

  async getAllTeamList() {
    const of = await this.root.getUserId();
    const teams = service.getAllTeamList().then((list) => ({ of, list: list ?? [] }));
    return (await this.keepNewest('ownTeams', teams, NO_TEAMS)).list;
  }

  /** Those that the person may see, of the current project unless another is named. */
  getProjectTeamList(projectId?: string) {
    return this.keepProjectTeams(service.formanTeamList, projectId);
  }

  /** Those that are the person's own. */
  getWorkerProjectTeamList() {
    return this.keepProjectTeams(async (projectId) => (await service.workerTeamList(projectId))?.list);
  }

  private async keepProjectTeams(
    ask: (projectId?: string) => Promise<readonly TeamRecord[] | null | undefined>,
    projectId?: string,
  ) {
    const of = projectId || (await this.root.getProjectId());
    const projectName = isSameId(of, this.root.projectId) ? this.root.projectName : undefined;
    const teams = ask(of).then((list) => ({
      of,
      list: (list ?? []).map((team) => ({ ...team, projectName: team.projectName || projectName })),
    }));
    return (await this.keepNewest('teamsInProject', teams, NO_TEAMS)).list;
  }

  async getGroupWorkerInfo(query: Membership) {
    return (await service.teamWorker(query)) ?? {};
  }

  @floatLoading
  async editWorker(body: Parameters<typeof service.editTeamWorker>[0]) {
    await service.editTeamWorker(body);
    this.root.tagStore.tag('GroupIndexTag');
  }

  async getTeamBaseDetail(query: Membership) {
    return (await service.teamBaseDetailService(query)) ?? {};
  }

  async getMonitorList(teamId?: string) {
    return (await service.getMonitorList(teamId))?.list ?? [];
  }

  async addAgencyMonitor(teamId: string | undefined, workerId: string) {
    await service.addAgencyMonitor(teamId, workerId);
    this.root.tagStore.tag('GroupIndexTag');
  }

  async removeAgencyMonitor(teamId: string | undefined, workerId: string) {
    await service.removeAgencyMonitor(teamId, workerId);
    this.root.tagStore.tag('GroupIndexTag');
  }
}
