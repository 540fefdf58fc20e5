import { Linking } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { closeScreen, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { openAbove } from '~/test/flows';
import { act, fireEvent, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { pressBack, tap, tapTwice } from '~/test/tap';

const project = { projectId: 'p1', projectName: '滨江花园三期' };
/** Doesn't wait for what the press begins. */
const press = (button: ReactTestInstance) =>
  act(async () => {
    fireEvent.press(button);
  });
const dialler = () => jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);

test('from the company to a contract that nobody signs: somebody chosen is urged once, and named the next time', async () => {
  const sent = watchRequests();
  await openAbove('ExceptionOverview', {});
  await tap('滨江花园三期');
  await tap('合同超时未签署');
  await screen.findByText(/^合同名称\([1-9]/);
  await tapTwice('催一下');
  await tap('林晓燕');
  await tapTwice('催促处理');
  await screen.findByText('催促成功');
  expect(sent('urge/detail')).toHaveLength(1);
  const urges = sent('budget/urge');
  expect(urges).toMatchObject([{ projectId: 'p1', userId: 'u2', userMobile: '13800010002', whetherUrge: 1 }]);
  expect(sent('urge/detail')).toEqual([{ outId: urges[0].id, exceptionType: '05' }]);

  await tap('催一下');
  await screen.findByText('催一下 林晓燕');
  expect(screen.queryByText('已拨打')).toBeNull();
  expect(screen.getByText('已催过')).toBeTruthy();
  expect((await getRootStore().exceptionStore.fetchMyUrgingList())[0]).toMatchObject({
    exceptionName: '合同超时未签署',
  });
});

test('a call is recorded only once the dialler has opened', async () => {
  const opened = dialler().mockRejectedValueOnce(new Error('no dialler'));
  const sent = watchRequests();
  await openAbove('TenderTimeOut', {});
  await tap('催一下');
  await tap('打电话');
  await screen.findByText(/^无法拨打电话/);
  expect(sent('task/urge')).toEqual([]);
  await tap('催一下');
  await tap('打电话');
  expect(opened).toHaveBeenCalledTimes(2);
  expect(sent('task/urge')).toHaveLength(1);
});

test('whoever is chosen for a payment without a contract is called after one more question, and nothing is recorded', async () => {
  const opened = dialler();
  const sent = watchRequests();
  await openAbove('PaymentNoContract', project);
  await tap('催一下');
  await tap('赵敏');
  await tap('打电话');
  await screen.findByText('拨打 赵敏 电话');
  expect(opened).not.toHaveBeenCalled();
  await tap('13800010004');
  expect(opened).toHaveBeenCalledWith('tel:13800010004');
  expect(sent('payment/urge')).toEqual([]);
});

test('a payment without an invoice can be urged for the first time', async () => {
  const sent = watchRequests({ 'urge/detail': null });
  await openAbove('PaymentNoInvoice', project);
  await tap('催一下');
  await screen.findByText('催一下 温馨提示');
  await tap('催促处理');
  await screen.findByText('催促成功');
  expect(sent('payment/urge')).toMatchObject([{ userName: '赵敏', exceptionType: '08', whetherUrge: 1 }]);
});

test('an approval that has moved on is urged with whoever has it now', async () => {
  const approval = { processId: 'wf1', title: '采购申请', nextApproverId: 'u5', nextApproverName: '周大海' };
  const before = { outId: 'wf1', userId: 'u12', userName: '何志勇', gmtCreated: 1, whetherUrge: 1 };
  watchRequests({ 'process/timeout': [approval], 'urge/detail': before });
  await openAbove('ApprovalTimeOut', {});
  const urged = jest.spyOn(getRootStore().exceptionStore, 'fetchApprovalTimeOutUrge');
  await tap('催一下');
  await screen.findByText('催一下 周大海');
  expect(screen.queryByText('已催过')).toBeNull();
  await tap('催促处理');
  expect(urged.mock.calls).toEqual([[{ processId: 'wf1', nextApproverId: 'u5', whetherUrge: 1 }]]);
});

test('a material without a key is no other one: somebody is chosen for it', async () => {
  const sent = watchRequests({
    'machine/abnormal/list': [{ id: 'm1', name: '安全帽', supplierMaterial: null }],
    'urge/detail': { outId: 'm2', userName: '何志勇', gmtCreated: 1 },
  });
  await openAbove('MaterialsOutOfPlan', project);
  await tap('催一下');
  await tap('林晓燕');
  await tap('催促处理');
  await screen.findByText('催促成功');
  expect(sent('urge/detail')).toEqual([]);
  expect(sent('machine/urge')).toMatchObject([{ id: 'm1', userId: 'u2' }]);
});

test('an approval that was decided from the list is no longer late, nor counted behind it', async () => {
  await openAbove('ExceptionOverview', { excType: '2' });
  await tap('审批超时未处理');
  await tap('王建军的费用申请');
  await tap('通过');
  await tap('确定');
  await screen.findByText('审批成功');
  await pressBack();
  await waitFor(() => expect(screen.queryByText('王建军的费用申请')).toBeNull());
  const { length: left } = screen.getAllByText('催一下');
  await pressBack();
  await screen.findByText(String(left));
});

test('an answer that comes late belongs to its row, and opens nothing over another screen', async () => {
  const approvals = ['甲', '乙'].map((title) => ({ processId: title, title, nextApproverName: `${title}审批人` }));
  watchRequests({ 'process/timeout': approvals, 'urge/detail': null });
  await openAbove('ApprovalTimeOut', {});
  await screen.findByText('甲');
  const answerFirst = holdAnswers('urge/detail');
  const [first, second] = screen.getAllByText('催一下');
  await press(first);
  await press(second);
  await act(async () => answerFirst());
  await screen.findByText('催一下 乙审批人');
  expect(screen.queryByText('催一下 甲审批人')).toBeNull();
  await tap('取消');

  const answerLate = holdAnswers('urge/detail');
  await press(first);
  await tap('甲');
  await act(async () => answerLate());
  expect(screen.queryByText('催一下 甲审批人')).toBeNull();
});

test('another project opened above changes nothing below it; a list of the company follows the current project', async () => {
  const sent = watchRequests();
  await openAbove('MaterialPurchaseOverdue', { projectId: 'p1', title: '材料采购超期' });
  await screen.findByText('已超期未采购(2)');
  await act(async () => push('MaterialPurchaseOverdue', { projectId: 'p4', title: '材料采购超期' }));
  await screen.findByText('已超期未采购(0)');
  await act(async () => closeScreen(null));
  await screen.findByText('已超期未采购(2)');
  expect(sent('abnormalList')).toEqual(['p1', 'p4', 'p1'].map((projectId) => ({ projectId })));

  await act(async () => push('InsuranceTimeOut', {}));
  await screen.findByText('建筑工程一切险');
  await act(async () => getRootStore().setProjectInfo({ id: 'p2', name: '城西实验小学' }));
  await screen.findByText('建筑工程一切险');
  expect(sent('insure/listDue')).toEqual([{ projectId: 'p1' }, { projectId: 'p2' }]);
});

test('a failed load says so and can be repeated', async () => {
  const answers: Record<string, unknown> = { 'overpay/list': new Error('没有网络') };
  watchRequests(answers);
  await openAbove('ContractOverpay', project);
  await screen.findAllByText('没有网络');
  expect(screen.queryByText('合同名称(0)')).toBeNull();
  answers['overpay/list'] = {
    list: [
      {
        id: 'c1',
        contractName: '钢材合同',
        contractPaidAmount: 1_250_000,
        amountTaxTotal: 1_000_000,
        reconciliationSettlementAmount: 1_300_000,
        contractInvoiceAmount: null,
      },
    ],
  };
  await tap('立即刷新');
  await screen.findByText('合同名称(1)');
  expect(screen.getByText(/25\.00/)).toHaveTextContent('超合同 25.00');
  expect(screen.queryByText(/超对账|超发票/)).toBeNull();
});

test('a problem opens its rectification order, or the inspection in the host', async () => {
  watchRequests({ 'inspection/exception/v1': { list: [{ id: 'i1', reason: '围挡破损' }] } });
  await openAbove('AbarbeitungTimeOut', project);
  await tap('围挡破损');
  expect(phone.asked.at(-1)).toEqual({ method: 'navigateToInspectionDetail', args: ['i1', 'p1', 0] });
});

test.each([
  [{}, ['材料异常', '合同异常', '支付异常', '质量与安全异常', '其他异常'], 1],
  [{ isEliminate: 2 }, ['材料异常', '合同异常', '支付异常'], 2],
  [{ excType: '6', isEliminate: 2 }, ['质量与安全异常'], 2],
])('a project opened with %j shows its groups', async (params, titles, isEliminate) => {
  const sent = watchRequests();
  await openAbove('ProjectList', { projectId: 'p1', title: '滨江花园三期', ...params });
  await screen.findByText(titles[0]);
  expect(screen.getAllByText(/异常$/, { exact: true }).map(({ props }) => props.children)).toEqual(titles);
  expect(sent('listProjectPost')).toEqual([{ projectId: 'p1', isEliminate }]);
});
