import { route } from '../../src/navigation/route';
import type { RouteMap } from '../../src/navigation/types';
import { galleryRoutes } from '../gallery/routes';

/**
 * Screens that only the preview has: the gallery, and simple ones in place of screens that features
 * still to come will bring. A route of the module's own table wins over one of the same name here.
 */
export const previewRoutes: RouteMap = {
  ...galleryRoutes,
  WaterCamera: route(() => import('./WaterCamera'), { options: { title: '水印相机' } }),
};
