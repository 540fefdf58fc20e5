import { push } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { choose, write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const [ADD, UPDATE] = ['notepad/add', 'notepad/update'];
const switchReminder = async () => fireEventAsync.press(await screen.findByRole('switch'));

test('a note is written with its reminder, and stands in the list', async () => {
  const sent = watchRequests();
  await openModule('RecordThingsIndex');
  await tap('添加事情');
  await tap('提交');
  await screen.findByText('事件描述或者图片必须填一项');
  await write('事件描述', '复查临边防护');
  await switchReminder();
  await choose('提醒类型', '每日一次');
  await choose('提醒类型', '每周一次');
  await tap('提交');
  expect(sent(ADD)).toEqual([]);
  await tap('提醒日期');
  await tap('周三');
  await tap('确定');
  await tap('提交');
  await screen.findByText('设置提醒请设置完成时间');
  await tap('完成日期');
  await tap('确定');
  await tap('提交');
  await screen.findByText('复查临边防护');
  expect(routeNames()).toEqual(['RecordThingsIndex']);
  expect(sent(ADD)).toMatchObject([
    { localContent: '复查临边防护', remindStatus: 1, cycle: 7, cycleValue: 3, remindTime: '08:00' },
  ]);
});

test('once is a kind of reminder, and what is hidden is sent but not asked for', async () => {
  const sent = watchRequests();
  await openAbove('RecordThingsEdit', { data: { localContent: '看一眼', remindStatus: 1, cycle: 0 } });
  await screen.findByText('仅在指定时间提醒一次');
  await tap('提交');
  await screen.findAllByText('请选择');
  expect(sent(ADD)).toEqual([]);
  await switchReminder();
  await tap('提交');
  await waitFor(() => expect(sent(ADD)).toMatchObject([{ remindStatus: 0, cycle: 0, remindTime: '08:00' }]));
});

test('a reminder for a time that has passed is chosen anew, unless the note has had it already', async () => {
  const passed = { remindStatus: 1, cycle: 0, remindDate: daysAgo(1), remindTime: '08:00', completeDate: daysAgo(0) };
  const sent = watchRequests({ 'notepad/detail': { id: 'note1', localContent: '看一眼', ...passed } });
  await openAbove('RecordThingsEdit', { data: { localContent: '看一眼', ...passed } });
  await tap('提交');
  await screen.findByText('提醒时间已过，请重新选择');
  expect(sent(ADD)).toEqual([]);
  await act(async () => push('RecordThingsEdit', { id: 'note1' }));
  await waitFor(() => expect(routeNames()).toHaveLength(3));
  await tap('提交');
  await waitFor(() => expect(sent(UPDATE)).toHaveLength(1));
});

test('an edit begins with the note as the service has it, and keeps what the form does not show', async () => {
  const note = { id: 'note1', localContent: '新的内容', share: 7, remindStatus: 0 };
  const sent = watchRequests({ 'notepad/detail': note });
  const release = holdAnswers('notepad/detail');
  await openAbove('RecordThingsEdit', { id: 'note1' });
  expect(screen.queryByText('提交')).toBeNull();
  await act(async () => release());
  await write('事件描述', '改过的内容');
  await tap('提交');
  await waitFor(() => expect(sent(UPDATE)).toMatchObject([{ id: 'note1', share: 7, localContent: '改过的内容' }]));
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'RecordThingsIndex']));
});

test('a note is found, shared with its id, and deleted from the list at once', async () => {
  const sent = watchRequests();
  await openModule('RecordThingsIndex');
  await fireEventAsync.press(await screen.findByLabelText('搜索事情'));
  const input = screen.getByPlaceholderText('搜索');
  await fireEventAsync.changeText(input, '塔吊租赁');
  await act(async () => void fireEvent(input, 'submitEditing', { nativeEvent: { text: '塔吊租赁' } }));
  await waitFor(() => expect(screen.getAllByText('编辑')).toHaveLength(1));
  await tap('分享工地圈');
  await tap('确认');
  await waitFor(() => expect(sent('notepad/publish')).toMatchObject([{ id: 'note5', isCallback: true }]));
  expect(sent('notepad/publish')[0]).not.toHaveProperty('isShare');
  await waitFor(() => expect(routeNames()).toEqual(['RecordThingsIndex']));
  await tap('删除');
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('续签塔吊租赁合同')).toBeNull());
});

test('a finished note says so', async () => {
  await openAbove('RecordThingsDetail', { id: 'note2' });
  await screen.findByText('每周一次');
  await screen.findByText('周三');
  await tap('完成');
  await screen.findByText('已完成');
});
