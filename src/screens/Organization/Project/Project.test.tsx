import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { currentNavigator, navigate, push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { phone } from '~/preview/host';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor, within } from '~/test/openModule';
import { uriPrefix } from '~/utils/links';
import type { ProjectPickerParams } from './routes';
import { withProject } from './useProjectPick';

const press = async (text: string) => fireEventAsync.press(await screen.findByText(text));
const links = () => phone.asked.filter(({ method }) => method === 'performActionWithUrl').map(({ args }) => args[0]);
const current = () => currentNavigator()?.getCurrentRoute();
const goBack = () => act(async () => currentNavigator()?.goBack());

describe('the list of projects', () => {
  test('shows each stage on a page of its own, and a card opens its project', async () => {
    await openModule('ProjectStageTabs');
    const [building] = await screen.findAllByRole('button', { name: /滨江花园三期/ });
    expect(within(building).getByText('剩484天')).toBeTruthy();
    const { width } = StyleSheet.flatten(within(building).getByTestId('progress').props.style);
    expect(width).toBe(93);
    // On the page of all projects and on that of its stage.
    await waitFor(() => expect(screen.getAllByText('云栖数据中心', { includeHiddenElements: true })).toHaveLength(2));
    await fireEventAsync.press(building);
    expect(await screen.findByText('杭州滨江花园三期住宅及地下车库工程')).toBeTruthy();
  });

  test('a page that could not be loaded says so, whatever became of the others', async () => {
    const send = globalThis.fetch;
    const service = jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation((url, init) =>
        String(init?.body).includes('"stage":null') ? Promise.reject(new Error('offline')) : send(url, init),
      );
    await openModule('ProjectStageTabs');
    const again = await screen.findByText('立即刷新');
    service.mockRestore();
    await fireEventAsync.press(again);
    expect((await screen.findAllByText('云栖数据中心')).length).toBeGreaterThan(0);
  });
});

describe('a project', () => {
  test('shows the current one without a parameter, with its licence', async () => {
    await openModule('ProjectDetail');
    expect(await screen.findByText('186,540,000元')).toBeTruthy();
    expect(screen.getByText('浙江明正工程监理咨询有限公司')).toBeTruthy();
    expect(screen.queryByText('班组总览')).toBeNull();
    await press('(查看图片)');
    expect(getRootStore().previewStore.images).toEqual([{ url: expect.stringContaining('files.vorrim.example') }]);
  });

  test('keeps its own profile when another one was opened above it', async () => {
    await openModule('ProjectDetail', { projectId: 'p1' });
    await act(async () => push('ProjectDetail', { projectId: 'p4' }));
    expect(await screen.findByText('云栖数据中心二号楼机电安装工程')).toBeTruthy();
    await goBack();
    expect(screen.getByText('杭州滨江花园三期住宅及地下车库工程')).toBeTruthy();
  });

  test('leads the company to its people and cameras', async () => {
    await openModule('UpdatePage');
    getRootStore().setIdentity('COMPANY');
    await act(async () => push('ProjectDetail', { projectId: 'p2' }));
    await press('视频监控');
    expect(links()).toEqual([`${uriPrefix}workbench/camera?projectId=p2`]);
    await press('管理人员考勤');
    expect(current()).toMatchObject({ name: 'ManagersAttendance', params: { projectId: 'p2' } });
  });
});

const Form = ({ route: { params } }: ScreenProps<'PeopleManage'>) => (
  <Text>{`单据 ${params.projectName} ${params.projectId}`}</Text>
);
const routes = { Form: { screen: Form }, Inquiry: { screen: Form } };

describe.each(['SelectProject', 'EntranceProjectPicker'] as const)('%s', (picker) => {
  async function openPicker(params: ProjectPickerParams & { showAll?: boolean; isUser?: boolean }) {
    await openModule('Form' as RouteName, {}, { routes });
    await act(async () => navigate(picker, { resId: 'safety', ...params }));
    await screen.findByText('滨江花园三期');
  }

  test('answers once, and only the picker closes', async () => {
    const onChange = jest.fn();
    await openPicker({ onChange });
    const row = screen.getByText('城西实验小学');
    await fireEventAsync.press(row);
    await fireEventAsync.press(row);
    expect(onChange.mock.calls).toEqual([[{ title: '城西实验小学', id: 'p2' }]]);
    expect(current()?.name).toBe('Form');
  });

  test('goes on to a route, and answers taps again afterwards', async () => {
    await openPicker({ routeName: 'Inquiry' });
    await press('城西实验小学');
    expect(await screen.findByText('单据 城西实验小学 p2')).toBeTruthy();
    await goBack();
    await press('滨江花园三期');
    expect(await screen.findByText('单据 滨江花园三期 p1')).toBeTruthy();
  });

  test('finds projects by their name', async () => {
    await openPicker({});
    const field = screen.getByPlaceholderText('搜索');
    await fireEventAsync.changeText(field, '小学');
    expect(screen.queryByText('滨江花园三期')).toBeNull();
    await fireEventAsync.changeText(field, '大学');
    expect(screen.getByText('暂无搜索内容')).toBeTruthy();
    await press('取消');
    expect(screen.getByText('滨江花园三期')).toBeTruthy();
  });
});

test('all projects can be an answer, and only those of the person be offered', async () => {
  const onChange = jest.fn();
  await openModule('SelectProject', { showAll: true, isUser: true, onChange });
  await screen.findByText('滨江花园三期');
  expect(screen.queryByText('云栖数据中心')).toBeNull();
  await press('所有项目');
  expect(onChange).toHaveBeenCalledWith({ title: '全部项目', id: '' });
});

test('a failed load leaves the way back', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  await openModule('SelectProject');
  await screen.findByText('立即刷新');
  await fireEventAsync.press(screen.getByLabelText('返回'));
  expect(phone.asked.map(({ method }) => method)).toEqual(['exit']);
});

describe('the link of a function', () => {
  test('opens in the module, which then works in the picked project', async () => {
    await openModule('EntranceProjectPicker', { resId: 'safety', routeUrl: `${uriPrefix}update/index?from=home` });
    await press('城西实验小学');
    await waitFor(() => expect(current()?.name).toBe('UpdatePage'));
    expect(current()?.params).toEqual({ projectId: 'p2', projectName: '城西实验小学', from: 'home' });
    expect(getRootStore()).toMatchObject({ projectId: 'p2', projectName: '城西实验小学', identity: 'PROJECT' });
  });

  test.each(['inspection/detail', 'nowhere'])('goes to the host: %s', async (path) => {
    await openModule('EntranceProjectPicker', { resId: 'safety', routeUrl: uriPrefix + path });
    await press('城西实验小学');
    await press('城西实验小学');
    expect(links()).toEqual([`${uriPrefix}${path}?projectId=p2&projectName=城西实验小学`]);
  });

  test.each([
    ['a/b', 'a/b?projectId=p1&projectName=滨江'],
    ['a/b?', 'a/b?projectId=p1&projectName=滨江'],
    ['a/b?x=1&y=?', 'a/b?projectId=p1&projectName=滨江&x=1&y=?'],
  ])('%s gets the project', (link, expected) => {
    expect(withProject(link, { id: 'p1', title: '滨江' })).toBe(expected);
  });

  test('carries any name', async () => {
    const title = '滨江#3 100% A&B=?+';
    await openModule('Form' as RouteName, {}, { routes });
    await act(async () => {
      getRootStore().redirect(withProject(`${uriPrefix}update/index`, { id: 'p1', title }));
    });
    expect(current()?.params).toEqual({ projectId: 'p1', projectName: title });
  });
});
