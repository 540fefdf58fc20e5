import { homeRoutes } from '../screens/Home/routes';
import { organizationRoutes } from '../screens/Organization/routes';
import { previewRoutes } from '../screens/Preview/routes';
import { resultRoutes } from '../screens/Result/routes';
import type { RouteMap } from './types';

/** Every screen of the main stack, one line a feature. Without a start path the first one opens. */
export const routeTable: RouteMap = {
  ...homeRoutes,
  ...organizationRoutes,
  ...previewRoutes,
  ...resultRoutes,
};
