/*
 * Tests the filtering and grouping of projects directly, then walks through the list and detail
 * screens as a user would. The screen tests wait for loaded texts before they press or compare
 * anything.
 */
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { menus, shownProjects } from './healthProjects';

/**
 * c is completed, so it appears only when hasCompleted is true, although its dates would match. b
 * has 0 for its dates and d has none, so dates[1] leaves out both.
 */
const projects = [
  { projectId: 'a', proType: 1, capitalStatusInt: 3, dateExplainInt: 1 },
  { projectId: 'b', proType: 2, capitalStatusInt: 1, dateExplainInt: 0 },
  { projectId: 'c', proType: 3, capitalStatusInt: 3, dateExplainInt: 1 },
  { projectId: 'd', proType: 1, capitalStatusInt: 3 },
];
/**
 * The options are taken by position, so reordering them in menus changes what the cases below
 * choose.
 */
const [funds, dates] = menus.map(({ options }) => options);

test.each([
  [
    'all under construction',
    [funds[0], dates[0]],
    false,
    ['a 在建直营项目(2)', 'd 在建直营项目(2)', 'b 在建联营项目(1)'],
  ],
  [
    'those in danger, completed ones among them',
    [funds[3], dates[0]],
    true,
    ['a 在建直营项目(2)', 'd 在建直营项目(2)', 'c 竣工项目(1)'],
  ],
  ['those in time', [funds[0], dates[1]], false, ['a 在建直营项目(1)']],
])('%s', (_, choices, hasCompleted, expected) => {
  // The comparison covers order and headings together: d moves ahead of b to join a in its
  // section, and the number in a heading counts the rows left after filtering, 2 or 1.
  const shown = shownProjects(projects, { choices, hasCompleted });
  expect(shown.map(({ projectId, section }) => `${projectId} ${section}`)).toEqual(expected);
});

test('a project in danger leads to its overview and on to what is wrong there', async () => {
  await openAbove('ProjectHealthList', { isHealthy: 1 });
  await screen.findByText('滨江花园三期');
  await fireEventAsync.press(screen.getAllByText('资金健康度')[0]);
  await tap('危险');
  await waitFor(() => expect(screen.queryByText('城西实验小学')).toBeNull());
  await fireEventAsync.press(screen.getAllByText('资金健康度')[0]);
  await fireEventAsync.press(screen.getAllByText('全部')[0]);
  await tap('滨江花园三期');
  await screen.findByText('整改未完成');
  await fireEventAsync.press(screen.getByLabelText('查看更多异常'));
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ProjectList'));
});

test('a joint project shows its funds alone, and an empty answer no broken figures', async () => {
  watchRequests({ 'associate/get': {} });
  // Type 2 makes the page treat the project as not direct, so the three sections looked for below
  // must be missing.
  await openAbove('WorkBenchProjectDetail', { projectId: 'p2', managementType: 2 });
  await screen.findByText('可用资金/万元');
  for (const title of ['材料', '工作足迹', '收支']) expect(screen.queryByText(title)).toBeNull();
  expect(screen.queryByText(/undefined|NaN|null|^0\.00$/)).toBeNull();
});
