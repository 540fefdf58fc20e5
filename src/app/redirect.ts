import { hostModule } from '~/native/host';
import { findPublicRoute, findRoute } from '~/navigation/lookup';
import { openRoute } from '~/navigation/navigate';
import type { AppRoutes, RouteSource } from '~/navigation/navigator/RouteSource';
import { Toast } from '~/utils/feedback';
import { parseLink } from '~/utils/links';

/** Opens links: those of the module's routes here, every other one in the host. */
export function createRedirect(source: RouteSource, uriPrefix: string) {
  return (url: string, forceNative = false, { isFromOutside = false } = {}) => {
    const { path, query } = parseLink((url ?? '').replace(uriPrefix, '/'));
    const open = ({ main, modal }: AppRoutes) => {
      const routes = { ...main, ...modal };
      const route = path && findRoute(routes, path);
      // Nor may the host have it, which would hand it back as its own.
      if (route && isFromOutside && !findPublicRoute(routes, path)) Toast.show('无法打开这个链接');
      else if (!route || forceNative) hostModule('NavigationModule')?.performActionWithUrl?.(url);
      else openRoute(route, query);
    };
    if (source.loaded) open(source.loaded);
    else source.load().then(open);
  };
}
