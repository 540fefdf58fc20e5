/*
 * Checks how filter values become request parameters, first on the function alone and then through
 * the whole report screen. The screen tests serve made-up tables and look at the requests, the
 * colour of cells and where a tapped cell leads.
 */
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { handleBeforeSearch } from './reportFilter';

test.each([
  [
    'a range goes by its own two names',
    { days: ['2024-01-01', '2024-02-01'] },
    { start: '2024-01-01', end: '2024-02-01' },
  ],
  ['what was never set asks for nothing', {}, {}],
  ['anything else goes by its key', { name: '钢' }, { name: '钢' }],
])('%s', (_, values, expected) => {
  // The first field has two dataKeys, so its pair of days is split over start and end; the second
  // has none and keeps its own key. An unset field may also come out as undefined, since toEqual
  // ignores such properties.
  const fields = [{ key: 'days', dataKeys: ['start', 'end'] }, { key: 'name' }];
  expect(handleBeforeSearch(fields, values)).toEqual(expected);
});

test('a link names the report and its project, filters come last, and a cell leads on', async () => {
  const sent = watchRequests();
  await openAbove('ReportScreen', {
    type: 'project',
    code: 'material',
    title: '报表',
    projectId: 'p2',
    materialName: '砖',
  });
  await screen.findByText('材料采购对比表');
  // The link knows its project by the id alone.
  await screen.findByText('杭州城西实验小学迁建工程');
  await fireEventAsync.press(await screen.findByLabelText('筛选'));
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入'), '螺纹钢');
  await tap('确认');
  await tap('螺纹钢');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('MaterialBoardDetail'));
  // The type and code of the link are joined into "project/material", and the title isn't sent. In
  // the second request the filter's "螺纹钢" has replaced the link's "砖", while the project stays.
  expect(sent('report/base/get')).toEqual([
    { type: 'project/material', params: { projectId: 'p2', materialName: '砖' } },
    { type: 'project/material', params: { projectId: 'p2', materialName: '螺纹钢' } },
  ]);
});

test('differences below zero are red, whether they lead on or not', async () => {
  // The title over two columns covers "3.2" and "-3.2", which leaves "-3.2%" under "总价对比". The
  // negative number must therefore find its title although it isn't the first cell beneath it.
  const cells = ['3.2', '-3.2', '-3.2%'].map((data) => ({ data }));
  const sent = watchRequests({
    'report/base/get': {
      data: [
        // The second column shares the first one's title.
        { band: 'title', cells: [{ data: '单价对比', colSpan: 2 }, { data: '总价对比' }] },
        { cells },
      ],
    },
  });
  await openAbove('ReportScreen', { projectId: '' });
  // The style has to be an array for this check, with the red as an entry of its own.
  expect((await screen.findByText('-3.2')).props.style).toContainEqual({ color: '#FF3b30' });
  expect(screen.getByText('-3.2%').props.style).not.toContainEqual({ color: '#FF3b30' });
  // A link that names no project means the current one.
  expect(sent('report/base/get')[0]).toMatchObject({ params: { projectId: 'p1' } });
});

test('a cell that leads to a screen of a newer version says so', async () => {
  // The link names a screen and its query in one string. No such screen is registered, so the tap
  // must end in a message instead of a navigation.
  const cells = [{ data: '详情', linkUrl: 'ScreenOfTomorrow?id=1' }];
  watchRequests({ 'report/base/get': { data: [{ band: 'title', cells: [{ data: '操作' }] }, { cells }] } });
  await openAbove('ReportScreen');
  await tap('详情');
  await screen.findByText('当前版本不支持查看，请更新应用');
});
