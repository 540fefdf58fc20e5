import type { FlowSupervisionRouteParams } from '~/screens/Supervision/Flow/routes';
import type { MyUrgesRouteParams } from '~/screens/Supervision/MyUrges/routes';
import type { ProjectSupervisionRouteParams } from '~/screens/Supervision/Project/routes';
import type { SuperviseSettingRouteParams } from '~/screens/Supervision/Setting/routes';
import type { SuggestionRouteParams } from '~/screens/Supervision/Suggestion/routes';
import type { TaskRouteParams } from '~/screens/Supervision/Task/routes';
import type { TodoSupervisionRouteParams } from '~/screens/Supervision/Todo/routes';
import { people } from '../../service/data/people';
import { handBack, type Samples } from '../types';

const [, { userId, userName: orgName, avatar }] = people;

export const supervision: Samples<
  FlowSupervisionRouteParams &
    MyUrgesRouteParams &
    ProjectSupervisionRouteParams &
    SuggestionRouteParams &
    SuperviseSettingRouteParams &
    TaskRouteParams &
    TodoSupervisionRouteParams
> = {
  AbnormalUsageProjectList: undefined,
  CompanyExceptionProjectList: undefined,
  ExceptionTodayDetail: { title: '采购', projectId: 'p1', flowId: 'material' },
  HistoryExceptionPersonList: { projectId: 'p1' },
  ManagerSuggest: undefined,
  MyUrges: undefined,
  MyUrgeSearch: [{ status: 1 }, { status: 2 }],
  ProjectSuperviseDetail: { projectId: 'p1', projectName: '滨江花园三期' },
  SingleDetailt: { data: { projectId: 'p1', flowId: 'material', nodeKey: 'receipt' }, title: '收料' },
  SuperviseAllRiskProject: undefined,
  SuperviseExceptionList: [
    { projectId: 'p1', type: 'material', nodeType: 'receipt', hasOrder: true, label: '收料' },
    { projectId: 'p1', type: 'material', nodeType: 'settlement', hasOrder: 'false', label: '对账结算' },
  ],
  SuperviseFlowList: { title: '材料业务流', type: 'material', projectId: 'p1' },
  SuperviseSetting: undefined,
  Supervision: [{ projectId: 'p1', projectName: '滨江花园三期' }, {}],
  TaskAssignment: { processId: 'wf-approved', onRefresh: handBack },
  ToDayExceptionPersonList: { projectId: 'p1' },
  UnfinishedTodoDetail: { data: { userId, orgName, avatar, count: 2 } },
  UnFinishedTodoList: undefined,
};
