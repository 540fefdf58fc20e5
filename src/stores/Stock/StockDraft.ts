import { action, observableRef } from 'mobx';
import type { StockItem } from '~/services/Stock/stock';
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
  /** The lines that were ticked in a list, by their keys. */
  private readonly ticked = new Set<string>();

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
    return row.id || row.supplierMaterial || '';
  }

  /**
   * The keys of the picks in a list. In the library's a pick that was never ticked, such as a material that was just
   * added, stands at a line of its material.
   */
  keysIn(list: readonly StockItem[]) {
    const own = this.rows.map((row) => this.keyOf(row));
    if (!this.rules.isLibrary) return own;
    const lines = new Set(list.map((line) => this.keyOf(line)));
    const used = new Set(own);
    return this.rows.map((row, index) => {
      if (this.ticked.has(own[index]) || lines.has(own[index])) return own[index];
      const isFree = (line: StockItem) => line.supplierMaterial === row.supplierMaterial && !used.has(this.keyOf(line));
      const key = this.keyOf((row.supplierMaterial && list.find(isFree)) || row);
      used.add(key);
      return key;
    });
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
    const offered = new Map<string | number, StockItem>(loaded.map((row) => [this.keyOf(row), row]));
    const picked: typeof keys = this.keysIn(loaded);
    const wanted = new Set(keys);
    const kept = this.rows.filter((_, index) => wanted.has(picked[index]));
    const added = keys
      .map((key) => (picked.includes(key) ? undefined : offered.get(key)))
      .filter((row) => row !== undefined);
    for (const row of added) this.ticked.add(this.keyOf(row));
    this.choose([...kept, ...added.map((row) => this.taken(row))]);
  }

  /** Takes materials that no list has shown yet, each once. */
  add(materials: readonly StockItem[]) {
    const known = new Set(this.rows.map(({ supplierMaterial }) => supplierMaterial));
    const added = materials.filter(({ supplierMaterial: key }) => !key || (!known.has(key) && known.add(key)));
    this.choose([...this.rows, ...added.map((row) => this.taken(row))]);
  }

  /** A list's own amount may be that of another quantity; the form's table works out an empty one. */
  private taken(row: StockItem): StockItem {
    return { ...row, ...this.rules.take(row), amount: undefined };
  }

  /** It is booked: a selection below begins anew. */
  @action clear() {
    this.document = {};
    this.ticked.clear();
    this.isChanged = false;
  }
}
