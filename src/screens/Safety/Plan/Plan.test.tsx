/*
 * Tests the rules for items, cycles and titles as plain functions first, then drives whole screens
 * through taps and typed text. The screen tests open a route, act on visible labels and then look
 * at the recorded requests, the callbacks or what is on screen. Where a test passes its own
 * answers object to watchRequests, it changes that object later to turn a failure on or off. The
 * fixtures below serve the rule tests, and two of them also the test of templates that could not
 * be loaded.
 */
import * as CheckBoxes from '~/components/controls/CheckBox';
import { daysAgo } from '~/preview/service/data/dates';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { advanceDays, keptAdvance } from './cycles';
import { chosenItems, numbered, ownOffer, templateOffers, withItem } from './itemRules';
import { shortTitle } from './SafetyPlanList';

const SAVE = 'securityCheck/add';
/**
 * Differs from template t1 in name and carries a cycle and a reminder, so a test can tell whether
 * the edited item or a fresh copy of the template came out.
 */
const kept = { id: 'i1', templateId: 't1', name: '改过的名称', cycle: 7, advance: 3 };
const own = { id: 'i2', name: '自己的', cycle: 1 };
/**
 * Its template t9 is missing from the offers below.
 */
const gone = { id: 'i3', templateId: 't9', name: '已下架' };
const offers = [
  ownOffer(own, '0'),
  ...templateOffers([
    {
      sort: '用电',
      securityTemplateList: [
        { id: 't1', name: '模板一' },
        { id: 't2', name: '模板二' },
      ],
    },
  ]),
];

// With everything ticked, own items come first, then templates in the order offered, then items
// without an offer. Template t1 yields the kept item with its edited name, whereas t2 is new and
// has its id turned into templateId.
test('choosing again leaves what stays as it is, and what is not offered any more', () => {
  expect(chosenItems([kept, own, gone], offers, () => true)).toEqual([
    own,
    kept,
    { templateId: 't2', name: '模板二' },
    gone,
  ]);
  // With only t2 ticked, the own item and t1 go, since both were offered and left unticked. The
  // item of t9 stays because it had no box to untick.
  expect(chosenItems([kept, own, gone], offers, ({ key }) => key === 't2')).toEqual([
    { templateId: 't2', name: '模板二' },
    gone,
  ]);
});

test('an own item of a loaded plan can be edited and taken out, and no other is touched', () => {
  // The two own items share name and cycle, so only the customId from numbered, '1' and '2' here,
  // separates them.
  const items = numbered([kept, own, { ...own, id: 'i4' }]);
  expect(withItem(items, items[1], null)).toEqual([items[0], items[2]]);
  expect(withItem(items, items[2], { ...items[2], name: '新' }).map(({ name }) => name)).toEqual([
    '改过的名称',
    '自己的',
    '新',
  ]);
});

test.each([
  [1, 0],
  [7, 6],
  [365, 364],
  [undefined, 0],
])('a cycle of %s days offers %s reminders', (cycle, count) => {
  // The count is the cycle less one and not below zero: 7 gives 1 to 6, while a missing cycle
  // counts as 0 and gives none.
  expect(advanceDays(cycle)).toHaveLength(count);
});

test('a new cycle clears a reminder that it lacks; a name is cut at 15 characters', () => {
  // A reminder must be shorter than the cycle: 6 fits into 30, but 7 in 7 and 1 in 1 are dropped.
  expect([keptAdvance(30, 6), keptAdvance(7, 7), keptAdvance(1, 1)]).toEqual([6, undefined, undefined]);
  expect([shortTitle('一'.repeat(14)), shortTitle('一'.repeat(15))]).toEqual([
    '一'.repeat(14),
    `${'一'.repeat(15)}...`,
  ]);
});

test('a plan is written from templates and an own item, and sent once', async () => {
  const sent = watchRequests();
  await openAbove('SafetyPlanList');
  await tap('添加计划');
  await tap('确定');
  // The complaint is about missing details and not about the project, so the form already has a
  // project before anything is filled in.
  await screen.findByText('请完善信息');
  await write('计划名称', '春节值班检查');
  await tap('责任人');
  await tap('王建军');
  await tap('开始时间');
  await tap('确定');
  await tap('选择检查项');
  await tap('请输入需要检查的项目');
  await tap('动火作业');
  await tap('添加1项');
  await tap('自定义');
  await tap('提前提醒');
  // Reminders depend on the cycle, so asking for one before a cycle is chosen gives this hint.
  await screen.findByText('请指定检查周期后再选择');
  await write('检查名称', '门卫值守');
  await tap('添加');
  await screen.findByText('请填写完整内容');
  await tap('检查周期');
  await tap('日');
  await tap('确定');
  await tap('添加');
  await tap('添加2项');
  await screen.findByText('门卫值守');
  await tapTwice('确定');
  // Waiting for the list to be on top again makes sure that saving has finished before the
  // requests are examined.
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'SafetyPlanList']));
  await screen.findByText('春节值班检查');
  // An array in toMatchObject must match in length too, so this also proves that the double tap
  // sent one request. The own item leads because chosenItems puts own items first, and its
  // customId '0' is its position in that list.
  expect(sent(SAVE)).toMatchObject([
    {
      projectId: 'p1',
      name: '春节值班检查',
      startTime: daysAgo(0),
      examinerId: 'u3',
      items: [
        { name: '门卫值守', cycle: 1, customId: '0' },
        { templateId: 't-hot', name: '动火作业' },
      ],
    },
  ]);
  // A new plan starts from an empty object and nothing on its page sets a status.
  expect(sent(SAVE)[0]).not.toHaveProperty('status');
});

test('an own item that was just made up is asked about before the choice is given up', async () => {
  await openAbove('CheckItem', { items: [] });
  await tap('自定义');
  await write('检查名称', '门卫值守');
  await tap('检查周期');
  await tap('日');
  await tap('确定');
  await tap('添加');
  await screen.findByText('门卫值守');
  // The made-up item exists only on this screen so far, so leaving has to be confirmed, and the
  // route must still be there while the question is open.
  await tap('取消');
  expect(await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?')).toBeTruthy();
  expect(routeNames()).toContain('CheckItem');
});

test('items changed while a plan is read can be saved, and stopping it is asked about', async () => {
  const sent = watchRequests();
  await openAbove('PlanDetail', { id: 'plan-1', title: '日常安全检查' });
  await tap('深基坑周边堆载');
  // Neither editing nor changed yet, so the footer button is missing. Taking out an item below
  // brings it up without a tap on the edit button.
  expect(screen.queryByText('确定')).toBeNull();
  await tap('删除');
  await screen.findByText('确定');
  expect(screen.queryByText('深基坑周边堆载')).toBeNull();
  await tap('编辑');
  await screen.findByText('编辑日常安全检查');
  await fireEventAsync.press(screen.getByLabelText('安全计划'));
  // Declining the question leaves the status at 1, so the switch must still be on.
  await tap('取消');
  expect(screen.getByLabelText('安全计划').props.accessibilityState.checked).toBe(true);
  await fireEventAsync.press(screen.getByLabelText('安全计划'));
  // This tap answers the question about stopping; the later one on the same label, after the
  // switch has gone off, saves the plan.
  await tap('确定');
  await waitFor(() => expect(screen.getByLabelText('安全计划').props.accessibilityState.checked).toBe(false));
  await tap('确定');
  await waitFor(() => expect(sent(SAVE)).toHaveLength(1));
  expect(sent(SAVE)[0]).toMatchObject({ id: 'plan-1', status: 0, name: '日常安全检查' });
  expect(sent(SAVE)[0].items).toHaveLength(4);
});

test('a tick among 200 templates redraws its row and its head', async () => {
  const category = (sort: string) => ({
    sort,
    securityTemplateList: Array.from({ length: 100 }, (_, i) => ({ id: `${sort}${i}`, name: `${sort}${i}号` })),
  });
  watchRequests({ 'template/list': [category('甲'), category('乙')] });
  await openAbove('CheckItem', { items: [] });
  await screen.findByText('甲3号');
  // The spy is set once the list is drawn, so only draws caused by the tick count: one for the row
  // and one for the head of its category.
  const draw = jest.spyOn(CheckBoxes, 'CheckBox');
  await tap('甲3号');
  await screen.findByText('添加1项');
  expect(draw.mock.calls.length).toBeLessThanOrEqual(2);
});

test('an older answer to a search changes nothing', async () => {
  watchRequests();
  await openAbove('CheckItemSearch');
  await screen.findByText('现场照明');
  // The answers are held so that the search for 塔 is still open when the text changes again. At
  // the end only the hit for 脚手架 may be shown.
  const release = holdAnswers('template/list');
  const field = screen.getByPlaceholderText('请输入需要检查的项目');
  await fireEventAsync.changeText(field, '塔');
  release();
  await fireEventAsync.changeText(field, '脚手架');
  await waitFor(() => expect(screen.queryByText('现场照明')).toBeNull());
  expect(screen.getByText('外脚手架')).toBeTruthy();
  expect(screen.queryByText('塔式起重机')).toBeNull();
});

test('a search that fails leaves nothing of the one before, and can be repeated', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('CheckItemSearch');
  await tap('现场照明');
  await screen.findByText('添加1项');
  // The failure is put in after the first search has worked. The tick must then vanish along with
  // its row, which is why the footer falls from 1 to 0.
  answers['template/list'] = new Error('没有网络');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入需要检查的项目'), '脚手架');
  await screen.findByText('添加0项');
  expect(screen.queryByText('现场照明')).toBeNull();
  // Without this entry the request gets its ordinary answer again, so the retry can succeed.
  delete answers['template/list'];
  await tap('加载失败，点击重试');
  await screen.findByText('外脚手架');
  expect(screen.queryByText('现场照明')).toBeNull();
});

test('templates that could not be loaded leave the plan as it was, and can be asked for again', async () => {
  const answers: Record<string, unknown> = { 'template/list': new Error('没有网络') };
  watchRequests(answers);
  const callbackCheckItem = jest.fn();
  await openAbove('CheckItem', { items: [kept, own], callbackCheckItem });
  await screen.findByText('自己的');
  await screen.findByText('加载失败，点击重试');
  await tap('自己的');
  await tap('添加1项');
  // Unticking removes the own item, while the kept one returns with its edited name, cycle and
  // reminder although its template never arrived.
  expect(callbackCheckItem).toHaveBeenCalledWith([kept]);
});

test('a template that is found twice while the others could not be loaded goes into the plan once', async () => {
  const answers: Record<string, unknown> = { 'template/list': new Error('没有网络') };
  watchRequests(answers);
  const callbackCheckItem = jest.fn();
  await openAbove('CheckItem', { items: [], callbackCheckItem });
  await screen.findByText('加载失败，点击重试');
  delete answers['template/list'];
  // Both rounds find and add the same template through the search. The tap after the loop then
  // confirms the choice on the CheckItem screen itself.
  for (const _ of [1, 2]) {
    await tap('请输入需要检查的项目');
    await tap('动火作业');
    await tap('添加1项');
  }
  await tap('添加1项');
  // The nesting reads as one call with one argument, a list of one item.
  expect(callbackCheckItem.mock.calls).toMatchObject([[[{ templateId: 't-hot' }]]]);
  expect(callbackCheckItem.mock.calls[0][0]).toHaveLength(1);
});
