import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface GalleryRouteParams {
  KitGallery: { section?: string };
  FormGallery: { type?: string };
}

declare module '~/navigation/RouteParams' {
  interface RouteParams extends GalleryRouteParams {}
}

export const galleryRoutes: Routes<GalleryRouteParams> = {
  KitGallery: route(() => import('./KitGallery'), { options: { title: '组件一览' } }),
  FormGallery: route(() => import('./FormFields'), { options: { title: '表单字段' } }),
};
