import { action, observableRef } from 'mobx';
import type { RowKey } from '~/components/table/tableProps';
import { NOT_PURCHASED, onlyIdOf, ReceiptState } from '~/screens/Receiving/shared/receiptLines';
import type { MaterialRow } from '~/services/Material/material';
import { dueOf } from './orderRules';

type Rows = readonly MaterialRow[];

const keyed = (row: MaterialRow): MaterialRow => ({ ...row, onlyId: onlyIdOf(row) });

/** The first row of each key. */
export function distinct(rows: Rows) {
  const seen = new Set<string>();
  return rows.filter((row) => !seen.has(onlyIdOf(row)) && seen.add(onlyIdOf(row)));
}

interface Receipt {
  status?: number;
  /** Its rows, which are chosen at first. */
  initialSelectItems?: Rows;
}

/** The choice of materials that both tabs, the search, the cart and the library work on. */
export class Selection {
  @observableRef accessor rows: Rows;
  /** What the supplier has still to deliver, as it was loaded last: the search looks among these. */
  @observableRef accessor owed: Rows = [];
  private readonly isSubmitted: boolean;
  private readonly receiptRows: Rows;

  constructor({ status, initialSelectItems = [] }: Receipt) {
    this.isSubmitted = status === ReceiptState.SUBMITTED;
    this.receiptRows = initialSelectItems;
    this.rows = distinct(initialSelectItems).map(keyed);
  }

  get keys() {
    return this.rows.map(onlyIdOf);
  }

  @action offer(owed: Rows) {
    this.owed = owed;
  }

  /** Makes these keys the choice; new ones are looked for among the rows that are shown. */
  @action choose(keys: readonly RowKey[], shown: Rows = []) {
    const known = new Map<RowKey, MaterialRow>(
      [...shown.map((row) => this.withRecorded(row)), ...this.rows].map((row) => [onlyIdOf(row), row]),
    );
    this.rows = keys
      .map((key) => known.get(key))
      .filter((row) => row !== undefined)
      .map(keyed);
  }

  /** Takes materials of the library, which nobody has ordered. */
  add = action((materials: Rows) => {
    const added = materials.map((one) => keyed({ ...one, id: one.materialId || one.id, receiptType: NOT_PURCHASED }));
    this.rows = distinct([...this.rows, ...added]);
  });

  /** How much of a material may still be received. */
  remainderOf(row: MaterialRow) {
    const isChosen = this.keys.includes(onlyIdOf(row));
    if (this.isSubmitted && isChosen) return dueOf(this.withRecorded(row));
    return row.residueCount ?? (row.surplusAvailableQuantity as MaterialRow['count']) ?? 0;
  }

  /** A line that is taken off a submitted receipt and chosen again has still been recorded. */
  private withRecorded(row: MaterialRow) {
    const recorded = this.isSubmitted && this.receiptRows.find((one) => onlyIdOf(one) === onlyIdOf(row));
    return recorded ? { ...row, originalReceiptCount: recorded.originalReceiptCount } : row;
  }
}
