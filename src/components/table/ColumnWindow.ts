import { action, observable } from 'mobx';
import { createContext } from 'react';
import { widthOf } from './tableLayout';
import type { TableColumn } from './tableProps';

/** Neighbouring columns, which are drawn or left out together. */
export interface ColumnRun {
  columns: TableColumn[];
  left: number;
  width: number;
}

/** Tells the rows of a table that scrolls sideways which of its columns are near the view. */
export class ColumnWindow {
  readonly runs: ColumnRun[] = [];
  private readonly near = observable.map<ColumnRun, true>(undefined, { deep: false });

  constructor(
    columns: readonly TableColumn[],
    private readonly width: number,
    scrolled = 0,
  ) {
    let left = 0;
    for (const column of columns) {
      const last = this.runs.at(-1);
      if (last && last.width < width / 2) {
        last.columns.push(column);
        last.width += widthOf(column);
      } else {
        this.runs.push({ columns: [column], left, width: widthOf(column) });
      }
      left += widthOf(column);
    }
    this.follow(scrolled);
  }

  isNear(run: ColumnRun) {
    return this.near.has(run);
  }

  /** Takes in one screen to either side of the view. */
  @action follow(scrolled: number) {
    for (const run of this.runs) {
      const isNear = run.left < scrolled + 2 * this.width && run.left + run.width > scrolled - this.width;
      if (isNear) this.near.set(run, true);
      else this.near.delete(run);
    }
  }
}

export const ColumnWindowContext = createContext<ColumnWindow | undefined>(undefined);
