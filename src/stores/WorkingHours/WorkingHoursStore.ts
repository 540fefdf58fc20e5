import { BaseStore } from '~/framework/BaseStore';
import { getWorkerAttendanceCalender, getWorkerAttendanceRecordsList } from '~/services/WorkingHours/attendance';
import { getTeamAttendanceList } from '~/services/WorkingHours/workingHours';
import { isSameId } from '~/utils/ids';

interface WorkerOfTeam {
  baseId: string;
  teamId?: string;
}

/** The hours that follow from workers' clock records. */
export class WorkingHoursStore extends BaseStore {
  /** The team whose sheet was asked for last, and its project. */
  private last: { projectId?: string; teamId?: string | null } = {};

  /** The sheet of that team, else of the one shown last in this project, else of one that the service chooses. */
  async getTeamAttendanceList({ month, teamId }: { month: string; teamId?: string | null }) {
    const projectId = await this.root.getProjectId();
    const last = isSameId(this.last.projectId, projectId) ? this.last.teamId : undefined;
    const asked: typeof this.last = { projectId, teamId: teamId || last || undefined };
    this.last = asked;
    const sheet = (await getTeamAttendanceList({ month, ...asked })) ?? {};
    // An older answer that comes late says nothing about the last one.
    asked.teamId = sheet.teamId;
    return { ...sheet, projectId };
  }

  async getAttendanceCalenderData(query: WorkerOfTeam & { yearMonth: string }) {
    return (await getWorkerAttendanceCalender(await this.inProject(query))) ?? {};
  }

  async getAttendanceDetailList(query: WorkerOfTeam & { attendanceDate: string }) {
    return (await getWorkerAttendanceRecordsList(await this.inProject(query))) ?? {};
  }
}
