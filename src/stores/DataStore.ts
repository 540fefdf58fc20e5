import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { getHasPermission, type RightAnswer } from '~/services/dataCenter';

/** The rights to the company's and to the project's data centre. */
export class DataStore extends BaseStore {
  @observableRef accessor permissionData: RightAnswer = {};
  @observableRef accessor permissionProjectData: RightAnswer = {};

  fetchHasPermission() {
    return this.keepNewest('permissionData', getHasPermission({ code: 'company_datacenter' }), {});
  }

  fetchProjectHasPermission(projectId?: string) {
    const answer = this.inProject({ code: 'project_datacenter', projectId }).then(getHasPermission);
    return this.keepNewest('permissionProjectData', answer, {});
  }
}
