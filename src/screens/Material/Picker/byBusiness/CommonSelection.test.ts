import type { MaterialRow } from '~/services/Material/material';
import { CommonSelection } from './CommonSelection';

const typed: MaterialRow = { supplierMaterial: 'a', consumption: '5', price: '9', remarks: '急用', actualPrice: 8 };
const plan = { orderId: 'p1', materials: [] };

function select(value: MaterialRow, selectedOrderId?: string) {
  const typedKeys = new Set(['consumption', 'price', 'remarks']);
  return new CommonSelection({ value: [value], selectedOrderId, typedKeys });
}

test('a material that is unticked by mistake and ticked again is as it was typed', () => {
  const selection = select(typed);
  const row = { supplierMaterial: 'a', consumption: 60, price: 8 };
  selection.onSelect(row, false);
  selection.onSelect(row, true);
  expect(selection.list).toMatchObject([typed]);

  const ofPlan = select({ ...typed, purchasePlanId: 'p1' }, 'p1');
  const line = { ...row, orderId: 'p1' };
  ofPlan.takeFromPlan(plan, line, false);
  ofPlan.takeFromPlan(plan, line, true);
  expect(ofPlan.list).toMatchObject([{ ...typed, purchasePlanId: 'p1' }]);
});

test("a plan's line brings its quantity, and leaves what it doesn't say as it was typed", () => {
  const selection = select(typed);
  selection.takeFromPlan(plan, { supplierMaterial: 'a', consumption: 60, price: 0, remarks: '', orderId: 'p1' }, true);
  expect(selection.list).toMatchObject([{ ...typed, consumption: 60, purchasePlanId: 'p1' }]);
});

test('rows of another plan are not given up unasked, though the document names no plan', () => {
  expect(select({ ...typed, purchasePlanId: 'p2' }).isOtherPlan(plan)).toBe(true);
  expect(select({ ...typed, purchasePlanId: 'p1' }).isOtherPlan(plan)).toBe(false);
  expect(select(typed).isOtherPlan(plan)).toBe(false);
});

test('a material that its list names otherwise has a name in the table', () => {
  const selection = select(typed);
  selection.onSelect({ supplierMaterial: 'b', name: '黄砂', specificationType: '中砂', unitName: '吨' }, true);
  expect(selection.list[1]).toMatchObject({ materialName: '黄砂', specification: '中砂', unit: '吨' });
});
