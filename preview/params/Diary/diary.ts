import type { DiaryRouteParams } from '~/screens/Diary/Part/routes';
import type { DiaryWriteRouteParams } from '~/screens/Diary/Write/routes';
import { diaries, ordersOf } from '../../service/Diary/diary';
import { daysAgo } from '../../service/data/dates';
import { handBack, type Samples } from '../types';

const problems = diaries.find('diary1').otherProblems;
const orders = ordersOf({ projectId: 'p1', date: daysAgo(0) });

export const diary: Samples<DiaryRouteParams & DiaryWriteRouteParams> = {
  DiaryCreateOrEdit: [{ onRefresh: handBack }, { id: 'diary3', onRefresh: handBack }],
  DiaryHome: [undefined, { projectId: 'p3' }],
  DiaryPersonalDetail: [
    { id: 'diary1', userName: '王建军' },
    { id: 'diary3', onRefresh: handBack },
    { recorderId: 'u3', projectId: 'p1', date: daysAgo(1), userName: '王建军' },
  ],
  DiaryResult: { id: 'diary3' },
  OtherProblemCreate: [
    { projectId: 'p1', currentInfo: { idx: 0 }, callBackInfo: handBack },
    { projectId: 'p1', currentInfo: { ...problems[0], idx: 1 }, callBackInfo: handBack },
  ],
  SelectPart: [{ callBack: handBack }, { type: 'warehouse', callBack: handBack }],
  SynchProblemList: { synchroData: orders, initSelectList: [orders[0], ...problems], callBack: handBack },
};
