import { AppState, NativeModules } from 'react-native';
import { closeScreen, openRoute } from '~/navigation/navigate';
import { media } from '~/preview/host/media';
import { photos } from '~/preview/service/data/photos';
import { WatermarkCategoryTable } from '~/stores/SiteCircle/watermarks';
import { openAbove, routeNames } from '~/test/flows';
import {
  act,
  fireEvent,
  fireEventAsync,
  getRootStore,
  openModule,
  openShowing,
  screen,
  waitFor,
} from '~/test/openModule';
import { shoot } from '~/test/photo';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { formatDate } from '~/utils/date';
import { COMPANY_WATER_MARK_KEY, getItem, removeItem } from '~/utils/storage';

const KEY = `${COMPANY_WATER_MARK_KEY}-c1`;
const cameraStore = () => getRootStore().cameraStore;
const type = async (label: string, text: string) => {
  await fireEventAsync.press(screen.getByLabelText(label));
  const inputs = await screen.findAllByLabelText(label);
  fireEvent.changeText(inputs[inputs.length - 1], text);
  await tap('完成');
};

beforeEach(async () => {
  await removeItem(KEY);
});

test('a form gets its photo once, stamped with the moment it was taken', async () => {
  const onConfirm = jest.fn();
  await openAbove('WaterCamera', { onConfirm });
  await screen.findByLabelText('拍摄照片');
  const later = Date.now() + 3 * 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await shoot();
  clock.mockRestore();
  await screen.findByText(String(formatDate(later, 'YYYY-MM-DD HH:mm')));
  await tapTwice('使用照片');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  const [{ data, watermarkData }] = onConfirm.mock.calls[0];
  expect(data).toMatchObject({ path: '/cache/水印照片.jpg', uri: 'file:///cache/水印照片.jpg' });
  expect(data.originalPath).toBeTruthy();
  expect(data.originalPath).not.toBe(data.uri);
  expect(watermarkData.data).toMatchObject({ time: later, user: { userName: '陈国强' } });
});

test('without a network the watermark is there all the same, and what is typed into it is kept', async () => {
  watchRequests({ regeo: new Error('网络连接失败'), weather: new Error('网络连接失败') });
  await openModule('WaterCamera');
  await screen.findByText('工程记录');
  await tap('编辑水印');
  fireEvent(await screen.findByLabelText('显示施工内容'), 'press');
  await type('施工内容', '三层绑扎');
  await tap('确定');
  await waitFor(async () => expect(await getItem(KEY)).toMatchObject({ data: { content: '三层绑扎' } }));
  await screen.findByText('三层绑扎');
});

test('an address of an earlier visit never shows', async () => {
  await openAbove('WaterCamera');
  await screen.findByText(/文一西路/);
  await tap('编辑水印');
  await tap('确定');
  await waitFor(async () => expect(await getItem(KEY)).toBeTruthy());

  const release = holdAnswers('regeo');
  await openAbove('WaterCamera');
  await screen.findByText('工程记录');
  expect(screen.queryByText(/文一西路/)).toBeNull();
  await act(async () => release());
  await screen.findByText(/文一西路/);
});

test('who has been away with the phone takes no old address along, and a photo that waits keeps its own', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const leaveAndReturn = () =>
    act(async () => {
      for (const state of ['background', 'active'] as const) for (const [, tell] of listen.mock.calls) tell(state);
    });
  await openModule('WaterCamera');
  await screen.findByText(/文一西路/);
  await tap('编辑水印');
  await tap('确定');
  await waitFor(async () => expect(await getItem(KEY)).toBeTruthy());
  await shoot();
  watchRequests({ regeo: new Error('网络连接失败') });
  const host = jest.spyOn(NativeModules.StorageModule, 'getCurrentLocation');
  host.mockResolvedValue({ latitude: 31.2, longitude: 121.4 });
  await leaveAndReturn();
  expect(screen.getByText(/文一西路/)).toBeTruthy();
  await tap('重拍');
  await shoot();
  await waitFor(() => expect(screen.queryByText(/文一西路/)).toBeNull());
  await tap('重拍');

  host.mockResolvedValue({ latitude: 31.2, longitude: 121.4, address: '南京路1号' });
  await leaveAndReturn();
  await screen.findByText('南京路1号');

  host.mockRejectedValue(new Error('没有定位'));
  await leaveAndReturn();
  await screen.findByText('工程记录');
  expect(screen.queryByText(/文一西路|南京路/)).toBeNull();
  host.mockRestore();
});

test('a photo waits for the phone to say where it is, and shows no place rather than the one before', async () => {
  const host = jest.spyOn(NativeModules.StorageModule, 'getCurrentLocation');
  const onConfirm = jest.fn();
  await openAbove('WaterCamera', { onConfirm });
  await screen.findByText(/文一西路/);
  let locate = (_: object) => {};
  host.mockReturnValue(
    new Promise((resolve) => {
      locate = resolve;
    }),
  );
  watchRequests({ regeo: { formattedAddress: '南京路1号' } });
  await shoot();
  await tap('正在定位…');
  expect(onConfirm).not.toHaveBeenCalled();
  await act(async () => locate({ latitude: 31.2, longitude: 121.4 }));
  await screen.findByText('使用照片');
  await screen.findByText('南京路1号');

  await tap('重拍');
  host.mockRejectedValue(new Error('没有定位'));
  await shoot();
  await tap('使用照片');
  host.mockRestore();
  const [{ watermarkData }] = onConfirm.mock.calls[0];
  expect(watermarkData.data.location).toBeUndefined();
});

test('the template picked last counts, whichever reading comes last', async () => {
  await openModule('WaterCamera');
  await screen.findByText('工程记录');
  const [first, second] = WatermarkCategoryTable[1].children;
  const release = holdAnswers('regeo');
  let earlier: Promise<void> | undefined;
  await act(async () => {
    earlier = cameraStore().setWatermarkData(first);
  });
  await act(async () => {
    const newest = cameraStore().setWatermarkData(second);
    release();
    await Promise.all([earlier, newest]);
  });
  expect(cameraStore().watermarkData.name).toBe(second.name);
  expect(await getItem(KEY)).toMatchObject({ name: second.name });
});

test('what was typed outlasts the person picker, and a required line is asked for', async () => {
  await openModule('WaterCamera');
  await tap('选择水印');
  await tap('安全质量');
  await fireEventAsync.press(await screen.findByLabelText('安全隐患'));
  await screen.findByLabelText('显示整改人');
  await tap('确定');
  await screen.findByText('请输入隐患描述');
  await type('隐患描述', '洞口无盖板');
  await fireEventAsync.press(screen.getByLabelText('整改人'));
  await tap('周大海');
  await screen.findByLabelText('显示整改人');
  await tap('确定');
  await waitFor(async () =>
    expect(await getItem(KEY)).toMatchObject({ data: { problem: '洞口无盖板', person: { userName: '周大海' } } }),
  );
});

test('a line that is switched off needs no text', async () => {
  await openModule('WaterCamera');
  await tap('选择水印');
  await tap('安全质量');
  await fireEventAsync.press(await screen.findByLabelText('安全隐患'));
  fireEvent(await screen.findByLabelText('显示隐患描述'), 'press');
  await tap('确定');
  await waitFor(async () =>
    expect(await getItem(KEY)).toMatchObject({ checkedList: ['part', 'person', 'time', 'location', 'user'] }),
  );
});

test('a photo is shared again after a failed upload, with its watermark', async () => {
  const upload = jest.spyOn(NativeModules.UploadModule, 'uploadImage');
  await openModule('WaterCamera');
  await screen.findByText(/文一西路/);
  await shoot();
  await tap('分享');
  await screen.findByText('巡检单');
  media.failing = 1;
  await tap('工地圈');
  await tap('重新上传');
  await waitFor(() => expect(routeNames()).toEqual(['WaterCamera', 'CirclePublish']));
  const [[first], [second]] = upload.mock.calls;
  expect(second).toEqual(first);
  expect(first).toMatchObject({ ext: { name: WatermarkCategoryTable[0].children[0].name } });
});

test('a photo that was neither used nor sent is asked about before the camera is left', async () => {
  await openAbove('WaterCamera', { onConfirm: jest.fn() });
  await shoot();
  fireEvent.press(screen.getByLabelText('返回'));
  await screen.findByText(/返回后将丢失/);
  await tap('取消');
  expect(routeNames()).toEqual(['UpdatePage', 'WaterCamera']);
  await tap('重拍');
  fireEvent.press(screen.getByLabelText('返回'));
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
});

test('what a link opens over the question where to go next stays in front', async () => {
  await openModule('WaterCamera');
  await shoot();
  await tap('分享');
  await tap('工地圈');
  await tap('确认');
  await screen.findByText('去工地圈');
  await act(async () => openRoute('UpdatePage'));
  await waitFor(() => expect(screen.queryByText('去工地圈')).toBeNull());
  expect(routeNames()).toEqual(['WaterCamera', 'CirclePublish', 'UpdatePage']);
  await act(async () => closeScreen(null));
  await waitFor(() => expect(routeNames()).toEqual(['WaterCamera', 'CircleIndex']));
});

test('a photo that waits says what it said, whatever opens above it', async () => {
  const onConfirm = jest.fn();
  await openAbove('WaterCamera', { onConfirm });
  await screen.findByText(/文一西路/);
  await shoot();
  await screen.findByText('使用照片');
  const { time } = cameraStore().watermarkData.data as { time: number };

  watchRequests({ regeo: { formattedAddress: '南京路1号' } });
  await act(async () => openRoute('UpdatePage'));
  await act(async () => closeScreen(null));
  const close = await openShowing('WaterCamera', {}, {});
  await screen.findByText(/南京路/);
  await fireEventAsync.press(screen.getByLabelText('拍摄照片'));
  await waitFor(() => expect(screen.getAllByLabelText('照片')).toHaveLength(2));
  await close();
  await screen.findByText(/文一西路/);
  await tap('使用照片');
  expect(onConfirm.mock.calls[0][0].watermarkData.data).toMatchObject({
    time,
    location: { address: expect.stringMatching(/文一西路/) },
  });
});

test('a photo is handed to one form, however often its target is tapped', async () => {
  await openModule('WaterCamera');
  await shoot();
  await tap('分享');
  await screen.findByText('巡检单');
  await tapTwice('记事本');
  await waitFor(() => expect(routeNames()).toEqual(['WaterCamera', 'RecordThingsEdit']));
  await act(async () => closeScreen(null));
  await screen.findByLabelText('拍摄照片');
  expect(routeNames()).toEqual(['WaterCamera']);
});

test('in a project only what the person has the right to is offered', async () => {
  watchRequests({ 'auth/app/resource/hasPermission': { hasPermission: 'false' } });
  await openModule('WaterCamera');
  await shoot();
  await tap('分享');
  await screen.findByText('工地圈');
  await waitFor(() => expect(screen.queryByText('整改单')).toBeNull());
  expect(screen.getByText('记事本')).toBeTruthy();
});

test('a photo posted to the circle stands in the feed and in the album, and its form is gone', async () => {
  const sent = watchRequests();
  await openModule('WaterCamera');
  await shoot();
  await tap('分享');
  await tap('工地圈');
  await screen.findByText('分享至工地圈');
  await act(async () => void fireEvent.press(screen.getByLabelText('返回')));
  await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
  await tap('取消');
  const before = photos.rows.length;
  fireEvent.changeText(screen.getByPlaceholderText('请输入问题描述内容...'), '洞口没有盖板');
  await tap('确认');
  await tap('去工地圈');
  await screen.findByText('洞口没有盖板');
  expect(routeNames()).toEqual(['WaterCamera', 'CircleIndex']);
  expect(photos.rows).toHaveLength(before + 1);
  expect(sent('notepad/publish')).toMatchObject([{ isCallback: false, isShare: true, rectifierSelected: 0 }]);
});
