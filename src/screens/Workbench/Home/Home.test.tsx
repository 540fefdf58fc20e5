import dayjs from 'dayjs';
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { currentNavigator } from '~/navigation/navigate';
import { hostModules, phone } from '~/preview/host';
import { projects } from '~/preview/service/data/projects';
import { daysSince } from '~/screens/Workbench/Todo/shared/todos';
import type { BannerItem } from '~/services/Workbench/home';
import type { TodoRecord } from '~/services/Workbench/todo';
import {
  act,
  fireEventAsync,
  getRootStore,
  openAlone,
  openModule,
  openShowing,
  screen,
  waitFor,
  within,
} from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { uriPrefix } from '~/utils/links';
import { ProjectSwitchModal } from './ProjectSwitchModal';

const asked = (method: string) => phone.asked.filter((one) => one.method === method).map(({ args }) => args[0]);

beforeEach(() => {
  hostModules.StorageModule.setProjectInfo(projects[0]);
});

test('the update page hands the update to the host and stays open', async () => {
  await openModule('UpdatePage');
  await fireEventAsync.press(await screen.findByText('立即更新体验'));
  await fireEventAsync.press(screen.getByText('立即更新体验'));
  expect(phone.asked.map(({ method }) => method)).toEqual(['navigateToUpdate', 'navigateToUpdate']);
});

test('another project can be chosen, and everything then belongs to it', async () => {
  const expectAsked = (sent: ReturnType<typeof watchRequests>) =>
    waitFor(() => expect(sent('/api/api/mobile/home/company?projectId=p2')).not.toHaveLength(0));
  const chosen = watchRequests();
  await openModule('PersonalProject');
  await fireEventAsync.press(await screen.findByText('滨江花园三期'));
  await fireEventAsync.press(await screen.findByText('城西实验小学'));
  expect(getRootStore().getProjectInfo()).toEqual({ projectId: 'p2', projectName: '城西实验小学' });
  expect(asked('changeProjectVersionProject')).toEqual(['城西实验小学']);

  await expectAsked(chosen);
  const returned = watchRequests();
  await act(async () => {
    DeviceEventEmitter.emit('onContainerDestroy');
  });
  await expectAsked(returned);

  const chosenAgain = watchRequests();
  await fireEventAsync.press(screen.getByText('城西实验小学'));
  await fireEventAsync.press((await screen.findAllByText('城西实验小学'))[1]);
  await expectAsked(chosenAgain);
});

test('below another showing it is again about its own project', async () => {
  watchRequests({ 'home/company?projectId=p2': { commonUsed: { quickEntrances: [{ name: '小学专用' }] } } });
  await openModule('PersonalProject', {}, { initParams: { projectId: 'p1', projectName: '滨江花园三期' } });
  await screen.findByText('岗位权限');
  const close = await openShowing('PersonalProject', {}, { projectId: 'p2', projectName: '城西实验小学' });
  await screen.findAllByText('小学专用');
  await close();
  await screen.findByText('岗位权限');
  expect(screen.getByText('滨江花园三期')).toBeTruthy();
  for (const other of ['小学专用', '城西实验小学']) expect(screen.queryByText(other)).toBeNull();
});

test('an invitation code joins its project after a question', async () => {
  await openModule('PersonalProject');
  const scan = async (code: string) => {
    await fireEventAsync.press(await screen.findByLabelText('扫一扫'));
    await fireEventAsync.press(await screen.findByText(code));
  };

  await scan('推荐二维码');
  expect(await screen.findByText('请扫描Vorrim内部二维码')).toBeTruthy();
  await scan('项目邀请');
  expect(await screen.findByText('确定加入云栖数据中心项目？')).toBeTruthy();
  await fireEventAsync.press(screen.getByText('确定'));
  expect(await screen.findByText('成功加入云栖数据中心项目')).toBeTruthy();
  expect(getRootStore().projectId).toBe('p4');
});

describe('the quick entries', () => {
  const tiles = { circle: '工地圈', camera: 'Vorrim相机' };

  test('are opened by the host, and the circle counts what is unread', async () => {
    await openModule('PersonalProject');
    await fireEventAsync.press(await screen.findByLabelText(tiles.camera));
    expect(asked('performActionWithUrl')).toEqual([`${uriPrefix}custom/waterCamera`]);
    await within(screen.getByLabelText(tiles.circle)).findByText('4');
  });

  test('on Android the camera asks for its rights one by one and stops at a refusal', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const questions: string[] = [];
    const answer = (name: string, isPermission: string) => async () => {
      questions.push(name);
      return { isPermission };
    };
    jest.replaceProperty(NativeModules, 'PermissionModule', {
      isCameraPermission: answer('camera', 'true'),
      isWritePermission: answer('write', 'false'),
      isLocationPermission: answer('location', 'true'),
    });
    await openModule('PersonalProject');
    await fireEventAsync.press(await screen.findByLabelText(tiles.camera));
    expect(questions).toEqual(['camera', 'write']);
    expect(asked('performActionWithUrl')).toEqual([]);
  });
});

describe('what the service sends', () => {
  const showing = async (todos: TodoRecord[] | undefined, banners: BannerItem[] = []) => {
    watchRequests({
      'home/company': { commonUsed: { quickEntrances: [] } },
      'carousel/page': { records: banners },
      'todo/list': { records: todos },
    });
    await openModule('PersonalProject');
    await screen.findByText('该项目暂未配置功能选项');
  };

  test('nothing at all still reads well', async () => {
    await showing(undefined);
    expect(screen.getByText('当前暂无待办')).toBeTruthy();
    expect(screen.getByText('该项目暂未配置功能选项')).toBeTruthy();
  });

  test('banners open a page of the module, a web page, or nothing', async () => {
    const banner = (title: string, type: number, pageUrl = '') => ({ url: `${title}.png`, title, type, pageUrl });
    await showing(
      [],
      [
        banner('无链接', 1),
        banner('无网页', 2),
        banner('新类型', 3, 'news.html'),
        banner('新闻', 2, 'news.html'),
        banner('更新', 1, `${uriPrefix}update/index`),
      ],
    );
    const shown = () => currentNavigator()?.getCurrentRoute();
    for (const title of ['无链接', '无网页', '新类型']) await fireEventAsync.press(screen.getByLabelText(title));
    expect(shown()?.name).toBe('ProjectHome');
    await fireEventAsync.press(screen.getByLabelText('新闻'));
    expect(shown()).toMatchObject({
      name: 'WebViewPage',
      params: { url: 'https://h5.vorrim.example/news.html', title: '新闻' },
    });
    await act(async () => currentNavigator()?.goBack());
    await fireEventAsync.press(screen.getByLabelText('更新'));
    expect(await screen.findByText('立即更新体验')).toBeTruthy();
  });

  test('a to-do without a link says where it can be done', async () => {
    await showing([{ title: '盘点' }, { title: '第二条' }]);
    expect(screen.queryByText('第二条')).toBeNull();
    await fireEventAsync.press(screen.getByText('盘点'));
    expect(await screen.findByText('请在Vorrim电脑端进行处理')).toBeTruthy();
  });
});

test.each([
  [dayjs().format('YYYY-MM-DD'), 0],
  [dayjs().subtract(1, 'day').format('YYYY/M/D'), 1],
  [dayjs().add(3, 'day').format('YYYY年MM月DD日 08:00'), -3],
  ['待定', 0],
  [undefined, 0],
])('the deadline %s passed %i days ago', (date, days) => {
  expect(daysSince(date)).toBe(days);
});

test('a list of projects that failed to load does not count them as none', async () => {
  const handlers = { onRetry() {}, onClose() {}, onSelect() {} };
  await openAlone(<ProjectSwitchModal modalVisible value={[]} loading={{ message: '网络错误' }} {...handlers} />);
  expect(screen.getByText('项目切换')).toBeTruthy();
});
