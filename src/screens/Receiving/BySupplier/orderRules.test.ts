import type { MaterialRow } from '~/services/Material/material';
import { faultOfOrder, formOf, isOverReceived, type OrderForm, toSent } from './orderRules';

const complete = formOf({ imageList: ['note'], receiptItemInfoList: [{ id: 'a', receiptCount: 1 }] });
const counts = (...list: MaterialRow['receiptCount'][]) => ({
  itemInfoList: list.map((receiptCount) => ({ receiptCount })),
});
const costs = (isHaveCost: boolean, cost: object) => ({ receiptRemark: { isHaveCost, receiptCostRemarkList: [cost] } });

test.each<[Partial<OrderForm>, string | undefined]>([
  [{ imageList: [], ...counts() }, '请上传送货单照片'],
  [counts(), '请至少添加一种材料'],
  [counts('1.2.3', ''), '必须填写材料数量'],
  [counts(0), '必须填写材料数量'],
  [counts('0'), '必须填写材料数量'],
  [counts('0.5', '2.', '1,200'), undefined],
  [{ ...counts('1.2.3'), ...costs(true, {}) }, '领用数量不合法'],
  [costs(true, {}), '额外费用名称不能为空'],
  [costs(true, { remarkName: ' ', remarkCost: '5' }), '额外费用名称不能为空'],
  [costs(false, {}), undefined],
])('submitting with %j says %s', (change, problem) => {
  expect(faultOfOrder({ ...complete, ...change })).toBe(problem);
});

test.each<[MaterialRow, boolean]>([
  [{ receiptType: 2, residueCount: 3, receiptCount: '3.01' }, true],
  [{ receiptType: 2, residueCount: 0, receiptCount: '1' }, true],
  [{ receiptType: 2, residueCount: 0.1, originalReceiptCount: 0.7, receiptCount: '0.8' }, false],
  [{ receiptType: 1, residueCount: 0, receiptCount: '9' }, false],
  [{ receiptType: 3, receiptCount: '9' }, false],
])('%j is over-received: %s', (row, isOver) => {
  expect(isOverReceived(row)).toBe(isOver);
});

test('what "无" hides stays in a draft and leaves a submitted receipt', () => {
  const receiptRemark = { ...costs(false, { remarkName: '卸车' }).receiptRemark, qualityRemark: '浮锈' };
  expect(toSent({ ...complete, receiptRemark }, true).receiptRemark).toEqual(receiptRemark);
  expect(toSent({ ...complete, receiptRemark }, false).receiptRemark).toMatchObject({
    receiptCostRemarkList: [],
    qualityRemark: '',
  });
});

test('figures go out clean; what a draft has of another kind stays', () => {
  const form = { ...complete, ...counts('1,200', '2.', 3, '若干'), ...costs(true, { remarkCost: '1,050.50' }) };
  const { itemInfoList, receiptRemark } = toSent(form, true);
  expect(itemInfoList.map(({ receiptCount }) => receiptCount)).toEqual(['1200', '2', 3, '若干']);
  expect(receiptRemark.receiptCostRemarkList).toEqual([{ remarkCost: '1050.5' }]);
});
