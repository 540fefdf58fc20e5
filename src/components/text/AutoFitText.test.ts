import { fitText } from './AutoFitText';

test.each([
  ['a'.repeat(20), 70, 40, 12.5, 3],
  ['a'.repeat(8), 70, 40, 14, 4],
  ['累计完成产值', 58, 40, 13.5, 2],
  ['累计完成产值', 4, 40, 8, 4],
  ['累计完成产值', -3, 40, 8, 4],
  ['累计完成产值', 58, undefined, 14, undefined],
  ['', 58, 40, 14, 1],
  ['累计完成产值', undefined, 40, 14, 1],
])('%p in a box of %p by %p gets size %p on %p lines', (text, width, height, fontSize, numberOfLines) => {
  expect(fitText({ text, width, height })).toEqual({ fontSize, numberOfLines });
});
