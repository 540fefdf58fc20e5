import { closeScreen } from '~/navigation/navigate';
import { cashUses, reserves } from '~/preview/service/data/pettyCash';
import { choose, write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a claim against the reserve is rejected, started again whole and approved', async () => {
  const sent = watchRequests();
  await openAbove('ApprovalApply', { flowId: 'flow-expense' });
  await write('申请标题', '十二月开支');
  await choose('报销类型', '项目');
  await tap('请选择项目');
  await tap('滨江花园三期');
  await write('报销金额', '300');
  await choose('是否备用金抵扣', '是');
  await choose('请选择备用金', '差旅 余额: 1,200.00');
  await screen.findByText('分类明细');
  await write('报销内容', '扎丝和车费');
  await tap('分类明细');
  await tap('税金');
  await tap('发票核销');
  await tap('24332000000184575');
  await tap('确定');
  await tap('添加明细');
  await write('报销事项', '车费');
  await write('金额', '43');
  await tap('保存');
  await tap('从现金使用登记中选择');
  await fireEventAsync.press((await screen.findAllByText('257.00'))[0]);
  await tap('确定');
  await screen.findByText('共2项，合计300.00元');
  await tap('提交');

  await tap('拒绝');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入驳回原因'), '缺少收据');
  await tap('确定');
  await tap('重新发起');
  await screen.findByText('差旅 余额: 1,200.00');
  await tap('提交');
  await waitFor(() => expect(sent('dynamic/start')).toHaveLength(2));
  const [first, second] = sent('dynamic/start');
  const expense = {
    attribute: 2,
    projectId: 'p1',
    summaryId: 'pc1',
    subjectId: 'cs-3',
    invoiceList: [{ id: 'iv3' }],
    detailsList: [
      { reimbursementItem: '车费', amount: '43' },
      { id: 'cu2', price: '128.5', amount: '257.00' },
    ],
  };
  expect([first, second]).toMatchObject([{ inputData: { expense } }, { inputData: { expense } }]);

  await tap('通过');
  await tap('确定');
  await waitFor(() => expect(reserves.find('pc1').balance).toBe(900));
  expect(cashUses.find('cu2').status).toBe(2);
}, 60_000);

test('the chooser of templates waits below the form, and is gone once the order is claimed', async () => {
  await openAbove('ProcDetail', { orderId: 'order4' });
  await tap('去报销');
  await tap('费用报销');
  await screen.findByText('报销内容');
  expect(routeNames()).toContain('ProcurementCashSelectableFlow');
  await choose('是否备用金抵扣', '否');
  await write('报销内容', '排水管');
  await tap('提交');
  await screen.findByText('审批明细');
  expect(routeNames()).toEqual(['UpdatePage', 'ProcDetail', 'ApprovalDetail']);
  await act(async () => closeScreen(null));
  await screen.findByText('查看报销单');
});

test('an approved small purchase is claimed from its approval', async () => {
  const sent = watchRequests();
  await openAbove('ApprovalDetail', { processId: 'wf-small-purchase' });
  await tap('费用报销');
  await write('申请标题', '零星水泥');
  await choose('是否备用金抵扣', '否');
  await write('报销内容', '修补路面');
  await tap('提交');
  await screen.findByText('通过');
  const expense = {
    projectId: 'p1',
    detailsList: [{ reimbursementItem: '零星费用报销' }],
    materialDetails: expect.any(Array),
  };
  expect(sent('dynamic/start')).toMatchObject([{ flowId: 'flow-sporadic', inputData: { expense } }]);
});
