import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import { PagedListStore } from '~/framework/PagedListStore';
import type {
  ContractDetailRecord,
  ContractListRow,
  ContractMaterialLine,
  ContractRequestRecord,
  FilterChoice,
  LeaseLine,
  TemplateFile,
} from '~/services/Contract/contract';
import * as api from '~/services/Contract/contract';
import { dailyNewSpaperlList } from '~/services/Diary/projectDaily';
import { addMaterialTrilateralList, materialList } from '~/services/Material/material';
import { fetchCompanyProjects } from '~/services/Organization/project';
import { todoMaterialList } from '~/services/Procurement/procurementWait';
import { fileTemplates, pruningTree, type TemplateNode } from './contractTrees';

type Projects = NonNullable<Awaited<ReturnType<typeof fetchCompanyProjects>>>;

export interface FilterOption {
  id: string | number;
  title: string;
  select?: boolean;
}

const optionsOf = (all: Omit<FilterOption, 'title'>, choices: readonly FilterChoice[] | null): FilterOption[] => [
  { ...all, title: '全部' },
  ...(choices ?? []).map(({ key, title }) => ({ id: key, title: title ?? '' })),
];

const signed = { effectiveStatus: 1, nature: 1 };
const unsigned = { effectiveStatus: 2 };
const leaseItems = { budgetType: '12' };

export class ContractStore extends BaseStore {
  @observableRef accessor contractTemplate: readonly TemplateNode[] = [];
  @observableRef accessor companyProjectList: Projects = [];
  /** Loaded last. A screen keeps the answer to its own load, since several details can be open. */
  @observableRef accessor dataDetail: ContractDetailRecord = {};
  @observableRef accessor subContractDetail: ContractDetailRecord = {};
  @observableRef accessor projectListLoading: LoadingFlag;
  @observableRef accessor contractTypeListLoading: LoadingFlag;
  @observableRef accessor contractStatusListLoading: LoadingFlag;
  @observableRef accessor contractSubDetailLoading: LoadingFlag;

  readonly contractPageV1Store = this.contracts({ ...signed, inVoided: [-1] });
  readonly searchContractPageV1Store = this.contracts({ ...signed, inVoided: [] });
  readonly contractNoSignStore = this.contracts(unsigned);
  readonly contractNoSignSearchStore = this.contracts(unsigned);
  readonly materialsPageStore = this.pagedInProject<ContractMaterialLine>(materialList, leaseItems);
  readonly searchMaterialsPageStore = this.pagedInProject<ContractMaterialLine>(materialList, leaseItems);
  readonly purchaseRequisitionsPageStore = this.pagedInProject<ContractMaterialLine>(todoMaterialList);
  readonly searchPurchaseRequisitionsPageStore = this.pagedInProject<ContractMaterialLine>(todoMaterialList);
  readonly dailyListStore = this.pagedInProject(dailyNewSpaperlList);

  private contracts(filters: object) {
    return this.pagedInProject<ContractListRow>(api.getContractListV2, filters);
  }

  getContractPageStore(type: number | string) {
    return new PagedListStore<ContractListRow>(api.getContractList, this.root, () => ({ type }));
  }

  /** Stays with its project when the current one changes. */
  getContractPageStoreV2(projectId: string | undefined, type?: number | string, inVoided?: readonly string[]) {
    return this.contracts({ ...signed, projectId: projectId || this.root.projectId, type, inVoided });
  }

  async fetchContractIncomeFilterList() {
    const projects = await api.getContractProjectFilterList({ companyId: await this.root.getCompanyId() });
    const choices = (projects ?? []).map(({ projectId, projectName }) => ({ key: projectId, title: projectName }));
    return [{ selectedIndex: 0, data: optionsOf({ id: 'projectAll' }, choices) }];
  }

  async fetchContractDisburseFilterList() {
    const types = optionsOf({ id: 'typeAll' }, await api.getContractTypeFilterList());
    const statuses = optionsOf({ id: 'statusAll' }, await api.getContractStatusFilterList());
    return [types, statuses].map((data) => ({ selectedIndex: 0, data }));
  }

  @pageLoading('contractTypeListLoading')
  async fetchContractTypeFilterList() {
    return optionsOf({ id: '-1' }, await api.getContractTypeFilterList());
  }

  @pageLoading('contractStatusListLoading')
  async fetchContractStatusFilterList() {
    return optionsOf({ id: '-1', select: true }, await api.getContractStatusFilterList());
  }

  @pageLoading('projectListLoading')
  async fetchCompanyProjects() {
    const projects = await fetchCompanyProjects({ companyId: await this.root.getCompanyId() });
    this.keep({ companyProjectList: projects ?? [] });
  }

  fetchContractDetail(params: { id: string }): Promise<ContractDetailRecord> {
    return this.keepNewest('dataDetail', api.getContractDetail(params), {}, params.id);
  }

  @pageLoading('contractSubDetailLoading')
  async fetchSubContractDetail(params: { id: string }) {
    this.keep({ subContractDetail: (await api.getContractDetail(params)) ?? {} });
  }

  @floatLoading
  commitContractRequest(record: ContractRequestRecord) {
    return api.applyContractRequest(record);
  }

  @floatLoading
  commitContractUpdateRequest(record: ContractRequestRecord) {
    return api.updateContractRequest(record);
  }

  @floatLoading
  deleteContract(params: { id: string }) {
    return api.deleteContract(params);
  }

  @floatLoading
  operationContract(change: Parameters<typeof api.operationContract>[0]) {
    return api.operationContract(change);
  }

  @floatLoading
  settleRemindContract(params: { id: string }) {
    return api.settleRemindContract(params);
  }

  @floatLoading
  contractIsPaymentCompleted(params: { contractId: string }) {
    return api.contractIsPaymentCompleted(params);
  }

  readonly fetchByNameSubject = api.getByNameSubject;
  readonly fetchAutoNumber = api.getAutoNumber;
  readonly fetchMaterialType = api.getMaterialType;
  readonly fetchMaterialList = api.getContractMaterialList;

  /** Adds a leased item to the library of the project, the current one unless another is given. */
  @floatLoading
  async fetchAddTrilateralList({ materialName, specification, unit }: LeaseLine, projectId?: string) {
    const project = await this.inProject({ projectId });
    const origin = await this.root.procurement.originField(project.projectId);
    const item = { materialName, specification, unit, addSource: 2, ...project, ...origin };
    return (await addMaterialTrilateralList({ materialList: [item] }))?.[0];
  }

  async fetchContractTemplate() {
    const templates = (await api.getContractTemplate({})) ?? [];
    this.managerContractTemplate(templates);
    return templates;
  }

  @action managerContractTemplate(templates: readonly TemplateFile[]) {
    this.contractTemplate = fileTemplates(templates);
  }

  async fetchSelectCategorys(query: { projectId?: string; subjectType?: number }, maxDepth?: number) {
    const tree = (await api.getSelectSubjectList(await this.inProject(query))) ?? [];
    return maxDepth ? pruningTree(tree, maxDepth) : tree;
  }
}
