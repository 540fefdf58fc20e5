/*
 * Checks that a merge of the draft with the service's present plan keeps the work of both sides,
 * and which faults a plan is refused for. Most merge cases load a draft from plan(), edit it as
 * the person here, change a second plan() as others would, and compare the names in order and the
 * conflicts. Every call of plan() builds new objects, so a change on one side can't show up on the
 * other by itself.
 */
import dayjs from 'dayjs';
import type { ProjectSchedule, ScheduleMatter } from '~/services/Schedule/schedule';
import { mergePlan } from './mergePlan';
import { PlanDraft, planFaults } from './PlanDraft';

/**
 * Puts the date in without padding, so it is meant for days of two digits.
 */
const may = (date: number) => dayjs(`2024-05-${date}`).valueOf();
/**
 * Named like its id unless told otherwise, and three days long, from the 10th to the 12th.
 */
const matter = (id: string, name = id, start = 10, finish = 12): ScheduleMatter => ({
  id,
  name,
  startDate: may(start),
  finishDate: may(finish),
});
/**
 * Without an id by default, so such nodes can only be paired by a common matter or by name.
 */
const node = (name: string, mattersBOS: ScheduleMatter[] | null, id?: string) => ({
  id,
  name,
  startDate: may(10),
  finishDate: may(20),
  mattersBOS,
});
/**
 * hasSchedule has to be 1, or mergePlan would pass over the nodes of the answer and go by the
 * loaded ones.
 */
const plan = (): ProjectSchedule => ({
  projectId: 'p1',
  hasSchedule: 1,
  principal: [{ userId: 'u1' }, { userId: 'u2' }],
  scheduleNodeList: [node('基础', [matter('a'), matter('b')]), node('主体', [matter('c')])],
});
type Nodes = { name: string; mattersBOS: ScheduleMatter[] }[];
/**
 * Writes a plan as one text per node: 基础 with a and b becomes 基础:a,b, and a node without matters
 * ends in the colon.
 */
const shape = ({ scheduleNodeList }: ProjectSchedule) =>
  (scheduleNodeList as Nodes).map(({ name, mattersBOS }) => `${name}:${mattersBOS.map((one) => one.name).join()}`);

/**
 * In order: the name, the edit made here, the change made by others, the expected shape, and the
 * names in conflict, none if left out. Both functions change what they are given in place.
 */
const cases: [string, (draft: PlanDraft) => void, (now: Nodes) => void, string[], string[]?][] = [
  ['others add a matter', () => {}, (now) => now[0].mattersBOS.splice(1, 0, matter('n')), ['基础:a,n,b', '主体:c']],
  [
    'others add a node',
    (draft) => draft.scheduleNodeList[0].data[0].rename('A'),
    (now) => now.splice(1, 0, node('新', [matter('n')]) as never),
    ['基础:A,b', '新:n', '主体:c'],
  ],
  [
    'both rename another one',
    (draft) => draft.scheduleNodeList[0].data[0].rename('A'),
    (now) => Object.assign(now[0].mattersBOS[1], { name: 'B' }),
    ['基础:A,B', '主体:c'],
  ],
  [
    'both rename the same one',
    (draft) => draft.scheduleNodeList[0].data[0].rename('A'),
    (now) => Object.assign(now[0].mattersBOS[0], { name: 'X' }),
    ['基础:A,b', '主体:c'],
    ['A'],
  ],
  ['others delete a matter', () => {}, (now) => now[0].mattersBOS.pop(), ['基础:a', '主体:c']],
  [
    'others delete what was worked on here',
    (draft) => draft.scheduleNodeList[1].data[0].rename('C'),
    (now) => now.pop(),
    ['基础:a,b', '主体:C'],
  ],
  [
    'others add to a node that was deleted here',
    (draft) => draft.deleteNode(draft.scheduleNodeList[1]),
    (now) => now[1].mattersBOS.push(matter('n')),
    ['基础:a,b', '主体:n'],
  ],
  [
    'a save whose answer was lost is sent again',
    (draft) => {
      const [first] = draft.scheduleNodeList;
      // The new row lands right behind the first one, which is why it is found at data[1] below.
      draft.addNodeItem(first.data[0]);
      first.data[1].rename('n');
      first.data[1].setDays(may(10), may(12));
      const item = { name: 'm', startDate: '2024-05-10', finishDate: '2024-05-12' };
      draft.addNode(first, { ...item, customNodeId: '', name: '新', data: [item] });
    },
    (now) => {
      // What was stored has ids the draft doesn't know, but the same names and days. It has to be
      // recognised by these, or n and m would come out twice.
      now[0].mattersBOS.splice(1, 0, matter('id1', 'n'));
      // node() would end on the 20th. The node entered here ends on the 12th, and the two have to
      // agree to count as the same.
      now.splice(1, 0, { ...node('新', [matter('id2', 'm')]), finishDate: may(12) } as never);
    },
    ['基础:a,n,b', '新:m', '主体:c'],
  ],
  [
    'others enter dates for a matter that was deleted here',
    (draft) => draft.deleteNodeItem(draft.scheduleNodeList[0].data[0]),
    (now) => Object.assign(now[0].mattersBOS[0], { actualStartDate: may(11) }),
    ['基础:b', '主体:c'],
    ['a'],
  ],
  [
    'others move a matter and delete its node',
    () => {},
    (now) => now.splice(0, 2, node('主体', [matter('a'), matter('c')]) as never),
    ['基础:a', '主体:c'],
  ],
  [
    'others move a matter to a new node',
    () => {},
    (now) => now.push(node('新', now[0].mattersBOS.splice(1)) as never),
    ['基础:a,b', '主体:c', '新:'],
  ],
  ['the answer lacks the nodes', () => {}, (now) => now.splice(0), ['基础:a,b', '主体:c']],
  [
    'the answer lacks a name',
    () => {},
    (now) => Object.assign(now[0].mattersBOS[0], { name: null }),
    ['基础:a,b', '主体:c'],
  ],
  [
    'others move what was not moved here',
    (draft) => draft.addNodeItem(draft.scheduleNodeList[0].data[0]),
    (now) => {
      // The row added here has no place in the loaded plan, so it doesn't count as a move, and the
      // order of the others is taken for nodes and matters alike.
      now[0].mattersBOS.reverse();
      now.reverse();
    },
    ['主体:c', '基础:b,a'],
  ],
  [
    'nodes are moved here',
    (draft) => draft.moveNode(draft.scheduleNodeList[0], 1),
    (now) => now[0].mattersBOS.reverse(),
    ['主体:c', '基础:b,a'],
  ],
  ['others rename a node', () => {}, (now) => Object.assign(now[1], { name: '结构' }), ['基础:a,b', '结构:c']],
];

test.each(cases)('when %s, nothing is lost', (_, edit, change, expected, conflicts = []) => {
  // The edit comes before the merge but never touches current, just as the service knows nothing
  // of unsaved work.
  const draft = new PlanDraft(plan());
  edit(draft);
  const current = plan();
  change(current.scheduleNodeList as Nodes);
  const merged = mergePlan(draft, current);
  expect(shape(merged.plan)).toEqual(expected);
  expect(merged.conflicts).toEqual(conflicts);
});

test('people stay when the answer lacks them', () => {
  // A null list must not be read as everybody having been removed.
  const { principal } = mergePlan(new PlanDraft(plan()), { ...plan(), principal: null }).plan;
  expect(principal).toEqual(plan().principal);
});

test('nodes of one name without ids keep their own days', () => {
  const floors = (): ProjectSchedule => ({
    ...plan(),
    scheduleNodeList: [
      { ...node('标准层', [matter('a')]), startDate: may(10) },
      { ...node('标准层', [matter('b')]), startDate: may(12) },
    ],
  });
  // The name alone fits both nodes; the matter they share with the loaded ones tells them apart.
  // Mixed up, the 10th and the 12th would change places.
  const { scheduleNodeList } = mergePlan(new PlanDraft(floors()), floors()).plan;
  expect(scheduleNodeList?.map(({ startDate }) => startDate)).toEqual([may(10), may(12)]);
});

test('actual dates are those of the service, ids stay, and incomplete rows are left out', () => {
  const draft = new PlanDraft(plan());
  const [first] = draft.scheduleNodeList[0].data;
  // A single day, so projectTime is 1 below, while b keeps its 10th to 12th and gets 3.
  first.setDays(may(11), may(11));
  // Adds a blank row, which must be missing from what is sent: the match below also fails on a
  // surplus matter.
  draft.addNodeItem(first);
  const current = plan();
  Object.assign((current.scheduleNodeList as Nodes)[0].mattersBOS[0], { actualStartDate: may(11) });
  // Others have removed u1 and added u3. Nobody was changed here, so the result is u2 and u3.
  current.principal = [{ userId: 'u2' }, { userId: 'u3' }];
  const { plan: sent } = mergePlan(draft, current);
  expect((sent.scheduleNodeList as Nodes)[0].mattersBOS).toMatchObject([
    { id: 'a', startDate: may(11), finishDate: may(11), projectTime: 1, actualStartDate: may(11) },
    { id: 'b', projectTime: 3 },
  ]);
  expect(sent.principal).toEqual([{ userId: 'u2' }, { userId: 'u3' }]);
});

// The last column holds the texts in the order they are shown. Nodes and rows are counted from 1
// in them.
test.each<[string, (draft: PlanDraft) => void, string[]]>([
  ['complete', () => {}, []],
  ['without people', (draft) => draft.setPrincipal([]), ['请完善缺失内容']],
  ['with a blank row beside others', (draft) => draft.addNodeItem(draft.scheduleNodeList[0].data[0]), []],
  [
    'with half a row in two nodes',
    ({ scheduleNodeList: [one, two] }) => {
      // Half a row can lack its name, as here, or one of its days, as in the next line; each node
      // gets a text of its own.
      one.data[1].rename('');
      two.data[0].setDays(may(10), null);
    },
    ['请完善第1个节点第2行缺失内容', '请完善第2个节点第1行缺失内容'],
  ],
  [
    'with a node whose only row was deleted',
    (draft) => draft.deleteNodeItem(draft.scheduleNodeList[1].data[0]),
    ['请完善第2个节点第1行缺失内容'],
  ],
  [
    'counted by present position',
    (draft) => {
      draft.scheduleNodeList[1].data[0].rename('');
      // The faulty row came from the second node, but is reported for the first, where the person
      // sees it by now.
      draft.moveNode(draft.scheduleNodeList[1], -1);
    },
    ['请完善第1个节点第1行缺失内容'],
  ],
  [
    'with a node moved away from its matters',
    ({ scheduleNodeList: [one] }) => one.setDays(may(11), may(20)),
    ['第1个节点第1行不在节点时间范围内'],
  ],
])('a plan %s is answered with %j', (_, edit, faults) => {
  const draft = new PlanDraft(plan());
  edit(draft);
  expect(planFaults(draft).map(({ text }) => text)).toEqual(faults);
});

test.each([null, [], undefined])(
  'a node that came with %j for its matters can be saved, and take a first row',
  (none) => {
    // mattersBOS is set once more after node(), whose parameter allows null but not undefined.
    const draft = new PlanDraft({ ...plan(), scheduleNodeList: [{ ...node('空', null), mattersBOS: none }] });
    expect(planFaults(draft)).toEqual([]);
    // A node without matters still has a row in the draft to write in. While blank it is no fault,
    // as the check above shows.
    const [row] = draft.scheduleNodeList[0].data;
    row.rename('放线');
    row.setDays(may(10), may(10));
    // The node has neither an id nor a matter in common with the answer, so here it is paired by
    // its name.
    expect(shape(mergePlan(draft, { ...draft.loaded }).plan)).toEqual(['空:放线']);
  },
);
