import type { SupplierOrderRouteParams } from '~/screens/Procurement/SupplierOrder/routes';
import { handBack, type Samples } from '../types';

export const supplierOrder: Samples<SupplierOrderRouteParams> = {
  InputReceiptDetail: { id: 'so1', onReceiptChanged: handBack },
  OrderDetail: [{ id: 'so1' }, { id: 'so4' }, { id: 'so6' }],
  OrderList: undefined,
  ReceiptDetail: { id: 'so4' },
};
