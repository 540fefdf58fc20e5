import { InvoiceStatus } from '~/services/Expense/invoice';
import type { PayRequest } from '~/services/Payment/payRequest';
import { groupBy } from '~/utils/ArrayHelper';
import { sumOf } from '~/utils/amounts';
import { afterAWhile } from '../afterAWhile';
import { between, containing } from '../collection';
import { contracts, signedContracts } from '../data/contracts';
import { daysSince, now } from '../data/dates';
import { invoices } from '../data/invoices';
import { owedFor } from '../data/ordersDue';
import {
  type Account,
  advanceLeft,
  applicant,
  belongsTo,
  figuresOf,
  linkedSettlement,
  openRequests,
  pay,
  payRequests,
  payTeams,
  type SamplePayRequest,
  settlements,
  subpackages,
} from '../data/payments';
import { me, people } from '../data/people';
import { purchaseOrders } from '../data/purchaseOrders';
import { type Endpoints, page, Refusal } from '../types';
import { type NewApproval, startApproval } from '../workflow';

const requestOf = (one: SamplePayRequest) => ({
  ...one,
  relateSettlement: one.relateSettlement?.map(({ id }) => linkedSettlement(id, one.id)),
  advanceAmount: advanceLeft(one as Account, one.id),
  isCanEditDelete: one.creatorName === me.userName ? 1 : 0,
});

/** Purchase orders show how the request that pays them stands; 3 frees them. */
function markOrders(request: SamplePayRequest, status: number) {
  for (const order of purchaseOrders.filter({ applyPaymentId: request.id })) {
    Object.assign(order, { status: 3, applyPaymentId: undefined });
  }
  if (status === 3) return;
  for (const { id } of request.relatePurchase ?? []) purchaseOrders.change(id, { status, applyPaymentId: request.id });
}

function payOut(request: SamplePayRequest) {
  const { id: applyOrderNo, projectId, supplierId, teamId, contractId } = request;
  const contract = contracts.get(contractId);
  request.auditStatus = 5;
  markOrders(request, 9);
  const amount = Number(request.actualAmount ?? request.applyAmount);
  pay({
    projectId,
    applyOrderNo,
    amount,
    supplierId: supplierId ?? teamId ?? '',
    supplierName: request.supplierName ?? request.teamName ?? '',
    contractId: contract?.id,
    contractName: contract?.contractName,
    category: contract?.category,
  });
}

function askFor(request: SamplePayRequest, more: Partial<NewApproval>) {
  const { name, supplierName, teamName, applyAmount, projectId } = request;
  request.processId = startApproval({
    businessType: 'PAY_APPLY_V2',
    title: '付款申请单',
    projectId,
    inputData: { payApply: requestOf(request) },
    summary: { 单据名称: name, 收款单位: teamName ?? supplierName, 申请支付: applyAmount },
    onDecided: (decision) => {
      request.auditStatus = { 1: 3, 2: 2, 3: 0 }[decision];
      markOrders(request, decision === 2 ? 10 : 8);
      if (decision === 1) afterAWhile(() => payOut(request));
    },
    ...more,
  }).processId;
}

for (const request of payRequests.filter(({ auditStatus }) => auditStatus > 0)) {
  askFor(request, {
    processId: `wf-${request.id}`,
    applicant: people.find(({ userId }) => userId === request.applyUser),
    state: ({ 1: 'waiting', 2: 'rejected' } as const)[request.auditStatus] ?? 'approved',
    daysAgo: daysSince(request.gmtCreate),
  });
}

function changeable(id: string) {
  const request = payRequests.find(id);
  if (request.auditStatus !== 0 && request.auditStatus !== 2) throw new Refusal('该申请单已发起审批');
  return request;
}

function save({ id, ...sent }: PayRequest & Pick<SamplePayRequest, 'type' | 'projectId'>) {
  const { auditStatus = 0, gmtCreate = now(), processId = undefined } = id ? changeable(id) : {};
  const contract = contracts.get(sent.contractId);
  // Replaced as a whole: what isn't sent again is gone.
  if (id) payRequests.remove(id);
  const request = payRequests.add({
    ...sent,
    id,
    auditStatus,
    gmtCreate,
    processId,
    version: 'V2',
    creatorName: me.userName,
    avatar: people.find(({ userId }) => userId === sent.applyUser)?.avatar,
    contractId: contract?.id,
    contractName: contract?.contractName,
  });
  markOrders(request, auditStatus === 2 ? 10 : 8);
  return request.id;
}

const specialInvoices = ({ projectId, supplierId }: Account) =>
  invoices.filter({ projectId, counterParty: supplierId, nature: 1, type: 1, status: InvoiceStatus.APPROVED });

export const payRequest: Endpoints = {
  'GET /contract/applyPayment/v2/invoiceConfig': ({ projectId }) => (projectId === 'p1' ? 1 : 0),
  'POST /contract/applyPayment/v2/getDefault': () => ({ ...applicant(me), gmtCreate: now(), expectedPaymentMethod: 1 }),
  'GET /worker/labor/v2/team/listByProject': () => payTeams,
  'POST /contract/cost/subject/listSubjectTypes/v1': () => subpackages,
  'POST /contract/budget/v2/biz/simple/list/v1': ({ projectId, partyBId }) =>
    signedContracts(projectId, partyBId).map(({ id, contractName, signDate }) => ({
      id,
      signDate,
      contractName,
      contractCategoryName: contractName,
    })),
  'POST /contract/applyPayment/v2/supplierContract/summary': ({ id, type, ...account }) => {
    const figures = figuresOf(account, id);
    if (type !== 6) return { ...figures, accumulateInvoiceAmount: figures.contractInvoiceAmount };
    const refunds = openRequests(id).filter((one) => one.type === 6 && belongsTo(account)(one));
    return {
      contractAmount: figures.contractAmount,
      specialInvoiceAmount: sumOf(specialInvoices(account), 'billingAmountTax'),
      specialInvoiceTaxAmount: sumOf(specialInvoices(account), 'taxAmount'),
      accumulateApplyAmount: sumOf(refunds, 'applyAmount'),
    };
  },
  'POST /contract/app/applyPayment/v2/advanceAmount': ({ applyId, ...account }) => advanceLeft(account, applyId),

  'POST /contract/settlementContract/unUsedList/v1': ({ applyId, ...account }) =>
    settlements
      .filter(belongsTo(account))
      .map(({ id }) => linkedSettlement(id, applyId))
      .filter(({ applicableAmount }) => Number(applicableAmount) > 0),
  'POST /contract/budget/invoice/v2/biz/simple/list': ({ projectId, applyId }) => {
    const taken = openRequests(applyId).flatMap(({ relateInvoice }) => relateInvoice ?? []);
    return specialInvoices({ projectId })
      .filter(({ id }) => !taken.some((one) => one.id === id))
      .map(({ id, counterPartyName, billingAmountTax, taxAmount, invoiceDate }) => ({
        id,
        counterPartyName,
        billingAmountTax,
        taxAmount,
        invoiceDate,
      }));
  },
  'POST /contract/material/purchase/applyList': ({ projectId, supplierId, applyPaymentId }) =>
    purchaseOrders
      .filter({ projectId, supplierId })
      // What is bought in bulk is settled by the month.
      .filter(({ type }) => type === 1)
      .filter((one) => [3, 7, 10, 11].includes(one.status) || (applyPaymentId && one.applyPaymentId === applyPaymentId))
      .map((order) => ({ id: order.id, name: order.name, totalPrice: owedFor(order), gmtCreate: order.gmtCreate }))
      .filter(({ totalPrice }) => totalPrice > 0),

  'POST /contract/app/applyPayment/v2/page': (query) => {
    const { projectId, name, type, auditStatus, gmtCreateStart, gmtCreateEnd } = query;
    const found = payRequests
      .filter({ projectId, type, auditStatus, gmtCreate: between(gmtCreateStart, gmtCreateEnd) })
      .filter(({ teamName, supplierName }) => containing(name)(teamName ?? supplierName))
      .sort((a, b) => b.gmtCreate.localeCompare(a.gmtCreate));
    const days = groupBy(found, ({ gmtCreate }) => gmtCreate.slice(0, 10));
    return {
      ...page(found, query),
      groupDate: days.map(({ data }) => ({ date: data[0].gmtCreate.slice(0, 10), count: data.length })),
    };
  },
  'GET /contract/app/applyPayment/v2/get': ({ id }) => requestOf(payRequests.find(id)),
  'POST /contract/app/applyPayment/v2/add': save,
  'POST /contract/app/applyPayment/v2/remove': ({ id }) => {
    markOrders(changeable(id), 3);
    payRequests.remove(id);
    return true;
  },
  'POST /contract/app/applyPayment/v2/startProcess': ({ id, approver }) => {
    const request = Object.assign(changeable(id), { auditStatus: 1 });
    markOrders(request, 8);
    askFor(request, { approver });
    return true;
  },
};
