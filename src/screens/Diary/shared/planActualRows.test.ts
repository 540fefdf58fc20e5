import { differenceOf, getDataSource, getDiffInfo, getGroupColumnsData, getPersonnelNumber } from './planActualRows';

test('rows of one name stand together, with the sums of what was counted', () => {
  const rows = [
    { id: '1', name: '钢筋工', planAmount: '2', actualAmount: 3 },
    { id: '2', name: '木工', planAmount: 5, actualAmount: 0 },
    { id: '1', name: '钢筋工', planAmount: 3 },
    { id: '3', name: '瓦工', planAmount: 1, actualAmount: '' },
  ];
  const shown = getDataSource(getGroupColumnsData(rows), true);
  expect(
    shown.map(({ name, rowSpan, totalPlanAmount, totalActualAmount }) => [
      name,
      rowSpan,
      totalPlanAmount,
      totalActualAmount,
    ]),
  ).toEqual([
    ['钢筋工', 2, 5, 3],
    ['钢筋工', 0, 5, 3],
    ['木工', 1, 5, 0],
    ['瓦工', 1, 1, undefined],
  ]);
  expect(rows[0]).toEqual({ id: '1', name: '钢筋工', planAmount: '2', actualAmount: 3 });
});

test('a group counts as short once one of its rows is', () => {
  const groups = getGroupColumnsData([
    { name: '塔吊', diffAmount: 0 },
    { name: '挖机', diffAmount: 0 },
    { name: '挖机', diffAmount: 2 },
  ]);
  expect(getPersonnelNumber(groups)).toBe(1);
  expect(getDataSource(groups).map(({ name }) => name)).toEqual(['挖机', '挖机']);
});

test.each([
  ['nobody came', 5, 0, '缺5'],
  ['as typed', '3', '4', '多1'],
  ['as planned', 4, 4, '正常'],
  ['not counted yet', 4, null, ''],
  ['emptied again', '', 4, ''],
])('the difference when %s', (_, planAmount, actualAmount, text) => {
  expect(getDiffInfo({ diffAmount: differenceOf({ planAmount, actualAmount }) }).text).toBe(text);
});
