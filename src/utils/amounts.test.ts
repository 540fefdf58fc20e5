import formatAmountInWords, {
  CompareNum,
  calcListTotal,
  calcTotal,
  clearNoNum,
  clearNoNumDot,
  priceFixed,
  sumOf,
} from './amounts';

test.each([
  ['a1b2', '12', '12'],
  ['1,200', '1200', '1200'],
  ['12.3.4', '1234', '12.34'],
  ['.5', '5', '0.5'],
  ['3..5', '35', '3.5'],
  ['5.', '5', '5.'],
  ['-3.5', '35', '3.5'],
  ['kg', '', ''],
])('typing %s leaves %s, with decimals %s', (text, whole, decimal) => {
  expect([clearNoNum(text), clearNoNumDot(text)]).toEqual([whole, decimal]);
});

test.each([
  [0.3, 0.1, 0.2],
  ['10', 3, 7],
  ['12kg', 2, 10],
  [0, 5, -5],
  ['', 3, null],
  [null, 3, null],
  [3, undefined, null],
])('%p exceeds %p by %p', (a, b, difference) => {
  expect(CompareNum(a, b)).toBe(difference);
});

test.each([
  [1.23456, 1.2346],
  [-1.23455, -1.2345],
  [1.00005, 1.0001],
  ['2.5', 2.5],
  ['kg', Number.NaN],
  [0, 0],
  ['', ''],
  [null, null],
])('%p has the price %p', (value, price) => {
  expect(priceFixed(value)).toBe(price);
});

test('a product takes what is empty as zero and gives nothing for what is missing', () => {
  expect(calcTotal({ count: '3', price: 0.1 }, ['count', 'price'])).toBe(0.3);
  expect(calcTotal({ count: 3, price: null }, ['count', 'price'])).toBe(0);
  expect(calcTotal({ count: 3 }, ['count', 'price'])).toBeUndefined();
  expect(calcTotal({})).toBe(1);
});

test.each([
  [[{ amount: 0.1 }, { amount: 0.2 }], ['amount'], 0.3],
  [
    [
      { amount: 5, sign: 1 },
      { amount: 2, sign: -1 },
    ],
    ['amount', 'sign'],
    3,
  ],
  [[{ count: 2, price: '3.5' }, { count: 1 }], ['count', 'price'], undefined],
  [
    [
      { count: 2, price: '3.5' },
      { count: 1, price: null },
    ],
    ['count', 'price'],
    7,
  ],
  [[{}, {}, {}], undefined, 3],
  [[], ['amount'], 0],
  [null, ['amount'], undefined],
])('the rows %j come to the total of %j: %p', (rows, keys, total) => {
  expect(calcListTotal(rows, keys)).toBe(total);
});

test.each([
  [0, '零元整'],
  [0.01, '壹分'],
  [0.1, '壹角'],
  [0.35, '叁角伍分'],
  [10, '壹拾元整'],
  [1409.5, '壹仟肆佰零玖元伍角'],
  [6007.14, '陆仟零柒元壹角肆分'],
  [16409.02, '壹万陆仟肆佰零玖元零贰分'],
  [100000, '壹拾万元整'],
  [107000.53, '壹拾万柒仟元伍角叁分'],
  [1000000.5, '壹佰万元伍角'],
  [20030004, '贰仟零叁万零肆元整'],
  [100100001.01, '壹亿零壹拾万零壹元零壹分'],
  [1000000000000, '壹万亿元整'],
  [-325.04, '负叁佰贰拾伍元零肆分'],
  ['88.805', '捌拾捌元捌角壹分'],
  [-0.001, '零元整'],
  ['面议', ''],
  [undefined, ''],
  [Number.NaN, null],
])('%p in words is %s', (amount, words) => {
  expect(formatAmountInWords(amount)).toBe(words);
});

test.each([
  [12, '十二'],
  [10110.05, '一万零一百一十点零五'],
  [-0.5, '负零点五'],
])('%p is read %s', (number, words) => {
  expect(formatAmountInWords(number, false)).toBe(words);
});

test.each([
  [[0.1, 0.2], 0.3],
  [['100.1', 200.2, null, '', '.', undefined], 300.3],
  [null, 0],
])('the sum of %j is %d', (figures, sum) => {
  expect(sumOf<unknown>(figures)).toBe(sum);
  expect(
    sumOf(
      figures?.map((amount) => ({ amount })),
      'amount',
    ),
  ).toBe(sum);
});
