import type { LaterRouteParams } from '~/navigation/RouteParams';
import { handBack, type Samples } from './types';

/** Pages that features still to come will bring. Sorted by name. */
export const later: Samples<LaterRouteParams> = {
  ManagerRoster: { projectId: 'p1' },
  ManagersAttendance: { projectId: 'p1' },
  ProjectSuperviseDetail: { projectId: 'p2' },
  RectifyDetails: { id: 'rectify-1' },
  RectifyList: { isCompany: true },
  ScenePersons: { projectId: 'p1' },
  SuperviseAllRiskProject: undefined,
  TaskAssignment: { processId: 'wf-approved' },
  TeamAttendance: { projectId: 'p1' },
  TeamSummary: { projectId: 'p1' },
  UnfinishedTodoDetail: { data: { userId: 'u2', orgName: '林晓燕', count: 5 } },
  UnFinishedTodoList: undefined,
  WaterCamera: { onConfirm: handBack },
  WorkerDirectory: { projectId: 'p1' },
};
