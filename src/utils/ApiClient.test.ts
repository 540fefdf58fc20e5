import { get, post, RequestError } from './ApiClient';
import { feedback } from './feedback';

const answer = (data: unknown) => new Response(JSON.stringify({ success: true, data }));
const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();

beforeEach(() => {
  fetchMock.mockReset();
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  for (const { key } of feedback.toasts) feedback.hide(key);
});

test('both forms of a path reach one endpoint, and only what has a value is sent', async () => {
  fetchMock.mockImplementation(async () => answer(1));
  await get('category/receipt/list', {});
  await get('/category/receipt/list', { id: 7, name: '钢筋&水泥', team: undefined, all: false });
  await post('/category/receipt/add', { id: 7, team: undefined, parent: null });
  const [[first], [second], [, third]] = fetchMock.mock.calls;
  expect(first).toBe('/api/category/receipt/list');
  expect(second).toBe('/api/category/receipt/list?id=7&name=%E9%92%A2%E7%AD%8B%26%E6%B0%B4%E6%B3%A5&all=false');
  expect(JSON.parse(String(third.body))).toEqual({ id: 7, parent: null });
});

test.each([[true], [0], [''], [null], [[]], [{ records: [] }]])('the payload %j arrives as it is', async (payload) => {
  fetchMock.mockResolvedValue(answer(payload));
  await expect(get('/x')).resolves.toEqual(payload);
});

test.each([
  [
    'offline',
    () => Promise.reject(new TypeError('Network request failed')),
    '网络连接失败，请检查网络后重试',
    undefined,
  ],
  ['refused', async () => new Response('{"success":false,"code":26036,"message":"发票已存在"}'), '发票已存在', 26036],
  ['unreadable', async () => new Response('<html>'), '服务器的回应无法识别，请稍后重试', undefined],
  ['a gateway error', async () => new Response('', { status: 502 }), '服务器的回应无法识别，请稍后重试', 502],
])('a request that is %s says so', async (_, respond, message, code) => {
  fetchMock.mockImplementation(respond);
  const error = await post<RequestError>('/x').catch((reason) => reason);
  expect(error).toBeInstanceOf(RequestError);
  expect([error.message, error.code]).toEqual([message, code]);
  expect(feedback.toasts.map(({ text }) => text)).toEqual([message]);

  feedback.hide(feedback.toasts[0].key);
  await expect(get('/x', {}, { isSilent: true })).rejects.toThrow(message);
  expect(feedback.toasts).toEqual([]);
});

test('a request without an answer ends after 30 seconds', async () => {
  jest.useFakeTimers();
  fetchMock.mockImplementation(
    (_, { signal }) => new Promise((_resolve, reject) => signal?.addEventListener('abort', reject)),
  );
  const failure = expect(get('/x')).rejects.toThrow('服务器长时间没有回应，请稍后重试');
  jest.advanceTimersByTime(30_000);
  await failure;
  jest.useRealTimers();
});
