import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  appointSupplier,
  getQuoteItemList,
  getQuoteList,
  getQuoteSupplierList,
  inputNegotiationPrice,
  type QuoteSubjectRow,
  type SubjectQuotes,
} from '~/services/procurement';

export interface SupplierChoice {
  /** Its place in the answer: the service sends names alone. */
  id: number;
  supplierName: string;
  checked?: boolean;
}

/** What suppliers have quoted on the categories under inquiry. */
export class QuotationStore extends BaseStore {
  @observableRef accessor supplierList: readonly SupplierChoice[] = [];

  /** All categories under inquiry, or only those with quotes. */
  getQuotePageStore(type: 'inquiry' | 'quote') {
    return this.pagedInProject<QuoteSubjectRow>(getQuoteList, { type });
  }

  async fetchQuoteItemList(params: object): Promise<SubjectQuotes> {
    return (await getQuoteItemList(await this.inProject(params))) ?? {};
  }

  @floatLoading
  async fetchInputNegotiationPrice(params: object) {
    return inputNegotiationPrice(await this.inProject(params));
  }

  fetchSupplierList(params: object) {
    const choices = this.inProject(params)
      .then(getQuoteSupplierList)
      .then((answer) => answer?.list?.map((name, id) => ({ supplierName: name ?? '', id })));
    return this.keepNewest('supplierList', choices, []);
  }

  @floatLoading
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
}
