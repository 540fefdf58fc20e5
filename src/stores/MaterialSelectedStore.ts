import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '../framework/loading';
import {
  type ChosenMaterials,
  getChangeMaterialSelectedList,
  getExactLeaseMaterial,
  getExactMaterial,
  type MaterialRow,
  type TypedMaterial,
} from '../services/material';
import { getCommonUrgeTime, getListUserByProjectPermission, sendCommonUrge, type UrgeRequest } from '../services/urge';

/** What the material pickers share, with the urging of colleagues whom a material step waits for. */
export class MaterialSelectedStore extends BaseStore {
  /** What the library said of the material that was looked up last. */
  @observableRef accessor exactMaterial: MaterialRow | null | undefined;
  /** The materials chosen last, with the figures of their business. */
  @observableRef accessor materialSelectList: readonly (MaterialRow | null)[] = [];
  /** Until when the person asked about last can't be urged again. */
  @observable accessor urgeTime: string | number | null | undefined;
  @observableRef accessor urgeTimeLoading: LoadingFlag;

  /** Looks up a material that was typed by hand, or something to rent. */
  @floatLoading
  async fetchExactMaterial(material: TypedMaterial & { isLeases?: boolean }) {
    const exact = await (material.isLeases ? getExactLeaseMaterial : getExactMaterial)(material);
    this.keep({ exactMaterial: exact });
    return exact;
  }

  async fetchMaterialList(chosen: ChosenMaterials) {
    const list = (await getChangeMaterialSelectedList(chosen)) ?? [];
    this.keep({ materialSelectList: list });
    return list;
  }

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
