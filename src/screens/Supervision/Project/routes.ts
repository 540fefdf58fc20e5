/*
 * Declares the parameters of the project supervision screens and registers them with their
 * headers, each module being imported on demand. Two of the lists also have a path.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { namedOptions } from '~/screens/Schedule/shared/planHeader';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface ProjectSupervisionRouteParams {
  /**
   * The screens without parameters take the current place from a hook, so nothing has to be handed
   * to them.
   */
  AbnormalUsageProjectList: undefined;
  CompanyExceptionProjectList: undefined;
  /**
   * The name may be null because the list of risks passes it just as the row has it.
   */
  ProjectSuperviseDetail: { projectId: string; projectName?: string | null };
  SuperviseAllRiskProject: undefined;
}

export const projectSupervisionRoutes: Routes<ProjectSupervisionRouteParams> = {
  AbnormalUsageProjectList: route(() => import('./AbnormalUsageProjectList'), {
    path: 'supervision/abnormalUsage',
    options: { title: 'Vorrim使用异常的项目' },
  }),
  CompanyExceptionProjectList: route(() => import('./CompanyExceptionProjectList'), {
    path: 'supervision/exceptionProjects',
    options: lightOptions('异常项目'),
  }),
  ProjectSuperviseDetail: route(() => import('./ProjectSuperviseDetail'), { options: namedOptions('风险详情') }),
  SuperviseAllRiskProject: route(() => import('./SuperviseAllRiskProject'), {
    options: darkOptions('查看全部风险项目'),
  }),
};
