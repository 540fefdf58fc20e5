import dayjs from 'dayjs';
import type { WorkloadRouteParams } from '~/screens/WorkingHours/Workload/routes';
import { daysAgo } from '../../service/data/dates';
import { asMember, membersIn } from '../../service/data/workforce';
import { handBack, type Samples } from '../types';

const workers = membersIn('team1').slice(1, 4).map(asMember);
const day = daysAgo(1);

export const workload: Samples<WorkloadRouteParams> = {
  WorkloadAddWorkerList: { teamId: 'team1', checkedList: workers, confirm: handBack },
  WorkloadBatchModify: { teamId: 'team1', workers, unit: '小时', confirm: handBack },
  WorkloadCalcRuleSetting: { teamId: 'team1' },
  WorkloadDetail: { teamId: 'team1', worker: workers[0], unit: '小时', month: dayjs().format('YYYY-MM') },
  WorkloadList: undefined,
  WorkloadModifyContent: {
    updateDict: { [day]: { date: day, normalWorkload: 8, overtimeWorkload: 1.5 } },
    workerList: workers,
    teamId: 'team1',
    unit: '小时',
    isBatch: true,
    confirm: handBack,
  },
  WorkloadModifyDetail: { id: 'modify1', teamId: 'team1' },
  WorkloadModifyRecord: { teamId: 'team1' },
  WorkloadModifyWorkers: { workers, teamId: 'team1', editable: true, confirm: handBack },
  WorkloadReportRange: { teamId: 'team1' },
  WorkloadReportTable: [{ id: 'report1' }, { teamId: 'team1', startTime: daysAgo(9), endTime: daysAgo(1) }],
};
