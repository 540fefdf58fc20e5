import { watchRequests } from '~/test/requests';
import { RootStore } from '../RootStore';

const lines = ['a', 'b', 'c'].map((id) => ({ id, count: 5 }));

async function counting() {
  const itemList = [
    { ...lines[0], stocktakingCount: 5 },
    { ...lines[1], stocktakingCount: 4 },
  ];
  watchRequests({ 'item/list/v2': { list: lines }, 'stocktaking/get': { itemList } });
  const store = new RootStore().checkWarehouseStore;
  await store.fetchWarehouseMaterialList({});
  const lists = () =>
    [store.checkMaterialList, store.checkProfitList, store.checkLossList, store.checkNormalList].map((list) =>
      list.map(({ id }) => id).join(''),
    );
  return { store, lists };
}

test.each([
  ['10', ['bc', 'a', '', '']],
  [0, ['bc', '', 'a', '']],
  ['5.0', ['bc', '', '', 'a']],
  ['', ['abc', '', '', '']],
  ['五', ['abc', '', '', '']],
])('a count of %p against 5 in the book', async (tempCount, expected) => {
  const { store, lists } = await counting();
  store.checkMaterSubmitItem(0, { ...lines[0], tempCount });
  expect(lists()).toEqual(expected);
});

test('every line of an edited count stands in exactly one list', async () => {
  const { store, lists } = await counting();
  await store.fetchCheckWarehouseDetail('1');
  store.editCheckDetailList();
  expect(lists()).toEqual(['c', '', 'b', 'a']);
  store.deleteCheckDetailItem(store.checkNormalList[0]);
  expect(lists()).toEqual(['ca', '', 'b', '']);
});

test('a mark stays while another warehouse is shown', async () => {
  watchRequests({ 'item/list/v1': { list: [{ stockName: '甲', items: lines }, { stockName: '乙' }] } });
  const store = new RootStore().stockListStore;
  await store.fetchStockList({});
  store.changeItemCheckStatus(1, true);
  store.changeSelectGroup(1);
  expect(store.selectStocks).toEqual([]);
  expect(store.flattenStockList.filter(({ checked }) => checked)).toMatchObject([{ id: 'b', stockName: '甲' }]);
});
