import { action, observable, observableRef } from 'mobx';
import type { FormValues } from '~/components/form/types';
import { BaseStore } from '~/framework/BaseStore';
import { confirmAndLoading, floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { getHasPermission, type RightAnswer } from '~/services/dataCenter';
import {
  getCalledApprovalDetail,
  getMaterialApprovalSetting,
  type MaterialApprovalSetting,
} from '~/services/procurement';
import { getSettlementSetting, type SettlementSetting } from '~/services/siteCircle';
import * as workflow from '~/services/workflow';
import { plainCopy } from '~/utils/plainCopy';

const { SUCCESS, FAILED, CANCELED } = workflow.ApprovalStatusEnum;

export type Decision = typeof SUCCESS | typeof FAILED | typeof CANCELED;

const questions = { [SUCCESS]: '你确定要通过吗', [FAILED]: '你确定要驳回吗', [CANCELED]: '你确定要撤销吗' };

/** The one approval that was opened last. All that is kept here belongs to it: the next one starts with nothing. */
export class ApprovalDetailStore extends BaseStore {
  /** Of the approval that is held or on its way. */
  @observable accessor processId: string | undefined;
  @observableRef accessor approvalDetail: workflow.ApprovalInstance = {};
  @observableRef accessor commentList: readonly workflow.ApprovalComment[] = [];
  /** The order behind a call-material approval. */
  @observableRef accessor calledApprovalDetail: FormValues | undefined;
  /** Of the project of an approved small purchase. */
  @observableRef accessor settingDetail: MaterialApprovalSetting | undefined;
  @observableRef accessor permissionSetting: SettlementSetting = {};
  @observableRef accessor permissioProjectData: RightAnswer = {};
  /** Raised by a screen that changes the approval elsewhere. */
  @observable accessor needRefresh = false;
  @observableRef accessor approvalDetailLoading: LoadingFlag;
  @observableRef accessor commentListLoading: LoadingFlag;
  @observableRef accessor businessDetailLoading: LoadingFlag;

  /** Nothing while another approval is held, or this one hasn't come yet. */
  instanceOf(processId: string) {
    return processId === this.processId && this.approvalDetail.header ? this.approvalDetail : undefined;
  }

  @action setNeedRefresh(value: boolean) {
    this.needRefresh = value;
  }

  @action private hold(processId: string) {
    if (processId === this.processId) return;
    this.processId = processId;
    this.approvalDetail = {};
    this.commentList = [];
    this.calledApprovalDetail = undefined;
    this.settingDetail = undefined;
    this.permissionSetting = {};
  }

  private keepFor<Field extends keyof this>(processId: string | undefined, fields: Pick<this, Field>) {
    if (processId === this.processId) this.keep(fields);
  }

  @pageLoading('approvalDetailLoading') async fetchApprovalDetail(processId: string, projectId?: string) {
    this.hold(processId);
    const approvalDetail = (await workflow.approvalDetail({ processId })) ?? {};
    // The approval can be read without them, and the flag keeps a failure.
    if (processId === this.processId) this.getBusinessDetail(processId, projectId, approvalDetail).catch(() => {});
    this.keepFor(processId, { approvalDetail });
    // A copy has now been read, and the home page counts those that haven't.
    if (approvalDetail.copySend?.length) this.root.homeStore.setRefresh(true);
    return approvalDetail;
  }

  @pageLoading('businessDetailLoading')
  async getBusinessDetail(processId: string, projectId: string | undefined, instance: workflow.ApprovalInstance) {
    const { CALLED_ORDER_APPLY, PIECEMEAL_ORDER } = workflow.ApprovalSuitType;
    if (instance.businessType === CALLED_ORDER_APPLY) {
      const order = await getCalledApprovalDetail({ approvalId: processId });
      this.keepFor(processId, { calledApprovalDetail: order ?? undefined });
    } else if (instance.businessType === PIECEMEAL_ORDER && instance.header?.status === SUCCESS) {
      const setting = await getMaterialApprovalSetting(projectId || (await this.root.getProjectId()));
      this.keepFor(processId, { settingDetail: setting ?? undefined });
    }
  }

  @pageLoading('commentListLoading') async fetchCommentList(processId: string) {
    const commentList = (await workflow.getCommentList(processId)) ?? [];
    this.keepFor(processId, { commentList });
    return commentList;
  }

  async fetchProjectHasPermissio(query: { code: string; projectId?: string }) {
    const permissioProjectData = (await getHasPermission(query)) ?? {};
    this.keep({ permissioProjectData });
    return permissioProjectData;
  }

  @floatLoading async fetchSettlementSetting() {
    const { processId } = this;
    const permissionSetting = (await getSettlementSetting(await this.inProject())) ?? {};
    this.keepFor(processId, { permissionSetting });
    return permissionSetting;
  }

  @floatLoading async handleApproval(status: Decision, processId: string, comment = '', signPic?: string) {
    if (status === FAILED) await workflow.dismissApproval({ processId, comment });
    else if (status === SUCCESS) await workflow.acceptApproval({ processId, comment, signPic });
    else await workflow.cancelApproval({ processId, comment, signPic });
    this.root.homeStore.setRefresh(true);
  }

  @confirmAndLoading<[Decision, string, string?]>((status) => questions[status])
  handleApprovalWithDialogConfirm(status: Decision, processId: string, comment?: string) {
    return this.handleApproval(status, processId, comment);
  }

  async transformApproval(transfer: workflow.Transfer) {
    await workflow.transformApproval(transfer);
    this.root.homeStore.setRefresh(true);
    if (transfer.processId === this.processId) this.fetchApprovalDetail(transfer.processId).catch(() => {});
  }

  approvalUrge(params: { processId: string }) {
    return workflow.urgeApproval(params);
  }

  /** Makes all that show the approval draw again. */
  @action observableRefesh() {
    this.approvalDetail = plainCopy(this.approvalDetail);
  }
}
