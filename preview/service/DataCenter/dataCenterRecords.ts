/*
 * Answers requests about one project: its monthly output, its money flow, the earliest flow date,
 * and a supplier's account. Income and expenditure rows are merged by `flowsOf` into one list,
 * newest first; the flow endpoint filters it and groups it by month, and the earliest-date
 * endpoint reads its last row. The supplier endpoint starts from signed contracts and gathers
 * settlements, payments and invoices by contract id. Results are computed anew for a request, and
 * no record is written.
 */
import type { FlowEntry } from '~/services/DataCenter/dataCenterRecords';
import { InvoiceStatus } from '~/services/Expense/invoice';
import { decimal, sumOf } from '~/utils/amounts';
import { findLabel } from '~/utils/labels';
import { contractOf, signedContracts } from '../data/contracts';
import { daysAgo } from '../data/dates';
import { invoices } from '../data/invoices';
import { payments, settlements } from '../data/payments';
import { accountOf, expendituresOf, incomesOf } from '../data/projectFigures';
import { suppliers } from '../data/suppliers';
import { type Endpoints, Refusal } from '../types';

/**
 * Turns `2024-03-05` into `2024-03`. `String` keeps a missing day from throwing: null becomes the
 * group `null`, which sorts above the digits.
 */
const monthOf = (day: unknown) => String(day).slice(0, 7);

/** All months that have something, newest first. */
function byMonth<Row>(rows: readonly Row[], dayOf: (row: Row) => unknown) {
  // Year-first, zero-padded months sort correctly as text. The `Set` keeps a month with several
  // rows from being listed twice.
  const months = [...new Set(rows.map((row) => monthOf(dayOf(row))))].sort().reverse();
  // Filtering preserves the incoming order, so rows within a month are newest first only if the
  // caller sorted them so.
  return months.map((month) => ({ month, rows: rows.filter((row) => monthOf(dayOf(row)) === month) }));
}

/**
 * The two sources use different names for party and day; both are mapped to one shape, with `type`
 * 1 for income and 2 for expenditure.
 */
function flowsOf(projectId: string): FlowEntry[] {
  const income = incomesOf(projectId).map(
    (one): FlowEntry => ({
      id: one.id,
      tradeParty: one.payer,
      tradeAmount: one.amount,
      type: 1,
      date: one.date,
      tradeType: one.costSubject,
    }),
  );
  const expenditure = expendituresOf(projectId).map(
    (one): FlowEntry => ({
      id: one.id,
      tradeParty: one.supplierName ?? one.costSubject,
      tradeAmount: one.amount,
      type: 2,
      date: one.payDate,
      tradeType: one.costSubject,
    }),
  );
  // Comparing b with a puts the latest day first, which the earliest-date endpoint relies on when
  // it takes the last element.
  return [...income, ...expenditure].sort((a, b) => String(b.date).localeCompare(String(a.date)));
}

/**
 * A zero whole gives 0 instead of a division by zero. Otherwise four decimals are kept: 1 of 3
 * gives 0.3333.
 */
const ratio = (part: number, whole: number) => (whole ? decimal(part).div(whole).round(4).toNumber() : 0);

export const dataCenterRecords: Endpoints = {
  'GET /contract/app/dataCenter/detail/output/list/v1': ({ projectId }) => {
    // Zero output leads to zero months, so the list is empty and the division by `months` is never
    // reached.
    const { output } = accountOf(projectId);
    // The same share of the whole each month.
    const months = output ? 6 : 0;
    // The entries step back 20, 50, 80 days and so on, newest first. Shares are rounded one by
    // one, so they need not add up to the whole: an output of 100 gives six times 17.
    return {
      accumulateOutputAmount: output,
      outputItemList: Array.from({ length: months }, (_, i) => ({
        id: `output-${projectId}-${i}`,
        month: monthOf(daysAgo(20 + i * 30)),
        outputAmount: Math.round(output / months),
      })),
    };
  },
  'POST /contract/app/dataCenter/detail/costIncome/flow/v1': ({ projectId, type, startDate, endDate }) => {
    // Both bounds are months in the form `YYYY-MM` and are inclusive; an absent bound leaves that
    // side open.
    const all = flowsOf(projectId).filter(
      ({ date }) => (!startDate || monthOf(date) >= startDate) && (!endDate || monthOf(date) <= endDate),
    );
    // Sums are taken before the `type` filter below, so a list narrowed to income still comes with
    // both totals.
    const total = (kind: number) =>
      sumOf(
        all.filter((one) => one.type === kind),
        'tradeAmount',
      );
    return {
      incomeSummary: total(1),
      paymentSummary: total(2),
      monthlyList: byMonth(
        all.filter((one) => !type || one.type === type),
        ({ date }) => date,
      ).map(({ month, rows }) => ({ month, flowList: rows })),
    };
  },
  'GET /contract/app/dataCenter/detail/earliestDate/get/v1': ({ projectId }) => ({
    date: flowsOf(projectId).at(-1)?.date ?? null,
  }),
  'GET /contract/app/dataCenter/detail/supplier/get/v1': ({ projectId, supplierId }) => {
    const supplier = suppliers.find((one) => one.supplierId === supplierId);
    if (!supplier) throw new Refusal('供应商不存在或已被删除');
    // Contracts of nature 2 get no row; the lookups below run for the remaining ones.
    const mains = signedContracts(projectId, supplierId).filter(({ nature }) => nature !== 2);
    return {
      supplierName: supplier.supplierName,
      supplierTypeText: findLabel('supplierTypes', 4)?.label,
      list: mains.map((one) => {
        const sheets = settlements.filter({ contractId: one.id });
        const paid = payments.filter({ contractId: one.id });
        const taken = invoices.filter({ contractId: one.id, status: [InvoiceStatus.APPROVED, InvoiceStatus.REFUNDED] });
        const { contractAmount } = contractOf(one);
        const [settled, payable] = [sumOf(sheets, 'settlementAmount'), sumOf(sheets, 'payableAmount')];
        const amount = sumOf(paid, 'amount');
        // The balances keep their sign: 80 payable with 100 paid gives a settlement balance of
        // -20.
        return {
          id: one.id,
          mainContractName: one.contractName,
          contractAmount,
          accumulateSettlementAmount: settled,
          accumulateInvoiceAmount: sumOf(taken, 'billingAmountTax'),
          accumulateContractAmount: payable,
          accumulatePaymentAmount: amount,
          settlementRatio: ratio(payable, settled),
          paymentRatio: ratio(amount, contractAmount),
          settlementBalanceAmount: payable - amount,
          contractBalanceAmount: contractAmount - amount,
          settlementList: sheets.map((sheet) => ({
            settlementDate: sheet.settlementDay,
            totalPrice: sheet.settlementAmount,
            payableAmount: sheet.payableAmount,
          })),
          paymentList: paid.map((one) => ({ date: one.payDate, amount: one.amount })),
          invoiceList: taken.map(({ gmtCreate, billingAmountTax, type }) => ({
            gmtCreate,
            billingAmountTax,
            typeText: type === 1 ? '增值税专票' : '增值税普票',
          })),
        };
      }),
    };
  },
};
