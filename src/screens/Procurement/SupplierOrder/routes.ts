import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';

export interface SupplierOrderRouteParams {
  OrderList: undefined;
  OrderDetail: { id: string; onReceiptChanged?: () => unknown };
  InputReceiptDetail: { id: string; onReceiptChanged?: () => unknown };
  ReceiptDetail: { id: string };
}

export const supplierOrderRoutes: Routes<SupplierOrderRouteParams> = {
  OrderList: route(() => import('./OrderList'), { path: 'procurement/deliveries', options: { title: '收货订单' } }),
  OrderDetail: route(() => import('./OrderDetail'), { options: { title: '进货单' } }),
  InputReceiptDetail: route(() => import('./InputReceiptDetail'), { options: { title: '填写收货单' } }),
  ReceiptDetail: route(() => import('./ReceiptDetail'), { options: { title: '收货单' } }),
};
