import { placePopover } from './placePopover';

const window = { width: 390, height: 800 };
const menu = { width: 150, height: 200 };
const anchor = (x: number, y: number) => ({ x, y, width: 60, height: 20 });

test.each([
  ['below its anchor', anchor(165, 100), 'bottom', { isAbove: false, left: 120, top: 128, pointer: 75 }],
  ['above it where wanted', anchor(165, 400), 'top', { isAbove: true, left: 120, top: 192, pointer: 75 }],
  ['above it when there is no room below', anchor(165, 700), 'bottom', { isAbove: true, top: 492 }],
  ['below it when there is no room above', anchor(165, 100), 'top', { isAbove: false, top: 128 }],
  ['within the left edge, still pointing at it', anchor(0, 100), 'bottom', { left: 8, pointer: 22 }],
  ['within the right edge', anchor(330, 100), 'bottom', { left: 232, pointer: 128 }],
] as const)('a popover stands %s', (_, at, placement, expected) => {
  expect(placePopover(at, menu, window, placement)).toMatchObject(expected);
});
