import { action, observableRef } from 'mobx';
import type { StockItem } from '~/services/warehouse';
import type { StockKindRules } from './StockFlowStore';

/** What a form holds of a document that isn't saved yet. */
export interface PendingDocument {
  id?: string;
  itemList?: readonly StockItem[];
  [field: string]: unknown;
}

const NO_ROWS: readonly StockItem[] = [];

/**
 * A stock document that is being written. Its form and the selections that belong to it hand it on by parameter, so
 * another document above changes nothing of it. The cart is its rows, so the two never differ.
 */
export class StockDraft {
  @observableRef accessor document: PendingDocument;
  /** Whether the person has put anything into it. */
  isChanged = false;
  /** How many screens show it. */
  screens = 0;

  constructor(
    private readonly rules: StockKindRules,
    readonly project: { projectId?: string; projectName?: string },
    document: PendingDocument = {},
  ) {
    this.document = document;
  }

  get rows() {
    return this.document.itemList ?? NO_ROWS;
  }

  keyOf(row: StockItem) {
    return this.rules.keyOf?.(row) || row.id || row.supplierMaterial || '';
  }

  @action merge(fields: PendingDocument) {
    this.document = { ...this.document, ...fields };
  }

  choose(itemList: readonly StockItem[]) {
    this.isChanged = true;
    this.merge({ itemList });
  }

  /** Picks stay as they are, loaded or not; new keys take their row from `loaded`. */
  changeSelected(keys: readonly (string | number)[], loaded: readonly StockItem[]) {
    const byKey = (rows: readonly StockItem[]) =>
      new Map<string | number, StockItem>(rows.map((row) => [this.keyOf(row), row]));
    const offered = byKey(loaded);
    const picked = byKey(this.rows);
    const wanted = new Set(keys);
    const kept = this.rows.filter((row) => wanted.has(this.keyOf(row)));
    const added = keys
      .map((key) => (picked.has(key) ? undefined : offered.get(key)))
      .filter((row) => row !== undefined);
    // A list's own amount may be that of another quantity; the form's table works out an empty one.
    const taken = added.map((row) => ({ ...row, ...this.rules.take(row), amount: undefined }));
    this.choose([...kept, ...taken]);
  }

  /** It is booked: a selection below begins anew. */
  @action clear() {
    this.document = {};
    this.isChanged = false;
  }
}
