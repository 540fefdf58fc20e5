import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { type ApprovalFlowNode, ApprovalSuitType } from '~/services/Approval/approval';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

type Text = string | null;
/** Numbers come as numbers or as texts, and typed ones stay texts. */
type Figure = number | string | null;
type List<Item> = readonly Item[] | null;

export const contractCategories = {
  CONTRACT_LEASE: 1,
  CONTRACT_SUB: 2,
  CONTRACT_WORKER: 3,
  CONTRACT_MATERIAL: 4,
  CONTRACT_OTHER: 5,
  CONTRACT_CLIENT: 6,
} as const;

/** The kind of approval that a contract starts, by its category. */
export const contractApprovalKinds: Readonly<Record<number, string>> = {
  1: ApprovalSuitType.MECHANICAL_CONTRACT_APPLY,
  2: ApprovalSuitType.SUBPACKAGE_CONTRACT_APPLY,
  3: ApprovalSuitType.LABOR_CONTRACT_APPLY,
  4: ApprovalSuitType.MATERIAL_CONTRACT_APPLY,
  5: ApprovalSuitType.OTHER_CONTRACT_APPLY,
  6: ApprovalSuitType.INCOME_CONTRACT_APPLY,
};

export const CONTRACT_TYPELIST = Object.values(contractApprovalKinds);

export const ContractStatus = { RUNNING: 1, REPLACED: 2, SUBMITTED: 3, SETTLED: 4, STOPPED: 5, VOIDED: 6 } as const;

export interface ContractListRow {
  id: string;
  contractName?: Text;
  contractNumber?: Text;
  /** One of `contractCategories`. */
  category?: number | null;
  categoryText?: Text;
  /** 1 a main contract, 2 a supplement to one, 3 one that replaces others. */
  nature?: number | null;
  /** The trading party. */
  partyBUnit?: Text;
  amountTaxIncluded?: Figure;
  contractAmount?: Figure;
  /** With the supplements. */
  amountTaxTotal?: Figure;
  payableAmount?: Figure;
  contractInvoiceAmount?: Figure;
  contractPaidAmount?: Figure;
  sonBudgetContractsSize?: number | null;
  /** One of `ContractStatus`. */
  status?: number | null;
  statusText?: Text;
  /** 1 signed, 2 waiting to be signed, 3 voided. */
  effectiveStatus?: number | null;
  /** 1 while it is before a court. */
  isLitigation?: number | null;
  signDate?: Text;
}

/** A material, or in a framework contract a category of materials. */
export interface ContractMaterialLine extends MaterialRow {
  quantity?: Figure;
  totalPriceTax?: Figure;
  surplusAvailableQuantity?: Figure;
  receivedCount?: Figure;
  /** Taken from what waits to be purchased. */
  isPurchaseRequisitions?: boolean | null;
  /** Taken from the budget, whose name, specification and unit it keeps. */
  cantEdit?: boolean | null;
}

export interface ExtraCostLine {
  date?: Text;
  /** 1 added, -1 deducted. */
  type?: number | null;
  remark?: Text;
  amount?: Figure;
}

export interface LeaseLine extends ContractMaterialLine {
  periodType?: number | null;
  /** For how many periods. */
  periodBilling?: Figure;
  additionalCostsList?: List<ExtraCostLine>;
  allCostsAmount?: Figure;
}

export interface WorkContentLine {
  id?: Text;
  content?: Text;
  unit?: Text;
  workload?: Figure;
  unitPriceTax?: Figure;
  totalPriceTax?: Figure;
  remark?: Text;
  cantEdit?: boolean | null;
}

export interface DepositLine {
  id?: Text;
  marginType?: Text;
  /** Due `dateText` `dateType` after this event; all three are kept as they read. */
  paymentNode?: Text;
  dateText?: Figure;
  dateType?: Text;
  marginRatio?: Figure;
  marginAmount?: Figure;
}

export interface ContactPersonLine {
  id?: Text;
  name?: Text;
  phone?: Text;
}

export interface ContractLogEntry {
  creator?: Text;
  typeText?: Text;
  statusChange?: Text;
  gmtCreate?: Text;
  /** The version that this operation replaced. */
  hisContractId?: Text;
}

/** What is agreed in a contract. */
export interface ContractTerms extends Omit<ContractListRow, 'id'> {
  id?: string;
  projectId?: Text;
  projectName?: Text;
  partyBId?: Text;
  socialCreditCode?: Text;
  openBank?: Text;
  bankCardNo?: Text;
  mainContractId?: Text;
  mainContractName?: Text;
  replacementContract?: { contractIdList?: List<string>; contractNameList?: List<string> } | null;
  amountTaxFree?: Figure;
  taxRate?: Figure;
  taxAmount?: Figure;
  /** The percentage that may be paid. */
  earlyWarningRatio?: Figure;
  provisionalFunds?: Figure;
  provisionalValuation?: Figure;
  advancePayment?: Figure;
  advancePaymentRatio?: Figure;
  paymentMethod?: Text;
  /** The terms of payment. */
  projectMoney?: Text;
  defaultClause?: Text;
  /** 1 at fixed unit prices. */
  costNature?: number | null;
  /** How far prices may move: `floatingType` 1 up, -1 down. */
  floating?: { floatingUpDown?: Figure; floatingType?: number | null } | null;
  /** 1 booked to one cost category, 2 split over several. */
  costCategory?: number | null;
  costCategoryInfo?: List<CostCategoryLine>;
  /** 1 materials one by one, 2 by their categories. */
  materialType?: number | null;
  budgetMaterialList?: List<ContractMaterialLine>;
  budgetLeaseList?: List<LeaseLine>;
  budgetWorkContentList?: List<WorkContentLine>;
  performanceBondList?: List<DepositLine>;
  qualityGuaranteeList?: List<DepositLine>;
  partyAContactPersonList?: List<ContactPersonLine>;
  partyBContactPersonList?: List<ContactPersonLine>;
  contractAccessoryList?: List<UploadedFile>;
}

export interface ContractDetailRecord extends ContractTerms {
  signContractAmount?: Figure;
  reconciliationSettlementAmount?: Figure;
  completeOutputAmount?: Figure;
  accumulatedIncome?: Figure;
  submitAmount?: Figure;
  /** Fractions: what is paid against the contract, the reconciliations and the invoices. */
  paymentProportion?: Figure;
  settlementPaymentRatio?: Figure;
  invoicePayment?: Figure;
  unpaidContract?: Figure;
  settlementUnpaid?: Figure;
  unpaidInvoices?: Figure;
  budgetContractsLogsList?: List<ContractLogEntry>;
  historyContractsList?: List<ContractListRow>;
  sonBudgetContractsList?: List<ContractListRow>;
}

export interface ContractRequestRecord extends ContractTerms {
  type: number;
  floatingUpDown?: Figure;
  floatingType?: number | null;
  /** Why a contract is changed. */
  reason?: Text;
  approver?: readonly ApprovalFlowNode[];
  copySendMan?: readonly ApprovalFlowNode[];
}

export interface TemplateFile {
  filePath?: Text;
  fileName?: Text;
  fileUrl?: Text;
  instructions?: Text;
}

export interface SubjectNode {
  id: string;
  name: string;
  children?: List<SubjectNode>;
  parentItem?: SubjectNode;
}

export interface FilterChoice {
  key: string | number;
  title?: Text;
}

type ById = { id: string };
type InProject = { projectId?: string };
type Page = PageResult<ContractListRow> | null;
/** True or false, perhaps as a text. */
type Verdict = boolean | string | null;

export const getContractList = (query: PageQuery) => post<Page>('/contract/budget/page/v1', query);
export const getContractListV2 = (query: PageQuery) => post<Page>('/contract/budget/page/v6', query);
/** A supplier's contracts. */
export const getBudgetList = <Contract = unknown>(query: object) =>
  post<List<Contract>>('/contract/budget/list/v1', query);
export const getContractBudgetList = (filters: object) =>
  post<List<ContractListRow>>('/contract/budget/list/v4', filters);
export const getContractProjectFilterList = (params: { companyId?: string }) =>
  get<List<{ projectId: string; projectName?: Text }>>('/contract/budget/filter/projects/v1', params);
export const getContractTypeFilterList = () => get<List<FilterChoice>>('/contract/budget/filter/types/v1');
export const getContractStatusFilterList = () => get<List<FilterChoice>>('/contract/budget/filter/statuses/v1');

export const getContractDetail = (params: ById) => get<ContractDetailRecord | null>('/contract/budget/get/v1', params);
export const applyContractRequest = (record: ContractRequestRecord) => post('/contract/budget/add/v1', record);
export const updateContractRequest = (record: ContractRequestRecord) => post('/contract/budget/update/v1', record);
export const deleteContract = (params: ById) => post('/contract/budget/remove/v1', params);
export const operationContract = (change: ById & { status: number; submitAmount: string }) =>
  post('/contract/budget/operation/v1', change);
/** False while delivery notes wait to be reconciled. */
export const settleRemindContract = (params: ById) => get<Verdict>('/contract/budget/settleRemind/v1', params);
export const contractIsPaymentCompleted = (params: { contractId: string }) =>
  get<Verdict>('/contract/budget/isPaymentCompleted/v1', params);

/** The cost subject to which a project books the contracts of a category. */
export const getByNameSubject = (params: InProject & { type: number }) =>
  post<{ id?: string } | null>('/contract/cost/subject/getByName/v1', params);
export const getAutoNumber = (params: { category: number }) => get<Text>('/contract/budget/autoNumber/v1', params);
export const getMaterialType = (
  query: InProject & { partyBId: string; inVoided: number[]; auditStatusList: number[] },
) => post<List<{ materialType?: number | null }>>('/contract/budget/materialType/list/v1', query);
/** The materials of a supplier's earlier contracts. */
export const getContractMaterialList = (query: InProject & { supplierId: string }) =>
  post<{ list?: List<ContractMaterialLine> } | null>('/contract/budget/material/bySupplier/v1', query);

export const getContractTemplate = (query: object) =>
  post<List<TemplateFile>>('/contract/budget/template/list/v1', query);
export const getSelectSubjectList = (query: InProject & { subjectType?: number }) =>
  post<List<SubjectNode>>('/contract/cost/subject/tree/v1', query);
