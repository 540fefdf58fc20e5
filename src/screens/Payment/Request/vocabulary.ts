import type { PayRequest } from '~/services/Payment/payRequest';
import { brightBlueColor } from '~/theme/colors';

export const PayType = {
  SUPPLIER: 1,
  LABOR: 2,
  SUBCONTRACT: 3,
  ADVANCE: 4,
  OTHER: 5,
  TAX_REFUND: 6,
  PURCHASE: 7,
} as const;

interface PayTypeLook {
  typeText: string;
  /** The kinds of supplier that can be paid; any, where none are named. */
  supplierTypes?: readonly number[];
  bgColor: string;
  color: string;
}

export const TypeConfig: Readonly<Record<string, PayTypeLook | undefined>> = {
  [PayType.SUPPLIER]: {
    typeText: '供应商结算款',
    supplierTypes: [1, 4, 6],
    bgColor: '#DCEEFF',
    color: brightBlueColor,
  },
  [PayType.LABOR]: { typeText: '劳务结算款', bgColor: '#FFEAE9', color: '#FF3B2F' },
  [PayType.SUBCONTRACT]: { typeText: '专业分包结算款', supplierTypes: [2], bgColor: '#F8EAFF', color: '#8F0DD6' },
  [PayType.ADVANCE]: { typeText: '预付款', bgColor: '#E8FFEC', color: '#04CD1E' },
  [PayType.OTHER]: { typeText: '其他', bgColor: '#F3F3F3', color: '#323233' },
  [PayType.TAX_REFUND]: { typeText: '发票退税款', bgColor: '#FFF1E3', color: '#FF7D01' },
  [PayType.PURCHASE]: { typeText: '采购单付款', bgColor: '#E1FCFF', color: '#0787B1' },
};

export const auditStates = [
  { value: 0, label: '待发起', color: '#FF7D00' },
  { value: 1, label: '审批中', color: brightBlueColor },
  { value: 2, label: '已拒绝', color: '#FF3B30' },
  { value: 3, label: '已通过', color: '#00CD1D' },
  { value: 4, label: '支付中', color: brightBlueColor },
  { value: 5, label: '已支付', color: '#00CD1D' },
];

export const REJECTED = 2;

/** Whether it may be changed, submitted and deleted. */
export const isChangeable = ({ isCanEditDelete, auditStatus }: PayRequest) =>
  isCanEditDelete === 1 && (auditStatus === 0 || auditStatus === REJECTED);

export const isAdvances = [
  { label: '是', value: 1 },
  { label: '否', value: 0 },
];

export const CostTypes = [
  { label: '单分类', value: 1 },
  { label: '多分类', value: 2 },
];

/** What the form and the read-only view call their rows. */
export const labels = {
  name: '单据名称',
  applyDate: '申请日期',
  typeText: '款项类型',
  applyUserInfo: '申请人',
  supplierInfo: '收款单位',
  teamInfo: '班组',
  subpackageInfo: '分包工程',
  contractId: '合同',
  relateSettlement: '关联结算单',
  relateInvoice: '关联发票',
  relatePurchase: '关联采购单',
  applyAmount: '申请支付金额(元)',
  isAdvanceDeduction: '使用预付款抵扣',
  advanceDeductionAmount: '抵扣金额(元)',
  actualAmount: '实际支付金额(元)',
  expectedPaymentMethod: '期望付款方式',
  costCategory: '成本分类',
  costCategoryInfo: '分类明细',
  accessories: '附件',
};

export type RowKey = keyof typeof labels;
