import { observable, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getAllUnReadMessage } from '../services/message';

export class NotificationStore extends BaseStore {
  /** Unread messages of the signed-in person. */
  @observable accessor redCount = 0;

  async getRedCount() {
    const count = await getAllUnReadMessage();
    runInAction(() => {
      this.redCount = count ?? 0;
    });
  }
}
