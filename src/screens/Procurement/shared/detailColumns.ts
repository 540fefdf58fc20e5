import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import type { CompareItem } from '~/screens/Material/shared/compare';

const overBudget: CompareItem = { title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false };

const figure = (label: string, dataIndex: string, compareList: CompareItem[]): MaterialTableColumn => ({
  label,
  dataIndex,
  type: 'numberCompareText',
  width: 122,
  comConfig: { compareList },
});

const needs: MaterialTableColumn[] = [
  { label: '需要日期', dataIndex: 'needDate', type: 'selectDate', width: 100 },
  { label: '图样', dataIndex: 'images', type: 'imagePicker', width: 80 },
  { label: '需方备注', dataIndex: 'remarks', width: 120 },
];

export const planColumns = [figure('数量', 'consumption', [overBudget]), ...needs];

export const orderColumns: MaterialTableColumn[] = [
  figure('数量', 'consumption', [{ title: '比计划:', key: 'remainingPlanCount' }, overBudget]),
  figure('单价(元)', 'price', [
    { title: '比预算:', key: 'actualPrice' },
    { title: '比最低:', key: 'minPrice' },
  ]),
  { label: '小计', dataIndex: 'totalPrice', type: 'amount', width: 100 },
  ...needs,
];
