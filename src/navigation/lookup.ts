import { claims, joinOwned } from '~/utils/owners';
import type { RouteMap } from './types';

/** The routes of several features as one table, in which each name and each link path has one owner. */
export function joinRoutes(features: Readonly<Record<string, RouteMap>>): RouteMap {
  const routes = joinOwned('route', features);
  const claim = claims('link path');
  for (const [name, { path }] of Object.entries(routes)) if (path) claim(path, name);
  return routes;
}

/** The route at which a start path opens: a nested match opens the outer route. */
export function getInitRoute(routes: RouteMap, link: string | undefined): string | undefined {
  const path = link?.replace(/^\//, '');
  if (!path) return undefined;
  if (Object.hasOwn(routes, path)) return path;
  return Object.keys(routes).find((name) => {
    const entry = routes[name];
    return (entry.routes && getInitRoute(entry.routes, path)) || entry.path === path;
  });
}

/** The route that a link's path opens: a nested match opens the nested route. */
export function findRoute(routes: RouteMap, link: string): string | undefined {
  const path = link.replace(/^\//, '');
  if (Object.hasOwn(routes, path)) return path;
  for (const [name, entry] of Object.entries(routes)) {
    if (!entry.path) continue;
    if (entry.path === path) return name;
    const nested = entry.routes && findRoute(entry.routes, path);
    if (nested) return nested;
  }
  return undefined;
}

/** The same for a link that anybody may have written: only a route that declares a link path is open to it. */
export function findPublicRoute(routes: RouteMap, link: string) {
  const name = findRoute(routes, link);
  return name && Object.hasOwn(routes, name) && !routes[name].path ? undefined : name;
}
