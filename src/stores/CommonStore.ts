import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';

export interface ShareConfig {
  title?: string;
  /** A path of the service's web pages, or a full address. */
  link?: string;
  desc?: string;
  showMessage?: boolean;
  showTimeline?: boolean;
}

/** The share sheet of the module. */
export class CommonStore extends BaseStore {
  @observable accessor shareVisible = false;
  @observableRef accessor shareConfig: ShareConfig = {
    title: '',
    link: '',
    desc: '',
    showTimeline: true,
    showMessage: true,
  };

  @action share(config: ShareConfig) {
    this.shareConfig = { showMessage: true, showTimeline: true, ...config };
    this.shareVisible = true;
  }

  @action shareCancel() {
    this.shareVisible = false;
  }
}
