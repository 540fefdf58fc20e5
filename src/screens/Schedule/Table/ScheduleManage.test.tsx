import dayjs from 'dayjs';
import * as textInput from '~/components/controls/AppTextInput';
import { currentNavigator } from '~/navigation/navigate';
import {
  addProjectSchedule,
  changeConstructionPeriod,
  getScheduleDetail,
  submitMatters,
} from '~/services/Schedule/schedule';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor, within } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { pressBack, tap, tapTwice } from '~/test/tap';
import { dangerColor } from '~/theme/colors';

const today = dayjs().format('YYYY-MM-DD');
const nameOf = async (at: number) => (await screen.findAllByLabelText('事项名称'))[at];
const open = () => openAbove('ScheduleManage', { projectId: 'p1', projectName: '滨江花园三期' });
const LOSS = '离开页面后当前所填数据将丢失，确定返回吗?';

test('a saved table keeps the dates that others have entered meanwhile, and is loaded anew behind the chart', async () => {
  const sent = watchRequests();
  await open();
  await fireEventAsync.changeText(await nameOf(0), '场地平整及清表');
  await submitMatters({ id: 'matter1', projectId: 'p1', actualStartDate: today, actualFinishDate: '' });
  await tapTwice('保存');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ScheduleDetail'));
  expect(sent('projectSchedule/add')).toHaveLength(1);
  const [{ scheduleNodeList, projectId }] = sent('projectSchedule/add');
  expect(projectId).toBe('p1');
  expect(scheduleNodeList[0].mattersBOS[0]).toMatchObject({
    id: 'matter1',
    name: '场地平整及清表',
    actualStartDate: dayjs(today).valueOf(),
    actualFinishDate: null,
  });

  const loads = sent('projectSchedule/get').length;
  await act(async () => currentNavigator()?.goBack());
  await waitFor(() => expect(sent('projectSchedule/get').length).toBe(loads + 1));
  expect((await nameOf(0)).props.value).toBe('场地平整及清表');
  await pressBack();
  await waitFor(() => expect(routeNames()?.at(-1)).not.toBe('ScheduleManage'));
});

test('what others enter while a question about the save is open is kept', async () => {
  const sent = watchRequests();
  await open();
  await fireEventAsync.changeText(await nameOf(0), '清表');
  const plan = JSON.parse(JSON.stringify(await getScheduleDetail('p1')));
  plan.scheduleNodeList[0].mattersBOS[0].name = '平整';
  await addProjectSchedule(plan);
  await tap('保存');
  await screen.findByText(/刚被他人修改过/);
  await submitMatters({ id: 'matter2', projectId: 'p1', actualStartDate: today, actualFinishDate: '' });
  await tap('确定');
  await waitFor(() => expect(sent('projectSchedule/add')).toHaveLength(2));
  const [first, second] = sent('projectSchedule/add')[1].scheduleNodeList[0].mattersBOS;
  expect([first.name, second.actualStartDate]).toEqual(['清表', dayjs(today).valueOf()]);
});

test('leaving an edited table asks first, and a refused save loses nothing', async () => {
  watchRequests({ 'projectSchedule/add': new Error('服务繁忙') });
  await open();
  await fireEventAsync.changeText(await nameOf(1), '围挡');
  await tap('保存');
  await screen.findByText('服务繁忙');
  await pressBack();
  await screen.findByText(LOSS);
  await tap('取消');
  expect((await nameOf(1)).props.value).toBe('围挡');
});

test('a new node stands behind the one it was added to, and what was typed before is still there', async () => {
  const sent = watchRequests();
  await open();
  await fireEventAsync.changeText(await nameOf(0), '清表');
  await fireEventAsync.press(screen.getByLabelText('第1个节点操作'), { nativeEvent: { pageX: 20, pageY: 200 } });
  await tap('添加节点');
  const first = async (label: string) => (await screen.findAllByLabelText(label))[0];
  await fireEventAsync.changeText(await first('新节点名称'), '围护');
  await tap('确定');
  await screen.findByText('请选择节点时间');
  await tap('请输入起止时间');
  // The sheet's button comes before the one at the foot of the screen.
  const confirmDays = async () => fireEventAsync.press((await screen.findAllByText('确定'))[0]);
  await confirmDays();
  const items = screen.getAllByLabelText('事项名称').filter(({ props }) => !props.value);
  await fireEventAsync.changeText(items[0], '打桩');
  const days = screen.getAllByLabelText('事项起止时间').filter((cell) => within(cell).queryByText('请选择'));
  await fireEventAsync.press(days[0]);
  await confirmDays();
  await tap('确定');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ScheduleManage'));
  const names = screen.getAllByLabelText('节点名称').map(({ props }) => props.value);
  expect(names.slice(0, 2)).toEqual(['施工准备', '围护']);
  expect((await nameOf(0)).props.value).toBe('清表');
  expect(sent('projectSchedule/get')).toHaveLength(1);
});

test('a typed letter redraws no other row', async () => {
  await open();
  await nameOf(0);
  const drawn = jest.spyOn(textInput, 'AppTextInput');
  await fireEventAsync.changeText(await nameOf(0), '场');
  expect(drawn.mock.calls.map(([{ value }]) => value)).toEqual(['场']);
});

const extendByToday = async () => {
  await fireEventAsync.changeText(await screen.findByLabelText('延期事由'), '台风停工');
  await fireEventAsync.press(screen.getByLabelText('延期开始时间'));
  await screen.findByText('选择延期时间');
  await tap('确定');
  await screen.findByText(/合计1天/);
  await tap('确定');
};

test('the period is extended once, with its reason and days, and the plan is loaded anew', async () => {
  const answers: Record<string, unknown> = { 'projectScheduleDelay/add': new Error('服务繁忙') };
  const sent = watchRequests(answers);
  await open();
  await nameOf(0);
  await tap('变更工期');
  await tap('确定');
  expect(sent('projectScheduleDelay/add')).toEqual([]);
  await extendByToday();
  await screen.findByText('错误提示：服务繁忙');
  for (const leave of [screen.getAllByLabelText('关闭')[0], screen.getByText('取消')]) {
    await fireEventAsync.press(leave);
    await screen.findByText('填写的内容尚未提交，确定放弃吗？');
    await tap('取消');
    await waitFor(() => expect(screen.queryByText('填写的内容尚未提交，确定放弃吗？')).toBeNull());
  }
  delete answers['projectScheduleDelay/add'];
  const release = holdAnswers('projectScheduleDelay/add');
  const loads = sent('projectSchedule/get').length;
  await tapTwice('确定');
  await act(async () => release());
  await waitFor(() => expect(sent('projectSchedule/get').length).toBe(loads + 2));
  expect(sent('projectScheduleDelay/add').slice(1)).toEqual([
    {
      companyId: 'c1',
      projectId: 'p1',
      remark: '台风停工',
      defermentDay: 1,
      defermentStartDate: today,
      defermentFinishDate: today,
      delayFiles: [],
    },
  ]);
  await tap('变更记录');
  await screen.findByText('台风停工');
});

test('an extension that was stored although its answer was lost is not sent again', async () => {
  const answers: Record<string, unknown> = { 'projectScheduleDelay/add': new Error('网络异常') };
  const sent = watchRequests(answers);
  await open();
  await nameOf(0);
  await tap('变更工期');
  await extendByToday();
  await screen.findByText('错误提示：网络异常');
  delete answers['projectScheduleDelay/add'];
  await changeConstructionPeriod(sent('projectScheduleDelay/add')[0]);
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('错误提示：网络异常')).toBeNull());
  await nameOf(0);
  expect(sent('projectScheduleDelay/add')).toHaveLength(2);
});

test('what keeps a plan from being saved is marked until it is mended', async () => {
  const sent = watchRequests();
  await open();
  await fireEventAsync.changeText(await nameOf(1), ' ');
  await tap('保存');
  await screen.findByText('请完善第1个节点第2行缺失内容');
  const colours = async () => [
    (await nameOf(0)).props.placeholderTextColor,
    (await nameOf(1)).props.placeholderTextColor,
  ];
  expect(await colours()).toEqual(['#bcbcbc', dangerColor]);
  await fireEventAsync.changeText(await nameOf(1), '围挡');
  expect(await colours()).toEqual(['#bcbcbc', '#bcbcbc']);
  expect(sent('projectSchedule/add')).toEqual([]);
});
