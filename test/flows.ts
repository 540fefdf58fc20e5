import { currentNavigator, openRoute } from '../src/navigation/navigate';
import type { RouteName } from '../src/navigation/RouteParams';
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

/** From now on, the bodies that were posted to the paths that end in a text. */
export function watchPosts() {
  const { mock } = jest.spyOn(globalThis, 'fetch');
  const from = mock.calls.length;
  return (end: string) =>
    mock.calls
      .slice(from)
      .filter(([url]) => String(url).endsWith(end))
      .map(([, init]) => JSON.parse(String(init?.body)));
}
