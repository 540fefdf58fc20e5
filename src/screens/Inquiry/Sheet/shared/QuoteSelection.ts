import { action, computed, type IComputedValue, observable, observableRef } from 'mobx';
import type { QuoteLine, QuoteMaterialRow, QuoteSupplier } from '~/services/Inquiry/enquirySheet';
import { isEmpty } from '~/utils/objects';

/** The service writes its flags as numbers or as texts. */
export const isSet = (flag: unknown) => String(flag) === '1';

/** On a purchase order: the material's pricing sheet is in approval, or approved. */
export const isPriceFixed = (status: unknown) => ['1', '3'].includes(String(status));

/**
 * "oneSupplier": all ticks lie in one column, since they become one purchase order.
 * "perMaterial": each material goes to a supplier of its own, and a tick appoints that supplier.
 */
type Rule = 'oneSupplier' | 'perMaterial';

const cellKey = (row: number, column: number) => `${row}:${column}`;

/** The quotes that one screen has loaded, and the ticks in them. Whatever draws a tick hears only of its own. */
export class QuoteSelection {
  readonly itemList: readonly QuoteMaterialRow[];
  readonly supplierList: readonly QuoteSupplier[];

  private readonly ticks = observable.map<string, { row: number; column: number }>(undefined, { deep: false });
  private readonly columns: Record<'hasTick' | 'isFull' | 'isAppointed', IComputedValue<boolean>>[];
  private readonly appointedRows: IComputedValue<boolean>[];
  @observableRef private accessor confirmed: string | undefined;

  constructor(
    itemList: readonly QuoteMaterialRow[] | null | undefined,
    supplierList: readonly QuoteSupplier[] | null | undefined,
    readonly rule: Rule = 'oneSupplier',
  ) {
    this.itemList = itemList ?? [];
    this.supplierList = supplierList ?? [];
    this.columns = this.supplierList.map((_, column) => ({
      hasTick: computed(() => [...this.ticks.values()].some((tick) => tick.column === column)),
      isFull: computed(() => this.holdsAll(column)),
      isAppointed: computed(() => this.itemList.some((_, row) => this.isAppointed(row, column))),
    }));
    this.appointedRows = this.itemList.map((_, row) =>
      computed(() => this.supplierList.some((_, column) => this.isAppointed(row, column))),
    );
    if (rule === 'perMaterial') {
      for (const [row, { quoteList }] of this.itemList.entries()) {
        const column = quoteList?.findIndex((line) => isSet(line?.isAppoint)) ?? -1;
        if (this.canTick(row, column)) this.tick(row, column);
      }
    }
  }

  lineAt(row: number, column: number): QuoteLine {
    return this.itemList[row].quoteList?.[column] ?? {};
  }

  /** For how many of the materials the supplier has named a price. */
  quotedCount(column: number) {
    return this.itemList.filter((_, row) => !isEmpty(this.lineAt(row, column).quotePrice)).length;
  }

  canTick(row: number, column: number) {
    return !isSet(this.itemList[row].isAppoint) && !isEmpty(this.lineAt(row, column).quotePrice);
  }

  isTicked(row: number, column: number) {
    return this.ticks.has(cellKey(row, column));
  }

  /** As the service has it, or by a tick where ticks appoint. */
  isAppointed(row: number, column: number) {
    return this.rule === 'perMaterial' && this.canTick(row, column)
      ? this.isTicked(row, column)
      : isSet(this.lineAt(row, column).isAppoint);
  }

  isRowAppointed(row: number) {
    return this.appointedRows[row].get();
  }

  isColumnAppointed(column: number) {
    return this.columns[column].isAppointed.get();
  }

  hasTick(column: number) {
    return this.columns[column].hasTick.get();
  }

  /** Whether the supplier has all that can be given to it. */
  isFull(column: number) {
    return this.columns[column].isFull.get();
  }

  get tickCount() {
    return this.ticks.size;
  }

  @computed get appointedCount() {
    return this.itemList.filter((_, row) => this.isRowAppointed(row)).length;
  }

  @action singleSelectTable(row: number, column: number) {
    if (!this.canTick(row, column) || this.ticks.delete(cellKey(row, column))) return;
    this.untick((tick) => (this.rule === 'oneSupplier' ? tick.column !== column : tick.row === row));
    this.tick(row, column);
  }

  /** Ticks what a tap could tick in the column, or clears it when that is done. No other column keeps a tick. */
  @action allSelectTable(column: number) {
    const wasFull = this.isFull(column);
    this.untick((tick) => !this.isFixed(tick.row) && (wasFull || tick.column !== column));
    if (!wasFull) for (const row of this.openRows(column)) this.tick(row, column);
  }

  /** The ticked supplier's quote with the ticked materials; nothing without a tick. */
  toAppointment() {
    const column = this.supplierList.findIndex((_, at) => this.hasTick(at));
    if (column < 0) return undefined;
    const itemIds = this.itemList.flatMap(({ supplierMaterial }, row) =>
      this.isTicked(row, column) ? [this.lineAt(row, column).supplierMaterial ?? supplierMaterial] : [],
    );
    return { id: this.supplierList[column].id, itemIds };
  }

  /** All rows, each line saying whether it is ticked and appointed. */
  toItemList(): QuoteMaterialRow[] {
    return this.itemList.map((material, row) => ({
      ...material,
      quoteList: material.quoteList?.map(
        (line, column) =>
          line && { ...line, isSelect: this.isTicked(row, column), isAppoint: this.isAppointed(row, column) ? 1 : 0 },
      ),
    }));
  }

  /** Stands for the ticks as they are now. */
  @computed get snapshot() {
    return [...this.ticks.keys()].sort().join();
  }

  /** Whether the service has been told of exactly these ticks. */
  @computed get isConfirmed() {
    return this.snapshot === this.confirmed;
  }

  @action markConfirmed(snapshot: string) {
    this.confirmed = snapshot;
  }

  private holdsAll(column: number) {
    const open = this.openRows(column);
    if (open.length || this.rule === 'oneSupplier') return open.every((row) => this.isTicked(row, column));
    return this.itemList.every((_, row) => this.isFixed(row) || this.isAppointed(row, column));
  }

  private openRows(column: number) {
    return [...this.itemList.keys()].filter((row) => this.canTick(row, column) && !this.isFixed(row));
  }

  private isFixed(row: number) {
    return this.rule === 'perMaterial' && isPriceFixed(this.itemList[row].status);
  }

  @action private tick(row: number, column: number) {
    if (!this.isTicked(row, column)) this.ticks.set(cellKey(row, column), { row, column });
  }

  private untick(goes: (tick: { row: number; column: number }) => boolean) {
    for (const [key, tick] of [...this.ticks]) if (goes(tick)) this.ticks.delete(key);
  }
}
