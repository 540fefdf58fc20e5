/*
 * Shows teams and their members, and changes a member's details, agency flag or the team's leader.
 * The team view gathers a team, its head counts and its leader in one object, and the project
 * summary reuses it for each team. Two ids run through the code: workerId names a membership in a
 * team, baseId the person behind it. Edits go straight to the shared members and teams
 * collections, so later reads see them.
 */
import { picture } from '../data/pictures';
import { subitems } from '../data/subitems';
import { asMember, asTeam, members, membersIn, projectName, teamName, teams, workers } from '../data/workforce';
import { type Endpoints, Refusal } from '../types';

/**
 * Refuses a team of another project before counting anything. Fields placed after asTeam win over
 * fields of the same name in it.
 */
function viewOf(teamId: string, projectId: string) {
  const team = teams.find(teamId);
  if (team.projectId !== projectId) throw new Refusal('该班组不属于当前项目');
  const list = membersIn(team.id);
  // teamId is spread in last, so a state passed in cannot widen the count beyond this team.
  const count = (state: Parameters<typeof members.filter>[0]) => members.filter({ ...state, teamId: team.id }).length;
  // The leader must still be a member: if leaderId matches nobody in the list, forman is undefined
  // and callers have to allow for that.
  const leader = list.find(({ baseId }) => baseId === team.leaderId);
  // Counts everyone but state 3, which worker.ts gives to people entered who have not yet come.
  // Those who have left still count.
  const inputCount = list.filter(({ approachState }) => approachState !== 3).length;
  return {
    ...asTeam(team),
    inGroupCount: count({ inGroupState: 1 }),
    leaveGroupCount: count({ inGroupState: 2 }),
    inputCount,
    inCount: count({ approachState: 1 }),
    outCount: count({ approachState: 2 }),
    isUpload: team.isUpload,
    forman: leader && asMember(leader),
    workerList: list.map(asMember),
  };
}

const member = ({ workerId }: { workerId: string }) => members.find(workerId);

/**
 * A request without teamId gets the project's first team, and an empty object if the project has
 * none. Setting the leader turns the workerId into a baseId, because leaderId is compared with
 * baseId elsewhere.
 */
export const team: Endpoints = {
  'POST /worker/app/team/view/v1': ({ projectId, teamId = teams.filter({ projectId })[0]?.id }) =>
    teamId ? viewOf(teamId, projectId) : {},
  'GET /organization/app/team/formanAllTeamList/v1': () => teams.rows.map(asTeam),
  'GET /organization/app/team/listByIdentity/v1': ({ projectId }) => teams.filter({ projectId }).map(asTeam),
  'POST /worker/app/mine/team/list/inProject/v1': ({ projectId }) => ({
    list: teams.filter({ projectId }).slice(0, 2).map(asTeam),
  }),
  'POST /worker/app/team/list/v1': (query) => {
    // The first bank card is the one bank.ts last put in front. Face pictures depend on arrival
    // and fill three slots, the middle one null, so a reader must accept gaps.
    const one = member(query);
    const home = teams.find(one.teamId);
    return {
      ...asMember(one),
      projectName: projectName(home.projectId),
      teamName: home.name,
      salaryPrice: one.salaryPrice,
      bankCard: one.bankCards[0],
      subitemList: one.subitemIds.map((id) => subitems.find(id)),
      approachVouches: {
        approachTime: one.approachTime,
        faceList: one.approachTime
          ? [picture('正面', '#5B7FA6', 240, 320), null, picture('侧面', '#4F8A8B', 240, 320)]
          : [],
      },
    };
  },
  'POST /worker/app/team/edit/v1': ({ workerId, ...changes }) => void members.change(workerId, changes),
  'POST /worker/app/team/base/get/v1': (query) => {
    const one = member(query);
    const { name, headPhoto, idCard, phone } = workers.find(one.baseId);
    const { workerType, workerTypeText } = asMember(one);
    // Computed once for the current stay; the second entry in footList is fixed. Both appear only
    // after arrival, otherwise the list is empty.
    const stay = { projectName: projectName(teams.find(one.teamId).projectId), teamName: teamName(one.teamId) };
    return {
      name,
      headPhoto,
      idCard,
      phone,
      workerType,
      workerTypeText,
      footList: one.approachTime
        ? [
            {
              id: `${one.workerId}-1`,
              ...stay,
              workerTypeText,
              approachTime: one.approachTime,
              departureTime: one.departureTime,
            },
            {
              id: `${one.workerId}-2`,
              projectName: projectName('p3'),
              teamName: '综合班组',
              workerTypeText: '普工',
              approachTime: '2024-03-02',
              departureTime: '2025-01-18',
            },
          ]
        : [],
    };
  },
  'POST /worker/app/team/agency/list/v1': ({ teamId }) => ({ list: membersIn(teamId).map(asMember) }),
  'POST /worker/app/team/agency/add/v1': ({ workerId }) => void members.change(workerId, { isAgency: true }),
  'POST /worker/app/team/agency/remove/v1': ({ workerId }) => void members.change(workerId, { isAgency: false }),

  'GET /worker/app/team/summary/v1': ({ projectId }) => ({
    list: teams.filter({ projectId }).map(({ id, name, isUpload }) => {
      // The ids come from teams of this very project, so the project check in viewOf passes. A
      // team without a leader keeps its row, with name and phone undefined.
      const { forman, inputCount, outCount } = viewOf(id, projectId);
      return { id, name, isUpload, formanName: forman?.name, formanPhone: forman?.phone, inputCount, outCount };
    }),
  }),
  'POST /worker/app/team/forman/set/v1': ({ teamId, workerId }) =>
    void teams.change(teamId, { leaderId: members.find(workerId).baseId }),
  'GET /organization/team/listByProjectId/v1': ({ projectId }) =>
    teams.filter({ projectId }).map(({ id, name }) => ({ id, name })),
};
