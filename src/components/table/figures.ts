import { formatNumber } from '~/utils/number';
import type { AnyRow, TableColumn } from './tableProps';

/** The patterns of the column types that hold figures. */
export const figurePatterns = { number: '0,0.[0000]', int: '0,00', price: '0,0.00[0000]' } as const;

export const CELL_EDGE = 5;
/** As wide as a digit is, of its size. */
const DIGIT = 0.58;
/** Below that nobody reads a figure outdoors: the column gets wider instead. */
export const SMALLEST = 12;

const FIGURE = /^[-+]?[\d,]+(\.\d+)?%?$/;

/** A figure as its cell draws it; nothing where that is no figure. */
export function figureIn({ format, dataType, formatConfig }: TableColumn, value: unknown) {
  if (typeof value !== 'string' && typeof value !== 'number') return undefined;
  const type = format === true ? dataType : format;
  if (!type) return FIGURE.test(String(value)) ? String(value) : undefined;
  if (!Object.hasOwn(figurePatterns, type)) return undefined;
  const own: { format?: string; suffix?: string } = formatConfig ?? {};
  const pattern = own.format ?? figurePatterns[type as keyof typeof figurePatterns];
  return formatNumber(value, pattern) + (own.suffix ?? '');
}

/** The size at which a figure fits its column whole. */
export function figureSize(text: string, width: number | undefined, size: number) {
  const needed = text.length * DIGIT * size;
  const room = width ? width - 2 * CELL_EDGE : needed;
  return needed > room ? Math.max(SMALLEST, Math.floor((size * room) / needed)) : size;
}

const widthFor = (text: string) => Math.ceil(text.length * DIGIT * SMALLEST) + 2 * CELL_EDGE;

/** Widens the columns whose longest figure would be cut or get too small to be read. */
export function withRoom(columns: readonly TableColumn[], rows: readonly AnyRow[]): readonly TableColumn[] {
  let hasGrown = false;
  const grown = columns.map((column) => {
    const { width, children, dataIndex, render } = column;
    if (!width) return column;
    if (children?.length) {
      const next = withRoom(children, rows);
      if (next === children) return column;
      hasGrown = true;
      const extra = next.reduce((total, child, at) => total + (child.width ?? 0) - (children[at].width ?? 0), 0);
      return { ...column, children: [...next], width: width + extra };
    }
    if (render || dataIndex === undefined) return column;
    const needed = rows.reduce((most, row) => Math.max(most, widthFor(figureIn(column, row?.[dataIndex]) ?? '')), 0);
    if (needed <= width) return column;
    hasGrown = true;
    return { ...column, width: needed };
  });
  return hasGrown ? grown : columns;
}
