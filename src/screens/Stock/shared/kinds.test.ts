import { savedRowsOf, stockDirections } from './kinds';

const rows = [{ materialName: '水泥', count: 12 }];

test.each([
  ['in', { itemInfoVOList: rows, itemInfoList: [] }],
  ['in', { itemInfoVOList: [], itemInfoList: rows }],
  ['out', { itemInfoVOList: rows, itemInfoList: [] }],
  ['out', { itemInfoVOList: null, itemInfoList: rows }],
  ['out', { itemInfoVOList: [], itemList: rows }],
] as const)('the rows of a saved stock-%s are found in %j', (direction, saved) => {
  const way = stockDirections[direction];
  expect(savedRowsOf(way, saved)).toEqual([{ materialName: '水泥', count: 12, [way.countKey]: 12 }]);
});
