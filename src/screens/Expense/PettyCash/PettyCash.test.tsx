import { navigate } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { cashUses, reserves } from '~/preview/service/data/pettyCash';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const fillIn = async () => {
  await write('申请标题', '一月备用金');
  await write('备用金用途', '春节值班伙食');
  await write('申请金额(元)', '3000');
};
const submit = async () => {
  await tapTwice('提交');
  await screen.findByText('再想想');
  await tapTwice('提交');
  await screen.findByText('提交成功');
};
const typed = (label: string) => screen.getByLabelText(label).props.value;

test('petty cash is applied for once, and is there when it has been approved', async () => {
  const sent = watchRequests();
  await openAbove('StandbyFundsApply');
  await screen.findByText('8,650.50');
  await tap('提交');
  await screen.findByText('请完善信息');
  await write('申请金额(元)', '0');
  await screen.findByText('申请金额必须大于0');
  await fillIn();
  await write('收款账号', '6222081202003');
  await screen.findByDisplayValue('中国工商银行');
  await tap('提交');
  await tap('再想想');
  await submit();
  expect(sent('pettyCash/add')).toEqual([
    {
      title: '一月备用金',
      purpose: '春节值班伙食',
      amount: '3000',
      bankCardNo: '6222081202003',
      bank: '中国工商银行',
      projectId: 'p1',
      projectName: '滨江花园三期',
    },
  ]);
  await tap('查看详情');
  await tap('通过');
  await tap('确定');
  await waitFor(() => expect(reserves.rows[0]).toMatchObject({ purpose: '春节值班伙食', balance: 3000 }));
  expect(routeNames()).toEqual(['UpdatePage', 'ApprovalDetail']);
});

test('a draft takes the place of all that was typed, and goes once it has been sent', async () => {
  const formInfo = { title: '二月备用金', purpose: '零星材料', amount: '800' };
  const sent = watchRequests({ 'draftBox/list': [{ id: 'd9', formInfo }] });
  await openAbove('StandbyFundsApply');
  await tap('取消');
  await write('收款账号', '6222');
  await tap('草稿箱');
  await tap('编辑');
  await screen.findByDisplayValue('二月备用金');
  await submit();
  const key = { type: 'PETTY_CASH_APPLY', projectId: 'p1' };
  expect(sent('draftBox/list')[0]).toEqual(key);
  // What was typed before stays as a draft of its own.
  expect(sent('draftBox/add')).toEqual([{ ...key, formInfo: expect.objectContaining({ bankCardNo: '6222' }) }]);
  expect(sent('pettyCash/add')).toEqual([{ ...formInfo, projectId: 'p1', projectName: '滨江花园三期' }]);
  expect(sent('draftBox/del/v1?id=d9')).toHaveLength(1);
});

test('the bank is that of the account as it stands, whichever answer comes last', async () => {
  const served = globalThis.fetch;
  const answers: (() => void)[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (!String(url).includes('getBankName')) return served(url, init);
    await new Promise<void>((resolve) => answers.push(resolve));
    const name = `尾号${JSON.parse(String(init?.body)).bankCardNo.at(-1)}银行`;
    return new Response(JSON.stringify({ success: true, data: { name } }));
  });
  await openAbove('StandbyFundsApply');
  for (const account of ['622208120200', '6222081202003', '62220812020034']) await write('收款账号', account);
  expect(answers).toHaveLength(2);
  await act(async () => answers[1]());
  await screen.findByDisplayValue('尾号4银行');
  await act(async () => answers[0]());
  await write('备注', '急');
  expect(typed('开户银行')).toBe('尾号4银行');
});

test.each([
  ['the same flow keeps', false, [{ nodeId: 'small', approvals: [{ userId: 'b' }] }]],
  ['another flow ends', true, undefined],
])('a lookup that brings %s the edits of the approvers', async (_, isOther, approver) => {
  const approvals = [
    { userId: 'a', orgName: '甲会计', editable: true },
    { userId: 'b', orgName: '乙会计', editable: true },
  ];
  const flow = (nodeId: string) => ({ approverList: [{ nodeId, type: 'target', edit: true, multi: true, approvals }] });
  const answers = { getApprovalUser: flow('small'), draftBox: [] };
  const sent = watchRequests(answers);
  await openAbove('StandbyFundsApply');
  await fireEventAsync.press((await screen.findAllByLabelText(/^(删除|移除)/))[0]);
  if (isOther) answers.getApprovalUser = flow('large');
  await fillIn();
  await waitFor(() => expect(screen.queryAllByText('甲会计')).toHaveLength(isOther ? 1 : 0));
  await submit();
  expect({ approver: sent('pettyCash/add')[0]?.approver }).toMatchObject({ approver });
});

test('an approver added by hand is asked, also after the amount has brought others and a lookup has failed', async () => {
  const flowOf = (userId: string) => ({
    approverList: [{ nodeId: 'n', type: 'target', edit: true, multi: true, approvals: [{ userId, orgName: userId }] }],
  });
  const answers: Record<string, unknown> = { getApprovalUser: flowOf('甲会计'), draftBox: [] };
  const sent = watchRequests(answers);
  await openAbove('StandbyFundsApply');
  await fireEventAsync.press(await screen.findByLabelText('添加审批人'));
  await tap('王建军');
  await tap(/^确[定认]/);
  await screen.findByLabelText('移除王建军');
  answers.getApprovalUser = flowOf('乙会计');
  await fillIn();
  await screen.findByText('乙会计');

  answers.getApprovalUser = new Error('稍后再试');
  await write('备注', '急');
  await tap('提交');
  await screen.findByText('未能获取审批人，请稍后重新提交');
  answers.getApprovalUser = flowOf('乙会计');
  await submit();
  expect(sent('pettyCash/add')).toMatchObject([
    { approver: [{ approvals: [{ userId: '乙会计' }, { userId: 'u3' }] }] },
  ]);
});

test('a cash expense is registered, corrected and deleted, and the list follows', async () => {
  const sent = watchRequests();
  await openAbove('CashSignInList');
  await tap('新增现金使用登记');
  await write('事项名称', '防冻液');
  await tap('完成登记');
  await tap('发生日期');
  await tap('确定');
  await write('数量', '3');
  await write('单价', '0.335');
  expect(typed('合计金额')).toBe('1.01');
  await write('单价', '');
  expect(typed('合计金额')).toBe('');
  await write('单价', '5');
  await write('合计金额', '14');
  await tapTwice('完成登记');
  await tap('防冻液');
  expect(sent('cashUse/add')).toEqual([
    {
      itemName: '防冻液',
      date: daysAgo(0),
      count: '3',
      price: '5',
      totalPrice: '14',
      isPettyPay: 1,
      voucher: [],
      projectId: 'p1',
      projectName: '滨江花园三期',
    },
  ]);

  await tap('编辑');
  await screen.findByDisplayValue('14');
  await write('数量', '4');
  await tap('完成登记');
  await screen.findByText('20.00');
  expect(routeNames()).toEqual(['UpdatePage', 'CashSignInList']);

  await tap('防冻液');
  await tap('删除');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'CashSignInList']));
  await waitFor(() => expect(screen.queryByText('防冻液')).toBeNull());
  expect(cashUses.filter({ itemName: '防冻液' })).toEqual([]);
}, 60_000);

test("a registration that can't be loaded shows nothing of the last one, and nothing to do", async () => {
  await openAbove('CashSingInDetail', { id: 'cu1' });
  await screen.findByText('编辑');
  await act(async () => navigate('CashSingInDetail', { id: 'gone' }));
  await screen.findAllByText(/不存在或已被删除/);
  for (const text of ['工人饮用水', '编辑']) expect(screen.queryByText(text)).toBeNull();
});
