import type { RouteParams } from '~/navigation/RouteParams';
import type { HomeRouteParams } from '~/screens/Workbench/Home/routes';
import type { Samples } from '../types';

export const home: Samples<HomeRouteParams & Pick<RouteParams, 'MainTab' | 'PersonalProject'>> = {
  UpdatePage: undefined,
  MainTab: undefined,
  PersonalProject: undefined,
};
