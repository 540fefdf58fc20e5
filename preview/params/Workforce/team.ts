import type { TeamRouteParams } from '~/screens/Workforce/Team/routes';
import { asMember, membersIn } from '../../service/data/workforce';
import { handBack, type Samples } from '../types';

export const team: Samples<TeamRouteParams> = {
  AgencyMonitor: { teamId: 'team1' },
  GroupBaseInfo: { workerId: 'w1', teamId: 'team1' },
  Groups: [undefined, { teamId: 'team2', name: '木工班组' }],
  GroupsWorkerInfo: [
    { workerId: 'w1', teamId: 'team1' },
    { workerId: 'w9', teamId: 'team1' },
  ],
  SelectTeam: { onSelect: handBack },
  SelectTeamLeader: {
    list: membersIn('team1').slice(0, 5).map(asMember),
    teamId: 'team1',
    workerId: 'w1',
    onSelect: handBack,
  },
  TeamDetail: { title: '钢筋班组', teamId: 'team1', projectId: 'p1' },
  TeamSummary: { projectId: 'p1' },
  WorkersBankAdd: { workerId: 'w1', bankNo: '6217001540012300' },
  WorkersBankHistory: { workerId: 'w1', confirm: handBack },
};
