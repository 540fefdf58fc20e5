import { observable } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getAllUnReadMessage } from '../services/message';

export class NotificationStore extends BaseStore {
  /** Unread messages of the signed-in person. */
  @observable accessor redCount = 0;

  async getRedCount() {
    const count = await getAllUnReadMessage();
    this.keep({ redCount: count ?? 0 });
  }
}
