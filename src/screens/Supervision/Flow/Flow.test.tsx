/*
 * Takes the supervision screens through user journeys: a module is opened by name, visible texts
 * are tapped, and the result is checked on screen or in the requests that went out. Answers can be
 * given to watchRequests under a piece of the request they belong to, and an Error as answer
 * stands for a failed request. One test calls queryOf directly and needs no screen.
 */
import { openRoute } from '~/navigation/navigate';
import { act, fireEventAsync, openModule, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { exceptionFilters, queryOf } from './exceptionColumns';

const person = (id: string, userName: string, count: number) => ({ id, count, userInfo: { userName } });
const pullDown = (text: string) => fireEventAsync(screen.getByText(text), 'refresh');

test("a flow's node is asked for by its name today, and by its own key in the history", async () => {
  // Set up before the screen opens, so that the requests of the first load are recorded too.
  const sent = watchRequests();
  await openModule('Supervision', { projectId: 'p1', projectName: '滨江花园三期' });
  await screen.findByText('滨江花园三期');
  await tap('采购');
  await screen.findByText('采购异常详情');
  await screen.findByText('采购单约定不开发票');
  // The node key is the very text that was tapped. Since toContainEqual compares whole objects, a
  // further field with a value would fail the check as well.
  const node = { projectId: 'p1', today: true, flowId: 'material', nodeKey: '采购' };
  expect(sent('record/flowNode')).toContainEqual({ ...node, current: 1, size: 20 });

  await act(async () => openRoute('Supervision', { projectId: 'p1' }));
  await tap('历史');
  // The anchors keep the pattern from matching longer texts that merely contain 收料.
  await tap(/^收料$/);
  await screen.findByText('收料异常详情');
  // Though 收料 was tapped, the history asks with the key receipt.
  expect(sent('todayFlowNode?projectId=p1&flowId=material&nodeKey=receipt')).toHaveLength(1);
});

test('a folded part opens again with the next load', async () => {
  await openModule('SingleDetailt', { data: { projectId: 'p1', flowId: 'material', nodeKey: 'order' }, title: '采购' });
  const message = '采购单约定不开发票';
  expect(await screen.findAllByText(message)).toHaveLength(2);
  await tap(message);
  await fireEventAsync.press(screen.getAllByText(message)[0]);
  expect(screen.getAllByText(message)).toHaveLength(1);
  // Folding is cleared once a load succeeds, so pulling down brings the hidden text back and the
  // count goes from 1 to 2.
  await pullDown(message);
  expect(await screen.findAllByText(message)).toHaveLength(2);
});

test('people stay in the chosen order when they are loaded anew', async () => {
  watchRequests({ historyPerson: { users: [person('1', '吴思远', 3), person('2', '林晓燕', 1)] } });
  await openModule('HistoryExceptionPersonList', { projectId: 'p1' });
  await screen.findByText('吴思远');
  // Matches come in the order of the rendered tree, so this array is the order of the rows.
  const names = () => screen.getAllByText(/吴思远|林晓燕/).map(({ props }) => props.children);
  expect(names()).toEqual(['吴思远', '林晓燕']);
  await tap('异常数');
  expect(names()).toEqual(['林晓燕', '吴思远']);
  // The answer still lists the counts as 3, 1. The reversal is state of the screen and is applied
  // to the new rows as well.
  await pullDown('吴思远');
  expect(names()).toEqual(['林晓燕', '吴思远']);
});

test('a failed load says so and can be repeated; one that fails later keeps the rows', async () => {
  // This object is changed while the test runs: an Error under the key makes the load fail, and
  // deleting the key lets the next one succeed.
  const answers: Record<string, unknown> = { 'record/today?': new Error('网络不稳定') };
  watchRequests(answers);
  await openModule('Supervision', { projectId: 'p1' });
  await screen.findByText('网络不稳定');
  delete answers['record/today?'];
  await tap('立即刷新');
  await screen.findByText('材料业务流');
  // Rows are on screen by now, so this failure has to show its message beside them instead of
  // replacing them.
  answers['record/today?'] = new Error('网络不稳定');
  await pullDown('材料业务流');
  await screen.findByText('网络不稳定');
  expect(screen.getByText('材料业务流')).toBeTruthy();
});

// A count left out is treated as none: the second case has no exceptionCount and reads 暂无流程异常, the
// third has no personnelCount and reads 0人. Advice to ask the project manager needs all three
// counts to be zero or missing.
test.each([
  ['a node without anybody or anything', { personnelCount: 0, exceptionCount: 0, billCount: 0 }, ['请联系项目经理']],
  ['nobody, but documents', { personnelCount: 0, billCount: 3 }, ['暂无流程异常', '0人', '收料单: 累计3张']],
  ['exceptions alone', { exceptionCount: 2 }, ['2个', '0人', '收料单: 累计0张']],
])('%s', async (_, counts, texts) => {
  watchRequests({ 'statistic/flow?': [{ id: '1', label: '收料', billName: '收料单', unit: '张', ...counts }] });
  await openModule('SuperviseFlowList', { type: 'material', projectId: 'p1' });
  await screen.findByText('业务流');
  for (const text of texts) expect(await screen.findByText(text)).toBeTruthy();
});

test('a cleared date takes its days out of the request', () => {
  const [dates] = exceptionFilters;
  expect(dates.keys).toEqual(['start', 'end']);
  expect(queryOf({ start: '2026-12-01', end: '2026-12-27', userName: '吴' })).toEqual({
    start: '2026-12-01',
    end: '2026-12-27',
    date: { start: '2026-12-01', end: '2026-12-27' },
    userName: '吴',
  });
  // JSON.stringify drops undefined values, so the text {} shows that cleared dates would not be
  // sent.
  expect(JSON.stringify(queryOf({ start: undefined, end: undefined }))).toBe('{}');
  // The keys are present all the same. Spread over an earlier query, undefined values overwrite
  // the old dates, which absent keys would leave in place.
  expect(Object.keys(queryOf({}))).toEqual(['start', 'end', 'date', 'userName']);
});

test.each([
  [{ scheme: 'x', businessType: 'settlement' }, 1],
  [{ businessType: 'settlement' }, 1],
  [{ businessType: 'payment' }, 0],
])('the source of an exception %j can be opened: %i', async (fields, links) => {
  const row = { orderId: 'o1', source: '结算单', reason: '没有合同', date: '2026-12-01', ...fields };
  watchRequests({ 'flow/exception': { records: [row], total: 1 } });
  await openModule('SuperviseExceptionList', {
    projectId: 'p1',
    type: 'material',
    nodeType: 'settlement',
    label: '结算',
  });
  await screen.findByText('没有合同');
  // The query returns an empty array where nothing matches, while getAllByRole would throw, so the
  // same line can also check for 0 links.
  expect(screen.queryAllByRole('link')).toHaveLength(links);
});
