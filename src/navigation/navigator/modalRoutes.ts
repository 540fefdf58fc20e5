import { planSearchRoutes } from '../../screens/PaymentPlan/routes';
import { searchRoutes } from '../../screens/Search/routes';
import { supplierMaterialSearchRoutes } from '../../screens/SupplierMaterial/routes';
import type { RouteMap } from '../types';

/** The search screens, which rise over the whole main stack. */
export const modalRoutes: RouteMap = { ...planSearchRoutes, ...searchRoutes, ...supplierMaterialSearchRoutes };
