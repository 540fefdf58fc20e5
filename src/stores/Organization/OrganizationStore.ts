import { action, computed, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import {
  getOrganizationList,
  type OrganizationMember,
  type OrganizationQuery,
} from '~/services/Organization/organization';

/** The people that a picker offers and those ticked in it; each picker has one of its own. */
export class OrganizationStore extends BaseStore {
  @observableRef accessor organizationDataList: readonly OrganizationMember[] = [];
  @observableRef accessor checkedList: readonly OrganizationMember[] = [];
  @observableRef accessor organizationUserListLoading: LoadingFlag;

  /** The people as rows of a searchable list. */
  @computed get searchUserList() {
    return this.organizationDataList.map((member, searchKey) => ({ searchStr: member.orgName, searchKey, ...member }));
  }

  @computed private get checkedIds() {
    return new Set(this.checkedList.map(({ userId }) => userId));
  }

  @pageLoading('organizationUserListLoading')
  async fetchOrganizationUserList(params?: OrganizationQuery, fetcher = getOrganizationList) {
    this.setUserList();
    const list = await fetcher(params);
    this.setOrgData(list ?? []);
  }

  @action addUser(member: OrganizationMember) {
    this.checkedList = [...this.checkedList, member];
  }

  @action deleteUser({ userId }: OrganizationMember) {
    this.checkedList = this.checkedList.filter((one) => one.userId !== userId);
  }

  checkUserSelected({ userId }: OrganizationMember) {
    return this.checkedIds.has(userId);
  }

  @action setUserList(list: readonly OrganizationMember[] = []) {
    this.checkedList = list;
  }

  @action setOrgData(list: readonly OrganizationMember[] = []) {
    this.organizationDataList = list;
  }
}
