import type { MaterialRow } from '~/services/material';
import { ReceivingOrderStatus, SourceType } from '~/services/receipt';

export const newOrderWith = (material: MaterialRow) => ({
  selectedMaterial: [material],
  receiptStatus: ReceivingOrderStatus.NEW,
  sourceType: SourceType.MATERIAL,
});
