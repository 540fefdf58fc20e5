import type { StyleProp, ViewStyle } from 'react-native';
import type { FormValues } from '~/components/form/types';
import { FormatNumber } from '~/components/text/FormatNumber';
import { MaterialBusinessType } from '~/services/Material/material';
import type { MaterialTableColumn } from './columns';
import type { CompareItem } from './compare';
import type { EditableRowOptions } from './rowModel/EditableRowList';
import { checkEmpty } from './rows';

/** The budget libraries, as the service names them. */
export const BUDGET_TYPE_MATERIAL = '20';
export const BUDGET_TYPE_LEASE = '12';

export interface MaterialTableSettings {
  /** Over the names of the materials. */
  materialTitle: string;
  /** What the table calls its items. */
  materialNameKey: string;
  /** The members with unit price, quantity and their product. */
  priceKey: string;
  amountKey: string;
  totalKey: string;
  totalTitle: string;
  hasTotal?: boolean;
  budgetType: string;
  remainType: string;
  /** The names stay in sight while the other columns scroll. */
  fixed: boolean;
  /** A tap anywhere on a row opens it. */
  hasAdd: boolean;
  /** Materials can be picked. */
  hasSelect: boolean;
  hasUnplannedTag?: boolean;
  options?: EditableRowOptions;
  columns?: readonly MaterialTableColumn[];
  /** Of the table itself. */
  tableConfig?: FormValues;
  tableStyle?: StyleProp<ViewStyle>;
}

const overBudget: CompareItem = { title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false };
const toPlan: CompareItem = { title: '比计划:', key: 'remainingPlanCount' };
const toBudget: CompareItem = { title: '比预算:', key: 'actualPrice' };
const toLowest: CompareItem = { title: '比最低:', key: 'minPrice' };

const figure = (label: string, dataIndex: string, comConfig?: FormValues): MaterialTableColumn => ({
  label,
  dataIndex,
  type: 'numberInput',
  required: true,
  width: 122,
  comConfig: { placeholder: '请输入', keyboardType: 'numeric', ...comConfig },
});
const generated = (label: string, dataIndex: string, width: number, placeholder: string): MaterialTableColumn => ({
  label,
  dataIndex,
  width,
  comConfig: { placeholder, editable: false },
});
const needDate: MaterialTableColumn = {
  label: '需要日期',
  dataIndex: 'needDate',
  type: 'selectDate',
  width: 90,
  comConfig: { placeholder: '请选择' },
};
const images: MaterialTableColumn = {
  label: '图样',
  dataIndex: 'images',
  type: 'imagePicker',
  width: 80,
  comConfig: { imageSize: 75 },
  tableConfig: { imageSize: 32 },
};
const remarks = (dataIndex: string): MaterialTableColumn => ({
  label: '需方备注',
  dataIndex,
  type: 'textarea',
  width: 120,
  comConfig: { placeholder: '请输入', hasBorder: true, maxNum: 200 },
});

const defaults: MaterialTableSettings = {
  materialTitle: '材料/规格',
  materialNameKey: '材料',
  priceKey: 'price',
  amountKey: 'amount',
  totalKey: 'subtotal',
  totalTitle: '总价(元)',
  budgetType: BUDGET_TYPE_MATERIAL,
  remainType: '',
  fixed: true,
  hasAdd: true,
  hasSelect: true,
};

/** How the material table of each business looks and computes, where it differs from the others. */
export const MaterialTableConfig: Readonly<
  Record<string, Partial<MaterialTableSettings>> & { default: MaterialTableSettings }
> = {
  default: defaults,
  [MaterialBusinessType.PURCHASE_PLAN_BUSINESS]: {
    hasTotal: false,
    options: { defaultLen: 1 },
    columns: [
      figure('数量', 'consumption', { hasLow: false, compareList: [overBudget] }),
      needDate,
      images,
      remarks('remarks'),
    ],
  },
  [MaterialBusinessType.INQUIRY_BUSINESS]: {
    hasTotal: true,
    totalTitle: '材料总价(元)',
    options: { defaultLen: 1 },
    columns: [
      figure('数量', 'consumption', { hasLow: false }),
      needDate,
      images,
      remarks('needRemarks'),
      generated('报价(元)', 'price', 122, '供应商填写'),
      generated('小计(元)', 'totalPrice', 90, '系统生成'),
    ],
  },
  [MaterialBusinessType.PURCHASE_BUSINESS]: {
    hasTotal: true,
    totalTitle: '材料总价(元)',
    priceKey: 'price',
    amountKey: 'consumption',
    totalKey: 'totalPrice',
    options: { defaultLen: 1 },
    columns: [
      figure('数量', 'consumption', { hasLow: false, compareList: [toPlan, overBudget] }),
      figure('单价(元)', 'price', { compareList: [toBudget, toLowest] }),
      {
        label: '小计',
        dataIndex: 'totalPrice',
        type: 'singleInput',
        width: 90,
        hideInForm: true,
        comConfig: { editable: false },
        render: (total, row) => (checkEmpty(row) ? null : <FormatNumber value={total} style={{ fontSize: 14 }} />),
      },
      needDate,
      images,
      remarks('remarks'),
    ],
  },
};

/** The settings of a business over those that hold for all. */
export const getTableSettings = (businessType = 'default'): MaterialTableSettings => ({
  ...defaults,
  ...(Object.hasOwn(MaterialTableConfig, businessType) ? MaterialTableConfig[businessType] : undefined),
});
