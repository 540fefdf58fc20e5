import { faultOf } from '~/components/form/faults';
import type { FormValues } from '~/components/form/types';
import { type MaterialTableColumn, toEditorField } from '~/screens/Material/shared/columns';
import { namedRows, pickMembers, withAmount } from '~/screens/Material/shared/rows';
import { deliveryLabels } from '~/screens/Procurement/CallMaterial/shared/delivery';
import type { MaterialRow } from '~/services/Material/material';
import { type CashPurchaseOrder, COMPANY_ACCOUNT } from '~/services/Procurement/cashPurchase';
import { isMissing, isPositive } from '~/utils/amounts';

export const SettlementType = [
  { value: '0', label: '个人现金支付' },
  { value: COMPANY_ACCOUNT, label: '公司账户支付' },
];

const input = (dataKey: string, label: string, comConfig?: FormValues) =>
  toEditorField({ dataKey, label, required: true, comConfig: { placeholder: '请输入', ...comConfig } });

export const accountFields = [
  input('cashSupplierName', '供方名称'),
  input('cashBankAccount', '银行账号', { keyboardType: 'numeric', isNumDot: false }),
  input('cashBank', '开户银行'),
];

const accountKeys = ['cashSupplierName', 'cashBankAccount', 'cashBank', 'cashVoucher'];

const figure = (label: string, dataIndex: string, comConfig: FormValues): MaterialTableColumn => ({
  label,
  dataIndex,
  type: 'numberInput',
  required: true,
  width: 110,
  comConfig: { placeholder: '请输入', keyboardType: 'numeric', ...comConfig },
});

export const materialColumns: MaterialTableColumn[] = [
  figure('数量', 'calledCount', {
    compareShowHint: true,
    compareList: [{ title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false }],
  }),
  figure('单价(元)', 'price', { isPrice: true, compareList: [{ title: '比预算:', key: 'actualPrice' }] }),
  {
    label: '进场日期',
    dataIndex: 'approachDate',
    type: 'selectDate',
    width: 100,
    comConfig: { placeholder: '请选择' },
  },
  { label: '品牌', dataIndex: 'brand', type: 'singleInput', comConfig: { placeholder: '请输入' } },
  { label: '图样', dataIndex: 'images', type: 'imagePicker' },
];

/** An order, or the defaults of a new one, in the groups that the form edits. */
export function toFormValues(order: CashPurchaseOrder, user: { orgName?: string; userId?: string }): FormValues {
  const { supplierId, supplierName, supplierContact, supplierPhone } = order;
  return {
    callOrderName: order.callOrderName,
    remark: order.remark,
    itemsList: order.itemsList?.map((row) =>
      withAmount(row, { countKey: 'calledCount', priceKey: 'price', amountKey: 'subtotal' }),
    ),
    supplierInfo: supplierId ? { supplierId, supplierName } : undefined,
    contactInfo: { supplierContact, supplierPhone },
    supplierAccount: pickMembers(order as MaterialRow, (key) => accountKeys.includes(key)),
    purchaseInfo: pickMembers(order as MaterialRow, (key) => key in deliveryLabels),
    callUserInfo: [{ orgName: order.callUserName || user.orgName, userId: order.callUserId || user.userId }],
  };
}

/** The first thing that keeps the order from being saved. */
export function faultOfPurchase(values: FormValues, settlement: string | undefined) {
  const { supplierAccount: account, contactInfo: contact } = values;
  const hasAccount = settlement === COMPANY_ACCOUNT;
  const rows = namedRows(values.itemsList);
  return faultOf([
    [!settlement, 'settlementMethod', '请选择结算方式'],
    [!values.callOrderName, 'callOrderName', '请先完善单据名称'],
    [!values.supplierInfo?.supplierId, 'supplierInfo', '请先完善供应商信息'],
    [hasAccount && !account?.cashBankAccount, 'supplierAccount', '请输入供应商银行账号'],
    [hasAccount && !account?.cashSupplierName, 'supplierAccount', '请输入供方名称'],
    [hasAccount && !account?.cashBank, 'supplierAccount', '请输入供应商开户行'],
    [hasAccount && !account?.cashVoucher?.length, 'supplierAccount', '请选择凭证'],
    [!contact?.supplierContact, 'contactInfo', '请输入联系人'],
    [!contact?.supplierPhone, 'contactInfo', '请输入电话'],
    [!rows.length, 'itemsList', '请选择材料'],
    [
      rows.some(({ calledCount, price }) => !isPositive(calledCount) || isMissing(price)),
      'itemsList',
      '请填写完整数量和单价',
    ],
    [!values.callUserInfo?.[0]?.userId, 'callUserInfo', '请选择采购人'],
  ]);
}

/** The groups laid flat over what the form began with. Only an order paid by the company names an account. */
export function toOrder(start: CashPurchaseOrder, values: FormValues, settlementMethod: string): CashPurchaseOrder {
  const { supplierInfo, contactInfo, supplierAccount, purchaseInfo, ...others } = values;
  const [buyer] = values.callUserInfo;
  const noAccount = Object.fromEntries(accountKeys.map((key) => [key, undefined]));
  return {
    // Below all else: a supplier has a remark and a status of its own.
    ...supplierInfo,
    ...start,
    ...others,
    supplierId: supplierInfo?.supplierId,
    supplierName: supplierInfo?.supplierName,
    ...contactInfo,
    ...(settlementMethod === COMPANY_ACCOUNT ? supplierAccount : noAccount),
    ...purchaseInfo,
    callUserName: buyer.orgName || buyer.userName,
    callUserId: buyer.userId,
    itemsList: namedRows(values.itemsList),
    settlementMethod,
  };
}
