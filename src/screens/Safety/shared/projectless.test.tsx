import { hostModules } from '~/preview/host';
import { projects } from '~/preview/service/data/projects';
import { write } from '~/test/fill';
import { openAbove } from '~/test/flows';
import { screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const { setProjectInfo } = hostModules.StorageModule;
beforeEach(() => setProjectInfo({}));
afterEach(() => setProjectInfo(projects[0]));

test.each([
  ['OtherQuestion', '发起整改', 'other'],
  ['NewPlan', '确定', 'securityCheck/add'],
] as const)('%s asks for a project where none is current', async (form, button, path) => {
  const sent = watchRequests();
  await openAbove(form);
  await tap(button);
  await screen.findAllByText('请选择项目');
  expect(sent(path)).toEqual([]);
});

test('a good patrol goes to the project that is chosen for it', async () => {
  const sent = watchRequests();
  await openAbove('InspectionCreate');
  await write('任务描述', '塔吊正常');
  await tap('提交');
  await screen.findAllByText('请选择项目');
  await tap('关联项目');
  await tap('滨江花园三期');
  await tap('提交');
  await screen.findByText('提交成功');
  await waitFor(() => expect(sent('inspection/add')).toMatchObject([{ projectId: 'p1', result: 1 }]));
});
