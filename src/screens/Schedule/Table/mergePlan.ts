import { durationOf } from '~/screens/Schedule/shared/days';
import { fieldsOf, hasSameActualDates, isAlike, type NodeRow, type PlanRow } from '~/screens/Schedule/shared/planRows';
import type { Principal, ProjectSchedule, ScheduleMatter, ScheduleNode } from '~/services/Schedule/schedule';
import { overlaid } from '~/utils/objects';
import type { PlanDraft } from './PlanDraft';

type Line = ScheduleMatter | ScheduleNode;

type Field = keyof ReturnType<typeof fieldsOf>;

const isEdited = (row: PlanRow) => !isAlike(row, row.source);

const withDuration = <Record extends Line>(record: Record) => ({ ...record, projectTime: durationOf(record) });
const mattersOf = (node: ScheduleNode | undefined) => node?.mattersBOS ?? [];

const sharesMatter = (one: ScheduleNode, other: ScheduleNode) =>
  mattersOf(one).some(({ id }) => id && mattersOf(other).some((matter) => matter.id === id));

/** Nodes may have no id: then a common matter tells which is which, and last of all the name. */
const likenesses: ((one: ScheduleNode, other: ScheduleNode) => unknown)[] = [
  (one, other) => one.id && one.id === other.id,
  (one, other) => one.name === other.name && sharesMatter(one, other),
  sharesMatter,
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

/** Unless the person has moved something here, the lines stand as others have put them; new ones stay behind theirs. */
function inOrder<Record>(
  lines: Merged<Record>[],
  theirs: readonly Record[],
  rows: readonly PlanRow[],
  known: readonly Line[],
) {
  const places = rows.map(({ source }) => known.indexOf(source)).filter((at) => at >= 0);
  if (places.some((at, index) => index && at < places[index - 1])) return lines;
  const groups: { at: number; lines: Merged<Record>[] }[] = [{ at: -1, lines: [] }];
  for (const line of lines) {
    const at = line.their ? theirs.indexOf(line.their) : -1;
    if (at >= 0) groups.push({ at, lines: [line] });
    else groups[groups.length - 1].lines.push(line);
  }
  return groups.sort((one, other) => one.at - other.at).flatMap((group) => group.lines);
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
  const merged = [
    ...own.filter((one) => has(theirs, one) || !has(known, one)),
    ...theirs.filter((one) => !has(own, one) && !has(known, one)),
  ];
  return merged.length ? merged : own;
}

/**
 * The plan to store: what the person has changed, laid over what the service has now. A save replaces everything, so
 * whatever others have added, renamed, moved or entered since the table was loaded has to be in it. `conflicts` names
 * what both have changed, each otherwise; there the person's own counts.
 */
export function mergePlan(draft: PlanDraft, current: ProjectSchedule) {
  const { loaded } = draft;
  const { projectId } = loaded;
  // A stored plan has nodes: an answer without any says nothing about them.
  const now = current.hasSchedule === 1 && current.scheduleNodeList?.length ? overlaid(loaded, current) : loaded;
  const known = loaded.scheduleNodeList ?? [];
  const theirs = now.scheduleNodeList ?? [];
  const nodes = pairNodes(known, theirs);
  const matters = new Map(theirs.flatMap(mattersOf).map((matter) => [matter.id, matter]));
  const knownIds = new Set(known.flatMap(mattersOf).map(({ id }) => id));
  const isAdded = ({ id }: ScheduleMatter) => Boolean(id) && !knownIds.has(id);
  const conflicts = new Set<string>();

  // What was added here may be stored already, by a save whose answer was lost.
  const found = new Set<Line>(nodes.values());
  const findAlike = <Record extends Line>(row: Line, records: readonly Record[]) => {
    const record = records.find((one) => !found.has(one) && isAlike(one, row));
    if (record) found.add(record);
    return record;
  };
  for (const node of draft.scheduleNodeList) {
    const stored = known.includes(node.source) ? undefined : findAlike(node, theirs);
    if (stored) nodes.set(node.source, stored);
  }

  const rowIds = new Set(draft.scheduleNodeList.flatMap(({ data }) => data.map(({ source }) => source.id)));
  for (const matter of known.flatMap(mattersOf)) {
    const their = rowIds.has(matter.id) ? undefined : matters.get(matter.id);
    if (their && !(isAlike(their, matter) && hasSameActualDates(their, matter))) conflicts.add(fieldsOf(their).name);
  }

  /** Each field as the person has changed it, else as it is by now. */
  const merge = (row: PlanRow, their: Line | undefined) => {
    const own = fieldsOf(row);
    if (!their) return own;
    const [before, after] = [fieldsOf(row.source), fieldsOf(their)];
    const pick = <Name extends Field>(field: Name) => {
      if (own[field] === before[field]) return after[field] || own[field];
      if (after[field] !== before[field] && after[field] !== own[field]) conflicts.add(own.name);
      return own[field];
    };
    return { name: pick('name'), startDate: pick('startDate'), finishDate: pick('finishDate') };
  };

  const mergeMatter = (row: PlanRow, added: readonly ScheduleMatter[]): Merged<ScheduleMatter>[] => {
    const { id, ...rest } = row.source as ScheduleMatter;
    const their = (id && matters.get(id)) || findAlike(id ? row.source : row, added);
    // Somebody has deleted it: only who has worked on it wants it back.
    if (id && !their) return isEdited(row) ? [{ record: withDuration({ ...rest, ...fieldsOf(row) }) }] : [];
    return [{ record: withDuration({ projectId, ...row.source, ...their, ...merge(row, their) }), their }];
  };

  const mergeNode = (node: NodeRow): Merged<ScheduleNode>[] => {
    const source: ScheduleNode = node.source;
    const their = nodes.get(source);
    const rows = node.completeItems;
    const isDeleted = known.includes(source) && !their;
    const isWanted = (row: PlanRow) => !row.source.id || matters.has(row.source.id) || isEdited(row);
    if (isDeleted && !isEdited(node) && !rows.some(isWanted)) return [];
    const added = mattersOf(their).filter(isAdded);
    const items = rows.flatMap((row) => mergeMatter(row, added));
    const ordered = inOrder(items, mattersOf(their), node.data, mattersOf(source));
    const mattersBOS = takeIn(ordered, mattersOf(their), (one) =>
      added.includes(one) && !found.has(one) ? one : undefined,
    );
    const { id, ...rest } = source;
    const base = isDeleted || !id ? rest : source;
    return [{ record: withDuration({ projectId, ...base, ...their, ...merge(node, their), mattersBOS }), their }];
  };

  const rows = draft.scheduleNodeList;
  const lines = inOrder(rows.flatMap(mergeNode), theirs, rows, known);
  const kept = new Set(lines.map(({ their }) => their));
  const paired = new Set(nodes.values());
  const plan: ProjectSchedule = {
    ...now,
    principal: mergePeople(draft.principal, loaded.principal ?? [], now.principal ?? []),
    scheduleNodeList: takeIn(lines, theirs, (one) => {
      if (kept.has(one)) return undefined;
      // A matter that was moved into it is stored once, where it stands here.
      if (!paired.has(one)) return { ...one, mattersBOS: mattersOf(one).filter(({ id }) => !id || !knownIds.has(id)) };
      // Of a node that the person has deleted, what others have just put into it stays.
      const added = mattersOf(one).filter(isAdded);
      return added.length ? { ...one, mattersBOS: added } : undefined;
    }),
  };
  return { plan, conflicts: [...conflicts] };
}
