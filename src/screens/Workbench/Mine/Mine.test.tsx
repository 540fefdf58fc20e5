import BlobUtil from 'react-native-blob-util';
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a former administrator loses 项目管理', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openModule('PersonalProject');
  await tap('我的');
  await screen.findByText('退出登录');
  await screen.findByText('项目管理');
  answers['admin/getByProjectUserId'] = null;
  await tap('消息');
  await tap('我的');
  await waitFor(() => expect(screen.queryByText('项目管理')).toBeNull());
});

test('clearing the cache removes downloads, but no photo that waits for its upload', async () => {
  const pdf = `${'a'.repeat(40)}.pdf`;
  jest
    .spyOn(BlobUtil.fs, 'ls')
    .mockImplementation(async (folder) => (folder === 'cache' ? [pdf, 'photo.jpg'] : ['mmkv', '合同.pdf']));
  const removed = jest.spyOn(BlobUtil.fs, 'unlink');
  await openModule('MainTab');
  await tap('我的');
  await tap('清除缓存');
  await screen.findByText('清除缓存成功');
  expect(removed.mock.calls).toEqual([[`cache/${pdf}`]]);
});

test('feedback goes out with its source, the project and the position', async () => {
  const sent = watchRequests();
  await openModule('Feedback');
  await fireEventAsync.changeText(await screen.findByLabelText('问题描述与建议'), '字太小');
  await tap('提交反馈');
  await screen.findByText('感谢您的反馈！Vorrim将为您提供更好的服务');
  expect(sent('feedback/add')).toMatchObject([
    { content: '字太小', source: 1, projectId: 'p1', latLon: { latitude: expect.any(Number) } },
  ]);
});

test('the help centre is whole again after a search without a match', async () => {
  await openModule('HelperCenter');
  await tap('搜索功能');
  const field = await screen.findByPlaceholderText('搜索功能');
  await fireEventAsync.changeText(field, '没有这样的');
  await fireEventAsync(field, 'submitEditing');
  await screen.findByText(/无结果/);
  await tap('取消');
  await screen.findByText(/^收发文——/);
});
