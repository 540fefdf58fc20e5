import { currentNavigator, navigate } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { dayTitle } from './InspectionDayHeader';
import { buildInspection, filterGroups } from './inspectionRules';

const [ADD, PAGE, TITLES, USERS, PROCESS] = [
  'inspection/add',
  'inspection/page',
  'status/title',
  'user/list',
  'process',
];

const current = { projectId: 'p1', projectName: '滨江花园三期' };
const found = { problemDesc: '漏水', photos: undefined, rectifierInfo: undefined, position: '3层' };
const given = { projectId: 'p9', rectifierId: 'u9', rectifierName: '旧人', type: 3, position: '旧部位', noteId: 'n1' };

test.each([
  [
    'a good result leaves out what is hidden',
    { ...found, result: 1 },
    { ...current, rectifierSelected: 0, noteId: 'n1' },
  ],
  [
    'nobody chosen, though asked',
    { ...found, result: 0, type: 0, project: { id: 'p2', title: '小学' } },
    {
      projectId: 'p2',
      projectName: '小学',
      position: '3层',
      type: 0,
      rectifierSelected: 2,
      inspectors: [],
      noteId: 'n1',
    },
  ],
  [
    'somebody chosen',
    { ...found, result: 0, rectifierInfo: { userId: 'u3', userName: '王建军' }, project: { id: 'p2', title: '小学' } },
    {
      projectId: 'p2',
      projectName: '小学',
      position: '3层',
      rectifierSelected: 1,
      rectifierId: 'u3',
      rectifierName: '王建军',
      inspectors: [],
      noteId: 'n1',
    },
  ],
])('%s', (_, values, body) => {
  expect(JSON.parse(JSON.stringify(buildInspection(given, values, current)))).toEqual({
    problemDesc: '漏水',
    photos: [],
    result: values.result,
    ...body,
  });
});

test('each tab has its own filters, and people once they are known', () => {
  const keysOf = (tab: number, users?: { userId: string }[]) => filterGroups(tab, users).map(({ key }) => key);
  expect(keysOf(0)).toEqual(['mineType', 'timeType']);
  expect([0, 1, 2, 3].map((tab) => keysOf(tab, [{ userId: 'u1' }])[2])).toEqual([
    'requiredProcessors',
    'processors',
    'inspectors',
    'inspectors',
  ]);
  expect([dayTitle(daysAgo(0)), dayTitle(daysAgo(1)), dayTitle('2024-05-03')]).toEqual(['今天', '昨天', '05月03日']);
});

test('a patrol is sent once, also when its success is closed and it is submitted again', async () => {
  const answers: Record<string, unknown> = { [ADD]: new Error('没有网络') };
  const sent = watchRequests(answers);
  const onRefresh = jest.fn();
  await openAbove('InspectionCreate', { onRefresh });
  await tap('提交');
  await screen.findByText('请描述问题,图片或者文字描述。');
  await write('任务描述', '塔吊正常');
  await tap('提交');
  await screen.findAllByText('没有网络');
  delete answers[ADD];
  await tapTwice('提交');
  await screen.findByText('提交成功');
  await fireEventAsync(screen.getByText('提交成功'), 'requestClose');
  await waitFor(() => expect(screen.queryByText('提交成功')).toBeNull());
  await tap('提交');
  await screen.findByText('提交成功');
  expect(sent(ADD)).toHaveLength(2);
  expect(sent(ADD)[1]).toEqual({ problemDesc: '塔吊正常', photos: [], result: 1, rectifierSelected: 0, ...current });
  expect(onRefresh).toHaveBeenCalledTimes(1);
  await tap('继续巡检');
  await waitFor(() => expect(screen.queryByDisplayValue('塔吊正常')).toBeNull());
  expect(routeNames()).toEqual(['UpdatePage', 'InspectionCreate']);
});

test('a problem names who puts it right, and a late default leaves a choice alone', async () => {
  const sent = watchRequests();
  const release = holdAnswers('getCurrent');
  await openAbove('InspectionCreate', { isSelectProject: true });
  await write('任务描述', '栏杆松动');
  await tap('不合格');
  await tap('提交');
  await screen.findAllByText('请选择项目');
  await tap('关联项目');
  await tap('滨江花园三期');
  await tap('巡视人');
  await tap('王建军');
  await tap(/^确[定认]/);
  await screen.findByText('王建军');
  release();
  await tap('施工部位');
  await fireEventAsync.changeText(await screen.findByPlaceholderText(/部位/), '5号楼');
  await tap(/^确[定认]|^5号楼$/);
  await tap('整改截止日期');
  await tap('确定');
  await tap('整改人');
  await tap('周大海');
  await screen.findByText('周大海');
  await tap('提交');
  await screen.findByText('提交成功');
  expect(sent(ADD)).toMatchObject([
    {
      result: 0,
      projectId: 'p1',
      rectifierSelected: 1,
      rectifierId: 'u5',
      expiryDate: daysAgo(0),
      type: 0,
      inspectors: [{ userId: 'u3' }],
    },
  ]);
});

test('a tab asks when it is first shown and when its own filter changes, and keeps that filter', async () => {
  const sent = watchRequests();
  await openAbove('InspectionRecord');
  await screen.findByText('地下车库坡道照明损坏，夜间通行有风险');
  await tap('已整改');
  await screen.findByText('材料堆场排水沟堵塞');
  await tap('待整改');
  await tap('已整改');
  expect(sent(PAGE).map(({ status }) => status)).toEqual([0, 1]);
  expect(sent(USERS).map(({ status }) => status)).toEqual([0, 1]);

  await tap('筛选');
  await tap('我检查的');
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('材料堆场排水沟堵塞')).toBeNull());
  expect(sent(PAGE).at(-1)).toMatchObject({ status: 1, mineType: 1, projectId: 'p1' });
  expect(sent(PAGE)).toHaveLength(3);
  expect(sent(TITLES)).toHaveLength(1);
});

test('a filter by the people of one project is gone in the next', async () => {
  const sent = watchRequests();
  await openAbove('InspectionRecord', { projectId: 'p1' });
  await tap('筛选');
  await tap('我检查的');
  await tap('确定');
  await waitFor(() => expect(sent(PAGE).at(-1)).toMatchObject({ projectId: 'p1', mineType: 1 }));
  await act(async () => navigate('InspectionRecord', { projectId: 'p2' }));
  await waitFor(() => expect(sent(PAGE).at(-1)).toMatchObject({ projectId: 'p2' }));
  expect(sent(PAGE).at(-1)).not.toHaveProperty('mineType');
  expect(sent(USERS).at(-1)).toMatchObject({ projectId: 'p2' });
});

test('a patrol that is put right shows in the tab that it moves to, though that was read before', async () => {
  const sent = watchRequests({ [PROCESS]: {} });
  await openAbove('InspectionRecord');
  await tap('已整改');
  await screen.findByText('材料堆场排水沟堵塞');
  await tap('待整改');
  await tap('地下车库坡道照明损坏，夜间通行有风险');
  await tap('完成整改');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请简单描述整改情况...'), '已换灯');
  await tap('保存');
  await waitFor(() => expect(sent(PAGE)).toHaveLength(3));
  await act(async () => currentNavigator()?.goBack());
  await tap('已整改');
  await waitFor(() => expect(sent(PAGE).map(({ status }) => status)).toEqual([0, 1, 0, 1]));
});

test('measures that could not be sent stay for the next try, and the list behind hears of them', async () => {
  const answers: Record<string, unknown> = { [PROCESS]: new Error('没有网络') };
  const sent = watchRequests(answers);
  const onRefresh = jest.fn();
  await openAbove('InspectionDetail', { id: 'inspection-1', onRefresh });
  await tap('完成整改');
  await tap('保存');
  await screen.findAllByText('请简单描述整改情况...');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请简单描述整改情况...'), '已换灯');
  await tap('保存');
  await screen.findAllByText('没有网络');
  expect(screen.getByDisplayValue('已换灯')).toBeTruthy();
  await tap('取消');
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
  await tap('取消');
  await tap('完成整改');
  delete answers[PROCESS];
  await tap('保存');
  await screen.findByText('整改措施：');
  expect(sent(PROCESS).at(-1)).toEqual({ id: 'inspection-1', processCaption: '已换灯', processPhotos: [] });
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
