import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** How costs and construction period change: 1 more, -1 less, 0 not at all. */
export interface ContactSummary {
  costAdjust?: number | null;
  costAdjustText?: string | null;
  costAdjustAmount?: number | string | null;
  durationAdjust?: number | null;
  durationAdjustText?: string | null;
  durationAdjustDays?: number | string | null;
}

/** A change that was agreed on site. */
export interface ContactSheet extends ContactSummary {
  id?: string;
  contactNo?: string | null;
  promoter?: string | null;
  contactTime?: string | null;
  /** 1 raised, 2 signed by the supervisor, 3 by the owner. */
  status?: number | null;
  statusText?: string | null;
  accessories?: readonly UploadedFile[] | null;
  remark?: string | null;
  /** 1 when the viewer may change the status. */
  isCanEdit?: number | null;
  projectId?: string | null;
  projectName?: string | null;
  approver?: readonly ApprovalFlowNode[];
}

/** With an `id` it changes that sheet's status and files; without one it starts a new sheet's approval. */
export const addContact = (sheet: ContactSheet) => post('contract/app/contactList/add/v1', sheet);
export const getContactList = (query: PageQuery) =>
  post<PageResult<ContactSheet> | null>('contract/app/contactList/page/v1', query);
export const getContactSummary = (params: { projectId?: string }) =>
  post<ContactSummary | null>('contract/app/contactList/summary/v1', params);
export const getContactDetail = (params: { id: string }) =>
  get<ContactSheet | null>('contract/app/contactList/get/v1', params);
export const deleteContact = (params: { id: string }) => post('contract/app/contactList/remove/v1', params);
