import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import type { ProjectInfo } from '~/native/records';

/** The host's record of the current project, as it was when the module started. */
export class CurrentProjectStore extends BaseStore {
  @observableRef accessor projectInfo: ProjectInfo = {};

  @action setProjectInfo(info: ProjectInfo) {
    this.projectInfo = info;
  }
}
