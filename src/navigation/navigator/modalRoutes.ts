import { searchRoutes } from '../../screens/Search/routes';
import type { RouteMap } from '../types';

/** The search screens, which rise over the whole main stack. */
export const modalRoutes: RouteMap = searchRoutes;
