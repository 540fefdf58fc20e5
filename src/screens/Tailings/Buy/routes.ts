import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface TailingBuyRouteParams {
  BuyTailingList: undefined;
  TailingFavoriteList: undefined;
  TailingMaterialDetail: {
    id: string;
    /** Hears whether the tailing is a favourite from now on. */
    onRefresh?: (favoriteState: 0 | 1) => unknown;
  };
}

export const tailingBuyRoutes: Routes<TailingBuyRouteParams> = {
  BuyTailingList: route(() => import('./BuyTailingList'), { options: darkOptions('买尾料') }),
  TailingFavoriteList: route(() => import('./TailingFavoriteList'), { options: darkOptions('我的收藏') }),
  TailingMaterialDetail: route(() => import('./TailingMaterialDetail'), { options: darkOptions('尾料详情') }),
};
