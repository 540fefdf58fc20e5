import type { InvoiceFilter, InvoiceLink } from '~/services/Expense/invoiceManage';
import { sumOf } from '~/utils/amounts';
import { containing } from '../collection';
import { contracts } from '../data/contracts';
import { invoices, linkTo, type SampleInvoice } from '../data/invoices';
import { type Endpoints, page } from '../types';

/** Only approved invoices count. */
const standing = (where: { [Field in keyof SampleInvoice]?: unknown }) => invoices.filter({ ...where, auditStatus: 3 });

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

interface InvoiceQuery extends InvoiceFilter {
  projectId?: string;
  bindContract?: number;
}

/** 0 lets every nature and type pass; the range goes by months. */
const filtered = ({ projectId, bindContract, nature, type, startDate, endDate }: InvoiceQuery) =>
  standing({ projectId, bindContract, nature: nature || undefined, type: type || undefined }).filter(
    ({ enterDate }) =>
      (!startDate || String(enterDate).slice(0, 7) >= startDate) &&
      (!endDate || String(enterDate).slice(0, 7) <= endDate),
  );

export const invoiceManage: Endpoints = {
  'POST /contract/budget/invoice/page/v3': ({ projectId, nature, orderDesc, counterPartyName, ...paging }) => {
    const rows = byCounterparty(
      standing({ projectId, nature: nature || undefined, counterPartyName: containing(counterPartyName) }),
    );
    return page(orderDesc === 2 ? rows.sort((a, b) => b.billingAmountTax - a.billingAmountTax) : rows, paging);
  },
  'POST /contract/budget/invoice/total/v1': (query) => {
    const rows = filtered(query);
    const [income, sales] = [1, 2].map((nature) => rows.filter((one) => one.nature === nature));
    return {
      incomeCount: income.length,
      incomeBillingAmountTax: sumOf(income, 'billingAmountTax'),
      incomeTaxAmount: sumOf(income, 'taxAmount'),
      incomeList: byType(income),
      salesCount: sales.length,
      salesBillingAmountTax: sumOf(sales, 'billingAmountTax'),
      salesTaxAmount: sumOf(sales, 'taxAmount'),
      salesList: byType(sales),
    };
  },
  'POST /contract/budget/invoice/list/v4': ({ projectId, nature }) =>
    byCounterparty(standing({ projectId, nature: nature || undefined })).slice(0, 3),
  'POST /contract/budget/invoice/app/page/v1': ({ counterPartyName, ...query }) => {
    const rows = filtered(query).filter((one) => containing(counterPartyName)(one.counterPartyName));
    const days = groups(rows, 'enterDate').map((group) => ({
      id: group[0].enterDate,
      dateCreate: group[0].enterDate,
      budgetInvoiceSummaryList: group,
    }));
    return page(days, query);
  },
  'POST /contract/budget/invoice/total/v4': ({ projectId, counterParty }) =>
    groups(standing({ projectId, counterParty, contractId: Boolean }), 'contractId').map((group) => {
      const { id, contractName, contractPaidAmount, accumulatedIncome } = contracts.find(group[0].contractId);
      return { ...sums(group), id, contractName, paidAndReceivedAmount: accumulatedIncome ?? contractPaidAmount };
    }),
  'POST /contract/budget/invoice/page/v1': ({ projectId, counterParty, ...paging }) =>
    page(standing({ projectId, counterParty }), paging),

  'POST /contract/budget/invoice/app/page/v3': ({ projectId, bindContract, counterPartyName, ...paging }) =>
    page(byCounterparty(standing({ projectId, bindContract, counterPartyName: containing(counterPartyName) })), paging),
  'POST /contract/budget/invoice/app/list/v1': ({ projectId, counterParty, bindContract }) =>
    standing({ projectId, counterParty, bindContract }),
  'POST /contract/budget/invoice/update/contract/list/v1': ({
    budgetInvoiceList,
  }: {
    budgetInvoiceList: InvoiceLink[];
  }) => {
    for (const { id, contractId } of budgetInvoiceList) {
      const contract = contracts.get(contractId);
      const { contractId: before, billingAmountTax } = invoices.find(id);
      if (contract && !before)
        contract.contractInvoiceAmount = sumOf([contract.contractInvoiceAmount, billingAmountTax]);
      invoices.change(id, { bindContract: 1, ...linkTo(contractId) });
    }
  },
};
