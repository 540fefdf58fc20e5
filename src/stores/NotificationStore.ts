import { action, observable, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import {
  allCompany,
  type CompanyReadRecord,
  getAllUnReadMessage,
  getReadAll,
  getReadStatus,
  type MessageRecord,
  makeMsgRead,
  msgNotificationList,
  type ReadStatus,
} from '~/services/Workbench/message';
import { quietly } from '~/utils/quietly';

/** The person's message box. What is read is known to the service alone; nothing is counted here. */
export class NotificationStore extends BaseStore {
  /** The company whose messages are shown, as the host or the person has chosen it. */
  @observable accessor chosenCompanyId: string | undefined;
  /** Unread messages of the signed-in person. */
  @observable accessor redCount = 0;
  @observableRef accessor readStatus: ReadStatus = {};
  @observableRef accessor makeMsgReadResult: object = {};
  @observableRef accessor readAll: object = {};
  @observableRef accessor companyList: readonly CompanyReadRecord[] = [];
  @observableRef accessor allCompanyLoading: LoadingFlag;

  /** A new list, which the caller keeps: of all messages, or of the read or unread ones. */
  getMessagePageStore(read?: boolean) {
    return new PagedListStore<MessageRecord>(msgNotificationList, this.root, () => ({ read }));
  }

  @action chooseCompany(company?: CompanyReadRecord) {
    this.chosenCompanyId = company?.id;
  }

  async fetchReadStatus() {
    await this.keepNewest('readStatus', getReadStatus(), {});
  }

  async fetchMakeMsgRead(sequenceId: MessageRecord['sequenceId']) {
    const answer = (await makeMsgRead({ sequenceId })) ?? {};
    this.keep({ makeMsgReadResult: answer, readStatus: answer });
    return answer;
  }

  async fetchReadAll() {
    const answer = await this.keepNewest('readAll', getReadAll(), {});
    quietly(this.getRedCount());
    return answer;
  }

  async getRedCount() {
    await this.keepNewest('redCount', getAllUnReadMessage(), 0);
  }

  @pageLoading('allCompanyLoading')
  async fetchAllCompanyList() {
    this.keep({ companyList: (await allCompany()) ?? [] });
  }
}
