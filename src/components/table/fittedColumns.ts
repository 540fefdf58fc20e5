import { sumOf } from '~/utils/amounts';

const TIGHTEST = 0.92;

/** As many columns as there is room for share it, so that none ends at its side in the middle of a figure. */
export function fittedColumns<Column extends { width?: number }>(columns: readonly Column[], room: number): Column[] {
  const widthOf = ({ width = 80 }: Column) => width;
  const ends = columns.map((_, last) => sumOf(columns.slice(0, last + 1), widthOf));
  const count = Math.max(1, ends.filter((end) => end * TIGHTEST <= room).length);
  const scale = room / ends[count - 1];
  return columns.map((column, i) => (i < count ? { ...column, width: widthOf(column) * scale } : column));
}
