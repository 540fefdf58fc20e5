import type { MaterialRow } from '~/services/Material/material';

type Rows = readonly MaterialRow[];

/** Over how many rows a name reaches: those of one item share theirs, which the first of them shows. */
export function getSpan(rows: Rows, index: number) {
  const { supplierMaterial } = rows[index] ?? {};
  if (!supplierMaterial) return 1;
  if (rows[index - 1]?.supplierMaterial === supplierMaterial) return 0;
  const end = rows.findIndex((one, at) => at > index && one.supplierMaterial !== supplierMaterial);
  return (end < 0 ? rows.length : end) - index;
}

/** The picked items as rows. The picker knows an item once; one that was there before keeps all its rows. */
export const withPicked = (rows: Rows, picked: Rows): MaterialRow[] =>
  picked.flatMap((item, index) => {
    const isSame = ({ supplierMaterial }: MaterialRow) =>
      supplierMaterial && supplierMaterial === item.supplierMaterial;
    if (picked.slice(0, index).some(isSame)) return [];
    const held = rows.filter(isSame);
    return held.length ? held : [{ ...item }];
  });
