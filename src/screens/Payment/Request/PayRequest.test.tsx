import { currentNavigator, push } from '~/navigation/navigate';
import { payRequests } from '~/preview/service/data/payments';
import { decideApproval } from '~/preview/service/workflow';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { referenceFigures } from './fields/ContractReferencePopup';

const textsOf = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);

test.each([
  [1, { paymentRatio: 0.25605, contractAmount: 9 }, ['9', '0', '0', '0', '25.61%', '0']],
  [1, {}, ['0', '0', '0', '0', '0%', '0']],
  [6, { specialInvoiceTaxAmount: 13, accumulateApplyAmount: 2 }, ['0', '0', '13', '2']],
])('the figures of type %s for %j', (type, summary, values) => {
  expect(referenceFigures(type, summary).map(({ value }) => value)).toEqual(values);
});

test.each([
  ['1', ['采购单付款', '其他', '发票退税款']],
  [0, ['采购单付款', '其他']],
])('the invoice configuration %j offers %j last', async (invoiceConfig, types) => {
  watchRequests({ invoiceConfig });
  await openAbove('PayRequestTypeSelect');
  await waitFor(() => expect(textsOf(/^(采购单付款|其他|发票退税款)$/)).toEqual(types));
});

test.each([
  [0, 1, ['修改', '发起审批'], true],
  [2, 1, ['重新发起审批', '修改'], true],
  [0, 0, [], false],
  [1, 1, [], false],
])('in state %s with the right %s the buttons are %j', async (auditStatus, isCanEditDelete, buttons, mayDelete) => {
  watchRequests({ 'v2/get': { id: 'x', auditStatus, isCanEditDelete, processId: 'wf-pay3' } });
  await openAbove('PayRequestDetail', { id: 'x' });
  await screen.findByText('审批进度');
  expect(textsOf(/^(修改|(重新)?发起审批)$/)).toEqual(buttons);
  expect(Boolean(screen.queryByText('删除'))).toBe(mayDelete);
  expect(Boolean(screen.queryByText('审批详情'))).toBe(!mayDelete);
});

test('the list counts each day, filters by the state 0, and loses a request that is deleted', async () => {
  payRequests.add({ ...payRequests.find('pay1'), id: '', name: '多余的' });
  const posted = watchRequests();
  await openAbove('PayRequestList');
  await screen.findByText('班组名称：钢筋班组');
  expect(textsOf(/^共\d份$/)[0]).toBe('共3份');
  await tap('状态');
  await fireEventAsync.press(screen.getAllByText('待发起')[0]);
  await waitFor(() => expect(screen.queryByText('塔吊租金付款申请单')).toBeNull());
  await tap('多余的付款申请单');
  await tap('删除');
  await tap('确定');
  await screen.findByText('共1份');
  expect(posted('v2/page').at(-1)).toMatchObject({ projectId: 'p1', auditStatus: 0 });
});

test('a request is submitted under its own project, and passes with its approval', async () => {
  const request = payRequests.add({ ...payRequests.find('pay1'), id: '', projectId: 'p2', projectName: '城西' });
  const posted = watchRequests();
  await openAbove('PayRequestDetail', { id: request.id });
  await tap('发起审批');
  await screen.findByText('何志勇');
  await tap('提交审批');
  await tap('确定');
  await screen.findByText('审批详情');
  expect(screen.queryByText('删除')).toBeNull();
  const [sent] = posted('startProcess');
  expect(sent).toMatchObject({ id: request.id, projectId: 'p2', projectName: '城西' });
  expect(sent.approver).toHaveLength(2);
  expect(posted('startProcess')).toHaveLength(1);
  decideApproval(request.processId as string, 1);
  expect(request.auditStatus).toBe(3);
});

test('an approval that the service has not started leaves the screen open, and can be sent again', async () => {
  const onRefresh = jest.fn();
  const sent = watchRequests({ startProcess: false });
  await openAbove('PayRequestDetailApproval', { id: 'pay1', data: payRequests.find('pay1'), onRefresh });
  for (const text of ['提交审批', '提交审批', '确定']) await tap(text);
  await screen.findByText('提交失败，请稍后再试');
  expect(sent('startProcess')).toHaveLength(1);
  for (const text of ['提交审批', '确定']) await tap(text);
  await waitFor(() => expect(sent('startProcess')).toHaveLength(2));
  expect(onRefresh).not.toHaveBeenCalled();
});

test.each([
  [
    [
      { nodeId: 'a', approvals: [{ userId: 'u1' }] },
      { nodeId: 'b', edit: true, approvals: [] },
    ],
    '请选择审批人',
  ],
  [[{ nodeId: 'a', type: 'direct_manager', edit: true, approvals: [] }], '请选择审批人'],
  [[], '是否确认提交?'],
])('the flow %j answers %s', async (approverList, message) => {
  watchRequests({ 'workflow/mobile/template/getApprovalUser': { approverList } });
  await openAbove('PayRequestDetailApproval', { id: 'pay1', data: payRequests.find('pay1') });
  await tap('提交审批');
  await screen.findAllByText(message);
});

test('an approval shows the request with its costs, and a rejected one leads back to it', async () => {
  await openAbove('ApprovalDetail', { processId: 'wf-pay3' });
  await screen.findByText('大写：陆仟元伍角');
  await screen.findByText('直接费,机械费,挖掘机台班');
  await tap('重新发起');
  await screen.findByText('重新发起审批');
  expect(routeNames()).toEqual(['UpdatePage', 'PayRequestDetail']);
});

test.each([
  ['发起审批', 'PayRequestDetailApproval'],
  ['修改', 'PayRequestCreate'],
])('a second tap on %s opens no second screen to send from', async (text, name) => {
  await openAbove('PayRequestDetail', { id: 'pay1' });
  await screen.findByText(text);
  // A busy phone delivers both taps before it has covered the button, which `fireEvent` would not.
  const { onPress } = screen.UNSAFE_getByProps({ children: text, rounded: true }).props;
  await act(async () => onPress());
  await act(async () => onPress());
  await screen.findByText(/^提交(审批)?$/);
  expect(routeNames()).toEqual(['UpdatePage', 'PayRequestDetail', name]);
});

test('a request that was changed on a screen further up is not submitted as it was before', async () => {
  const request = payRequests.add({ ...payRequests.find('pay1'), id: '' });
  const onRefresh = jest.fn();
  await openAbove('PayRequestDetail', { id: request.id, onRefresh });
  await screen.findByText('申请支付80,000.00元');
  await act(async () => push('ProcPaySelectDetail', {}));
  request.applyAmount = 90000;
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('申请支付90,000.00元');
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
