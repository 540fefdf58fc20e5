import type { MaterialRow } from '~/services/Material/material';
import { EditableRowList, type EditableRowOptions } from './EditableRowList';

let rows: MaterialRow[];

/** A table that keeps what it is handed, as a form does. */
function table(value: MaterialRow[], options: EditableRowOptions & { isEdit?: boolean } = { defaultLen: 1 }) {
  rows = value;
  const keys = { countKey: 'consumption', priceKey: 'price', totalKey: 'totalPrice' };
  return new EditableRowList(value, { ...keys, ...options }, (next) => {
    rows = next;
  });
}

const names = (list: readonly MaterialRow[]) =>
  list.map(({ index, materialName = '' }) => `${index}${materialName}`).join();
const abc = [{ materialName: 'a' }, { materialName: 'b' }, { materialName: 'c' }];

test.each([
  ['an empty place follows the rows', abc, { defaultLen: 1 }, '0a,1b,2c,3'],
  ['there are five places at least', abc, {}, '0a,1b,2c,3,4'],
  ['no more than allowed', abc, { defaultLen: 1, maxLen: 3 }, '0a,1b,2c'],
  ['none is added while reading', abc, { defaultLen: 1, isEdit: false }, '0a,1b,2c'],
  ['rows stay in their places', [{ materialName: 'b', index: 2 }], {}, '0,1,2b,3,4'],
  [
    'two rows in one place',
    [
      { materialName: 'a', index: 1 },
      { materialName: 'b', index: 1 },
    ],
    {},
    '0a,1b,2,3,4',
  ],
])('%s', (_, value, options, places) => {
  expect(names(table(value, options).list)).toBe(places);
});

test('rows move up when one is deleted, and down for a place that opens', () => {
  table(abc).onDelete(abc[1], 1);
  expect(names(rows)).toBe('0a,1c');
  table(abc).onAdd(0);
  expect(names(rows)).toBe('0a,2b,3c');
});

test('the total follows quantity and price', () => {
  table([{ materialName: 'a', consumption: '3' }]).onChangeField('price', '2.5', 0);
  expect(rows[0].totalPrice).toBe(7.5);
  table(rows).onChangeField('price', '', 0);
  expect(rows[0].totalPrice).toBe(0);
  table(rows).onChange({ materialName: 'b', consumption: 1.000004, price: 1 }, 1);
  expect(rows[1]).toEqual({ index: 1, materialName: 'b', consumption: 1.000004, price: 1, totalPrice: 1 });
  table(rows).onSelect([{ materialName: 'c', consumption: 2, price: null, totalPrice: 9 }]);
  expect(rows).toEqual([{ index: 0, materialName: 'c', consumption: 2, price: null, totalPrice: undefined }]);
});

test('an emptied row is not handed on', () => {
  table([{ materialName: 'a' }]).onChange({ materialName: '', consumption: 0 }, 0);
  expect(rows).toEqual([]);
});
