import { useState } from 'react';
import { NativeModules, Platform } from 'react-native';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { PagedListStore, type PageQuery } from '~/framework/PagedListStore';
import { navigate, push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { device } from '~/utils/storage';
import type { SearchListParams } from './routes';

interface Worker {
  id: string;
  name: string;
}

const workers: Worker[] = [
  { id: '1', name: '张建国' },
  { id: '2', name: '张伟' },
  { id: '3', name: '王芳' },
];

const listItem =
  (onPick?: (worker: Worker) => unknown): SearchListParams<Worker>['renderItem'] =>
  ({ item }, text, press) => <Text onPress={press(() => onPick?.(item))}>{`${item.name}｜${text}`}</Text>;

const List = () => <Text>列表页</Text>;
const Detail = ({ route }: ScreenProps<'RectifyDetails'>) => <Text>{`详情${route.params.id}`}</Text>;
const routes = { List: { screen: List }, Detail: { screen: Detail } };

async function openSearch(params: SearchListParams, name: 'SearchList' | 'SearchPaymentList' = 'SearchList') {
  await openModule('List' as RouteName, {}, { routes });
  await act(async () => navigate(name, params));
  return screen.findByPlaceholderText(params.placeholder ?? '请输入工人姓名搜索');
}

const type = async (text: string) => fireEventAsync.changeText(await screen.findByDisplayValue(/.*/), text);
const submit = async () => fireEventAsync(await screen.findByDisplayValue(/.*/), 'submitEditing');
const isClosed = () => waitFor(() => expect(screen.queryByText('取消')).toBeNull());

function contractStore() {
  const getList = jest.fn(async (query: PageQuery) => ({
    records: workers.filter(({ name }) => name.includes(String(query.name))),
    total: 2,
    current: 1,
  }));
  return { getList, store: new PagedListStore<Worker>(getList) };
}

describe('among records at hand', () => {
  test('results follow each keystroke; a pick answers and closes', async () => {
    const onPick = jest.fn();
    await openSearch({
      data: workers,
      filterFuc: (worker: Worker, text) => worker.name.includes(text),
      renderItem: listItem(onPick),
    });
    expect(screen.queryByText('暂无搜索内容')).toBeNull();
    await type('李');
    expect(screen.getByText('暂无搜索内容')).toBeTruthy();
    await type('张 ');
    expect(screen.getByText('张伟｜张')).toBeTruthy();
    expect(screen.queryByText(/王芳/)).toBeNull();

    const row = screen.getByText('张建国｜张');
    await fireEventAsync.press(row);
    expect(onPick).toHaveBeenCalledWith(workers[0]);
    await isClosed();
  });

  test('a pick that returns false leaves it open', async () => {
    await openSearch({ data: workers, renderItem: listItem(() => false) });
    await type('x');
    await fireEventAsync.press(screen.getByText('王芳｜x'));
    expect(await screen.findByText('王芳｜x')).toBeTruthy();
  });

  test.each([
    ['navigate', () => navigate('Detail' as 'UpdatePage', { id: 7 } as never)],
    ['push', () => push('Detail' as 'UpdatePage', { id: 7 } as never)],
  ])('a pick that opens a screen by %s shows it in place of the search', async (_, open) => {
    await openSearch({ data: workers, renderItem: listItem(open) });
    await type('x');
    await fireEventAsync.press(screen.getByText('王芳｜x'));
    expect(await screen.findByText('详情7')).toBeTruthy();
    await isClosed();
  });

  test('a list that reloads below an open search is searched anew', async () => {
    let show: (workers: Worker[]) => void = () => {};
    function Workers() {
      const [data, setData] = useState(workers);
      show = setData;
      return <SearchEntryBar text="搜索工人" data={data} renderItem={listItem()} />;
    }
    await openModule('Workers' as RouteName, {}, { routes: { Workers: { screen: Workers } } });
    await fireEventAsync.press(await screen.findByText('搜索工人'));
    await screen.findByPlaceholderText('搜索工人');
    await type('张');
    expect(screen.getByText('张伟｜张')).toBeTruthy();
    await act(async () => show([{ id: '4', name: '张三丰' }]));
    expect(screen.getByText('张三丰｜张')).toBeTruthy();
    expect(screen.queryByText('张伟｜张')).toBeNull();
  });
});

describe('on the service', () => {
  test('each submitted text is one query and a term of the history', async () => {
    device().set('WorkerHistory', 'b-a');
    const { getList, store } = contractStore();
    const params = {
      remote: true,
      store,
      searchKey: 'name',
      initParams: { projectId: 'p1', name: '没有' },
      cacheKey: 'WorkerHistory',
      renderItem: listItem(),
    };
    await openSearch(params);
    expect(screen.getByText('b')).toBeTruthy();
    await type(' 张 ');
    expect(getList).not.toHaveBeenCalled();
    await submit();
    await submit();
    expect(await screen.findByText('张伟｜张')).toBeTruthy();
    expect(getList.mock.calls.map(([query]) => query)).toEqual([{ projectId: 'p1', name: '张', current: 1, size: 20 }]);
    expect(device().getString('WorkerHistory')).toBe('张-b-a');
    expect(screen.queryByText('搜索历史')).toBeNull();
  });

  test('a tapped term is searched without changing the history, which can be cleared', async () => {
    device().set('WorkerHistory', 'b-张');
    const { getList, store } = contractStore();
    const params = { remote: true, store, searchKey: 'name', cacheKey: 'WorkerHistory', renderItem: listItem() };
    await openSearch(params);
    await fireEventAsync.press(screen.getByText('张'));
    expect(await screen.findByText('张伟｜')).toBeTruthy();
    expect(getList).toHaveBeenCalledTimes(1);
    expect(device().getString('WorkerHistory')).toBe('b-张');

    await fireEventAsync.press(screen.getByText('取消'));
    await isClosed();
    await act(async () => navigate('SearchList', params));
    await fireEventAsync.press(await screen.findByText('清除搜索历史'));
    expect(screen.queryByText('b')).toBeNull();
    expect(device().contains('WorkerHistory')).toBe(false);
  });

  test('without a store the text goes to the caller and the screen closes', async () => {
    const onSubmit = jest.fn();
    await openSearch({ remote: true, defaultValue: '钢筋', onSubmit });
    await submit();
    expect(onSubmit).toHaveBeenCalledWith('钢筋');
    await isClosed();
  });
});

/** As Android counts colours. */
const white = -1;

describe('among payments', () => {
  test('picks leave the screen open, and the caller draws below without knowing the text', async () => {
    const renderBottom = jest.fn(() => null);
    const onPick = jest.fn();
    await openSearch(
      { data: workers, renderItem: listItem(onPick), renderBottom, bottomProps: { sum: 3 } },
      'SearchPaymentList',
    );
    await type('x');
    await fireEventAsync.press(screen.getByText('王芳｜x'));
    await fireEventAsync.press(screen.getByText('张伟｜x'));
    expect(onPick).toHaveBeenCalledTimes(2);
    expect(renderBottom).toHaveBeenLastCalledWith({ sum: 3, toggleModal: expect.any(Function) });
  });

  test.each([
    ['android', [[white, true]]],
    ['ios', []],
  ] as const)('on %s the status bar turns white, if it can', async (os, calls) => {
    jest.replaceProperty(Platform, 'OS', os);
    const setColor = jest.spyOn(NativeModules.StatusBarManager, 'setColor');
    await openSearch({}, 'SearchPaymentList');
    expect(setColor.mock.calls).toEqual(calls);
  });
});
