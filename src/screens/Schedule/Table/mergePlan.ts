import { dayTime, durationOf } from '~/screens/Schedule/shared/days';
import type { NodeRow, PlanRow } from '~/screens/Schedule/shared/planRows';
import type { Principal, ProjectSchedule, ScheduleMatter, ScheduleNode } from '~/services/schedule';
import type { PlanDraft } from './PlanDraft';

type Line = ScheduleMatter | ScheduleNode;

const fieldsOf = (line: Line) => ({
  name: line.name?.trim() ?? '',
  startDate: dayTime(line.startDate),
  finishDate: dayTime(line.finishDate),
});
type Field = keyof ReturnType<typeof fieldsOf>;

const isEdited = (row: PlanRow) => {
  const known = fieldsOf(row.source);
  return Object.entries(fieldsOf(row)).some(([field, value]) => value !== known[field as Field]);
};

const withDuration = <Record extends Line>(record: Record) => ({ ...record, projectTime: durationOf(record) });
const mattersOf = (node: ScheduleNode | undefined) => node?.mattersBOS ?? [];

/** Nodes may have no id: then a common matter tells which is which, and last of all the name. */
const likenesses: ((one: ScheduleNode, other: ScheduleNode) => unknown)[] = [
  (one, other) => one.id && one.id === other.id,
  (one, other) => mattersOf(one).some(({ id }) => id && mattersOf(other).some((matter) => matter.id === id)),
  (one, other) => !(one.id && other.id) && one.name === other.name,
];

/** Each node as it was loaded, with what has become of it. */
function pairNodes(known: readonly ScheduleNode[], now: readonly ScheduleNode[]) {
  const pairs = new Map<Line, ScheduleNode>();
  const left = new Set(now);
  for (const isLike of likenesses) {
    for (const one of known) {
      const other = pairs.has(one) ? undefined : [...left].find((candidate) => isLike(one, candidate));
      if (!other) continue;
      pairs.set(one, other);
      left.delete(other);
    }
  }
  return pairs;
}

/** A line of the plan to store, with the service's own, if it has one. */
interface Merged<Record> {
  record: Record;
  their?: Record;
}

/** Puts what others have added behind what it follows at theirs. */
function takeIn<Record>(
  lines: Merged<Record>[],
  theirs: readonly Record[],
  added: (one: Record) => Record | undefined,
) {
  for (const [index, their] of theirs.entries()) {
    const record = added(their);
    if (!record) continue;
    const before = index ? lines.findIndex((line) => line.their === theirs[index - 1]) : -1;
    lines.splice(index && before < 0 ? lines.length : before + 1, 0, { record, their });
  }
  return lines.map(({ record }) => record);
}

function mergePeople(own: readonly Principal[], known: readonly Principal[], theirs: readonly Principal[]) {
  const has = (people: readonly Principal[], { userId }: Principal) => people.some((one) => one.userId === userId);
  return [
    ...own.filter((one) => has(theirs, one) || !has(known, one)),
    ...theirs.filter((one) => !has(own, one) && !has(known, one)),
  ];
}

/**
 * The plan to store: what the person has changed, laid over what the service has now. A save replaces everything, so
 * whatever others have added, renamed, moved or entered since the table was loaded has to be in it. `conflicts` names
 * what both have changed, each otherwise; there the person's own counts.
 */
export function mergePlan(draft: PlanDraft, current: ProjectSchedule) {
  const { loaded } = draft;
  const { projectId } = loaded;
  const now = current.hasSchedule === 1 ? current : loaded;
  const known = loaded.scheduleNodeList ?? [];
  const theirs = now.scheduleNodeList ?? [];
  const nodes = pairNodes(known, theirs);
  const matters = new Map(theirs.flatMap(mattersOf).map((matter) => [matter.id, matter]));
  const knownIds = new Set(known.flatMap(mattersOf).map(({ id }) => id));
  const isAdded = ({ id }: ScheduleMatter) => Boolean(id) && !knownIds.has(id);
  const conflicts = new Set<string>();

  /** Each field as the person has changed it, else as it is by now. */
  const merge = (row: PlanRow, their: Line | undefined) => {
    const own = fieldsOf(row);
    if (!their) return own;
    const [before, after] = [fieldsOf(row.source), fieldsOf(their)];
    const pick = <Name extends Field>(field: Name) => {
      if (own[field] === before[field]) return after[field];
      if (after[field] !== before[field] && after[field] !== own[field]) conflicts.add(own.name);
      return own[field];
    };
    return { name: pick('name'), startDate: pick('startDate'), finishDate: pick('finishDate') };
  };

  const mergeMatter = (row: PlanRow): Merged<ScheduleMatter>[] => {
    const { id, ...rest } = row.source as ScheduleMatter;
    const their = id ? matters.get(id) : undefined;
    // Somebody has deleted it: only who has worked on it wants it back.
    if (id && !their) return isEdited(row) ? [{ record: withDuration({ ...rest, ...fieldsOf(row) }) }] : [];
    return [{ record: withDuration({ projectId, ...row.source, ...their, ...merge(row, their) }), their }];
  };

  const mergeNode = (node: NodeRow): Merged<ScheduleNode>[] => {
    const source: ScheduleNode = node.source;
    const their = nodes.get(source);
    const rows = node.completeItems;
    const isDeleted = known.includes(source) && !their;
    if (isDeleted && !isEdited(node) && !rows.some((row) => !row.source.id || isEdited(row))) return [];
    const mattersBOS = takeIn(rows.flatMap(mergeMatter), mattersOf(their), (one) => (isAdded(one) ? one : undefined));
    const { id, ...rest } = source;
    const base = isDeleted || !id ? rest : source;
    return [{ record: withDuration({ projectId, ...base, ...their, ...merge(node, their), mattersBOS }), their }];
  };

  const lines = draft.scheduleNodeList.flatMap(mergeNode);
  const kept = new Set(lines.map(({ their }) => their));
  const paired = new Set(nodes.values());
  const plan: ProjectSchedule = {
    ...loaded,
    ...now,
    principal: mergePeople(draft.principal, loaded.principal ?? [], now.principal ?? []),
    scheduleNodeList: takeIn(lines, theirs, (one) => {
      if (kept.has(one)) return undefined;
      if (!paired.has(one)) return one;
      // Of a node that the person has deleted, what others have just put into it stays.
      const added = mattersOf(one).filter(isAdded);
      return added.length ? { ...one, mattersBOS: added } : undefined;
    }),
  };
  return { plan, conflicts: [...conflicts] };
}
