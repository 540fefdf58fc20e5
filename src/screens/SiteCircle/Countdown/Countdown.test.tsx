import dayjs from 'dayjs';
import { NativeModules } from 'react-native';
import { routeNames } from '~/test/flows';
import { act, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { daysOf } from './countdownRules';

const item = { id: '1', content: '复查基坑', projectName: '滨江花园三期', days: -3, contentType: 1, status: 0 };
const page = (...records: object[]) => ({ records, total: records.length, pages: 1, current: 1 });

test.each([
  [0, { prefix: '还有', days: 0, isLate: false }],
  [-1, { prefix: '超时', days: 1, isLate: true }],
  [null, undefined],
])('%p days read %j', (days, shown) => {
  expect(daysOf({ days })).toEqual(shown);
});

test('each tab keeps its own countdowns, whichever answer comes last', async () => {
  const sent = watchRequests();
  await openModule('CountdownIndex');
  await screen.findAllByText(/基坑积水/);
  const release = holdAnswers('countdownDay/page');
  await tap('我发起的');
  await tap('@我的');
  await act(async () => release());
  await waitFor(() => expect(sent('countdownDay/page').map(({ recordOrRectify }) => recordOrRectify)).toContain(2));
  expect((await screen.findAllByText(/基坑积水/)).length).toBeGreaterThan(1);
});

test.each([
  [{ scheme: 'https://x/1' }, true],
  [{}, false],
])('"去处理" opens the record of %j in the host, or says where it is to be done', async (link, isOpened) => {
  watchRequests({ 'countdownDay/get': { ...item, ...link } });
  const open = jest.spyOn(NativeModules.NavigationModule, 'performActionWithUrl');
  await openModule('CountdownDetails', { data: { id: '1' } });
  await tap('去处理');
  if (isOpened) await waitFor(() => expect(open).toHaveBeenCalledWith('https://x/1'));
  else await screen.findByText('请在Vorrim电脑端进行处理');
});

test('the team is seen by those with the right only, down to one member, whose work is not begun from there', async () => {
  const answers: Record<string, unknown> = { 'resource/hasPermission': { hasPermission: 'false' } };
  const sent = watchRequests(answers);
  await openModule('Statistics');
  await screen.findByText('每日处理记录');
  expect(screen.queryByText('团队统计')).toBeNull();

  answers['resource/hasPermission'] = { hasPermission: 'true' };
  answers['team/page/v1'] = page(item);
  await openModule('Statistics');
  await tap('团队统计');
  await tap('全部项目');
  await tap('滨江花园三期');
  await waitFor(() => expect(sent('team/category/total').at(-1)).toEqual({ projectId: 'p1' }));
  await tap('王建军');
  await tap('复查基坑');
  await waitFor(() => expect(routeNames()).toEqual(['Statistics', 'StatisticsTeamPage', 'CountdownDetails']));
  expect(screen.queryByText('去处理')).toBeNull();
});

test('the rows are those of the day chosen last; a failure says so', async () => {
  const answers: Record<string, unknown> = { listByOneDay: new Error('网络不稳') };
  watchRequests(answers);
  await openModule('Statistics');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('无处理事项')).toBeNull();
  answers.listByOneDay = [];
  await tap('加载失败，点击重试');
  await screen.findByText('无处理事项');
});

test('days are marked with what the service has counted; without an answer they stay bare, and it can be asked again', async () => {
  const answers: Record<string, unknown> = { 'countdownDay/calendar': new Error('网络不稳') };
  watchRequests(answers);
  await openModule('Statistics');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('0单')).toBeNull();
  answers['countdownDay/calendar'] = [{ date: dayjs().format('YYYY-MM-DD'), count: 3 }];
  await tap('加载失败，点击重试');
  await screen.findByText('3单');
  expect(screen.getAllByText('0单').length).toBeGreaterThan(0);
});
