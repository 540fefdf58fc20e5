import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { PagedListStore } from '~/framework/PagedListStore';
import { getIsApproval, type StockDocument, type StockItem } from '~/services/Stock/stock';
import { quietly } from '~/utils/quietly';

/** What differs between the kinds of one direction. */
export interface StockKindRules {
  /** The rows that it chooses from. */
  source: PagedListStore<StockItem>;
  /** What a row gains as it is ticked. */
  take: (row: StockItem) => StockItem;
  save: (body: object) => Promise<{ id?: string } | null>;
  /** It chooses from the library, whose lines have other ids than those of a saved document. */
  isLibrary?: boolean;
}

export const proposedCount = (count: StockItem['count']) => (Number(count) > 0 ? count : undefined);

/** Booking stock in one direction. */
export abstract class StockFlowStore extends BaseStore {
  abstract readonly kinds: Record<number, StockKindRules>;
  abstract readonly records: PagedListStore<StockDocument>;
  abstract fetchDetail(id: string): Promise<StockDocument | null>;
  protected abstract remove(id: string): Promise<unknown>;

  async fetchIsApproval(projectId?: string) {
    return { isApproval: await getIsApproval(await this.inProject({ projectId })) };
  }

  @floatLoading
  async register(type: number, body: object) {
    try {
      return await this.kinds[type].save(await this.inProject(body));
    } finally {
      // Also when it is refused: others may have taken of the stock meanwhile.
      this.refreshLists(type);
    }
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
