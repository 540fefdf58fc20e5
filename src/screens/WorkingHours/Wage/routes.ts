import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { TeamRecord } from '~/services/Workforce/team';
import type { WorkerRecord } from '~/services/Workforce/worker';
import type { MonthWage, TeamWage, WorkerWage } from '~/services/WorkingHours/wage';

/** What an application for wages is about. */
export interface WageApplyParams {
  teamInfo: TeamRecord;
  /** A row of `wageTypes`. */
  paymentType: { value: number; label: string };
  /** 2024-05 */
  month: string;
  /** The key of the screen that the application began on. */
  firstKey?: string;
}

export interface WageRouteParams {
  WageApply: undefined;
  WageApplyBase: WageApplyParams & { checkedList: readonly WorkerRecord[] };
  WageApplyMerit: WageApplyParams & { checkedList: readonly WorkerRecord[] };
  WageApplySelectWorkers: WageApplyParams;
  WageLabor: undefined;
  /** `type` is a value of `wageTypes`, from a link as text; `key` names it where it is missing. */
  WageLaborDetail: { id: string; type?: number | string; key?: string };
  WagePersonal: undefined;
  WagePersonalDetail: { month?: string; teamId?: string; info?: WorkerWage };
  WageTotalGroup: { info: TeamWage };
  WageTotalMonth: { info: MonthWage };
  WageTotalProject: undefined;
}

const wages = { title: '工资' };

export const wageRoutes: Routes<WageRouteParams> = {
  WageApply: route(() => import('./WageApply'), { path: 'wage/apply', options: { title: '发放申请' } }),
  WageApplyBase: route(() => import('./WageApplyBase'), { options: { title: '基本工资' } }),
  WageApplyMerit: route(() => import('./WageApplyMerit'), { options: { title: '绩效工资' } }),
  WageApplySelectWorkers: route(() => import('./WageApplySelectWorkers'), { options: { title: '选择工人' } }),
  WageLabor: route(() => import('./WageLabor'), { path: 'wage/pay', options: wages }),
  WageLaborDetail: route(() => import('./WageLaborDetail'), { path: 'wage/detail', options: { title: '工资详情' } }),
  WagePersonal: route(() => import('./WagePersonal'), { path: 'wage/personal', options: wages }),
  WagePersonalDetail: route(() => import('./WagePersonalDetail'), { options: { title: '工资明细' } }),
  WageTotalGroup: route(() => import('./WageTotalGroup'), { options: wages }),
  WageTotalMonth: route(() => import('./WageTotalMonth'), { options: wages }),
  WageTotalProject: route(() => import('./WageTotalProject'), { path: 'wage/summary', options: wages }),
};
