import { currentNavigator, openRoute } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import { act, openModule } from './openModule';

/** Opens a screen above another one, so that it can be left. */
export async function openAbove(name: RouteName, params?: object) {
  await openModule('UpdatePage');
  await act(async () => openRoute(name, params));
}

export const routeNames = () =>
  currentNavigator()
    ?.getRootState()
    ?.routes[0].state?.routes.map(({ name }) => name);
