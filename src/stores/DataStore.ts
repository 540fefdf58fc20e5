import { observableRef, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getHasPermission, type RightAnswer } from '../services/dataCenter';

/** The rights to the company's and to the project's data centre. */
export class DataStore extends BaseStore {
  @observableRef accessor permissionData: RightAnswer = {};
  @observableRef accessor permissionProjectData: RightAnswer = {};

  async fetchHasPermission() {
    const answer = (await getHasPermission({ code: 'company_datacenter' })) ?? {};
    runInAction(() => {
      this.permissionData = answer;
    });
    return answer;
  }

  async fetchProjectHasPermission(projectId = this.root.projectId) {
    const answer = (await getHasPermission({ code: 'project_datacenter', projectId })) ?? {};
    runInAction(() => {
      this.permissionProjectData = answer;
    });
    return answer;
  }
}
