import { runInAction } from 'mobx';
import type { MaterialRow } from '~/services/Material/material';
import type { RootStore } from '../RootStore';
import { MaterialSelectedStore } from './MaterialSelectedStore';

const line = (fields?: MaterialRow): MaterialRow => ({ supplierMaterial: 'a', ...fields });
const other = { supplierMaterial: 'b' };

test.each<[string, MaterialRow[], MaterialRow, MaterialRow[]]>([
  ['a new line goes to the end', [other], line(), [other, line()]],
  ['a ticked one goes', [line(), other], line(), [other]],
  ['a price of 0 is none', [], line({ price: 0, unitPriceTax: 8 }), [line({ price: 8 })]],
  [
    'the line of an order takes the place of one without',
    [line(), other],
    line({ orderId: 'o' }),
    [line({ orderId: 'o' }), other],
  ],
  [
    'a material that its list names otherwise has a name in the form',
    [],
    line({ name: '黄砂', specificationType: '中砂', unitName: '吨' }),
    [line({ materialName: '黄砂', specification: '中砂', unit: '吨' })],
  ],
  ['of two lines the tapped one goes', [line({ id: '1' }), line({ id: '2' })], line({ id: '2' }), [line({ id: '1' })]],
  ['the row of a saved document goes, whatever its id', [line({ id: 'saved' })], line({ id: '2' }), []],
  [
    'lines of two contracts stay two',
    [line({ id: '1', contractId: 'c1' })],
    line({ id: '2', contractId: 'c2' }),
    [line({ id: '1' }), line({ id: '2' })],
  ],
])('a tap: %s', (_, held, tapped, expected) => {
  const store = new MaterialSelectedStore({} as RootStore);
  store.setSelectedList(JSON.stringify(held));
  store.setSelectedItem(tapped);
  expect(store.selectedList).toMatchObject(expected);
});

test('of two lines of one list each is ticked alone, and both in the lists that have the material once', () => {
  const store = new MaterialSelectedStore({} as RootStore);
  const lines = [line({ id: '1' }), line({ id: '2' })];
  runInAction(() => {
    store.contractList = lines;
  });
  store.setSelectedItem(lines[0]);
  expect([...lines, line({ id: 'library' })].map((one) => store.checkSelected(one))).toEqual([true, false, true]);
  store.setSelectedItem(lines[1]);
  expect(store.selectedList).toHaveLength(2);
});

test('each waiting line of a material brings its own quantity', () => {
  const store = new MaterialSelectedStore({} as RootStore);
  const waiting = [12.5, 6].map((applyCount, i) => line({ id: `l${i}`, applicationId: `a${i}`, applyCount }));
  runInAction(() => {
    store.waitPurchaseStore.listPage = { 1: waiting };
  });
  store.setSelectedItem(waiting[1]);
  store.setSelectedItem(waiting[0]);
  expect(store.selectedList).toMatchObject([{ calledCount: 6 }, { calledCount: 12.5 }]);
});

test('a line that is unticked by mistake and ticked again is as it was typed; one of a contract brings its price', () => {
  const store = new MaterialSelectedStore({} as RootStore);
  store.setSelectedList(JSON.stringify([line({ id: 'saved', calledCount: '5', price: '9', remark: '急用' })]));
  store.setSelectedItem(line({ id: '1', price: 8 }));
  expect(store.selectedList).toEqual([]);
  store.setSelectedItem(line({ id: '1', price: 8 }));
  expect(store.selectedList).toMatchObject([{ calledCount: '5', price: '9' }]);
  store.setSelectedItems([line({ id: '1', price: 8 }), other], true);
  expect(store.selectedList).toMatchObject([{ calledCount: '5', price: '9' }, other]);
  store.setSelectedItem(line({ id: '1' }));
  store.setSelectedItem(line({ id: 'c', contractId: 'c1', price: 7, remark: '' }));
  expect(store.selectedList.at(-1)).toMatchObject({ calledCount: '5', price: 7, contractId: 'c1', remark: '急用' });
});

const ofOrder = line({ id: 'o1', orderId: 'o' });
const ofContract = line({ id: 'c1' });
const fromOrder = line({ orderId: 'o', calledCount: '5' });

test.each<[string, MaterialRow[], MaterialRow[], unknown[]]>([
  ['ticked in an order by mistake, it leaves that', [], [ofOrder, ofOrder, ofContract], [undefined, undefined]],
  [
    'unticked in its order, it leaves that and keeps its quantity',
    [fromOrder],
    [ofOrder, ofContract],
    [undefined, '5'],
  ],
  ['unticked elsewhere by mistake, it stays with its order', [fromOrder], [ofContract, ofContract], ['o', '5']],
])('a material under two tabs: %s', (_, held, taps, expected) => {
  const store = new MaterialSelectedStore({} as RootStore);
  store.setSelectedList(JSON.stringify(held));
  for (const tapped of taps) store.setSelectedItem(tapped);
  expect(store.selectedList.map(({ orderId, calledCount }) => [orderId, calledCount])).toEqual([expected]);
});
