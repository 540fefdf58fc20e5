import { act, renderAsync, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { createApp, type StartParams } from '~/app/createApp';
import { joinRoutes } from '~/navigation/lookup';
import { modalRoutes, routeTable } from '~/navigation/navigator/routeTable';
import type { RouteName } from '~/navigation/RouteParams';
import type { RouteMap } from '~/navigation/types';
import { galleryRoutes } from '../preview/gallery/routes';

const realTimeout = setTimeout;

/** Shows the module as the host would, with the sample service behind it. */
export async function openModule(
  path?: RouteName,
  params?: object,
  { initParams, routes }: { initParams?: StartParams['initParams']; routes?: RouteMap } = {},
) {
  App = createApp(async () => ({
    main: { ...joinRoutes({ routeTable, galleryRoutes }), ...routes },
    modal: modalRoutes,
  }));
  showings = [<App key={0} path={path} params={params} initParams={initParams} />];
  const shown = await renderAsync(<View>{showings}</View>);
  await hostAnswers();
  return shown;
}

let App: ReturnType<typeof createApp>;
let showings: ReactElement[];

/** Shows the module once more, above what `openModule` has opened. The answer closes it. */
export async function openShowing(path: RouteName, params: object, initParams: StartParams['initParams']) {
  const above = <App key={showings.length} path={path} params={params} initParams={initParams} />;
  showings = [...showings, above];
  await screen.rerenderAsync(<View>{showings}</View>);
  await hostAnswers();
  return () => {
    showings = showings.filter((one) => one !== above);
    return screen.rerenderAsync(<View>{showings}</View>);
  };
}

/** A turn later: always before the test goes on, not only on a busy machine. */
const hostAnswers = () => act(() => new Promise((resolve) => realTimeout(resolve)));

/** Shows something on a screen of its own, with stores, navigation and overlays around it. */
export function openAlone(element: ReactElement) {
  const Alone = () => element;
  return openModule('Alone' as RouteName, {}, { routes: { Alone: { screen: Alone } } });
}

export { act, fireEvent, fireEventAsync, screen, waitFor, within } from '@testing-library/react-native';
export { getRootStore } from '~/stores/RootStore';
