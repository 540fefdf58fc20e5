import { action, observableRef, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { type LoadingFlag, pageLoading } from '../framework/loading';
import { getOrganizationList, type OrganizationMember } from '../services/organization';

/** The people of the company or of a project, for whoever lets the person pick some of them. */
export class OrganizationStore extends BaseStore {
  @observableRef accessor organizationDataList: readonly OrganizationMember[] = [];
  @observableRef accessor checkedList: readonly OrganizationMember[] = [];
  @observableRef accessor organizationUserListLoading: LoadingFlag;

  @pageLoading('organizationUserListLoading')
  async fetchOrganizationUserList(params?: object, fetcher = getOrganizationList) {
    runInAction(() => {
      this.checkedList = [];
    });
    const list = await fetcher(params);
    runInAction(() => {
      this.organizationDataList = list ?? [];
    });
  }

  @action setOrgData(list: readonly OrganizationMember[] = []) {
    this.organizationDataList = list;
  }
}
