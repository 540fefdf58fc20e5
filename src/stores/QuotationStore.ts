import { action, observableRef } from 'mobx';
import { BaseStore } from '../framework/BaseStore';
import { type LoadingFlag, pageLoading } from '../framework/loading';
import {
  appointSupplier,
  getQuoteDetail,
  getQuoteItemList,
  getQuoteList,
  getQuoteSupplierList,
  inputNegotiationPrice,
  type QuoteSubjectRow,
  type SubjectQuotes,
} from '../services/procurement';

export interface SupplierChoice {
  /** Its place in the answer: the service sends names alone. */
  id: number;
  supplierName: string;
  checked?: boolean;
}

/** What suppliers have quoted on the categories under inquiry. */
export class QuotationStore extends BaseStore {
  @observableRef accessor supplierList: readonly SupplierChoice[] = [];
  @observableRef accessor quoteItemResult: SubjectQuotes = {};
  @observableRef accessor quoteDetailList: readonly object[] = [];

  @observableRef accessor supplierListLoading: LoadingFlag;
  @observableRef accessor appointSupplierLoading: LoadingFlag;
  @observableRef accessor getQuoteDetailLoading: LoadingFlag;
  @observableRef accessor inputNegotiationPriceLoading: LoadingFlag;
  @observableRef accessor quoteItemListLoading: LoadingFlag;

  /** All categories under inquiry, or only those with quotes. */
  getQuotePageStore(type: 'inquiry' | 'quote') {
    return this.pagedInProject<QuoteSubjectRow>(getQuoteList, { type });
  }

  @pageLoading('quoteItemListLoading')
  async fetchQuoteItemList(params: object) {
    const quoteItemResult = (await getQuoteItemList(await this.inProject(params))) ?? {};
    this.keep({ quoteItemResult });
    return quoteItemResult;
  }

  @pageLoading('getQuoteDetailLoading')
  async fetchQuoteDetail(params: object) {
    const quoteDetailList = (await getQuoteDetail(await this.inProject(params)))?.list ?? [];
    this.keep({ quoteDetailList });
    return quoteDetailList;
  }

  @pageLoading('inputNegotiationPriceLoading')
  async fetchInputNegotiationPrice(params: object) {
    return inputNegotiationPrice(await this.inProject(params));
  }

  @pageLoading('supplierListLoading')
  async fetchSupplierList(params: object) {
    const names = (await getQuoteSupplierList(await this.inProject(params)))?.list ?? [];
    const supplierList: readonly SupplierChoice[] = names.map((name, id) => ({ supplierName: name ?? '', id }));
    this.keep({ supplierList });
    return supplierList;
  }

  @pageLoading('appointSupplierLoading')
  async fetchAppointSupplier(params: object) {
    return appointSupplier(await this.inProject(params));
  }

  /** At most one supplier is ticked. */
  @action toggle(id: number) {
    this.supplierList = this.supplierList.map((one) => ({ ...one, checked: one.id === id && !one.checked }));
  }

  querySupplierListByName(name: string) {
    return this.supplierList.filter(({ supplierName }) => supplierName.includes(name));
  }

  @action refreshSupplierList() {
    this.supplierList = [...this.supplierList];
  }
}
