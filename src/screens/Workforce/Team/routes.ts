import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { BankCardRecord } from '~/services/Workforce/bank';
import type { TeamMember, TeamRecord } from '~/services/Workforce/team';

interface MemberParams {
  workerId: string;
  teamId?: string;
}

export interface TeamRouteParams {
  AgencyMonitor: { teamId?: string };
  GroupBaseInfo: MemberParams;
  Groups: { teamId?: string; name?: string } | undefined;
  GroupsWorkerInfo: MemberParams;
  SelectTeam: { onSelect?: (team: TeamRecord) => void } | undefined;
  SelectTeamLeader: {
    /** Who can be chosen. */
    list: readonly TeamMember[];
    teamId?: string | null;
    /** The present leader. */
    workerId?: string;
    onSelect?: (leader: TeamMember) => void;
  };
  TeamDetail: { title?: string; teamId: string; projectId?: string };
  TeamSummary: { projectId?: string } | undefined;
  WorkersBankAdd: { workerId: string; bankNo?: string };
  WorkersBankHistory: { workerId: string; confirm?: (card: BankCardRecord, historyKey: string) => unknown };
}

export const teamRoutes: Routes<TeamRouteParams> = {
  AgencyMonitor: route(() => import('./AgencyMonitor'), { options: { title: '代班长设置' } }),
  GroupBaseInfo: route(() => import('./GroupBaseInfo'), { options: { title: '人员信息' } }),
  Groups: route(() => import('./Groups'), { path: 'team/index', options: { title: '班组信息' } }),
  GroupsWorkerInfo: route(() => import('./GroupsWorkerInfo'), { options: { title: '班组人员信息' } }),
  SelectTeam: route(() => import('./SelectTeam'), { options: { title: '选择班组' } }),
  SelectTeamLeader: route(() => import('./SelectTeamLeader'), { options: { title: '设置班组长' } }),
  TeamDetail: route(() => import('./TeamDetail'), {
    options: ({ route: { params } }) => ({ title: params.title || '班组信息' }),
  }),
  TeamSummary: route(() => import('./TeamSummary'), { options: { title: '班组总览' } }),
  WorkersBankAdd: route(() => import('./WorkersBankAdd'), { options: { title: '工资卡' } }),
  WorkersBankHistory: route(() => import('./WorkersBankHistory'), { options: { title: '历史工资卡' } }),
};
