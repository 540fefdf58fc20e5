import type { HeadcountRouteParams } from '~/screens/Diary/Headcount/routes';
import { counts, synchronisedRows } from '../../service/Diary/headcount';
import { daysAgo } from '../../service/data/dates';
import { handBack, type Samples } from '../types';

const today = { projectId: 'p1', date: daysAgo(0) };
const people = synchronisedRows({ ...today, type: 1 });
const machines = synchronisedRows({ ...today, type: 2 }).map((row) => ({ ...row, isSynch: 0 }));
const count = counts.find('count1');

export const headcount: Samples<HeadcountRouteParams> = {
  CountWorkerMachine: undefined,
  CountWorkerMachineHistory: undefined,
  CountDetailEdit: {
    id: count.id,
    countPosition: count.position,
    countAddList: count.itemList,
    currentDate: count.date,
    listType: 'worker',
    titleName: '修改点人数',
    onRefresh: handBack,
  },
  WorkerMachineSelectList: [
    { selectList: count.itemList, onSelectList: handBack, titleName: '增减工种', selectType: 'worker' },
    { selectList: [], onSelectList: handBack, titleName: '增减机械', selectType: 'machine' },
  ],
  WorkerProblemEdit: [
    { viewType: 'worker', originalList: people, confirmBack: handBack },
    { viewType: 'machine', confirmBack: handBack },
  ],
  MachineProblemEdit: [
    { confirmBack: handBack },
    {
      update: true,
      confirmBack: handBack,
      originalList: machines.map((row, i) =>
        i ? { ...row, status: 1, rectifierId: 'u3', rectifierName: '王建军', rectifierSelected: 1 } : row,
      ),
    },
  ],
};
