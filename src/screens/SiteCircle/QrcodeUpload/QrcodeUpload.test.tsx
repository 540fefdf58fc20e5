import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const open = () => openAbove('QrcodeUpload', { key: 'web1', max: '9' });

test('photos go to the web page in one request, again after a refusal', async () => {
  const answers: Record<string, unknown> = { 'add/file': new Error('网络不稳') };
  const sent = watchRequests(answers);
  await open();
  await fireEventAsync.press(await screen.findByLabelText('添加图片'));
  await tap('从相册选择');
  await waitFor(() => expect(screen.getAllByLabelText('查看图片')).toHaveLength(2));
  await tap('完成');
  await screen.findAllByText('网络不稳');
  delete answers['add/file'];
  await tap('完成');
  await screen.findByText('图片上传成功,请等待网页刷新');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  expect(sent('add/status')).toEqual([{ redisKey: 'web1', status: 'scaned' }]);
  const [first, second] = sent('add/file');
  expect(second).toEqual(first);
  expect(first).toMatchObject({ redisKey: 'web1', fileUrlList: [{ name: '图片1.jpg' }, {}] });
});

test.each([
  ['an expired code', 'gone', '二维码已过期'],
  ['a question that failed', new Error('网络不稳'), '完成'],
])('%s shows %s', async (_, status, text) => {
  watchRequests({ 'get/status': status });
  await open();
  await screen.findByText(text);
});
