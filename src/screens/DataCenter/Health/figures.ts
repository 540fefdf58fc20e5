import CircleGaugeIcon from 'lucide-react-native/icons/circle-gauge';
import WalletIcon from 'lucide-react-native/icons/wallet';
import type { ProjectSummary } from '~/services/DataCenter/projectHealth';
import { primaryColor } from '~/theme/colors';
import { decimal } from '~/utils/amounts';
import type { ComparedBar } from './ComparisonBars';

const [light, green, darkGreen] = ['#99BBDB', '#38DBA0', '#27B17F'];

export const incomeLegend = [
  { name: '工程款收入', color: primaryColor },
  { name: '其他收入', color: light },
];
export const costLegend = [
  { name: '工程款费用', color: green },
  { name: '其他费用', color: darkGreen },
];

const percent = (fraction: unknown) => decimal(fraction).times(100).toNumber();

/** What comes in, against the contract. */
export const getIncomeBars = ({ income }: ProjectSummary): ComparedBar[] => [
  { title: '合同价', children: [{ value: income?.contractCost, color: primaryColor }] },
  {
    title: '审定产值',
    ratio: { icon: CircleGaugeIcon, title: '产值完成比例：', num: percent(income?.outputCompletePercent) },
    children: [{ value: income?.outputAmount, color: primaryColor }],
  },
  {
    title: '已收入金额',
    ratio: { icon: CircleGaugeIcon, title: '已收入比例：', num: percent(income?.incomePercent) },
    children: [
      { value: income?.engineeringIncome, color: primaryColor },
      { value: income?.otherIncome, color: light },
    ],
  },
];

/** What goes out, against the budget. */
export const getCostBars = ({ cost }: ProjectSummary): ComparedBar[] => [
  { title: '预算价', children: [{ value: cost?.budgetAmount, color: green }] },
  {
    title: '已结算金额',
    ratio: { icon: WalletIcon, title: '已计算比例：', num: percent(cost?.settlementRatio) },
    children: [{ value: cost?.settlementAmount, color: green }],
  },
  {
    title: '已支付费用',
    ratio: { icon: WalletIcon, title: '已支付比例：', num: percent(cost?.paymentRatio) },
    children: [
      { value: cost?.engineeringPayment, color: green },
      { value: cost?.otherPayment, color: darkGreen },
    ],
  },
];

const costKinds: Record<string, { name: string; color: string }> = {
  劳务: { name: '劳务', color: '#0289DC' },
  机械租赁: { name: '机械', color: '#1B3AAE' },
  材料: { name: '材料', color: '#AF5CFF' },
  专业分包: { name: '分包', color: '#FFA87D' },
};

/** How the paid costs divide. */
export const getDistribution = ({ distribute }: ProjectSummary) =>
  (distribute?.data ?? []).map(({ name, value }) => ({
    ...(costKinds[name ?? ''] ?? { name: '其他', color: green }),
    value: decimal(value).toNumber(),
  }));
