import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PhotoCategory, UserPhotoTotal, WatermarkPhoto } from '~/services/SiteCircle/album';
import { darkOptions } from '~/theme/headers';

export interface AlbumRouteParams {
  AlbumCategoryIndex: undefined;
  /** All photos without a category. */
  AlbumIndex: { props?: PhotoCategory } | undefined;
  PersonalAlbumsIndex: { props: UserPhotoTotal & { gmtCreate?: string; projectId?: string } };
  PictureStatisticsIndex: undefined;
  /** `onRefresh` hears that the photo was deleted. */
  WaterPicturePreView: { data: WatermarkPhoto & { imageUrl?: string }; onRefresh?: () => unknown };
}

const ownHeader = { headerShown: false };

export const albumRoutes: Routes<AlbumRouteParams> = {
  AlbumCategoryIndex: route(() => import('./AlbumCategoryIndex'), { options: darkOptions('水印分类') }),
  AlbumIndex: route(() => import('./AlbumIndex'), { options: ownHeader }),
  PersonalAlbumsIndex: route(() => import('./PersonalAlbumsIndex'), { options: darkOptions('拍照统计') }),
  PictureStatisticsIndex: route(() => import('./PictureStatisticsIndex'), { options: darkOptions('拍照统计') }),
  WaterPicturePreView: route(() => import('./WaterPicturePreView'), { options: ownHeader }),
};
