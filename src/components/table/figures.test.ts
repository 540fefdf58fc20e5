import { figureIn, figureSize, withRoom } from './figures';
import type { TableColumn } from './tableProps';

const amount: TableColumn = { dataIndex: 'amount', width: 70, format: 'number' };

test.each<[string, TableColumn, unknown, string | undefined]>([
  ['without decimals that are none', amount, '417450.00', '417,450'],
  [
    'by the pattern and with the unit of its column',
    { ...amount, formatConfig: { format: '0,0.00', suffix: '元' } },
    5,
    '5.00元',
  ],
  ['as it is without a format', {}, '1,200', '1,200'],
  ['not where it is a text', {}, '3号楼', undefined],
])('a figure is measured as it is drawn, %s', (_, column, value, drawn) => {
  expect(figureIn(column, value)).toBe(drawn);
});

test('a column grows with its longest figure, and the heading above it too, so that none is smaller than 12', () => {
  const rows = [{ amount: 12 }, { amount: 128417450.55 }, {}];
  const columns: TableColumn[] = [{ width: 150, children: [amount, { width: 80 }] }];
  const [{ width, children = [] }] = withRoom(columns, rows);
  const grown = Number(children[0].width);
  expect(figureSize('128,417,450.55', grown, 14)).toBe(12);
  expect(grown).toBeGreaterThan(100);
  expect(width).toBe(150 + grown - 70);
  expect(withRoom(columns, rows.slice(0, 1))).toBe(columns);
});
