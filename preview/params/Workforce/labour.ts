import dayjs from 'dayjs';
import type { LabourRouteParams } from '~/screens/Workforce/Labour/routes';
import type { Samples } from '../types';

const month = dayjs().format('YYYY-MM');

export const labour: Samples<LabourRouteParams> = {
  LaborManagement: undefined,
  LaborTeam: undefined,
  LaborTeamSearch: undefined,
  LabourWorkerDetail: { workerId: 'w1', teamId: 'team1' },
  MonthlySalary: undefined,
  MonthlySalarySearch: { month, teamId: 'team1' },
  PayrollSettlement: undefined,
  PayrollSettlementSearch: { month },
  RosterWorkers: [undefined, { projectId: 'p1', teamId: 'team2' }],
  RosterWorkersSearch: undefined,
  WorkerWorkLoad: undefined,
};
