/*
 * Manages a library of known workers, with stars and a blacklist, and the entering of workers into
 * teams before they arrive on site. Three collections take part: workers holds the person, members
 * ties a person to a team, and library holds the mark on the person. They meet in baseId, so one
 * person can have several memberships but a single mark. Entering checks the team first, then
 * finds or creates the person, then adds the membership. Loading the module already enters two
 * people.
 */
import { approachStates, findLabel, workerTypes } from '~/utils/labels';
import { collection } from '../collection';
import {
  asMember,
  members,
  membersIn,
  membersOfProject,
  projectName,
  type SampleMember,
  teams,
  workers,
} from '../data/workforce';
import { type Endpoints, page, Refusal } from '../types';

/** The person's own: 0 plain, 1 starred, 2 blacklisted. */
const library = collection<{ baseId: string; type: number }, 'baseId'>(
  ['b1', 'b2', 'b3', 'b4', 'b7', 'b9', 'b13', 'b14', 'b21', 'b22', 'b33', 'b34', 'b35', 'b37', 'b38'].map(
    (baseId, i) => ({
      baseId,
      type: i === 0 || i === 5 ? 1 : i === 13 ? 2 : 0,
    }),
  ),
  { name: '工人', key: 'baseId' },
);

/**
 * Takes library rows and members alike. A member has no type, so it is looked up in the library,
 * and 0 stands for people not in it. The first letter is read from pinyin[0], so pinyin must not
 * be empty; this is why new people get '#'.
 */
export function asWorker({ baseId, type }: { baseId: string; type?: number }) {
  const { name, headPhoto, pinyin } = workers.find(baseId);
  return {
    baseId,
    name,
    headPhoto,
    firstPinYin: pinyin[0].toUpperCase(),
    fullPinYin: pinyin.replace(/ /g, ''),
    type: type ?? library.get(baseId)?.type ?? 0,
  };
}

/**
 * The approachState of people entered but not yet arrived.
 */
const NOT_YET = 3;

/** Entered before coming to the site; the others came by the gate. */
const entered = (projectId: unknown) => membersOfProject(projectId);
/**
 * The state asked for is not an approachState: 2 here selects approachState 3. Any other value
 * lets everyone through, so people who have left count in the total but in neither part.
 */
const inState = (state: number) => (member: SampleMember) =>
  state === 1 ? member.approachState === 1 : state === 2 ? member.approachState === NOT_YET : true;

function asEntered(member: SampleMember) {
  const team = teams.find(member.teamId);
  const { name, headPhoto, idCard } = workers.find(member.baseId);
  const { workerId, workerType, approachState } = member;
  return {
    workerId,
    name,
    idCard,
    headPhoto,
    workerType,
    workerTypeText: findLabel(workerTypes, workerType)?.label,
    departmentId: team.departmentId,
    teamId: team.id,
    teamName: team.name,
    projectId: team.projectId,
    projectName: projectName(team.projectId),
    approachState,
    approachStateText: findLabel(approachStates, approachState)?.label,
  };
}

/**
 * Does nothing if the person is already in this team, so repeated ids are harmless; membership in
 * another team is no obstacle. No approachTime is set, which keeps the new member out of the wage
 * and attendance lists in labour.ts.
 */
function enter(baseId: string, teamId: string, workerType?: number) {
  if (membersIn(teamId).some((one) => one.baseId === baseId)) return;
  members.add({
    baseId,
    teamId,
    workerType,
    isAgency: false,
    inGroupState: 1,
    approachState: NOT_YET,
    bankCards: [],
    subitemIds: [],
  });
}

// Runs once on loading and changes the shared members. The first of the two is also the person the
// library starts with on its blacklist.
for (const [baseId, teamId] of [
  ['b37', 'team1'],
  ['b38', 'team2'],
])
  enter(baseId, teamId, 1);

/**
 * Returns the team or refuses. The project is compared only if one is given, so callers passing
 * just a teamId skip that check.
 */
const teamOf = ({ teamId, projectId }: { teamId?: string; projectId?: string }) => {
  const team = teamId ? teams.find(teamId) : undefined;
  if (!team) throw new Refusal('请选择所属班组');
  if (projectId && team.projectId !== projectId) throw new Refusal('该班组不属于所选项目');
  return team;
};

export const worker: Endpoints = {
  'POST /worker/app/library/list/v1': ({ type, projectId }) => {
    // This type belongs to the request, not to the library mark: 2 hides people already in the
    // project. Otherwise the set is empty and only the blacklisted are left out.
    const present = new Set(type === 2 ? membersOfProject(projectId).map(({ baseId }) => baseId) : []);
    return { list: library.filter((one) => one.type !== 2 && !present.has(one.baseId)).map(asWorker) };
  },
  'GET /worker/app/library/blacklist/list/v1': () => ({ list: library.filter({ type: 2 }).map(asWorker) }),
  'POST /worker/app/library/star/add/v1': ({ baseId }) => void library.change(baseId, { type: 1 }),
  'POST /worker/app/library/star/remove/v1': ({ baseId }) => void library.change(baseId, { type: 0 }),
  'GET /worker/app/library/get/v1': ({ baseId }) => {
    const { phone, idCard } = workers.find(baseId);
    // The first membership supplies the worker type; someone in no team has none, and both type
    // fields are undefined.
    const membership = members.filter({ baseId })[0];
    return {
      ...asWorker({ baseId }),
      phone,
      idCard,
      workerType: membership?.workerType,
      workerTypeText: membership && asMember(membership).workerTypeText,
    };
  },
  'POST /worker/app/library/remove/v1': ({ baseId }) => library.remove(baseId),
  'POST /worker/app/library/blacklist/add/v1': ({ baseId }) => void library.change(baseId, { type: 2 }),
  'POST /worker/app/library/blacklist/move/v1': ({ baseId }) => void library.change(baseId, { type: 0 }),
  'POST /worker/app/library/batchAdd/v1': ({ baseIds }) => {
    // People already in the library are skipped, so their star or blacklist mark survives being
    // added again.
    for (const baseId of baseIds) if (!library.get(baseId)) library.add({ baseId, type: 0 });
  },
  'POST /worker/app/library/team/list/v1': ({ teamId }) => ({
    list: membersIn(teamId)
      .filter(({ baseId }) => !library.get(baseId))
      .map(asWorker as (member: { baseId: string }) => ReturnType<typeof asWorker>),
  }),

  'POST /worker/app/preinput/page/v1': ({ projectId, workerState, ...query }) =>
    page(entered(projectId).filter(inState(workerState)).map(asEntered), query),
  'POST /worker/app/preinput/count/v1': ({ projectId }) => ({
    totalCount: entered(projectId).length,
    inCount: entered(projectId).filter(inState(1)).length,
    notInCount: entered(projectId).filter(inState(2)).length,
    projectName: projectName(projectId),
  }),
  'POST /worker/app/preinput/blacklist/check/v1': ({ idCard }) => ({
    flag: library.filter({ type: 2 }).some(({ baseId }) => workers.find(baseId).idCard === idCard) ? 1 : 0,
  }),
  'POST /worker/app/preinput/add/v1': ({ name, idCard, workerType, ...query }) => {
    // Checked before anything is added, so a refused request leaves no worker behind.
    const team = teamOf(query);
    const known = workers.filter({ idCard })[0];
    if (known && membersIn(team.id).some(({ baseId }) => baseId === known.baseId))
      throw new Refusal('该工人已在班组中');
    // A person known by idCard is reused with the stored name; the submitted name counts only for
    // a new one.
    const { baseId } = known ?? workers.add({ name, idCard, pinyin: '#', phone: '' });
    enter(baseId, team.id, workerType);
    return {};
  },
  'POST /worker/app/preinput/edit/v1': ({ workerId, name, idCard, workerType, ...query }) => {
    // teamOf runs while the arguments are evaluated, so a refusal comes before any change. The
    // name and idCard then go to the person and show in all their teams.
    const { baseId } = members.change(workerId, { teamId: teamOf(query).id, workerType });
    workers.change(baseId, { name, idCard });
    return {};
  },
  'POST /worker/app/preinput/remove/v1': ({ workerId }) => members.remove(workerId),
  'POST /worker/app/preinput/library/batchAdd/v1': ({ baseIds, teamId }) => {
    const team = teamOf({ teamId });
    // No worker type is passed, so these members have none until edited.
    for (const baseId of baseIds) enter(baseId, team.id);
  },
  'GET /worker/app/preinput/get/v1': ({ workerId }) => asEntered(members.find(workerId)),
};
