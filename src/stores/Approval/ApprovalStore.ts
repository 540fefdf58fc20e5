import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { hostModule } from '~/native/host';
import * as workflow from '~/services/Approval/approval';
import { type CostSubjectQuery, invoiceCatagerySubject } from '~/services/Expense/invoice';
import { type CashUseRecord, getPettyCashSum } from '~/services/Expense/pettyCash';
import {
  getCashList,
  getInvoiceList,
  getPiecemealList,
  getPurchaseList,
  getTenantHasPermission,
  type InvoiceRow,
  type PurchaseDocument,
  type TenantPermission,
} from '~/services/Expense/reimbursement';
import { RequestError } from '~/utils/ApiClient';
import { Toast } from '~/utils/feedback';

/** A failed lookup ends with its error, which has none of the answer's fields. */
type ApproverAnswer = workflow.ApproverQuery & Partial<Error>;

/** The fields whose values choose the flow. Those inside a suite never do. */
export const conditionKeysOf = (fields: readonly workflow.TemplateField[]) =>
  fields
    .filter((field) => field.conditions?.length || field.canUseCondition || field.type === 'selectProject')
    .map((field) => field.dataKey || field.id || '');

export const withNode = (nodes: readonly workflow.ApprovalFlowNode[], edited: workflow.ApprovalFlowNode) =>
  nodes.map((node) => (node.nodeId === edited.nodeId ? edited : node));

/** What approvals are written with. */
export class ApprovalStore extends BaseStore {
  @observableRef accessor formItems: readonly workflow.TemplateField[] = [];
  @observable accessor approvalName = '';
  conditionKeys: readonly string[] = [];

  @observableRef accessor submitApprovalResult: { processId?: string } = {};
  @observableRef accessor permission: TenantPermission = {};

  readonly invoiceListPageStore = this.pagedInProject<InvoiceRow>(getInvoiceList);
  readonly piecemealListPageStore = this.pagedInProject<PurchaseDocument>(getPiecemealList, {
    source: 1,
    isReimbursed: 0,
  });
  readonly purchaseListPageStore = this.pagedInProject<PurchaseDocument>(getPurchaseList);
  readonly cashListPageStore = this.pagedInProject<CashUseRecord>(getCashList, { status: 1 });

  async fetchApprovalTemplate(params: { flowId?: string }) {
    return this.takeTemplate((await workflow.fetchApprovalTemplate(params)) ?? {});
  }

  async fetchApprovalTemplateByType(params: { suiteType: string }) {
    return this.takeTemplate({ form: await workflow.fetchApprovalTemplateByType(params) });
  }

  /** Takes the form of an approval that is started again. */
  bindApprovalTemplate({ title, header }: workflow.ApprovalInstance) {
    return this.takeTemplate({ name: title, form: header?.template });
  }

  @action private takeTemplate({ name, form }: workflow.ApprovalTemplate) {
    this.formItems = form ?? [];
    this.approvalName = name ?? '';
    this.conditionKeys = conditionKeysOf(this.formItems);
    return { name: this.approvalName, form: this.formItems, conditionKeys: this.conditionKeys };
  }

  /** Never fails: a form shows what the lookup ended with. */
  async fetchApprovalUser(query: workflow.ApproverRequest): Promise<ApproverAnswer> {
    return (await workflow.fetchApprovalUser(query).catch((error: Error) => error)) ?? {};
  }

  fetchDepartmentLeader() {
    return workflow.getDepartmentLeader();
  }

  fetchDepartmentLeaderList() {
    return workflow.getDepartmentLeaderList();
  }

  /** Those among whom the person can choose for a step that a leader approves. */
  fetchLeadersFor({ type }: workflow.ApprovalFlowNode) {
    return type === 'serial_manager' ? this.fetchDepartmentLeaderList() : this.fetchDepartmentLeader();
  }

  @floatLoading async submitApprovalData(request: workflow.StartRequest) {
    const { images } = request.inputData;
    const inputData = images ? { ...request.inputData, images: await uploadImages(images) } : request.inputData;
    const submitApprovalResult = (await workflow.submitApprovalData({ ...request, inputData })) ?? {};
    this.keep({ submitApprovalResult });
    return submitApprovalResult;
  }

  /** The reserves that the person can pay from. */
  fetchPettyCashSumList(params: { attribute: number; projectId?: string }) {
    return getPettyCashSum(params);
  }

  /** The tree of cost categories, below its root. */
  invoiceCatagerySubject(params: CostSubjectQuery) {
    return invoiceCatagerySubject(params);
  }

  async getTenantHasPermission() {
    const permission = await getTenantHasPermission(['piecemeal_create', 'inquiry_cashProcurement']);
    this.keep({ permission: permission ?? {} });
  }
}

async function uploadImages(images: readonly unknown[]) {
  const uploaded = await hostModule('UploadModule')
    ?.uploadImages?.(images)
    .catch(() => undefined);
  if (uploaded) return uploaded;
  const failure = Object.assign(new RequestError('图片上传失败，请检查网络后重新提交'), { shown: true });
  Toast.show(failure.message);
  throw failure;
}
