import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { StockProject, WarehouseRecord } from '~/services/Stock/stock';
import { darkOptions } from '~/theme/headers';

export interface WarehouseRouteParams {
  WarehouseManage: undefined;
  WarehouseEdit: { data?: WarehouseRecord; onSuccess?: () => unknown };
  SelectWarehouse: { onSelect?: (warehouse: WarehouseRecord) => void };
  WarehouseProjectList: { projectId?: string; onSelectProject?: (project: StockProject) => void };
}

export const warehouseRoutes: Routes<WarehouseRouteParams> = {
  WarehouseManage: route(() => import('./WarehouseManage'), {
    path: 'warehouse/manage',
    options: darkOptions('仓库管理'),
  }),
  WarehouseEdit: route(() => import('./WarehouseEdit'), {
    options: (props) => darkOptions(props.route.params.data ? '编辑仓库' : '新建仓库')(props),
  }),
  SelectWarehouse: route(() => import('./SelectWarehouse'), {
    path: 'warehouse/select',
    options: { title: '选择仓库' },
  }),
  WarehouseProjectList: route(() => import('./WarehouseProjectList'), { options: { title: '选择项目' } }),
};
