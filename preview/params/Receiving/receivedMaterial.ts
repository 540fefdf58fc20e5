import type { ReceivedMaterialRouteParams } from '~/screens/Receiving/Received/routes';
import type { Samples } from '../types';

const pipes = { id: 'mt4', materialName: '脚手架钢管', specification: 'Φ48×3.0', unit: '米', receiptCount: 300 };

export const receivedMaterial: Samples<ReceivedMaterialRouteParams> = {
  AllMaterialDetail: {
    record: { id: 'sm2', materialName: '商品混凝土', specification: 'C30 泵送', unit: 'm³', receiptCount: 1310 },
  },
  MaterialAuditRecords: { id: 'mt4', record: { ...pipes, materialCode: 'sm4', receiptOrderId: 'receipt5' } },
  ReceivingOrderDetail: [{ id: 'receipt5' }, { id: 'receipt8' }],
  ReceivingOrderDetailResult: undefined,
};
