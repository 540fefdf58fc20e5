import type { PlanActualRow } from '~/services/Diary/diary';
import {
  faultOfProblems,
  nextQuestion,
  rectifierText,
  shortageText,
  withAmount,
  withRectifier,
  withShortage,
  withStatus,
} from './machineProblemRules';

const photos = [{ url: 'a.png' }];
const short: PlanActualRow = { planAmount: 5, actualAmount: 3, diffAmount: 2, status: 0, photos };
const led: PlanActualRow = { ...short, rectifierId: 'u3', rectifierName: '王建军', rectifierSelected: 1 };
const kept = { rectifierName: '王建军', photos };

test.each([
  ['fewer came', led, { actualAmount: '1' }, { diffAmount: 4, status: 0, ...kept }],
  ['all came', led, { actualAmount: '5' }, { diffAmount: 0, status: 2 }],
  ['more came', led, { actualAmount: '7' }, { diffAmount: 0, status: 2 }],
  ['emptied', led, { actualAmount: undefined }, { diffAmount: undefined, status: 2 }],
  ['nobody came', { planAmount: '5' }, { actualAmount: '0' }, { diffAmount: 5, status: undefined }],
  ['the plan is still missing', {}, { actualAmount: '3' }, { diffAmount: undefined, status: 2 }],
])('a figure typed: %s', (_, row, change, { diffAmount, status, ...rest }) => {
  const next = withAmount(row, change);
  expect([next.diffAmount, next.status, next.rectifierName, next.photos]).toEqual([
    diffAmount,
    status,
    ...Object.values({ rectifierName: undefined, photos: undefined, ...rest }),
  ]);
});

test('a row of the service says what came less what was planned', () => {
  expect(withShortage({ planAmount: 5, actualAmount: 3, diffAmount: -2 }).diffAmount).toBe(2);
  expect(withShortage({ planAmount: 3, actualAmount: 5, diffAmount: 2 }).diffAmount).toBe(0);
});

const asked = { ...short, status: undefined };
const done = withStatus(led, 1);
const nobody = withRectifier(short, []);

test.each([
  ['no shortage', { diffAmount: 0, status: 2 }, '正常', '请选择', undefined, undefined],
  ['not counted yet', { planAmount: 1 }, '自动计算', '请选择', undefined, '请完善输入信息'],
  ['a shortage that was not asked about', asked, '缺2', '请选择', 'status', '请完善整改信息'],
  ['one that came back', { ...short, status: 2 }, '缺2', '请选择', 'status', '请完善整改信息'],
  ['not made up for, and nobody chosen', short, '缺2', '请选择', 'rectifier', '请完善整改信息'],
  ['somebody sees to it', led, '缺2', '@王建军', 'rectifier', undefined],
  ['nobody can', nobody, '缺2', '暂无此人', 'rectifier', undefined],
  ['made up for', done, '缺2', '已整改', undefined, undefined],
])('%s', (_, row, difference, rectifier, question, fault) => {
  expect([shortageText(row).text, rectifierText(row).text, nextQuestion(row), faultOfProblems([row])]).toEqual([
    difference,
    rectifier,
    question,
    fault,
  ]);
});
