/*
 * Describes the columns of the tables in the project's overview, one list for each kind of row.
 * Three small builders make most columns: plain text, a right-aligned figure, and a figure that
 * turns red by a flag in its row, each built on the one before. Column keys are checked against
 * the row type, so a field renamed there fails to compile here. A few columns are written out
 * where they need a flexible width or a text of their own.
 */
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { DayLaborRow, FundsRecord, OverviewContractRow, PatrolRow } from '~/services/DataCenter/projectData';
import type { InvoicePartyRow } from '~/services/Expense/invoiceManage';
import type { OverviewMaterialRow } from '~/services/Material/materialBoard';
import type { SettlementSheet } from '~/services/Payment/settlement';
import { dangerColor, normalColor } from '~/theme/colors';
import { formatNumber } from '~/utils/number';

/**
 * The intersection with string leaves out number and symbol keys, as a column's dataIndex has to
 * be a string.
 */
const text = <Row,>(title: string, dataIndex: keyof Row & string, width: number): TableColumn<Row> => ({
  title,
  dataIndex,
  width,
});

/**
 * The alignment and format come after the spread and so add to the plain column without changing
 * its title, key or width.
 */
const figure = <Row,>(title: string, dataIndex: keyof Row & string, width: number): TableColumn<Row> => ({
  ...text(title, dataIndex, width),
  align: 'flex-end',
  format: 'number',
});

/** A figure in red where the row says so; the service writes its flags as booleans or as texts. */
const flagged = <Row,>(
  title: string,
  dataIndex: keyof Row & string,
  width: number,
  flag: keyof Row,
): TableColumn<Row> => ({
  ...figure(title, dataIndex, width),
  // Turning the flag into text covers both forms: true and 'true' give red, while false, 'false',
  // null and a missing flag give the normal colour.
  render: (value, row) => (
    <Text style={{ fontSize: 16, color: String(row[flag]) === 'true' ? dangerColor : normalColor }}>
      {formatNumber(value, '0,0.[0000]', '-')}
    </Text>
  ),
});

/**
 * Spreading a built column is how one is fixed without a further parameter on the builders.
 */
export const contractColumns: TableColumn<OverviewContractRow>[] = [
  { ...text('合同名称', 'contractName', 120), fixed: true },
  text('交易方名称', 'partyBUnit', 120),
  figure('合同额', 'amountTaxTotal', 110),
  text('主合同编码', 'contractNumber', 130),
  flagged('应付款', 'payableAmount', 100, 'payableAmountRed'),
  figure('发票额', 'contractInvoiceAmount', 100),
  flagged('已付款', 'contractPaidAmount', 100, 'contractPaidAmountRed'),
  text('合同数量', 'sonBudgetContractsSize', 80),
];

export const materialColumns: TableColumn<OverviewMaterialRow>[] = [
  { ...text('材料名称', 'materialName', 83), fixed: true },
  text('规格型号', 'specification', 146),
  text('预算量', 'consumption', 90),
  text('收货量', 'procurementCount', 90),
  flagged('预算单价', 'actualPrice', 90, 'payableAmountRed'),
  figure('结算单价', 'settlementPrice', 90),
];

/**
 * Income and expenditure share a row type but read different fields, such as date here and payDate
 * there, so rows of one kind under the columns of the other would leave gaps.
 */
export const incomeColumns: TableColumn<FundsRecord>[] = [
  text('时间', 'date', 100),
  figure('收入金额', 'amount', 110),
  text('收入类型', 'costSubject', 90),
  text('付款人', 'payer', 110),
  text('登记人', 'inputPerson', 70),
  text('登记时间', 'inputTime', 150),
];

/** The amount's title is the same for both. */
export const expenditureColumns: TableColumn<FundsRecord>[] = [
  text('时间', 'payDate', 100),
  figure('收入金额', 'amount', 110),
  text('成本科目', 'costSubject', 90),
  text('合同名称', 'contractName', 100),
  text('交易对手', 'supplierName', 140),
  text('登记人', 'inputPerson', 70),
  text('登记时间', 'inputTime', 180),
];

export const settlementColumns: TableColumn<SettlementSheet>[] = [
  { ...text('供应商名称', 'supplierName', 128), fixed: true },
  text('结算日期', 'settlementDay', 110),
  figure('结算金额', 'settlementAmount', 110),
  figure('应付金额', 'payableAmount', 110),
  text('对账人', 'settlementPerson', 80),
];

/**
 * The first column has a set width and the other two share what is left equally.
 */
export const invoiceColumns: TableColumn<InvoicePartyRow>[] = [
  text('交易对手', 'counterPartyName', 146),
  { title: '发票金额', dataIndex: 'billingAmountTax', flex: 1, align: 'flex-end', format: 'number' },
  {
    title: '发票数',
    dataIndex: 'id',
    flex: 1,
    // The number of invoices arrives in the id field. With 5 and bindContract '2' the cell reads
    // "5张(未关联2)"; with '0', null or nothing at all Number gives 0 or NaN, and the part in brackets
    // is left out.
    render: (count, { bindContract }) => (
      <Text style={{ fontSize: 16 }}>
        {count ?? 0}张{Number(bindContract) ? `(未关联${bindContract})` : ''}
      </Text>
    ),
  },
];

export const laborColumns: TableColumn<DayLaborRow>[] = [
  { ...text('供应商名称', 'supplierName', 128), fixed: true },
  text('合同名称', 'contractName', 128),
  text('派工班组', 'dispatchTeamName', 90),
  text('用工日期', 'useDate', 110),
  text('合计用工量', 'totalQuantity', 100),
  figure('合计用工金额', 'totalAmount', 110),
  text('用工说明', 'useDesc', 140),
  text('状态', 'statusText', 90),
  text('申报人', 'declarer', 90),
];

/**
 * The first two columns of all four sets. The third set is this very array and not a copy, so a
 * column added here shows up there too.
 */
const patrol: TableColumn<PatrolRow>[] = [text('巡检人', 'inspector', 90), text('巡检时间', 'time', 150)];

/** By the state of the inspections: to be put right, put right, passed, closed. */
export const patrolColumns: readonly TableColumn<PatrolRow>[][] = [
  [
    ...patrol,
    text('整改原因', 'caption', 140),
    text('整改责任人', 'requiredProcessor', 100),
    text('要求整改时间', 'requiredTime', 110),
  ],
  [
    ...patrol,
    text('整改原因', 'caption', 140),
    text('整改人', 'processor', 85),
    text('整改完成时间', 'processTime', 150),
    text('整改措施', 'processCaption', 150),
  ],
  patrol,
  [
    ...patrol,
    text('问题描述', 'caption', 140),
    text('整改责任人', 'requiredProcessor', 100),
    text('关闭时间', 'closeDate', 150),
  ],
];
