import { post } from '~/utils/ApiClient';

export interface WorkerHourRow {
  baseId: string;
  teamId?: string | null;
  name?: string | null;
  headPhoto?: string | null;
  /** Of the month. */
  totalWorkingHours?: number | null;
  isAbnormal?: boolean | number | null;
}

/** The hours of a team in a month. */
export interface TeamHourSheet {
  teamId?: string | null;
  teamName?: string | null;
  projectName?: string | null;
  workerList?: readonly WorkerHourRow[] | null;
}

/** Without a team the service chooses one. */
export const getTeamAttendanceList = (query: { month: string; teamId?: string | null; projectId?: string }) =>
  post<TeamHourSheet | null>('attendance/app/team/worker/list/v1', query);
