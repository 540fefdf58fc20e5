import { hostModule } from '../native/host';
import { findRoute } from '../navigation/lookup';
import { openRoute } from '../navigation/navigate';
import type { RouteMap } from '../navigation/types';
import { parseLink } from '../utils/links';

/** Opens links: those of the module's routes here, every other one in the host. */
export function createRedirect(routes: RouteMap, uriPrefix: string) {
  return (url: string, forceNative = false): string => {
    const { path, query } = parseLink((url ?? '').replace(uriPrefix, '/'));
    const route = path && findRoute(routes, path);
    if (!route || forceNative) {
      hostModule('NavigationModule')?.performActionWithUrl?.(url);
      return url;
    }
    openRoute(route, query);
    return route;
  };
}
