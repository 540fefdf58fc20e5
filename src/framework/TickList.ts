import { action, computed, observable } from 'mobx';

/** The rows that are ticked in a list, in the order in which they were. A row that asks `has` observes its own tick only. */
export class TickList<Row extends object> {
  private readonly ticked = observable.map<unknown, Row>([], { deep: false });

  constructor(
    private readonly key: keyof Row,
    rows: readonly Row[] = [],
  ) {
    this.replace(rows);
  }

  @computed get rows(): readonly Row[] {
    return [...this.ticked.values()];
  }

  has = (row: Row) => this.ticked.has(row[this.key]);

  @action toggle(row: Row) {
    if (!this.ticked.delete(row[this.key])) this.ticked.set(row[this.key], row);
  }

  @action replace(rows: readonly Row[]) {
    this.ticked.replace(rows.map((row) => [row[this.key], row] as const));
  }
}
