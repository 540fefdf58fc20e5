import { BaseStore } from '~/framework/BaseStore';

/** Names what changed, so that screens further down the stack know to reload. */
export type RefreshTag =
  | 'WorkerListTag'
  | 'WorkerBlackListTag'
  | 'WorkerEntryTag'
  | 'WorkerEntryDetailTag'
  | 'GroupWorkerInfoTag'
  | 'GroupIndexTag'
  | 'InquirySubjectsTag'
  | 'ProjectSubItemsTag'
  | 'WageApplyTotalTag'
  | 'PermissionTag'
  | 'SuggestionTag';

export class TagStore extends BaseStore {
  private readonly marked = new Set<RefreshTag>();

  tag(name: RefreshTag) {
    this.marked.add(name);
  }

  tags(...names: RefreshTag[]) {
    for (const name of names) this.marked.add(name);
  }

  reset(name: RefreshTag) {
    this.marked.delete(name);
  }

  getTag(name: RefreshTag) {
    return this.marked.has(name);
  }
}
