import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import * as sheets from '~/services/Inquiry/enquirySheet';
import * as orders from '~/services/Inquiry/orderEnquiry';

/** The current project unless one is named. */
type InProject = { projectId?: string };
type ById = InProject & { id: string };
type ByOrder = InProject & { purchaseOrderId: string };

/** Name and number as the one value that forms show side by side. */
export const withContactInfo = <Known extends Pick<orders.OrderQuote, 'contactName' | 'contactPhone'>>(
  record: Known,
) => ({
  ...record,
  contactInfo: { contactName: record.contactName, contactPhone: record.contactPhone },
});

/**
 * Quotes on purchase orders and on enquiry sheets. Only the list of sheets is kept here: several screens of quotes
 * can lie above each other, so each keeps what it has loaded, and what was ticked in it.
 */
export class EnquiryStore extends BaseStore {
  readonly enquiryListStore = this.pagedInProject<sheets.EnquirySheet>(sheets.getInquirySheetShare);

  // Quotes on purchase orders

  async fetchEnquiryDateList(params?: InProject) {
    return (await orders.getEnquiryDateList(await this.inProject(params))) ?? [];
  }

  async fetchProcurementEnquiryDetail(params: { shareId: string }) {
    return (await orders.getProcurementEnquiryDetail(params)) ?? [];
  }

  async fetchShareInfo(params: ById) {
    return orders.getShareInfo(await this.inProject(params));
  }

  fetchMachineShare(params: ById) {
    return orders.getMachineShare(params);
  }

  /** A purchase order as a quote that is still to be filled in. */
  async fetchMachineShareList(params: ById) {
    const order = await orders.getMachineShareList(await this.inProject(params));
    if (!order) return null;
    const { infoList, ...rest } = order;
    return withContactInfo<orders.OrderQuote>({ ...rest, itemList: infoList });
  }

  async fetchMachineEditList(params: orders.OrderQuoteQuery & InProject) {
    const quote = await orders.getQuoteInfoList(await this.inProject(params));
    return quote && withContactInfo(quote);
  }

  @floatLoading
  fetchAddQuoteList(quote: orders.SentOrderQuote) {
    return orders.getAddQuoteList(quote);
  }

  async fetchQuoteList(params: ByOrder) {
    return orders.getQuoteList(await this.inProject(params));
  }

  @floatLoading
  async fetchConfirmAppoint(params: ByOrder & Pick<orders.QuoteMatrix, 'itemList'>) {
    return orders.getConfirmAppoint(await this.inProject(params));
  }

  async fetchFixedQuote(params: ByOrder) {
    return (await orders.getFixedQuote(params)) ?? [];
  }

  @floatLoading
  fetchQuoteApproval(params: orders.PricingApproval) {
    return orders.getQuoteApproval(params);
  }

  @floatLoading
  fetchRemoveQuote(params: orders.PricingRemoval) {
    return orders.getRemoveQuote(params);
  }

  async fetchQuoteFixedList() {
    return (await orders.getQuoteFixedList(await this.inProject())) ?? [];
  }

  async fetchQuoteFixedDetail(params: { processId: string }) {
    return orders.getQuoteFixedDetail(await this.inProject(params));
  }

  // Enquiry sheets

  async fetchTotalCount(filters?: { name?: string }): Promise<sheets.EnquiryCounts> {
    return (await sheets.getTotalCount(await this.inProject(filters))) ?? {};
  }

  fetchEnquiryDetail(params: ById) {
    return sheets.getEnquiryDetail(params);
  }

  async fetchEnquiryPurchaseList(params: ById) {
    return (await sheets.getEnquiryPurchaseList(params)) ?? [];
  }

  async fetchDefaultInfo(params: InProject) {
    return sheets.getDefaultInfo(await this.inProject(params));
  }

  @floatLoading
  fetchEnquiryCreate(sheet: sheets.EnquirySheet) {
    return sheets.getEnquiryCreate(sheet);
  }

  @floatLoading
  fetchEnquiryDelete(params: ById) {
    return sheets.getEnquiryDelete(params);
  }

  @floatLoading
  fetchEnquiryShare(params: ById) {
    return sheets.getEnquiryShareId(params);
  }

  async fetchEnquiryCompare(params: sheets.ComparisonQuery & InProject) {
    return sheets.getEnquiryCompare(await this.inProject(params));
  }

  async fetchQuoteDetail(params: ById) {
    return sheets.getQuoteDetail(await this.inProject(params));
  }

  @floatLoading
  fetchQuoteCreate(quote: sheets.SupplierQuote) {
    return sheets.getQuoteCreate(quote);
  }

  async fetchPurchaseList(params: ById) {
    return (await sheets.getPurchaseList(await this.inProject(params))) ?? [];
  }

  @floatLoading
  fetchAppointId(params: sheets.QuoteAppointment) {
    return sheets.getAppointId(params);
  }

  fetchAppointInfo(params: ById) {
    return sheets.getAppointInfo(params);
  }

  @floatLoading
  async fetchEnquiryDone(params: ById) {
    return sheets.getEnquiryDone(await this.inProject(params));
  }
}
