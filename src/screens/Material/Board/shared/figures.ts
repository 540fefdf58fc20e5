import type { StackedBar } from '~/screens/DataCenter/shared/stackedBars';
import type { MaterialBoardData } from '~/services/Material/materialBoard';
import { primaryColor } from '~/theme/colors';
import { decimal, exceeds } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

const inWan = (yuan: unknown) => decimal(yuan).div(10_000).toNumber();

/** The summaries above the three lists. ⽬, ⾦ and ⾄ are the radicals U+2F6C, U+2FA6 and U+2F84. */
export function getPointTexts(data: MaterialBoardData) {
  const n = (key: keyof MaterialBoardData) => data[key] ?? 0;
  const wan = (key: keyof MaterialBoardData) => formatNumber(inWan(data[key]));
  const over = exceeds(data.overBudgetPrice, 0) ? `，超预算${wan('overBudgetPrice')}万元` : '';
  return {
    budget:
      `此项⽬共有预算材料${n('budgetCount')}种，合计⾦额${wan('budgetPrice')}万元。` +
      `其中已采购${n('budgetProcurementCount')}种，合计预算⾦额为 ${wan('purchaseCostBudget')}万元；` +
      `未采购${n('budgetNoProcurementCount')}种，合计预算⾦额为${wan('notPurchaseCostBudget')}万元。`,
    purchase:
      `此项⽬已采购材料${n('procurementCount')}种，支出${wan('purchasePrice')}万元。` +
      `其中已采购预算内材料${n('budgetProcurementCount')}种，⾦额为${wan('purchasePriceBudget')}万元${over}；` +
      `已采购预算外材料${n('procurementNoBudgetCount')}种，⾦额为${wan('purchasePriceNotBudget')}万元。`,
    outer:
      `此项⽬总计采购预算外材料${n('procurementNoBudgetCount')}种，其中${n('hasCorrelate')}种已关联⾄预算材料，` +
      `还剩${n('stayCorrelate')}种需要确定是否可以关联⾄预算材料。`,
  };
}

type Figure = StackedBar['count'];

const budgetBar = (title: string, count: Figure, bought: Figure, open: Figure): StackedBar => ({
  title,
  count,
  children: [
    { label: '已采购', value: bought, color: primaryColor },
    { label: '未采购', value: open, color: '#99BBDB' },
  ],
});

const boughtBar = (
  title: string,
  count: Figure,
  inside: Figure,
  outside: Figure,
  outsideLabel: string,
): StackedBar => ({
  title,
  count,
  children: [
    { label: '预算内', value: inside, color: '#38DBA0' },
    { label: outsideLabel, value: outside, color: '#27B17F' },
  ],
});

export const getCountBars = (data: MaterialBoardData) => [
  budgetBar('预算材料总数', data.budgetCount ?? 0, data.budgetProcurementCount, data.budgetNoProcurementCount),
  boughtBar(
    '实采材料总数',
    data.procurementCount,
    data.budgetProcurementCount,
    data.procurementNoBudgetCount,
    '预算外',
  ),
];

export const getCostBars = (data: MaterialBoardData) => [
  budgetBar(
    '预算成本/万元',
    inWan(data.budgetPrice),
    inWan(data.purchaseCostBudget),
    inWan(data.notPurchaseCostBudget),
  ),
  boughtBar(
    '实际支出/万元',
    inWan(data.purchasePrice),
    inWan(data.purchasePriceBudget),
    inWan(data.purchasePriceNotBudget),
    '预算外待关联',
  ),
];

export interface Risk {
  text: string;
  /** Leads to the materials that wait for a decision. */
  hasLink?: boolean;
}

const holding = (...risks: (Risk | false)[]) => risks.filter((risk) => risk !== false);

export const getCountRisks = ({ procurementCount, budgetCount, stayCorrelate }: MaterialBoardData) =>
  holding(
    exceeds(procurementCount, budgetCount) && { text: '已采购材料总数大于预算材料,请关注预算外材料的采购合理性' },
    exceeds(stayCorrelate, 0) && { text: `仍有${stayCorrelate}种材料未确认,是否可以关联至预算材料,`, hasLink: true },
  );

export const getCostRisks = (data: MaterialBoardData) =>
  holding(
    exceeds(data.purchasePriceBudget, data.purchaseCostBudget) && {
      text: '预算内已采购材料实际支出大于预算成本，材料存在超价或超量',
    },
    exceeds(data.purchasePriceNotBudget, data.notPurchaseCostBudget) && {
      text: '预算外已采购材料支出大于预算未采购材料成本，可能导致成本超支',
    },
  );
