import dayjs from 'dayjs';
import type { PaymentRequest } from '~/services/Payment/paymentRequest';
import type { LinkedSettlement, PayRequest } from '~/services/Payment/payRequest';
import { decimal, sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { contractOf, contracts, type SampleContract, signedContracts } from './contracts';
import { daysAgo, timeAgo } from './dates';
import { file } from './files';
import { me, type Person, people } from './people';
import { projects } from './projects';
import { teams } from './workforce';

// A contract's settlements add up to what it has reconciled, and its payments to what it has paid.

export const payTeams = teams.filter({ projectId: 'p1' }).map(({ id, name }) => ({ id, name }));
export const subpackages = ['地下室防水工程', '外墙保温工程'].map((name, i) => ({ id: `sub${i + 1}`, name }));

export interface SampleSettlement {
  id: string;
  name: string;
  projectId: string;
  supplierId: string;
  supplierName: string;
  contractId?: string;
  teamId?: string;
  /** 1 materials, 2 labour, 3 machinery, 4 subcontract, 5 other. */
  type: number;
  settlementDay: string;
  settlementPerson: string;
  settlementAmount: number;
  payableAmount: number;
  remark?: string;
}

const typeOfCategory: Record<number, number> = { 4: 1, 3: 2, 1: 3, 2: 4, 5: 5 };

const split = (amount: number) => {
  const first = decimal(amount).times(0.6).round(2);
  return [first.toNumber(), decimal(amount).minus(first).toNumber()];
};

const contractTitle = ({ contractName }: SampleContract) => contractName.replace(/(采购|供应|分包)?(安装)?合同$/, '');

function settlementsOf(contract: SampleContract, place: number): SampleSettlement[] {
  const { id, projectId, partyBId, partyBUnit, category } = contract;
  const payable = split(contract.payableAmount);
  return split(contract.reconciliationSettlementAmount).map((settlementAmount, round) => {
    const settlementDay = daysAgo(50 - round * 30 + place);
    return {
      id: `${id}-st${round + 1}`,
      name: `${dayjs(settlementDay).month() + 1}月${contractTitle(contract)}`,
      projectId,
      supplierId: partyBId,
      supplierName: partyBUnit,
      contractId: id,
      teamId: category === 3 ? payTeams[0].id : undefined,
      type: typeOfCategory[category],
      settlementDay,
      settlementPerson: ['蒋文博', '林晓燕'][place % 2],
      settlementAmount,
      payableAmount: payable[round],
      remark: round ? undefined : '已与现场签收单逐笔核对，双方确认无误。',
    };
  });
}

export const settlements = collection<SampleSettlement>(
  [
    ...signedContracts()
      .filter((one) => one.reconciliationSettlementAmount > 0)
      .flatMap(settlementsOf),
    {
      id: 'st-cable',
      name: '临时用电电缆',
      projectId: 'p1',
      supplierId: 's4',
      supplierName: contracts.find('ct9').partyBUnit,
      type: 1,
      settlementDay: daysAgo(9),
      settlementPerson: '林晓燕',
      settlementAmount: 8600,
      payableAmount: 8600,
    },
  ].sort((a, b) => b.settlementDay.localeCompare(a.settlementDay)),
  { name: '结算单', prefix: 'settlement' },
);

/** What a supplier has delivered gathers in the settlement of the month; a negative amount takes it out again. */
export function settleByMonth(projectId: string, supplierId: string, amount: number) {
  const contract = signedContracts(projectId, supplierId).find(({ category }) => category === 4);
  if (!contract || !amount) return;
  const id = `${contract.id}-${dayjs().format('YYMM')}`;
  const sheet =
    settlements.get(id) ??
    settlements.add({ ...settlementsOf(contract, 0)[0], id, settlementAmount: 0, payableAmount: 0, remark: undefined });
  const settlementAmount = sumOf([sheet.settlementAmount, amount]);
  const payableAmount = decimal(settlementAmount).times(0.8).round(2).toNumber();
  contract.reconciliationSettlementAmount = sumOf([contract.reconciliationSettlementAmount, amount]);
  contract.payableAmount = sumOf([contract.payableAmount, payableAmount, -sheet.payableAmount]);
  const name = `${dayjs().month() + 1}月${contractTitle(contract)}`;
  Object.assign(sheet, { name, settlementDay: daysAgo(0), settlementAmount, payableAmount });
}

const labourContract = (projectId: string) => signedContracts(projectId).find(({ category }) => category === 3);

/** Whom the teams of a project work for, as the approvals of their work and wages name it. */
export function employerOf(projectId: string) {
  const { partyBUnit: supplierName, contractName } = labourContract(projectId) ?? {};
  return { supplierName, contractName };
}

/** Approved wages are paid as a settlement with their team. */
export function settleWages(projectId: string, teamId: string, name: string, amount: number) {
  const contract = labourContract(projectId);
  if (!contract) return;
  for (const field of ['reconciliationSettlementAmount', 'payableAmount'] as const)
    contract[field] = sumOf([contract[field], amount]);
  settlements.add({
    name,
    projectId,
    teamId,
    supplierId: contract.partyBId,
    supplierName: contract.partyBUnit,
    contractId: contract.id,
    type: 2,
    settlementDay: daysAgo(0),
    settlementPerson: me.userName,
    settlementAmount: amount,
    payableAmount: amount,
  });
}

export interface SamplePayRequest extends PayRequest {
  id: string;
  type: number;
  projectId: string;
  auditStatus: number;
  gmtCreate: string;
}

export const applicant = ({ userId, userName, avatar }: Person) => ({
  applyUser: userId,
  applyUserName: userName,
  creatorName: userName,
  avatar,
});

const payee = (contractId: string) => {
  const { projectId, partyBId, partyBUnit, contractName, category } = contracts.find(contractId);
  return { projectId, contractId, contractName, category, supplierId: partyBId, supplierName: partyBUnit };
};

const sheets = (...ids: string[]) => ({ relateSettlement: ids.map((id) => ({ id })) });

function request(
  [number, days, auditStatus]: number[],
  name: string,
  type: number,
  contractId: string,
  applyAmount: number,
  more?: Partial<SamplePayRequest>,
): SamplePayRequest {
  const about = payee(contractId);
  return {
    ...about,
    ...applicant(me),
    id: `pay${number}`,
    version: 'V2',
    projectName: projects.find(({ id }) => id === about.projectId)?.name,
    name,
    type,
    auditStatus,
    applyAmount,
    ...(type === 1 && { isAdvanceDeduction: 0, actualAmount: applyAmount }),
    expectedPaymentMethod: 1,
    applyDate: daysAgo(days),
    gmtCreate: timeAgo(days, `${20 - number}:00:00`.padStart(8, '0')),
    ...more,
  };
}

const ofSteel = { costCategory: 1, costCategoryInfo: [{ subjectId: 'cs-1-2-1', subjectName: '钢材' }] };

export const payRequests = collection<SamplePayRequest>(
  [
    request([1, 0, 0], '钢材进度款', 1, 'ct1', 80000, {
      ...sheets('ct1-st2'),
      isAdvanceDeduction: 1,
      advanceDeductionAmount: 20000,
      actualAmount: 60000,
      accessories: [file('对账单.jpg'), file('付款委托书.pdf')],
    }),
    request([2, 0, 1], '塔吊租金', 1, 'ct4', 30000, { ...sheets('ct4-st2'), ...applicant(people[1]) }),
    request([3, 1, 2], '一号楼至三号楼地下室基坑开挖机械进出场费', 5, 'ct14', 6000.5, {
      expectedPaymentMethod: 0,
      costCategory: 2,
      costCategoryInfo: [
        { subjectId: 'cs-1-3-2', subjectName: '挖掘机台班', amount: 4000.5 },
        { subjectId: 'cs-2-2-1', subjectName: '活动板房', amount: 2000 },
      ],
    }),
    request([4, 4, 3], '防水工程尾款', 3, 'ct6', 50000, {
      ...sheets('ct6-st2'),
      subpackageId: subpackages[0].id,
      subpackageName: subpackages[0].name,
    }),
    request([5, 12, 4], '混凝土款', 1, 'ct2', 300000, sheets('ct2-st1', 'ct2-st2')),
    request([6, 12, 5], '钢筋班组劳务款', 2, 'ct5', 900000, {
      ...sheets('ct5-st1', 'ct5-st2'),
      teamId: payTeams[0].id,
      teamName: payTeams[0].name,
    }),
    request([7, 14, 5], '防水工程进度款', 3, 'ct6', 400000, {
      ...sheets('ct6-st1', 'ct6-st2'),
      subpackageId: subpackages[0].id,
      subpackageName: subpackages[0].name,
    }),
    request([8, 15, 5], '塔吊首期租金', 1, 'ct4', 88000, sheets('ct4-st1', 'ct4-st2')),
    request([9, 40, 5], '首批钢材款', 1, 'ct1', 100000, sheets('ct1-st1')),
    request([10, 40, 5], '教学楼钢材款', 1, 'ct16', 100000, sheets('ct16-st1')),
    request([11, 180, 5], '钢材备料', 4, 'ct1', 50000, ofSteel),
  ],
  { name: '付款申请单', prefix: 'pay' },
);

/** Those of the first version; `paymentRequest.ts` adds the samples with their approvals. */
export const paymentRequests = collection<PaymentRequest & { id: string }>([], { name: '付款申请', prefix: 'pr' });

const asSecondVersion = (one: PaymentRequest & { id: string }): PayRequest & { id: string } => ({
  ...one,
  type: one.isAdvance === 1 ? 4 : 1,
  applyDate: one.planPaymentDate,
  actualAmount: one.isAdvanceDeductionActualAmount,
  relateSettlement: one.reconciliationContractList,
});

/** Of both versions. Rejected requests hold nothing. */
export const openRequests = (exceptId?: string) =>
  [...paymentRequests.filter({ isBatch: 0 }).map(asSecondVersion), ...payRequests.rows].filter(
    ({ id, auditStatus }) => id !== exceptId && auditStatus !== 2,
  );

/** A sheet with what is left of it once the other requests, the oldest first, have drawn on their sheets in turn. */
export function linkedSettlement(id: string, exceptId?: string): LinkedSettlement {
  const left = new Map(settlements.rows.map((sheet) => [sheet.id, decimal(sheet.payableAmount)]));
  for (const { applyAmount, relateSettlement } of openRequests(exceptId).reverse()) {
    let owed = decimal(applyAmount);
    for (const sheet of relateSettlement ?? []) {
      const open = left.get(sheet.id) ?? decimal(0);
      const drawn = open.lt(owed) ? open : owed;
      left.set(sheet.id, open.minus(drawn));
      owed = owed.minus(drawn);
    }
  }
  const { name, settlementAmount } = settlements.find(id);
  return { id, name, settlementAmount, applicableAmount: left.get(id)?.toNumber() };
}

export interface SamplePayment {
  id: string;
  projectId: string;
  supplierId: string;
  supplierName: string;
  contractId?: string;
  contractName?: string;
  category?: number;
  /** The id of the request that it pays, if any. */
  applyOrderNo?: string;
  amount: number;
  payDate: string;
  remark?: string;
}

let paymentCount = 0;
const payment = (contractId: string, days: number, amount: number, more?: Partial<SamplePayment>): SamplePayment => ({
  ...payee(contractId),
  id: `paid${++paymentCount}`,
  amount,
  payDate: daysAgo(days),
  ...more,
});

export const payments = collection<SamplePayment>(
  [
    payment('ct3', 3, 10000, { remark: '现场急用，事后补办手续' }),
    payment('ct14', 21, 20000, { applyOrderNo: 'pr4' }),
    payment('ct7', 35, 96000, { remark: '验收后一次付清' }),
    { ...payment('ct9', 6, 500), contractId: undefined, contractName: undefined, category: undefined },
    payment('ct2', 10, 100000, { applyOrderNo: 'pay5', remark: '第一笔' }),
    payment('ct2', 7, 100000, { applyOrderNo: 'pay5' }),
    payment('ct2', 2, 65314.5, { applyOrderNo: 'pay5', remark: '余款待业主回款后支付' }),
    ...payRequests.filter({ auditStatus: 5 }).map(({ id, contractId, applyAmount, gmtCreate }) =>
      payment(contractId as string, dayjs().diff(gmtCreate.slice(0, 10), 'day') - 3, Number(applyAmount), {
        applyOrderNo: id,
      }),
    ),
  ].sort((a, b) => b.payDate.localeCompare(a.payDate)),
  { name: '付款记录', prefix: 'paid' },
);

/** Money leaves today, and its contract knows. */
export function pay(paid: Omit<SamplePayment, 'id' | 'payDate'>) {
  payments.add({ ...paid, payDate: daysAgo(0) });
  const contract = contracts.get(paid.contractId);
  if (contract) contract.contractPaidAmount = sumOf([contract.contractPaidAmount, paid.amount]);
}

/** Whom it concerns: a contract, or without one all that a supplier or team has under none. */
export interface Account {
  projectId?: string;
  supplierId?: string;
  teamId?: string;
  contractId?: string;
}

export const belongsTo =
  ({ projectId, supplierId, teamId, contractId }: Account) =>
  (row: { [Key in keyof Account]?: string | null }) => {
    if (row.projectId !== projectId) return false;
    if (teamId) return row.teamId === teamId;
    return row.supplierId === supplierId && contracts.get(row.contractId) === contracts.get(contractId);
  };

/** The advances that were paid, less what other requests deduct. */
export function advanceLeft(account: Account, exceptId?: string) {
  const requests = openRequests(exceptId).filter(belongsTo(account));
  const paid = requests.filter(({ type, auditStatus }) => type === 4 && auditStatus === 5);
  return decimal(sumOf(paid, 'applyAmount')).minus(sumOf(requests, 'advanceDeductionAmount')).toNumber();
}

/** What has been settled, asked for and paid. */
export function figuresOf(account: Account, exceptId?: string) {
  const contract = contracts.get(account.contractId);
  const contractAmount = contract && contractOf(contract).contractAmount;
  const settled = settlements.filter(belongsTo(account));
  const requests = openRequests(exceptId).filter((one) => one.type !== 6 && belongsTo(account)(one));
  const paidOn = (id: string) => sumOf(payments.filter({ applyOrderNo: id }), 'amount');
  const paid = account.teamId
    ? sumOf(requests, ({ id }) => paidOn(id))
    : sumOf(payments.filter(belongsTo(account)), 'amount');
  const accumulateSettlementAmount = sumOf(settled, 'settlementAmount');
  const accumulatePayableAmount = sumOf(settled, 'payableAmount');
  return {
    contractAmount,
    accumulateSettlementAmount,
    accumulatePayableAmount,
    accumulateApplyAmount: sumOf(requests, 'applyAmount'),
    accumulatePaymentAmount: paid,
    paymentRatio: contractAmount ? decimal(paid).div(contractAmount).round(6).toNumber() : undefined,
    contractBalanceAmount: decimal(accumulatePayableAmount).minus(paid).toNumber(),
    contractInvoiceAmount: contract?.contractInvoiceAmount,
    contractSurplusAdvanceAmount: advanceLeft(account, exceptId),
    waitPayAmount: sumOf(requests, (one) => decimal(one.actualAmount ?? one.applyAmount).minus(paidOn(one.id))),
  };
}
