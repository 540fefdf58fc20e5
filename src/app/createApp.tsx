import { type ComponentType, useLayoutEffect, useState } from 'react';
import { LogBox } from 'react-native';
import './fieldTypes';
import type { InitParams } from '~/native/records';
import { isAtWorkspace, openShowings } from '~/navigation/navigate';
import { getNavigator, isWorkspace, type NavigatorProps } from '~/navigation/navigator/getNavigator';
import { type AppRoutes, RouteSource } from '~/navigation/navigator/RouteSource';
import { Opening } from '~/navigation/route';
import { RootStore, setRootStore } from '~/stores/RootStore';
import { uriPrefix } from '~/utils/links';
import { AppRoot } from './AppRoot';
import { createRedirect } from './redirect';

/** What the host shows the module with. */
export interface StartParams {
  /** Name or path of the route to start at; without one, the workspace of the person's identity. */
  path?: string;
  /** Parameters of that route, as a record or JSON text. */
  params?: object | string;
  initParams?: Partial<InitParams> | string;
}

const HOST_PATIENCE = 3000;

/** Makes the one root store and the component that the host shows, several times if it wants. */
export function createApp(loadRoutes: () => Promise<AppRoutes>): ComponentType<StartParams> {
  const routes = new RouteSource(loadRoutes);
  const store = new RootStore();
  store.redirect = createRedirect(routes, uriPrefix);
  LogBox.ignoreAllLogs();

  return function App({ path, params = {}, initParams }: StartParams) {
    const [Navigator, setNavigator] = useState<ComponentType<NavigatorProps>>();
    // Not while drawing: a showing below may show what this changes.
    // biome-ignore lint/correctness/useExhaustiveDependencies: the host gives each showing its start once
    useLayoutEffect(() => {
      const end = store.beginShowing(initParams);
      setRootStore(store);
      let begun: string | undefined;
      let patience: ReturnType<typeof setTimeout> | undefined;
      const begin = () => {
        const start = path || (store.isProjectIdentity() ? 'PersonalProject' : 'MainTab');
        // Late word of who it is counts until the person has gone on from there.
        if (begun && (begun === start || openShowings() > 1 || !isAtWorkspace())) return;
        begun = start;
        setNavigator(() => getNavigator(routes, start, params));
      };
      if (!path && !store.identity) {
        // A host that never answers must not keep the person waiting.
        patience = setTimeout(begin, HOST_PATIENCE);
        store.getAppInfo().then(() => {
          clearTimeout(patience);
          begin();
        });
      } else if (!path || isWorkspace(path) || routes.loaded) begin();
      else routes.load().then(begin);
      return () => {
        clearTimeout(patience);
        end();
      };
    }, []);
    if (!Navigator) return <Opening />;
    return <AppRoot routes={routes} Navigator={Navigator} store={store} uriPrefix={uriPrefix} />;
  };
}
