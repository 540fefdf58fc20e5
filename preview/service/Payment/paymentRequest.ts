import {
  AdvanceTypes,
  InvoiceTypes,
  outBankTypes,
  PaymentMethods,
  PaymentTypes,
} from '~/screens/Payment/PlannedRequest/shared/codes';
import type { PaymentRequest, WageSettlementSheet } from '~/services/Payment/paymentRequest';
import { sumOf } from '~/utils/amounts';
import { between, collection, containing } from '../collection';
import { batchPayment, wageSheet } from '../data/approvalRecords';
import { contracts, earlyWarningOf } from '../data/contracts';
import { daysAgo } from '../data/dates';
import { file } from '../data/files';
import {
  type Account,
  figuresOf,
  linkedSettlement,
  pay,
  paymentRequests as requests,
  settlements,
} from '../data/payments';
import { me, people } from '../data/people';
import { projects } from '../data/projects';
import { type Endpoints, page, Refusal } from '../types';
import { type NewApproval, startApproval } from '../workflow';
import { plannedSuppliers } from './paymentPlan';

// Payment requests of the first version.

const [RUNNING, REJECTED, PASSED, PAID] = [1, 2, 3, 5];
const statusTexts = ['', '审批中', '已拒绝', '已通过', '支付中', '已支付'];

const labelOf = (options: readonly { value: number; label: string }[], code: unknown) =>
  options.find(({ value }) => value === code)?.label;

const bank = (type: number, openBank: string, category: string, ...cards: string[]) => ({
  type,
  openBank,
  category,
  accountList: cards.map((bankCardNo) => ({ bankCardNo, openBank, type, typeText: labelOf(outBankTypes, type) })),
});
const banks = [
  bank(1, '招商银行杭州分行', '招商', '571906632810601', '571906632810902'),
  bank(1, '杭州银行科技支行', '杭银', '3301040160009871'),
  bank(2, '工商银行西湖支行', '工行', '1202020409900012345'),
  bank(3, '农业银行余杭支行', '农行', '19050101040056789'),
];

const wages = collection<WageSettlementSheet & Account>(
  [42, 72].map((days, index) => ({
    ...wageSheet,
    id: `wage${index + 1}`,
    processId: index ? undefined : 'wf-wages',
    month: daysAgo(days).slice(0, 7),
    projectId: 'p1',
    supplierId: 's23',
    supplierName: contracts.find('ct5').partyBUnit,
    contractId: 'ct5',
  })),
  { name: '工资结算单' },
);

const standing = (where: object = {}) =>
  requests.filter({ ...where, isBatch: 0, auditStatus: [RUNNING, PASSED, PAID] });

const isTaken = (list: 'reconciliationContractList' | 'laborWageSettlements', id: string) =>
  standing().some((request) => request[list]?.some((sheet) => sheet.id === id));

const shareOf = (id: string) => {
  const { settlementDay, settlementAmount, payableAmount } = settlements.find(id);
  return { id, settlementId: id, settlementDate: settlementDay, settlementAmount, payableAmount };
};

function summaryOf(account: Account) {
  const { accumulateApplyAmount: _, ...figures } = figuresOf(account);
  return {
    ...figures,
    earlyWarningAmount: figures.contractAmount && earlyWarningOf(figures.contractAmount),
  };
}

function add({ approver, copySendMan, ...sent }: PaymentRequest, sample?: Partial<NewApproval>) {
  const { supplierId, supplierName, applyAmount } = sent;
  if (!supplierId || !Number(applyAmount)) throw new Refusal('请完善供应商和申请金额');
  const projectId = sent.projectId ?? 'p1';
  const { applicant = me, daysAgo: days = 0, state } = sample ?? {};
  const contract = contracts.get(sent.contractId);
  const planAmount = plannedSuppliers(projectId).find((line) => line.supplierId === supplierId)?.planAmount ?? 0;
  const thisMonth = standing({ projectId, supplierId, applyTime: containing(daysAgo(days).slice(0, 7)) });
  const asked = sumOf([...thisMonth, sent], 'applyAmount');
  const request = requests.add({
    ...sent,
    isBatch: 0,
    auditStatus: state === 'approved' ? PASSED : state === 'rejected' ? REJECTED : RUNNING,
    category: contract?.category,
    isLitigation: contract?.isLitigation,
    planAmount,
    balancePlanAmount: Math.max(sumOf([planAmount, -asked]), 0),
    paymentMethodText: labelOf(PaymentMethods, sent.paymentMethod),
    typeText: labelOf(PaymentTypes, sent.type),
    isAdvanceText: labelOf(AdvanceTypes, sent.isAdvance),
    hasInvoiceText: labelOf(InvoiceTypes, sent.hasInvoice),
    operator: applicant.userName,
    applyUserName: applicant.userName,
    applyTime: daysAgo(days),
  });
  startApproval({
    businessType: 'PAY_APPLY',
    title: '付款申请',
    projectId,
    summary: { 收款方: supplierName, 申请金额: applyAmount },
    inputData: { payApply: request },
    approver,
    copySendMan,
    // There is no cashier here: what is approved is paid at once.
    onDecided: (decision) => {
      request.auditStatus = decision === 1 ? PAID : REJECTED;
      const amount = Number(request.isAdvanceDeductionActualAmount ?? applyAmount);
      if (decision !== 1 || !amount) return;
      const under = { contractId: contract?.id, contractName: contract?.contractName, category: contract?.category };
      pay({ ...under, projectId, supplierId, supplierName: supplierName ?? '', applyOrderNo: request.id, amount });
    },
    ...sample,
  });
  return { id: request.id };
}

function sample(id: string, contractId: string, amount: number, more: PaymentRequest, approval: Partial<NewApproval>) {
  const { projectId, partyBId: supplierId, partyBUnit, ...contract } = contracts.find(contractId);
  const request = {
    ...summaryOf({ projectId, supplierId, contractId }),
    id,
    projectId,
    projectName: projects[0].name,
    supplierId,
    supplierName: partyBUnit,
    contractId,
    contractName: contract.contractName,
    hasContract: '1',
    planPaymentDate: daysAgo(-5),
    paymentMethod: 1,
    bankCardNo: contract.bankCardNo,
    bankCardName: partyBUnit,
    openBank: contract.openBank,
    accountObj: banks[0].accountList[1],
    applyAmount: amount,
    isDeductionAdvance: 0,
    isAdvanceDeductionActualAmount: amount,
    isAdvance: 0,
    hasInvoice: 1,
    costCategory: contract.costCategory,
    costCategoryInfo: contract.costCategoryInfo,
  };
  add({ ...request, ...more }, { processId: `wf-${id}`, ...approval });
}

const sheets = (id: string) => ({
  reconciliationContractList: [shareOf(id)],
  reconciliationContractAmount: shareOf(id).payableAmount,
});

sample(
  'pr4',
  'ct14',
  20000,
  { type: 1, accumulatePaymentAmount: 0, paymentRatio: 0, contractBalanceAmount: 46800, isAdvance: 1 },
  { state: 'approved', daysAgo: 24 },
);
requests.change('pr4', { auditStatus: PAID });
requests.add({
  id: 'pr-batch',
  projectId: 'p1',
  isBatch: 1,
  applyUuid: 'batch1',
  supplierName: `${batchPayment.list[0].supplierName}等${batchPayment.list.length}家`,
  applyAmount: batchPayment.batchAmount.currApplyAmount,
  applyUserName: people[9].userName,
  applyTime: daysAgo(9),
  auditStatus: RUNNING,
});
sample(
  'pr3',
  'ct14',
  12000,
  { type: 1, ...sheets('ct14-st2') },
  { state: 'approved', daysAgo: 6, applicant: people[1] },
);
sample(
  'pr2',
  'ct5',
  18160,
  { type: 3, laborWageSettlements: [wages.find('wage2')], remark: '钢筋班组工资', ...sheets('ct5-st2') },
  { state: 'rejected', daysAgo: 3 },
);
sample(
  'pr1',
  'ct14',
  22464,
  {
    type: 1,
    isDeductionAdvance: 1,
    advanceDeductionAmount: 18000,
    isAdvanceDeductionActualAmount: 4464,
    costCategory: 2,
    costCategoryInfo: [
      { subjectId: 'cs-1-3-2', amount: 2464 },
      { subjectId: 'cs-2-2-1', amount: 2000 },
    ],
    paymentFile: [file('对账单.jpg'), file('付款委托书.pdf')],
    remark: '三号楼基坑开挖台班费，供应商要求月底前到账。',
    ...sheets('ct14-st1'),
  },
  { state: 'running', daysAgo: 1 },
);

export const paymentRequest: Endpoints = {
  'POST /contract/app/apply/payment/getPlanDetail/v1': summaryOf,
  'POST /contract/app/bank/listGroupByOpenBank/v1': ({ type }) => banks.filter((one) => one.type === type),
  'POST /contract/settlement/list/v1': ({ projectId, supplierId, contractId, ...paging }) =>
    page(
      settlements
        .filter({ projectId, supplierId, contractId })
        .filter(({ id }) => !isTaken('reconciliationContractList', id) && linkedSettlement(id).applicableAmount)
        .map(({ id }) => shareOf(id)),
      paging,
    ),
  'POST /contract/laborWage/list/v1': ({ projectId, supplierId, contractId }) => ({
    list: wages.filter({ projectId, supplierId, contractId }).filter(({ id }) => !isTaken('laborWageSettlements', id)),
  }),
  'GET /contract/laborWage/get/v1': ({ id }) => wages.find(id),

  'POST /contract/app/apply/payment/add/v1': (sent) => add(sent),
  'POST /contract/app/apply/payment/get/v1': ({ id }) => requests.find(id),
  'POST /contract/app/apply/payment/page/v2': (query) => {
    const { projectId, applyUserName, auditStatus, supplierName, startDate, endDate } = query;
    const found = requests.filter({
      projectId,
      applyUserName,
      auditStatus,
      supplierName: containing(supplierName),
      applyTime: between(startDate, endDate),
    });
    return page(
      found.map((request) => ({ ...request, auditStatusText: statusTexts[request.auditStatus ?? 0] })),
      query,
    );
  },
  'POST /contract/apply/payment/applyUserNameList/v1': ({ projectId }) =>
    [...new Set(requests.filter({ projectId }).map((one) => one.applyUserName))].map((applyUserName) => ({
      applyUserName,
    })),
};
