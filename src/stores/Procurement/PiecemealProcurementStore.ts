import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  createReceivingOrder,
  getPiecemealApplyList,
  getPiecemealProjectList,
  getPiecemealPurchaseProjectList,
  getPiecemealReceivingList,
  getPiecemealWaitList,
  type PiecemealProject,
} from '~/services/Procurement/piecemealProcurement';

/** The older piecemeal applications and purchases, and their receiving. */
export class PiecemealProcurementStore extends BaseStore {
  @observableRef accessor piecemealProjectList: readonly PiecemealProject[] = [];
  resultSubmit: unknown;

  getPiecemealApplyPageStore() {
    return this.pagedInProject(getPiecemealApplyList);
  }

  getPiecemealWaitPageStore(projectId?: string) {
    return this.pagedInProject(getPiecemealWaitList, { projectId });
  }

  getPiecemealReceivingPageStore(projectId?: string) {
    return this.pagedInProject(getPiecemealReceivingList, { projectId });
  }

  /** The projects with applications (kind 0), or those with purchases. */
  async getPiecemealProjectList(kind: number) {
    const projects = await (kind === 0 ? getPiecemealProjectList : getPiecemealPurchaseProjectList)();
    this.keep({ piecemealProjectList: projects ?? [] });
  }

  @floatLoading
  async fetchCreateReceivingOrder(list: readonly object[]) {
    this.resultSubmit = await createReceivingOrder({ list });
    return this.resultSubmit;
  }
}
