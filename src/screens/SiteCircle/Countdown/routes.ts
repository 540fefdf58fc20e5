import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { CountdownItem, CountdownTeamPerson } from '~/services/SiteCircle/countdown';
import { darkOptions } from '~/theme/headers';
import type { LauncherType } from './countdownRules';

export interface CountdownRouteParams {
  CountdownIndex: undefined;
  CountdownDetails: { data: Pick<CountdownItem, 'id'> & { launcherType?: LauncherType } };
  Statistics: undefined;
  StatisticsPerson: undefined;
  StatisticsTeamPage: { props: CountdownTeamPerson };
}

export const countdownRoutes: Routes<CountdownRouteParams> = {
  CountdownIndex: route(() => import('./CountdownIndex'), { path: 'countdown/index', options: darkOptions('倒数日') }),
  CountdownDetails: route(() => import('./CountdownDetails'), { options: darkOptions('倒数日详情') }),
  Statistics: route(() => import('./Statistics'), { options: darkOptions('统计') }),
  StatisticsPerson: route(() => import('./StatisticsPerson'), { options: darkOptions('统计') }),
  StatisticsTeamPage: route(() => import('./StatisticsTeamPage'), { options: darkOptions('统计') }),
};
