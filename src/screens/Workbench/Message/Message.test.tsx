import { DeviceEventEmitter } from 'react-native';
import { currentNavigator } from '~/navigation/navigate';
import { getRootStore } from '~/stores/RootStore';
import { act, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { messageTypeOf } from './messageTypes';

test('messages are read one by one and all at once, and the dots go', async () => {
  const sent = watchRequests();
  await openModule('PersonalProject');
  await tap('消息');
  expect(await screen.findAllByLabelText('未读')).toHaveLength(3);
  expect(sent('scan/v2')).toEqual([{ diffFactor: 1, current: 1, size: 20 }]);
  await tap('上月钢材对账单已生成');
  await screen.findByText('上月钢材对账单已生成,请在Vorrim电脑端进行处理');
  await tap('我知道了');
  await waitFor(() => expect(getRootStore().notificationStore.redCount).toBe(2));
  expect(screen.getAllByLabelText('未读')).toHaveLength(2);

  await act(async () => DeviceEventEmitter.emit('messageWillAppear', 'readAllMessage'));
  await tap('确定');
  await waitFor(() => expect(screen.queryByLabelText('有未读消息')).toBeNull());
  await screen.findByText('上月钢材对账单已生成');
  expect(screen.queryByLabelText('未读')).toBeNull();

  await act(async () => DeviceEventEmitter.emit('onCompanyChange', { id: 'c2' }));
  await waitFor(() => expect(sent('scan/v2').at(-1)).toMatchObject({ companyId: 'c2' }));
});

test('what the host says before the messages are opened counts: its company, and how many are unread', async () => {
  const sent = watchRequests();
  await openModule('PersonalProject');
  await waitFor(() => expect(sent('getAllUnRead').length).toBeGreaterThan(0));
  const before = sent('getAllUnRead').length;
  await act(async () => {
    DeviceEventEmitter.emit('messageWillAppear', 'refreshMessageList');
    DeviceEventEmitter.emit('onCompanyChange', { id: 'c2' });
  });
  await waitFor(() => expect(sent('getAllUnRead')).toHaveLength(before + 1));
  await tap('消息');
  await waitFor(() => expect(sent('scan/v2').at(-1)).toMatchObject({ companyId: 'c2' }));
});

test.each([
  ['APPROVAL', '审批', '#FFF2DD'],
  ['Material', '材料', '#DBE7F2'],
  ['whatever', '审批', '#EBDBF7'],
])('a message from %s is of the type %s', (poster, name, color) => {
  expect(messageTypeOf(poster)).toMatchObject({ name, color });
});

test.each([
  ['notice-3', '公告已撤回'],
  ['gone', '公告已删除'],
])('%s reads %s', async (id, text) => {
  await openModule('NoticeDetailPage', { id });
  await screen.findByText(text);
});

test("a notice's formatting is drawn, and nothing of it runs", async () => {
  const content =
    '<p>A&amp;B <b>注意</b></p><script>steal()</script><ol><li>其一</li><li><a href="javascript:steal()">其二</a></li></ol>';
  watchRequests({ 'notice/get': { state: 'PUBLISH', content } });
  await openModule('NoticeDetailPage', { id: '1' });
  await screen.findByText('A&B 注意');
  expect(screen.getByText('注意')).toHaveStyle({ fontWeight: 'bold' });
  expect(screen.getByText('2.')).toBeTruthy();
  expect(screen.queryByText(/steal/)).toBeNull();
  await tap('其二');
  expect(currentNavigator()?.getCurrentRoute()?.name).toBe('NoticeDetailPage');
});
