import { observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import { getAddListPhone, getInvitationToken, type PhoneInviteRequest } from '~/services/Organization/projectAdmin';
import {
  type AddressBookEntry,
  type ColleagueRecord,
  type CompanyPersonRecord,
  getAddressBook,
  getAddressProjectList,
  getListCountUser,
  getPagePeopleList,
  getPageProjectMailList,
  getProjectPositionIdPureList,
  type PositionMemberCount,
  type StructureDepartment,
} from '~/services/Workbench/addressBook';

type InProject = { projectId?: string };

const hasPeople = ({ userList }: StructureDepartment) => Boolean(userList?.length);

/** The company's own departments, then its projects, each of which counts a person once. */
export function mergeAddressBook(
  structure: readonly StructureDepartment[],
  projects: readonly { id: string; name?: string | null }[],
): AddressBookEntry[] {
  const staffed = structure.filter((one) => hasPeople(one) && one.parentDepartmentId !== 'top');
  const projectEntries = projects.map(({ id, name }) => {
    const people = staffed.filter(({ projectId }) => projectId === id).flatMap(({ userList }) => userList ?? []);
    return { departmentName: name, projectId: id, sum: new Set(people.map(({ userId }) => userId)).size };
  });
  return [...staffed.filter(({ projectId }) => !projectId), ...projectEntries.filter(({ sum }) => sum > 0)];
}

/** The people of a project and of the company, and inviting more of them. */
export class AddressBookStore extends BaseStore {
  readonly addressBookPeopleAllStore = this.pagedInProject<ColleagueRecord>(getPageProjectMailList);
  readonly addressBookPeopleStore = new PagedListStore<CompanyPersonRecord>(getPagePeopleList, this.root);
  readonly addressBookPeopleSearchStore = new PagedListStore<CompanyPersonRecord>(getPagePeopleList, this.root);

  @observable accessor tokenData = '';
  @observableRef accessor countUserList: readonly PositionMemberCount[] = [];
  @observableRef accessor addListPhone: object = {};
  @observableRef accessor positionIdPureList: readonly ColleagueRecord[] = [];
  @observableRef accessor addressBookList: readonly AddressBookEntry[] = [];
  @observableRef accessor projectAddressBookList: readonly StructureDepartment[] = [];
  @observableRef accessor addressBookLoading: LoadingFlag;

  async fetchListCountUser(params?: InProject) {
    const query = await this.inProject(params);
    return this.keepNewest('countUserList', getListCountUser(query), [], query.projectId);
  }

  async fetchAddListPhone(request: PhoneInviteRequest) {
    return this.keepNewest('addListPhone', getAddListPhone(await this.inProject(request)), {});
  }

  /** Without a project people are invited into the current one. */
  async fetchInvitationToken(projectId?: string) {
    const token = (await getInvitationToken(await this.inProject({ projectId }))) ?? '';
    this.keep({ tokenData: token });
    return token;
  }

  async fetchProjectPositionIdPureList(params: InProject & { positionId: string }) {
    const people = getProjectPositionIdPureList(await this.inProject(params));
    return this.keepNewest('positionIdPureList', people, [], params.positionId);
  }

  @pageLoading('addressBookLoading')
  fetchAddressBook() {
    const entries = Promise.all([getAddressBook(), getAddressProjectList()]).then(([structure, projects]) =>
      mergeAddressBook(structure ?? [], projects?.list ?? []),
    );
    return this.keepNewest('addressBookList', entries, []);
  }

  fetchProjectAddressBook(params: InProject) {
    const departments = getAddressBook(params).then((structure) => structure?.filter(hasPeople));
    return this.keepNewest('projectAddressBookList', departments, [], params.projectId);
  }
}
