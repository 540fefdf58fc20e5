import { layOut } from './tableLayout';
import type { TableColumn } from './tableProps';

const widths = (columns: readonly TableColumn[]): unknown[] =>
  columns.map(({ width = 0, children }) => (children ? [width, widths(children)] : Math.round(width * 10) / 10));

test.each<[string, TableColumn[], object, unknown[], boolean]>([
  ['narrow columns fill the screen', [{ width: 100 }, { width: 100 }, { width: 100 }], {}, [125, 125, 125], true],
  [
    'the selection keeps its share of the spare width',
    [{ width: 100 }, { width: 100 }, { width: 100 }],
    { selectionWidth: 40 },
    [110.3, 110.3, 110.3],
    true,
  ],
  ['fixed columns keep their width', [{ width: 75, fixed: true }, { width: 100 }], {}, [75, 300], true],
  ['a column without a width keeps the others as they are', [{ width: 100 }, {}], {}, [100, 0], false],
  [
    'a column that the others leave no room to read gets some, and the table scrolls',
    [{}, { width: 110 }, { width: 110 }, { width: 110 }],
    {},
    [100, 110, 110, 110],
    true,
  ],
  [
    'a table that can’t scroll shares what there is',
    [{}, { width: 160 }, { width: 160 }],
    { scrollX: false },
    [0, 160, 160],
    false,
  ],
  ['wide columns stay wide', [{ width: 300 }, { width: 300 }], {}, [300, 300], true],
  ['columns that fit need not scroll', [{ width: 300 }], { scrollX: false }, [375], false],
  ['columns that don’t fit scroll all the same', [{ width: 400 }], { scrollX: false }, [400], true],
  [
    'a group hands its extra width on',
    [
      { width: 25, fixed: true },
      { width: 175, children: [{ width: 75 }, { width: 100 }, {}] },
    ],
    {},
    [25, [350, [150, 200, 0]]],
    true,
  ],
])('%s', (_, columns, options, expected, hasX) => {
  const layout = layOut(columns, 375, options);
  expect(widths(layout.allColumns)).toEqual(expected);
  expect(layout.hasX).toBe(hasX);
});

test('fixed columns come first, those fixed at the right last', () => {
  const columns: TableColumn[] = [
    { dataIndex: 'a' },
    { dataIndex: 'b', fixed: 'right' },
    { fixed: 'left', children: [{ dataIndex: 'c' }, { dataIndex: 'd' }] },
    { dataIndex: 'e' },
  ];
  const layout = layOut(columns, 375);
  expect(layout.leafColumns.map(({ dataIndex }) => dataIndex)).toEqual(['c', 'd', 'a', 'e', 'b']);
  expect(layout.fixedCount).toBe(2);
});
