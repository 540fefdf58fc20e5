import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import * as api from '~/services/Supervision/exception';

interface InProject {
  projectId?: string | null;
}

/** How many exceptions there are, and those of materials and overdue payments. What a screen loads is its own. */
export class ExceptionListStore extends BaseStore {
  readonly paymentOvertimeListStore = this.pagedInProject<api.OverduePayment>(api.getPaymentOvertime);

  async fetchListCompany(params: InProject & { excType?: string }) {
    return (await api.getListCompany(await this.inProject(params))) ?? {};
  }

  async fetchListCompanyNsEliminate() {
    return (await api.getListCompanyNsEliminate())?.projectExceptionCountVOList ?? [];
  }

  async fetchNewListProject(params: InProject & { isEliminate: number }) {
    return (await api.getNewListProject(await this.inProject(params))) ?? {};
  }

  async fetchAbnormalList(params: InProject) {
    return (await api.getAbnormalList(await this.inProject(params)))?.abnormalList ?? [];
  }

  async fetchExcessList(params: InProject) {
    return (await api.getExcessList(await this.inProject(params))) ?? [];
  }

  async fetchExcessDetail({ projectId, supplierId, materialCode }: api.ExcessMaterial) {
    return (await api.getExcessDetail(await this.inProject({ projectId, supplierId, materialCode }))) ?? [];
  }

  async fetchMaterialNoDocument(params: InProject) {
    return (await api.getMaterialNoDocument(await this.inProject(params))) ?? [];
  }

  @floatLoading
  fetchAbnormalUrge(urge: api.ExceptionUrge) {
    return api.getAbnormalUrge(urge);
  }

  @floatLoading
  fetchPaymentUrge(urge: api.ExceptionUrge) {
    return api.getPaymentUrge(urge);
  }

  @floatLoading
  fetchWarrantyUrge(urge: api.ExceptionUrge) {
    return api.getWarrantyUrge(urge);
  }
}
