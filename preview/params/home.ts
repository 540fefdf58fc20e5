import type { HomeRouteParams } from '../../src/screens/Home/routes';

export const home: Record<keyof HomeRouteParams | 'MainTab' | 'PersonalProject', object | undefined> = {
  UpdatePage: undefined,
  MainTab: undefined,
  PersonalProject: undefined,
};
