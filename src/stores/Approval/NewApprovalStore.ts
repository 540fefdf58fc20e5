import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import * as workflow from '~/services/Approval/approval';

/** Whose approvals a list holds: those waiting for the person, those they started, those copied to them. */
export const NewPageTypeEnum = { Todo: 1, Sponsor: 2, Copy: 3 } as const;
export type PageType = (typeof NewPageTypeEnum)[keyof typeof NewPageTypeEnum];

const lists = {
  [NewPageTypeEnum.Todo]: workflow.newMyApprovalList,
  [NewPageTypeEnum.Sponsor]: workflow.newLaunchApprovalList,
  [NewPageTypeEnum.Copy]: workflow.newCopyToMeApprovalList,
};

/** The lists of the approval centre, and what they can be filtered by. A filter itself belongs to its screen. */
export class NewApprovalStore extends BaseStore {
  @observableRef accessor approvalTypes: readonly unknown[] = [];
  @observableRef accessor approvalTypesLoading: LoadingFlag;

  /** 0 for what the person started, 1 for what was copied to them. */
  async getLaunchApprovalFliterList(type: 0 | 1) {
    return (await workflow.newLaunchApprovalFliterList({ type })) ?? [];
  }

  @pageLoading('approvalTypesLoading') async fetchNewApprovalTypes(params: { projectId?: string }) {
    this.keep({ approvalTypes: (await workflow.fetchNewApprovalTypes(params)) ?? [] });
  }

  /** A new list at every call. */
  getAprovalPageStore(kind: PageType) {
    return new PagedListStore<workflow.ApprovalListItem>(lists[kind], this.root);
  }
}
