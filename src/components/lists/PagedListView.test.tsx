import { observable, runInAction } from 'mobx';
import { useState } from 'react';
import { PagedListStore, type PageQuery } from '~/framework/PagedListStore';
import { page } from '~/preview/service/types';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Button } from '../controls/Button';
import { Text } from '../text/Text';
import { PagedListView } from './PagedListView';

interface Row {
  id: string;
  name: string;
}

const steel: Row[] = Array.from({ length: 25 }, (_, i) => ({ id: `${i + 1}`, name: `钢筋${i + 1}` }));

function listOf(rows: readonly Row[] = steel) {
  const service = { searches: [] as unknown[], failure: undefined as unknown };
  const store = new PagedListStore<Row>(async ({ search = '', ...query }: PageQuery & { search?: string }) => {
    service.searches.push(search);
    if (service.failure) throw service.failure;
    return page(
      rows.filter((row) => row.name.includes(search)),
      query,
    );
  });
  return { store, service };
}

const drawName = ({ item }: { item: Row }) => <Text>{item.name}</Text>;
const tap = (text: string) => fireEventAsync.press(screen.getByText(text));

test('rows come page by page, and one is drawn again only when what it shows changes', async () => {
  const { store } = listOf();
  const chosen = observable.map<string, boolean>();
  const drawn: string[] = [];
  const renderRow = ({ item }: { item: Row }) => {
    drawn.push(item.name);
    return <Text>{chosen.has(item.id) ? `已选${item.name}` : item.name}</Text>;
  };
  await openAlone(<PagedListView store={store} renderRow={renderRow} initialNumToRender={40} />);
  await screen.findByText('钢筋20');
  expect(drawn).toHaveLength(20);
  await tap('加载更多');
  await screen.findByText('没有更多了');
  // The 20th is no longer the last.
  expect(drawn.slice(20)).toEqual(['钢筋20', '钢筋21', '钢筋22', '钢筋23', '钢筋24', '钢筋25']);

  drawn.length = 0;
  await act(async () => runInAction(() => chosen.set('3', true)));
  expect(screen.getByText('已选钢筋3')).toBeTruthy();
  expect(drawn).toEqual(['钢筋3']);
});

test('an empty list says whether it is empty or nothing was found', async () => {
  const { store, service } = listOf([]);
  await openAlone(<PagedListView store={store} renderRow={drawName} ListFooterComponent={<Text>合计</Text>} />);
  expect(await screen.findByText('暂无数据')).toBeTruthy();
  expect(screen.queryByText('合计')).toBeNull();
  await act(() => store.getSearchList({ search: '水泥' }));
  expect(screen.getByText('无结果')).toBeTruthy();
  expect(screen.getByText('尝试其它搜索条件试试')).toBeTruthy();

  service.failure = new Error('断网');
  await act(() => store.getSearchList({ search: '砂石' }).catch(() => {}));
  expect(screen.queryByText('无结果')).toBeNull();
  service.failure = undefined;
  await tap('立即刷新');
  expect(await screen.findByText('无结果')).toBeTruthy();
  expect(service.searches).toEqual(['', '水泥', '砂石', '砂石']);
});

test.each([
  [new Error('服务器开小差了'), '服务器开小差了'],
  [{}, '网络错误'],
])('a list that could not be loaded says why and can be loaded again', async (failure, text) => {
  const { store, service } = listOf();
  service.failure = failure;
  await openAlone(<PagedListView store={store} params={{ search: '钢筋1' }} renderRow={drawName} />);
  await screen.findByText(text);
  service.failure = undefined;
  await tap('立即刷新');
  expect(await screen.findByText('钢筋1')).toBeTruthy();
  expect(service.searches).toEqual(['钢筋1', '钢筋1']);
});

test('new parameters reload the list, once it is no longer frozen', async () => {
  const { store, service } = listOf();
  const other = listOf([{ id: 'c', name: '水泥' }]);
  function Screen() {
    const [state, setState] = useState({ search: '1', frozen: true, store });
    return (
      <>
        {['2', '3'].map((search) => (
          <Button key={search} onPress={() => setState({ ...state, search })}>{`搜索${search}`}</Button>
        ))}
        <Button onPress={() => setState({ ...state, frozen: !state.frozen })}>切换</Button>
        <Button onPress={() => setState({ ...state, store: other.store })}>换列表</Button>
        <PagedListView
          store={state.store}
          frozen={state.frozen}
          params={{ search: state.search }}
          renderRow={drawName}
        />
      </>
    );
  }
  await openAlone(<Screen />);
  await tap('搜索2');
  await tap('搜索3');
  expect(service.searches).toEqual([]);
  await tap('切换');
  expect(service.searches).toEqual(['3']);
  await tap('切换');
  await tap('切换');
  await tap('搜索3');
  expect(service.searches).toEqual(['3']);
  await tap('搜索2');
  expect(service.searches).toEqual(['3', '2']);
  await tap('切换');
  await tap('换列表');
  expect(other.service.searches).toEqual(['2']);
});

test('with columns the rows are a table, whose footer tells of further pages', async () => {
  const { store } = listOf();
  await openAlone(<PagedListView store={store} columns={[{ title: '材料', dataIndex: 'name', width: 200 }]} />);
  expect(await screen.findByText('钢筋1')).toBeTruthy();
  expect(screen.getByText('材料')).toBeTruthy();
  await tap('加载更多');
  expect(await screen.findByText('没有更多了')).toBeTruthy();
});
