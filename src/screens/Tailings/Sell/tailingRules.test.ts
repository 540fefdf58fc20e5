import { bodyOf, checkTailing, isContact, type SavingKind, valuesOf } from './tailingRules';

const filled = { photoUrl: ['a'], tailingsName: '方木', number: '3', unit: '根' };

test.each<[SavingKind, object, string | undefined]>([
  ['add', { ...filled, photoUrl: [], tailingsName: '' }, '请上传尾料照片'],
  ['edit', { ...filled, tailingsName: ' ', number: '' }, '请选择尾料名称'],
  ['add', { ...filled, number: '' }, '请输入大于0的数量'],
  ['putOnSale', { ...filled, number: '0.00' }, '请输入大于0的数量'],
  ['takeOffSale', { ...filled, number: '' }, '请输入数量'],
  ['edit', { ...filled, number: '0', unit: null }, '请输入尾料单位'],
  ['edit', { ...filled, number: '0' }, undefined],
])('%s with %j: %s', (kind, values, message) => {
  expect(checkTailing(values, kind)?.[1]).toBe(message);
});

test('a stored tailing is sent as it was, with its photos as addresses', () => {
  const item = { id: 't', ...filled, number: 0.5, model: null, photoUrl: ['a', { url: 'b' }], projectId: 'p1' };
  expect(bodyOf(valuesOf(item))).toEqual({
    ...filled,
    number: '0.5',
    brand: '',
    model: '',
    remark: '',
    photoUrl: ['a', 'b'],
  });
});

test.each([
  ['王建军', '13800000001', true],
  ['王建军', '138000000012', false],
  [' ', '13800000001', false],
  ['王建军', '', false],
])('%j with %j can be called: %s', (name, phone, result) => {
  expect(isContact(name, phone)).toBe(result);
});
