import { act, renderAsync } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { createApp, type StartParams } from '~/app/createApp';
import { joinRoutes } from '~/navigation/lookup';
import { routeTable } from '~/navigation/navigator/routeTable';
import type { RouteName } from '~/navigation/RouteParams';
import type { RouteMap } from '~/navigation/types';
import { previewRoutes } from '../preview/screens';

const realTimeout = setTimeout;

/** Shows the module as the host would, with the sample service behind it. */
export async function openModule(
  path?: RouteName,
  params?: object,
  { initParams, routes }: { initParams?: StartParams['initParams']; routes?: RouteMap } = {},
) {
  const App = createApp({ ...joinRoutes({ routeTable, previewRoutes }), ...routes });
  const shown = await renderAsync(<App path={path} params={params} initParams={initParams} />);
  // The host answers a turn later: always before the test goes on, not only on a busy machine.
  await act(() => new Promise((resolve) => realTimeout(resolve)));
  return shown;
}

/** Shows something on a screen of its own, with stores, navigation and overlays around it. */
export function openAlone(element: ReactElement) {
  const Alone = () => element;
  return openModule('Alone' as RouteName, {}, { routes: { Alone: { screen: Alone } } });
}

export { act, fireEvent, fireEventAsync, screen, waitFor, within } from '@testing-library/react-native';
export { getRootStore } from '~/stores/RootStore';
