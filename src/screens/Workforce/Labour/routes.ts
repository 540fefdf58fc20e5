/*
 * Sets out which params each labour screen takes and how it is loaded and headed. Every screen
 * sits behind a dynamic import inside a function, so its module is not loaded until that function
 * is called. A new screen needs an entry in both the params and the routes.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

interface RecordSearchParams {
  /** 2024-05 */
  month: string;
  /**
   * Left out, the search covers all teams.
   */
  teamId?: string;
}

export interface LabourRouteParams {
  LaborManagement: undefined;
  LaborTeam: undefined;
  LaborTeamSearch: undefined;
  /**
   * The team narrows the attendance and settlements, not the base data.
   */
  LabourWorkerDetail: { workerId: string; teamId?: string };
  MonthlySalary: undefined;
  MonthlySalarySearch: RecordSearchParams;
  PayrollSettlement: undefined;
  PayrollSettlementSearch: RecordSearchParams;
  /**
   * A team id opens the roster with that team already chosen in the filter.
   */
  RosterWorkers: { projectId?: string; teamId?: string } | undefined;
  RosterWorkersSearch: undefined;
  WorkerWorkLoad: undefined;
}

/**
 * The search screens draw a SearchHeader with its own cancel, so the navigator's header would be a
 * second one above it.
 */
const search = { options: { headerShown: false } };

export const labourRoutes: Routes<LabourRouteParams> = {
  LaborManagement: route(() => import('./LaborManagement'), { path: 'labour/index', options: darkOptions('项目管理') }),
  LaborTeam: route(() => import('./LaborTeam'), { options: darkOptions('劳务班组') }),
  LaborTeamSearch: route(() => import('./LaborTeamSearch'), search),
  LabourWorkerDetail: route(() => import('./LabourWorkerDetail'), { options: darkOptions('工人详情') }),
  MonthlySalary: route(() => import('./MonthlySalary'), { options: darkOptions('工资记录') }),
  MonthlySalarySearch: route(() => import('./MonthlySalarySearch'), search),
  PayrollSettlement: route(() => import('./PayrollSettlement'), { options: darkOptions('结算记录') }),
  PayrollSettlementSearch: route(() => import('./PayrollSettlementSearch'), search),
  RosterWorkers: route(() => import('./RosterWorkers'), { options: darkOptions('工人名册') }),
  RosterWorkersSearch: route(() => import('./RosterWorkersSearch'), search),
  WorkerWorkLoad: route(() => import('./WorkerWorkLoad'), { options: darkOptions('考勤记录') }),
};
