import type { LaterRouteParams } from '~/navigation/RouteParams';
import type { Samples } from './types';

/** Pages that features still to come will bring. Sorted by name. */
export const later: Samples<LaterRouteParams> = {
  ManagerSuggest: undefined,
  ProjectList: { projectId: 'p1', title: '滨江花园三期' },
  ProjectSuperviseDetail: { projectId: 'p2' },
  SuperviseAllRiskProject: undefined,
  SuperviseFlowList: { title: '材料业务流', type: 'material', projectId: 'p1' },
  TaskAssignment: { processId: 'wf-approved' },
  UnfinishedTodoDetail: { data: { userId: 'u2', orgName: '林晓燕', count: 5 } },
  UnFinishedTodoList: undefined,
};
