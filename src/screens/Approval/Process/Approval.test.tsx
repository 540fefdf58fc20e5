import dayjs from 'dayjs';
import { NativeModules } from 'react-native';
import { currentNavigator, push } from '~/navigation/navigate';
import { rejectedContactSheet } from '~/preview/service/data/approvalRecords';
import { cashOrders } from '~/preview/service/data/cashOrders';
import { me } from '~/preview/service/data/people';
import { decideApproval, flowNode, startApproval } from '~/preview/service/workflow';
import { CopyToFlowField } from '~/screens/Approval/shared/ApprovalFlowField';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, getRootStore, openAlone, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { nextTap, tap } from '~/test/tap';
import { post } from '~/utils/ApiClient';

const realFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = realFetch;
  jest.restoreAllMocks();
});

/** The bodies sent to an endpoint. `before` can hold a request back or make it fail. */
function watch(path: string, before?: (body: { inputData?: { amount?: unknown } }) => unknown) {
  // biome-ignore lint/suspicious/noExplicitAny: each test knows its bodies
  const bodies: any[] = [];
  const next = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    if (String(url).includes(path)) {
      bodies.push(JSON.parse(String(init?.body ?? '{}')));
      await before?.(bodies.at(-1));
    }
    return next(url, init);
  };
  return bodies;
}

function gate() {
  let open = () => {};
  const passed = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { passed, open: () => act(async () => open()) };
}

const type = async (placeholder: string, text: string) => {
  const input = await screen.findByPlaceholderText(placeholder);
  await act(async () => fireEvent.changeText(input, text));
};
const pressLabel = async (label: string) => {
  const button = await screen.findByLabelText(label);
  await act(async () => fireEvent.press(button));
};
const goBack = () => act(async () => currentNavigator()?.goBack());
const sample = (fields?: object) =>
  startApproval({ title: '测试申请', inputData: { note: '备注' }, ...fields }).processId;

describe('an approval is started', () => {
  const defaultValue = { project: { projectId: 'p1', projectName: '滨江花园三期' }, amount: 100, reason: '加班餐费' };
  const openForm = async () => {
    await openModule('ApprovalApply', { flowId: 'flow-fee', defaultValue });
    await screen.findByPlaceholderText('请输入申请金额');
  };

  test('once, with the approvers of the amount that was typed last', async () => {
    const [older, newer] = [gate(), gate()];
    const held: Record<string, unknown> = { 900: older.passed, 9000: newer.passed };
    const lookups = watch('getApprovalUser', ({ inputData }) => held[String(inputData?.amount)]);
    const starts = watch('dynamic/start');
    await openForm();
    await screen.findByText('赵敏');
    await type('请输入申请事由', '夜间加班餐费');
    expect(lookups).toEqual([{ flowId: 'flow-fee', inputData: defaultValue }]);

    await type('请输入申请金额', '900');
    await type('请输入申请金额', '9000');
    await tap('提交');
    await tap('提交');
    await older.open();
    expect(starts).toEqual([]);
    await newer.open();
    await screen.findByText('陈国强提交的费用申请');
    expect(starts).toHaveLength(1);
    expect(starts[0]).toMatchObject({ flowId: 'flow-fee', send: false, inputData: { reason: '夜间加班餐费' } });
    expect(starts[0].approver.map(({ nodeId }: { nodeId: string }) => nodeId)).toEqual([
      'finance',
      'cost',
      'boss',
      'copy',
    ]);
  });

  test('not while its approvers are unknown; each try asks again', async () => {
    let isDown = true;
    const lookups = watch('getApprovalUser', () => isDown && Promise.reject(new Error('down')));
    const starts = watch('dynamic/start');
    await openForm();
    await screen.findByText('加载失败，点击重试');
    await tap('提交');
    await screen.findByText('未能获取审批人，请稍后重新提交');
    expect([lookups.length, starts.length]).toEqual([2, 0]);
    isDown = false;
    await tap('提交');
    await waitFor(() => expect(starts).toHaveLength(1));
    await screen.findByText('审批进度');
  });

  test('with the leaders of the chosen department', async () => {
    const starts = watch('dynamic/start');
    await openModule('ApprovalApply', { flowId: 'flow-seal', defaultValue: { file: '联系单', reason: '报监理' } });
    await pressLabel('添加审批人');
    await tap('添加');
    await screen.findByText('何志勇');
    await tap('提交');
    await screen.findByText('审批进度');
    expect(starts[0].approver[0].approvals).toMatchObject([{ userId: 'u1' }, { userId: 'u12' }]);
  });

  test('from a draft, whose amount chooses the approvers', async () => {
    await post('/office/draftBox/add/v1', { type: 'flow_flow-fee', formInfo: { ...defaultValue, amount: 9000 } });
    await openModule('ApprovalApply', { flowId: 'flow-fee' });
    await tap('编辑');
    await screen.findByText('会签');
    await tap('提交');
    await screen.findByText('审批进度');
  });

  test('and leaves no draft, also when the person goes back before the answer', async () => {
    const answer = gate();
    const starts = watch('dynamic/start', () => answer.passed);
    await openAbove('ApprovalApply', { flowId: 'flow-fee', defaultValue });
    await type('请输入申请金额', '900');
    await screen.findByText('赵敏');
    await tap('提交');
    await waitFor(() => expect(starts).toHaveLength(1));
    await goBack();
    await answer.open();
    await screen.findByText('提交成功');
    await waitFor(async () => expect(await post('/office/draftBox/list/v1', { type: 'flow_flow-fee' })).toEqual([]));
  });

  test('as the reimbursement of an approved small purchase', async () => {
    const lookups = watch('getApprovalUser');
    const piecemealApprove = {
      id: 'pm1',
      projectId: 'p1',
      projectName: '滨江花园三期',
      supplierName: '恒固',
      items: [],
    };
    const processId = sample({
      businessType: 'PIECEMEAL_ORDER',
      state: 'approved',
      inputData: { note: '', piecemealApprove },
    });
    await openModule('ApprovalDetail', { processId });
    await tap('费用报销');
    await screen.findByText('申请标题');
    expect(lookups).toEqual([{ suitType: 'SPORADIC_EXPENSE' }]);
  });

  test.each([
    ['p1', ['PiecemealCreate']],
    ['p2', ['ApprovalDetail']],
  ])('again in its own form only in the current project: one of %s leaves %j', async (projectId, stack) => {
    const processId = sample({ businessType: 'PIECEMEAL_ORDER', state: 'rejected', projectId });
    await openModule('ApprovalDetail', { processId });
    await tap('重新发起');
    if (projectId !== 'p1') await screen.findByText('当前项目不一致，请切换后项目再发起');
    await waitFor(() => expect(routeNames()).toEqual(stack));
    if (projectId !== 'p1') await tap('知道了');
  });

  test('again after it was revoked, with what it held', async () => {
    await openModule('ApprovalDetail', { processId: 'wf-running' });
    await tap('撤销');
    await screen.findByText('你确定要撤销吗');
    await tap('确定');
    await tap('重新发起');
    expect(await screen.findByDisplayValue('项目部办公耗材')).toBeTruthy();
  });
});

describe('a rejected approval is started again', () => {
  const findShown = (text: string | RegExp) =>
    waitFor(() => expect([...screen.queryAllByText(text), ...screen.queryAllByDisplayValue(text)]).not.toEqual([]));

  test.each([
    ['wf-apply4', 'MaterialApply', '900'],
    ['wf-pr2', 'PaymentRequestCreate', '主体结构劳务分包合同'],
    ['wf-pay3', 'PayRequestDetail', '重新发起审批'],
    ['wf-contract-rejected', 'ContractRequest', '二号楼钢材采购合同'],
    ['wf-doc1-6', 'AddCallMaterial', '500'],
    ['wf-small-purchase-rejected', 'PiecemealCreate', '修补临时道路急用。'],
    ['wf-stock-rejected', 'OutWastageCreate', '20'],
    ['wf-order3', 'ProcDetail', '重新发起审批'],
    ['wf-cash4', 'ProcurementCashDetail', '重新发起审批'],
    ['wf-iv55', 'InvoiceDetail', '重新发起审批'],
    ['wf-iv59', 'InvoiceDetailContent', '螺纹钢采购合同'],
  ])('%s in %s, which comes up with %s', async (processId, route, text) => {
    await openModule('ApprovalDetail', { processId });
    await tap('重新发起');
    await waitFor(() => expect(routeNames()).toEqual([route]));
    await findShown(text);
  });

  test("as a cash purchase's payment, of which the caller hears", async () => {
    const onDetailChanged = jest.fn();
    const sent = watch('cash/startProcess');
    const inputData = { cashProcurement: { ...cashOrders.find('cash5') } };
    const processId = sample({ businessType: 'CASH_PURCHASE_REIMBURSEMENT', state: 'rejected', inputData });
    await openAbove('ApprovalDetail', { processId, onDetailChanged });
    await tap('重新发起');
    await tap('提交审批');
    await tap('确定');
    await waitFor(() => expect(onDetailChanged).toHaveBeenCalledTimes(1));
    expect(sent).toMatchObject([{ orderId: 'cash5', approver: [{ nodeId: 'manager' }, { nodeId: 'boss' }] }]);
  });

  test('with a record that no field can edit shown and sent as it was', async () => {
    const onDetailChanged = jest.fn();
    const starts = watch('dynamic/start');
    await openModule('ApprovalDetail', { processId: 'wf-contact-rejected', onDetailChanged });
    await tap('重新发起');
    await screen.findByText('提交');
    expect(screen.getByText('LX-2026-006')).toBeTruthy();
    await tap('提交');
    await screen.findByText('通过');
    expect(starts[0].inputData).toMatchObject({ contactApply: rejectedContactSheet, project: { projectId: 'p1' } });
    expect(onDetailChanged).toHaveBeenCalledTimes(1);
    await tap('拒绝');
    await tap('确定');
    await waitFor(() => expect(onDetailChanged).toHaveBeenCalledTimes(2));
  });

  test('without a template of its own, and its decision still reaches the record', async () => {
    const onDecided = jest.fn();
    const template = [{ id: 'days', dataKey: 'days', type: 'input', label: '修改为' }];
    const processId = sample({ template, inputData: { days: '8小时' }, onDecided });
    decideApproval(processId, 2);
    await openModule('ApprovalDetail', { processId });
    await tap('重新发起');
    await tap('提交');
    await tap('通过');
    await tap('确定');
    await waitFor(() => expect(onDecided.mock.calls.map(([decision]) => decision)).toEqual([2, 1]));
  });

  test('with approvers that are chosen by such a record, too', async () => {
    const days = { dataKey: 'days', label: '天数', canUseCondition: true, comConfig: { placeholder: '请输入天数' } };
    const processId = sample({
      state: 'rejected',
      template: [{ dataKey: 'contactApply', type: 'contactApply' }, days],
      inputData: { contactApply: rejectedContactSheet, days: '3' },
    });
    const lookups = watch('getApprovalUser');
    await openModule('ApprovalDetail', { processId });
    await tap('重新发起');
    await type('请输入天数', '5');
    await waitFor(() => expect(lookups).toHaveLength(2));
    expect(lookups[1].inputData).toMatchObject({ contactApply: rejectedContactSheet, days: '5' });
  });
});

test('a second edit of those who get a copy keeps the first, and a double tap on a cross takes out one', async () => {
  const onSelect = jest.fn();
  const approvals = ['甲', '乙', '丙'].map((name) => ({ userId: name, orgName: name, editable: true }));
  const nodes = [
    { nodeId: '1', approvals },
    { nodeId: '2', approvals: [{ userId: '丁', orgName: '丁', editable: true }] },
  ];
  await openAlone(<CopyToFlowField label="抄送人" dataList={nodes} onSelect={onSelect} />);
  await pressLabel('移除甲');
  await pressLabel('移除乙');
  const rest = { nodeId: '1', approvals: approvals.slice(1) };
  expect(onSelect.mock.calls).toEqual([[[rest, nodes[1]]]]);
  nextTap();
  await pressLabel('移除丁');
  expect(onSelect).toHaveBeenLastCalledWith([rest, { nodeId: '2', approvals: [] }]);
});

describe('an approval is decided', () => {
  test('only once it is signed, and the decision reaches its record and the caller', async () => {
    const [onDecided, onDetailChanged] = [jest.fn(), jest.fn()];
    const processId = sample({ needSign: true, onDecided });
    const sent = watch('dynamic/complete');
    jest.spyOn(NativeModules.SignatureModule, 'launchBlank').mockRejectedValueOnce(new Error('left'));
    await openModule('ApprovalDetail', { processId, onDetailChanged });
    await tap('通过');
    await type('请输入审批意见', '同意办理');
    await tap('签名确定');
    await screen.findByText('未完成签名，审批尚未提交');
    expect(sent).toEqual([]);

    await tap('通过');
    await tap('签名确定');
    await screen.findByText('已通过');
    expect(sent).toEqual([{ processId, comment: '同意办理', signPic: expect.stringContaining('data:') }]);
    expect([onDecided.mock.calls[0][0], onDetailChanged.mock.calls.length]).toEqual([1, 1]);
  });

  test('with the opinion of a try that failed, as it was, but never with one that has been sent', async () => {
    let isDown = true;
    const sent = watch('dynamic/complete', () => isDown && Promise.reject(new Error('down')));
    const approver = [flowNode('twice', [me]), flowNode('again', [me])];
    await openModule('ApprovalDetail', { processId: sample({ approver }) });
    for (const opinion of ['同意办理', '']) {
      await tap('通过');
      await type('请输入审批意见', opinion);
      await tap('确定');
      await tap('通过');
      expect((await screen.findByPlaceholderText('请输入审批意见')).props.value).toBe(opinion);
      await tap('取消');
    }
    isDown = false;
    await tap('通过');
    await type('请输入审批意见', '同意');
    await tap('确定');
    await screen.findByText('审批成功');
    await tap('通过');
    expect((await screen.findByPlaceholderText('请输入审批意见')).props.value).toBe('');
    expect(sent.map(({ comment }) => comment)).toEqual(['同意办理', '', '同意']);
  });

  test('with what was typed, also when the dialog was closed by a tap beside it or another screen came up', async () => {
    await openModule('ApprovalDetail', { processId: sample() });
    await tap('拒绝');
    await type('请输入驳回原因', '数量与合同');
    await pressLabel('关闭');
    await act(async () => push('UpdatePage'));
    await goBack();
    await tap('拒绝');
    expect((await screen.findByPlaceholderText('请输入驳回原因')).props.value).toBe('数量与合同');
  });

  test('by a colleague who was quicker, and then offers what still applies', async () => {
    const processId = sample();
    await openModule('ApprovalDetail', { processId });
    await screen.findByText('通过');
    decideApproval(processId, 3);
    await tap('通过');
    await tap('确定');
    await screen.findByText('重新发起');
    expect(screen.queryByText('通过')).toBeNull();
  });

  test('not on an empty page', async () => {
    watchRequests({ 'apply/material/dynamic': { itemList: [] } });
    const materialApprove = { id: 'apply1', projectId: 'p1', itemList: [] };
    await openModule('ApprovalDetail', { processId: sample({ inputData: { materialApprove } }) });
    await screen.findByText('加载失败，点击重试');
    expect(screen.queryByText('通过')).toBeNull();
  });

  test('by the materials as they were applied for, where the service keeps no figures of them', async () => {
    watchRequests({ 'apply/material/dynamic': null });
    await openModule('ApprovalDetail', { processId: 'wf-apply2' });
    await screen.findByText('材料明细');
    await screen.findByText('通过');
  });

  test('only once its details can be read', async () => {
    let isDown = true;
    watch('apply/material/dynamic', () => isDown && Promise.reject(new Error('down')));
    await openModule('ApprovalDetail', { processId: 'wf-apply2' });
    await screen.findByText('加载失败，点击重试');
    expect(screen.queryByText('通过')).toBeNull();
    isDown = false;
    await tap('加载失败，点击重试');
    await screen.findByText('通过');
  });

  test('after a question where a record of an unknown kind stays unseen', async () => {
    const template = [{ dataKey: 'craneLease', type: 'craneLease', label: '塔吊租赁' }];
    await openModule('ApprovalDetail', { processId: sample({ template, inputData: { craneLease: { price: 9 } } }) });
    await screen.findByText('暂时无法显示该审批的明细');
    await tap('通过');
    await screen.findByText(/您还没有看到全部内容/);
    expect(screen.queryByPlaceholderText('请输入审批意见')).toBeNull();
    await tap('继续审批');
    await screen.findByPlaceholderText('请输入审批意见');
  });

  test('by somebody else after a transfer, of which the caller hears nothing', async () => {
    const onDetailChanged = jest.fn();
    const processId = sample();
    const sent = watch('instance/transform');
    await openModule('ApprovalDetail', { processId, onDetailChanged });
    await tap('更多操作');
    await tap('转审');
    await tap('王建军');
    await screen.findByText('确认转交至 王建军');
    await tap('确定');
    await screen.findByText('已转审');
    expect(sent).toEqual([{ processId, targetUserId: 'u3', comment: '' }]);
    expect(getRootStore().homeStore.needRefresh).toBe(true);
    expect(onDetailChanged).not.toHaveBeenCalled();
  });

  test('not by whoever has handed it on, also when it fails to load afterwards', async () => {
    let isDown = false;
    watch('dynamic/detail', () => isDown && Promise.reject(new Error('down')));
    await openModule('ApprovalDetail', { processId: sample() });
    await tap('更多操作');
    await tap('转审');
    await tap('王建军');
    await screen.findByText('确认转交至 王建军');
    isDown = true;
    await tap('确定');
    await waitFor(() => expect(screen.queryByText('通过')).toBeNull());
  });

  test('on a call order that can be asked for again when it failed to load', async () => {
    let isDown = true;
    watch('called/detail/approval', () => isDown && Promise.reject(new Error('down')));
    await openModule('ApprovalDetail', { processId: 'wf-call' });
    await screen.findByText('加载失败，点击重试');
    isDown = false;
    await tap('加载失败，点击重试');
    await screen.findByText('早上七点前到场，从东门进。');
  });

  test('and never another one that was opened above it', async () => {
    const processId = sample({ state: 'running' });
    const sent = watch('dynamic/cancel');
    await openModule('ApprovalDetail', { processId });
    await screen.findByText('撤销');
    await act(async () => push('ApprovalDetail', { processId: 'wf-approved' }));
    await screen.findByText('发票请在月底前交到财务部。');
    await goBack();
    await waitFor(() => expect(screen.queryByText('评论区')).toBeNull());
    await tap('撤销');
    await tap('确定');
    await screen.findByText('重新发起');
    expect(sent).toEqual([{ processId, comment: '' }]);
  });
});

test('colleagues are urged only after a question', async () => {
  const processId = sample({ state: 'running' });
  const sent = watch('instance/urge');
  await openModule('ApprovalDetail', { processId });
  await tap('催办');
  await tap('取消');
  expect(sent).toEqual([]);
  await tap('催办');
  await tap('发送');
  await screen.findByText('消息发送成功');
  expect(sent).toEqual([{ processId }]);
});

test('a comment needs a text and is posted once', async () => {
  const answer = gate();
  const sent = watch('comment/add', () => answer.passed);
  await openModule('ApprovalDetail', { processId: sample({ state: 'running' }) });
  await tap('评论');
  await tap('提交');
  await screen.findByText('请输入评论');
  await type('请填写备注，如果没什么想说的，可以不填', '请尽快处理');
  await tap('提交');
  await tap('提交');
  await answer.open();
  await screen.findByText('评论区');
  expect(screen.getByText('请尽快处理')).toBeTruthy();
  expect(sent).toHaveLength(1);
});

describe('the approval centre', () => {
  test('shows the new status of a card that was opened and rejected', async () => {
    sample({ title: '待驳回的申请', projectId: 'p4' });
    const asked = watch('commitRecord');
    await openModule('NewLaunchApproval');
    await tap('筛选');
    await waitFor(() => expect(screen.getByRole('radio', { name: '云栖数据中心' })).toBeTruthy());
    await act(async () => fireEvent.press(screen.getByRole('radio', { name: '云栖数据中心' })));
    await tap('确定');
    await waitFor(() => expect(screen.queryByText('费用申请')).toBeNull());
    const page = { current: 1, size: 20, type: '-1', status: '-1' };
    expect(asked).toEqual([page, { ...page, projectId: 'p4' }]);

    await tap('待驳回的申请');
    await tap('拒绝');
    await tap('确定');
    await screen.findByText('重新发起');
    await goBack();
    expect(await screen.findByText('已驳回')).toBeTruthy();
    expect(screen.queryByText('New')).toBeNull();
  });

  test('can load again what its approvals are filtered by', async () => {
    let isDown = true;
    watch('template/filterMetadata', () => isDown && Promise.reject(new Error('down')));
    await openModule('NewLaunchApproval');
    await tap('筛选');
    await screen.findByText('加载失败，点击重试');
    isDown = false;
    await tap('加载失败，点击重试');
    await waitFor(() => expect(screen.getByRole('radio', { name: '已驳回' })).toBeTruthy());
  });

  test('narrows the copies to the chosen days', async () => {
    const asked = watch('listByCopySend');
    const today = dayjs().format('YYYY-MM-DD');
    await openModule('NewMyCopyToMe');
    await screen.findAllByLabelText('未读');
    await tap('筛选');
    await tap('开始日期');
    await tap('结束日期');
    await tap('确定');
    await waitFor(() => expect(asked).toHaveLength(2));
    expect(asked[1]).toMatchObject({
      startTime: expect.stringContaining(today),
      endTime: expect.stringContaining(today),
    });
  });

  test('asks for copies with an open range of days', async () => {
    const asked = watch('listByCopySend');
    await openModule('NewMyCopyToMe');
    await screen.findAllByLabelText('未读');
    expect(asked).toEqual([{ current: 1, size: 20, type: '-1', status: '-1', startTime: '', endTime: '' }]);
  });
});
