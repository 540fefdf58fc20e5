import { DeviceEventEmitter } from 'react-native';
import { closeScreen } from '~/navigation/navigate';
import * as row from '~/screens/Tailings/shared/TailingRow';
import { TailingStoreTypeEnum } from '~/stores/Tailings/TailingStore';
import { openAbove } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { Toast } from '~/utils/feedback';

const LIST = 'info/pageDistance';
const back = () => act(async () => closeScreen(null));
const filters = (bodies: Record<string, unknown>[]) => bodies.map(({ type, projectIdParam }) => [type, projectIdParam]);

test('each "确定", "重置" and event loads the list once, as chosen', async () => {
  const sent = watchRequests();
  await openAbove('BuyTailingList');
  await screen.findByText('热镀锌桥架');
  await tap('全部项目');
  await tap('由远到近');
  await tap('云栖数据中心');
  expect(sent(LIST)).toHaveLength(1);
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('土工布')).toBeNull());
  await screen.findByText('由远到近');
  await screen.findByText('云栖数据中心');

  const emit = (name: string, payload?: object) => act(async () => void DeviceEventEmitter.emit(name, payload));
  await emit('favoriteStateChange', {});
  await waitFor(() => expect(sent(LIST)).toHaveLength(3));
  await emit('refreshBuyTailingList', { projectName: '某项目' });
  await screen.findByText('某项目');
  await emit('refreshBuyTailingList', { projectId: 'p3', projectName: '枢纽' });
  await screen.findByText('土工布');
  await tap('枢纽');
  await tap('重置');
  await screen.findByText('热镀锌桥架');
  await screen.findByText('全部项目');
  expect(filters(sent(LIST))).toEqual([
    [1, ''],
    [3, 'p4'],
    [3, 'p4'],
    [3, 'p4'],
    [3, 'p3'],
    [1, ''],
  ]);
});

test('a favourite redraws its card, is the same in search, detail and list, and loads no list', async () => {
  const drawn = jest.spyOn(row, 'TailingRow');
  const sent = watchRequests();
  await openAbove('BuyTailingList');
  await screen.findByText('碗扣架立杆');
  const stars = () => screen.getAllByText(/^(已)?收藏$/).map(({ props }) => props.children);
  const before = stars();
  const index = before.indexOf('收藏');
  drawn.mockClear();
  await act(async () => fireEventAsync.press(screen.getAllByText('收藏')[0]));
  await screen.findByText('收藏成功');
  expect(stars()).toEqual(before.with(index, '已收藏'));
  expect(drawn).not.toHaveBeenCalled();
  expect(sent(LIST)).toHaveLength(1);
  expect(sent('favorite/add')).toEqual([
    { tailingsId: 'tl7', projectId: 'p3', buyerProjectId: 'p1', distance: '18.2' },
  ]);

  await tap('请输入物料名称');
  const input = await screen.findByPlaceholderText('请输入物料名称');
  await fireEventAsync.changeText(input, '立杆');
  await fireEventAsync(input, 'submitEditing', { nativeEvent: { text: '立杆' } });
  await waitFor(() => expect(sent(LIST).at(-1)).toMatchObject({ tailingsName: '立杆' }));
  expect(sent(LIST).at(-1)).not.toHaveProperty('projectIdParam');
  await tap('碗扣架立杆');
  await screen.findByText('所在项目');
  await tapTwice('已收藏');
  await screen.findByText('取消成功');
  expect(sent('favorite/remove')).toEqual([{ tailingsId: 'tl7', projectId: 'p1' }]);
  await back();
  await screen.findByText('热镀锌桥架');
  expect(stars()).toEqual(before);
  expect(sent(LIST)).toHaveLength(2);
});

test('a favourite taken back leaves its list, and the list below is loaded once', async () => {
  const sent = watchRequests();
  await openAbove('BuyTailingList');
  await screen.findByText('热镀锌桥架');
  await fireEventAsync.press(screen.getByLabelText('我的收藏'));
  await screen.findByText('钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）');
  await fireEventAsync.press((await screen.findAllByText('已收藏'))[0]);
  await waitFor(() => expect(sent('favorite/list')).toHaveLength(2));
  await waitFor(() => expect(screen.getAllByText('已收藏')).toHaveLength(1));
  await waitFor(() => expect(sent(LIST)).toHaveLength(2));
  await back();
  await screen.findByText('热镀锌桥架');
  expect(sent(LIST)).toHaveLength(2);
});

test('without a number nobody is called; a favourite is taken back and opened by its own id', async () => {
  const told = jest.spyOn(Toast, 'show');
  const item = { id: 'f9', tailingsId: 'tl10', tailingsName: '桥架', projectId: 'p4' };
  const sent = watchRequests({ 'favorite/list': [{ projectName: '云栖', tailingsFavoriteVOS: [item] }] });
  await openAbove('TailingFavoriteList');
  await screen.findByText('距离 -');
  await fireEventAsync.press(await screen.findByLabelText('拨打云栖电话'));
  expect(told).toHaveBeenCalledWith('没有预留号码,请找相关负责人');
  await tap('已收藏');
  await waitFor(() => expect(sent('favorite/remove')).toEqual([{ tailingsId: 'tl10', projectId: 'p1' }]));
  await waitFor(() => expect(sent('favorite/list')).toHaveLength(2));
  await tap('桥架');
  await waitFor(() => expect(sent('info/get/')).toEqual([{ id: 'tl10', projectId: 'p1' }]));
});

test('an answer asked for before the last tap takes no favourite back, a later one does', async () => {
  const item = { id: 'tl8', tailingsName: '土工布', projectId: 'p3', favoriteState: 0 };
  const sent = watchRequests({ [LIST]: { records: [item], total: 1 } });
  await openAbove('UpdatePage');
  const { tailingStore } = getRootStore();
  const list = tailingStore.getPageStore(TailingStoreTypeEnum.BuyTailingList);
  const release = holdAnswers(LIST);
  const loading = list.initList();
  await tailingStore.favoriteTailing(item);
  release();
  await loading;
  expect(sent('favorite/add')).toMatchObject([{ tailingsId: 'tl8', distance: '' }]);
  expect(tailingStore.isFavorite(item)).toBe(true);
  await list.refreshList();
  expect(tailingStore.isFavorite(item)).toBe(false);
});
