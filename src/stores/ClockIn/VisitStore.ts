import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import * as api from '~/services/ClockIn/visit';

/** Visits of salespeople to companies: drafts, the form, and what was submitted day by day. */
export class VisitStore extends BaseStore {
  @observableRef accessor visitDraftData: api.VisitRecord = {};
  @observableRef accessor visitEnums: api.VisitEnums = {};
  @observableRef accessor serachCompanyList: readonly api.VisitCompany[] = [];
  @observableRef accessor visitDailyData: api.VisitDailyDetail = {};
  @observableRef accessor visitDraftDataLoading: LoadingFlag;
  @observableRef accessor visitDetailLoading: LoadingFlag;

  @pageLoading('visitDraftDataLoading')
  async fetchVisitDraftData(id: string) {
    const visitDraftData = (await api.fetchVisitDraftData({ id })) ?? {};
    this.keep({ visitDraftData });
    return visitDraftData;
  }

  @floatLoading
  searchCompany(text: string) {
    const rows = api.searchCompany({ visitCompanyName: text }).then((answer) => answer?.list);
    return this.keepNewest('serachCompanyList', rows, []);
  }

  /** Drops what an earlier search has found, and what it may still find. */
  forgetCompanies() {
    this.keepNewest('serachCompanyList', Promise.resolve([]), [], {});
  }

  @floatLoading
  saveCompanyVisitRecord(record: api.VisitRecord) {
    return api.saveCompanyVisitRecord(record);
  }

  @floatLoading
  commitCompanyVisitRecord(record: api.VisitRecord) {
    return api.commitCompanyVisitRecord(record);
  }

  fetchVisitEnums() {
    return this.keepNewest('visitEnums', api.fetchVisitEnums(), {});
  }

  @pageLoading('visitDetailLoading')
  async fetchVisitDailyDetail(id: string) {
    const visitDailyData = (await api.getVisitDailyDetail({ id })) ?? {};
    this.keep({ visitDailyData });
    return visitDailyData;
  }

  @floatLoading
  deleteVisitDraft(query: { id: string }) {
    return api.deleteVisitDraft(query);
  }

  // A list for each screen that asks.
  getVisitDraftListPageStore = () => new PagedListStore<api.VisitRecord>(api.fetchVisitRecordDraftList, this.root);
  getVisitPeoplePageStore = () => new PagedListStore<api.SalesPersonRow>(api.getVisitPeopleList, this.root);
  getVisitDailyPageStore = () => new PagedListStore<api.VisitDaily>(api.getVisitDailyList, this.root);
}
