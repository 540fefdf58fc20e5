import { findRoute, getInitRoute, joinRoutes } from './lookup';
import type { RouteMap } from './types';

const screen = () => null;
const routes: RouteMap = {
  Diary: { screen, path: 'diary/index' },
  Frame: { screen, routes: { Mine: { screen, path: 'mine/index' } } },
  Circle: { screen, path: 'circle/index', routes: { Post: { screen, path: 'circle/post' } } },
};

test.each([
  ['Diary', 'Diary', 'Diary'],
  ['diary/index', 'Diary', 'Diary'],
  ['/diary/index', 'Diary', 'Diary'],
  ['Mine', 'Frame', undefined],
  ['mine/index', 'Frame', undefined],
  ['circle/post', 'Circle', 'Post'],
  ['constructor', undefined, undefined],
  ['', undefined, undefined],
])('%j starts at %s and as a link opens %s', (path, start, link) => {
  expect(getInitRoute(routes, path)).toBe(start);
  expect(findRoute(routes, path)).toBe(link);
});

test.each([
  [{ Pay: { screen: () => null } }, 'The route Pay belongs to both wages and payments'],
  [{ Plan: { screen: () => null, path: 'pay/index' } }, 'The link path pay/index belongs to both Pay and Plan'],
])('two owners stop the start: %#', (payments, message) => {
  expect(() => joinRoutes({ wages: { Pay: { screen: () => null, path: 'pay/index' } }, payments })).toThrow(message);
});
