import { currentNavigator } from '~/navigation/navigate';
import { act, fireEvent, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { delayAnswer, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

/** The next answer on that path waits until it is let go. */
function hold(path: string) {
  const release = delayAnswer(path);
  return () =>
    act(async () => {
      release();
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
}

async function rename(name: string) {
  await tap('项目名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入你要修改的项目名称'), name);
  await tap('确定');
}

async function switchTo(id: string) {
  await tap('切换项目');
  await screen.findByText('创建项目');
  const navigator = currentNavigator();
  const params = navigator?.getCurrentRoute()?.params as { selectedProject(id: string): void };
  await act(async () => {
    params.selectedProject(id);
    navigator?.goBack();
  });
}

test('the older of two reloads does not take a decision back', async () => {
  await openModule('MembersReviewed', { projectId: 'p1' });
  const buttons = await screen.findAllByText('通过');
  const letGo = hold('invitation/list');
  for (const button of buttons) await act(async () => void fireEvent.press(button));
  await waitFor(() => expect(screen.queryByText('通过')).toBeNull());
  await letGo();
  expect(screen.queryByText('通过')).toBeNull();
});

test('a decision stands when the list fails to reload', async () => {
  const answers: Record<string, unknown> = {
    editApprove: true,
    'invitation/list': [{ id: 'i1', beInviterName: '孙立' }],
  };
  watchRequests(answers);
  await openModule('MembersReviewed', { projectId: 'p1' });
  await screen.findByText('拒绝');
  answers['invitation/list'] = new Error('系统繁忙');
  await tap('拒绝');
  expect(await screen.findByText('系统繁忙')).toBeTruthy();
  expect(screen.queryByText('拒绝')).toBeNull();
});

test('a rename is sent while another waits, and a late answer does not bring its project back', async () => {
  await openModule('ProjectManager');
  const letGo = hold('editSimple');
  await rename('一期');
  await rename('二期');
  await screen.findAllByText('二期');
  await switchTo('p2');
  await screen.findByText('项目名称');
  await letGo();
  expect(screen.queryByText('二期')).toBeNull();
});

test('a project that fails to load says so once, and can be left for another', async () => {
  await openModule('ProjectManager');
  await switchTo('gone');
  await screen.findByText('立即刷新');
  expect(screen.getAllByText('项目不存在或已被删除')).toHaveLength(1);
  expect(screen.getByText('切换项目')).toBeTruthy();
});
