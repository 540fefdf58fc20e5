import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { darkOptions } from '~/theme/headers';

export interface StockQueryRouteParams {
  StockQuery: undefined;
  WarehouseQuerySearch: undefined;
  /** `onRefresh` is called as it closes. */
  WarehouseQueryDetail: { id: string; onRefresh?: () => void };
  ReturnMaterial: undefined;
  ReturnMaterialSearch: undefined;
  ReturnMaterialDetail: { id: string };
}

const noHeader = { options: { headerShown: false } };

export const stockQueryRoutes: Routes<StockQueryRouteParams> = {
  StockQuery: route(() => import('./StockQuery'), { path: 'warehouse/query', options: darkOptions('库存查询') }),
  WarehouseQuerySearch: route(() => import('./WarehouseQuerySearch'), noHeader),
  WarehouseQueryDetail: route(() => import('./WarehouseQueryDetail'), { options: darkOptions('材料详情') }),
  ReturnMaterial: route(() => import('./ReturnMaterial'), {
    path: 'warehouse/return',
    options: darkOptions('待归还材料'),
  }),
  ReturnMaterialSearch: route(() => import('./ReturnMaterialSearch'), noHeader),
  ReturnMaterialDetail: route(() => import('./ReturnMaterialDetail'), { options: darkOptions('材料详情') }),
};
