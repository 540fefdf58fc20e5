import type { FieldComponent, FormFieldSchema } from '~/components/form/types';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import type { TableColumn } from '~/components/table/tableProps';
import type { ApprovalSettlementSheet } from '~/services/Payment/settlement';
import {
  SettlementContentDetailsField,
  SettlementLeaseRentField,
  SettlementOutputValueField,
  SettlementReceiptsField,
} from '../fields/orderFields';
import {
  SettlementAdjustmentField,
  SettlementContractField,
  SettlementCostCategoryField,
  SettlementDateField,
  SettlementOtherFeesField,
  SettlementTextField,
} from '../fields/rowFields';
import { SettlementMachineField } from '../fields/SettlementMachineField';
import type { SheetColumn } from '../fields/sheetColumns';

const field = (
  component: FieldComponent,
  dataKey: string,
  label?: string,
  comConfig?: FormFieldSchema['comConfig'],
): FormFieldSchema => ({
  id: dataKey,
  dataKey,
  label,
  component,
  comConfig,
});
const text = (label: string, dataKey: string) => field(SettlementTextField, dataKey, label);
const title = (label: string, dataKey: string) => field(AccentSectionHeader, dataKey, label, { isBottomBorder: false });
const orders = (component: FieldComponent, comConfig?: FormFieldSchema['comConfig']) =>
  field(component, 'orders', undefined, comConfig);

const receiptColumns: SheetColumn[] = [
  { label: '数量', dataIndex: 'receiptCount', type: 'numeric', align: 'flex-end' },
  { label: '单价(元)', dataIndex: 'price', width: 76, format: 'price' },
  { label: '小计(元)', dataIndex: 'totalPrice', width: 90, format: 'price' },
  { label: '成本分类', dataIndex: 'subjectName', width: 100 },
  { label: '成本金额(元)', dataIndex: 'subjectAmount', width: 110, format: 'price' },
  { label: '照片', dataIndex: 'images', type: 'imagePicker' },
];

const contentColumns: SheetColumn[] = [
  { label: '内容', dataIndex: 'content', width: 124, fixed: true },
  { label: '数量', dataIndex: 'receiptCount', type: 'numeric' },
  { label: '单价(元)', dataIndex: 'price', format: 'price' },
  { label: '小计(元)', dataIndex: 'totalPrice', width: 90, format: 'price' },
  { label: '备注', dataIndex: 'remark', width: 120 },
];

const otherFeeColumns: SheetColumn[] = [
  { label: '费用名称', dataIndex: 'name', width: 140 },
  { label: '类型', dataIndex: 'sumSymbol', width: 60, render: (sign) => (sign === -1 ? '减少' : '增加') },
  { label: '金额(元)', dataIndex: 'amount', width: 100, format: 'price' },
];

const categoryColumns: TableColumn[] = [
  { title: '成本分类', dataIndex: 'subjectName' },
  { title: '金额(元)', dataIndex: 'amount', format: 'price' },
];

/** All types begin and end alike; what they settle stands between. */
const sheet = (label: string, ...settled: FormFieldSchema[]) => ({
  label,
  columns: [
    text('结算名称', 'name'),
    field(SettlementDateField, 'settlementDay', '结算日期', { format: 'YYYY/MM/DD' }),
    text('供应商', 'supplierName'),
    field(SettlementContractField, 'contractInfo', '合同名称'),
    ...settled,
    field(SettlementOtherFeesField, 'otherFees', undefined, { columns: otherFeeColumns }),
    field(SettlementAdjustmentField, 'increaseItems', undefined, { type: 1 }),
    text('增加合计(元)', 'totalIncreaseAmount'),
    field(SettlementAdjustmentField, 'deductionItems', undefined, { type: -1 }),
    title('本期结算', 'settlementTotalTitle'),
    text('结算金额(元)', 'settlementAmount'),
    text('应付金额(元)', 'payableAmount'),
    text('成本分类', 'costCategoryText'),
    field(SettlementCostCategoryField, 'costCategoryDetail', '分类明细', { columns: categoryColumns }),
    text('备注', 'remark'),
  ],
});

const team = text('班组', 'teamName');
const contents = orders(SettlementContentDetailsField, { columns: contentColumns });

/** By a settlement's column key: what its type is called, and its fields. */
export const SettlementColumnConfigs: Readonly<Record<string, ReturnType<typeof sheet>>> = {
  1: sheet('机械结算', title('机械登记单', 'settlementMachineLittleTitle'), orders(SettlementMachineField)),
  3: sheet(
    '劳务结算（工程量）',
    team,
    title('工程量登记单', 'settlementOutputTitle'),
    orders(SettlementOutputValueField),
  ),
  4: sheet(
    '材料结算',
    title('收料单', 'settlementReceiveLittleTitle'),
    orders(SettlementReceiptsField, { columns: receiptColumns, hasTotal: true, totalTitle: '材料合计' }),
  ),
  6: sheet('租赁结算', text('结算周期', 'settlementCycle'), orders(SettlementLeaseRentField)),
  7: sheet('劳务结算（点工）', team, contents),
  8: sheet('劳务结算（其他）', team, contents),
  default: sheet('其他结算', contents),
};

const LABOR = 3;
const laborKeys: Record<string, number> = { 2: 7, 3: 8 };

export function columnSetOf({ type, laborSettlementType }: ApprovalSettlementSheet) {
  const key = type === LABOR ? (laborKeys[String(laborSettlementType)] ?? LABOR) : type;
  return { ...SettlementColumnConfigs.default, ...SettlementColumnConfigs[String(key)] };
}
