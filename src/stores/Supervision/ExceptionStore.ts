import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import { type CheckUrge, getAllTasks, getUrgeCheck, type OverdueCheck } from '~/services/Safety/safety';
import * as api from '~/services/Supervision/exception';

interface InProject {
  projectId?: string | null;
}

const rowsOf = <Row>(answer: api.Rows<Row> | undefined): readonly Row[] => {
  if (!answer || 'length' in answer) return answer ?? [];
  return answer.list ?? answer.records ?? [];
};

/** What is late or irregular, kind by kind, and urging about it. What a screen loads is its own. */
export class ExceptionStore extends BaseStore {
  async fetchContractNoApproval(params: InProject) {
    return rowsOf(await api.getContractNoApproval(await this.inProject(params)));
  }

  async fetchContractTimeOut(params: InProject) {
    return rowsOf(await api.getContractTimeOut(await this.inProject(params)));
  }

  async fetchContractOverpay(params: InProject) {
    return rowsOf(await api.getContractOverpay(await this.inProject(params)));
  }

  async fetchPaymentApply(params: InProject) {
    return rowsOf(await api.getPaymentApply(await this.inProject(params)));
  }

  async fetchPaymentNoInvoice(params: InProject) {
    return rowsOf(await api.getPaymentNoInvoice(await this.inProject(params)));
  }

  async fetchPaymentNoContract(params: InProject) {
    return rowsOf(await api.getPaymentNoContract(await this.inProject(params)));
  }

  async fetchPaymentNoApply(params: InProject) {
    return rowsOf(await api.getPaymentNoApply(await this.inProject(params)));
  }

  async fetchMaterialsOutOfPlan(params: InProject) {
    return rowsOf(await api.getMaterialsOutOfPlan(await this.inProject(params)));
  }

  async fetchAbarbeitungTimeOut(params: InProject) {
    return rowsOf(await api.getAbarbeitungANoReady(await this.inProject(params)));
  }

  async fetchConstructionLogNoWrite(params: InProject) {
    return rowsOf(await api.getConLogNoWrite(await this.inProject(params)));
  }

  async fetchSafeCheckTimeOut(params: InProject) {
    const query = { ...(await this.inProject(params)), size: 10_000, isOver: 1 };
    return rowsOf((await getAllTasks(query)) as api.Rows<OverdueCheck>);
  }

  /** A `projectId` of null asks for the whole company. */
  async fetchCompanyApprovalTimeOut(params: InProject) {
    return rowsOf(await api.getCompanyApprovalTimeOut(await this.inProject(params)));
  }

  async fetchWarrantyTimeOut(params: InProject) {
    return (await api.getWarrantyTimeOut(await this.inProject(params)))?.minus ?? [];
  }

  async fetchCertificateTimeOut() {
    const answer = await api.getCertificateTimeOut(await this.inProject());
    return { expired: answer?.abnormalList ?? [], expiring: answer?.soonAbnormalList ?? [] };
  }

  async fetchInsuranceTimeOut() {
    const answer = await api.getInsuranceTimeOut(await this.inProject());
    return { expired: answer?.hasExpiredVOs ?? [], expiring: answer?.duesoonVOs ?? [] };
  }

  async fetchTenderTimeOut() {
    return rowsOf(await api.getTenderTimeOut(await this.inProject()));
  }

  @floatLoading
  fetchUrgeDetail(lookup: api.UrgeLookup) {
    return api.getUrgeDetail(lookup);
  }

  @floatLoading
  fetchContractTimeOutUrge(urge: api.ExceptionUrge) {
    return api.getContractTimeOutUrge(urge);
  }

  @floatLoading
  fetchAddUrge(urge: api.ExceptionUrge) {
    return api.getAddUrge(urge);
  }

  @floatLoading
  fetchMaterialsOutOfPlanUrge(urge: api.ExceptionUrge) {
    return api.getMaterialsOutOfPlanUrge(urge);
  }

  @floatLoading
  fetchAbarbeitungTimeOutUrge(urge: api.ExceptionUrge) {
    return api.getAbarbeitungANoReadyUrge(urge);
  }

  @floatLoading
  fetchConstructionLogNoWriteUrge(urge: api.ExceptionUrge) {
    return api.submitConLogNoWriteUrge(urge);
  }

  @floatLoading
  fetchSafeCheckTimeOutUrge(urge: api.ExceptionUrge) {
    return getUrgeCheck(urge as CheckUrge);
  }

  @floatLoading
  fetchApprovalTimeOutUrge(urge: api.ExceptionUrge) {
    return api.submitApprovalTimeOutUrge(urge);
  }

  @floatLoading
  fetchCertificateUrge(urge: api.ExceptionUrge) {
    return api.submitCertificateUrge(urge);
  }

  @floatLoading
  fetchInsuranceUrge(urge: api.ExceptionUrge) {
    return api.getInsuranceTimeOutUrge(urge);
  }

  @floatLoading
  fetchTenderTimeOutUrge(urge: api.ExceptionUrge) {
    return api.submitTenderTimeOutUrge(urge);
  }

  async fetchMyUrgingList() {
    return (await api.getMyUrgeList({ status: 1 })) ?? [];
  }

  async fetchMyUrgedList() {
    return (await api.getMyUrgeList({ status: 2 })) ?? [];
  }

  /** Urges by the name of their kind; an empty one finds all. */
  async fetchMyUrgeSearchList(search: { exceptionName: string; status: number }) {
    return (await api.getMyUrgeList(search)) ?? [];
  }
}
