import type { ReportCell, ReportRow } from '~/services/DataCenter/report';
import { buildReportTable } from './buildReportTable';
import { bodyRows, COVERED, type HeaderColumn, headerColumns, textOf } from './reportGrid';

const cell = (data: string, more?: ReportCell): ReportCell => ({ data, ...more });
const header = (...cells: ReportCell[]): ReportRow => ({ band: 'title', cells });

/** A leaf as its place and title, a heading with what stands below it. */
const outline = (columns: HeaderColumn[]): unknown[] =>
  columns.map(({ place, title, children }) => (children ? { [title ?? '']: outline(children) } : [place, title]));

test.each<[string, ReportRow[], unknown[]]>([
  [
    'beside a cell that reaches down',
    [header(cell('A', { rowSpan: 2 }), cell('B', { colSpan: 2 })), header(cell('B1'), cell('B2'))],
    [
      [0, 'A'],
      {
        B: [
          [1, 'B1'],
          [2, 'B2'],
        ],
      },
    ],
  ],
  [
    'below a heading that reaches over two of three rows',
    [
      header(cell('A', { colSpan: 2, rowSpan: 2 }), cell('B', { colSpan: 2 })),
      header(cell('B1', { rowSpan: 2 }), cell('B2', { rowSpan: 2 })),
      header(cell('A1'), cell('A2')),
    ],
    [
      {
        A: [
          [0, 'A1'],
          [1, 'A2'],
        ],
      },
      {
        B: [
          [2, 'B1'],
          [3, 'B2'],
        ],
      },
    ],
  ],
  [
    'under one wide title',
    [header(cell('A', { colSpan: 3 }))],
    [
      [0, 'A'],
      [1, undefined],
      [2, undefined],
    ],
  ],
  [
    'where a row runs out of cells',
    [header(cell('A')), header(cell('A1'), cell('B1'))],
    [{ A: [[0, 'A1']] }, [1, 'B1']],
  ],
  ['without a header', [{ cells: [cell('1')] }], []],
])('columns stand %s', (_, rows, expected) => {
  expect(outline(headerColumns(rows))).toEqual(expected);
});

const texts = (rows: ReportRow[]) =>
  bodyRows(rows).map(({ cells }) => cells.map((one) => (one === COVERED ? '·' : one ? textOf(one) : '')).join(' '));

test.each<[string, ReportRow[], string[]]>([
  [
    'one merged cell',
    [{ cells: [cell('a', { rowSpan: 3 }), cell('1')] }, { cells: [cell('2')] }, { cells: [cell('3')] }],
    ['a 1', '· 2', '· 3'],
  ],
  [
    'a cell that is merged beside a covered one',
    [
      { cells: [cell('a', { rowSpan: 3 }), cell('b'), cell('1')] },
      { cells: [cell('c', { rowSpan: 2 }), cell('2')] },
      { cells: [cell('3')] },
    ],
    ['a b 1', '· c 2', '· · 3'],
  ],
  [
    'merged cells that were found from right to left',
    [{ cells: [cell('a'), cell('b', { rowSpan: 3 })] }, { cells: [cell('c', { rowSpan: 2 })] }, { cells: [cell('3')] }],
    ['a b', 'c ·', '· · 3'],
  ],
  ['a merged cell beyond the last row', [{ cells: [cell('a', { rowSpan: 5 })] }], ['a']],
])('rows keep their places below %s', (_, rows, expected) => {
  expect(texts(rows)).toEqual(expected);
});

test('a long name that leads on makes its row grow, and with it the cell that reaches over that row', () => {
  const name = (data: string) => cell(data, { width: 110, linkUrl: 'MaterialBoardDetail' });
  const { columns, dataSource, heightOfRow } = buildReportTable({
    data: [
      header(cell('类别'), cell('名称')),
      { cells: [cell('砌体', { rowSpan: 2 }), name('页岩多孔砖')] },
      { cells: [name('蒸压加气混凝土砌块（二号楼三层以上填充墙专用）')] },
    ],
  });
  expect([0, 1].map((index) => heightOfRow?.(index))).toEqual([40, 56]);
  expect(columns[0].render?.(undefined, dataSource[0], 0)).toMatchObject({ props: { rowSpan: 2, height: 96 } });
});
