import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface ProjectHealthRouteParams {
  /** `isHealthy`: the number 1 shows all projects of the company, anything else the person's own. */
  ProjectHealthList: { isHealthy?: number | string };
  WorkBenchProjectDetail: {
    projectId: string;
    projectName?: string | null;
    /** 1 for a project that the company runs itself. */
    managementType?: number | string | null;
    isHealthy?: number | string;
  };
}

const flat = (title: string) => darkOptions(title, { headerShadowVisible: false });

export const projectHealthRoutes: Routes<ProjectHealthRouteParams> = {
  ProjectHealthList: route(() => import('./ProjectHealthList'), {
    path: 'projectHealth/index',
    options: flat('项目列表'),
  }),
  WorkBenchProjectDetail: route(() => import('./WorkBenchProjectDetail'), { options: flat('项目概况') }),
};
