import { searchRoutes } from '~/screens/Common/Search/routes';
import { planSearchRoutes } from '~/screens/Payment/Plan/routes';
import { supplierMaterialSearchRoutes } from '~/screens/Receiving/BySupplier/routes';
import type { RouteMap } from '../types';

/** The search screens, which rise over the whole main stack. */
export const modalRoutes: RouteMap = { ...planSearchRoutes, ...searchRoutes, ...supplierMaterialSearchRoutes };
