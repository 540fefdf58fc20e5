import { daysAgo } from '~/preview/service/data/dates';
import { getMatchGroupItem } from './listRules';
import { footerOf } from './operations';
import { buildOrder, projectOfOrder, startValues } from './orderRules';
import { getDate } from './shared/orderStatus';

test.each([
  [null, [], []],
  [['reply'], ['reply'], []],
  [['approval', 'reply'], ['approval', 'reply'], []],
  [['approval', 'unheard-of', 'close', 'reject'], ['approval', 'close', 'reject'], []],
  [
    ['reply', 'close', 'approval', 'processStart'],
    ['approval', 'processStart'],
    ['reply', 'close'],
  ],
  [['reject', 'close', 'edit', 'restart'], [], ['reject', 'close', 'edit', 'restart']],
])('%j are offered as %j, and behind 更多 as %j', (given, buttons, more) => {
  expect(footerOf(given)).toEqual({ buttons, more });
});

const current = { projectId: 'p1', projectName: '滨江花园三期' };
const here = { id: 'p1', title: '滨江花园三期' };

test.each([
  ['from nothing', undefined, false, here],
  ['a photo', { photos: [] }, false, here],
  ['a note', { problemDesc: '漏水' }, true, undefined],
  ['an order with its project', { projectId: 'p2', projectName: '小学' }, false, { id: 'p2', title: '小学' }],
  ['an order of the current project', { projectName: '滨江花园三期' }, false, here],
  ['an order from elsewhere', { projectName: '小学' }, false, undefined],
])('the project of a new order: %s', (_, start, isSelectProject, project) => {
  expect(projectOfOrder(start, current, isSelectProject)).toEqual(project);
});

test('an order raised again takes over its problem, and neither its past nor a deadline that has passed', () => {
  const earlier = {
    id: 'rectify-1',
    status: 2,
    problemDesc: '漏水',
    typeText: '质量问题',
    rectifierId: 'u3',
    rectifierName: '王建军',
    expiryDate: daysAgo(1),
    message: [{ message: '已关闭' }],
  };
  const values = { ...startValues(earlier), project: here };
  expect(JSON.parse(JSON.stringify(buildOrder(values)))).toEqual({
    problemDesc: '漏水',
    photos: [],
    projectId: 'p1',
    projectName: '滨江花园三期',
    rectifierSelected: 1,
    rectifierId: 'u3',
    rectifierName: '王建军',
    inspectors: [],
    type: 4,
  });
  expect(startValues({ expiryDate: daysAgo(0) }).expiryDate).toBe(daysAgo(0));
});

test('a month is the summary of exactly that month', () => {
  const months = [{ month: '12', totalCount: 1 }, { month: '12' }, { month: 11 }];
  expect(getMatchGroupItem(months, { month: '12' })).toBe(months[0]);
  for (const month of [12, null, '11']) expect(getMatchGroupItem(months, { month })).toBeUndefined();
  expect(getMatchGroupItem(undefined, { month: '12' })).toBeUndefined();
});

test('a row tells today and yesterday from other days of the month', () => {
  expect(getDate(`${daysAgo(0)} 07:05`)).toBe('今天 07:05');
  expect(getDate(`${daysAgo(1)} 23:59`)).toBe('昨天 23:59');
  expect(getDate('2024-02-03 10:00')).toBe('03日 10:00');
});
