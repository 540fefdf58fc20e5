import type { PlanActualRow } from '~/services/Diary/diary';
import { faultOfHeadcount, givenFirst, inTemplateOrder, placedAt, toCount } from './countRules';

const row = (originalId: string, planAmount?: string | number | null, actualAmount?: string | number | null) => ({
  id: `row ${originalId}`,
  originalId,
  planAmount,
  actualAmount,
});
const template = (originalId: string): PlanActualRow => ({ id: `mine ${originalId}`, originalId, planAmount: 0 });
const shown = (rows: readonly PlanActualRow[]) =>
  rows
    .map(({ originalId, planAmount }) => `${originalId}${planAmount === undefined ? '' : `:${planAmount}`}`)
    .join(' ');

const templates = [template('钢筋工'), template('木工'), template('电工')];

test.each([
  ['nothing counted yet', [], '钢筋工 木工 电工', '钢筋工 木工 电工'],
  ['counted ones keep their figures', [row('木工', 5, 0)], '钢筋工 木工:5 电工', '木工:5 钢筋工 电工'],
  [
    'what is no template any more',
    [row('木工', 5), row('瓦工', 2)],
    '瓦工:2 钢筋工 木工:5 电工',
    '木工:5 瓦工:2 钢筋工 电工',
  ],
  [
    'one work type at two parts',
    [row('木工', 5), row('木工', 3)],
    '钢筋工 木工:5 木工:3 电工',
    '木工:5 木工:3 钢筋工 电工',
  ],
])('merged with the templates: %s', (_, rows, inOrder, first) => {
  expect(shown(inTemplateOrder(rows, templates))).toBe(inOrder);
  expect(shown(givenFirst(rows, templates))).toBe(first);
});

const part = (position: string, ...itemList: PlanActualRow[]) => ({ position, itemList });
const whole = row('木工', '5', '0');
const none = row('木工', null, null);

test.each([
  [part('一层', whole), part('', none), undefined],
  [part(''), part(''), '请填写人员或机械数量'],
  [part('', row('木工', '5', '')), part('一层', whole), '请填写工种数量'],
  [part('', whole), part('', row('塔吊', undefined, 0)), '请填写机械数量'],
  [part('', whole), part('一层', whole), '请填写点人员施工部位'],
  [part('一层', none), part('', whole), '请填写工种信息'],
  [part('一层', whole), part('', whole), '请填写点机械施工部位'],
  [part(''), part('一层'), '请填写机械信息'],
])('a headcount of %j and %j: %s', (workers, machines, fault) => {
  expect(faultOfHeadcount(workers, machines)).toBe(fault);
});

test.each([
  ['what is added is there, the rest stays', ['一层', '屋面', undefined], '二层', true, ['一层', '屋面', '二层']],
  ['nothing added: another part is a correction', ['一层', '屋面'], '二层', true, ['二层', '二层']],
  ['nothing added, and the part left as it was', ['一层', '屋面'], '一层', false, ['一层', '屋面']],
])('rows at their part: %s', (_, before, position, isOther, after) => {
  const synchronised = { isSynch: 1, position: '地下室' };
  const placed = placedAt([synchronised, ...before.map((at) => ({ position: at }))], position, isOther);
  expect(placed.map((one) => one.position)).toEqual(['地下室', ...after]);
});

test.each([
  ['12', '12'],
  ['0', '0'],
  ['05', '5'],
  ['1,200', '1200'],
  ['3.5', '3'],
  ['-3', undefined],
  ['', undefined],
])('typed %j counts as %j', (text, count) => {
  expect(toCount(text)).toBe(count);
});
