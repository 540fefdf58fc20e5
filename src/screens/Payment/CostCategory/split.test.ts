import { checkSplit, getUnallocated } from './split';

const line = (amount: number | string, subjectName = '钢材') => ({ subjectName, subjectId: 'cs-1', amount });
const entry = { amount: '' };

test.each([
  [1000, [line('600'), line('400'), entry], 0],
  [1000, [line('600'), line('399.99')], 0.01],
  ['100', [line(99.9)], 0.1],
  [0.3, [line('0.1'), line('0.2')], 0],
  [100, [line('80'), line('30')], -10],
  [100, [line('12.3.4'), line('30')], 70],
])('of %p the lines %j leave %p', (total, lines, left) => {
  expect(getUnallocated(total, lines)).toBe(left);
});

test.each([
  [[line('1000'), entry], '至少填写2行'],
  [[line('600'), line('400', ''), entry], '请完善成本分类和合同金额'],
  [[line('1000'), line('')], '请完善成本分类和合同金额'],
  [[line('1000'), line('1.2.3')], '请完善成本分类和合同金额'],
  [[line('600'), line('399.99'), entry], '请分配完付款金额'],
  [[line('600'), line('400'), entry], undefined],
])('%j: %s', (lines, message) => {
  const checked = checkSplit(lines, { total: 1000, hasAmount: true, amountName: '合同金额' });
  expect(checked.message).toBe(message);
  if (!message) expect(checked.lines).toEqual(lines.slice(0, 2));
});
