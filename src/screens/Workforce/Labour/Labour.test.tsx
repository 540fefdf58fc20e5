import dayjs from 'dayjs';
import { approvals } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import * as monthDays from './monthDays';

const month = dayjs().format('YYYY-MM');

describe('records', () => {
  test('of a month are narrowed to a team, and a page more draws no row again', async () => {
    const sent = watchRequests();
    await openModule('WorkerWorkLoad');
    await screen.findByText('王大勇');
    expect(sent('monthAttendance')).toEqual([{ projectId: 'p1', month: month.replace('-', ''), current: 1, size: 20 }]);

    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await tap('木工班组');
    await screen.findByText('罗木生');
    expect(sent('monthAttendance').at(-1)).toMatchObject({ teamId: 'team2' });
    const asked = sent('monthAttendance').length;
    const read = jest.spyOn(monthDays, 'workloadOn');
    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    expect(screen.queryByText('混凝土班组')).toBeNull();
    expect(read).not.toHaveBeenCalled();
    expect(sent('monthAttendance')).toHaveLength(asked);

    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await fireEventAsync.press(screen.getAllByText('全部').at(-1) as never);
    await screen.findByText('王大勇');
    const { workerWorkLoadStore } = getRootStore().labourServiceStore;
    const standing = new Set(workerWorkLoadStore.list);
    expect(standing.size).toBe(20);
    read.mockClear();
    await act(async () => void (await workerWorkLoadStore.getPageList()));
    expect(workerWorkLoadStore.list.length).toBeGreaterThan(20);
    expect(read.mock.calls.filter(([row]) => standing.has(row))).toEqual([]);
  });

  test('are searched once the person pauses, in the month and team of the table', async () => {
    const sent = watchRequests();
    await openAbove('MonthlySalarySearch', { month, teamId: 'team1' });
    await screen.findByText('王大勇');
    const field = screen.getByPlaceholderText('请输入工人名字');
    await fireEventAsync.changeText(field, '王');
    await fireEventAsync.changeText(field, '王伟');
    await waitFor(() => expect(screen.queryByText('王大勇')).toBeNull());
    expect(sent('app/wages/page').map(({ workerName }) => workerName)).toEqual([undefined, '王伟']);
    expect(sent('app/wages/page').at(-1)).toMatchObject({ month, teamId: 'team1' });
  });

  test('teams that failed to load come when the filter opens', async () => {
    watchRequests({ 'worker/team/worker/list': new Error('网络不稳定') });
    await openModule('PayrollSettlement');
    await screen.findByText('网络不稳定');
    jest.restoreAllMocks();
    await fireEventAsync.press(screen.getByLabelText('班组筛选'));
    await screen.findByText('架子班组');
  });
});

test('the search among all workers leaves the roster its team', async () => {
  const sent = watchRequests();
  await openModule('RosterWorkers', { projectId: 'p1', teamId: 'team2' });
  await screen.findByText('罗木生');
  await tap('搜索词');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索词'), '(');
  await screen.findByText('暂无工人数据');
  await fireEventAsync.changeText(screen.getByPlaceholderText('搜索词'), '李国');
  await screen.findByText('李国庆');
  await tap('取消');
  await waitFor(() => expect(routeNames()).toEqual(['RosterWorkers']));
  expect(screen.queryByText('李国庆')).toBeNull();
  expect(sent('worker/base/list')).toEqual([{ projectId: 'p1', teamId: 'team2' }, { projectId: 'p1' }]);
});

test('completed work is registered once, under the contract that was tapped, and goes to be approved', async () => {
  const sent = watchRequests({
    'contract/budget/list': [
      { id: 'ct5', contractName: '钢筋劳务合同' },
      { id: 'ct5b', contractName: '钢筋劳务合同' },
    ],
  });
  await openAbove('LabourServiceRegister', { projectId: 'p1' });
  // The contract and the record belong to the project the page was opened for, whichever is chosen since.
  await act(async () => getRootStore().setProjectId('p2'));
  await tap('提交');
  await screen.findByText('请选择供应商');
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  const release = holdAnswers('contract/budget/list');
  await fireEventAsync.press(screen.getByLabelText('供应商'));
  await tap(/劳务/);
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'LabourServiceRegister']));
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  release();
  const options = await screen.findAllByText('钢筋劳务合同');
  await fireEventAsync.press(options[1]);
  await tap('确定');

  for (const end of ['起始时间', '截止时间']) {
    await fireEventAsync.press(screen.getByLabelText(end));
    await tap('确定');
  }
  for (let i = 0; i < 2; i++) {
    await tap('请选择工作内容');
    await screen.findByText('找不到要填写的工作内容？');
    await write('工作内容', '洞口加固');
    await fireEventAsync.press(screen.getAllByText('提交')[0]);
    await waitFor(() => expect(screen.queryByText('找不到要填写的工作内容？')).toBeNull());
  }
  const quantities = screen.getAllByLabelText('洞口加固本期完成工作量');
  await fireEventAsync.changeText(quantities[0], '12.5');
  await fireEventAsync.changeText(quantities[1], '3');
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  await screen.findByText('请选择');
  await tap('确定');
  await fireEventAsync.press(screen.getAllByLabelText('移除洞口加固')[1]);
  const before = approvals.rows.length;
  await tapTwice('提交');
  await screen.findByText('保存成功');
  await tap('提交');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  const today = dayjs().format('YYYY-MM-DD');
  expect(sent('engineeringQuantity')).toMatchObject([
    {
      projectId: 'p1',
      type: 2,
      contractId: 'ct5b',
      periodStart: today,
      periodEnd: today,
      items: [{ content: '洞口加固', unit: '', completeCount: '12.5' }],
    },
  ]);
  expect(approvals.rows).toHaveLength(before + 1);
});
