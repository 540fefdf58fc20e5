import { endDayOf, faultOfEnd, faultOfHours, sayTime, toForm, toRule } from './calcRule';

test.each([
  ['18:00', '02:00', '第二天', undefined],
  ['18:00', '02:00', '当天', '结束时间不能小于开始时间'],
  ['08:00', '20:00', '当天', undefined],
  ['08:00', '20:00', '第二天', '加班设置时间间隔不能超过24小时'],
  ['08:00', '08:00', '第二天', undefined],
  ['09:00', '10:00', '当天', undefined],
  [undefined, '20:00', '当天', undefined],
])('overtime from %s until %s on the day %s: %s', (start, end, day, fault) => {
  expect(faultOfEnd(start, end, day)).toBe(fault);
});

test('a new start rewords the end', () => {
  expect(sayTime(endDayOf('18:00', '20:00'), '20:00')).toBe('当天下午20:00');
  expect(sayTime(endDayOf('21:00', '20:00'), '20:00')).toBe('第二天下午20:00');
  expect(sayTime(endDayOf('18:00', '02:00'), '02:00')).toBe('第二天上午02:00');
});

test('hours are compared as numbers', () => {
  expect(faultOfHours({ minHours: 9, workConvert: 10 }, 'minHours')).toBeUndefined();
  expect(faultOfHours({ minHours: 8, workConvert: 8 }, 'minHours')).toBeUndefined();
  expect(faultOfHours({ minHours: 10, workConvert: 9 }, 'minHours')).toBe('最小工时不能大于标准工时');
  expect(faultOfHours({ minHours: 10, workConvert: 9 }, 'workConvert')).toBe('标准工时不能小于最小工时');
});

test('a rule without figures gets the usual ones', () => {
  expect(toRule('r1', toForm({ id: 'r1', minHours: 0, overStartTime: null }))).toEqual({
    id: 'r1',
    isOpenLimit: 0,
    isOpenOvertime: 0,
    minHours: 8,
    workConvert: 8,
    overCalcRule: 2,
    overStartTime: '00:00',
    overEndTime: '00:00',
  });
});

test('times that nobody chose are still to be chosen when the rule is opened again', () => {
  const saved = toRule('r1', toForm({ id: 'r1' }));
  expect(toForm(saved)).toMatchObject({ overStartTime: undefined, overEndTime: undefined });
  expect(toForm({ ...saved, isOpenOvertime: 1 })).toMatchObject({ overStartTime: '00:00', overEndTime: '00:00' });
});
