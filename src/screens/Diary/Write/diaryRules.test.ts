import { broughtBy, buildEntry, dayRowsOf, startOf, withDay, withoutCounted, withoutDay } from './diaryRules';
import { editedProblem, numbered, problemValuesOf, withOrders, withProblem } from './problemRules';

const counted = (name: string, more = {}) => ({ id: name, originalId: name, name, isSynch: 1, ...more });
const typed = (name: string, more = {}) => ({ id: name, originalId: name, name, planAmount: '5', ...more });

test('a diary to change goes back as it came, but for what was edited', () => {
  const record = {
    id: 'd1',
    projectId: 'p2',
    projectName: '小学',
    date: '2026-12-26',
    weather: null,
    position: '一层',
    content: '浇筑',
    photos: [],
    toSolveProblems: '缺水泥',
    isEdit: 1,
    workerProblem: { totalPlanAmount: 5, problemList: [typed('木工')] },
    machineryProblem: null,
    otherProblem: { problemList: [{ content: '漏水', status: 0 }] },
  };
  const values = startOf(record, { projectName: '当前项目', date: '2026-12-27', weather: '晴' });
  expect(values.headInfo).toEqual({ projectName: '小学', date: '2026-12-26', weather: '晴' });
  const edited = { ...values, position: '二层', contentInfo: { ...values.contentInfo, content: '拆模' } };
  expect(buildEntry(record, edited, { id: 'd1', projectId: 'p2' })).toEqual({
    id: 'd1',
    projectId: 'p2',
    projectName: '小学',
    date: '2026-12-26',
    weather: '晴',
    position: '二层',
    content: '拆模',
    photos: [],
    contentInfo: { content: '拆模', photos: [] },
    toSolveProblems: '缺水泥',
    isEdit: 1,
    workerProblems: [typed('木工')],
    machineryProblems: [],
    otherProblems: [{ content: '漏水', status: 0, idx: 0 }],
  });
});

test('saved pictures without a name are shown as pictures', () => {
  const photos = [
    { url: 'https://a/1' },
    { name: '', url: 'https://a/2.jpg?w=9' },
    { name: '模板.jpg', url: 'b' },
  ] as never;
  const shown = ['图片1.png', '图片2.png', '模板.jpg'];
  expect(startOf({ photos }, {}).contentInfo.photos?.map(({ name }) => name)).toEqual(shown);
  expect(problemValuesOf({ photos }).photos.map(({ name }) => name)).toEqual(shown);
});

test('another day brings its own headcount and drops the one before; what was typed stays', () => {
  const order = { sourceId: 'r1', isSynch: 1 };
  const before = {
    workerProblems: [counted('钢筋工'), typed('钢筋工')],
    machineryProblems: [counted('塔吊')],
    otherProblems: [order, { idx: 0 }],
  };
  const cleared = withoutDay(before);
  expect(cleared).toEqual({ workerProblems: [typed('钢筋工')], machineryProblems: [], otherProblems: [{ idx: 0 }] });
  const next = withDay(cleared, dayRowsOf([counted('木工', { type: 1 }), counted('挖机', { type: 2 })]));
  expect(next.workerProblems.map(({ name }) => name)).toEqual(['木工', '钢筋工']);
  expect(next.machineryProblems.map(({ name }) => name)).toEqual(['挖机']);
  expect(withDay(withoutDay(next), broughtBy(before))).toEqual({ ...before, otherProblems: [{ idx: 0 }, order] });
});

test('a work type of the headcount is deleted at all parts, and not where it was typed', () => {
  const rows = [
    counted('木工', { position: '一层' }),
    typed('木工'),
    counted('木工', { position: '二层' }),
    counted('瓦工'),
  ];
  expect(withoutCounted(rows, rows[0])).toEqual([rows[1], rows[3]]);
});

test('problems keep apart, whatever they come from', () => {
  const saved = numbered([{ content: 'a' }, { content: 'b', idx: 0 }, { content: 'c', itemId: '7' }, { content: 'd' }]);
  expect(new Set(saved.map(({ idx, itemId }) => itemId ?? idx)).size).toBe(4);
  expect(withProblem(saved, { ...saved[0], content: 'x' }).map(({ content }) => content)).toEqual(['x', 'b', 'c', 'd']);
});

test('orders are ticked and unticked among problems typed by hand and orders of other days', () => {
  const typedByHand = { idx: 0, content: '漏水' };
  const [taken, unticked, added, earlier] = ['r1', 'r2', 'r3', 'r9'].map((sourceId) => ({ sourceId, isSynch: 1 }));
  const saved = { ...taken, itemId: '5' };
  expect(withOrders([typedByHand, saved, unticked, earlier], [taken, unticked, added], [taken, added])).toEqual([
    typedByHand,
    saved,
    earlier,
    added,
  ]);
});

test('who no longer puts a problem right is taken out of it', () => {
  const problem = {
    idx: 2,
    content: '漏水',
    rectifierId: 'u3',
    rectifierName: '王建军',
    rectifierSelected: 1 as const,
  };
  const values = { ...problemValuesOf(problem), rectifierInfo: undefined, type: 4 };
  expect(JSON.parse(JSON.stringify(editedProblem(problem, values)))).toEqual({
    idx: 2,
    content: '漏水',
    photos: [],
    type: 4,
    status: 0,
    rectifierSelected: 2,
  });
});
