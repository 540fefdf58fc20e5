import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface StockRecordsRouteParams {
  InWarehouseManage: undefined;
  InWarehouseManageSearch: undefined;
  InWarehouseDetail: { id: string };
  OutWarehouseManage: undefined;
  OutWarehouseManageSearch: undefined;
  OutWarehouseDetail: { id: string };
}

const noHeader = { options: { headerShown: false } };

export const stockRecordsRoutes: Routes<StockRecordsRouteParams> = {
  InWarehouseManage: route(() => import('./StockRecords'), { options: lightOptions('入库单记录') }),
  InWarehouseManageSearch: route(() => import('./StockRecordSearch'), noHeader),
  InWarehouseDetail: route(() => import('./StockDocumentDetail'), { options: lightOptions('入库单详情') }),
  OutWarehouseManage: route(() => import('./StockRecords'), { options: lightOptions('出库单记录') }),
  OutWarehouseManageSearch: route(() => import('./StockRecordSearch'), noHeader),
  OutWarehouseDetail: route(() => import('./StockDocumentDetail'), { options: lightOptions('出库单详情') }),
};
