import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getHasPermission, type RightAnswer } from '../services/dataCenter';

/** The rights to the company's and to the project's data centre. */
export class DataStore extends BaseStore {
  @observableRef accessor permissionData: RightAnswer = {};
  @observableRef accessor permissionProjectData: RightAnswer = {};

  async fetchHasPermission() {
    const answer = (await getHasPermission({ code: 'company_datacenter' })) ?? {};
    this.keep({ permissionData: answer });
    return answer;
  }

  async fetchProjectHasPermission(projectId?: string) {
    const answer = (await getHasPermission(await this.inProject({ code: 'project_datacenter', projectId }))) ?? {};
    this.keep({ permissionProjectData: answer });
    return answer;
  }
}
