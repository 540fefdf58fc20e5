import type { PagedListStore } from '../../framework/PagedListStore';
import { route } from '../../navigation/route';
import type { Routes } from '../../navigation/types';
import type { PickedMachine } from '../../services/machineTeam';

export interface MachineryRouteParams {
  ChooseMachineryList: {
    projectId?: string;
    supplierId?: string;
    /** What the third tab lists, if not the machines of earlier machinery sheets. */
    historyStore?: PagedListStore<PickedMachine>;
    onSelect?: (machine: PickedMachine) => void;
  };
  MachineAdd: { projectId?: string; callback?: (machine: PickedMachine) => void };
}

export const machineryRoutes: Routes<MachineryRouteParams> = {
  ChooseMachineryList: route(() => import('./ChooseMachineryList'), { options: { title: '选择机械' } }),
  MachineAdd: route(() => import('./MachineAdd'), { options: { title: '添加机械' } }),
};
