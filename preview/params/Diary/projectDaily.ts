import type { ProjectDailyRouteParams } from '~/screens/Diary/Daily/routes';
import type { Samples } from '../types';

export const projectDaily: Samples<ProjectDailyRouteParams> = {
  ProjectDailyList: [
    undefined,
    { projectId: 'p3', projectName: '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）' },
  ],
};
