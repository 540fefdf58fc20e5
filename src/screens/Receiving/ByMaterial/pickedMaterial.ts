import type { MaterialRow } from '~/services/Material/material';
import { ReceivingOrderStatus, SourceType } from '~/services/Receiving/receiving';

export const newOrderWith = (material: MaterialRow) => ({
  selectedMaterial: [material],
  receiptStatus: ReceivingOrderStatus.NEW,
  sourceType: SourceType.MATERIAL,
});
