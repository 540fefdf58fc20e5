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
  CirclePublish: later('分享至工地圈'),
  InspectionCreate: later('新增巡检单'),
  InspectionRecord: later('巡检记录'),
  ManagerRoster: later('管理人员名册'),
  ManagerSuggest: { ...later('管理建议'), path: 'manager/suggest' },
  ManagersAttendance: later('管理人员考勤'),
  OtherQuestion: later('安全检查'),
  ProjectList: later('项目异常'),
  ProjectSuperviseDetail: later('项目监管'),
  RecordThingsEdit: later('添加事情'),
  ScenePersons: later('现场人数'),
  SuperviseAllRiskProject: later('项目监管'),
  SuperviseFlowList: later('业务流'),
  TaskAssignment: later('任务指派'),
  TeamAttendance: later('班组考勤'),
  UnfinishedTodoDetail: later('待办监管'),
  UnFinishedTodoList: later('待办监管'),
  WorkerDirectory: later('工人名册'),
};
