import { type Person, people, projectPeople } from '../data/people';
import {
  functionsIn,
  functionsOf,
  holdersOf,
  type Post,
  posts,
  postsHeld,
  postsOf,
  type Resource,
  resources,
} from '../data/posts';
import { type Endpoints, page, Refusal } from '../types';
import { usageOf } from './usage';

const moduleNames = ({ resIds }: Post) =>
  functionsIn(resources)
    .filter(({ resId }) => resId && resIds.includes(resId))
    .map(({ name }) => name)
    .join('、');

const positionIdNames = (projectId: string, userId: string) =>
  postsHeld(projectId, userId).map(({ id, positionName }) => ({ positionId: id, positionName }));

const toRow = (projectId: string, { userId, userName, avatar, phone }: Person) => ({
  id: `${projectId}-${userId}`,
  projectId,
  userId,
  userName,
  avatar,
  phone,
  positionIdNames: positionIdNames(projectId, userId),
});

interface MarkedResource extends Resource {
  status: number;
  users?: { name: string }[];
  children?: MarkedResource[];
}

/** The tree with what is held; a group counts as held when any of it is. */
const marked = (nodes: readonly Resource[], held: ReadonlySet<string | undefined>): MarkedResource[] =>
  nodes.map((node) => {
    const children = node.children && marked(node.children, held);
    const isHeld = children ? children.some(({ status }) => status === 1) : held.has(node.resId);
    return { ...node, children, status: isHeld ? 1 : 0 };
  });

const withUsers = (nodes: readonly Resource[], projectId: string): object[] =>
  nodes.map(({ id, name, resId = '', children }) => ({
    id,
    name,
    children: children && withUsers(children, projectId),
    users: [
      ...new Set(
        postsOf(projectId)
          .filter(({ resIds }) => resIds.includes(resId))
          .flatMap(holdersOf)
          .map(({ userName }) => userName),
      ),
    ].map((userName) => ({ name: userName })),
  }));

const find = (id: string) => {
  const post = posts.find((one) => one.id === id);
  if (!post) throw new Refusal('该岗位已被删除，请刷新后重试');
  return post;
};

const isTaken = (projectId: string, positionName: string, id?: string) =>
  postsOf(projectId).some((post) => post.positionName === positionName && post.id !== id);

let count = 0;
const add = (post: Omit<Post, 'id'>) => posts.push({ ...post, id: `post-new-${++count}` });

/** The posts of projects: who has them and what they permit. */
export const postPermissions: Endpoints = {
  'GET /organization/app/position/listProject/v1': ({ projectId }) =>
    postsOf(projectId).map((post) => ({
      id: post.id,
      positionName: post.positionName,
      moduleNames: moduleNames(post),
    })),
  'POST /organization/app/position/listUserModule/v1': ({ projectId }) =>
    postsOf(projectId).map((post) => ({
      id: post.id,
      positionName: post.positionName,
      moduleNames: moduleNames(post),
      udpVOs: holdersOf(post).map(({ userId, userName }) => ({ userId, userName })),
    })),
  'POST /organization/app/department/user/pageProjectUser/v1': ({ projectId, isPosition, namePhone = '', ...query }) =>
    page(
      people
        .filter(({ userId }) => projectPeople[projectId]?.includes(userId))
        .filter(({ userName, phone }) => userName.includes(namePhone) || phone.includes(namePhone))
        .map((person) => toRow(projectId, person))
        .filter((row) => isPosition !== 1 || !row.positionIdNames.length),
      query,
    ),
  'POST /organization/app/department/user/getByProjectUserId/v1': ({ projectId, userId }) => {
    const person = people.find((one) => one.userId === userId);
    return person && toRow(projectId, person);
  },
  'POST /organization/app/department/user/editProjectUser/v1': ({ projectId, userId, positionIds }) => {
    for (const post of postsOf(projectId)) {
      const others = post.userIds.filter((one) => one !== userId);
      post.userIds = positionIds.includes(post.id) ? [...others, userId] : others;
    }
  },

  'GET /auth/app/resource/overview': ({ projectId }) => withUsers(resources, projectId),
  'GET /auth/app/resource/allTree': () => ({ children: marked(resources, new Set()) }),
  'GET /auth/app/resource/personTree': ({ projectId, userId }) =>
    marked(resources, new Set(functionsOf(projectId, userId).map(({ resId }) => resId))),
  'GET /auth/app/resource/roleTree': ({ roleId }) => {
    const { resIds } = find(roleId);
    return { tree: marked(resources, new Set(resIds)), resIds };
  },

  'POST /organization/app/position/addUser/v1': ({ projectId, positionName, userIds, moduleIds }) => {
    if (isTaken(projectId, positionName)) throw new Refusal('该项目已有同名岗位，请换一个名称');
    add({ projectId, positionName, userIds, resIds: moduleIds });
  },
  'POST /organization/app/position/editUser/v1': ({ projectId, id, positionName, userIds, moduleIds }) => {
    const post = find(id);
    if (isTaken(projectId, positionName, id)) throw new Refusal('该项目已有同名岗位，请换一个名称');
    Object.assign(post, { positionName, userIds, resIds: moduleIds });
  },
  'POST /organization/position/remove/v1': ({ id }) => {
    posts.splice(posts.indexOf(find(id)), 1);
  },
  // Declines inside an answer that succeeds.
  'POST /organization/app/position/addModule/v1': ({ projectId, positionId, positionName, userId, moduleIds }) => {
    if (positionId) {
      const post = find(positionId);
      post.resIds = [...new Set([...post.resIds, ...moduleIds])];
      return { state: true };
    }
    if (isTaken(projectId, positionName)) return { state: false, msg: '该项目已有同名岗位，请换一个名称' };
    add({ projectId, positionName, userIds: [userId], resIds: moduleIds });
    return { state: true };
  },
  'POST /organization/app/position/listUserException/v1': ({ projectId }) => usageOf(projectId),
};
