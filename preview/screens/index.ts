import { route } from '~/navigation/route';
import type { RouteMap } from '~/navigation/types';
import { galleryRoutes } from '../gallery/routes';

const later = (title: string) => route(() => import('./LaterPage'), { options: { title } });

/**
 * Screens that only the preview has: the gallery, and simple ones in place of screens that features
 * still to come will bring. Whoever builds one takes its line out. Sorted by name.
 */
export const previewRoutes: RouteMap = {
  ...galleryRoutes,
  ManagerSuggest: { ...later('管理建议'), path: 'manager/suggest' },
  ProjectList: later('项目异常'),
  ProjectSuperviseDetail: later('项目监管'),
  SuperviseAllRiskProject: later('项目监管'),
  SuperviseFlowList: later('业务流'),
  TaskAssignment: later('任务指派'),
  UnfinishedTodoDetail: later('待办监管'),
  UnFinishedTodoList: later('待办监管'),
};
