import { observable, runInAction } from 'mobx';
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
  | 'CommonEntriesTag';

export class TagStore extends BaseStore {
  /** How often each was marked: every screen remembers by itself what it has seen. */
  private readonly marks = observable.map<RefreshTag, number>();

  tag(name: RefreshTag) {
    this.tags(name);
  }

  tags(...names: RefreshTag[]) {
    runInAction(() => {
      for (const name of names) this.marks.set(name, this.count(name) + 1);
    });
  }

  count(name: RefreshTag) {
    return this.marks.get(name) ?? 0;
  }
}
