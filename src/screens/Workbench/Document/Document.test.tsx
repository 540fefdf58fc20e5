import { NativeModules } from 'react-native';
import { daysAgo } from '~/preview/service/data/dates';
import { act, fireEvent, fireEventAsync, openModule, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { pressBack, tap, tapTwice } from '~/test/tap';
import { docBody } from './docForm';

test('the body leaves out what is unfilled, and people picked before 全部 was chosen', () => {
  const circulateInfo = { circulatePersonSelected: 2, circulatePerson: [{ userId: 'u2' }] };
  expect(docBody({ theme: '函', number: '', accessories: [], circulateInfo, readOrNot: false })).toEqual({
    theme: '函',
    circulatePersonSelected: 2,
    readOrNot: 0,
  });
});

test('a document is registered with its readers, and then heads the list', async () => {
  const sent = watchRequests();
  await openModule('ReceiveDocList');
  await tap('新增收文登记');
  await screen.findByText('传阅人员');
  const inputs = await screen.findAllByPlaceholderText('请输入');
  for (const [at, text] of [
    [0, '停水通知'],
    [2, '水务集团'],
    [3, '项目部'],
  ] as const)
    await fireEventAsync.changeText(inputs[at], text);
  for (const text of ['收文类型', '设计变更', '收文时间', '确定', '指定人员', '提交']) await tap(text);
  await screen.findByText('请选择指定人员');
  for (const text of ['选择人员', '王建军', /^确[定认]/]) await tap(text);
  await screen.findByText('王建军等1人');
  await tap('提交');
  await screen.findByText('新增收文成功');
  expect(sent('receiveDoc/add')).toEqual([
    {
      theme: '停水通知',
      sender: '水务集团',
      receiver: '项目部',
      type: '设计变更',
      time: daysAgo(0),
      circulatePersonSelected: 1,
      circulatePerson: [expect.objectContaining({ userId: 'u3' })],
      readOrNot: 1,
    },
  ]);
  await screen.findByText('停水通知');
});

test('attachments and receipts are uploaded apart, outlast a refusal, and are sent once', async () => {
  const { QVRCameraModule, UploadModule } = NativeModules;
  jest.spyOn(QVRCameraModule, 'selectFile').mockResolvedValue([{ uri: 'letter', name: '函.PDF' }]);
  jest.spyOn(QVRCameraModule, 'multiSelectPic').mockResolvedValue([{ uri: 'a' }, { uri: 'b' }]);
  jest
    .spyOn(UploadModule, 'uploadImage')
    .mockImplementation(async (file) => `https://f/${(file as { path: string }).path}.jpg`);
  const answers: Record<string, unknown> = { 'sendDoc/add': new Error('编号重复') };
  const sent = watchRequests(answers);
  await openModule('SendDocList');
  await tap('新增发文登记');
  await screen.findByText('回执');
  for (const input of await screen.findAllByPlaceholderText('请输入')) await fireEventAsync.changeText(input, '复工函');
  for (const text of ['发文类型', '函', '发文时间', '确定']) await tap(text);
  await act(async () => {
    fireEvent.press(screen.getAllByText('请上传')[0]);
  });
  await tap('选择附件');
  await screen.findByText('函.PDF');
  await tap('请上传');
  await tap('从相册选择');
  await screen.findAllByLabelText('查看图片');
  await tap('提交');
  await screen.findByText('编号重复');
  delete answers['sendDoc/add'];
  await tapTwice('提交');
  await screen.findByText('新增发文成功');

  const files = {
    accessories: [{ name: '函.PDF', url: 'https://f/letter.jpg' }],
    receipt: [
      { name: '图片1.jpg', url: 'https://f/a.jpg' },
      { name: '图片2.jpg', url: 'https://f/b.jpg' },
    ],
  };
  expect(sent('sendDoc/add')).toMatchObject([files, files]);
});

test("an empty comment isn't sent, and a refused one is there at the next try", async () => {
  const answers: Record<string, unknown> = { 'comment/v1': new Error('评论已关闭') };
  const sent = watchRequests(answers);
  await openModule('ReceiveDocDetails', { id: 'send-1' });
  const send = async (shown: string, text?: string) => {
    await tap(shown);
    const field = await screen.findByPlaceholderText('请输入评论…');
    if (text) await fireEventAsync.changeText(field, text);
    await fireEventAsync(field, 'submitEditing');
  };
  await send('请输入评论…');
  await send('请输入评论…', '已收到');
  await screen.findByText('评论已关闭');
  await pressBack();
  await screen.findByText('评论还没有发送，离开后将丢失，确定返回吗?');
  await tap('取消');
  delete answers['comment/v1'];
  await send('已收到');
  await screen.findByText('陈国强');
  await screen.findByText('请输入评论…');
  expect(sent('comment/v1')).toEqual(Array(2).fill({ id: 'send-1', message: '已收到' }));
});
