import type { ApprovalSettlementSheet } from '~/services/Payment/settlement';
import { compareKeysMerge, groupBy } from '~/utils/ArrayHelper';
import { asFiles } from './fields/sheetColumns';

/** One row for each material, price and cost category. */
export const mergeReceipts = ({ orders }: ApprovalSettlementSheet) =>
  compareKeysMerge(
    (orders ?? []).flatMap((order) => order.itemList ?? []).map((line) => ({ ...line, images: asFiles(line.images) })),
    ['supplierMaterial', 'price', 'subjectName'],
    ['receiptCount', 'totalPrice', 'subjectAmount'],
    ['images'],
  );

/** One row for each machine, price, cost category and kind of registration; those that share cells stand together. */
export function mergeMachines({ orders }: ApprovalSettlementSheet) {
  const lines = (orders ?? []).flatMap(({ itemList, materials }) =>
    (itemList ?? []).map((line) => ({
      ...line,
      unit: materials?.[0]?.unit,
      subjectAmountKey: [line.supplierMaterial, line.subjectId, line.periodType].join('_'),
      materials,
    })),
  );
  const merged = compareKeysMerge(
    lines,
    ['supplierMaterial', 'price', 'subjectId', 'periodType'],
    ['workingHours', 'totalPrice'],
    ['materials'],
  );
  return groupBy(merged, 'subjectAmountKey').flatMap((group) => group.data);
}
