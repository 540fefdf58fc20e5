import { currentNavigator } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { checkItems } from '~/preview/service/data/safetyChecks';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { buildProblem, buildQualified, earlierRectifier } from './submissions';
import { stepsOf, titleOf, todayRows } from './todayRules';

const task = { id: 't1', type: 0, name: '脚手架', remark: '说明' };

test('what is due comes before what was reported, and an empty list has no heading', () => {
  expect(todayRows({ todoList: [task], otherList: [task, task] }).map(({ key }) => key)).toEqual([
    '待处理 1 项',
    '其他问题',
    '其他问题',
  ]);
  expect(todayRows({ todoList: null, otherList: [task] })).toEqual([{ key: '其他问题', task }]);
  expect(titleOf(task)).toBe('脚手架');
  expect(titleOf({ ...task, type: 3 })).toBe('说明');
});

test.each([
  [0, ['不合格', '合格'], 'SafetyCheckUnQualified'],
  [1, ['查看'], 'SafetyCheckDetail'],
  [2, ['复检'], 'SafetyCheckWaitRectify'],
  [3, ['复检'], 'SafetyCheckAgain'],
  [4, ['查看'], 'SafetyCheckDetail'],
  [null, ['查看'], 'SafetyCheckDetail'],
])('a check of status %s offers %j', (status, titles, route) => {
  const steps = stepsOf(status);
  expect(steps.map(({ title }) => title)).toEqual(titles);
  expect(steps[0].route).toBe(route);
});

test('a body holds what was filled in, and of people and pictures only what names them', () => {
  expect(JSON.parse(JSON.stringify(buildQualified({ ...task, status: 0 }, { remark: '', urls: [] })))).toEqual({
    recordItemId: 't1',
    type: 0,
    itemState: 0,
  });
  const rectifier = { rectifyUserId: 'u3', rectifyUserName: '王建军', rectifyPhone: '138' };
  const start = earlierRectifier({ ...task, ...rectifier, rectifyTime: '2026-05-01 08:00:00' });
  expect(buildProblem({ ...start, remark: '漏', urls: [{ name: 'a', url: 'a.png' }, 'b.png'] })).toEqual({
    ...rectifier,
    remark: '漏',
    urls: ['a.png', 'b.png'],
    rectifyTime: '2026-05-01',
  });
});

test('a failed check is handed over once, in the project of its list, and leads back to it', async () => {
  const sent = watchRequests();
  await openAbove('SafetyCheckList', { projectId: 'p2' });
  getRootStore().homeStore.setRefresh(false);
  await tap('不合格');
  await tap('发起整改');
  await screen.findByText('请完善信息');
  await write('检查说明', '通道堆放模板');
  await fireEventAsync.press(screen.getByLabelText('添加图片'));
  await tap('从相册选择');
  await tap('整改时间');
  await tap('确定');
  await tap('整改人');
  await tap('王建军');
  await screen.findByText('王建军');
  await tapTwice('发起整改');
  await screen.findByText('提交成功');
  expect(routeNames()).toEqual(['UpdatePage', 'SafetyCheckList']);
  expect(sent('addUnQualified')).toMatchObject([
    { projectId: 'p2', type: 0, itemState: 0, remark: '通道堆放模板', rectifyTime: daysAgo(0), rectifyUserId: 'u3' },
  ]);
  expect(sent('checkItem/todoList')).toEqual([{ projectId: 'p2' }, { projectId: 'p2' }]);
  await screen.findByText('待整改');
  expect(getRootStore().homeStore.needRefresh).toBe(true);
});

test('a check that has passed is not offered again while the list cannot be read anew', async () => {
  const answers: Record<string, unknown> = {
    'checkItem/todoList': { todoList: [{ ...task, status: 0 }] },
    addQualified: {},
  };
  const sent = watchRequests(answers);
  await openAbove('SafetyCheckList');
  await tap('合格');
  await screen.findByText('检查合格');
  answers['checkItem/todoList'] = new Error('没有网络');
  await tap('检查合格');
  await waitFor(() => expect(sent('checkItem/todoList')).toHaveLength(2));
  await fireEventAsync.press(await screen.findByText('不合格'));
  expect(routeNames()).toEqual(['UpdatePage', 'SafetyCheckList']);
  expect(sent('addQualified')).toHaveLength(1);
});

test('who was never urged can be, and what he puts right passes past the re-check', async () => {
  const sent = watchRequests();
  const [scaffold] = checkItems.filter({ templateId: 't-scaffold' });
  await openAbove('SafetyCheckList');
  await fireEventAsync.press((await screen.findAllByText('复检'))[0]);
  await tap('催一下');
  await screen.findByText('催一下 王建军');
  expect(screen.queryByText('已催过')).toBeNull();
  await tap('催促处理');
  await screen.findByText('催促成功');
  await tap('催一下');
  await screen.findByText('已催过');
  await tap('取消');
  expect(sent('urgeRecheck')).toMatchObject([
    { id: scaffold.checks[1].id, projectId: 'p1', name: '外脚手架', rectifyUserId: 'u3', whetherUrge: 1 },
  ]);
  await tap('复检合格');
  await tap('检查合格');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'SafetyCheckList']));
  expect(sent('addQualified')).toMatchObject([{ recordItemId: scaffold.id, itemState: 2, projectId: 'p1' }]);
});

test('nobody is called without a number, and the sheet stays', async () => {
  const sent = watchRequests({ listByItemId: { id: 'r1', rectifyUserName: '王建军', rectifyVOS: [{ status: 2 }] } });
  await openAbove('SafetyCheckWaitRectify', { topInfo: { ...task, status: 2 } });
  await screen.findByText('检查不合格');
  await tap('催一下');
  await tap('打电话');
  await screen.findByText('没有预留号码,请找相关负责人');
  expect(screen.getByText('催促处理')).toBeTruthy();
  expect(sent('urgeRecheck')).toEqual([]);
});

test('an item leads to its checks, and each of them to its history', async () => {
  await openAbove('AllTasks');
  await tap('塔式起重机');
  await tap('第1次检查');
  await screen.findByText('已更换并调试合格');
  await tap('检查项说明');
  await screen.findByText('限位、钢丝绳、附着装置检查。');
});

test('a photo from the camera is not dropped unasked', async () => {
  const photo = [{ url: 'https://f/1.jpg' }];
  for (const [route, syncData] of [
    ['OtherQuestion', { urls: photo }],
    ['InspectionCreate', { photos: photo }],
    ['RectifyProjectCreate', { photos: photo }],
  ] as const) {
    await openAbove(route, { syncData });
    await screen.findByText(/^(问题|任务)描述$/);
    await act(async () => currentNavigator()?.goBack());
    await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
    await tap('取消');
    await screen.unmountAsync();
  }
});
