import { hostModule } from '~/native/host';
import { findPublicRoute, findRoute } from '~/navigation/lookup';
import { openRoute } from '~/navigation/navigate';
import type { RouteMap } from '~/navigation/types';
import { Toast } from '~/utils/feedback';
import { parseLink } from '~/utils/links';

/** Opens links: those of the module's routes here, every other one in the host. */
export function createRedirect(routes: RouteMap, uriPrefix: string) {
  return (url: string, forceNative = false, { isFromOutside = false } = {}): string => {
    const { path, query } = parseLink((url ?? '').replace(uriPrefix, '/'));
    const route = path && findRoute(routes, path);
    // Nor may the host have it, which would hand it back as its own.
    if (route && isFromOutside && !findPublicRoute(routes, path)) {
      Toast.show('无法打开这个链接');
      return url;
    }
    if (!route || forceNative) {
      hostModule('NavigationModule')?.performActionWithUrl?.(url);
      return url;
    }
    openRoute(route, query);
    return route;
  };
}
