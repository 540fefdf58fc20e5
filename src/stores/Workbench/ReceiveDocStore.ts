import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import {
  type DocAddBody,
  type DocRecord,
  getReceiveDetails,
  getReceiveDocAdd,
  getReceiveDocTypeList,
  getReceiveList,
  getSendDocAdd,
  getSendDocList,
  getSendDocTypeList,
  postComment,
} from '~/services/Workbench/document';

/** The register of received and sent documents. */
export class ReceiveDocStore extends BaseStore {
  readonly receiveListStore = new PagedListStore<DocRecord>(getReceiveList, this.root);
  readonly sendDocListStore = new PagedListStore<DocRecord>(getSendDocList, this.root);

  @observableRef accessor receiveDetails: Partial<DocRecord> = {};
  @observableRef accessor receiveDocAdd: object = {};
  @observableRef accessor sendDocAdd: object = {};
  @observableRef accessor receiveDocTypeList: readonly string[] = [];
  @observableRef accessor sendDocTypeList: readonly string[] = [];

  getReceiveDetails(params: { id: string }): Promise<Partial<DocRecord>> {
    return this.keepNewest('receiveDetails', getReceiveDetails(params), {}, params.id);
  }

  @floatLoading
  postComment(body: { id: string; message: string }) {
    return postComment(body);
  }

  @floatLoading
  fetchReceiveDocAdd(body: DocAddBody) {
    return this.keepNewest('receiveDocAdd', getReceiveDocAdd(body), {});
  }

  @floatLoading
  fetchSendDocAdd(body: DocAddBody) {
    return this.keepNewest('sendDocAdd', getSendDocAdd(body), {});
  }

  @floatLoading
  fetchReceiveDocTypeList() {
    return this.keepNewest('receiveDocTypeList', getReceiveDocTypeList(), []);
  }

  @floatLoading
  fetchSendDocTypeList() {
    return this.keepNewest('sendDocTypeList', getSendDocTypeList(), []);
  }
}
