import { dangerColor } from '~/theme/colors';
import type { CategorySpec, StatusSpec } from './project/OverviewTabs';

export interface MaterialStatus extends StatusSpec {
  type: number;
}

/** What the service is asked for a category; its first status, if it has any, comes with it. */
export interface MaterialCategory extends CategorySpec {
  type?: number;
  source?: number;
  status?: readonly MaterialStatus[];
}

const lines = (count: string, amount: string, color?: string) => [
  { title: '种类', valueKey: count, color },
  { title: '金额', valueKey: amount, color, isFormat: true },
];

/** The materials of a project by how they keep to its budget. */
export const TABS: readonly MaterialCategory[] = [
  { label: '全部材料', type: 0, list: lines('procurementCount', 'purchasePrice') },
  {
    label: '正常材料',
    type: 1,
    source: 1,
    list: lines('budgetNormalCount', 'budgetNormalPurchasePrice'),
    popoverText: '预算（合同）内采购的材料，材料种类与价格与预算想匹配',
  },
  {
    label: '预算内异常',
    type: 4,
    source: 1,
    list: lines('exceedsUnitPriceAndCount', 'budgetUnNormalPurchasePrice', dangerColor),
    popoverText: '预算(合同)内采购的材料，材料种类与预算相匹配，在价格上存在异常的材料',
    status: [
      { title: '全部', valueKey: 'exceedsUnitPriceAndCountV2', type: 4 },
      { title: '超价', valueKey: 'exceedsBudgetUnitPrice', type: 3 },
      { title: '超量', valueKey: 'exceedsBudgetCount', type: 2 },
      { title: '超量超价', valueKey: 'exceedsUnitPriceAndCount', type: 5 },
    ],
  },
  {
    label: '预算外异常',
    source: 2,
    list: lines('procurementNoBudgetCount', 'purchasePriceNotBudget', dangerColor),
    popoverText: '预算（合同）外采购的材料',
  },
];

/** The parameters of a list of materials. */
export const materialQuery = ({ type, source }: MaterialCategory, status?: MaterialStatus) => ({
  type: status?.type ?? type,
  source,
});
