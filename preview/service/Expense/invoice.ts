/*
 * Recognises, stores and approves invoices for two generations of endpoints that share one
 * collection. Requests to write go through save, which completes the links and names, and submit
 * then sets the invoice running and starts its approval. The decision comes back through
 * setStatus, which also keeps the contract's invoiced amount in step. At load, the running and
 * rejected samples get approvals of their own.
 */
import {
  type CostSubject,
  INVOICE_EXISTS,
  type InvoiceRecord,
  InvoiceStatus,
  type RecognisedInvoice,
} from '~/services/Expense/invoice';
import { sumOf } from '~/utils/amounts';
import { getParentTree } from '~/utils/tree';
import { between, containing } from '../collection';
import { company } from '../data/company';
import { contracts } from '../data/contracts';
import { daysAgo, now } from '../data/dates';
import {
  auditStatusOf,
  clients,
  counterparties,
  invoices,
  linkTo,
  partyAt,
  printedFor,
  type SampleInvoice,
} from '../data/invoices';
import { me } from '../data/people';
import { projects } from '../data/projects';
import { type Endpoints, page, Refusal } from '../types';
import { type NewApproval, startApproval } from '../workflow';

export const { DRAFT, VOIDED, RUNNING, REJECTED, APPROVED } = InvoiceStatus;

/** A tree from names: a text is a category that can be chosen. */
type Names = { [name: string]: Names } | string[];

/**
 * An id spells the path through the tree: 材料费 is the second child of the first entry, so it is
 * "cs-1-2", and 钢材 below it "cs-1-2-1". Reordering names therefore changes ids that invoices may
 * refer to. A text in an array becomes a leaf, and an empty array makes its own name one, as with
 * 税金.
 */
const subjects = (names: Names, parent = 'cs'): CostSubject[] =>
  (Array.isArray(names) ? names : Object.keys(names)).map((name, i) => {
    const id = `${parent}-${i + 1}`;
    return { id, name, children: Array.isArray(names) ? [] : subjects(names[name], id) };
  });

const costSubjects = subjects({
  直接费: {
    人工费: ['钢筋工', '木工', '混凝土工'],
    材料费: ['钢材', '商品混凝土', '周转材料（脚手架、模板及配套扣件）摊销'],
    机械费: ['塔吊租赁', '挖掘机台班'],
  },
  间接费: { 管理费: ['办公用品', '差旅费'], 临时设施: ['活动板房'] },
  税金: [],
});

/**
 * Its own prefix keeps these ids apart from the cost ids, as save searches both trees together.
 */
const earningSubjects = subjects({ 工程收入: ['工程进度款', '工程结算款'], 其他收入: [] }, 'es');

/**
 * Has the fields of a party, so that recognise can put it on either side of the invoice.
 */
const ourselves = {
  counterPartyName: company.name,
  counterRegisterNum: '91330000MA27U0Z35N',
  counterPartyBank: '中国工商银行杭州城西支行',
  counterPartyBankAccount: '1202026219900088012',
};

/** A photo always reads the same. A blurred one can't be read, nor can the last of the sample album. */
function recognise(imgUrl: string): RecognisedInvoice {
  // Only the file name decides the result. Without a slash, lastIndexOf gives -1 and the whole
  // text is used.
  const name = decodeURIComponent(imgUrl.slice(imgUrl.lastIndexOf('/') + 1));
  if (/模糊|临边防护/.test(name)) throw new Refusal('发票识别失败，请手动填写或重新拍摄');
  // The sum picks the party and fills the invoice number: a sum of 1000 gives place 4 and a number
  // ending in 00001000. The same photo thus yields the same number again, which save refuses once
  // it is in use.
  const sum = [...name].reduce((total, character) => total + character.charCodeAt(0), 0);
  const isIssued = name.includes('工程款');
  const place = isIssued ? 6 : /钢/.test(name) ? 0 : sum % 6;
  // On an invoice we issue we are the seller and the partner buys; otherwise the sides are
  // swapped.
  const [sellerInfo, purchaserInfo] = isIssued ? [ourselves, partyAt(place)] : [partyAt(place), ourselves];
  // The printed values come first, so the fields below replace those of the same name.
  return {
    ...printedFor(place, 2),
    type: place === 2 ? '普通发票' : '专用发票',
    number: `263320000009${String(sum).padStart(8, '0')}`,
    invoiceDate: daysAgo(3).replace(/(\d+)-(\d+)-(\d+)/, '$1年$2月$3日'),
    sellerName: sellerInfo.counterPartyName,
    counterPartyName: purchaserInfo.counterPartyName,
    sellerInfo,
    purchaserInfo,
  };
}

/**
 * A voided invoice frees its number. An invoice being edited is skipped by its id, while a new one
 * has no id and is compared with all.
 */
const isTaken = ({ number, id }: InvoiceRecord) =>
  invoices.rows.some((one) => one.number === number && one.id !== id && one.status !== VOIDED);

/** An approved invoice counts in its contract. */
function setStatus(id: string, status: number) {
  // The old status has to be read before the change below, or the step into or out of approval
  // couldn't be seen.
  const { status: before, contractId, billingAmountTax } = invoices.find(id);
  const contract = contracts.get(contractId);
  // Gives 1 on entering approval, -1 on leaving it and 0 otherwise, so approving twice doesn't
  // count twice. Voiding an approved invoice of 300 takes 300 off the contract.
  const turn = Number(status === APPROVED) - Number(before === APPROVED);
  if (contract) contract.contractInvoiceAmount = sumOf([contract.contractInvoiceAmount, turn * billingAmountTax]);
  return invoices.change(id, { status, auditStatus: auditStatusOf(status) });
}

/** Adds an invoice of either generation, or changes that of its id. */
function save({ approver: _, reset: __, ...sent }: InvoiceRecord, version: string) {
  // Checked before anything is written, so a refused invoice doesn't leave a new counterparty
  // behind.
  if (isTaken(sent)) throw new Refusal('此发票已被录入', INVOICE_EXISTS);
  const name = sent.counterPartyName ?? '';
  // What was sent is spread first, so the derived links, names and numbers win over it. An unknown
  // counterparty is added on the way. The approver and reset were taken out in the parameters and
  // aren't stored.
  const fields = {
    ...sent,
    ...linkTo(sent.contractId),
    projectId: sent.projectId ?? undefined,
    projectName: projects.find(({ id }) => id === sent.projectId)?.name,
    counterParty: (counterparties.filter({ name })[0] ?? counterparties.add({ name })).id,
    bindContract: sent.bindContract ?? (sent.contractId ? 1 : 0),
    costCategoryInfo: sent.costCategoryInfo?.map((line) => ({
      ...line,
      subjectName: getParentTree(line.subjectId ?? '', [...costSubjects, ...earningSubjects]).at(-1)?.name,
    })),
    billingAmount: Number(sent.billingAmount),
    taxAmount: Number(sent.taxAmount),
    billingAmountTax: Number(sent.billingAmountTax),
  };
  // The version and creator below are set for a new invoice only; an edit doesn't apply the
  // version passed in.
  if (sent.id) return invoices.change(sent.id, fields as Partial<SampleInvoice>);
  const { userName: creatorName, avatar } = me;
  return invoices.add({
    ...fields,
    version,
    status: DRAFT,
    auditStatus: 0,
    gmtCreate: now(),
    isOwner: true,
    creatorName,
    avatar,
  });
}

/**
 * The approval gets a copy of the invoice as it stands now. The extra settings are spread last, so
 * they can replace the defaults, as the samples do with their state.
 */
function approve(invoice: SampleInvoice, more: Partial<NewApproval>) {
  const { id, projectId, counterPartyName, billingAmountTax } = invoice;
  const { processId } = startApproval({
    title: '发票登记',
    businessType: 'INVOICE_COMMIT',
    businessKey: 'invoice',
    projectId: projectId ?? '',
    inputData: { invoiceCommit: { ...invoice }, ...(!projectId && { project: undefined, projectId }) },
    summary: { 交易方: counterPartyName, 价税合计: billingAmountTax },
    // Goes through setStatus so that the contract amount follows the decision. Decision 3 brings
    // the invoice back to a draft.
    onDecided: (decision) => setStatus(id, { 1: APPROVED, 2: REJECTED, 3: DRAFT }[decision]),
    ...more,
  });
  // The process id is known only once the approval has started, hence this second change.
  return invoices.change(id, { processId }).id;
}

/**
 * The status is set first, so the copy handed to the approval already says running.
 */
const submit = (id: string, approver: NewApproval['approver']) => approve(setStatus(id, RUNNING), { approver });

invoices.change('iv2', { processId: 'wf-invoice' });
// These call approve directly, because submit would set the rejected ones running again.
for (const invoice of invoices.filter({ status: [RUNNING, REJECTED] })) {
  approve(invoice, {
    processId: `wf-${invoice.id}`,
    state: invoice.status === RUNNING ? 'running' : 'rejected',
    daysAgo: 1,
  });
}

/**
 * The older add saves and submits in one request. With the newer endpoints, commit only saves, and
 * the approval is a separate request.
 */
export const invoice: Endpoints = {
  'POST /contract/app/cost/subject/getByProjectId/v1': ({ type }) => ({
    id: 'cs',
    name: '成本科目',
    children: type === 2 ? earningSubjects : costSubjects,
  }),

  'GET /third/baidu/invoice/upload': ({ imgUrl }) => recognise(imgUrl),
  'POST /organization/app/supplier/client/listByName/v1': ({ name, type }) =>
    counterparties.filter({ name }).find(({ id }) => clients.some((one) => one.id === id) === (type === 1)) ?? {},
  'GET /contract/budget/invoice/checkNumber/v1': isTaken,
  'GET /contract/budget/invoice/audit/get/v1': () => ({ isApproval: true }),

  'GET /contract/budget/invoice/get/v1': ({ id }) => {
    // The category and the texts are worked out on reading and not stored with the invoice.
    const one = invoices.find(id);
    const category = contracts.get(one.contractId)?.category;
    return {
      ...one,
      category,
      natureText: one.nature === 1 ? '进项发票' : '销项发票',
      typeText: one.type === 1 ? '增值税专票' : '增值税普票',
      classification: one.costCategoryInfo?.[0]?.subjectName,
    };
  },
  'POST /contract/budget/invoice/add/v2': (sent) => submit(save(sent, 'V1').id, sent.approver),
  'POST /contract/budget/invoice/update/v2': (sent) => save(sent, 'V1').id,
  'POST /contract/budget/invoice/anew/approval': (sent) => submit(save(sent, 'V1').id, sent.approver),
  'GET /contract/budget/invoice/obsolete/v2': ({ id }) => setStatus(id, VOIDED).id,

  'POST /contract/budget/invoice/v2/commit': (sent) => save(sent, 'V2').id,
  'GET /contract/budget/invoice/v2/detail': ({ id }) => invoices.find(id),
  'POST /contract/budget/invoice/v2/page': ({
    projectId,
    nature,
    status,
    counterPartyName,
    startDate,
    endDate,
    ...paging
  }) => {
    const found = invoices.filter({
      version: 'V2',
      projectId,
      nature,
      status,
      counterPartyName: containing(counterPartyName),
      invoiceDate: between(startDate, endDate),
    });
    // Counted over everything found, not just the page, so a group's count can exceed the rows
    // shown. Three invoices on the 6th, 6th and 5th give groups of 2 and 1, in order of first
    // appearance.
    const days = found.map(({ gmtCreate }) => gmtCreate.slice(0, 10));
    const groupDate = [...new Set(days)].map((date) => ({ date, count: days.filter((day) => day === date).length }));
    return { ...page(found, paging), groupDate };
  },
  'POST /contract/budget/invoice/v2/approval/commit': ({ id, approver }) => {
    // Without this a second approval would start beside the first, and both could decide on the
    // same invoice.
    if (invoices.find(id).status === RUNNING) throw new Refusal('该发票正在审批中');
    return submit(id, approver);
  },
  'POST /contract/budget/invoice/v2/invalid': ({ id, invalidReason }) => {
    // The reason is written on the object that setStatus returns, so this relies on that being the
    // stored row.
    setStatus(id, VOIDED).invalidReason = invalidReason;
    return true;
  },
};
