import { asTheyAreNow, isSameMaterial, withLibrary } from './rows';

const sand = { id: '1', materialName: '黄砂', unit: '吨', count: '5' };

test('the library fills in what was left empty, and leaves what was typed', () => {
  const known = { supplierMaterial: 'sm6', price: 95, count: 1, remark: '中砂' };
  const typed = new Set(['price', 'count', 'remark']);
  expect(withLibrary({ ...sand, price: '', remark: '晚到' }, known, typed)).toEqual({
    ...sand,
    supplierMaterial: 'sm6',
    price: 95,
    remark: '晚到',
  });
});

test('a row that a picker was given keeps the figures that came meanwhile; one that it changed is as it says', () => {
  const cement = { id: '2', materialName: '水泥' };
  const now = [sand, cement].map((row) => ({ ...row, remainingBudgetCount: 3 }));
  const changed = { ...cement, orderId: 'plan1' };
  expect(asTheyAreNow([changed, { ...sand }], [sand, cement], now)).toEqual([changed, now[0]]);
});

test('a blank at the end makes no other material', () => {
  expect(isSameMaterial(sand, { ...sand, materialName: '黄砂 ', specification: '' })).toBe(true);
});
