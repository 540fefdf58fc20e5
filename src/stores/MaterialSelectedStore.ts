import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '../framework/loading';
import { getCommonUrgeTime, getListUserByProjectPermission, sendCommonUrge, type UrgeRequest } from '../services/urge';

/** What the material pickers share, with the urging of colleagues whom a material step waits for. */
export class MaterialSelectedStore extends BaseStore {
  /** Until when the person asked about last can't be urged again. */
  @observable accessor urgeTime: string | number | null | undefined;
  @observableRef accessor urgeTimeLoading: LoadingFlag;

  async fetchListUserByProjectPermission(params: { code: string; projectId?: string }) {
    return (await getListUserByProjectPermission(params)) ?? [];
  }

  @pageLoading('urgeTimeLoading')
  async fetchSendCommonUrgeTime(request: UrgeRequest) {
    this.setUrgeTime(undefined);
    this.setUrgeTime(await getCommonUrgeTime(request));
  }

  @floatLoading
  async fetchSendCommonUrge(request: UrgeRequest & { userMobile?: string }) {
    await sendCommonUrge(request);
  }

  @action private setUrgeTime(time: MaterialSelectedStore['urgeTime']) {
    this.urgeTime = time;
  }
}
