import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface DiarySummaryRouteParams {
  CompanyDiarySummary: undefined;
  /** The summary of the `id`, or of a project's day; without a project that of the current one. */
  DiaryDetail: { id?: string; projectId?: string; date?: string };
  /** Of the summary of that id. */
  DiaryModifyRecord: { id: string };
}

export const diarySummaryRoutes: Routes<DiarySummaryRouteParams> = {
  CompanyDiarySummary: route(() => import('./CompanyDiarySummary'), {
    path: 'diary/companySummary',
    options: lightOptions('施工日志汇总'),
  }),
  DiaryDetail: route(() => import('./DiaryDetail'), { options: lightOptions('施工日志详情') }),
  DiaryModifyRecord: route(() => import('./DiaryModifyRecord'), { options: lightOptions('修改记录') }),
};
