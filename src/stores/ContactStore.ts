import { observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '../framework/loading';
import type { ContactSheet, ContactSummary } from '../services/contact';
import * as api from '../services/contact';

/** The engineering contact sheets of the current project. */
export class ContactStore extends BaseStore {
  @observableRef accessor contactSummary: ContactSummary = {};
  @observableRef accessor contactDetail: ContactSheet = {};
  @observableRef accessor returnContact: unknown = {};
  @observableRef accessor returnContactDeleted: unknown = {};
  @observableRef accessor contactSummaryLoading: LoadingFlag;
  @observableRef accessor contactDetailLoading: LoadingFlag;
  @observableRef accessor contactDeleteLoading: LoadingFlag;

  readonly contactPageStore = this.getContactPageStore();

  getContactPageStore() {
    return this.pagedInProject<ContactSheet>(api.getContactList);
  }

  @floatLoading
  async commitContact(sheet: ContactSheet) {
    this.keep({ returnContact: await api.addContact(sheet) });
  }

  @pageLoading('contactSummaryLoading')
  async fetchContactSummary() {
    const project = await this.inProject();
    return this.keepNewest('contactSummary', api.getContactSummary(project), {}, project.projectId);
  }

  @pageLoading('contactDetailLoading')
  async fetchContactDetail(params: { id: string }) {
    const contactDetail = (await api.getContactDetail(params)) ?? {};
    this.keep({ contactDetail });
    return contactDetail;
  }

  @pageLoading('contactDeleteLoading')
  async fetchDeleteContact(params: { id: string }) {
    this.keep({ returnContactDeleted: await api.deleteContact(params) });
  }
}
