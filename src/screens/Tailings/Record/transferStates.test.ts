import { stateOf } from './transferStates';

test.each([
  [1, 'waiting', '发货', 'takeIn', true],
  [2, 'arrived', '发货', undefined, false],
  [3, 'waiting', '收货', 'revoke', false],
  [4, 'arrived', '收货', undefined, false],
  [5, 'revoked', '收货', 'registerAgain', false],
  [9, 'revoked', '收货', undefined, false],
  [null, 'revoked', '收货', undefined, false],
])('state %s: lorry %s, the other side %s, offers %s', (stateType, lorry, side, action, canComplain) => {
  expect(stateOf({ stateType, contactPhone: '138' })).toEqual({ lorry, side, action, canComplain });
});

test('what was just sent is not to be revoked at once; without a number nobody can be called', () => {
  expect(stateOf({ stateType: 3 }, true).action).toBeUndefined();
  expect(stateOf({ stateType: 5 }, true).action).toBe('registerAgain');
  expect(stateOf({ stateType: 1, contactPhone: '' }).canComplain).toBe(false);
});
