import type { PagedListStore } from '~/framework/PagedListStore';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PickedMachine } from '~/services/Machinery/machinery';
import type { WorkTimes } from './dayParts';

export interface MachineryRouteParams {
  ChooseMachineryList: {
    projectId?: string;
    supplierId?: string;
    /** What the third tab lists, if not the machines of earlier machinery sheets. */
    historyStore?: PagedListStore<PickedMachine>;
    onSelect?: (machine: PickedMachine) => void;
  };
  MachineAdd: { projectId?: string; callback?: (machine: PickedMachine) => void };
  MachineTeamDetail: { supplierId?: string; supplierMaterial?: string; startDate?: string; endDate?: string };
  MachineTeamRecords: undefined;
  MachineTeamRegister: { projectId?: string };
  SelectWorkingHours: { data?: WorkTimes; onSelect?: (times: WorkTimes) => void };
}

export const machineryRoutes: Routes<MachineryRouteParams> = {
  ChooseMachineryList: route(() => import('./ChooseMachineryList'), { options: { title: '选择机械' } }),
  MachineAdd: route(() => import('./MachineAdd'), { options: { title: '添加机械' } }),
  MachineTeamDetail: route(() => import('./MachineTeamDetail'), { options: { title: '台班明细' } }),
  MachineTeamRecords: route(() => import('./MachineTeamRecords'), {
    path: 'machine/records',
    options: { title: '机械台班记录' },
  }),
  MachineTeamRegister: route(() => import('./MachineTeamRegister'), {
    path: 'machine/quick',
    options: { title: '台班登记' },
  }),
  SelectWorkingHours: route(() => import('./SelectWorkingHours'), { options: { title: '作业时间选择' } }),
};
