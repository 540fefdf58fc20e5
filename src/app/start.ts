import dayjs from 'dayjs';
import { joinRoutes } from '~/navigation/lookup';
import 'dayjs/locale/zh-cn';
import { AppRegistry } from 'react-native';
import { routeTable } from '~/navigation/navigator/routeTable';
import type { RouteMap } from '~/navigation/types';
import { startCrashReports } from './crashReports';
import { createApp } from './createApp';
import { startUpdates } from './updates';

/** Runs once, when the host loads the module. The preview adds routes of its own. */
export function start(extraRoutes: RouteMap = {}) {
  startCrashReports();
  dayjs.locale('zh-cn');
  const App = createApp(joinRoutes({ routeTable, extraRoutes }));
  startUpdates();
  AppRegistry.registerComponent('appRn', () => App);
}
