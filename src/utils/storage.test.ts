import { device, getItem, removeItem, setItem } from './storage';

test('values come back as they were, and what was never stored is nothing', async () => {
  expect(await getItem('hint')).toBeUndefined();
  expect(await setItem('hint', true)).toBe(true);
  expect(await getItem('hint')).toBe(true);
  await removeItem('hint');
  expect(await getItem('hint')).toBeUndefined();
});

test('a broken value reads as nothing', async () => {
  device().set('vorrim:draft', '{"rows":');
  expect(await getItem('draft')).toBeUndefined();
});

test('a value that could not be stored is reported as such', async () => {
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  expect(await setItem('draft', circular)).toBe(false);
  jest.spyOn(device(), 'set').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  expect(await setItem('draft', 1)).toBe(false);
});
