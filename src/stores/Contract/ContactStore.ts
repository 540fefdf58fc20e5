import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import type { ContactSheet, ContactSummary } from '~/services/Contract/contactSheet';
import * as api from '~/services/Contract/contactSheet';

/** The engineering contact sheets of the current project. */
export class ContactStore extends BaseStore {
  readonly contactPageStore = this.pagedInProject<ContactSheet>(api.getContactList);

  @floatLoading
  commitContact(sheet: ContactSheet) {
    return api.addContact(sheet);
  }

  async fetchContactSummary(): Promise<ContactSummary> {
    return (await api.getContactSummary(await this.inProject())) ?? {};
  }

  async fetchContactDetail(params: { id: string }): Promise<ContactSheet> {
    return (await api.getContactDetail(params)) ?? {};
  }

  @floatLoading
  fetchDeleteContact(params: { id: string }) {
    return api.deleteContact(params);
  }
}
