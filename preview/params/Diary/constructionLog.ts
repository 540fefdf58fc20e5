import type { ConstructionLogRouteParams } from '~/screens/Diary/Log/routes';
import { daysAgo } from '../../service/data/dates';
import { fileUrl } from '../../service/data/files';
import { handBack, type Samples } from '../types';

const project = { projectId: 'p1', projectName: '滨江花园三期' };

export const constructionLog: Samples<ConstructionLogRouteParams> = {
  ConstructionLogCalendar: [undefined, { projectId: 'p2', projectName: '城西实验小学' }],
  ConstructionLogDetail: { id: `log-p1-u1-${daysAgo(6)}`, projectName: project.projectName },
  ConstructionLogList: project,
  ConstructionLogOverview: undefined,
  ConstructionLogPersonList: { ...project, userId: 'u3', userName: '王建军的日志' },
  ConstructionLogPersonSelected: project,
  DiaryCreateOrEditOld: [
    { ...project, date: daysAgo(0), isToday: true, callback: handBack },
    { ...project, date: daysAgo(1), isEdit: true, id: `log-p1-u1-${daysAgo(1)}`, callback: handBack },
    { ...project, date: daysAgo(2), callback: handBack },
  ],
  DiaryDetailPreviewNew: { url: fileUrl('施工日志.pdf'), projectName: project.projectName },
};
