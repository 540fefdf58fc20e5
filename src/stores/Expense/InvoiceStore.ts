import { observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { getBudgetList } from '~/services/Contract/contract';
import * as api from '~/services/Expense/invoice';
import * as manage from '~/services/Expense/invoiceManage';
import { getToday } from '~/utils/date';
import type { UploadedFile } from '~/utils/files';

/** The current project, unless it names another. */
interface InProject {
  projectId?: string;
}

interface PartyContractsQuery extends InProject {
  partyBId: string;
  status?: number;
  inVoided?: readonly number[];
}

/** The states of a contract but "voided". */
export const standingContracts = [1, 3, 4, 5];

/** Invoices of both generations. What belongs to one invoice or counterparty is kept by the screen that asked for it. */
export class InvoiceStore extends BaseStore {
  /** The top cost categories asked for last, of whatever type and project. */
  @observableRef accessor categoryList: readonly api.CostSubject[] = [];

  readonly resultPageStore = this.pagedInProject<manage.CounterpartSummary>(manage.getInvoiceRecordList, { nature: 0 });
  readonly invoicePageStore = this.pagedInProject<api.SavedInvoice, api.InvoiceDays>(api.getInvoiceList);

  /** The approved invoices of one counterparty. */
  getInvoiceSupplierStore(counterParty: string) {
    return this.pagedInProject<api.SavedInvoice>(manage.getInvoiceSupplierList, { counterParty, auditStatus: 3 });
  }

  getInvoiceConnectionPageStore() {
    return this.pagedInProject<manage.CounterpartSummary>(manage.getInvoiceConnectionList);
  }

  /** The cost categories of the current project, unless `params` name another or none. */
  async invoiceCatagerySubject(params: api.CostSubjectQuery) {
    const root = await api.invoiceCatagerySubject('projectId' in params ? params : await this.inProject(params));
    this.keep({ categoryList: root?.children ?? [] });
    return root;
  }

  async invoiceNewCatagerySubject(params: api.CostSubjectQuery) {
    return api.invoiceNewCatagerySubject(await this.inProject(params));
  }

  /** Has an uploaded photo read. */
  uploadInvoice(imgUrl: string) {
    return api.uploadInvoice({ imgUrl });
  }

  /** The same as the start of a new record. */
  async uploadInvoiceInfo(invoiceFile: UploadedFile): Promise<api.RecognisedInvoice> {
    const read = await this.uploadInvoice(invoiceFile.url);
    if (!read) throw new Error('未能识别这张发票');
    return {
      ...read,
      invoiceFile,
      invoiceDate: read.invoiceDate?.replace('年', '-').replace('月', '-').replace('日', ''),
      enterDate: getToday(),
      sellerName: null,
    };
  }

  getInvoiceSetting() {
    return api.getInvoiceSetting();
  }

  async checkSupplier(params: { name: string; type: 1 | 2 }) {
    return (await api.checkSupplier(params)) ?? {};
  }

  checkInvoiceNumber(params: { number: string; id?: string }) {
    return api.checkInvoiceNumber(params);
  }

  getInvoiceDetail(id: string) {
    return api.getInvoiceDetail({ id });
  }

  @floatLoading async addInvoice(record: api.InvoiceRecord) {
    return api.addInvoice(await this.inProject(record));
  }

  /** With `reset` its approval starts again. */
  @floatLoading async updateInvoice(record: api.InvoiceRecord) {
    await (record.reset ? api.approvalResetInvoice : api.updateInvoice)(await this.inProject(record));
  }

  @floatLoading async deleteInvoice(id: string) {
    await api.deleteInvoice({ id });
  }

  /** The signed contracts with one counterparty. */
  async contractList(query: PartyContractsQuery) {
    return (await getBudgetList<api.InvoiceContract>(await this.inProject({ ...query, effectiveStatus: 1 }))) ?? [];
  }

  /** The project's contracts as options, after that of having none. */
  async fetchContractList(params: InProject) {
    const contracts = (await api.getContractList(await this.inProject(params))) ?? [];
    return [
      { label: '无', value: '无' },
      ...contracts.map((contract) => ({ ...contract, label: contract.contractName ?? '-', value: contract.id })),
    ];
  }

  @floatLoading fetchInvoiceCreate(record: api.InvoiceRecord) {
    return api.getInvoiceCreate(record);
  }

  fetchInvoiceDetail(params: { id: string }) {
    return api.getInvoiceDetailV2(params);
  }

  @floatLoading fetchInvoiceRequestApproval(request: api.InvoiceApprovalRequest) {
    return api.getInvoiceRequestApproval(request);
  }

  @floatLoading fetchInvoiceInvalid(params: { id: string; invalidReason?: string }) {
    return api.getInvoiceInvalid(params);
  }

  /** The invoices of one counterparty that wait to be linked (`bindContract` 0), or that are. */
  async fetchInvoiceConnectionList(params: InProject & { counterParty: string; bindContract: number }) {
    return (await manage.invoiceConnectionList(await this.inProject(params))) ?? [];
  }

  /** Links invoices to contracts. */
  @floatLoading async inputInvoice(params: { budgetInvoiceList: readonly manage.InvoiceLink[] }) {
    await manage.inputInvoiceList(params);
  }

  async invoiceTotal(params: InProject) {
    return (await manage.getInvoiceTotal(await this.inProject(params))) ?? {};
  }

  async getInvoiceStatistics(bindContract: number) {
    return manage.getInvoiceStatistics(await this.inProject({ bindContract }));
  }

  /** What one counterparty has invoiced on each contract. */
  async invoiceSupplier(params: InProject & { counterParty: string }) {
    return (await manage.getInvoiceSupplierInfo(await this.inProject(params))) ?? [];
  }
}
