import { largeCompany, manyPeople, me, type Person, people, projectPeople } from '../data/people';
import { projects } from '../data/projects';
import { suppliers } from '../data/suppliers';
import type { Endpoints } from '../types';

const member = ({ userId, userName, phone, department, post, avatar }: Person) => {
  const position = { positionId: `${department}-${post}`, positionName: `${department} ${post}` };
  return {
    id: `member-${userId}`,
    userId,
    userName,
    orgName: userName,
    avatar,
    phone,
    ...position,
    positionIdNames: [position],
  };
};

const membersOf = (projectId: string) => people.filter(({ userId }) => projectPeople[projectId]?.includes(userId));

/** The people of the company and of its projects, and whom they deal with. */
export const organization: Endpoints = {
  'GET /organization/app/department/user/allByCompanyId/v1': () => people.map(member),
  'GET /organization/app/department/user/allCompanyNoOneself/v1': () => people.filter((one) => one !== me).map(member),
  'POST /organization/app/department/user/listProComUser/v1': () => people.map(member),
  'POST /organization/app/department/user/listCompanyOrProject/v1': ({ companyId, projectId }) => {
    if (companyId === largeCompany.id) return manyPeople().map(member);
    return (projectId ? membersOf(projectId) : people).map(member);
  },
  'GET /organization/app/department/user/project/listByCompany/v1': () =>
    projects
      .filter(({ id }) => projectPeople[id]?.includes(me.userId))
      .map(({ id, name }) => ({ projectId: id, projectName: name })),
  'POST /organization/supplier/client/listBySupplier/v1': ({ supplierType }) =>
    suppliers.filter((supplier) => !supplierType || supplier.supplierType === supplierType),
};
