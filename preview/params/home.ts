import type { RouteParams } from '../../src/navigation/RouteParams';
import type { HomeRouteParams } from '../../src/screens/Home/routes';
import type { Samples } from './types';

export const home: Samples<HomeRouteParams & Pick<RouteParams, 'MainTab' | 'PersonalProject'>> = {
  UpdatePage: undefined,
  MainTab: undefined,
  PersonalProject: undefined,
};
