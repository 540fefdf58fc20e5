import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { type AssignedTask, addTask, getDetail, submitTaskReply } from '~/services/Supervision/task';

/** Tasks that come out of approvals. */
export class TaskStore extends BaseStore {
  @floatLoading
  async addTask(task: AssignedTask) {
    await addTask(task);
  }

  getDetail(params: object) {
    return getDetail(params);
  }

  @floatLoading
  async submitTaskReply(reply: object) {
    await submitTaskReply(reply);
    this.root.homeStore.setRefresh(true);
  }
}
