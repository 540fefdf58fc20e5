import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import { getMyUrgeList, type MyUrge } from '~/services/Supervision/exception';
import { getMyFinishTaskList, getMyWaitingTaskList, type TodoRecord } from '~/services/Workbench/todo';

/** The person's to-dos, and the urges that they have sent. */
export class MyWaitingTaskStore extends BaseStore {
  readonly todoListStore = new PagedListStore<TodoRecord>(getMyWaitingTaskList, this.root, () => ({ complete: false }));
  readonly todoListSearchStore = new PagedListStore<TodoRecord>(getMyWaitingTaskList, this.root, () => ({
    complete: false,
  }));
  readonly finishListStore = new PagedListStore<TodoRecord>(getMyFinishTaskList, this.root, () => ({ complete: true }));
  readonly finishListSearchStore = new PagedListStore<TodoRecord>(getMyFinishTaskList, this.root, () => ({
    complete: true,
  }));

  @observableRef accessor myUrgingList: readonly MyUrge[] = [];

  @floatLoading
  fetchMyUrgedList() {
    return this.keepNewest('myUrgingList', getMyUrgeList({ status: 1 }), []);
  }
}
