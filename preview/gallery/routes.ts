import { route } from '../../src/navigation/route';
import type { RouteMap } from '../../src/navigation/types';

export const galleryRoutes: RouteMap = {
  KitGallery: route(() => import('./KitGallery'), { options: { title: '组件一览' } }),
  FormGallery: route(() => import('./FormFields'), { options: { title: '表单字段' } }),
};
