import { type InvoiceLink, InvoiceStatus } from '~/services/invoice';
import { sumOf } from '~/utils/amounts';
import { containing } from './collection';
import { contracts } from './data/contracts';
import { invoices, linkTo, type SampleInvoice } from './data/invoices';
import { type Endpoints, page } from './types';

/** Voided invoices count nowhere. */
const standing = (where: { [Field in keyof SampleInvoice]?: unknown }) =>
  invoices.filter({ ...where, status: (status: unknown) => status !== InvoiceStatus.VOIDED });

const groups = (rows: SampleInvoice[], key: keyof SampleInvoice) =>
  [...new Set(rows.map((row) => row[key]))].map((value) => rows.filter((row) => row[key] === value));

const sums = (rows: SampleInvoice[]) => ({
  id: rows.length,
  billingAmountTax: sumOf(rows, 'billingAmountTax'),
  taxAmount: sumOf(rows, 'taxAmount'),
});

const byCounterparty = (rows: SampleInvoice[]) =>
  groups(rows, 'counterParty').map((group) => {
    const { counterParty, counterPartyName, nature } = group[0];
    return {
      counterParty,
      counterPartyName,
      nature,
      ...sums(group),
      bindContract: group.filter((one) => !one.bindContract).length,
    };
  });

const byType = (rows: SampleInvoice[]) =>
  groups(rows, 'type').map((group) => ({ typeText: group[0].type === 1 ? '专用发票' : '普通发票', ...sums(group) }));

export const invoiceManage: Endpoints = {
  'POST /contract/budget/invoice/page/v3': ({ projectId, nature, orderDesc, counterPartyName, ...paging }) => {
    const rows = byCounterparty(
      standing({ projectId, nature: nature || undefined, counterPartyName: containing(counterPartyName) }),
    );
    return page(orderDesc === 2 ? rows.sort((a, b) => b.billingAmountTax - a.billingAmountTax) : rows, paging);
  },
  'POST /contract/budget/invoice/total/v1': ({ projectId, bindContract }) => {
    const [income, sales] = [1, 2].map((nature) => standing({ projectId, bindContract, nature }));
    return {
      incomeCount: income.length,
      incomeBillingAmountTax: sumOf(income, 'billingAmountTax'),
      incomeList: byType(income),
      salesCount: sales.length,
      salesBillingAmountTax: sumOf(sales, 'billingAmountTax'),
      salesList: byType(sales),
    };
  },
  'POST /contract/budget/invoice/total/v4': ({ projectId, counterParty }) =>
    groups(standing({ projectId, counterParty, auditStatus: 3, contractId: Boolean }), 'contractId').map((group) => {
      const { id, contractName, contractPaidAmount, accumulatedIncome } = contracts.find(group[0].contractId);
      return { ...sums(group), id, contractName, paidAndReceivedAmount: accumulatedIncome ?? contractPaidAmount };
    }),
  'POST /contract/budget/invoice/page/v1': ({ projectId, counterParty, auditStatus, ...paging }) =>
    page(standing({ projectId, counterParty, auditStatus }), paging),

  'POST /contract/budget/invoice/app/page/v3': ({ projectId, bindContract, counterPartyName, ...paging }) =>
    page(byCounterparty(standing({ projectId, bindContract, counterPartyName: containing(counterPartyName) })), paging),
  'POST /contract/budget/invoice/app/list/v1': ({ projectId, counterParty, bindContract }) =>
    standing({ projectId, counterParty, bindContract }),
  'POST /contract/budget/invoice/update/contract/list/v1': ({
    budgetInvoiceList,
  }: {
    budgetInvoiceList: InvoiceLink[];
  }) => {
    for (const { id, contractId } of budgetInvoiceList) invoices.change(id, { bindContract: 1, ...linkTo(contractId) });
  },
};
