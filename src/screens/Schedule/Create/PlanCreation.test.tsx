/*
 * Takes a first plan through the opened screens, from the entry to the finished table, with chosen
 * requests answered by the test. The walk needs its order: each refusal is provoked before the
 * input that lifts it, and the failed save comes before the one that works. Merging with a stored
 * schedule is tested on `firstPlan` directly, without screens. The last cases open the entry
 * without the right to it, or with that question failing.
 */
import dayjs from 'dayjs';
import { PlanRow } from '~/screens/Schedule/shared/planRows';
import type { ProjectSchedule } from '~/services/Schedule/schedule';
import { routeNames } from '~/test/flows';
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { firstPlan, PlanCreation } from './PlanCreation';

const today = dayjs().format('YYYY-MM-DD');
const school = { initParams: { projectId: 'p2', projectName: '城西实验小学' } };

/**
 * Rows share their labels, so the topmost one is taken.
 */
const first = async (label: string) => (await screen.findAllByLabelText(label))[0];
const name = async (label: string, text: string) => fireEventAsync.changeText(await first(label), text);
const press = async (label: string) => fireEventAsync.press(await first(label));
/**
 * Accepts the days that the dialog opens with, without choosing any; the walk expects both to be
 * today.
 */
const confirmDays = async (label: string) => {
  await press(label);
  await tap('确定');
};

test('a first plan is laid out, kept when it is refused, and gives way to its table', async () => {
  const answers: Record<string, unknown> = { 'projectSchedule/add': new Error('服务繁忙') };
  const sent = watchRequests(answers);
  await openModule('ScheduleEntry', {}, school);
  await tap('开始');

  await name('节点名称', '名'.repeat(50));
  await name('节点名称', '名'.repeat(51));
  await screen.findByText('节点名称最多支持50个字');
  // The text of 51 letters is turned down, which leaves the 50 from before.
  expect((await first('节点名称')).props.value).toHaveLength(50);
  await name('节点名称', '基础');
  await tap('下一步');
  // A name alone does not make a node: its days are still missing.
  await screen.findByText('至少输入一个节点');
  await confirmDays('节点起止时间');
  await screen.findAllByText(today);
  await tap('下一步');

  await screen.findByText('编辑节点事项');
  await tap('下一步');
  await screen.findByText('至少输入一个事项');
  await name('事项名称', '放线');
  await confirmDays('事项起止时间');

  // Back to the nodes and on again: what was entered is still there.
  await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('CreatNodeList'));
  await tap('下一步');
  await waitFor(async () => expect((await first('事项名称')).props.value).toBe('放线'));
  await tap('下一步');

  await tap('王建军');
  await tap(/^确[定认]/);
  await waitFor(() => expect(sent('projectSchedule/add')).toHaveLength(1));
  // The failed save leaves the picker open, so the same choice can be confirmed again.
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('Organization'));
  // `answers` is changed after it was handed over, so that the second attempt no longer meets the
  // error.
  delete answers['projectSchedule/add'];
  await tap(/^确[定认]/);
  await waitFor(() => expect(routeNames()).toEqual(['ScheduleManage']));
  // Entry 0 is the refused request, entry 1 the one that went through. Start and finish on the
  // same day count as a duration of 1, and the blank rows are not sent.
  expect(sent('projectSchedule/add')[1]).toEqual({
    projectId: 'p2',
    principal: [{ userId: 'u3', userName: '王建军' }],
    scheduleNodeList: [
      {
        name: '基础',
        startDate: today,
        finishDate: today,
        projectTime: 1,
        projectId: 'p2',
        companyId: 'c1',
        mattersBOS: [{ name: '放线', startDate: today, finishDate: today, projectTime: 1, projectId: 'p2' }],
      },
    ],
  });
  expect((await first('事项名称')).props.value).toBe('放线');
});

test('a first plan goes behind what a colleague has made meanwhile, and is not stored twice', () => {
  const creation = new PlanCreation({ projectId: 'p2' });
  const [node] = creation.nodeDataList;
  node.rename('基础');
  node.setDays(today, today);
  node.setData([new PlanRow({ name: '放线', startDate: today, finishDate: today })]);
  const people = [{ userId: 'u1' }];
  const save = (current: ProjectSchedule) => firstPlan(creation, 'c1', people, current);
  const { plan } = save({ hasSchedule: 0 });
  // The stored schedule holds this very plan already, so neither a plan nor a question comes back.
  expect(save({ ...plan, hasSchedule: 1 })).toEqual({});
  const theirs = { name: '桩基', mattersBOS: [{ id: 'm1' }] };
  // What is stored stays in front, the new people and nodes go behind it, and a question comes
  // along.
  const both = save({ hasSchedule: 1, principal: [{ userId: 'u2' }], scheduleNodeList: [theirs] });
  expect(both.question).toBeDefined();
  expect(both.plan).toMatchObject({
    principal: [{ userId: 'u2' }, { userId: 'u1' }],
    scheduleNodeList: [theirs, { name: '基础' }],
  });
});

test.each([
  ['has a right in this project only when the service says so', { hasPermission: false }, '暂无项目进度计划'],
  ['is told that the question failed', new Error('服务繁忙'), '服务繁忙'],
])('who opens the schedule %s', async (_, answer, text) => {
  watchRequests({ 'resource/hasPermission': answer });
  await openModule('ScheduleEntry');
  await screen.findByText(text);
  // Neither answer may lead on from the entry screen.
  expect(routeNames()).toEqual(['ScheduleEntry']);
});
