import { ActivityIndicator, NativeModules, Platform, View } from 'react-native';
import { Text } from '~/components/text/Text';
import {
  backTo,
  currentNavigator,
  NavigationHelper,
  navigate,
  onBack,
  openRoute,
  push,
  setRouteParams,
} from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { RouteMap } from '~/navigation/types';
import { phone } from '~/preview/host';
import type { RootStore } from '~/stores/RootStore';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { uriPrefix } from '~/utils/links';
import { sameTap, takeOut } from '~/utils/takeOut';

const show = (name: string) =>
  function Shown({ route, navigation }: ScreenProps<RouteName>) {
    return (
      <View>
        <Text>{`${name} ${JSON.stringify(route.params ?? {})}`}</Text>
        <Text onPress={() => onBack(navigation)}>{`离开${name}`}</Text>
      </View>
    );
  };

function Broken(): never {
  throw new Error('画不出来');
}

const routes: RouteMap = {
  Diary: { screen: show('日志'), path: 'sample/diary' },
  Worker: { screen: show('工人'), path: 'worker/detail' },
  Broken: { screen: Broken },
};

const open = (path: string, params?: object | string, initParams?: object | string) =>
  openModule(path as RouteName, params as object, { routes, initParams });

const routeNames = () =>
  currentNavigator()
    ?.getRootState()
    ?.routes[0].state?.routes.map(({ name }) => name);
const go = (step: () => unknown) => act(async () => void step());

afterEach(() => {
  jest.restoreAllMocks();
  phone.os = 'ios';
});

describe('a showing', () => {
  test.each([
    ['a record', { id: '1' }, '日志 {"id":"1"}'],
    ['JSON text', '{"id":"1"}', '日志 {"id":"1"}'],
    ['broken text', '{"id":', '日志 {}'],
  ])('starts at its path with parameters from %s', async (_, params, text) => {
    await open('sample/diary', params);
    expect(await screen.findByText(text)).toBeTruthy();
  });

  test.each([
    ['PROJECT', undefined, 'PersonalProject'],
    ['COMPANY', undefined, 'MainTab'],
    // The host says it when asked.
    ['COMPANY', {}, 'MainTab'],
  ])('of a person with the identity %s begins without a path at his workspace', async (identity, initParams, name) => {
    jest.replaceProperty(phone, 'isCompany', identity === 'COMPANY');
    await openModule(undefined, {}, { initParams: initParams ?? { identity: identity as 'PROJECT' | 'COMPANY' } });
    await waitFor(() => expect(routeNames()).toEqual([name]));
  });

  test('begins without the word of a host that keeps silent, and follows it when it comes late', async () => {
    const { getAppInfo } = NativeModules.StorageModule;
    let answer = () => {};
    const held = new Promise<void>((resolve) => {
      answer = resolve;
    });
    jest.spyOn(NativeModules.StorageModule, 'getAppInfo').mockImplementation(() => held.then(getAppInfo));
    jest.replaceProperty(phone, 'isCompany', false);
    await openModule();
    expect(screen.UNSAFE_getByType(ActivityIndicator)).toBeTruthy();
    await waitFor(() => expect(routeNames()).toEqual(['MainTab']));
    await go(answer);
    await waitFor(() => expect(routeNames()).toEqual(['PersonalProject']));
  });

  test('navigates on the newest showing that is still open', async () => {
    const older = await open('Diary');
    const newer = await open('Worker');
    await go(() => openRoute('Diary', { id: '2' }));
    expect(await newer.findByText('日志 {"id":"2"}')).toBeTruthy();
    await newer.unmountAsync();
    await go(() => openRoute('Worker'));
    expect(await older.findByText('工人 {}')).toBeTruthy();
  });

  test('leaves the second tap on a cross to nothing that has moved there', async () => {
    await open('Diary');
    /** A phone asks every view around the touched one first, whether it wants the touch itself. */
    const isReached = () => {
      let view = screen.getByText('日志 {}').parent;
      while (view && !view.props.onStartShouldSetResponderCapture?.()) view = view.parent;
      return !view;
    };
    expect(isReached()).toBe(true);
    takeOut(() => {});
    expect(isReached()).toBe(false);
    sameTap.within = 1;
    await waitFor(() => expect(isReached()).toBe(true));
  });

  test('survives its own crash page: another showing works on', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation(() => {});
    await open('Broken');
    expect(await screen.findByText('ops, 程序有点问题，请退出重新进来。')).toBeTruthy();
    error.mockRestore();
    const next = await open('Diary');
    expect(await next.findByText('日志 {}')).toBeTruthy();
  });
});

describe('the stack', () => {
  test('navigate returns to an open route, push never does, and earlier routes can be reached', async () => {
    await open('Diary');
    await go(() => push('Worker' as 'UpdatePage'));
    await go(() => push('Worker' as 'MachineAdd', { projectId: 'p2' }));
    expect(routeNames()).toEqual(['Diary', 'Worker', 'Worker']);
    await go(() => navigate('Diary' as 'UpdatePage'));
    expect(routeNames()).toEqual(['Diary']);

    await go(() => push('Worker' as 'UpdatePage'));
    await go(() => push('UpdatePage'));
    await go(() => setRouteParams('Worker' as 'WebViewPage', { url: 'x' }));
    await go(() => backTo('Worker' as 'UpdatePage'));
    expect(await screen.findByText('工人 {"url":"x"}')).toBeTruthy();
    await go(() => backTo('Worker' as 'UpdatePage', { past: true }));
    expect(routeNames()).toEqual(['Diary']);
  });

  test('components that navigate on their own do so from the screen in front', async () => {
    await open('Diary');
    await go(() => NavigationHelper.goPage({ id: '3' }, 'Worker'));
    expect(await screen.findByText('工人 {"id":"3"}')).toBeTruthy();
    await go(() => NavigationHelper.navigation?.goBack());
    expect(routeNames()).toEqual(['Diary']);
  });

  test('going back from the first screen leaves the module', async () => {
    await open('Diary');
    await go(() => openRoute('Worker'));
    await fireEventAsync.press(await screen.findByText('离开工人'));
    expect(phone.asked).toEqual([]);
    await fireEventAsync.press(await screen.findByText('离开日志'));
    expect(phone.asked).toEqual([{ method: 'exit', args: [] }]);
  });
});

describe('links', () => {
  const opened = (link: string, forceNative?: boolean) => go(() => getRootStore().redirect(link, forceNative));

  test.each([
    ['with the prefix', `${uriPrefix}worker/detail?type=company&name=%E9%92%A2%25`],
    ['by route name', 'Worker?type=company&name=%E9%92%A2%25'],
  ])('%s open a route with text parameters', async (_, link) => {
    await open('Diary');
    await opened(link);
    expect(await screen.findByText('工人 {"type":"company","name":"钢%"}')).toBeTruthy();
  });

  test.each([
    ['of another scheme', 'https://vorrim.example/a', undefined],
    ['that no route knows', `${uriPrefix}constructor`, undefined],
    ['that are forced', `${uriPrefix}worker/detail`, true],
    ['that are empty', '', undefined],
  ])('%s go to the host unchanged', async (_, link, forceNative) => {
    await open('Diary');
    await opened(link, forceNative);
    expect(phone.asked).toEqual([{ method: 'performActionWithUrl', args: [link] }]);
    expect(routeNames()).toEqual(['Diary']);
  });
});

describe('what the host says', () => {
  const context = ({ projectId, companyId, projectName, username, newHtmlHost }: RootStore) => ({
    projectId,
    companyId,
    projectName,
    username,
    newHtmlHost,
  });

  test.each([['record'], ['text']])(
    'the start %s sets the project; company and person are as the host says later',
    async (form) => {
      const { StorageModule } = NativeModules;
      const answers: (() => void)[] = [];
      const later = (answer: () => void) => void answers.push(answer);
      jest.replaceProperty(NativeModules, 'StorageModule', {
        ...StorageModule,
        getProjectInfo: (answer: () => void) => later(() => StorageModule.getProjectInfo(answer)),
        getCompanyInfo: (answer: () => void) => later(() => StorageModule.getCompanyInfo(answer)),
        getAppInfo: () => new Promise((resolve) => later(() => resolve(StorageModule.getAppInfo()))),
      });
      const given = {
        projectId: 'p9',
        projectName: '九号',
        companyId: 'c9',
        username: '某人',
        htmlHost: 'https://fat.h5',
      };
      await open('Diary', undefined, form === 'text' ? JSON.stringify(given) : given);
      expect(context(getRootStore())).toMatchObject({
        companyId: 'c9',
        newHtmlHost: 'https://console-fat.vorrim.example/',
      });
      await act(async () => {
        for (const answer of answers) answer();
        await new Promise((resolve) => setTimeout(resolve));
      });
      await waitFor(() =>
        expect(context(getRootStore())).toEqual({
          projectId: 'p9',
          companyId: 'c1',
          projectName: '九号',
          username: '陈国强',
          newHtmlHost: 'https://console.vorrim.example/',
        }),
      );
    },
  );

  test('on Android records come as text, and a later start keeps what it does not name', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    phone.os = 'android';
    await open('Diary', undefined, { projectName: '' });
    await waitFor(() => expect(getRootStore().projectName).toBe('滨江花园三期'));
    expect(getRootStore().projectId).toBe('p1');
  });

  test('without any of its modules the module still starts', async () => {
    for (const name of ['StorageModule', 'NavigationModule']) jest.replaceProperty(NativeModules, name, undefined);
    await open('Diary');
    expect(await screen.findByText('日志 {}')).toBeTruthy();
    expect(await act(() => getRootStore().getProjectId())).toBeUndefined();
  });

  test('a project record is taken over and handed to the host, a company-wide one clears it', async () => {
    await open('Diary');
    const store = getRootStore();
    await go(() => store.setProjectInfo({ id: 'p2', name: '小学', type: 2, managementType: 3, projectLeader: '王' }));
    expect([store.projectId, store.projectName, store.managementType]).toEqual(['p2', '小学', 3]);
    await go(() => store.setProjectInfo({ id: 'c1', name: '公司', type: 1 }));
    expect([store.projectId, store.projectName]).toEqual([undefined, undefined]);
  });
});
