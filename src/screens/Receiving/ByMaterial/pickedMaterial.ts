import { backTo } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/material';
import { ReceivingOrderStatus, SourceType } from '~/services/receipt';
import { getRootStore } from '~/stores/RootStore';

/** Takes the material to the editor that is open below, if there is one. */
export function returnToEditor(material: MaterialRow) {
  getRootStore().receivingMaterialStore.execSelectMaterialCallback(material);
  return backTo('ReceivingOrder');
}

export const newOrderWith = (material: MaterialRow) => ({
  selectedMaterial: [material],
  receiptStatus: ReceivingOrderStatus.NEW,
  sourceType: SourceType.MATERIAL,
});
