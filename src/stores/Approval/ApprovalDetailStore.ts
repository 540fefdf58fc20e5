import { BaseStore } from '~/framework/BaseStore';
import { confirmAndLoading, floatLoading } from '~/framework/loading';
import * as workflow from '~/services/Approval/approval';
import { getSettlementSetting } from '~/services/Approval/approval';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import {
  getCalledApprovalDetail,
  getMaterialApprovalSetting,
  type MaterialApprovalSetting,
} from '~/services/Procurement/piecemeal';

const { SUCCESS, FAILED, CANCELED } = workflow.ApprovalStatusEnum;

export type Decision = typeof SUCCESS | typeof FAILED | typeof CANCELED;

const questions = { [SUCCESS]: '你确定要通过吗', [FAILED]: '你确定要驳回吗', [CANCELED]: '你确定要撤销吗' };

/** What some kinds of approvals need beside themselves. */
export interface BusinessDetail {
  /** The order behind a call-material approval. */
  calledApprovalDetail?: CallOrder | null;
  /** Of the project of an approved small purchase. */
  settingDetail?: MaterialApprovalSetting | null;
}

/** Reads approvals and acts on them; each screen keeps its own. */
export class ApprovalDetailStore extends BaseStore {
  async fetchApprovalDetail(processId: string) {
    const approvalDetail = (await workflow.approvalDetail({ processId })) ?? {};
    // A copy has now been read, and the home page counts those that haven't.
    if (approvalDetail.copySend?.length) this.root.homeStore.setRefresh(true);
    return approvalDetail;
  }

  async getBusinessDetail(
    processId: string,
    projectId: string | undefined,
    instance: workflow.ApprovalInstance,
  ): Promise<BusinessDetail> {
    const { CALLED_ORDER_APPLY, PIECEMEAL_ORDER } = workflow.ApprovalSuitType;
    if (instance.businessType === CALLED_ORDER_APPLY) {
      return { calledApprovalDetail: await getCalledApprovalDetail({ approvalId: processId }) };
    }
    if (instance.businessType === PIECEMEAL_ORDER && instance.header?.status === SUCCESS) {
      return { settingDetail: await getMaterialApprovalSetting(projectId || (await this.root.getProjectId())) };
    }
    return {};
  }

  async fetchCommentList(processId: string) {
    return (await workflow.getCommentList(processId)) ?? [];
  }

  @floatLoading async fetchSettlementSetting() {
    return (await getSettlementSetting(await this.inProject())) ?? {};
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
  }

  approvalUrge(params: { processId: string }) {
    return workflow.urgeApproval(params);
  }
}
