import { actionsOf } from './detail/actions';
import { barsOf, ratioText } from './detail/figures';
import { openingWith, queryOf, showVoided, toggleStatus } from './lists/ledgerFilter';
import { amountText } from './lists/SignRow';
import { ContractInfoSections, warningsOf } from './papers/sections';

test.each([
  [0.29, '29%'],
  [0.123456, '12.34%'],
  ['0.075', '7.5%'],
  [0, '- -'],
  [null, '- -'],
])('the ratio %s reads %s', (ratio, text) => expect(ratioText(ratio)).toBe(text));

test('bars are scaled by the largest figure, also one that a client’s contract does not show', () => {
  expect(
    barsOf({
      category: 6,
      contractAmount: '90',
      signContractAmount: 50,
      reconciliationSettlementAmount: '200',
      accumulatedIncome: 58,
    }),
  ).toEqual([
    { title: '合同额', figure: 50, percent: 25 },
    { title: '审定产值', figure: 0, percent: 0 },
    { title: '已收款', figure: 58, percent: 29 },
    { title: '发票额', figure: 0, percent: 0 },
  ]);
  expect(barsOf({}).map(({ percent }) => percent)).toEqual(Array(5).fill(undefined));
});

test.each([
  [{ status: 1 }, 'Apply Settle Update', '送审', true],
  [{ status: 1 }, 'Settle', '结算', false],
  [{ status: 3 }, 'Apply Settle Update', '结算', false],
  [{ status: 3 }, 'Apply Update', undefined, false],
  [{ status: 4 }, 'Apply Settle Update', undefined, false],
  [{ status: 1, effectiveStatus: 2 }, 'Apply Settle Update', undefined, false],
])('%j with the rights %s', (contract, rights, closing, canEdit) => {
  expect(actionsOf(contract, (code) => rights.includes(code.replace('Contract', '')))).toEqual({ closing, canEdit });
});

test('statuses of the ledger', () => {
  const { choice, query } = openingWith();
  expect(query.inVoided).toEqual([-1]);
  expect(openingWith(4, [3]).query).toEqual({ category: 4, inVoided: [3] });
  expect(queryOf(toggleStatus(toggleStatus(choice, -1), -1)).inVoided).toEqual([1, 5, 4, 3]);
  expect(toggleStatus(choice, 4).statuses).toEqual([4]);
  expect(showVoided({ ...choice, statuses: [1, 6] }, false).statuses).toEqual([1]);
});

test('amounts to sign are grouped and never rounded', () => {
  expect([0, 800, '-1234567.12345'].map(amountText)).toEqual(['--', '800', '-1,234,567.12345']);
});

test('sections hold what the contract has, and warnings are exact', () => {
  const contract = { performanceBondList: [{ marginAmount: 5 }], contractAccessoryList: [{ name: 'a.pdf', url: 'u' }] };
  const filled = (isApprovalDetail: boolean) =>
    ContractInfoSections(contract, isApprovalDetail).flatMap(({ title, items }) =>
      items.length ? `${title}${items.length}` : [],
    );
  expect(filled(false)).toEqual(['合同信息3', '支付信息3', '保证金信息1']);
  expect(filled(true)).toContain('附件信息1');
  expect(
    warningsOf({
      unitPriceTax: '12',
      actualPrice: '10',
      quantity: 120.3,
      surplusAvailableQuantity: 100.1,
      consumption: 400,
    }),
  ).toEqual({
    overPrice: '超价 2.00 (20.00%)',
    overQuantity: '超量 20.2 (5.05%)',
  });
  expect(warningsOf({ unitPriceTax: '9', actualPrice: '10', quantity: 5 })).toEqual({});
});
