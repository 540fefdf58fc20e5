import { closeScreen, navigate } from '~/navigation/navigate';
import { contracts } from '~/preview/service/data/contracts';
import { figuresOf, linkedSettlement } from '~/preview/service/data/payments';
import { people } from '~/preview/service/data/people';
import { approvals, decideApproval, flowNode } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const [ADD, LOOKUP, SHEETS] = ['apply/payment/add/v1', 'getApprovalUser', 'contract/settlement/list/v1'];

async function pick(row: string, choice?: string) {
  await tap(row);
  if (choice) await tap(choice);
  await tap('确定');
}
async function tick(row: number) {
  await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBeGreaterThan(row));
  await fireEventAsync.press(screen.getAllByRole('checkbox')[row]);
}
async function submit() {
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('提交');
}

const filled = {
  supplierId: 's1',
  supplierName: '杭州恒固钢材有限公司',
  contractId: 'ct1',
  contractName: '螺纹钢采购合同',
  type: 4,
  planPaymentDate: '2026-04-15',
  paymentMethod: 2,
  applyAmount: '1000',
  hasInvoice: 0,
};
async function openAgain(payApply: object = filled) {
  await openAbove('PaymentRequestCreate', { approveData: { header: { inputData: { payApply } } } });
  await screen.findByText('审批流程');
}

describe('the form', () => {
  test('a payment is asked for out of the plan, sent once, approved, paid and counted in its contract', async () => {
    const steel = { projectId: 'p1', supplierId: 's1', contractId: 'ct1' };
    const before = figuresOf(steel);
    const sent = watchRequests();
    await openAbove('PaymentRequestSelectList');
    await fireEventAsync.press((await screen.findAllByText('付款申请'))[0]);
    await tap('提交');
    await screen.findByText('请完善信息');
    expect(sent(LOOKUP)).toEqual([]);

    await pick('合同', '螺纹钢采购合同');
    await pick('付款申请类型', '材料');
    await act(async () => void fireEvent.press(screen.getByLabelText('计划支付日期')));
    await tap('确定');
    await pick('付款方式', '银行转账');
    await pick('出款账户', '一般户');
    await pick('出款开户行', '招商银行杭州分行(招商)');
    await pick('出款银行卡号', '571906632810902');
    await write('申请支付金额', '60,000.5');
    await screen.findByText('超发票');
    await tap('是');
    await write('预付款金额', '30000.01');
    await screen.findByText('填写金额大于预付款余额');
    await write('预付款金额', '500.2');
    await tap('对应结算单');
    await tick(1);
    await tap('确定');
    await screen.findByText('130,548.00 元');
    await pick('发票情况', '增值税专票');

    await tap('提交');
    await screen.findByText('是否确认提交?');
    const [footer, yes] = screen.getAllByText('提交');
    await act(async () => {
      fireEvent.press(yes);
      fireEvent.press(footer);
    });
    await screen.findByText('提交成功');
    expect(sent(ADD)).toMatchObject([
      {
        projectId: 'p1',
        supplierId: 's1',
        bankCardName: '杭州恒固钢材有限公司',
        contractId: 'ct1',
        hasContract: '1',
        accountObj: { bankCardNo: '571906632810902', type: 1 },
        applyAmount: '60000.5',
        advanceDeductionAmount: '500.2',
        isAdvanceDeductionActualAmount: 59500.3,
        reconciliationContractAmount: 104438.4,
        accumulatePaymentAmount: 150000,
        costCategoryInfo: [{ subjectId: 'cs-1-2-1' }],
        status: 1,
        approver: [{ nodeId: 'manager' }, { nodeId: 'boss' }],
      },
    ]);
    expect(sent(ADD)[0]).not.toHaveProperty('id');

    await tap('查看详情');
    await screen.findByText('59,500.3');
    expect(routeNames()).toEqual(['UpdatePage', 'PaymentRequestSelectList', 'PaymentRequestDetail']);
    decideApproval(approvals.rows[0].processId, 1);
    await act(async () => navigate('PaymentRequestShowList'));
    await screen.findByText('60,000.50');
    expect(screen.getAllByText('已支付')).toHaveLength(2);
    expect(figuresOf(steel)).toMatchObject({
      accumulateApplyAmount: before.accumulateApplyAmount + 60000.5,
      accumulatePaymentAmount: 209500.3,
      waitPayAmount: before.waitPayAmount,
    });
    expect(contracts.find('ct1').contractPaidAmount).toBe(209500.3);
    expect(linkedSettlement('ct1-st2').applicableAmount).toBe(0);

    await act(async () => navigate('PaymentShowList'));
    await tap('5.95');
    await screen.findByText(/^60,?000\.5/);
  }, 60_000);

  test('a rejected request is made again from its approval, with its wage sheets and without its settlement sheets', async () => {
    const sent = watchRequests();
    await openAbove('ApprovalDetail', { processId: 'wf-pr2' });
    await screen.findByText('对应工资结算单');
    await tap('重新发起');
    await screen.findByText('招商银行杭州分行(招商)');
    await screen.findByText('审批流程');
    expect(screen.queryByText('草稿箱')).toBeNull();
    await submit();
    await screen.findByText('提交成功');
    const [body] = sent(ADD);
    expect(body).toMatchObject({
      contractId: 'ct5',
      applyAmount: 18160,
      accountObj: { bankCardNo: '571906632810902' },
      laborWageSettlements: [{ id: 'wage2' }],
    });
    const leftOut = ['id', 'auditStatus', 'reconciliationContractList', 'reconciliationContractAmount'];
    expect(leftOut.filter((key) => body?.[key])).toEqual([]);
  });

  test('of two contracts with one name the picked one counts, and no figure of the earlier one is sent', async () => {
    const answers: Record<string, unknown> = {
      'budget/list/v1': ['ct1', 'twin'].map((id) => ({ id, contractName: '钢材合同' })),
    };
    const sent = watchRequests(answers);
    await openAgain();
    await waitFor(() => expect(sent('getPlanDetail')).toHaveLength(1));
    answers.getPlanDetail = new Error('服务繁忙');
    await pick('合同', '钢材合同');
    await screen.findByText('加载失败，点击重试');
    expect(screen.getByLabelText('申请支付金额').props.value).toBe('');
    await write('申请支付金额', '5');
    // Opened again, the wheel stands on that one.
    await pick('合同');
    await submit();
    await screen.findByText('提交成功');
    expect(sent(ADD)[0]?.contractId).toBe('twin');
    expect(sent(ADD)[0]).not.toHaveProperty('contractAmount');
  });

  test('another supplier is paid into its own account and under its own contract, here on behalf of a third', async () => {
    const sent = watchRequests();
    const account = { paymentMethod: 1, bankCardNo: '6222', bankCardName: '恒固', openBank: '建行' };
    await openAgain({ ...filled, ...account, laborWageSettlements: [{ id: 'wage1', settlementWages: 5 }] });
    await tap('供应商');
    await tap('绍兴大通塔吊租赁有限公司');
    await screen.findByText('请选择合同');
    await waitFor(() => expect(sent('budget/list/v1').at(-1)).toMatchObject({ partyBId: 's6', inVoided: [1, 5] }));
    await pick('合同', '塔吊租赁合同');
    await write('申请支付金额', '5');
    await pick('结算方式', '代付款');
    await tap('委托供应商');
    await tap('杭州宏力机械租赁有限公司');
    await submit();
    await screen.findByText('提交成功');
    expect(sent(ADD)[0]).toMatchObject({
      supplierId: 's6',
      bankCardName: '绍兴大通塔吊租赁有限公司',
      contractId: 'ct4',
      laborWageSettlements: null,
      isAdvance: 3,
      entrustSupplierId: 's5',
    });
  });

  test('edited approvers stay while the same are proposed, and lapse when others are', async () => {
    const flowOf = (...members: typeof people) => ({
      approverList: [flowNode('first', members, { edit: true, multi: true })],
    });
    const answers = { [LOOKUP]: flowOf(people[1], people[2]), [ADD]: null };
    const sent = watchRequests(answers);
    const approversSent = () => JSON.stringify(sent(ADD).at(-1)?.approver).match(/(?<="userId":")\w+/g);
    await openAgain();
    await fireEventAsync.press(await screen.findByLabelText(new RegExp(`(删除|移除).*${people[1].userName}`)));
    await write('用款内容', '钢材款');
    await submit();
    await screen.findByText(/^未能确认提交结果/);
    expect(approversSent()).toEqual([people[2].userId]);

    answers[LOOKUP] = flowOf(people[11]);
    await write('申请支付金额', '900000');
    await submit();
    await waitFor(() => expect(approversSent()).toEqual([people[11].userId]));
  });

  test('the question waits for approvers that are slow to come', async () => {
    const sent = watchRequests();
    await openAgain();
    let answer = () => {};
    const held = new Promise<void>((resolve) => {
      answer = resolve;
    });
    const served = jest.mocked(fetch).getMockImplementation() as typeof fetch;
    jest.mocked(fetch).mockImplementation((...request) => held.then(() => served(...request)));
    await write('申请支付金额', '2000');
    await tap('提交');
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    expect(screen.queryByText('是否确认提交?')).toBeNull();

    await act(async () => answer());
    await screen.findByText('是否确认提交?');
    await tap('提交');
    await screen.findByText('提交成功');
    expect(sent(LOOKUP).at(-1)).toMatchObject({ inputData: { payApply: { isAdvanceDeductionActualAmount: 2000 } } });
  });

  test('a contract that was changed from the form is asked for its figures again', async () => {
    const { amountTaxIncluded } = contracts.find('ct1');
    await openAgain();
    const look = async (row: number) => fireEventAsync.press((await screen.findAllByText('点击查看'))[row]);
    await look(0);
    await tap('送审');
    await write('送审合同金额', '5');
    contracts.change('ct1', { amountTaxIncluded: amountTaxIncluded + 1000 });
    await tap('保存');
    await waitFor(() => expect(routeNames()?.at(-1)).toBe('PaymentRequestCreate'));
    await look(1);
    await screen.findByText('418450');
    contracts.change('ct1', { amountTaxIncluded, status: 1 });
  });

  test('costs are split over what is paid after the deduction, and checked again when that changes', async () => {
    const sent = watchRequests();
    const costCategoryInfo = [
      { subjectId: 'cs-1-2-1', amount: 600 },
      { subjectId: 'cs-2-2-1', amount: 400 },
    ];
    await openAgain({ ...filled, costCategory: 2, costCategoryInfo });
    await tap('是');
    await write('预付款金额', '0.3');
    await tap('提交');
    await screen.findByText('成本分类金额之和,必须等于支付金额');

    await tap('分类明细');
    await screen.findByText('付款金额(999.7元)');
    await screen.findByText('活动板房');
    await write('第2行金额', '399.7');
    await tap('确认');
    await submit();
    await screen.findByText('提交成功');
    expect(sent(ADD)).toMatchObject([
      { costCategoryInfo: [costCategoryInfo[0], { subjectId: 'cs-2-2-1', amount: '399.7' }] },
    ]);
  });

  test('a taken draft replaces every value, and ends only with an answer that has an id', async () => {
    const formInfo = { ...filled, supplierId: 's2', supplierName: '海盛', contractId: undefined, hasContract: '0' };
    const answers: Record<string, unknown> = { 'draftBox/list/v1': [{ id: 'draft', formInfo }], [ADD]: {} };
    const sent = watchRequests(answers);
    await openAbove('PaymentRequestCreate', { supplierId: 's1' });
    await screen.findByText('编辑');
    await tap('取消');
    await pick('合同', '螺纹钢采购合同');
    await write('用款内容', '钢材款');
    await tap('草稿箱');
    await tap('编辑');
    await screen.findByText('审批流程');
    await submit();
    await screen.findByText(/^未能确认提交结果/);
    expect(sent(ADD)[0]).toMatchObject({ supplierId: 's2', hasContract: '0', contractName: '无', applyAmount: '1000' });
    expect(['contractId', 'remark', 'costCategory'].filter((key) => sent(ADD)[0]?.[key])).toEqual([]);
    expect(sent('getPlanDetail').at(-1)).toEqual({ projectId: 'p1', supplierId: 's2', contractId: '0' });
    expect(sent('draftBox/del')).toEqual([]);

    answers[ADD] = { id: 'new' };
    await submit();
    await screen.findByText('提交成功');
    expect(sent('draftBox/del')).toHaveLength(1);
  });

  test('leaving keeps what was typed as a draft, with the account that is not shown yet', async () => {
    const sent = watchRequests({ 'draftBox/add/v1': 'draft' });
    await openAbove('PaymentRequestCreate', { supplierId: 's1' });
    await pick('合同', '螺纹钢采购合同');
    await write('申请支付金额', '88');
    await act(async () => closeScreen(null));
    const formInfo = {
      supplierId: 's1',
      bankCardName: filled.supplierName,
      contractId: 'ct1',
      applyAmount: '88',
      status: 0,
    };
    await waitFor(() => expect(sent('draftBox/add/v1')).toMatchObject([{ type: 'PAY_APPLY', formInfo }]));
  });
});

describe('choosing sheets', () => {
  const sheet = (id: string) => ({ id, settlementAmount: 1, settlementWages: 1 });

  test.each([
    [2, ['new', 'earlier']],
    [1, ['new']],
  ])('with %s pages, a sheet chosen earlier that the first one lacks gives %j', async (pages, ids) => {
    watchRequests({ [SHEETS]: { records: [sheet('new')], pages, total: pages, current: 1 } });
    const callBack = jest.fn();
    await openAbove('StatementSelect', { supplierId: 's1', initData: [sheet('earlier')], callBack });
    await tick(1);
    await tap('确定');
    expect(callBack.mock.calls).toEqual([[ids.map(sheet)]]);
  });

  test.each(['StatementSelect', 'StatementSalarySelect'] as const)(
    '%s confirms nothing without its rows, and "取消" empties the row',
    async (route) => {
      watchRequests({ [SHEETS]: new Error('服务繁忙'), 'laborWage/list/v1': new Error('服务繁忙') });
      const callBack = jest.fn();
      await openAbove(route, { supplierId: 's1', initData: [sheet('earlier')], callBack });
      await screen.findByText('立即刷新');
      await tap('确定');
      expect(callBack).not.toHaveBeenCalled();
      await tap('取消');
      expect(callBack.mock.calls).toEqual([[undefined]]);
      expect(routeNames()).toEqual(['UpdatePage']);
    },
  );

  test('wage sheets are asked for without the contract "0", and those no longer offered are dropped', async () => {
    const sent = watchRequests({ 'laborWage/list/v1': { list: [sheet('a'), sheet('b')] } });
    const callBack = jest.fn();
    const initData = [sheet('gone'), sheet('b')];
    await openAbove('StatementSalarySelect', { supplierId: 's23', contractId: '0', initData, callBack });
    await tick(1);
    await tap('确定');
    expect(callBack).toHaveBeenCalledWith([sheet('a'), sheet('b')]);
    expect(sent('laborWage/list/v1')[0]).not.toHaveProperty('contractId');
  });
});

test("a request's cost lines are named from its own project's tree, and those it lacks are left out", async () => {
  const costCategoryInfo = ['gone', 'leaf'].map((subjectId, index) => ({ subjectId, amount: 70 + index }));
  const sent = watchRequests({
    'apply/payment/get/v1': { id: 'x', projectId: 'p2', costCategory: 2, costCategoryInfo },
    getByProjectId: { children: [{ id: 'top', name: '材料', children: [{ id: 'leaf', name: '钢材' }] }] },
  });
  await openModule('PaymentRequestDetail', { id: 'x' });
  await screen.findByText('材料,钢材');
  expect(screen.getByText(/^7\d\.00$/)).toHaveTextContent('71.00');
  expect(sent('getByProjectId')).toEqual([{ type: 1, projectId: 'p2' }]);
});

describe('the list', () => {
  const LIST = 'apply/payment/page/v2';

  test('the filter loads at every "确定", and "重置" clears it', async () => {
    const sent = watchRequests();
    const auditStatuses = () => sent(LIST).map((body) => body?.auditStatus);
    await openModule('PaymentRequestShowList');
    const openFilter = async () => fireEventAsync.press(await screen.findByLabelText('筛选'));
    await openFilter();
    await pick('已拒绝');
    await screen.findByText('收款方名称(1)');
    await act(async () => navigate('PaymentRequestShowListSearch'));
    await act(async () => closeScreen(null));
    await waitFor(() => expect(sent(LIST).at(-1)).toMatchObject({ auditStatus: 2 }));
    const before = sent(LIST).length;
    for (const button of ['确定', '重置', '确定']) {
      await openFilter();
      await tap(button);
    }
    await waitFor(() => expect(auditStatuses().slice(before)).toEqual([2, '', '']));
    expect(sent(LIST)[1]).toMatchObject({ projectId: 'p1', applyUserName: '', startDate: '', endDate: '' });
  });

  test('a batch is found by its payee and opened as a batch', async () => {
    const sent = watchRequests();
    await openAbove('PaymentRequestShowListSearch');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入供应商名称'), '等2家');
    await screen.findByText('收款方名称(1)');
    expect(sent(LIST).at(-1)).toMatchObject({ projectId: 'p1', supplierName: '等2家', budgetType: '20' });
    await tap('批量付款申请');
    await waitFor(() => expect(sent('applyPayment/batch/get/v1')).toEqual([{ applyUuid: 'batch1' }]));
  });
});
