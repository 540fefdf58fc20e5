import type { MaterialRow } from '~/services/Material/material';

/** The `status` of the receipt that is worked on. */
export const ReceiptState = { OPEN: 1, SUBMITTED: 2 } as const;

/** The `receiptType` of a material that nobody has ordered, of which any quantity may be received. */
export const NOT_PURCHASED = 1;

/** One material can be due by a contract and by a small purchase, and is two lines then. */
export const onlyIdOf = ({ id, materialId, receiptType }: MaterialRow) => `${id ?? materialId}${receiptType ?? ''}`;

/** A stored receipt isn't bound to hold each line once. */
export const keyOfLine = (row: MaterialRow, index: number) => `${onlyIdOf(row)} ${index}`;

export const photosOf = ({ imageList }: MaterialRow): readonly string[] =>
  Array.isArray(imageList) ? imageList.filter((photo) => typeof photo === 'string') : [];

/** What the over-receive dialog tells of a line. */
export function overReceiptLines(row: MaterialRow, due: MaterialRow['count']) {
  const unit = row.unit || row.unitName || '';
  return [
    { title: '待收料数量', value: `${due || 0}${unit}` },
    { title: '本次收料量', value: `${row.receiptCount || 0}${unit}` },
  ];
}
