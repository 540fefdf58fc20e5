import type { RowKey } from '~/components/table/tableProps';
import { NOT_PURCHASED, onlyIdOf, ReceiptState } from '~/screens/Receiving/shared/receiptLines';
import type { MaterialRow } from '~/services/material';
import { useStores } from '~/stores/useStores';
import { dueOf } from './orderRules';
import type { SupplierMaterialSearchRouteParams } from './routes';

type Rows = readonly MaterialRow[];

export const keyed = (row: MaterialRow): MaterialRow => ({ ...row, onlyId: onlyIdOf(row) });

/** The first row of each key. */
export function distinct(rows: Rows) {
  const seen = new Set<string>();
  return rows.filter((row) => !seen.has(onlyIdOf(row)) && seen.add(onlyIdOf(row)));
}

export type Selection = ReturnType<typeof useSelection>;

/** The one choice of materials that both tabs, the search, the cart and the library work on. */
export function useSelection({
  status,
  initialSelectItems,
}: SupplierMaterialSearchRouteParams['SupplierMaterialSearch']) {
  const { receivingMaterialStore: store } = useStores();
  const isSubmitted = status === ReceiptState.SUBMITTED;

  // A line that is taken off a submitted receipt and chosen again has still been recorded.
  const withRecorded = (row: MaterialRow) => {
    const recorded = isSubmitted && initialSelectItems?.find((one) => onlyIdOf(one) === onlyIdOf(row));
    return recorded ? { ...row, originalReceiptCount: recorded.originalReceiptCount } : row;
  };

  return {
    rows: store.selectedItems,
    keys: store.selectedItems.map(onlyIdOf),

    /** Makes these keys the choice; new ones are looked for among the rows that are shown. */
    choose(keys: readonly RowKey[], shown: Rows = []) {
      const known = new Map<RowKey, MaterialRow>(
        [...shown.map(withRecorded), ...store.selectedItems].map((row) => [onlyIdOf(row), row]),
      );
      store.setSelectedItems(
        keys
          .map((key) => known.get(key))
          .filter((row) => row !== undefined)
          .map(keyed),
      );
    },

    /** Takes materials of the library, which nobody has ordered. */
    add(materials: Rows) {
      const added = materials.map((one) => keyed({ ...one, id: one.materialId || one.id, receiptType: NOT_PURCHASED }));
      store.setSelectedItems(distinct([...store.selectedItems, ...added]));
    },

    /** How much of a material may still be received. */
    remainderOf(row: MaterialRow) {
      const isChosen = store.selectedItems.some((one) => onlyIdOf(one) === onlyIdOf(row));
      if (isSubmitted && isChosen) return dueOf(withRecorded(row));
      return row.residueCount ?? (row.surplusAvailableQuantity as MaterialRow['count']) ?? 0;
    },
  };
}
