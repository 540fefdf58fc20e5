import { largeCompany, manyPeople, type Person, people, projectPeople } from '../data/people';
import { holdersOf, posts, postsOf } from '../data/posts';
import { projectsOfCompany } from '../data/projects';
import { type Endpoints, page } from '../types';

const colleague = ({ userId, userName, phone, avatar }: Person) => ({ id: userId, orgName: userName, avatar, phone });

const peopleOf = (projectId: string) => people.filter(({ userId }) => projectPeople[projectId]?.includes(userId));

let many: Person[] | undefined;

function staffOf(companyId: string) {
  if (companyId !== largeCompany.id) return people;
  many ??= manyPeople();
  return many;
}

function departments(members: readonly Person[], projectId?: string) {
  return [...new Set(members.map(({ department }) => department))].map((departmentName) => {
    const userList = members
      .filter(({ department }) => department === departmentName)
      .map(({ userId }) => ({ userId }));
    return {
      departmentId: `${projectId ?? ''}/${departmentName}`,
      departmentName,
      parentDepartmentId: 'root',
      projectId,
      sum: userList.length,
      userList,
    };
  });
}

export const addressBook: Endpoints = {
  'GET /organization/app/position/listCountUser/v1': ({ projectId }) =>
    postsOf(projectId).map((post) => ({
      positionId: post.id,
      positionName: post.positionName,
      sum: holdersOf(post).length,
    })),
  'POST /organization/app/department/user/listByProjectPositionIdPure/v1': ({ positionId }) =>
    posts
      .filter(({ id }) => id === positionId)
      .flatMap(holdersOf)
      .map(colleague),
  'POST /organization/app/department/user/pageProjectMailList/v1': ({ projectId, namePhone = '', ...query }) =>
    page(
      peopleOf(projectId)
        .filter(({ userName, phone }) => userName.includes(namePhone) || phone.includes(namePhone))
        .map(colleague),
      query,
    ),
  'GET /organization/v2/structureView/queryStructureView': ({ projectId }, { companyId }) =>
    projectId
      ? departments(peopleOf(projectId), projectId)
      : [
          ...departments(staffOf(companyId)),
          ...projectsOfCompany(companyId).flatMap(({ id }) => departments(peopleOf(id), id)),
        ],
  'POST /organization/project/list/v1': (_, { companyId }) => ({ list: projectsOfCompany(companyId) }),
  'POST /organization/v2/addressBook/page': ({ manageDepartmentId, name = '', ...query }, { companyId }) => {
    const [projectId, department] = (manageDepartmentId ?? '').split('/');
    const found = (projectId ? peopleOf(projectId) : staffOf(companyId)).filter(
      (one) => (!department || one.department === department) && one.userName.includes(name),
    );
    return page(
      found.map((one) => ({ ...one, id: one.userId, positionList: [{ positionName: one.post }] })),
      query,
    );
  },
};
