import type { WorkerEntryRouteParams } from '~/screens/Workforce/Entry/routes';
import { asTeam, teams } from '../../service/data/workforce';
import type { Samples } from '../types';

export const workerEntry: Samples<WorkerEntryRouteParams> = {
  WorkersEntry: undefined,
  WorkersEntryAdd: undefined,
  WorkersEntryDetail: { workerId: 'w2' },
  WorkersEntryEdit: {
    workerInfo: {
      workerId: 'w2',
      name: '王伟',
      idCard: '330106196902151020',
      workerType: 1,
      ...asTeam(teams.find('team1')),
    },
  },
  WorkersEntrySelectWorkers: { groupInfo: asTeam(teams.find('team1')) },
};
