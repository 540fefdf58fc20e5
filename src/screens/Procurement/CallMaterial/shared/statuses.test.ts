import { getCallMaterialStatus } from './statuses';

test.each([
  [2, 3, 3],
  [3, 3, 4],
  [2, 1, 1],
  [3, 0, 0],
  [1, 3, undefined],
  [1, '1', undefined],
])('an approval in status %i with a call order in %j merges to %s', (approval, call, merged) => {
  expect(getCallMaterialStatus(approval, call)).toBe(merged);
});
