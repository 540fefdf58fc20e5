import { brightBlueColor, dangerColor, grayColor, primaryColor, successColor, warningColor } from '~/theme/colors';

export interface LabelOption {
  value: number;
  label: string;
  color?: string;
  tagColor?: string;
  backgroundColor?: string;
  add?: boolean;
}

export const workerTypes: LabelOption[] = [
  { value: 0, label: '普工', color: '#42A0F7' },
  { value: 1, label: '技工', color: '#4367F0' },
];

export const contractEffectiveStatuses: LabelOption[] = [
  { value: 1, label: '已签署', tagColor: '#3DBD7D' },
  { value: 2, label: '未签署' },
  { value: 3, label: '已作废', tagColor: '#f5222d' },
];

export const auditStatuses: LabelOption[] = [
  { value: 0, label: '无审批' },
  { value: 1, label: '审批中', color: 'processing', tagColor: brightBlueColor },
  { value: 2, label: '已拒绝', color: 'error', tagColor: '#f5222d' },
  { value: 3, label: '审批通过', color: 'success', tagColor: '#3DBD7D' },
];

export const managementTypes: LabelOption[] = [
  { value: 1, label: '直营', color: primaryColor, backgroundColor: '#D7ECFF' },
  { value: 2, label: '联营', color: warningColor },
  { value: 3, label: '合营', color: successColor },
];

export const paidForTypes: LabelOption[] = [
  { value: 1, label: '点工', color: '#FF793A' },
  { value: 2, label: '包工', color: '#F55353' },
];

export const approvalStates: LabelOption[] = [
  { value: 0, label: '审批中', color: primaryColor },
  { value: 1, label: '已通过', color: successColor },
  { value: 2, label: '已驳回', color: dangerColor },
  { value: 3, label: '已撤销', color: grayColor },
];

export const approvalBgStates = approvalStates.map((state) => ({
  ...state,
  color: '#fff',
  backgroundColor: state.color,
}));

export const approachStates: LabelOption[] = [
  { value: 3, label: '未进场', color: dangerColor },
  { value: 1, label: '已进场', color: primaryColor },
  { value: 2, label: '已离场', color: primaryColor },
];

export const inGroupStates: LabelOption[] = [
  { value: 3, label: '已移动', color: grayColor },
  { value: 1, label: '在组', color: primaryColor },
  { value: 2, label: '离组', color: dangerColor },
];

export const wageTypes: LabelOption[] = [
  { value: 1, label: '基本工资' },
  { value: 2, label: '绩效奖金' },
];

export const invoiceTypes: LabelOption[] = [
  { value: 1, label: '机械租赁发票' },
  { value: 2, label: '专业分包发票' },
  { value: 3, label: '劳务发票' },
  { value: 4, label: '材料发票' },
  { value: 5, label: '其他发票' },
  { value: 6, label: '工程发票' },
];

export const supplierTypes: LabelOption[] = [
  { value: 1, label: '租赁供应商', add: false },
  { value: 2, label: '专业分包供应商' },
  { value: 3, label: '劳务供应商', add: false },
  { value: 4, label: '材料供应商' },
  { value: 5, label: '其它供应商', add: false },
];

const labelTables = {
  workerTypes,
  contractEffectiveStatuses,
  auditStatuses,
  managementTypes,
  paidForTypes,
  approvalStates,
  approvalBgStates,
  approachStates,
  inGroupStates,
  wageTypes,
  invoiceTypes,
  supplierTypes,
};

export type LabelTable = keyof typeof labelTables;

/** The row of a table, given as rows or by name, whose code equals `value`. */
export function findLabel(table: readonly LabelOption[] | LabelTable | undefined, value: unknown) {
  const rows = typeof table === 'string' ? labelTables[table] : table;
  return rows?.find((row) => row?.value === value);
}
