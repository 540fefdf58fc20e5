/*
 * Drives the data centre tab through its screens and checks both what is shown and which requests
 * went out. The tests share openTab, which opens the main tabs and presses its way to a view.
 * Requests are counted, answered differently or held back by the helpers for requests, and the
 * assertions on absent texts come after a wait for something that proves the screen has got that
 * far.
 */
import { RefreshControl } from 'react-native';
import { largeCompany } from '~/preview/service/data/people';
import type { ProjectOption } from '~/services/Workbench/home';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { statusList } from './tables/DataCenterLaborList';

/**
 * Presses the data centre's tab and then each given title in turn, waiting for each to appear.
 * Where a title stands more than once the first one is pressed.
 */
const openTab = async (...taps: string[]) => {
  await openModule('MainTab');
  for (const title of ['数据中心', ...taps]) await fireEventAsync.press((await screen.findAllByText(title))[0]);
};

/** What a project's data is asked for, one entry a request. */
const overview = [
  'summary/v3',
  'home/count/v2',
  'budget/page/v6',
  'materialKanBan/v1',
  'procurementPageLimit/v1',
  'costTwoInOne/Limit/v1',
  'settlementKanBan/totalData',
  'settlementKanBan/pageLimit',
  'invoice/total/v1',
  'invoice/list/v4',
  'constructionDiaryV2/kanBan',
  'constructionDiaryV2/pageLimit',
  'data/center/report',
  'pointWorker/page/v1',
];

test('projects that failed to load can be asked for again, and are not none', async () => {
  // The object stays in use after it is handed over: deleting its entry below is what lets the
  // second attempt succeed.
  const answers: Record<string, unknown> = { getProjectByResCode: new Error('服务繁忙') };
  watchRequests(answers);
  await openTab();
  await screen.findByText('立即刷新');
  await tap('切换');
  await screen.findByText('加载失败，点击重试');
  delete answers.getProjectByResCode;
  await tap('加载失败，点击重试');
  await screen.findByText('材料业务流');
});

test("a project's data is asked for once, and a tab of one card asks for that card alone", async () => {
  const asked = watchRequests();
  // The counts stand in the order of the list of paths, so they can be compared with a list mapped
  // from it.
  const counts = () => overview.map((path) => asked(path).length);
  await openTab('项目数据');
  await screen.findByText('巡检时间');
  expect(counts()).toEqual(overview.map(() => 1));

  await fireEventAsync.press(screen.getByLabelText('待审核'));
  await screen.findByText('地下车库材料清运');
  expect(screen.queryByText('二号楼钢筋返工')).toBeNull();
  // Entry 0 is the request made on opening, entry 1 the one caused by the chosen status.
  expect(asked('pointWorker/page/v1')[1]).toEqual({ projectId: 'p1', status: 1, current: 1, size: 3 });
  // Choosing a status in one card must leave the other thirteen paths at one request.
  expect(counts()).toEqual(overview.map((path) => (path === 'pointWorker/page/v1' ? 2 : 1)));

  // Pulled down, each card asks for what is chosen in it.
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  // The refresh adds one request to each path: the labour card goes from 2 to 3, the others from 1
  // to 2.
  await waitFor(() => expect(counts()).toEqual(overview.map((path) => (path === 'pointWorker/page/v1' ? 3 : 2))));
  // The status chosen before the pull has to survive it.
  expect(asked('pointWorker/page/v1')[2]).toMatchObject({ status: 1 });
});

test('expenditure columns never stand over income, also while the new rows are on their way or fail to come', async () => {
  await openTab('项目数据');
  await screen.findByText('收入类型');
  await screen.findByText('废料处置');
  // The answer is held back so that the moment between the press and the new rows can be looked
  // at.
  const release = holdAnswers('costTwoInOne');
  await fireEventAsync.press(screen.getByLabelText('项目支出(万)'));
  // The income rows must be gone before the expenditure has come, since the two kinds have
  // different columns.
  expect(screen.queryByText('废料处置')).toBeNull();
  await act(async () => release());
  await screen.findByText('成本科目');

  // From here the request fails, which covers the way back to income without any rows to show.
  watchRequests({ costTwoInOne: new Error('没有成功') });
  await fireEventAsync.press(screen.getByLabelText('项目收入(万)'));
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('成本科目')).toBeNull();
  // With the mocks restored the failing answer is gone, so the retry can bring the rows.
  jest.restoreAllMocks();
  await tap('加载失败，点击重试');
  await screen.findByText('废料处置');
});

test('behind the expenditure lies the expenditure, not the income', async () => {
  const asked = watchRequests();
  await openTab('项目数据');
  await fireEventAsync.press(await screen.findByLabelText('项目支出(万)'));
  await screen.findByText('成本科目');
  // The third such link belongs to the card of income and expenditure, so this index depends on
  // the order of the cards.
  await fireEventAsync.press(screen.getAllByText('查看更多')[2]);
  await waitFor(() => expect(asked('cost/payment/report')).toHaveLength(1));
  expect(asked('cost/income/report')).toEqual([]);
});

test('a figure that one group leaves empty is taken from the group that has it', async () => {
  // One group has the figure, one has it as null and one is null altogether; the card has to get
  // past both gaps to 777.
  watchRequests({ 'summary/v3': { income: { totalIncome: 777 }, funds: { totalIncome: null }, owned: null } });
  await openTab('项目数据');
  await screen.findByText('777');
});

test('contracts with an exception come with the figures, and all of them lie behind the card', async () => {
  const asked = watchRequests();
  await openTab('项目数据');
  await fireEventAsync.press(await screen.findByLabelText('分包合同'));
  await fireEventAsync.press(screen.getByLabelText('有异常'));
  await screen.findByText('地下室防水工程分包合同');
  // The last request counts here, because others went out before the contract kind and the
  // exceptions were chosen.
  expect(asked('home/count/v2').at(-1)).toEqual({ projectId: 'p1', category: 2 });
  expect(asked('budget/page/v6').at(-1)).toEqual({ projectId: 'p1', category: 2, type: 2, inVoided: [-1] });
  await fireEventAsync.press(screen.getAllByText('查看更多')[0]);
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ExceptionContract'));
});

test('a card shows all rows that the service sends, and of contracts with an exception three', async () => {
  // Spreading the string gives four ids, and so four contracts from 甲合同 to 丁合同.
  const rows = [...'甲乙丙丁'].map((id) => ({ id, contractName: `${id}合同` }));
  watchRequests({ 'budget/page/v6': { records: rows }, 'home/count/v2': { abnormalList: rows } });
  await openTab('项目数据');
  await screen.findByText('丁合同');
  await fireEventAsync.press(screen.getByLabelText('有异常'));
  // The fourth row is cut off and the third is kept, which pins the limit at exactly three.
  expect(screen.queryByText('丁合同')).toBeNull();
  expect(screen.getByText('丙合同')).toBeTruthy();
});

test("the tab keeps the project chosen in it, until another company takes it away with the former one's", async () => {
  await openTab();
  await screen.findByText('材料业务流');
  await fireEventAsync.press(screen.getByText('切换'));
  // The search text is made of the pinyin initials of 城西实验, which are part of the project's name.
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入需要搜索项目'), 'cxsy');
  await tap('杭州城西实验小学迁建工程');
  const { mainStore } = getRootStore();
  const other = mainStore.projectList.find(({ id }) => id === 'p3') as ProjectOption;
  // The project is changed in the store, as another part of the app would do it, and the tab must
  // keep its own choice.
  await act(async () => mainStore.setProjectInfo(other));
  expect(screen.getByText('杭州城西实验小学迁建工程')).toBeTruthy();

  await act(async () => mainStore.switchCompany(largeCompany));
  await screen.findByText('请选择项目');
  expect(screen.queryByText('材料业务流')).toBeNull();
});

test('a count of the company opens what is counted, and a count of none opens nothing', async () => {
  await openTab('公司数据');
  await tap('逾期未签');
  // Still only the main tabs: pressing a count of none added no screen.
  expect(routeNames()).toEqual(['MainTab']);
  await tap('涉诉合同');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ContractDetail'));
});

test('without a right its view is missing', async () => {
  // The refusal is the text 'false', which JavaScript takes as truthy, so a plain truth check
  // would grant the right.
  watchRequests({ 'hasPermission?code=company_datacenter': { hasPermission: 'false' } });
  await openTab();
  await screen.findByText('项目数据');
  expect(screen.queryByText('公司数据')).toBeNull();
});

test('a list of day labour that opens with a status shows only that', async () => {
  const asked = watchRequests();
  // The first status is the one that the request below carries as 1.
  const [status] = statusList;
  await openAbove('DataCenterLaborList', { projectId: 'p1', status: { status } });
  await screen.findByText('地下车库材料清运');
  expect(screen.queryByText('二号楼钢筋返工')).toBeNull();
  // Comparing the whole list also proves that no request without the status went out first.
  expect(asked('pointWorker/page/v1')).toEqual([{ projectId: 'p1', status: 1, current: 1, size: 20 }]);
});
