export const BANK_TRANSFER = 1;
export const MONTHLY = 0;
export const ON_BEHALF = 3;
export const SPLIT_COST = 2;
/** The id of the choice "无" among the contracts. */
export const WITHOUT_CONTRACT = '0';

export const PaymentMethods = [
  { value: BANK_TRANSFER, label: '银行转账' },
  { value: 2, label: '现金支付' },
  { value: 3, label: '支票支付' },
  { value: 4, label: '汇票支付' },
  { value: 0, label: '其他支付' },
];

export const PaymentTypes = [
  { value: 1, label: '机械租赁' },
  { value: 2, label: '分包' },
  { value: 3, label: '劳务' },
  { value: 4, label: '材料' },
  { value: 5, label: '其他' },
];

export const InvoiceTypes = [
  { value: 1, label: '增值税专票' },
  { value: 2, label: '增值税普票' },
  { value: 0, label: '无' },
];

export const AdvanceTypes = [
  { value: MONTHLY, label: '月结' },
  { value: 1, label: '预付款' },
  { value: ON_BEHALF, label: '代付款' },
  { value: 2, label: '其他' },
];

export const isImprestList = [
  { id: 1, title: '是' },
  { id: 0, title: '否' },
];

export const CostTypes = [
  { id: 1, title: '单分类' },
  { id: SPLIT_COST, title: '多分类' },
];

export const outBankTypes = [
  { value: 1, label: '一般户' },
  { value: 2, label: '基本户' },
  { value: 3, label: '专户' },
];
