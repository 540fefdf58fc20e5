import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import * as api from '~/services/Inquiry/enquiry';

type ById = { id: string };
type ByOrder = { purchaseOrderId: string };

/** Name and number as the one value that forms show side by side. */
export const withContactInfo = <Known extends Pick<api.OrderQuote, 'contactName' | 'contactPhone'>>(record: Known) => ({
  ...record,
  contactInfo: { contactName: record.contactName, contactPhone: record.contactPhone },
});

/**
 * Quotes on purchase orders and on enquiry sheets. Only the list of sheets is kept here: several screens of quotes
 * can lie above each other, so each keeps what it has loaded, and what was ticked in it.
 */
export class EnquiryStore extends BaseStore {
  readonly enquiryListStore = this.pagedInProject<api.EnquirySheet>(api.getInquirySheetShare);

  // Quotes on purchase orders

  async fetchEnquiryDateList() {
    return (await api.getEnquiryDateList(await this.inProject())) ?? [];
  }

  async fetchProcurementEnquiryDetail(params: { shareId: string }) {
    return (await api.getProcurementEnquiryDetail(params)) ?? [];
  }

  async fetchShareInfo(params: ById) {
    return api.getShareInfo(await this.inProject(params));
  }

  fetchMachineShare(params: ById) {
    return api.getMachineShare(params);
  }

  /** A purchase order as a quote that is still to be filled in. */
  async fetchMachineShareList(params: ById) {
    const order = await api.getMachineShareList(await this.inProject(params));
    if (!order) return null;
    const { infoList, ...rest } = order;
    return withContactInfo<api.OrderQuote>({ ...rest, itemList: infoList });
  }

  async fetchMachineEditList(params: api.OrderQuoteQuery) {
    const quote = await api.getQuoteInfoList(await this.inProject(params));
    return quote && withContactInfo(quote);
  }

  @floatLoading
  fetchAddQuoteList(quote: api.SentOrderQuote) {
    return api.getAddQuoteList(quote);
  }

  async fetchQuoteList(params: ByOrder) {
    return api.getQuoteList(await this.inProject(params));
  }

  @floatLoading
  async fetchConfirmAppoint(params: ByOrder & Pick<api.QuoteMatrix, 'itemList'>) {
    return api.getConfirmAppoint(await this.inProject(params));
  }

  async fetchFixedQuote(params: ByOrder) {
    return (await api.getFixedQuote(params)) ?? [];
  }

  @floatLoading
  fetchQuoteApproval(params: api.PricingApproval) {
    return api.getQuoteApproval(params);
  }

  @floatLoading
  fetchRemoveQuote(params: api.PricingRemoval) {
    return api.getRemoveQuote(params);
  }

  async fetchQuoteFixedList() {
    return (await api.getQuoteFixedList(await this.inProject())) ?? [];
  }

  async fetchQuoteFixedDetail(params: { processId: string }) {
    return api.getQuoteFixedDetail(await this.inProject(params));
  }

  // Enquiry sheets

  async fetchTotalCount(filters?: { name?: string }): Promise<api.EnquiryCounts> {
    return (await api.getTotalCount(await this.inProject(filters))) ?? {};
  }

  fetchEnquiryDetail(params: ById & { projectId?: string }) {
    return api.getEnquiryDetail(params);
  }

  async fetchEnquiryPurchaseList(params: ById) {
    return (await api.getEnquiryPurchaseList(params)) ?? [];
  }

  async fetchDefaultInfo(params: { projectId?: string }) {
    return api.getDefaultInfo(await this.inProject(params));
  }

  @floatLoading
  fetchEnquiryCreate(sheet: api.EnquirySheet) {
    return api.getEnquiryCreate(sheet);
  }

  @floatLoading
  fetchEnquiryDelete(params: ById) {
    return api.getEnquiryDelete(params);
  }

  @floatLoading
  fetchEnquiryShare(params: ById) {
    return api.getEnquiryShareId(params);
  }

  async fetchEnquiryCompare(params: api.ComparisonQuery) {
    return api.getEnquiryCompare(await this.inProject(params));
  }

  async fetchQuoteDetail(params: ById) {
    return api.getQuoteDetail(await this.inProject(params));
  }

  @floatLoading
  fetchQuoteCreate(quote: api.SupplierQuote) {
    return api.getQuoteCreate(quote);
  }

  async fetchPurchaseList(params: ById) {
    return (await api.getPurchaseList(await this.inProject(params))) ?? [];
  }

  @floatLoading
  fetchAppointId(params: api.QuoteAppointment) {
    return api.getAppointId(params);
  }

  fetchAppointInfo(params: ById) {
    return api.getAppointInfo(params);
  }

  @floatLoading
  async fetchEnquiryDone(params: ById) {
    return api.getEnquiryDone(await this.inProject(params));
  }
}
