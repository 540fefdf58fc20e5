import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

export const ApprovalStatusEnum = { PROCESSING: 0, SUCCESS: 1, FAILED: 2, CANCELED: 3 } as const;

/** In which role somebody sees an approval. */
export const ApprovalRoleTypeEnum = { TODO: 1, APPROVALED: 2, SPONSOR: 3, CC: 4 } as const;

/** The kinds of record that an approval carries. The value is what travels; three differ from their names. */
export const ApprovalSuitType = {
  MATERIAL_BUY_APPLY: 'MATERIAL_BUY_APPLY',
  PIECEMEAL_ORDER: 'PIECEMEAL_ORDER',
  CALLED_ORDER_APPLY: 'PURCHASE_REGISTRATION',
  RECTIFICATION_APPLY: 'RECTIFICATION',
  CONTACT_APPLY: 'CONTACT_APPLY',
  PAY_APPLY: 'PAY_APPLY',
  PIECEMEAL_APPLY: 'PIECEMEAL_APPLY',
  RECEIVING_IN_STOCK: 'RECEIVING_IN_STOCK',
  RECEIVING_OUT_STOCK: 'RECEIVING_OUT_STOCK',
  PETTY_CASH_APPLY: 'PETTY_CASH_APPLY',
  QUOTE_FIXED: 'QUOTE_FIXED',
  CASH_PURCHASE_REIMBURSEMENT: 'CASH_PURCHASE_REIMBURSEMENT',
  CASH_REGISTRATION: 'CASH_REGISTRATION',
  INVOICE_COMMIT: 'INVOICE_COMMIT',
  MATERIAL_SHARE_PROCURE_APPLY: 'MATERIAL_SHARE_PROCURE_APPLY',
  PAY_APPLY_V2: 'PAY_APPLY_V2',
  STOCK: 'STOCK',
  MECHANICAL_CONTRACT_APPLY: 'MECHANICAL_CONTRACT_APPLY',
  SUBPACKAGE_CONTRACT_APPLY: 'SUBPACKAGE_CONTRACT_APPLY',
  LABOR_CONTRACT_APPLY: 'LABOR_CONTRACT_APPLY',
  MATERIAL_CONTRACT_APPLY: 'MATERIAL_CONTRACT_APPLY',
  OTHER_CONTRACT_APPLY: 'OTHER_CONTRACT_APPLY',
  INCOME_CONTRACT_APPLY: 'INCOME_CONTRACT_APPLY',
  QUOTE_FIXED_APPLY: 'QUOTE_FIXED_APPLY',
  TENDER_DEPOSIT_RETURN: 'Tender_Deposit_Return',
} as const;

// biome-ignore lint/suspicious/noExplicitAny: a template decides what its values are
type FormValues = Record<string, any>;

/** How far a node or one of its people has got; a flow that hasn't started has none of it. */
interface Progress {
  /** Absent until reached; 0 running, 1 passed, 2 rejected, 7 counted as agreed. */
  status?: number | null;
  /** "INIT" is the start, "CANCEL" a revocation. */
  statusE?: string | null;
  statusText?: string | null;
}

export interface FlowApprover extends Progress {
  userId: string;
  orgName?: string | null;
  /** The name of somebody chosen as a department's leader. */
  leaderUserName?: string | null;
  avatar?: string | null;
  /** Added by the applicant, who may take them out again. */
  editable?: boolean | null;
  formatTime?: string | null;
  comment?: string | null;
  signPic?: string | null;
}

export interface ApprovalFlowNode extends Progress {
  nodeId: string;
  /** "direct_manager" and "serial_manager" are filled with departments' leaders. */
  type?: string | null;
  /** "APPROVER" or "NOTIFIER". */
  taskType?: string | null;
  sequential?: boolean | null;
  agreeAll?: boolean | null;
  multi?: boolean | null;
  /** Whether the applicant may add people. */
  edit?: boolean | null;
  /** Among whom; without it, anybody. */
  range?: { approvals?: readonly FlowApprover[] | null } | null;
  approvals?: readonly FlowApprover[] | null;
}

/** Names a template or a kind of record. */
export interface ApproverRequest {
  flowId?: string;
  suitType?: string;
  inputData?: object;
}

export interface ApproverQuery {
  flowId?: string | null;
  approverList?: readonly ApprovalFlowNode[] | null;
  copySendMan?: readonly ApprovalFlowNode[] | null;
  canSubmit?: boolean | null;
  /** Why it can't be submitted. */
  detail?: string | null;
}

/** A field with `conditions` or `canUseCondition` takes part in choosing the flow. */
export interface TemplateField {
  id?: string;
  dataKey?: string;
  type?: string;
  comType?: string;
  label?: string;
  required?: boolean;
  comConfig?: FormValues;
  children?: readonly TemplateField[];
  conditions?: readonly unknown[] | null;
  canUseCondition?: boolean | null;
}

export interface ApprovalTemplate {
  name?: string | null;
  form?: readonly TemplateField[] | null;
}

export interface DepartmentLeaderEntry {
  name?: string | null;
  leaderUserName?: string | null;
  userId?: string | null;
}

/** A department of the applicant, with those whose leaders approve. */
export interface DepartmentLeaderGroup {
  name?: string | null;
  departmentLeaderVOList?: readonly DepartmentLeaderEntry[] | null;
}

export interface StartRequest {
  flowId: string;
  inputData: FormValues;
  approver: readonly ApprovalFlowNode[];
  send: false;
}

export interface ApprovalHeader {
  avatar?: string | null;
  name?: string | null;
  status?: number | null;
  statusText?: string | null;
  /** The form's values, and a business record under its key. */
  inputData?: FormValues | null;
  template?: readonly TemplateField[] | null;
}

export interface ApprovalInstance {
  processId?: string;
  flowId?: string | null;
  title?: string | null;
  applyDate?: string | null;
  businessType?: string | null;
  header?: ApprovalHeader | null;
  approveUser?: readonly ApprovalFlowNode[] | null;
  copySend?: readonly { avatar?: string | null; orgName?: string | null }[] | null;
  needSign?: boolean | null;
  /** The viewer must act now. */
  nextApprover?: boolean | null;
  /** The viewer started it. */
  self?: boolean | null;
  canTransform?: boolean | null;
  itemContent?: unknown;
}

export interface ApprovalComment {
  orgName?: string | null;
  userAvatar?: string | null;
  gmtCreate?: string | null;
  comment?: string | null;
  files?: readonly { name?: string | null; url?: string | null }[] | null;
}

export interface ApprovalListItem {
  processId: string;
  title?: string | null;
  status?: number | null;
  itemContent?: readonly { key?: string | null; value?: string | number | null }[] | null;
  avatar?: string | null;
  applyUserName?: string | null;
  time?: string | null;
  isNew?: boolean | null;
  read?: boolean | null;
}

export interface FilterGroup {
  title?: string | null;
  /** "status", "type", "project" or "time". */
  type?: string | null;
  data?: readonly { key: string; title?: string | null }[] | null;
}

interface Opinion {
  processId: string;
  comment: string;
  signPic?: string;
}

export interface Transfer {
  processId: string;
  targetUserId: string;
  comment: string;
}

export type NewComment = Pick<ApprovalComment, 'files'> & { comment: string; processId: string };

type ListPage = PageResult<ApprovalListItem> | null;
type Leaders = readonly DepartmentLeaderGroup[] | null;

/** A task that was assigned from an approval, with its answer. */
export interface ApprovalAssignment {
  id: string;
  userName?: string | null;
  userAvatar?: string | null;
  gmtCreated?: string | number | null;
  detailName?: string | null;
  urgeUserName?: string | null;
  urgeUserAvatar?: string | null;
  /** 1 while it is open. */
  status?: number | null;
  waitingDay?: number | null;
  gmtModified?: string | number | null;
  reply?: string | null;
  url?: readonly string[] | null;
}

export interface SettlementSetting {
  /** 1 shows approvers the warnings. */
  approvalWarning?: number | null;
  /** 1 where projects take their suppliers from the company's list only. */
  supplierManage?: number | null;
}

export const newMyApprovalList = (params: PageQuery) => post<ListPage>('workflow/mobile/instance/dynamic/self', params);
export const newLaunchApprovalList = (params: PageQuery) =>
  post<ListPage>('workflow/mobile/instance/dynamic/commitRecord', params);
export const newCopyToMeApprovalList = (params: PageQuery) =>
  post<ListPage>('workflow/mobile/instance/dynamic/listByCopySend', params);
export const newLaunchApprovalFliterList = (params: { type: number }) =>
  get<readonly FilterGroup[] | null>('workflow/mobile/template/filterMetadata', params, { isSilent: true });
export const fetchNewApprovalTypes = (params: { projectId?: string }) =>
  get<readonly unknown[] | null>('workflow/mobile/instance/dynamic/self/label', params);

export const fetchApprovalTemplate = (params: { flowId?: string }) =>
  get<ApprovalTemplate | null>('workflow/mobile/template/getFlow', params);
export const fetchApprovalTemplateByType = (params: { suiteType: string }) =>
  get<readonly TemplateField[] | null>('workflow/mobile/template/getBySuitType', params);
export const fetchApprovalUser = (params: ApproverRequest) =>
  post<ApproverQuery | null>('workflow/mobile/template/getApprovalUser', params);
export const submitApprovalData = (params: StartRequest) =>
  post<{ processId?: string } | null>('workflow/mobile/instance/dynamic/start', params);

export const approvalDetail = (params: { processId: string }) =>
  get<ApprovalInstance | null>('workflow/mobile/instance/dynamic/detail', params);
export const acceptApproval = (params: Opinion) => post('workflow/mobile/instance/dynamic/complete', params);
export const dismissApproval = (params: Omit<Opinion, 'signPic'>) =>
  post('workflow/mobile/instance/dynamic/dismiss', params);
export const cancelApproval = (params: Opinion) => post('workflow/mobile/instance/dynamic/cancel', params);
export const transformApproval = (params: Transfer) => post('workflow/mobile/instance/transform', params);
export const urgeApproval = (params: { processId: string }) => post('/workflow/mobile/instance/urge', params);

export const getDepartmentLeader = () => get<Leaders>('organization/department/user/getDepartmentLeader/v1');
export const getDepartmentLeaderList = () => get<Leaders>('organization/department/user/listDepartmentLeader/v1');

export const addComment = (params: NewComment) =>
  post<object | null>('/workflow/approval/instance/comment/add', params);
export const getCommentList = (processId: string) =>
  get<readonly ApprovalComment[] | null>('/workflow/approval/instance/comment/list', { processId });
export const getUrgeApproveList = (processId: string) =>
  get<readonly ApprovalAssignment[] | null>('/office/urge/approve/list', { outId: processId });

export const getSettlementSetting = (params: { projectId?: string }) =>
  post<SettlementSetting | null>('/contract/settlementSetting/get/v1', params);
