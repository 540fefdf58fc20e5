/*
 * Keeps the catalogue of work types and machines, each person's choice from it, and the counts
 * made at the parts of a site. The catalogue endpoints are built once for each type by the same
 * function, while record checks and stores counts for both adding and editing. Choices and read
 * hints share keys made of project and type. Stored counts flow out through synchronisedRows,
 * which flattens them into rows that carry their position. The catalogue has to exist before the
 * sample counts, since these look up names and units in it.
 */
import type { PlanActualRow } from '~/services/Diary/diary';
import type { CountedPart, WorkerMachineItem } from '~/services/Diary/headcount';
import { groupBy } from '~/utils/ArrayHelper';
import { sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { daysAgo, now, timeAgo } from '../data/dates';
import { projects } from '../data/projects';
import { type Endpoints, Refusal } from '../types';

/** 1 people, 2 machines. */
type Type = 1 | 2;

/**
 * Workers and machines share one collection, so readers must filter by type. Here attribute 1
 * marks what is chosen from the start and 2 what a project added.
 */
interface CatalogueItem extends WorkerMachineItem {
  id: string;
  name: string;
  type: Type;
  /** Those of every project have none. */
  projectId?: string;
}

/**
 * Ids follow the place in the list: the ninth work type, 普工, becomes "wt9". The sample counts
 * refer to these ids, so a name put in the middle would shift what they mean.
 */
const presetOf = (type: Type, prefix: string, names: readonly string[]) =>
  names.map((name, i): CatalogueItem => ({ id: `${prefix}${i + 1}`, name, type, attribute: 1 }));

/** What the projects count. The first ones come with every project. */
export const countedItems = collection<CatalogueItem>(
  [
    ...presetOf(1, 'wt', ['钢筋工', '木工', '混凝土工', '架子工', '瓦工', '抹灰工', '电工', '焊工', '普工', '防水工']),
    { id: 'wt11', name: '塔吊司机', type: 1, projectId: 'p1', attribute: 2 },
    { id: 'wt12', name: '后浇带超前止水及加强钢筋网片安装工', type: 1, projectId: 'p1', attribute: 2 },
    ...presetOf(2, 'mt', ['挖掘机', '塔吊', '汽车吊', '混凝土泵车', '压路机', '洒水车']).map((item) => ({
      ...item,
      unit: '台',
    })),
    {
      id: 'mt7',
      name: '高空作业平台（剪叉式）',
      type: 2,
      projectId: 'p1',
      unit: '台',
      specifications: '14米',
      attribute: 2,
    },
  ],
  { name: '工种或机械', prefix: 'item' },
);

/**
 * The record function allows one count for each combination of project, date, type and position.
 */
interface Count {
  id: string;
  projectId: string;
  type: Type;
  date: string;
  position: string;
  recordTime: string;
  itemList: readonly PlanActualRow[];
}

/**
 * The row takes its own name and unit, so renaming the catalogue item later leaves past counts as
 * they were.
 */
const counted = (id: string, planAmount: number, actualAmount: number): PlanActualRow => {
  const { name, unit } = countedItems.find(id);
  return { id, originalId: id, name, unit, planAmount, actualAmount };
};

/** What was counted at one part of a site on a day. */
export const counts = collection<Count>(
  [
    {
      id: 'count1',
      projectId: 'p1',
      type: 1,
      date: daysAgo(0),
      position: '一号楼主体',
      recordTime: timeAgo(0, '07:40:00'),
      itemList: [counted('wt1', 12, 10), counted('wt2', 8, 8), counted('wt9', 4, 5)],
    },
    {
      id: 'count2',
      projectId: 'p1',
      type: 1,
      date: daysAgo(0),
      position: '二号楼外架',
      recordTime: timeAgo(0, '07:55:00'),
      itemList: [counted('wt1', 3, 3), counted('wt4', 5, 0)],
    },
    {
      id: 'count3',
      projectId: 'p1',
      type: 2,
      date: daysAgo(0),
      position: '一号楼主体',
      recordTime: timeAgo(0, '08:05:00'),
      itemList: [counted('mt2', 2, 2), counted('mt4', 2, 1)],
    },
    {
      id: 'count4',
      projectId: 'p1',
      type: 1,
      date: daysAgo(1),
      position: '地下车库顶板',
      recordTime: timeAgo(1, '07:35:00'),
      itemList: [counted('wt1', 10, 10), counted('wt12', 6, 4)],
    },
    {
      id: 'count5',
      projectId: 'p1',
      type: 2,
      date: daysAgo(1),
      position: '地下车库顶板',
      recordTime: timeAgo(1, '07:50:00'),
      itemList: [counted('mt1', 1, 1)],
    },
  ],
  { name: '点数记录', prefix: 'count' },
);

/** What the day's counts bring into its diaries: a row for each work type or machine at each part. */
export const synchronisedRows = (query: { projectId: string; date: string; type?: Type }): PlanActualRow[] =>
  counts
    .filter({ projectId: query.projectId, date: query.date, type: query.type })
    .flatMap(({ itemList, position, type }) =>
      itemList.map((row) => ({ ...row, type, position, positions: [position], isSynch: 1 })),
    );

/** What the person counts in each project, of each type; at first all that comes with it but the last few. */
const chosen = new Map<string, WorkerMachineItem[]>();
/**
 * An item without a projectId is offered to every project, one with a projectId only to its own.
 */
const offered = (projectId: string, type: Type) =>
  countedItems.filter((item) => item.type === type && (!item.projectId || item.projectId === projectId));
/**
 * The default applies only until a choice is stored. An empty stored list is still a choice and
 * stays empty.
 */
const chosenOf = (projectId: string, type: Type) =>
  chosen.get(`${projectId} ${type}`) ?? offered(projectId, type).filter(({ attribute }) => attribute === 1);
const hintsRead = new Set<string>();

/**
 * The refusal is returned as an answer, not thrown, and undefined means the name is free. The new
 * name is trimmed before it is compared. When editing, the item's own id is passed so that it can
 * keep its name.
 */
const refuseTwin = (projectId: string, type: Type, name: string, id?: string) =>
  offered(projectId, type).some((item) => item.name === name.trim() && item.id !== id)
    ? { state: false, msg: `“${name.trim()}”已存在` }
    : undefined;

type Answers = Record<string, Endpoints[keyof Endpoints]>;

/** What both kinds are asked, under their own paths. */
const catalogue = (path: string, type: Type, listName: string): Endpoints => {
  // The keys become part of the request paths at the end, so renaming one changes an endpoint.
  const answers: Answers = {
    // The flag stays true until the hint for this project and type is recorded as read. The
    // "mine-" prefix separates the id of the choice from the item's own id, which travels as
    // originalId.
    listByUser: ({ projectId }) => ({
      flag: !hintsRead.has(`${projectId} ${type}`),
      [listName]: chosenOf(projectId, type).map(({ id, name, unit, specifications }) => ({
        id: `mine-${id}`,
        originalId: id,
        name,
        unit,
        specifications,
      })),
    }),
    listByProject: ({ projectId }) => offered(projectId, type),
    // Replaces the whole choice instead of adding to it. An item sent twice is kept once, by its
    // id.
    addUser: ({ projectId, idNameAddBOS }) => {
      chosen.set(
        `${projectId} ${type}`,
        groupBy(idNameAddBOS as WorkerMachineItem[], 'id').map(({ data }) => data[0]),
      );
    },
    // With attribute 2 the new item is offered at once but isn't part of the default choice, so it
    // has to be picked through addUser.
    add: ({ projectId, name, unit, specifications }) => {
      const refused = refuseTwin(projectId, type, name);
      if (refused) return refused;
      countedItems.add({ projectId, type, name, unit, specifications, attribute: 2 });
      return { state: true };
    },
    edit: ({ projectId, id, name, unit, specifications }) => {
      const refused = refuseTwin(projectId, type, name, id);
      if (refused) return refused;
      countedItems.change(id, { name, unit, specifications });
      return { state: true };
    },
    // The catalogue comes first, then the choice is written without the item. This also turns a
    // default choice into a stored one, so from then on it no longer follows the catalogue.
    remove: ({ projectId, id }) => {
      countedItems.remove(id);
      chosen.set(
        `${projectId} ${type}`,
        chosenOf(projectId, type).filter((item) => item.id !== id),
      );
      return { state: true };
    },
  };
  // For the worker path, listByUser becomes "POST /workflow/worker/type/listByUser/v1".
  return Object.fromEntries(Object.entries(answers).map(([name, answer]) => [`POST ${path}/${name}/v1`, answer]));
};

/**
 * A part without items or position is skipped silently, which lets a person hand in only workers
 * or only machines. A position already counted that day for the same type is refused; with an id,
 * the count being edited doesn't block itself.
 */
function record(type: Type, projectId: string, date: string, { position, itemList }: CountedPart, id?: string) {
  if (!itemList?.length || !position) return;
  const isTaken = counts.filter({ projectId, date, type, position }).some((count) => count.id !== id);
  if (isTaken) throw new Refusal(`“${position}”当天已提交过，请在历史记录中修改`);
  // Amounts may arrive as text from a form; as numbers they can be summed, "12" becoming 12.
  const rows = itemList.map((row) => ({
    ...row,
    planAmount: Number(row.planAmount),
    actualAmount: Number(row.actualAmount),
  }));
  // An edit also renews recordTime, so it tells the last change and not the first count.
  const count = { projectId, type, date, position, itemList: rows, recordTime: now() };
  if (id) counts.change(id, count);
  else counts.add(count);
}

/**
 * An edit takes the type from the stored count, not from the request, so a count can't move
 * between workers and machines.
 */
export const headcount: Endpoints = {
  ...catalogue('/workflow/worker/type', 1, 'workTypeUserVOS'),
  ...catalogue('/workflow/machine', 2, 'machineTemplateVOS'),
  'POST /workflow/know/template/add/v1': ({ projectId, type }) => {
    hintsRead.add(`${projectId} ${type}`);
  },

  'POST /workflow/count/add/v1': ({ projectId, date, workerList, machineryList }) => {
    // Both or none.
    const before = counts.rows.length;
    // If this one is refused, nothing has been stored yet and the machines aren't tried.
    record(1, projectId, date, workerList);
    try {
      record(2, projectId, date, machineryList);
    } catch (refusal) {
      // The length tells whether the workers were really stored, since a skipped part adds no row
      // and an older count would be lost instead. Taking the first row relies on the collection
      // putting new rows in front.
      if (counts.rows.length > before) counts.remove(counts.rows[0].id);
      throw refusal;
    }
  },
  'POST /workflow/count/edit/v1': ({ projectId, id, date, position, itemList }) =>
    record(counts.find(id).type, projectId, date, { position, itemList }, id),
  'POST /workflow/count/history/list/v1': ({ projectId, type, date }) => ({
    list: counts.filter({ projectId, type, date }).map((count) => ({
      ...count,
      projectName: projects.find(({ id }) => id === projectId)?.name,
      totalPlanAmount: sumOf(count.itemList, 'planAmount'),
      totalActualAmount: sumOf(count.itemList, 'actualAmount'),
    })),
  }),
  'POST /workflow/count/synch/v1': synchronisedRows,
  'POST /workflow/count/problem/list/v1': ({ projectId, date, name }) => {
    // No type is given, so workers and machines are both searched. Of the sample counts for today,
    // 钢筋工 appears in two with 10 and 3 present, giving a count of 2 and an actualAmount of 13.
    const list = synchronisedRows({ projectId, date }).filter((row) => row.name === name);
    return { name, count: list.length, actualAmount: sumOf(list, 'actualAmount'), list };
  },
};
