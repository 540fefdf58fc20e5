import type { ContractDetailRecord, ContractMaterialLine } from '~/services/Contract/contract';
import { decimal, sumOf } from '~/utils/amounts';
import { ContractRequest } from '~/utils/permissions';
import { collection } from '../collection';
import { daysAgo, timeAgo } from './dates';
import { file } from './files';
import { materialContracts, materials } from './materials';
import { projects } from './projects';
import { accountOf, suppliers } from './suppliers';

export interface SampleContract extends ContractDetailRecord {
  id: string;
  projectId: string;
  contractName: string;
  category: number;
  partyBId: string;
  partyBUnit: string;
  amountTaxIncluded: number;
  /** What payments, invoices and reconciliations add to; `contractOf` works out the rest. */
  reconciliationSettlementAmount: number;
  payableAmount: number;
  contractPaidAmount: number;
  contractInvoiceAmount: number;
  /** Its approval still runs, or has failed: no list shows it. */
  isUnapproved?: boolean;
  hasOpenDeliveries?: boolean;
  /** The contract whose earlier version this is. */
  versionOf?: string;
}

export const categoryTexts: Record<number, string> = {
  1: '租赁合同',
  2: '分包合同',
  3: '劳务合同',
  4: '材料合同',
  5: '其他合同',
  6: '甲方合同',
};

export const statusTexts: Record<number, string> = {
  1: '履约中',
  2: '已替换',
  3: '已送审',
  4: '已结算',
  5: '已终止',
  6: '已作废',
};

export const numberPrefixes: Record<number, string> = { 1: 'ZL', 2: 'FB', 3: 'LW', 4: 'CL', 5: 'QT', 6: 'JF' };

/** To which each category is booked. */
export const costSubjectIds: Record<number, string> = {
  1: 'cs-1-3-1',
  2: 'cs-1-1-3',
  3: 'cs-1-1-1',
  4: 'cs-1-2-1',
  5: 'cs-2-2-1',
  6: 'cs-3',
};

export const contractRights = [
  ContractRequest,
  ...['Sign', 'Apply', 'Settle', 'Update', 'Rent', 'Labor', 'Subcontract', 'Else'].map((right) => `Contract${right}`),
];

const parties: Record<string, string> = {
  ...Object.fromEntries(suppliers.map((one) => [one.supplierId, one.supplierName])),
  s22: '华东建材（杭州）有限公司',
  s23: '浙江诚达建筑劳务有限公司',
  s24: '杭州蓝盾防水工程有限公司',
  client1: '杭州滨江置业发展有限公司',
};

type Figures = [amount: number, reconciled?: number, paid?: number, invoiced?: number];

function contract(
  number: number,
  contractName: string,
  category: number,
  partyBId: string,
  [amount, reconciled = 0, paid = 0, invoiced = 0]: Figures,
  more?: Partial<SampleContract>,
): SampleContract {
  const signedAgo = 200 - number * 9;
  const supplier = suppliers.find(({ supplierId }) => supplierId === partyBId);
  const taxRate = category === 4 ? 13 : 9;
  const net = decimal(amount)
    .div(1 + taxRate / 100)
    .round(2);
  return {
    id: `ct${number}`,
    projectId: 'p1',
    contractName,
    contractNumber: `${numberPrefixes[category]}-${daysAgo(signedAgo).slice(0, 4)}-${String(number).padStart(3, '0')}`,
    category,
    nature: 1,
    partyBId,
    partyBUnit: parties[partyBId],
    socialCreditCode: `91330110MA2H${String(number).padStart(5, '0')}X`,
    ...accountOf(partyBId),
    status: 1,
    effectiveStatus: 1,
    signDate: daysAgo(signedAgo),
    amountTaxIncluded: amount,
    taxRate,
    amountTaxFree: net.toNumber(),
    taxAmount: decimal(amount).minus(net).toNumber(),
    earlyWarningRatio: 80,
    reconciliationSettlementAmount: reconciled,
    payableAmount: decimal(reconciled).times(0.8).round(2).toNumber(),
    contractPaidAmount: paid,
    contractInvoiceAmount: invoiced,
    costNature: 1,
    costCategory: 1,
    costCategoryInfo: [{ subjectId: costSubjectIds[category] }],
    projectMoney: '每月25日对账，次月15日前支付上月对账金额的80%，余款于主体封顶后三个月内付清。',
    partyAContactPersonList: [{ name: '林晓燕', phone: '13800010002' }],
    partyBContactPersonList: [{ name: supplier?.contacts ?? '陆建平', phone: supplier?.phone ?? '13905710023' }],
    contractAccessoryList: [file('合同正文（双方盖章扫描件）.pdf'), file('营业执照.jpg')],
    budgetContractsLogsList: [
      { creator: '蒋文博', typeText: '签署合同', statusChange: '待签署 → 履约中', gmtCreate: timeAgo(signedAgo) },
    ],
    ...more,
  };
}

const materialLine = (line: ContractMaterialLine, quantity = line.contractCount): ContractMaterialLine => ({
  ...line,
  origin: 1,
  quantity,
  totalPriceTax: decimal(quantity).times(decimal(line.unitPriceTax)).toNumber(),
  consumption: line.budgetCount,
  surplusAvailableQuantity: Math.max(Number(line.surplusCount), 0),
  receivedCount: line.procurementCount,
});

/** One of the contracts that materials are called and received under. */
function ofMaterials(number: number, [reconciled, paid, invoiced]: number[], more?: Partial<SampleContract>) {
  const { contractName, supplierId, items } = materialContracts[number - 1];
  const lines = items.map((line) => materialLine(line));
  const figures: Figures = [sumOf(lines, 'totalPriceTax'), reconciled, paid, invoiced];
  return contract(number, contractName, 4, supplierId, figures, {
    materialType: 1,
    budgetMaterialList: lines,
    ...more,
  });
}

const work = (content: string, unit: string, workload: number, unitPriceTax: number) => ({
  id: content,
  content,
  unit,
  workload,
  unitPriceTax,
  totalPriceTax: workload * unitPriceTax,
});

const deposit = { marginType: '履约保证金', paymentNode: '收货日期', dateText: '3', dateType: '月', marginRatio: 5 };
const waiting = { effectiveStatus: 2, signDate: null, budgetContractsLogsList: [] };

const steel = ofMaterials(1, [326370, 150000, 200000], {
  performanceBondList: [{ ...deposit, marginAmount: 18975 }],
  defaultClause:
    '乙方逾期供货的，每逾期一日按该批货款的千分之三支付违约金；逾期超过十日的，甲方有权解除合同。所供材料经复检不合格的，乙方应在二十四小时内退换，并承担由此产生的检测、返工和停工损失。甲方逾期付款的，按同期贷款市场报价利率支付利息。',
});

export const contracts = collection<SampleContract>(
  [
    {
      ...steel,
      budgetContractsLogsList: [
        {
          creator: '陈国强',
          typeText: '修改合同',
          statusChange: '履约中 → 履约中',
          gmtCreate: timeAgo(120, '14:05:00'),
          hisContractId: 'ct13',
        },
        ...(steel.budgetContractsLogsList ?? []),
      ],
    },
    ofMaterials(2, [592120, 265314.5, 265314.5], { costCategoryInfo: [{ subjectId: 'cs-1-2-2' }] }),
    ofMaterials(3, [32757.5, 10000, 20000], { hasOpenDeliveries: true }),
    contract(4, '塔吊租赁合同', 1, 's6', [468000, 160000, 88000, 132000], {
      budgetLeaseList: [
        {
          id: 'ct4-1',
          supplierMaterial: 'machine-crane',
          materialName: '塔式起重机',
          specification: 'QTZ80',
          unit: '台',
          origin: 1,
          source: 1,
          quantity: 2,
          unitPriceTax: 22000,
          periodBilling: 10,
          periodType: 4,
          totalPriceTax: 440000,
          additionalCostsList: [
            { date: daysAgo(150), type: 1, amount: 30000, remark: '进出场及安拆费' },
            { date: daysAgo(21), type: -1, amount: 2000, remark: '春节停工减免' },
          ],
        },
      ],
    }),
    contract(5, '主体结构劳务分包合同', 3, 's23', [2860000, 1240000, 900000, 900000], {
      budgetWorkContentList: [work('钢筋制作绑扎', '吨', 1400, 900), work('模板支拆', '㎡', 32000, 50)],
    }),
    contract(6, '地下室防水工程分包合同', 2, 's24', [578000, 578000, 400000, 462400], {
      status: 3,
      isLitigation: 1,
      submitAmount: 590000,
      budgetWorkContentList: [work('地下室外墙卷材防水', '㎡', 8500, 68)],
    }),
    contract(7, '活动板房采购安装合同', 5, 's22', [96000, 96000, 96000, 96000], { status: 4, payableAmount: 96000 }),
    contract(8, '滨江花园三期施工总承包合同', 6, 'client1', [186500000, 0, 0, 52000000], {
      completeOutputAmount: 61200000,
      accumulatedIncome: 48960000,
      provisionalFunds: 3000000,
      advancePayment: 18650000,
      advancePaymentRatio: 10,
      paymentMethod: '按月支付审定产值的80%，竣工结算后付至97%。',
    }),
    contract(9, 'PVC 排水管采购合同', 4, 's4', [6678], {
      ...waiting,
      materialType: 1,
      budgetMaterialList: [materialLine({ ...materials[7], id: 'ct9-8', unitPriceTax: 15.9 }, 420)],
    }),
    contract(10, '室外景观工程施工合同', 6, 'client1', [12800000.5], waiting),
    contract(11, '二次结构劳务合同', 3, 's23', [540000], {
      ...waiting,
      budgetWorkContentList: [work('砌筑', 'm³', 1800, 300)],
    }),
    contract(12, '螺纹钢采购补充协议', 4, 's1', [37950], {
      nature: 2,
      mainContractId: 'ct1',
      mainContractName: steel.contractName,
      materialType: 1,
      budgetMaterialList: [materialLine(materialContracts[0].items[0], 10)],
      qualityGuaranteeList: [{ ...deposit, paymentNode: '竣工日期', dateText: '1', dateType: '年', marginRatio: 3 }],
    }),
    contract(13, steel.contractName, 4, 's1', [360000], {
      status: 2,
      versionOf: 'ct1',
      contractNumber: steel.contractNumber,
      signDate: steel.signDate,
      budgetContractsLogsList: steel.budgetContractsLogsList,
      materialType: 1,
      budgetMaterialList: [materialLine({ ...materialContracts[0].items[0], unitPriceTax: 3600 }, 100)],
    }),
    contract(14, '挖掘机租赁合同', 1, 's5', [120000, 46800, 20000, 12000]),
    contract(15, '五金劳保用品框架合同', 4, 's22', [50000], {
      status: 6,
      materialType: 2,
      budgetMaterialList: [{ id: 'cg3', materialName: '零星材料', quantity: 1, totalPriceTax: 50000 }],
    }),
    contract(16, '教学楼钢材采购合同', 4, 's1', [820000, 210000, 100000, 210000], { projectId: 'p2' }),
  ],
  { name: '合同', prefix: 'ct' },
);

/** Those that payments, plans and invoices can refer to. */
export const signedContracts = (projectId?: string, partyBId?: string) =>
  contracts.filter({ projectId, partyBId, effectiveStatus: 1, status: [1, 3, 4, 5] });

const ratio = (part: unknown, whole: unknown) =>
  Number(whole) ? decimal(part).div(decimal(whole)).round(6).toNumber() : 0;
const left = (whole: unknown, part: unknown) => decimal(whole).minus(decimal(part)).toNumber();

export const supplementsOf = (id: string) => contracts.filter({ mainContractId: id, status: [1, 3, 4, 5] });

/** A contract as the service gives it, with its texts, sums and ratios. */
export const earlyWarningOf = (contractAmount: number) => decimal(contractAmount).times(0.8).toNumber();

export function contractOf(one: SampleContract) {
  const supplements = supplementsOf(one.id).filter(({ effectiveStatus }) => effectiveStatus === 1);
  const total = sumOf([one, ...supplements], 'amountTaxIncluded');
  const paid = one.category === 6 ? one.accumulatedIncome : one.contractPaidAmount;
  const isNearLimit = ratio(one.payableAmount, total) * 100 >= Number(one.earlyWarningRatio ?? 100);
  return {
    ...one,
    payableAmountRed: one.category !== 6 && isNearLimit,
    contractPaidAmountRed: one.category !== 6 && one.contractPaidAmount > one.payableAmount,
    projectName: projects.find(({ id }) => id === one.projectId)?.name,
    categoryText: categoryTexts[one.category],
    statusText: one.effectiveStatus === 2 ? '待签署' : statusTexts[one.status ?? 1],
    contractAmount: total,
    signContractAmount: total,
    amountTaxTotal: total,
    sonBudgetContractsSize: supplements.length + 1,
    paymentProportion: ratio(paid, total),
    settlementPaymentRatio: ratio(paid, one.reconciliationSettlementAmount),
    invoicePayment: ratio(paid, one.contractInvoiceAmount),
    unpaidContract: left(total, paid),
    settlementUnpaid: left(one.reconciliationSettlementAmount, paid),
    unpaidInvoices: left(one.contractInvoiceAmount, paid),
  };
}
