import type { RosterRouteParams } from '~/screens/Workforce/Roster/routes';
import type { Samples } from '../types';

export const roster: Samples<RosterRouteParams> = {
  ManagerRoster: { projectId: 'p1' },
  WorkerDetail: [{ workerId: 'w1' }, { workerId: 'w7' }],
  WorkerDirectory: { projectId: 'p1' },
};
