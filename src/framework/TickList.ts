import { action, computed, observable } from 'mobx';

/** The rows that are ticked in a list, in the order in which they were. A row that asks `has` observes its own tick only. */
export class TickList<Row extends object> {
  private readonly ticked = observable.map<unknown, Row>([], { deep: false });

  constructor(
    private readonly key: keyof Row | ((row: Row) => unknown),
    rows: readonly Row[] = [],
  ) {
    this.replace(rows);
  }

  @computed get rows(): readonly Row[] {
    return [...this.ticked.values()];
  }

  private keyOf = (row: Row) => (typeof this.key === 'function' ? this.key(row) : row[this.key]);

  has = (row: Row) => this.ticked.has(this.keyOf(row));

  @action toggle(row: Row) {
    const key = this.keyOf(row);
    if (!this.ticked.delete(key)) this.ticked.set(key, row);
  }

  @action replace(rows: readonly Row[]) {
    this.ticked.replace(rows.map((row) => [this.keyOf(row), row] as const));
  }
}
