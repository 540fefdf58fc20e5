import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

/** What a list tells about the row to draw. */
// biome-ignore lint/suspicious/noExplicitAny: rows are as the caller has them
export interface RowInfo<Row = any, Section = undefined> {
  item: Row;
  /** Within the list, or within the section. */
  index: number;
  /** Whether it ends the list or the section. */
  last: boolean;
  section: Section;
}

export type RenderRow<Row, Section = undefined> = (info: RowInfo<Row, Section>) => ReactNode;

interface DataListRowProps extends RowInfo<unknown, unknown> {
  // biome-ignore lint/suspicious/noExplicitAny: each list draws rows of its own kind
  renderRow: RenderRow<any, any>;
  /** Draws the row again when it changes. */
  extraData: unknown;
}

/** One row, drawn again only when it or what it reads of stores has changed. */
export const DataListRow = observer(function DataListRow({ renderRow, extraData: _, ...info }: DataListRowProps) {
  return info.item == null ? null : renderRow(info);
});
