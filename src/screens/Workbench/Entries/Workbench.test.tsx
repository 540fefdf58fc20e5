import { getCompanyInfo, setCompanyInfo, setProjectInfo } from '~/native/NativeBridge';
import { findRoute } from '~/navigation/lookup';
import { currentNavigator } from '~/navigation/navigate';
import { modalRoutes } from '~/navigation/navigator/modalRoutes';
import { routeTable } from '~/navigation/navigator/routeTable';
import { company } from '~/preview/service/data/company';
import { entries } from '~/preview/service/data/entries';
import { largeCompany } from '~/preview/service/data/people';
import { projects } from '~/preview/service/data/projects';
import { getRootStore } from '~/stores/RootStore';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { parseLink, uriPrefix } from '~/utils/links';

afterEach(() => {
  jest.restoreAllMocks();
  // The host remembers a switch.
  setCompanyInfo(company);
  setProjectInfo(projects[0]);
});

const entry = (name: string, more?: object) => ({
  resId: name,
  name,
  scheme: `${uriPrefix}document/received`,
  ...more,
});
const common = (...quickEntrances: object[]) => ({ commonUsed: { quickEntrances } });

test('every sample entry leads to a screen of the module', () => {
  expect(entries.filter(([, link]) => !findRoute({ ...routeTable, ...modalRoutes }, parseLink(link).path))).toEqual([]);
});

test('every tab follows a switch of company, and nothing of the former stays though the loads fail', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openModule('MainTab');
  await screen.findByText('待整改');
  await tap('工作台');
  await screen.findByText('费用报销');
  await screen.findByText(projects[0].fullName);
  await tap(company.name);
  await screen.findByText(largeCompany.name);
  answers['/'] = new Error('服务不可用');
  await tap(largeCompany.name);

  await screen.findAllByText('加载失败，点击重试');
  for (const former of ['费用报销', '收文', projects[0].fullName]) expect(screen.queryByText(former)).toBeNull();
  expect(getRootStore().companyId).toBe('c2');
  expect(await getRootStore().getProjectId()).toBeFalsy();
  expect(await getCompanyInfo()).toMatchObject({ id: 'c2' });
  await tap('待办');
  expect(screen.queryByText('待整改')).toBeNull();

  delete answers['/'];
  await tap('加载失败，点击重试');
  await screen.findByText('暂无待办');
  await tap(largeCompany.name);
  await tap(company.name);
  await screen.findByText('待整改');
  await waitFor(() => expect(getRootStore().projectId).toBe('p1'));
});

test("the former company's rights go with it, and one retry brings the new one's rights and projects", async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openModule('MainTab');
  const { mainStore, permissionStore, homeStore } = getRootStore();
  await tap('我的');
  await waitFor(() => expect(homeStore.authInfo.orgName).toBeTruthy());
  await tap('工作台');
  await screen.findByText(projects[0].fullName);
  expect(permissionStore.checkPermission('GoodsManagement')).toBe(true);

  answers['/'] = new Error('服务不可用');
  await act(async () => mainStore.switchCompany(largeCompany));
  await screen.findAllByText('加载失败，点击重试');
  expect(['数据中心', '通讯录'].filter((tab) => screen.queryByLabelText(tab))).toEqual([]);
  expect(permissionStore.checkPermission('GoodsManagement')).toBe(false);
  expect(homeStore.authInfo).toEqual({});

  delete answers['/'];
  jest.spyOn(mainStore, 'fetchProjectPositionList');
  await tap('加载失败，点击重试');
  await screen.findByLabelText('通讯录');
  expect(permissionStore.checkPermission('GoodsManagement')).toBe(true);
  expect(mainStore.fetchProjectPositionList).toHaveBeenCalled();
});

test('a tab that the new company does not grant gives way to the first one', async () => {
  await openModule('MainTab');
  await tap('通讯录');
  await waitFor(() => expect(currentNavigator()?.getCurrentRoute()?.name).toBe('AddressBook'));
  watchRequests({ hasPermission: { hasPermission: false } });
  await act(async () => getRootStore().mainStore.switchCompany(largeCompany));
  await waitFor(() => expect(currentNavigator()?.getCurrentRoute()?.name).toBe('HomeTodo'));
});

test("rights that the former company grants late don't count in the new one", async () => {
  await openModule('UpdatePage');
  const { mainStore, permissionStore, dataStore } = getRootStore();
  const served = globalThis.fetch;
  const release = holdAnswers('/auth/app/resource/');
  const late = Promise.all([
    permissionStore.fetchPermissionTree(),
    permissionStore.fetchAddressBookHasPermission({ code: 'company_addressbook' }),
    dataStore.fetchHasPermission(),
  ]);
  globalThis.fetch = served;
  jest.spyOn(mainStore, 'loadRights').mockImplementation(() => {});
  await act(async () => {
    mainStore.switchCompany(largeCompany);
    release();
    await late;
  });
  expect([permissionStore.permissionList, permissionStore.addressBookPermissionData, dataStore.permissionData]).toEqual(
    [{}, {}, {}],
  );
});

test('choosing the project that is current already loads its functions anew', async () => {
  await openModule('MainTab');
  await tap('工作台');
  await screen.findByText('费用报销');
  const sent = watchRequests();
  await tap('切换');
  await tap(projects[0].fullName);
  await waitFor(() => expect(sent('home/company?projectId=p1')).toHaveLength(1));
});

test('functions that were arranged are left only after a question', async () => {
  await openAbove('CommonEdit', { type: 'project' });
  await tap('添加常用');
  await fireEventAsync.press((await screen.findAllByLabelText(/^移除/))[0]);
  await act(async () => currentNavigator()?.goBack());
  await tap('取消');
  expect(routeNames()).toEqual(['UpdatePage', 'CommonEdit']);
  await tap('完成');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
});

test('both tabs add to one selection, up to the limit, and the whole of it is saved in order', async () => {
  const chosen = Array.from({ length: 10 }, (_, i) => entry(`常用${i}`));
  const sent = watchRequests({
    'home/company': common(...chosen),
    'approval/auth/tree': [{ name: '审批', children: [entry('请假', { close: 'true' })] }],
    'entrance/list': [{ label: '行政', list: [entry('收文'), chosen[0]] }],
  });
  await openModule('WorkbenchAllFeature');
  await tap('请假');
  await screen.findByText('无权限,请联系管理员');
  await tap('管理');
  await tap('请假');
  await tap('公司功能');
  await tap('收文');
  await screen.findByText('最多添加11个常用功能');
  await tap('常用0');
  await tap('收文');
  await tap('保存');
  await screen.findByText('常用编辑完成');
  expect(sent('entrance/edit/v2')).toEqual([{ list: [...chosen.slice(1).map(({ resId }) => resId), '请假', '收文'] }]);
});

test('the editor waits for the saved entries, and keeps to the limit of its link', async () => {
  const answers: Record<string, unknown> = {
    'home/company': new Error('服务不可用'),
    'entrance/list': [{ label: '行政', list: [entry('收文'), entry('发文')] }],
  };
  const sent = watchRequests(answers);
  await openModule('CommonEdit', { type: 'project', maxNum: '2' });
  await screen.findByText('收文');
  expect(screen.queryByText('添加常用')).toBeNull();
  answers['home/company'] = common(entry('盘点'), { resId: 'more', isMore: true });
  await tap('加载失败，点击重试');
  await tap('添加常用');
  await tap('收文');
  await tap('发文');
  await screen.findByText('最多添加2个常用应用');
  await tap('完成');
  await screen.findByText('常用编辑完成');
  expect(sent('entrance/edit/v2')).toEqual([{ projectId: 'p1', list: ['盘点', '收文'] }]);
});

test('the footprint has a heading a day, and a line only between rows of one day', async () => {
  const records = ['03 09:00', '02 18:00', '02 08:00', '01 08:00'].map((time) => ({
    id: time,
    gmtCreate: `2025-05-${time}`,
  }));
  watchRequests({ 'operation/page': { records, total: 4 } });
  await openModule('WorkFootprint', { projectId: 'p2' });
  expect(await screen.findAllByText(/^2025-05-/)).toHaveLength(3);
  expect(screen.getAllByTestId('footprint-line')).toHaveLength(1);
});
