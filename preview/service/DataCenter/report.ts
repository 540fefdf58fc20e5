/*
 * Builds three table reports for a project: income and cost by month, material purchases, and
 * signed contracts. The endpoint picks a builder by the type text, and the builder returns search
 * fields together with rows of cells made by the small helpers at the top. Title, summary and body
 * rows share one column layout, so their cells and spans must be changed together. The keys of the
 * search fields are the parameter names the endpoint reads back.
 */
import type { ReportCell, ReportDefinition, ReportRow } from '~/services/DataCenter/report';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { signedContracts } from '../data/contracts';
import { daysAgo } from '../data/dates';
import { expendituresOf, incomesOf, wan } from '../data/projectFigures';
import { boughtMaterials } from '../Material/materialBoard';
import { type Endpoints, Refusal } from '../types';

/**
 * `more` is spread last, so it can replace the data as well as add width, span or link.
 */
const cell = (data: string | number, more?: ReportCell): ReportCell => ({ data, ...more });
/**
 * Takes yuan and shows ten thousands: the plain number stays in `data`, its printed form goes to
 * `formatData`.
 */
const money = (yuan: number, more?: ReportCell) => cell(wan(yuan), { formatData: formatNumber(wan(yuan)), ...more });
const titles = (...cells: ReportCell[]): ReportRow => ({ band: 'title', cells });
/**
 * A heading cell of type `title`. With a `rowSpan` of 2 it also covers the second title row, which
 * then must not hold a cell for that column.
 */
const fixed = (data: string, width: number, rowSpan = 1) => cell(data, { type: 'title', width, rowSpan });

/**
 * Worked out once when the module loads, oldest month first. Thirty-day steps can meet the same
 * month twice: 31 July and 1 July both give July.
 */
const monthsBack = [0, 30, 60].map((days) => daysAgo(days).slice(0, 7)).reverse();

/** Income and cost of the last months, by kind. */
function costReport(projectId: string, month?: string): ReportDefinition {
  // A chosen month replaces the default ones. The `Set` removes a repeated month, which would
  // otherwise get two equal columns.
  const months = month ? [month] : [...new Set(monthsBack)];
  // Income rows carry `date` and expenditure rows `payDate`; whichever is present is matched by
  // its leading `YYYY-MM`.
  const inMonth = (rows: { date?: string | null; payDate?: string | null; amount: number }[], one: string) =>
    sumOf(
      rows.filter(({ date, payDate }) => String(date ?? payDate).startsWith(one)),
      'amount',
    );
  const [income, cost] = [incomesOf(projectId), expendituresOf(projectId)];
  const kinds = (rows: typeof income) => [...new Set(rows.map(({ costSubject }) => String(costSubject)))];
  // Makes one row per cost subject, in order of first appearance, with a figure for each month in
  // the order of the title row.
  const lines = (heading: string, rows: typeof income) =>
    kinds(rows).map((kind, i): ReportRow => {
      const ofKind = rows.filter(({ costSubject }) => costSubject === kind);
      const figures = months.map((one) => money(inMonth(ofKind, one)));
      const name = cell(kind, {
        width: 100,
        linkUrl: `BalanceRecord?projectId=${projectId}&type=${heading === '收入' ? 1 : 2}`,
      });
      // The heading cell stands in the first row and spans the rest: with four kinds it has
      // `rowSpan` 4. Repeating it in later rows would push their figures one column to the right.
      return { cells: [...(i ? [] : [cell(heading, { rowSpan: kinds(rows).length })]), name, ...figures] };
    });
  // Subtracts in yuan and converts afterwards in `money`. A month that cost more than it brought
  // in shows a negative profit.
  const profit = months.map((one) => inMonth(income, one) - inMonth(cost, one));
  return {
    name: '项目收支表',
    searchComponent: [{ key: 'month', componentType: 'monthPicker', label: '月份' }],
    data: [
      titles(fixed('类别', 60, 2), fixed('科目', 100, 2), cell('金额(万元)', { colSpan: months.length })),
      titles(...months.map((one) => cell(one, { width: 110 }))),
      { band: 'summary', cells: [cell('合计'), cell('利润'), ...profit.map((one) => money(one))] },
      ...lines('收入', income),
      ...lines('支出', cost),
    ],
  };
}

const materialReport = (projectId: string, name = ''): ReportDefinition => ({
  name: '材料采购对比表',
  searchComponent: [{ key: 'materialName', label: '材料名称' }],
  data: [
    titles(fixed('材料名称', 110, 2), cell('数量', { colSpan: 2 }), cell('单价(元)', { colSpan: 3 })),
    titles(
      cell('预算量', { width: 80 }),
      cell('收货量', { width: 80 }),
      cell('预算单价', { width: 90 }),
      cell('结算单价', { width: 90 }),
      cell('单价对比', { width: 90 }),
    ),
    ...boughtMaterials({ projectId, source: 1, materialName: name })
      .slice(0, 40)
      .map((row): ReportRow => {
        // Budget price less settlement price, so a positive number means settling below budget.
        // Rounding to cents removes binary remainders: 10.1 - 9.95 shows as 0.15.
        const difference = Math.round((Number(row.actualPrice) - Number(row.settlementPrice)) * 100) / 100;
        // Six cells in the order of the titles, one name, two quantities and three prices,
        // matching the spans 1 + 2 + 3.
        return {
          cells: [
            cell(row.materialName ?? '', {
              width: 110,
              linkUrl: `MaterialBoardDetail?projectId=${projectId}&supplierMaterial=${row.supplierMaterial}`,
            }),
            cell(Number(row.consumption ?? 0)),
            cell(row.sumReceiptCount),
            cell(Number(row.actualPrice ?? 0)),
            cell(Number(row.settlementPrice ?? 0)),
            cell(difference),
          ],
        };
      }),
  ],
});

/**
 * Both dates are inclusive and compared as text. A contract without a sign date reads as `null`,
 * which sorts after digits: an end date drops it, a start date alone keeps it.
 */
const contractReport = (projectId: string, start?: string, end?: string): ReportDefinition => ({
  name: '合同签订表',
  searchComponent: [
    {
      key: 'days',
      componentType: 'datetimeRange',
      format: 'YYYY-MM-DD',
      label: '签订日期',
      dataKeys: ['start', 'end'],
    },
  ],
  data: [
    titles(fixed('合同名称', 150), cell('签订日期', { width: 110 }), cell('合同额(万元)', { width: 120 })),
    ...signedContracts(projectId)
      .filter(({ signDate }) => (!start || String(signDate) >= start) && (!end || String(signDate) <= end))
      .map(
        (one): ReportRow => ({
          cells: [
            cell(one.contractName, { width: 150, linkUrl: `ContractDetail?id=${one.id}` }),
            cell(one.signDate ?? '-'),
            money(one.amountTaxIncluded),
          ],
        }),
      ),
  ],
});

/**
 * An unknown type is refused with a message instead of answered with an empty table.
 */
export const report: Endpoints = {
  'POST /report/base/get': ({ type, params: { projectId, month, materialName, start, end } }) => {
    if (type === 'project/cost') return costReport(projectId, month);
    if (type === 'project/material') return materialReport(projectId, materialName);
    if (type === 'project/contract') return contractReport(projectId, start, end);
    throw new Refusal('没有这张报表');
  },
};
