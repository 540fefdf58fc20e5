import type { WorkerRouteParams } from '~/screens/Workforce/Worker/routes';
import { handBack, type Samples } from '../types';

export const worker: Samples<WorkerRouteParams> = {
  WorkersAddGroupList: [undefined, { inProject: true, confirm: handBack }],
  WorkersAddWorkerList: { teamId: 'team1', projectId: 'p1', confirm: handBack },
  WorkersBlacklist: undefined,
  WorkersDetail: { baseId: 'b1' },
  WorkersList: undefined,
};
