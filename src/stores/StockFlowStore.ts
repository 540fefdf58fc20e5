import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { PagedListStore } from '~/framework/PagedListStore';
import { getIsApproval, type StockDocument, type StockItem } from '~/services/warehouse';
import { quietly } from '~/utils/quietly';

/** What a form holds of a document that isn't saved yet. */
export interface PendingDocument {
  id?: string;
  itemList?: readonly StockItem[];
  [field: string]: unknown;
}

/** What differs between the kinds of one direction. */
export interface StockKindRules {
  /** The rows that it chooses from. */
  source: PagedListStore<StockItem>;
  /** What a row gains as it is ticked. */
  take: (row: StockItem) => StockItem;
  save: (body: object) => Promise<{ id?: string } | null>;
  keyOf?: (row: StockItem) => string | null | undefined;
}

const NO_ROWS: readonly StockItem[] = [];

export const proposedCount = (count: StockItem['count']) => (Number(count) > 0 ? count : undefined);

/** Booking stock in one direction. The cart is the rows of the pending document, so the two never differ. */
export abstract class StockFlowStore extends BaseStore {
  abstract readonly kinds: Record<number, StockKindRules>;
  abstract readonly records: PagedListStore<StockDocument>;
  abstract fetchDetail(id: string): Promise<StockDocument | null>;
  protected abstract remove(id: string): Promise<unknown>;

  @observableRef accessor pending: { type?: number; document: PendingDocument } = { document: {} };

  documentOf(type: number): PendingDocument {
    return this.pending.type === type ? this.pending.document : {};
  }

  cartOf(type: number) {
    return this.documentOf(type).itemList ?? NO_ROWS;
  }

  keyOf(type: number, row: StockItem) {
    return this.kinds[type].keyOf?.(row) || row.id || row.supplierMaterial || '';
  }

  /** Abandons the pending document, for another or for none. */
  @action begin(type?: number, document: PendingDocument = {}) {
    this.pending = { type, document };
  }

  merge(type: number, fields: PendingDocument) {
    this.begin(type, { ...this.documentOf(type), ...fields });
  }

  /** Picks stay as they are, loaded or not; new keys take their row from `loaded`. */
  changeSelected(type: number, keys: readonly (string | number)[], loaded: readonly StockItem[]) {
    const byKey = (rows: readonly StockItem[]) =>
      new Map<string | number, StockItem>(rows.map((row) => [this.keyOf(type, row), row]));
    const offered = byKey(loaded);
    const picked = byKey(this.cartOf(type));
    const wanted = new Set(keys);
    const kept = this.cartOf(type).filter((row) => wanted.has(this.keyOf(type, row)));
    const added = keys
      .map((key) => (picked.has(key) ? undefined : offered.get(key)))
      .filter((row) => row !== undefined);
    // A list's own amount may be that of another quantity; the form's table works out an empty one.
    const taken = added.map((row) => ({ ...row, ...this.kinds[type].take(row), amount: undefined }));
    this.merge(type, { itemList: [...kept, ...taken] });
  }

  async fetchIsApproval(projectId?: string) {
    return { isApproval: await getIsApproval(await this.inProject({ projectId })) };
  }

  @floatLoading
  async register(type: number, body: object) {
    const saved = await this.kinds[type].save(await this.inProject(body));
    if (saved) {
      this.begin();
      this.refreshLists(type);
    }
    return saved;
  }

  @floatLoading
  async fetchDelete(id: string, type: number) {
    await this.remove(id);
    this.refreshLists(type);
  }

  /** Those that a screen below may show; each keeps its filters. */
  private refreshLists(type: number) {
    for (const list of [this.kinds[type].source, this.records]) {
      if (list.listLoading !== undefined) quietly(list.refreshList());
    }
  }
}
