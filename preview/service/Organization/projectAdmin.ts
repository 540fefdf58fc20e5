import { collection } from '../collection';
import { me, people, projectPeople } from '../data/people';
import { adminSortOf, projectAdmins } from '../data/projectAdmins';
import { projects } from '../data/projects';
import { type Endpoints, Refusal } from '../types';

interface Invitation {
  id: string;
  projectId: string;
  type?: number;
  inviterName: string;
  beInviterId: string;
  beInviterName: string;
  inviteTime: number;
}

const nameOf = (userId: string) => people.find((one) => one.userId === userId)?.userName ?? '';

const hoursAgo = (hours: number) => Date.now() - hours * 3_600_000;

let count = 0;
const invitation = (projectId: string, inviterName: string, userId: string, hours: number, type?: number) => ({
  id: `i${++count}`,
  projectId,
  type,
  inviterName,
  beInviterId: userId,
  beInviterName: nameOf(userId),
  inviteTime: hoursAgo(hours),
});

const invitations = collection<Invitation>(
  [
    invitation('p1', '王建军', 'u9', 3),
    invitation('p1', '买买提·阿不都热合曼', 'u10', 26),
    invitation('p1', '林晓燕', 'u7', 24 * 9, 2),
    invitation('p1', '周大海', 'u11', 24 * 12, 3),
  ],
  { name: '邀请' },
);

/** Projects whose invitations an administrator has to confirm. */
const confirming = new Set(['p1']);

/** What links carry, and the project they lead to. */
const tokens: Record<string, string> = { join4: 'p4' };

const projectOf = (projectId: string) => {
  const project = projects.find(({ id }) => id === projectId);
  if (!project) throw new Refusal('项目不存在或已被删除');
  return project;
};

const invited = (token: string) => {
  if (!Object.hasOwn(tokens, token)) throw new Refusal('邀请已失效，请联系邀请人重新发送');
  return projectOf(tokens[token]);
};

/** The project, for those who may administer it. */
const administered = (projectId: string) => {
  if (adminSortOf(projectId, me.userId) > 2) throw new Refusal('只有项目管理员可以操作');
  return projectOf(projectId);
};

function addMember(projectId: string, userId: string) {
  const members = projectPeople[projectId];
  if (!members.includes(userId)) members.push(userId);
}

/** Whoever is invited joins, or waits for an administrator where the project wants that. */
function accept(projectId: string, userId: string) {
  if (confirming.has(projectId)) invitations.add(invitation(projectId, me.userName, userId, 0));
  else addMember(projectId, userId);
}

/** Somebody of the company who has nothing to do with the project yet. */
const stranger = (projectId: string) =>
  people.find(
    ({ userId }) =>
      !projectPeople[projectId].includes(userId) &&
      !invitations.rows.some((one) => one.projectId === projectId && one.beInviterId === userId && !one.type),
  );

export const projectAdmin: Endpoints = {
  'GET /organization/app/project/invitation/getProjectManage/v1': ({ projectId }) => ({
    pojectName: projectOf(projectId).name,
    pojectUserList: projectPeople[projectId]
      .filter((userId) => adminSortOf(projectId, userId) < 3)
      .map((userId) => ({ userName: nameOf(userId) })),
    userCount: projectPeople[projectId].length,
    approveCount: invitations.filter((one) => one.projectId === projectId && !one.type).length,
    type: confirming.has(projectId) ? 1 : 2,
  }),
  'POST /organization/app/invitation/is/addOrCancel/v1': ({ projectId, type }) => {
    administered(projectId);
    if (type === 1) confirming.add(projectId);
    else confirming.delete(projectId);
  },
  'GET /organization/app/project/invitation/list/v1': ({ projectId }) => invitations.filter({ projectId }),
  'POST /organization/app/project/invitation/editApprove/v1': ({ id, type }) => {
    const decided = invitations.get(id);
    if (!decided) throw new Refusal('该邀请已被撤回');
    administered(decided.projectId);
    decided.type = type;
    if (type === 2) addMember(decided.projectId, decided.beInviterId);
  },

  'POST /organization/app/project/addSimple/v1': ({ projectName, street = '' }) => {
    if (projects.some(({ name }) => name === projectName)) throw new Refusal('已有同名项目，请换一个名称');
    const id = `p${projects.length + 1}`;
    const project = { id, name: projectName, fullName: projectName, address: street, tenantId: 't1', type: 2 };
    projects.push(project);
    projectPeople[id] = [me.userId];
    projectAdmins[id] = { main: me.userId, others: [] };
    return project;
  },
  'POST /organization/app/project/editSimple/v1': ({ id, name }) => {
    administered(id).name = name;
  },
  'POST /organization/app/project/admin/listMyAdmin/v1': ({ userId }) =>
    projects
      .filter(({ id }) => adminSortOf(id, userId) < 3)
      .map(({ id, name }) => ({ id, name, count: projectPeople[id].length })),

  'POST /organization/app/department/user/listByProjectIdPure/v1': ({ projectId }) =>
    people
      .filter(({ userId }) => projectPeople[projectId]?.includes(userId))
      .map(({ userId, userName, avatar }) => ({
        id: `${projectId}-${userId}`,
        userId,
        orgName: userName,
        avatar,
        adminSort: adminSortOf(projectId, userId),
        isAdmin: adminSortOf(projectId, me.userId) === 1 ? 1 : 0,
      }))
      .sort((a, b) => a.adminSort - b.adminSort),
  'POST /organization/app/project/admin/add/v1': ({ projectId, userId }) => {
    administered(projectId);
    projectAdmins[projectId].others.push(userId);
  },
  'POST /organization/app/project/admin/remove/v1': ({ projectId, userId }) => {
    administered(projectId);
    projectAdmins[projectId].others = projectAdmins[projectId].others.filter((one) => one !== userId);
  },
  'POST /organization/app/project/invitation/remove/v1': ({ projectId, userId }) => {
    administered(projectId);
    projectPeople[projectId] = projectPeople[projectId].filter((one) => one !== userId);
    projectAdmins[projectId].others = projectAdmins[projectId].others.filter((one) => one !== userId);
  },
  'POST /organization/app/project/admin/transferAdmin/v1': ({ projectId, adminUserId, newAdminUserId }) => {
    administered(projectId);
    if (projectAdmins[projectId].main !== adminUserId) throw new Refusal('主管理员已变更，请刷新后重试');
    const others = projectAdmins[projectId].others.filter((one) => one !== newAdminUserId);
    projectAdmins[projectId] = { main: newAdminUserId, others: [...others, adminUserId] };
  },

  'POST /organization/app/project/invitation/token/add/v1': ({ projectId }) => {
    const token = `${projectOf(projectId).id}-${Object.keys(tokens).length}`;
    tokens[token] = projectId;
    return token;
  },
  'GET /organization/app/project/invitation/token/get/v1': ({ token }) => ({ projectName: invited(token).name }),
  'POST /organization/app/project/invitation/addCodeUserByUserId/v1': ({ token }) => {
    const project = invited(token);
    addMember(project.id, me.userId);
    return project;
  },
  'POST /organization/app/project/invitation/token/addListPhone/v1': ({ projectId, phones }) => {
    for (const phone of phones) {
      const person = people.find((one) => one.phone === phone) ?? stranger(projectId);
      if (person) accept(projectId, person.userId);
    }
    return {};
  },
  /** Not the service's own: what happens on the phone of a friend who was sent the link. */
  'POST /sample/friend/opensInvitation': ({ token }) => {
    const { id } = invited(token);
    const friend = stranger(id);
    if (friend) accept(id, friend.userId);
    return friend?.userName;
  },
};
