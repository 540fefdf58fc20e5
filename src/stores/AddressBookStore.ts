import { observable } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { getInvitationToken } from '../services/addressBook';

/** The people around a project, and inviting more of them. */
export class AddressBookStore extends BaseStore {
  @observable accessor tokenData = '';

  /** Without a project people are invited into the current one. */
  async fetchInvitationToken(projectId?: string) {
    const params = { projectId: projectId ?? (await this.root.getProjectId()) };
    const token = (await getInvitationToken(params)) ?? '';
    this.keep({ tokenData: token });
    return token;
  }
}
