import dayjs from 'dayjs';
import { currentNavigator, navigate } from '~/navigation/navigate';
import { timeAgo } from '~/preview/service/data/dates';
import { approvals, decideApproval } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import * as card from './WageWorkerCard';

const lastMonth = dayjs().subtract(1, 'month').format('YYYY-MM');
const team = { teamId: 'team1', teamName: '钢筋班组', projectId: 'p1', projectName: '滨江花园三期' };
const bonus = { value: 2, label: '绩效奖金' };

async function fillIn(type: string) {
  await tap('下一步');
  await screen.findByText('请选择发放类型');
  await tap('发放类型');
  await tap(type);
  await tap('确定');
  await tap('选择月份');
  await tap('确定');
  await tap('选择班组');
  await tap('木工班组');
  await tap('下一步');
}

test('base wages are applied for once, and nothing of it stays behind', async () => {
  const sent = watchRequests();
  await openAbove('WageApply');
  await fillIn('基本工资');
  await tap('胡建平');
  await tap('谢大山');
  await tap('确定');
  await screen.findAllByText(/^上工时间：/);
  await tap('修改备注');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入备注信息'), '年前结清');
  await tap('确定');
  await screen.findByText('年前结清');
  await tapTwice('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'WageLabor']));
  const [application] = sent('wages/app/apply/add');
  expect(sent('wages/app/apply/add')).toHaveLength(1);
  expect(application).toMatchObject({
    paymentType: 1,
    teamId: 'team2',
    projectId: 'p1',
    remarks: '年前结清',
    paymentTargets: [{ baseId: 'b22' }, { baseId: 'b24' }],
  });
  const before = Number((await getRootStore().wage.getApplyTotal()).approvalSuccessTotal);
  decideApproval(approvals.rows[0].processId, 1);
  expect((await getRootStore().wage.getApplyTotal()).approvalSuccessTotal).toBeCloseTo(before + application.applyTotal);
});

test('whose data are incomplete is completed first', async () => {
  await openAbove('WageApply');
  await fillIn('基本工资');
  await tap('唐小兵');
  await tap('确定');
  await screen.findByText('唐小兵的班组信息尚未完善，请完善后再发放该用户的工资');
  await tap('去完善');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('Groups'));
});

test('typed bonuses add up exactly, redraw only their own worker, and are never sent for nothing', async () => {
  const sent = watchRequests();
  await openModule('WageApplyMerit', {
    teamInfo: team,
    month: lastMonth,
    paymentType: bonus,
    checkedList: [{ baseId: 'b2' }, { baseId: 'b3' }, { baseId: 'b4' }],
  });
  await screen.findAllByText(/^该用户已累计发放金额|^点工/);
  await screen.findByText(`${lastMonth} 钢筋班组`);
  await tap('确定');
  await screen.findByText('没有可发放的工人');
  const drawn = jest.spyOn(card, 'WageWorkerCard');
  await write('王伟的金额', '0.1');
  await write('李国庆的金额', '0..2');
  await screen.findByText('0.3');
  expect(drawn).not.toHaveBeenCalled();
  await tap('确定');
  await screen.findByText('申请成功');
  await waitFor(() => expect(routeNames()).toEqual(['WageLabor']));
  expect(sent('wages/app/apply/add')).toMatchObject([
    {
      paymentType: 2,
      month: lastMonth,
      applyTotal: 0.3,
      paymentTargets: [
        { baseId: 'b2', paymentMoney: '0.1' },
        { baseId: 'b3', paymentMoney: '0.2' },
      ],
    },
  ]);
});

test('base wages are sent with their sum, month and team in sight', async () => {
  const list = [
    { baseId: 'b2', baseWages: 6000.1 },
    { baseId: 'b3', baseWages: 5400.2 },
  ];
  watchRequests({ 'basewages/worker/detail': { list } });
  await openModule('WageApplyBase', {
    teamInfo: team,
    month: lastMonth,
    paymentType: { value: 1, label: '' },
    checkedList: list,
  });
  await screen.findByText('11,400.3');
  await screen.findByText(`${lastMonth} 钢筋班组`);
});

test('a remark that was cleared stays cleared', async () => {
  const checkedList = [{ baseId: 'b2' }];
  await openModule('WageApplyBase', {
    teamInfo: team,
    month: lastMonth,
    paymentType: { value: 1, label: '' },
    checkedList,
  });
  const edit = async (before: string, text: string) => {
    await tap('修改备注');
    const field = await screen.findByPlaceholderText('请输入备注信息');
    expect(field.props.value).toBe(before);
    await fireEventAsync.changeText(field, text);
    await tap('确定');
    await waitFor(() => expect(screen.queryByPlaceholderText('请输入备注信息')).toBeNull());
  };
  await edit('', '年前结清');
  await edit('年前结清', '');
  await edit('', '');
});

test('after an application the totals come anew, and then the list, once they can be seen', async () => {
  await openModule('WageLabor');
  await screen.findAllByText('申请金额（元）');
  await tap('工资统计');
  const sent = watchRequests();
  await act(async () => navigate('WageApply'));
  getRootStore().tagStore.tag('WageApplyTotalTag');
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('总发放工资(元)');
  expect(sent('apply/')).toEqual([]);
  await tap('申请记录');
  await waitFor(() => expect(sent('apply/')).toMatchObject([{ projectId: 'p1' }, { current: 1 }]));
});

test('an application that waits for the person themselves stands among their to-dos', async () => {
  await openModule('MainTab');
  await screen.findByText('我发起的');
  const checkedList = [{ baseId: 'b2' }];
  await act(async () =>
    navigate('WageApplyBase', { teamInfo: team, month: lastMonth, paymentType: { value: 1, label: '' }, checkedList }),
  );
  await screen.findByText(/^上工时间：/);
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['MainTab', 'WageLabor']));
  // The newest come first.
  approvals.change(approvals.rows[0].processId, { time: timeAgo(-1) });
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('陈国强的基本工资发放申请');
});

test('applications are narrowed by state', async () => {
  const sent = watchRequests();
  await openModule('WageLabor');
  await screen.findByText('累计通过总工资(元)');
  await tap('全部');
  await fireEventAsync.press((await screen.findAllByText('已驳回'))[0]);
  await waitFor(() => expect(sent('apply/page').at(-1)).toMatchObject({ approvalState: 2, current: 1 }));
  expect(sent('apply/page')[0]).toMatchObject({ projectId: 'p1', approvalState: '' });
});

test('wages paid are read by project, team, month and worker', async () => {
  await openModule('WageTotalProject');
  await tap('钢筋班组');
  await tap(dayjs().subtract(2, 'month').format('YYYY-MM'));
  await tap('王大勇');
  await screen.findByText(/^基本工资：/);
  expect(routeNames()).toEqual(['WageTotalProject', 'WageTotalGroup', 'WageTotalMonth', 'WagePersonalDetail']);
});

test.each([
  [{ type: '2' }, 'achbonus/detail'],
  [{ type: 1, key: 'achBonusApply' }, 'basewages/detail'],
  [{ key: 'achBonusApply' }, 'achbonus/detail'],
  [{}, 'basewages/detail'],
])('an application opened with %j is read from %s', async (params, path) => {
  const sent = watchRequests();
  await openModule('WageLaborDetail', { id: 'wage1', ...params });
  await screen.findByText('王大勇');
  expect(sent(path)).toHaveLength(1);
  await act(async () => {});
});
