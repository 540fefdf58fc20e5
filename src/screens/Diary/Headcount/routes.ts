import dayjs from 'dayjs';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PlanActualRow } from '~/services/Diary/diary';
import { darkOptions, lightOptions } from '~/theme/headers';
import { countKindOf, type ListType } from './countKinds';

/** Without a project they are about the current one. */
interface InProject {
  projectId?: string;
  projectName?: string;
}

interface RowEditorParams extends InProject {
  /** The rows to start from. */
  originalList?: readonly PlanActualRow[] | null;
  /** Gets all rows with figures in place of those. */
  confirmBack?: (rows: PlanActualRow[]) => void;
}

export interface HeadcountRouteParams {
  CountWorkerMachine: InProject | undefined;
  CountWorkerMachineHistory: InProject | undefined;
  CountDetailEdit: InProject & {
    id: string;
    countPosition?: string | null;
    countAddList?: readonly PlanActualRow[] | null;
    /** The day of the count; today when absent. */
    currentDate?: string;
    listType?: ListType;
    titleName?: string;
    onRefresh?: () => unknown;
  };
  WorkerMachineSelectList: InProject & {
    /** Of these the person counts already; those with figures stay. */
    selectList: readonly PlanActualRow[];
    /** Called once the choice is saved; the lists of templates have changed then. */
    onSelectList: () => void;
    titleName?: string;
    descTitle?: string;
    selectType?: ListType;
  };
  WorkerProblemEdit: RowEditorParams & { viewType?: ListType };
  MachineProblemEdit: RowEditorParams & {
    /** A diary is being changed: what was settled before stays as it is. */
    update?: boolean;
  };
}

export const headcountRoutes: Routes<HeadcountRouteParams> = {
  CountWorkerMachine: route(() => import('./CountWorkerMachine'), {
    path: 'diary/headcount',
    options: lightOptions('点人员点机械'),
  }),
  CountWorkerMachineHistory: route(() => import('./CountWorkerMachineHistory'), { options: lightOptions('历史记录') }),
  CountDetailEdit: route(() => import('./CountDetailEdit'), {
    options: (props) =>
      lightOptions(props.route.params.titleName ?? `修改${dayjs().format('MM月DD日')}点人员/机械`)(props),
  }),
  WorkerMachineSelectList: route(() => import('./WorkerMachineSelectList'), {
    options: (props) => darkOptions(props.route.params.titleName ?? '')(props),
  }),
  WorkerProblemEdit: route(() => import('./WorkerProblemEdit'), {
    options: (props) => lightOptions(`现场${countKindOf(props.route.params.viewType).subject}`)(props),
  }),
  MachineProblemEdit: route(() => import('./MachineProblemEdit'), {
    path: 'diary/machineProblems',
    options: darkOptions('机械问题'),
  }),
};
