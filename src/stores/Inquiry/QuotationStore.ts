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
} from '~/services/Inquiry/quotation';

export interface SupplierChoice {
  /** Its place in the answer: the service sends names alone. */
  id: number;
  supplierName: string;
}

/** What suppliers have quoted on the categories under inquiry. */
export class QuotationStore extends BaseStore {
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

  async fetchSupplierList(params: object): Promise<readonly SupplierChoice[]> {
    const { list } = (await getQuoteSupplierList(await this.inProject(params))) ?? {};
    return (list ?? []).map((name, id) => ({ supplierName: name ?? '', id }));
  }

  @floatLoading
  async fetchAppointSupplier(params: object) {
    return appointSupplier(await this.inProject(params));
  }
}
