import type { ReportCell, ReportRow } from '~/services/DataCenter/report';

/** A place that a cell above reaches over; undefined where the service sent too few cells. */
export const COVERED = Symbol('covered');
type GridCell = ReportCell | typeof COVERED | undefined;

export interface GridRow {
  /** Its place in the answer. */
  index: number;
  isSummary: boolean;
  cells: GridCell[];
}

export interface HeaderColumn {
  /** Names the column among those of later answers, by its titles from the top down. */
  id: string;
  title?: string;
  isFixed: boolean;
  width?: number;
  /** The place of its cells; not set for a heading over other columns. */
  place?: number;
  children?: HeaderColumn[];
}

const isHeader = ({ band }: ReportRow) => band === 'title';
export const spanOf = (span: number | null | undefined) => Math.max(Number(span) || 1, 1);

export const textOf = ({ formatData, data }: ReportCell) => String(formatData || (data ?? ''));

/** The body rows, each cell in the place of its column. */
export function bodyRows(rows: readonly ReportRow[]): GridRow[] {
  /** By row, the places that cells above reach over. */
  const covered = new Map<number, Set<number>>();
  return rows.flatMap((row, index) => {
    if (isHeader(row)) return [];
    const places = covered.get(index) ?? new Set<number>();
    const received = [...(row.cells ?? [])];
    const cells: GridCell[] = [];
    while (received.length || [...places].some((place) => place >= cells.length)) {
      if (places.has(cells.length)) {
        cells.push(COVERED);
        continue;
      }
      const cell = received.shift();
      for (let below = 1; below < spanOf(cell?.rowSpan); below++) {
        const there = covered.get(index + below) ?? new Set<number>();
        covered.set(index + below, there.add(cells.length));
      }
      cells.push(cell);
    }
    return { index, isSummary: row.band === 'summary', cells };
  });
}

/** The header as a tree: a cell stands over those that begin below it. */
export function headerColumns(rows: readonly ReportRow[]): HeaderColumn[] {
  const header = rows.filter(isHeader);
  const grid = placeCells(header);
  const width = Math.max(0, ...grid.map((row) => row.length));
  const ids = new Map<string, number>();

  const columnsAt = (row: number, from: number, to: number, path: string): HeaderColumn[] => {
    if (row >= header.length) return [];
    const columns: HeaderColumn[] = [];
    for (let place = from; place < to; ) {
      const cell = grid[row][place];
      if (!cell || cell === COVERED) {
        // Where a row has run out of cells, those below it stand for themselves.
        columns.push(...columnsAt(row + 1, place, place + 1, path));
        place += 1;
        continue;
      }
      const end = Math.min(place + spanOf(cell.colSpan), to);
      const title = textOf(cell);
      const look = { isFixed: cell.type === 'title', width: cell.width ?? undefined };
      const below = row + spanOf(cell.rowSpan);
      const children = columnsAt(below, place, end, `${path}${title}/`);
      if (children.length) {
        const total = children.reduce((sum, child) => sum + (child.width ?? 0), 0);
        columns.push({ ...look, id: named(`${path}${title}/`), title, width: total, children });
      } else {
        for (let at = place; at < end; at++)
          columns.push({ ...look, id: named(path + title), title: at === place ? title : undefined, place: at });
      }
      place = end;
    }
    return columns;
  };

  const named = (id: string) => {
    const count = (ids.get(id) ?? 0) + 1;
    ids.set(id, count);
    return count > 1 ? `${id}#${count}` : id;
  };
  return columnsAt(0, 0, width, '');
}

/** The header's cells in the places that they begin at; what they reach over is covered. */
function placeCells(header: readonly ReportRow[]) {
  const grid: GridCell[][] = header.map(() => []);
  header.forEach(({ cells }, row) => {
    let place = 0;
    for (const cell of cells ?? []) {
      while (grid[row][place]) place += 1;
      for (let down = 0; down < spanOf(cell.rowSpan) && row + down < grid.length; down++)
        for (let across = 0; across < spanOf(cell.colSpan); across++)
          grid[row + down][place + across] = down || across ? COVERED : cell;
      place += spanOf(cell.colSpan);
    }
  });
  return grid;
}
