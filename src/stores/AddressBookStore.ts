import { observable, runInAction } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getInvitationToken } from '../services/addressBook';

/** The people around a project, and inviting more of them. */
export class AddressBookStore extends BaseStore {
  @observable accessor tokenData = '';

  async fetchInvitationToken() {
    const token = (await getInvitationToken({ projectId: this.root.projectId })) ?? '';
    runInAction(() => {
      this.tokenData = token;
    });
    return token;
  }
}
