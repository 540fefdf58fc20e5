import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface ProjectAdminRouteParams {
  ProjectManager: undefined;
  ProjectSwitch: { selectedProject?: (projectId: string) => void } | undefined;
  ProjectAdd: undefined;
  MembersReviewed: { projectId: string };
  /** The name is told to those who are invited. */
  PeopleManage: { projectId: string; projectName?: string };
  SelectMainManager: { projectId: string; adminUserId: string; onRefresh?: () => void };
}

export const projectAdminRoutes: Routes<ProjectAdminRouteParams> = {
  ProjectManager: route(() => import('./ProjectManager'), { options: lightOptions('项目管理') }),
  ProjectSwitch: route(() => import('./ProjectSwitch'), { options: lightOptions('项目切换') }),
  ProjectAdd: route(() => import('./ProjectAdd'), { options: { headerShown: false } }),
  MembersReviewed: route(() => import('./MembersReviewed'), { options: lightOptions('待审核成员') }),
  PeopleManage: route(() => import('./PeopleManage'), { options: lightOptions('人员管理') }),
  SelectMainManager: route(() => import('./SelectMainManager'), { options: lightOptions('人员管理') }),
};
