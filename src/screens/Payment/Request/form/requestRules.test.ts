import { faultOfRequest, missingBefore, submitQuestion } from './requestRules';
import { buildRequest, initialValues, type RequestValues, requestFromOrder } from './requestValues';

const filled: RequestValues = {
  name: '钢材款',
  applyUserInfo: [{ userId: 'u1', orgName: '陈国强' }],
  supplierInfo: { supplierId: 's1', supplierName: '恒固' },
  contractId: '无',
  applyAmount: '0.3',
  costCategory: 1,
  costCategoryInfo: [{ subjectId: 'steel' }],
};
const sheets = (...amounts: number[]) => amounts.map((applicableAmount) => ({ id: 's', applicableAmount }));
const deducting = (advanceDeductionAmount: string) => ({ isAdvanceDeduction: 1, advanceDeductionAmount });
const split = (...amounts: string[]) => ({ costCategory: 2, costCategoryInfo: amounts.map((amount) => ({ amount })) });
const noCosts = { costCategory: null, costCategoryInfo: null };

test.each<[number, RequestValues, number | undefined, string | undefined]>([
  [1, { name: ' ', supplierInfo: null }, 0, '请输入单据名称'],
  [2, {}, 0, '请选择班组'],
  [2, { teamInfo: { id: 't' }, supplierInfo: null, contractId: null, ...noCosts }, 0, undefined],
  [3, { supplierInfo: {} }, 0, '请选择收款单位'],
  [3, { contractId: null }, 0, '请选择分包工程'],
  [6, { contractId: null }, 0, '请选择合同'],
  [6, { relateInvoice: [], applyAmount: '' }, 0, '请选择关联发票'],
  [7, {}, 0, '请选择关联采购单'],
  [1, { applyAmount: '' }, 9, '请输入申请支付金额'],
  [1, { relateSettlement: sheets(0.1, 0.2), ...noCosts }, 0, undefined],
  [1, { relateSettlement: sheets(0.29) }, 9, '请检查申请支付金额'],
  [1, { relateSettlement: [...sheets(0.29), { id: 'open' }] }, 9, '请检查申请支付金额'],
  [6, { relateInvoice: [{ id: 'i', taxAmount: 0.2 }] }, 0, '请检查申请支付金额'],
  [7, { relatePurchase: [{ id: 'o', totalPrice: '0.2' }] }, 0, '请检查申请支付金额'],
  [1, { relateSettlement: sheets(0), ...noCosts }, 0, '请选择成本分类'],
  [1, {}, 9, '请选择是否使用预付款抵扣'],
  [1, deducting(''), 9, '请输入抵扣金额'],
  [1, deducting('0.31'), 0.1, '抵扣金额不得大于申请支付金额'],
  [1, deducting('0.3'), 0.1, '抵扣金额不得大于预付款可用金额'],
  [1, deducting('0.3'), undefined, undefined],
  [1, { ...deducting('99'), isAdvanceDeduction: 0 }, 9, undefined],
  [5, { costCategoryInfo: [] }, 0, '请选择分类明细'],
  [5, split('0.1', '0.2'), 0, undefined],
  [5, split('0.1', '0.3'), 0, '请分配完付款金额'],
])('type %s with %j and an advance of %s: %s', (type, values, advance, problem) => {
  expect(faultOfRequest(type, { ...filled, ...values }, advance)?.[1]).toBe(problem);
});

test.each([
  ['subpackageInfo', 3, {}, '请先选择收款单位'],
  ['contractId', 3, filled, '请先选择分包工程'],
  ['contractId', 2, {}, '请先选择班组'],
  ['relateSettlement', 1, { ...filled, contractId: null }, '请先选择合同'],
  ['relateSettlement', 2, { teamInfo: { id: 't' } }, undefined],
  ['relatePurchase', 7, { ...filled, contractId: null }, undefined],
] as const)('before %s of type %s', (key, type, values, message) => {
  expect(missingBefore(key, type, values)).toBe(message);
});

test('paying less than a purchase order is asked about', () => {
  const ask = (applyAmount: string) => submitQuestion(7, { applyAmount, relatePurchase: [{ id: 'o', totalPrice: 5 }] });
  expect(ask('5.00')).toBe('是否确认提交?');
  expect(ask('4.99')).toMatch(/^采购单只能使用一次/);
});

const project = { projectId: 'p1' };

test("a request for a purchase order has neither the order's id nor its type, and no payee from the defaults", () => {
  const loaded = requestFromOrder({
    id: 'order4',
    type: 1,
    name: '水泥',
    totalPrice: 5,
    processId: 'approval of the order',
    status: 3,
    creatorName: '王建军',
    gmtCreate: '2026-01-01',
  });
  const start = { type: 7, loaded, defaults: { supplierId: 'other', expectedPaymentMethod: 1 } };
  const request = buildRequest(start, project, initialValues(start, { userId: 'u1', orgName: '陈国强' }));
  expect(request).toMatchObject({ type: 7, name: '水泥', applyAmount: 5, applyUser: 'u1', expectedPaymentMethod: 1 });
  expect(request.relatePurchase).toMatchObject([{ id: 'order4' }]);
  for (const key of ['id', 'supplierId', 'supplierInfo', 'processId', 'status', 'creatorName', 'gmtCreate'])
    expect(request).not.toHaveProperty(key);
});

test('nothing that a change has replaced is sent again', () => {
  const loaded = {
    ...deducting('0.1'),
    actualAmount: 0.2,
    advanceAmount: 9,
    teamId: 'a',
    teamName: '旧班组',
    contractId: 'ct1',
    contractName: '旧合同',
    relateInvoice: [{ id: 'i' }],
  };
  const values = { ...filled, isAdvanceDeduction: 0, teamInfo: { id: 'b', name: '新班组' } };
  const request = buildRequest({ type: 1, id: 'pay1', loaded }, project, values);
  expect(request).toMatchObject({ id: 'pay1', teamId: 'b', teamName: '新班组', contractId: '无', actualAmount: 0.3 });
  for (const key of ['advanceDeductionAmount', 'advanceAmount', 'contractName', 'relateInvoice'])
    expect(request).not.toHaveProperty(key);
});
