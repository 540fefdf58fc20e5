import dayjs from 'dayjs';
import { joinRoutes } from '~/navigation/lookup';
import 'dayjs/locale/zh-cn';
import { AppRegistry } from 'react-native';
import type { RouteMap } from '~/navigation/types';
import { startCrashReports } from './crashReports';
import { createApp } from './createApp';
import { startUpdates } from './updates';

/** Runs once, when the host loads the module. The preview adds routes of its own. */
export function start(extraRoutes: RouteMap = {}) {
  startCrashReports();
  dayjs.locale('zh-cn');
  const App = createApp(async () => {
    const { modalRoutes, routeTable } = await import('~/navigation/navigator/routeTable');
    return { main: joinRoutes({ routeTable, extraRoutes }), modal: modalRoutes };
  });
  startUpdates();
  AppRegistry.registerComponent('appRn', () => App);
}
