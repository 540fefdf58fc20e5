import dayjs from 'dayjs';
import { FlatList } from 'react-native';
import { SwipedMonth } from '~/components/pickers/SwipedMonth';
import * as texts from '~/components/text/Text';
import { currentNavigator, navigate } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { approvals, decideApproval } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { showSystemDialogs } from '~/test/systemDialog';
import { tap, tapTwice } from '~/test/tap';
import { feedback } from '~/utils/feedback';

const back = () => act(async () => currentNavigator()?.goBack());
const scrolledTo = (y: number) => ({
  contentOffset: { x: 0, y },
  contentSize: { width: 400, height: 1600 },
  layoutMeasurement: { width: 400, height: 700 },
});
const today = dayjs().format('YYYY-MM-DD');

beforeEach(() => {
  showSystemDialogs();
});

test('hours of several workers change together, once, and leaving asks first', async () => {
  const sent = watchRequests();
  await openModule('WorkloadList');
  await tap('修改工时');
  await screen.findByText('请选择工人后再修改工时');
  await tap('知道了');
  const boxes = screen.getAllByRole('checkbox');
  await fireEventAsync.press(boxes[1]);
  await fireEventAsync.press(boxes[2]);
  await tap('修改工时');
  await screen.findByText('2人');
  await fireEventAsync.press(screen.getByLabelText('加班工时'));
  await tap('确定');
  expect(screen.getAllByText('未修改')).toHaveLength(2);
  expect(screen.queryByText('确认修改')).toBeNull();
  await fireEventAsync.press(screen.getByLabelText('加班工时'));
  await tap('0小时');
  await tap('确定');
  await screen.findByText('确认修改');
  expect(screen.queryByText('未修改')).toBeNull();
  await fireEventAsync.press(screen.getByLabelText('加班工时'));
  await tap('2小时');
  await tap('确定');
  await back();
  await screen.findByText('返回后将丢失修改内容，是否继续？');
  await tap('取消');
  const { team } = getRootStore();
  const { selectedTeam } = team;
  team.selectTeam({ teamId: 'team2', teamName: '木工班组' });
  await tapTwice('确认修改');
  await waitFor(() => expect(routeNames()).toEqual(['WorkloadList']));
  expect(sent('workload/edit')).toEqual([
    {
      teamId: 'team1',
      baseIds: ['b1', 'b2'],
      updateList: [{ date: today.replaceAll('-', ''), normalWorkload: '0', overtimeWorkload: '2' }],
    },
  ]);
  expect(sent('workload/list')).toMatchObject([{ teamId: 'team1' }, { teamId: 'team1' }]);
  await screen.findByText('已选择:0人');
  team.selectTeam(selectedTeam);
});

test('no day changes before the locks of its month are known, and a swipe keeps the changes', async () => {
  const release = holdAnswers('batchUpdate/calender');
  await openAbove('WorkloadBatchModify', { teamId: 'team1', workers: [{ baseId: 'b2' }], unit: '小时' });
  await screen.findByText('1人');
  expect(screen.queryByText('点击可进行修改')).toBeNull();
  release();
  expect(await screen.findAllByText('点击可进行修改')).toHaveLength(2);
  const locked = dayjs(daysAgo(12)).isSame(today, 'month') ? daysAgo(12) : undefined;
  if (locked) expect(screen.getByLabelText(`${locked}已锁定`).props.accessibilityState.disabled).toBe(true);

  await fireEventAsync.press(screen.getByLabelText('加班工时'));
  await tap('2小时');
  await tap('确定');
  await screen.findByText('2小时');
  const swipe = (step: 1 | -1) => act(async () => screen.UNSAFE_getByType(SwipedMonth).props.onSwipe(step));
  const releaseOther = holdAnswers('batchUpdate/calender');
  await swipe(-1);
  expect(screen.queryByText('点击可进行修改')).toBeNull();
  releaseOther();
  await swipe(1);
  await screen.findByText('2小时');
  await screen.findByText('确认修改');
});

test("one worker's hours are changed, looked at, and count once they are approved", async () => {
  const sent = watchRequests();
  await openModule('WorkloadList');
  await tap('张永军');
  await screen.findByText(/^本月共/);
  await fireEventAsync.press(screen.getByLabelText(today));
  await fireEventAsync.press(screen.getByLabelText('上班工时'));
  await tap('5小时');
  await tap('确定');
  await tap('提交修改');
  await screen.findByText('修改为');
  await write('备注', '下午请假');
  watchRequests({ 'workload/edit': new Error('网络不稳定') });
  await tap('提交审批');
  await screen.findAllByText('网络不稳定');
  expect(screen.getByLabelText('备注').props.value).toBe('下午请假');
  jest.restoreAllMocks();
  const again = watchRequests();
  await tap('提交审批');
  await waitFor(() => expect(routeNames()).toEqual(['WorkloadList', 'WorkloadDetail']));
  expect(again('workload/edit')).toMatchObject([
    { teamId: 'team1', baseIds: ['b4'], remark: '下午请假', updateList: [{ date: today, normalWorkload: '5' }] },
  ]);
  expect(screen.queryByText('提交修改')).toBeNull();
  // Nobody sends it twice: what waits to be approved is listed.
  await screen.findByText('修改记录');
  screen.getByText(dayjs().format('MM月DD日'));
  decideApproval(approvals.rows[0].processId, 1);
  await act(async () => navigate('WorkloadModifyRecord', { teamId: 'team1' }));
  await screen.findAllByText('5小时');
  expect(sent('workload/detail').length).toBeGreaterThan(0);
});

test('the hours are counted anew once their rule has changed', async () => {
  const sent = watchRequests();
  await openModule('WorkloadList');
  await screen.findByText('张永军');
  await fireEventAsync.press(screen.getByLabelText('更多'));
  await tap('记工规则');
  await tap('保存');
  await screen.findByText('保存成功');
  await waitFor(() => expect(sent('workload/list')).toHaveLength(2));
});

test("a reported day stays locked in a worker's own month, whatever is recorded of him", async () => {
  const day = daysAgo(12);
  watchRequests({ 'workload/detail': { list: [{ date: day, normalWorkload: 8 }] } });
  const worker = { baseId: 'b4', name: '张永军' };
  await openModule('WorkloadDetail', { teamId: 'team1', worker, unit: '小时', month: day.slice(0, 7) });
  await screen.findByText('本月共8小时');
  expect(screen.getByLabelText(`${day}已锁定`).props.accessibilityState.disabled).toBe(true);
});

test.each([
  ['小时', 7.5, '8小时'],
  ['工', 1.19, '1工'],
])('recorded hours between two steps of the wheel stay unless another is chosen: %s', async (unit, recorded, other) => {
  watchRequests({ 'workload/detail': { list: [{ date: today, normalWorkload: recorded }] } });
  await openModule('WorkloadDetail', { teamId: 'team1', worker: { baseId: 'b4', name: '张永军' }, unit });
  await screen.findByText(`本月共${recorded}${unit}`);
  const turn = async (choice?: string) => {
    await fireEventAsync.press(screen.getByLabelText('上班工时'));
    if (choice) await tap(choice);
    await tap('确定');
  };
  await turn();
  expect(screen.queryByText('提交修改')).toBeNull();
  await turn(other);
  await screen.findByText('提交修改');
});

test('a double tap on a cross takes out one person, not also the one who moves into that place', async () => {
  const workers = ['王伟', '李国庆', '张永军'].map((name) => ({ baseId: name, name }));
  await openAbove('WorkloadModifyWorkers', { workers, editable: true });
  const [first, second] = await screen.findAllByLabelText(/^移除/);
  await act(async () => {
    fireEvent.press(first);
    fireEvent.press(second);
  });
  expect(screen.queryByText('王伟')).toBeNull();
  screen.getByText('李国庆');
});

test('hours are changed in the month that was on screen', async () => {
  const before = dayjs().subtract(1, 'month');
  await openAbove('WorkloadBatchModify', { teamId: 'team1', month: before.format('YYYY-MM') });
  await screen.findByText(before.format('YYYY年M月'));
});

test('where every day has been reported there is no way on', async () => {
  watchRequests({ effectiveDate: { startDate: today, endDate: daysAgo(1) } });
  await openAbove('WorkloadReportRange', { teamId: 'team3' });
  await screen.findByText('暂无可上报的工时');
  expect(screen.queryByText('下一步')).toBeNull();
});

test('a rule is saved as it is shown, and stays filled in when that fails', async () => {
  const sent = watchRequests({ 'calcRule/update': new Error('网络不稳定') });
  await openAbove('WorkloadCalcRuleSetting', { teamId: 'team2' });
  await screen.findByText('当天下午22:00');
  await tap('最小工时');
  await tap('8.5小时');
  await tap('确定');
  await screen.findByText('最小工时不能大于标准工时');
  await tap('确定');
  await tap('开始时间');
  await tap('23时');
  await tap('确定');
  await screen.findByText('第二天下午22:00');
  await tap('保存');
  await screen.findByText('网络不稳定');
  await screen.findByText('当天下午23:00');
  expect(sent('calcRule/update')).toEqual([
    {
      id: 'rule-team2',
      isOpenLimit: 1,
      isOpenOvertime: 1,
      minHours: 4,
      workConvert: 8,
      overCalcRule: 1.5,
      overStartTime: '23:00',
      overEndTime: '22:00',
    },
  ]);
});

test('hours are reported once, after they have been seen, and then wait for their approval', async () => {
  const sent = watchRequests();
  await openAbove('WorkloadReportRange', { teamId: 'team3' });
  await screen.findByText(daysAgo(30));
  await write('备注', '本月工时');
  await tap('下一步');
  await screen.findByText('曹石头');
  // A message of an earlier test would be drawn as it goes.
  await waitFor(() => expect(feedback.toasts).toHaveLength(0));
  const drawn = jest.spyOn(texts.Text as never as { render: () => unknown }, 'render');
  const [list] = screen.UNSAFE_getAllByType(FlatList);
  await fireEventAsync.scroll(list, { nativeEvent: scrolledTo(60) });
  expect(drawn).not.toHaveBeenCalled();
  drawn.mockRestore();
  await tap('提交');
  await screen.findByText('提交后这些工时不可再修改，是否确认提交？');
  expect(sent('workload/commit/v1')).toEqual([]);
  await tapTwice('提交');
  await screen.findByText('提交成功');
  expect(getRootStore().homeStore.needRefresh).toBe(true);
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  expect(sent('workload/commit/v1')).toEqual([
    {
      teamId: 'team3',
      startDate: daysAgo(30).replaceAll('-', ''),
      endDate: daysAgo(1).replaceAll('-', ''),
      remark: '本月工时',
    },
  ]);
  await openAbove('WorkloadReportRange', { teamId: 'team3' });
  await screen.findByText('您已经提交了工时上报审批，请在审批结束后再进行发起');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
});
