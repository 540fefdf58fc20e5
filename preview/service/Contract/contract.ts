/*
 * Runs the life of a contract in memory: drafting, approval, signing, amendment, settlement and
 * removal, with the lists and choices around it. add and update both pass through termsOf, which
 * refuses a duplicate number before anything is written. An unsigned contract carries isUnapproved
 * until its approval is granted, and listed hides it until then. Superseded contracts stay stored
 * with versionOf pointing to their successor, which keeps them out of lists but within its
 * history.
 */
import { type ContractRequestRecord, contractApprovalKinds } from '~/services/Contract/contract';
import { between } from '../collection';
import {
  categoryTexts,
  contractOf,
  contracts,
  costSubjectIds,
  earlyWarningOf,
  numberPrefixes,
  type SampleContract,
  signedContracts,
  statusTexts,
  supplementsOf,
} from '../data/contracts';
import { daysAgo, now } from '../data/dates';
import { fileUrl } from '../data/files';
import { me } from '../data/people';
import { projectsOfCompany } from '../data/projects';
import { type Endpoints, page, Refusal } from '../types';
import { startApproval } from '../workflow';

interface Query {
  projectId?: string;
  /**
   * 1 is signed; 2 is the only state in which a contract may be removed.
   */
  effectiveStatus?: number;
  /**
   * Only 1 has an effect: it leaves out contracts of nature 2.
   */
  nature?: number;
  /**
   * -1 lifts the restriction, like leaving it out.
   */
  category?: number | string;
  /** 1 with the client, 2 with everybody else. */
  type?: number | string;
  /** Statuses; -1 stands for all but the voided. */
  inVoided?: (number | string)[];
  /**
   * Together with endDate it limits the signing date.
   */
  startDate?: string;
  endDate?: string;
  /**
   * Free text, found in the contract's name, number or party B.
   */
  conditions?: string;
  partyBUnit?: string;
}

/**
 * Selects in two stages: the collection matches fields, then the predicates handle what it is not
 * asked for. Earlier versions and contracts awaiting approval never appear. Type 1 means category
 * 6 and any other type the remaining categories. The text defaults are needed because
 * includes(undefined) would search for the word "undefined".
 */
function listed({ inVoided = [], category, type, nature, conditions = '', partyBUnit = '', ...query }: Query) {
  // Expands -1 and passes other statuses through: [-1] becomes [1, 3, 4, 5], while [2] stays and
  // so can still ask for voided ones.
  const statuses = inVoided.flatMap((status) => (Number(status) === -1 ? [1, 3, 4, 5] : status));
  return contracts
    .filter({
      projectId: query.projectId,
      effectiveStatus: query.effectiveStatus,
      category: Number(category) === -1 ? undefined : category,
      status: statuses,
      signDate: between(query.startDate, query.endDate),
    })
    .filter((one) => !one.versionOf && !one.isUnapproved && !(nature === 1 && one.nature === 2))
    .filter((one) => !type || (Number(type) === 1) === (one.category === 6))
    .filter((one) => one.partyBUnit.includes(partyBUnit))
    .filter((one) => [one.contractName, one.contractNumber, one.partyBUnit].some((text) => text?.includes(conditions)))
    .map(contractOf);
}

/** What a project's overview counts: signed contracts, as the ledger behind it lists them. */
export const listedInOverview = (query: Query) => listed({ ...query, effectiveStatus: 1, nature: 1 });

/**
 * Puts the newest entry first. hisContractId names the stored copy of the terms before the change,
 * and is given only for amendments.
 */
function log(one: SampleContract, typeText: string, statusChange: string, hisContractId?: string) {
  const entry = { creator: me.userName, typeText, statusChange, gmtCreate: now(), hisContractId };
  one.budgetContractsLogsList = [entry, ...(one.budgetContractsLogsList ?? [])];
}

/**
 * Excludes the running amounts, so the compiler insists that a new contract gets them from
 * `untouched`.
 */
type Terms = Omit<SampleContract, keyof typeof untouched>;

/**
 * Turns a sent form into what is stored. The approver and copy recipients belong to the approval
 * and are dropped, the two floating fields move into one object, and the amount becomes a number,
 * so '1200.50' is kept as 1200.5.
 */
function termsOf({ approver: _, copySendMan: __, floatingUpDown, floatingType, ...sent }: ContractRequestRecord) {
  // The contract itself is excluded so that it can be saved with its number unchanged. Earlier
  // versions carry the same number as their successor and must not block it, and unapproved
  // contracts do not reserve theirs.
  const isTaken = (one: SampleContract) =>
    one.contractNumber === sent.contractNumber && one.id !== sent.id && !one.versionOf && !one.isUnapproved;
  if (contracts.filter(isTaken).length) throw new Refusal('合同编号已存在，请更换');
  const floating = { floatingUpDown, floatingType };
  return { ...sent, floating, amountTaxIncluded: Number(sent.amountTaxIncluded) } as Terms;
}

/**
 * Starting amounts of a new contract. They are spread after the terms, so they win over amounts in
 * the form.
 */
const untouched = {
  reconciliationSettlementAmount: 0,
  payableAmount: 0,
  contractPaidAmount: 0,
  contractInvoiceAmount: 0,
};

/**
 * Creates a contract, or rewrites a draft when an id is sent, then takes one of two ways: a signed
 * one takes effect at once, any other goes to approval.
 */
function add(sent: ContractRequestRecord) {
  const terms = termsOf(sent);
  const one = sent.id ? contracts.change(sent.id, terms) : contracts.add({ ...terms, ...untouched, status: 1 });
  if (one.effectiveStatus === 1) {
    // Keeps a signing date that was sent and falls back to today.
    one.signDate ||= daysAgo(0);
    log(one, '签署合同', '待签署 → 履约中');
    // Contracts replaced by this one become voided and point to it, which moves them from the
    // lists into its history.
    for (const id of one.replacementContract?.contractIdList ?? [])
      contracts.change(id, { status: 2, versionOf: one.id });
    return one.id;
  }
  // Set before the approval starts, so the contract stays hidden while it is undecided.
  one.isUnapproved = true;
  startApproval({
    businessType: contractApprovalKinds[one.category],
    title: `${categoryTexts[one.category]}审批`,
    inputData: { contractApply: contractOf(one) },
    projectId: one.projectId,
    summary: { 合同名称: one.contractName, 交易方: one.partyBUnit, 含税金额: one.amountTaxIncluded },
    approver: sent.approver,
    copySendMan: sent.copySendMan,
    // Only decision 1 clears the flag; after any other decision the contract remains unlisted and
    // its number can be used by another.
    onDecided: (decision) => {
      one.isUnapproved = decision !== 1;
    },
  });
  return one.id;
}

/**
 * Ids follow the position, so the second child of the first group is cg1-2. Inserting a group or
 * child shifts the ids after it.
 */
const subjects = Object.entries({
  主体材料: ['钢材', '商品混凝土', '砌块'],
  周转材料: ['脚手架', '模板'],
  零星材料: ['劳保用品', '五金'],
}).map(([name, below], i) => ({
  id: `cg${i + 1}`,
  name,
  children: below.map((child, j) => ({ id: `cg${i + 1}-${j + 1}`, name: child, children: [] })),
}));

/**
 * Rows of two entries leave instructions undefined; only the system templates have them. A file
 * address is built only for a row with a file name.
 */
const templates = [
  ['公司合同模板/劳务', '劳务分包合同（2026版）.docx'],
  ['公司合同模板/材料', '钢材采购合同.PDF'],
  ['公司合同模板', '廉政协议书.pdf'],
  ['公司合同模板/租赁', ''],
  ['系统默认模板', '建筑材料买卖合同.pdf', '适用于钢材、水泥、砂石等大宗材料的采购，含验收、对账和付款条款。'],
  ['系统默认模板', '机械设备租赁合同.docx', '适用于塔吊、施工电梯等设备的租赁，含进出场费和停工计租约定。'],
].map(([folder, fileName, instructions]) => ({
  filePath: `/合同模板/${folder}`,
  fileName,
  fileUrl: fileName && fileUrl(fileName),
  instructions,
}));

/**
 * The explicit key list fixes the order, since an object with number keys would be walked in
 * ascending order. Keys are returned as text.
 */
const choices = (texts: Record<number, string>, keys: number[]) =>
  keys.map((key) => ({ key: String(key), title: texts[key] }));

/**
 * A suggested number consists of prefix, current year and 101 plus the count of stored rows, which
 * includes earlier versions: 12 rows give 113. The materials of a supplier are gathered from its
 * signed contracts except those of nature 2, keeping the first line for each supplierMaterial.
 * Payment counts as completed when nothing settled is left unpaid, including a negative remainder.
 */
export const contract: Endpoints = {
  'POST /contract/budget/page/v1': (query) => page(listed(query), query),
  // Only the overview asks for signed and unsigned ones together.
  'POST /contract/budget/page/v6': (query) => page((query.effectiveStatus ? listed : listedInOverview)(query), query),
  'POST /contract/budget/list/v1': ({ projectId, partyBId }) =>
    signedContracts(projectId, partyBId).map((contract) => ({
      ...contract,
      earlyWarningAmount: earlyWarningOf(contractOf(contract).contractAmount),
    })),
  'POST /contract/budget/list/v4': (query) => listed({ ...query, inVoided: [-1] }),
  'GET /contract/budget/filter/projects/v1': (_, { companyId }) =>
    projectsOfCompany(companyId).map(({ id, name }) => ({ projectId: id, projectName: name })),
  'GET /contract/budget/filter/types/v1': () => choices(categoryTexts, [4, 1, 3, 2, 5]),
  'GET /contract/budget/filter/statuses/v1': () => choices(statusTexts, [1, 3, 4, 5]),

  'GET /contract/budget/get/v1': ({ id }) => ({
    ...contractOf(contracts.find(id)),
    historyContractsList: contracts.filter({ versionOf: id }).map(contractOf),
    sonBudgetContractsList: supplementsOf(id)
      .filter((one) => !one.isUnapproved)
      .map(contractOf),
  }),
  'POST /contract/budget/add/v1': add,
  'POST /contract/budget/update/v1': (sent) => {
    // Comes first because it may throw; a refused number then leaves no history copy behind.
    const terms = termsOf(sent);
    // Copies the contract before its terms are overwritten. The copy gets the voided status and
    // versionOf, while the contract keeps its id, so references to it still hold.
    const earlier = contracts.add({ ...contracts.find(sent.id), id: '', status: 2, versionOf: sent.id });
    log(contracts.change(sent.id, terms), '修改合同', '履约中 → 履约中', earlier.id);
  },
  'POST /contract/budget/remove/v1': ({ id }) => {
    // Guards signed contracts, which payments and settlements may refer to.
    if (contracts.find(id).effectiveStatus !== 2) throw new Refusal('已签署的合同不能删除');
    contracts.remove(id);
  },
  'POST /contract/budget/operation/v1': ({ id, status, submitAmount }) => {
    const one = contracts.find(id);
    // Logged before the change, because the text needs the status the contract is leaving.
    log(one, status === 3 ? '合同送审' : '合同结算', `${statusTexts[one.status ?? 1]} → ${statusTexts[status]}`);
    contracts.change(id, { status, submitAmount });
  },
  'GET /contract/budget/settleRemind/v1': ({ id }) => !contracts.find(id).hasOpenDeliveries,
  'GET /contract/budget/isPaymentCompleted/v1': ({ contractId }) =>
    contractOf(contracts.find(contractId)).settlementUnpaid <= 0,

  'POST /contract/cost/subject/getByName/v1': ({ type }) => ({ id: costSubjectIds[type] }),
  'GET /contract/budget/autoNumber/v1': ({ category }) =>
    `${numberPrefixes[category]}-${daysAgo(0).slice(0, 4)}-${101 + contracts.rows.length}`,
  'POST /contract/budget/materialType/list/v1': ({ projectId, partyBId }) =>
    signedContracts(projectId, partyBId).map(({ materialType }) => ({ materialType })),
  'POST /contract/budget/material/bySupplier/v1': ({ projectId, supplierId }) => ({
    list: signedContracts(projectId, supplierId)
      .filter(({ nature }) => nature !== 2)
      .flatMap(({ budgetMaterialList }) => budgetMaterialList ?? [])
      .filter((line, at, all) => all.findIndex((one) => one.supplierMaterial === line.supplierMaterial) === at)
      .map(({ materialName, specification, receivedCount: _, contractCount: __, ...line }) => ({
        ...line,
        name: materialName,
        specificationType: specification,
      })),
  }),
  'POST /contract/budget/template/list/v1': () => templates,
  'POST /contract/cost/subject/tree/v1': () => subjects,
};
