import { editorTitle, isReached, mergePeople, progressTitle, withAdded } from '~/screens/Approval/shared/flowRules';
import type { ApprovalFlowNode, ApprovalInstance } from '~/services/Approval/approval';
import { conditionKeysOf } from '~/stores/Approval/ApprovalStore';
import { buttonsOf } from './detail/buttons';
import { reinitiationOf } from './detail/reinitiation';

const person = (userId: string, fields?: object) => ({ userId, orgName: userId, ...fields });
const two = [person('a'), person('b')];
const node = (fields: Partial<ApprovalFlowNode>) => ({ nodeId: 'n', taskType: 'APPROVER', approvals: two, ...fields });

test('only top-level fields choose the flow', () => {
  const fields = [
    { id: 'a', dataKey: 'amount', conditions: [{}] },
    { id: 'days', canUseCondition: true },
    { id: 'project', type: 'selectProject' },
    { id: 'plain', conditions: [] },
    { id: 'suite', children: [{ id: 'inner', canUseCondition: true }] },
  ];
  expect(conditionKeysOf(fields)).toEqual(['amount', 'days', 'project']);
});

test.each<[Partial<ApprovalFlowNode>, string, string]>([
  [{ approvals: [person('a')], taskType: 'NOTIFIER' }, '审批人', '抄送人'],
  [{ edit: true, sequential: true }, '审批人', '顺序签'],
  [{ edit: true, multi: true, taskType: 'NOTIFIER' }, '抄送人', '抄送人'],
  [
    { agreeAll: true, status: 0, approvals: [person('a', { status: 1 }), person('b', { status: 7 }), person('c')] },
    '会签',
    '并签(审批中，已同意2/3)',
  ],
  [{ status: 0 }, '或签', '或签'],
  [{ taskType: 'NOTIFIER', statusE: 'CANCEL', statusText: '已撤销' }, '抄送人', '已撤销'],
])('the node %j is called %s before the start and %s after it', (fields, before, after) => {
  expect([editorTitle(node(fields)).title, progressTitle(node(fields))]).toEqual([before, after]);
});

test('a choice keeps the fixed people, but replaces leaders whole', () => {
  const approvals = [person('fixed'), person('kept', { editable: true }), person('dropped', { editable: true })];
  const chosen = [person('kept'), person('new')];
  expect(mergePeople(node({ approvals }), chosen)).toEqual([
    approvals[0],
    approvals[1],
    person('new', { editable: true }),
  ]);
  expect(mergePeople(node({ approvals, type: 'serial_manager' }), chosen).map((one) => one.userId)).toEqual([
    'kept',
    'new',
  ]);
});

test.each<[string, Partial<ApprovalFlowNode>, string[]]>([
  ['beside those now proposed', { edit: true, multi: true }, ['c', 'mine']],
  ['in their place where one decides', { edit: true }, ['mine']],
  ['not where nobody can be added any more', {}, ['c']],
])('who was added by hand stays when others are proposed: %s', (_, fields, people) => {
  const step = (ids: string[]) => [node({ ...fields, approvals: ids.map((id) => person(id, { editable: true })) })];
  const [merged] = withAdded(step(['c']), step(['a', 'mine']), step(['a', 'b']));
  expect(merged.approvals?.map(({ userId }) => userId)).toEqual(people);
  expect(withAdded(step(['a']), step(['mine']), step(['a']))).toEqual(step(['mine']));
});

const copy = { taskType: 'NOTIFIER' };
test.each<[Partial<ApprovalFlowNode>[], boolean[]]>([
  [
    [{}, {}, { approvals: [person('a', { status: 5 })] }, { status: 3 }],
    [true, false, true, false],
  ],
  [
    [{ status: 1 }, copy, copy, { status: 0 }, copy],
    [true, true, true, true, false],
  ],
  [
    [copy, copy, { status: 2 }, copy],
    [true, false, true, false],
  ],
])('of the nodes %j these are reached: %j', (fields, reached) => {
  const nodes = fields.map(node);
  expect(nodes.map((_, index) => isReached(nodes, index))).toEqual(reached);
});

test.each<[number, ApprovalInstance, object, string]>([
  [0, {}, {}, ''],
  [0, { self: true }, {}, 'Cancel Comment Urge'],
  [0, { self: true, nextApprover: true }, {}, 'Comment Reject Accept'],
  [0, { nextApprover: true, canTransform: true }, {}, 'More Reject Accept'],
  [1, {}, { orgName: 'a', mayAssign: true }, 'Comment AssignTask'],
  [1, {}, { orgName: 'a' }, 'Comment'],
  [1, {}, { orgName: 'stranger', mayAssign: true }, 'Comment'],
  [2, {}, { orgName: 'a', mayAssign: true }, 'Comment'],
  [3, {}, { canReinitiate: true }, 'Comment Reset'],
])('in status %d, %j seen by %j offers "%s"', (status, fields, viewer, offered) => {
  const keys = buttonsOf({ header: { status }, approveUser: [node({})], ...fields }, viewer);
  expect(keys.join(' ').replaceAll('Button', '')).toBe(offered);
});

test.each<[string | undefined, object, string | undefined]>([
  [undefined, { amount: 1 }, 'ApprovalApply'],
  [undefined, { planPayApply: {} }, undefined],
  ['Tender_Deposit_Return', {}, undefined],
  ['MATERIAL_BUY_APPLY', {}, undefined],
  ['LABOR_CONTRACT_APPLY', { contractApply: { category: 1 } }, undefined],
  ['LABOR_CONTRACT_APPLY', { contractApply: { category: 2 } }, 'ContractRequest'],
  ['STOCK', { stock: { opType: 2, stockOutType: 3 } }, 'OutWastageCreate'],
  ['STOCK', { stock: { opType: 2 } }, 'ReturnOutWarehouseCreate'],
  ['STOCK', { stock: { opType: 1, stockInType: 2 } }, 'ReturnInWarehouseCreate'],
  ['STOCK', { stock: { opType: 1, stockInType: 9 } }, 'TransferInWarehouseCreate'],
  ['STOCK', { stock: { opType: '1', stockInType: '3' } }, 'DirectInWarehouseCreate'],
  ['INVOICE_COMMIT', { invoiceCommit: { version: 'V1' } }, 'InvoiceDetailContent'],
  ['INVOICE_COMMIT', {}, 'ApprovalApply'],
])('a rejected %s with %j starts again at %s', (businessType, inputData, route) => {
  const instance = { self: true, businessType, header: { status: 2, inputData } };
  expect(reinitiationOf(instance)?.[0]).toBe(route);
  expect(reinitiationOf({ ...instance, self: false })).toBeUndefined();
});
