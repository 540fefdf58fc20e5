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
  ManagerRoster: later('管理人员名册'),
  ManagersAttendance: later('管理人员考勤'),
  ProjectSuperviseDetail: later('项目监管'),
  RectifyDetails: later('整改单详情'),
  RectifyList: later('整改单'),
  ScenePersons: later('现场人数'),
  SuperviseAllRiskProject: later('项目监管'),
  TaskAssignment: later('任务指派'),
  TeamAttendance: later('班组考勤'),
  TeamSummary: later('班组总览'),
  UnfinishedTodoDetail: later('待办监管'),
  UnFinishedTodoList: later('待办监管'),
  WaterCamera: route(() => import('./WaterCamera'), { options: { title: '水印相机' } }),
  WorkerDirectory: later('工人名册'),
};
