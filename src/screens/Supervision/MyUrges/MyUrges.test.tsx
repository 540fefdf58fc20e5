/*
 * Opens the urge screens against watched requests. The tests cover the search started from a tab,
 * answers that come late, and the two looks of an urge.
 */
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

/**
 * Waits for the box first, since the search screen may not be there right after the press that
 * opens it.
 */
const type = async (text: string) =>
  fireEventAsync.changeText(await screen.findByPlaceholderText('请输入异常类型'), text);

test('finished urges are searched from their own tab, once a key', async () => {
  const sent = watchRequests();
  await openModule('MyUrges');
  await tap('已完成(2)');
  await fireEventAsync.press(screen.getByLabelText('搜索'));
  await type('合同');
  await waitFor(() => expect(screen.queryByText('无发票付款')).toBeNull());
  await screen.findByText('合同超时未签署');
  // The first two requests are the lists of the two tabs; what follows them comes from the search,
  // one with the empty text and one with the typed text.
  expect(sent('urge/list').slice(2)).toEqual([
    { exceptionName: '', status: 2 },
    { exceptionName: '合同', status: 2 },
  ]);
});

test('what is found belongs to the text in the box, whichever answer comes last', async () => {
  await openModule('MyUrgeSearch', { status: 2 });
  await screen.findByText('无发票付款');
  // From here on the answer is kept back, so the next check sees the screen between question and
  // answer.
  const release = holdAnswers('urge/list');
  await type('发票');
  expect(screen.queryByText('合同超时未签署')).toBeNull();
  release();
  await type('合同');
  await screen.findByText('合同超时未签署');
  expect(screen.queryByText('无发票付款')).toBeNull();
});

test('an open urge tells how long it waits; a finished one its answer and pictures', async () => {
  const urge = {
    id: '1',
    exceptionName: '保险临期',
    waitingDay: -3,
    gmtCreated: '2026-12-24 09:12:30',
    userName: '孙丽华',
  };
  // Both tabs get this same answer. The second urge has status 2 and so shows its reply and
  // pictures; the "2" looked for below is the number on the picture.
  watchRequests({ 'urge/list': [urge, { ...urge, id: '2', status: 2, reply: '已续保', url: ['a.jpg', 'b.jpg'] }] });
  await openModule('MyUrges');
  for (const text of ['已等待3天', '催办时间 2026-12-24 09:12', '已续保', '2']) await screen.findAllByText(text);
  // The urge has no mobile number, so the tap ends in a notice and not in a call.
  await tap('孙丽华');
  await screen.findByText('没有预留号码,请找相关负责人');
});
