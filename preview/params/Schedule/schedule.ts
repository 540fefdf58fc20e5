import type { ScheduleChartRouteParams } from '~/screens/Schedule/Chart/routes';
import { PlanCreation } from '~/screens/Schedule/Create/PlanCreation';
import type { ScheduleCreateRouteParams } from '~/screens/Schedule/Create/routes';
import type { ScheduleRecordsRouteParams } from '~/screens/Schedule/Records/routes';
import type { ScheduleReportRouteParams } from '~/screens/Schedule/Report/routes';
import type { ScheduleTableRouteParams } from '~/screens/Schedule/Table/routes';
import { daysAgo } from '../../service/data/dates';
import { handBack, type Samples } from '../types';

/** Each screen gets one of its own, as it would from the step before. */
function begun() {
  const creation = new PlanCreation({ projectId: 'p2', projectName: '城西实验小学' }, 120);
  for (const [at, name] of ['施工准备', '基础工程', '主体结构'].entries()) {
    creation.nodeDataList[at].rename(name);
    creation.nodeDataList[at].setDays(daysAgo(-30 * at), daysAgo(-30 * at - 29));
  }
  return creation;
}

const project = { projectId: 'p1', projectName: '滨江花园三期' };

export const schedule: Samples<
  ScheduleChartRouteParams &
    ScheduleCreateRouteParams &
    ScheduleRecordsRouteParams &
    ScheduleReportRouteParams &
    ScheduleTableRouteParams
> = {
  AddSingleNode: { projectId: 'p1', addNodeBlock: handBack },
  CreatNodeList: { projectId: 'p2', projectName: '城西实验小学', projectPeriod: 120 },
  EditNodeItems: { creation: begun, baseKey: '', nodesKey: '' },
  ScheduleDetail: [project, { projectId: 'p2' }],
  ScheduleEntry: undefined,
  ScheduleManage: project,
  ScheduleOperationRecords: [{ projectId: 'p1' }, { projectId: 'p1', showRevise: true }],
  ScheduleReport: [project, { projectId: 'p2' }],
};
