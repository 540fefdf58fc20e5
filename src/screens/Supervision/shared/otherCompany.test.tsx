import type { RouteName } from '~/navigation/RouteParams';
import { getRootStore } from '~/stores/RootStore';
import { act, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const switchCompany = () => act(async () => getRootStore().setCompanyInfo({ id: 'c2', name: '另一家公司' }));

test('nobody of another company is reminded in place of those who were shown', async () => {
  const answers: Record<string, unknown> = { 'todo/getConfig': { users: [{ userId: 'u2', orgName: '林晓燕' }] } };
  const sent = watchRequests(answers);
  await openModule('UnFinishedTodoList');
  await screen.findByText(/林晓燕/);
  answers['todo/getConfig'] = new Error('没有网络');
  await switchCompany();
  await screen.findByText('没有网络');
  expect(screen.queryByText(/林晓燕/)).toBeNull();
  await tap('发送消息批量提醒');
  expect(sent('todo/takePush')).toHaveLength(0);
});

test.each<[RouteName, string]>([
  ['AbnormalUsageProjectList', 'record/summary-project'],
  ['ManagerSuggest', 'management/list'],
  ['SuperviseAllRiskProject', 'supervise/company/home'],
  ['SuperviseSetting', 'supervise/config/get'],
])('%s is loaded anew for another company', async (route, path) => {
  const sent = watchRequests();
  await openModule(route);
  await waitFor(() => expect(sent(path)).toHaveLength(1));
  await switchCompany();
  await waitFor(() => expect(sent(path)).toHaveLength(2));
});
