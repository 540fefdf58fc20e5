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

const mattersOf = (node: ScheduleNode | undefined) => node?.mattersBOS ?? [];

/** Not every service gives nodes an id: then a common matter tells, or the name. */
const isSameNode = (one: ScheduleNode, other: ScheduleNode) => {
  if (one.id && other.id) return one.id === other.id;
  const ids = new Set(mattersOf(one).flatMap(({ id }) => id || []));
  return mattersOf(other).some(({ id }) => id && ids.has(id)) || one.name === other.name;
};

/** Puts what others have added behind what it follows at theirs. */
function takeIn<Own, Their>(
  own: Own[],
  theirs: readonly Their[],
  isNew: (one: Their) => boolean,
  is: Match<Own, Their>,
) {
  for (const [index, one] of theirs.entries()) {
    if (!isNew(one)) continue;
    const before = theirs[index - 1];
    own.splice(before === undefined ? 0 : own.findIndex((row) => is(row, before)) + 1 || own.length, 0, one as never);
  }
}
type Match<Own, Their> = (own: Own, their: Their) => boolean;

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
  const theirs = current.hasSchedule === 1 ? current : loaded;
  const theirNodes = theirs.scheduleNodeList ?? [];
  const theirMatters = new Map(theirNodes.flatMap(mattersOf).map((matter) => [matter.id, matter]));
  const knownIds = new Set((loaded.scheduleNodeList ?? []).flatMap(mattersOf).map(({ id }) => id));
  const isAdded = ({ id }: ScheduleMatter) => Boolean(id) && !knownIds.has(id);
  const conflicts: string[] = [];

  const merged = <Their extends Line>(row: PlanRow, their: Their | undefined) => {
    const own = fieldsOf(row);
    if (!their) return own;
    const known = fieldsOf(row.source);
    const now = fieldsOf(their);
    const result = { ...own } as Record<Field, unknown>;
    for (const field of Object.keys(own) as Field[]) {
      if (own[field] === known[field]) result[field] = now[field];
      else if (now[field] !== known[field] && now[field] !== own[field]) conflicts.push(own.name);
    }
    return result as typeof own;
  };
  const withDuration = <Record extends Line>(record: Record) => ({ ...record, projectTime: durationOf(record) });

  const matterOf = (row: PlanRow): ScheduleMatter[] => {
    const { id, ...known } = row.source as ScheduleMatter;
    const their = id ? theirMatters.get(id) : undefined;
    // Somebody has deleted it: only who has worked on it wants it back.
    if (id && !their) return isEdited(row) ? [withDuration({ ...known, ...fieldsOf(row) })] : [];
    return [withDuration({ projectId: loaded.projectId, ...row.source, ...their, ...merged(row, their) })];
  };

  const nodeOf = (node: NodeRow): ScheduleNode[] => {
    const isKnown = loaded.scheduleNodeList?.includes(node.source);
    const their = isKnown ? theirNodes.find((one) => isSameNode(node.source, one)) : undefined;
    const rows = node.completeItems;
    if (isKnown && !their && !isEdited(node) && !rows.some((row) => !row.source.id || isEdited(row))) return [];
    const mattersBOS = rows.flatMap(matterOf);
    takeIn(mattersBOS, mattersOf(their), isAdded, (own, before) => own.id === before.id);
    const { id: _, ...unstored } = node.source as ScheduleNode;
    const base = isKnown && !their ? unstored : { ...node.source, ...their };
    return [withDuration({ projectId: loaded.projectId, ...base, ...merged(node, their), mattersBOS })];
  };

  const scheduleNodeList = draft.scheduleNodeList.flatMap(nodeOf);
  const isKnown = (one: ScheduleNode) => loaded.scheduleNodeList?.some((known) => isSameNode(known, one));
  const isKept = (one: ScheduleNode) =>
    draft.scheduleNodeList.some(({ source }) => loaded.scheduleNodeList?.includes(source) && isSameNode(source, one));
  // Of a node that the person has deleted, what others have just put into it stays.
  const others = theirNodes.map((one) =>
    isKnown(one) && !isKept(one) ? { ...one, mattersBOS: mattersOf(one).filter(isAdded) } : one,
  );
  takeIn(scheduleNodeList, others, (one) => !isKnown(one) || (!isKept(one) && mattersOf(one).length > 0), isSameNode);
  const plan: ProjectSchedule = {
    ...loaded,
    ...theirs,
    principal: mergePeople(draft.principal, loaded.principal ?? [], theirs.principal ?? []),
    scheduleNodeList,
  };
  return { plan, conflicts: [...new Set(conflicts)] };
}
