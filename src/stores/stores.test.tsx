import { NativeModules, PermissionsAndroid, Platform } from 'react-native';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { PermissionGate } from '~/components/states/PermissionGate';
import { Text } from '~/components/text/Text';
import * as amap from '~/native/location';
import { currentNavigator, openRoute } from '~/navigation/navigate';
import { act, fireEventAsync, getRootStore, openAlone, openModule, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { feedback } from '~/utils/feedback';
import { RootStore } from './RootStore';

/** Answers the service's next requests, and keeps what was asked. */
function answer(...payloads: unknown[]) {
  const asked: { path: string; body: unknown }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    asked.push({ path: String(url).replace(/^\/api/, ''), body: init?.body && JSON.parse(String(init.body)) });
    const payload = payloads.length > 1 ? payloads.shift() : payloads[0];
    const isFailure = payload instanceof Error;
    return new Response(
      JSON.stringify(isFailure ? { success: false, message: payload.message } : { success: true, data: payload }),
    );
  });
  return asked;
}

describe('permissions', () => {
  test('codes of both trees count, however deep, and a new project replaces the last one', async () => {
    const { permissionStore: store } = new RootStore();
    answer(
      [{ scheme: 'a', children: [{ children: [{ scheme: 'deep' }] }] }],
      [{ scheme: 'ofFirst' }],
      [{ scheme: 'ofSecond', children: null }],
      new Error('断网'),
    );
    await store.fetchPermissionTree();
    await store.fetchPermissionTree({ projectId: 'p1' });
    await store.fetchPermissionTree({ projectId: 'p2' });
    await expect(store.fetchPermissionTree()).rejects.toThrow('断网');
    const held = ['a', 'deep', 'ofFirst', 'ofSecond', '', undefined, 'toString'].map((code) =>
      store.checkPermission(code),
    );
    expect(held).toEqual([true, true, false, true, false, false, false]);
  });

  test('a gate opens as soon as the right is there', async () => {
    const { unmountAsync } = await openAlone(
      <PermissionGate value="NewRight" error={<Text>没有权限</Text>}>
        {() => <Text>新增合同签署</Text>}
      </PermissionGate>,
    );
    expect(await screen.findByText('没有权限')).toBeTruthy();
    answer([{ scheme: 'NewRight' }]);
    await act(() => getRootStore().permissionStore.fetchPermissionTree());
    expect(screen.getByText('新增合同签署')).toBeTruthy();
    await unmountAsync();
  });

  test('tabs that need a right come and go with it', async () => {
    const right = { 'resource/hasPermission': { hasPermission: false } };
    watchRequests(right);
    await openModule('MainTab');
    await screen.findAllByText('待办');
    const tabs = () => ['数据中心', '工作台', '通讯录', '我的'].filter((title) => screen.queryByLabelText(title));
    expect(tabs()).toEqual(['工作台', '我的']);
    right['resource/hasPermission'] = { hasPermission: true };
    await act(() => getRootStore().dataStore.fetchHasPermission());
    expect(tabs()).toEqual(['数据中心', '工作台', '我的']);
    expect(getRootStore().mainStore.companyInfo.companyId).toBe('c1');
  });
});

describe('home and company data', () => {
  test('to-dos are asked for two at a time, and deadlines are kept apart', async () => {
    const { mainStore } = new RootStore();
    const asked = answer({ total: 1 }, { total: 7 });
    await mainStore.fetchHomeCountDay({ complete: false });
    await mainStore.fetchHomeCountDay({ complete: false, timer: true, size: 10 } as { timer: boolean });
    expect([mainStore.countDayData, mainStore.forewarningData]).toEqual([{ total: 1 }, { total: 7 }]);
    expect(asked[1].body).toEqual({ complete: false, timer: true, size: 2, current: 1 });
  });

  test.each([
    ['a permitted project', [{ id: 'p1' }, { id: 'p2' }], 'p2'],
    ['another one', [{ id: 'p1' }], 'p1'],
    ['none', [], undefined],
  ])('the data centre shows %s', async (_, permitted, shown) => {
    const { mainStore } = new RootStore();
    answer(permitted);
    await mainStore.setProjectInfo({ id: 'p2', name: '小学' });
    expect(mainStore.projectInfo.id).toBe('p2');
    expect(mainStore.permissionProjectInfo.id).toBe(shown);
  });

  test('entrances belong to the project that the caller names, even when that is none', async () => {
    const root = new RootStore();
    root.setProjectId('p1');
    const asked = answer({});
    await root.homeStore.fetchHomeEntrance();
    await root.homeStore.fetchHomeEntrance({ projectId: undefined });
    expect(asked.map(({ path }) => path)).toEqual([
      '/api/mobile/home/company?projectId=p1',
      '/api/mobile/home/company',
    ]);
  });

  test('the raised flag is taken back before the to-dos are asked for again', async () => {
    const { homeStore } = new RootStore();
    homeStore.setRefresh(true);
    answer(new Error('断网'));
    await expect(homeStore.getTodoData()).rejects.toThrow();
    expect(homeStore.needRefresh).toBe(false);
  });
});

describe('the location', () => {
  test.each(['ios', 'android'] as const)('on %s keeps the position over the address found for it', async (os) => {
    jest.replaceProperty(Platform, 'OS', os);
    jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
    const { locationStore } = new RootStore();
    answer({ formattedAddress: '文一西路', latitude: 0 });
    await locationStore.getLocation();
    expect(locationStore.getAttendanceLocationParams()).toEqual({
      punchAddress: '文一西路',
      latitude: 30.2741,
      longitude: 120.1551,
    });
  });

  test('that cannot be found is told on iOS and fails on Android', async () => {
    const { locationStore } = new RootStore();
    answer(new Error('断网'));
    await expect(locationStore.getLocation()).rejects.toThrow('断网');
    expect(feedback.toasts.map(({ text }) => text)).not.toContain('定位服务没有开启，请在设置中打开定位服务开关');

    jest.spyOn(amap, 'locateByAMap').mockRejectedValueOnce(new Error('没有定位权限'));
    await expect(locationStore.getLocation()).resolves.toEqual({});
    expect(feedback.toasts.map(({ text }) => text)).toContain('定位服务没有开启，请在设置中打开定位服务开关');

    jest.replaceProperty(Platform, 'OS', 'android');
    jest.replaceProperty(NativeModules, 'StorageModule', {
      getCurrentLocation: () => Promise.reject(new Error('没有定位权限')),
    });
    await expect(locationStore.getLocation()).rejects.toThrow('没有定位权限');
  });
});

test('a marked tag reloads a screen once when the person comes back to it', async () => {
  const reload = jest.fn();
  const Watching = () => {
    useTagRefresh('WorkerListTag', reload);
    return <Text onPress={() => openRoute('UpdatePage')}>工人列表</Text>;
  };
  const away = async (mark: boolean) => {
    await fireEventAsync.press(await screen.findByText('工人列表'));
    await screen.findByText('立即更新体验');
    if (mark) getRootStore().tagStore.tags('WorkerListTag', 'WorkerBlackListTag');
    await act(async () => currentNavigator()?.goBack());
  };
  await openAlone(<Watching />);
  await away(false);
  expect(reload).toHaveBeenCalledTimes(0);
  await away(true);
  expect(reload).toHaveBeenCalledTimes(1);
  await away(false);
  expect(reload).toHaveBeenCalledTimes(1);
});
