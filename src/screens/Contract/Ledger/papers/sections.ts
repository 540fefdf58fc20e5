import type { ContractMaterialLine, ContractTerms, DepositLine } from '~/services/Contract/contract';
import { contractCategories } from '~/services/Contract/contract';
import { CompareNum, decimal } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

export type InfoItem =
  | { type: 1 | 2; label: string; value?: string | null }
  | (ContractMaterialLine & { type: 3; isApprovalDetail: boolean })
  | { type: 4; label: string; value: string };

export interface InfoSection {
  title: string;
  icon: 'contract' | 'payment' | 'signatory' | 'deposit' | 'material';
  items: InfoItem[];
}

const short = (label: string, value?: string | null): InfoItem => ({ type: 1, label, value });
const long = (label: string, value?: string | null): InfoItem => ({ type: 2, label, value: value || '无' });
const when = (given: unknown, item: InfoItem) => (given ? [item] : []);

const contacts = (label: string, list: ContractTerms['partyAContactPersonList']) =>
  (list ?? []).flatMap(({ name, phone }) => [short(label, name), short(`${label}电话`, phone)]);

const deposit = ({ paymentNode, dateText, dateType, marginRatio, marginAmount }: DepositLine) => [
  ...when(paymentNode, short('支付节点', [paymentNode, '起', dateText, dateType].join(''))),
  ...when(marginRatio, short('保证金比例', `${marginRatio}%`)),
  ...when(marginAmount, short('保证金金额', `${formatNumber(marginAmount)}元`)),
];

/** All seven, also those without items. */
export function ContractInfoSections(contract: ContractTerms, isApprovalDetail = false): InfoSection[] {
  const materials = contract.budgetMaterialList ?? [];
  const files = (isApprovalDetail && contract.contractAccessoryList) || [];
  const pricing = short('计价方式', contract.costNature === 1 ? '固定单价' : '浮动单价');
  return [
    {
      title: '合同信息',
      icon: 'contract',
      items: [
        short('所属项目', contract.projectName),
        short('供应商名称', contract.partyBUnit),
        short('合同名称', contract.contractName),
        ...when(contract.category === contractCategories.CONTRACT_MATERIAL, pricing),
      ],
    },
    {
      title: '支付信息',
      icon: 'payment',
      items: [
        short('含税签约合同金额', contract.amountTaxIncluded ? `${formatNumber(contract.amountTaxIncluded)}元` : '--'),
        long('支付说明', contract.projectMoney),
        long('违约条款', contract.defaultClause),
      ],
    },
    {
      title: '签署方信息',
      icon: 'signatory',
      items: [
        ...contacts('我方联系人', contract.partyAContactPersonList),
        ...contacts('供应商联系人', contract.partyBContactPersonList),
      ],
    },
    { title: '质量保证金信息', icon: 'deposit', items: (contract.qualityGuaranteeList ?? []).flatMap(deposit) },
    {
      title: '保证金信息',
      icon: 'deposit',
      items: (contract.performanceBondList ?? []).flatMap((line) => [
        ...when(line.marginType, short('保证金类型', line.marginType)),
        ...deposit(line),
      ]),
    },
    {
      title: '附件信息',
      icon: 'deposit',
      items: files.map(({ name, url }, index) => ({ type: 4, label: `${index + 1}. ${name ?? ''}`, value: url })),
    },
    {
      title: `材料清单(${materials.length})`,
      icon: 'material',
      items: materials.map((line) => ({ ...line, type: 3, isApprovalDetail })),
    },
  ];
}

const excess = (figure: unknown, limit: unknown) =>
  (Number(figure) && Number(limit) && Math.max(CompareNum(figure, limit) ?? 0, 0)) || 0;
const percentOf = (part: number, whole: unknown) =>
  Number(whole) ? formatNumber(decimal(part).times(100).div(decimal(whole)).toFixed(), '0.00') : '--';

/** By how much a line lies above the bid price, and above what may still be bought. */
export function warningsOf(line: ContractMaterialLine) {
  const price = excess(line.unitPriceTax, line.actualPrice);
  const quantity = excess(line.quantity, line.surplusAvailableQuantity);
  return {
    overPrice: price ? `超价 ${formatNumber(price)} (${percentOf(price, line.actualPrice)}%)` : undefined,
    overQuantity: quantity ? `超量 ${quantity} (${percentOf(quantity, line.consumption)}%)` : undefined,
  };
}
