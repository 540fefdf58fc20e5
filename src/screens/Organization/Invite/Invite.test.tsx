import { NativeModules, Platform } from 'react-native';
import { currentNavigator } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';

const asked = (name: string) => phone.asked.filter(({ method }) => method === name).map(({ args }) => args[0]);

test('people are invited into the current project, also when the host opens the page first', async () => {
  const sent = watchRequests();
  await openModule('InviteIndex');
  expect(await screen.findByText('邀请同事加入【滨江花园三期】')).toBeTruthy();
  await screen.findAllByLabelText('二维码');
  expect(sent('').filter(Boolean)).toEqual([{ projectId: 'p1' }]);
});

test('each share carries a token of its own', async () => {
  await openModule('InviteIndex');
  const share = async () => fireEventAsync.press(await screen.findByText('分享到微信'));
  await share();
  await share();
  await fireEventAsync.press(screen.getByText('推荐使用Vorrim'));
  await share();
  await waitFor(() => expect(asked('shareWeb')).toHaveLength(3));
  const links = asked('shareWeb').map((card) => (card as { suffixUri: string }).suffixUri);
  expect(new Set(links).size).toBe(3);
  expect(links[0]).toMatch(/^\/invitation\.html\?token=[^&]+&type=1$/);
  expect(links[2]).toMatch(/^\/invitationCode\.html\?token=[^&]+$/);
});

test('the poster is saved where the phone allows it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const right = jest.spyOn(NativeModules.PermissionModule, 'isWritePermission');
  await openModule('InviteIndex');
  await screen.findAllByLabelText('二维码');
  const [save] = screen.getAllByText('保存图片');
  right.mockResolvedValueOnce({ isPermission: 'false' });
  await fireEventAsync.press(save);
  expect(asked('navigateToSaveBaseString')).toEqual([]);
  await fireEventAsync.press(save);
  await waitFor(() => expect(asked('navigateToSaveBaseString')).toHaveLength(1));
});

test('without a token there is no code, until it is asked for again', async () => {
  const answers: Record<string, unknown> = { 'token/add': new Error('服务器忙') };
  watchRequests(answers);
  await openModule('InviteIndex');
  const [again] = await screen.findAllByText('加载失败，点击重试');
  expect(screen.queryByLabelText('二维码')).toBeNull();
  await fireEventAsync.press(screen.getAllByText('保存图片')[0]);
  expect(asked('navigateToSaveBaseString')).toEqual([]);

  delete answers['token/add'];
  await fireEventAsync.press(again);
  expect(await screen.findAllByLabelText('二维码')).toBeTruthy();
});

test('from the invitation by phone one returns to where one came from', async () => {
  await openModule('ProjectManager');
  await act(async () => currentNavigator()?.dispatch({ type: 'NAVIGATE', payload: { name: 'InviteIndex' } }));
  await fireEventAsync.press(await screen.findByText('手机号码邀请'));
  expect(await screen.findByText('通过手机号邀请')).toBeTruthy();
  await act(async () => currentNavigator()?.goBack());
  expect(await screen.findByText('项目管理')).toBeTruthy();
});
