import type { SettlementLine } from '~/services/Payment/settlement';
import { costOf, runAt } from './fields/SettlementMachineField';
import { columnSetOf, SettlementColumnConfigs } from './shared/SettlementColumnConfigs';
import { mergeMachines, mergeReceipts } from './summaries';

test.each([
  [3, 2, 7],
  [3, 3, 8],
  [3, 5, 3],
  [4, 2, 4],
  [9, null, 'default'],
])('type %s of labour kind %s has the fields of %s', (type, laborSettlementType, key) => {
  expect(columnSetOf({ type, laborSettlementType }).label).toBe(SettlementColumnConfigs[key].label);
});

const order = (itemList: SettlementLine[], subjectAmount = 0) => ({
  id: 'o',
  itemList,
  materials: [{ subjectAmount }],
});

test('receipts of one material merge only at one price', () => {
  const line = (price: number, receiptCount: number, url: string) => ({
    supplierMaterial: 'a',
    price,
    receiptCount,
    images: [{ name: url, url }],
  });
  const rows = mergeReceipts({ orders: [order([line(5, 0.1, 'x'), line(6, 1, 'y')]), order([line(5, 0.2, 'z')])] });
  expect(rows).toMatchObject([
    { price: 5, receiptCount: 0.3, images: [{ url: 'x' }, { url: 'z' }] },
    { price: 6, receiptCount: 1 },
  ]);
});

test('the prices of one machine stand together and share its cost', () => {
  const line = (supplierMaterial: string, price: number) => ({ supplierMaterial, price, workingHours: 2 });
  const rows = mergeMachines({
    orders: [order([line('a', 260)], 300), order([line('b', 90)], 180), order([line('a', 300), line('a', 260)], 500)],
  });
  expect(rows).toMatchObject([{ price: 260, workingHours: 4 }, { price: 300 }, { price: 90 }]);
  const runs = rows.map((_, index) => runAt(rows, index, 'subjectAmountKey'));
  expect(runs.map((run) => run.length)).toEqual([2, 0, 1]);
  expect(runs.map(costOf)).toEqual([800, 0, 180]);
});

test('two register sheets of equal cost both count, each of them once', () => {
  const line = (price: number) => ({ supplierMaterial: 'a', price });
  const rows = mergeMachines({ orders: [order([line(260), line(300)], 500), order([line(260)], 500)] });
  expect(costOf(rows)).toBe(1000);
});

test('photos that come as addresses reach the summary as pictures', () => {
  const rows = mergeReceipts({ orders: [order([{ supplierMaterial: 'a', images: ['x.jpg'] as never }])] });
  expect(rows).toMatchObject([{ images: [{ url: 'x.jpg' }] }]);
});
