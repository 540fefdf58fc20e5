import { type ReactElement, useRef, useState } from 'react';
import { dangerColor, grayColor, primaryColor } from '~/theme/colors';
import { DataList, type FlatDataListProps, type GroupedDataListProps } from './DataList';
import type { RenderRow, RowInfo } from './DataListRow';
import { SwipeRow } from './SwipeRow';

interface RowAction {
  text: string;
  /** The main colour unless it says otherwise. */
  type?: 'secondary' | 'delete';
  onPress: () => unknown;
}

interface Swiping<Row> {
  /** The buttons behind a row. */
  renderRight: (row: Row) => readonly RowAction[];
}

const colors: Record<NonNullable<RowAction['type']> | 'plain', string> = {
  plain: primaryColor,
  secondary: grayColor,
  delete: dangerColor,
};

/** Rows that show buttons when they are pushed to the left, one row at a time. */
export function SwipeActionList<Row>(props: GroupedDataListProps<Row> & Swiping<Row>): ReactElement;
export function SwipeActionList<Row>(props: FlatDataListProps<Row> & Swiping<Row>): ReactElement;
export function SwipeActionList<Row>({
  renderRow,
  renderRight,
  ...list
}: (GroupedDataListProps<Row> | FlatDataListProps<Row>) & Swiping<Row>) {
  const closeOpen = useRef<() => void>(undefined);
  const [isRowOpen, setRowOpen] = useState(false);
  const given = { renderRow: renderRow as RenderRow<Row, never>, renderRight };
  const latest = useRef(given);
  latest.current = given;
  const renderSwiped = useRef((row: RowInfo<Row, never>) => (
    <SwipeRow
      actions={latest.current
        .renderRight(row.item)
        .map((action) => ({ ...action, color: colors[action.type ?? 'plain'] }))}
      onOpen={(close) => {
        if (closeOpen.current !== close) closeOpen.current?.();
        closeOpen.current = close;
        setRowOpen(true);
      }}
      onClose={(close) => {
        if (closeOpen.current !== close) return;
        closeOpen.current = undefined;
        setRowOpen(false);
      }}
    >
      {latest.current.renderRow(row)}
    </SwipeRow>
  ));
  const rows = { ...list, renderRow: renderSwiped.current as never };
  return rows.isGroup ? (
    <DataList {...rows} hasIndex={!isRowOpen} />
  ) : (
    <DataList {...(rows as FlatDataListProps<Row>)} />
  );
}
