import { openAbove, routeNames } from '~/test/flows';
import { screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

test('one person at most is chosen, also from the search, and handed over once', async () => {
  const [call, urged] = [jest.fn(), jest.fn()];
  await openAbove('Contacts', { call, urged });
  await tap('林晓燕');
  await tap('赵敏');
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  await tap('赵敏');
  await tap('催促处理');
  expect(urged).not.toHaveBeenCalled();

  await tap('林晓燕');
  await tapTwice('催促处理');
  expect(urged.mock.calls).toMatchObject([[[{ userId: 'u2', phone: '13800010002' }]]]);
  expect(call).not.toHaveBeenCalled();
  expect(routeNames()).not.toContain('Contacts');
});

test('a picker that only calls has no other button; its people can be loaded again', async () => {
  const answers: Record<string, unknown> = { listCompanyOrProject: new Error('没有网络') };
  watchRequests(answers);
  await openAbove('Contacts', { hideUrge: true });
  await screen.findAllByText('没有网络');
  delete answers.listCompanyOrProject;
  await tap('立即刷新');
  await tap('林晓燕');
  expect(screen.queryByText('催促处理')).toBeNull();
  await tap('打电话');
  expect(routeNames()).not.toContain('Contacts');
});
