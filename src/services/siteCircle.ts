import { get, post } from '~/utils/ApiClient';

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

/** What the service's own check of a business record found. */
export interface BusinessWarning {
  title?: string | null;
  success?: boolean | null;
  abnormalMsg?: readonly string[] | null;
}

export interface SettlementSetting {
  /** 1 shows approvers the warnings. */
  approvalWarning?: number | null;
  /** 1 where projects take their suppliers from the company's list only. */
  supplierManage?: number | null;
}

export const approvalWarning = (businessType: string, businessId: string) =>
  get<BusinessWarning | null>('/workflow/approval/businessWarning', { businessType, businessId }, { isSilent: true });
export const getSettlementSetting = (params: { projectId?: string }) =>
  post<SettlementSetting | null>('/contract/settlementSetting/get/v1', params);
export const getUrgeApproveList = (processId: string) =>
  get<readonly ApprovalAssignment[] | null>('/office/urge/approve/list', { outId: processId });
