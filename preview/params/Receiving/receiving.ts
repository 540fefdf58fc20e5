import type { ReceivingOrderRouteParams } from '~/screens/Receiving/ByMaterial/routes';
import type { MaterialReceiveRouteParams } from '~/screens/Receiving/ByOrder/routes';
import type { ReceivingRouteParams } from '~/screens/Receiving/Delivery/routes';
import { materials } from '../../service/data/materials';
import { receivable } from '../../service/data/receipts';
import { handBack, type Samples } from '../types';

const delivery = { supplierId: 's1', supplierName: '杭州恒固钢材有限公司' };
const tooMuch = { ...receivable(materials[0]), residueCount: 14, receiptCount: '18' };

export const receiving: Samples<ReceivingRouteParams & ReceivingOrderRouteParams & MaterialReceiveRouteParams> = {
  CategoryMaterialPicker: { id: 'subject1' },
  FastFeeding: {},
  MaterialReceipt: { projectId: 'p1' },
  MaterialReceiptDetail: [
    { id: 'receipt5', onRefresh: handBack },
    { id: 'receipt6', isShowInvalid: false },
  ],
  MaterialReceiveCreate: [{}, { orderId: 'cash3', onRefresh: handBack }, { receiptOrderId: 'ro3' }],
  MaterialReceiveDetail: [{ receiptOrderId: 'ro3', title: '螺纹钢收料单' }, { receiptOrderId: 'ro1' }],
  PrepareShoot: delivery,
  Preview: delivery,
  ReceiveByOrderList: undefined,
  ReceivingDraftList: {},
  ReceivingOrder: [
    { receiptStatus: 0, sourceType: 2, selectedMaterial: [tooMuch], projectId: 'p2' },
    { receiptStatus: 1, id: 'draft1', receiptCode: 'SL001', onRefresh: handBack },
    { receiptStatus: 2, id: 'receipt5', receiptCode: 'SL004' },
  ],
  ReceivingOrderList: [{}, { projectId: 'p4' }],
  RecevieMaterialRecord: {},
  SearchMaterialList: { id: 'subject1', title: '钢材' },
  SelectMaterialCategory: {},
};
