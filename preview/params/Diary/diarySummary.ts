import type { DiarySummaryRouteParams } from '~/screens/Diary/Summary/routes';
import { summaryIdOf } from '../../service/Diary/diary';
import { daysAgo } from '../../service/data/dates';
import type { Samples } from '../types';

export const diarySummary: Samples<DiarySummaryRouteParams> = {
  CompanyDiarySummary: undefined,
  DiaryDetail: [{ id: summaryIdOf('p1', daysAgo(1)) }, { projectId: 'p2', date: daysAgo(1) }],
  DiaryModifyRecord: { id: summaryIdOf('p1', daysAgo(1)) },
};
