import { BaseStore } from '~/framework/BaseStore';
import {
  type BalanceQuery,
  getBalanceData,
  getEarliestDate,
  getProductionList,
  getSupplierDetail,
} from '~/services/DataCenter/dataCenterRecords';
import {
  type ContractInvoice,
  type DayLaborRow,
  type FundsRecord,
  getIncomePage,
  getInvoiceAmount,
  getLaborOverviewList,
  getPaymentPage,
  getProcurementPage,
} from '~/services/DataCenter/projectData';
import { getInvoiceDetail } from '~/services/Expense/invoice';
import { getInvoiceList, type InvoiceDay, type InvoiceFilter } from '~/services/Expense/invoiceManage';
import type { OverviewMaterialRow } from '~/services/Material/materialBoard';

type InProject = { projectId?: string };

/** What lies behind the figures of the data centre, of the project that a screen names, else of the current one. */
export class DataCenterStore extends BaseStore {
  getMaterialPageStore = () => this.pagedInProject<OverviewMaterialRow>(getProcurementPage);
  getLaborPageStore = () => this.pagedInProject<DayLaborRow>(getLaborOverviewList);
  getIncomePageStore = () => this.pagedInProject<FundsRecord>(getIncomePage, { type: 1 });
  getPaymentPageStore = () => this.pagedInProject<FundsRecord>(getPaymentPage);
  /** Invoices that belong to a contract. */
  getInvoicePageStore = () => this.pagedInProject<InvoiceDay>(getInvoiceList, { bindContract: 1 });

  async getProductionList(params: InProject) {
    return (await getProductionList(await this.inProject(params))) ?? {};
  }

  async getBalanceData(params: BalanceQuery) {
    return (await getBalanceData(await this.inProject(params))) ?? {};
  }

  async getEarliestDate(params: InProject) {
    return (await getEarliestDate(await this.inProject(params)))?.date ?? '';
  }

  async fetchInvoiceAmount(params: InProject & InvoiceFilter) {
    return (await getInvoiceAmount(await this.inProject({ bindContract: 1, ...params }))) ?? {};
  }

  fetchInvoiceDetail(id: string): Promise<ContractInvoice | null> {
    return getInvoiceDetail({ id });
  }

  async fetchSupplierDetail(params: InProject & { supplierId: string }) {
    return getSupplierDetail(await this.inProject(params));
  }
}
