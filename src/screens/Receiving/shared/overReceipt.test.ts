import { judgeOverReceipt } from './overReceipt';

const bounded = [
  { startScope: 0, endScope: 10 },
  { startScope: 10, endScope: 30, approveId: 'a' },
];
const open = [...bounded, { startScope: 30, approveId: 'b' }];

test.each([
  ['1.1', 1, bounded, false, false],
  ['120', 100, bounded, true, false],
  ['140', 100, bounded, false, true],
  ['1', 0, bounded, false, true],
  ['1', 0, open, true, false],
  ['900', undefined, bounded, false, false],
])('receiving %s of %s', (receiptCount, residueCount, bands, needsApproval, exceedsMaximum) => {
  expect(judgeOverReceipt({ receiptCount, residueCount }, bands)).toMatchObject({ needsApproval, exceedsMaximum });
});
