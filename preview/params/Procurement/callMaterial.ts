import type { CallMaterialRouteParams } from '~/screens/Procurement/CallMaterial/routes';
import { handBack, type Samples } from '../types';

const itemsList = [
  { id: 'line3-5', supplierMaterial: 'sm5', materialName: '普通硅酸盐水泥', unit: '吨', calledCount: 12.5 },
];
const supplier = { supplierId: 's1', supplierName: '杭州恒固钢材有限公司' };

export const callMaterial: Samples<CallMaterialRouteParams> = {
  AddCallMaterial: [
    {},
    { itemsList, ...supplier, doRefresh: handBack },
    { isEdit: true, data: { id: 'doc1-1', approachDate: '2026-03-02', itemsList, ...supplier } },
  ],
  CallMaterialDetails: [{ id: 'doc1-1', doRefresh: handBack }, { id: 'doc1-3' }],
  ProcurementCalledCreate: [{}, { orderId: 'called3', onRefresh: handBack }],
  ProcurementCalledDetail: [
    { orderId: 'called2', title: '商品混凝土叫料单', status: 1 },
    { orderId: 'called5', title: '螺纹钢叫料单', status: 2 },
  ],
  ProcurementCalledList: undefined,
  PurchaseRecords: [{ projectId: 'p1' }, { initialPage: 1 }],
};
