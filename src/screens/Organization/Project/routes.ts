import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

/** A project as the pickers answer with it. */
export interface SelectedProject {
  title: string;
  /** Empty for all projects. */
  id: string;
}

/** Where a picked project goes: to a route, into a link, or back to the caller. */
export interface ProjectPickerParams {
  routeName?: string;
  routeUrl?: string;
  onChange?: (project: SelectedProject) => void;
}

export interface ProjectRouteParams {
  ProjectStageTabs: undefined;
  /** The current project unless it says otherwise. */
  ProjectDetail: { projectId?: string } | undefined;
  SelectProject: ProjectPickerParams & {
    /** Only the projects of the signed-in person. */
    isUser?: boolean;
    /** Whether all projects together can be chosen. */
    showAll?: boolean;
  };
  EntranceProjectPicker: ProjectPickerParams & {
    /** The function that needs a project; only those where it may be used are offered. */
    resId: string;
  };
}

const ownHeader = { headerShown: false };

export const projectRoutes: Routes<ProjectRouteParams> = {
  ProjectStageTabs: route(() => import('./ProjectStageTabs'), {
    path: 'project/list',
    options: lightOptions('项目列表'),
  }),
  ProjectDetail: route(() => import('./ProjectDetail'), { options: lightOptions('项目详情') }),
  SelectProject: route(() => import('./SelectProject'), { options: ownHeader }),
  EntranceProjectPicker: route(() => import('./EntranceProjectPicker'), {
    path: 'project/entrance',
    options: ownHeader,
  }),
};
