import type { FormValues } from '~/components/form/types';
import * as records from '../data/approvalRecords';
import { invoices } from '../data/invoices';
import { me, people } from '../data/people';
import { detailOf, rectifications } from '../data/rectifications';
import { type NewApproval, startApproval } from '../workflow';

type Sample = [id: string, title: string, inputData: FormValues, more?: Partial<NewApproval>];

/** What `me` can start again. */
const rejected = (businessType: string, businessKey?: string): Partial<NewApproval> => ({
  businessType,
  businessKey,
  applicant: me,
  state: 'rejected',
});

const approvedOrder = rectifications.find('rectify-9');

const samples: Sample[] = [
  [
    'contract',
    '材料合同审批',
    { contractApply: records.materialContract },
    { businessType: 'MATERIAL_CONTRACT_APPLY', state: 'waiting' },
  ],
  [
    'lease-contract',
    '机械合同审批',
    { contractApply: records.leaseContract },
    { businessType: 'MECHANICAL_CONTRACT_APPLY' },
  ],
  ['contract-change', '合同变更', { contractChangeApply: records.contractChange }],
  ['contact', '工程联系单', { contactApply: records.contactSheet }, { businessType: 'CONTACT_APPLY' }],
  ['supplier', '合格供应商申请', { qualifiedSuppliers: records.qualifiedSupplier }],
  ['agent-fee', '代理费申请', { agentFeeApply: records.tenderFee(18600) }],
  [
    'earnest-fee',
    '投标保证金申请',
    {
      earnestFeeApply: {
        ...records.tenderFee(500000),
        applyMethod: 2,
        refundRemark: '中标通知书发出后五日内原路退还。',
      },
    },
  ],
  ['enter-fee', '报名费申请', { enterFeeApply: records.tenderFee(800.5) }, { state: 'rejected' }],
  ['batch', '批量付款申请', records.batchPayment, { businessKey: 'batchPayApply', state: 'running' }],
  ['confirm', '付款确认', { confirmPayment: { list: records.paymentConfirmations } }],
  ['reconciliation', '对账确认', { confirmSettlement: records.reconciliation }],
  ['statement', '劳务结算单', { settlement: records.statement }],
  ['receipt-sheet', '材料结算单', { settlement: records.receiptSheet }, { state: 'waiting' }],
  ['machine-sheet', '机械结算单', { settlement: records.machineSheet }],
  ['labor-sheet', '班组结算单', { settlement: records.laborSheet }],
  ['day-work-sheet', '点工结算单', { settlement: records.dayWorkSheet }],
  ['lease-sheet', '租赁结算单', { settlement: records.leaseSheet }],
  ['reserve', '备用金申请', { reserveFund: records.reserveFund }, { businessType: 'PETTY_CASH_APPLY' }],
  ['expense', '差旅费报销', { expense: records.expense }, { businessKey: 'EXPENSE' }],
  ['sporadic', '零星报销', { expense: records.sporadicExpense }, { businessKey: 'SPORADIC_EXPENSE' }],
  [
    'small-purchase',
    '零星采购单',
    { piecemealApprove: records.smallPurchase },
    { businessType: 'PIECEMEAL_ORDER', businessKey: 'PIECEMEAL_ORDER', applicant: people[1] },
  ],
  ['quote', '定价审批', { fixedApply: records.fixedQuote }, { businessType: 'QUOTE_FIXED' }],
  ['stock', '领用出库单', { stock: records.requisition }, { businessType: 'STOCK', applicant: people[5] }],
  [
    'call',
    '叫料登记',
    { purchaseRegistration: records.callOrder },
    {
      businessType: 'PURCHASE_REGISTRATION',
      applicant: people[2],
      state: 'waiting',
      onDecided: (decision) => Object.assign(records.callOrder, { status: decision === 1 ? 1 : 3 }),
    },
  ],
  ['quantity', '劳务工程量申报', { laborQuantity: records.quantities('钢筋班组', '钢筋制作绑扎', '吨', 900) }],
  [
    'sub-quantity',
    '分包工程量申报',
    { subcontractedQuantities: records.quantities('防水班组', '地下室外墙卷材防水', '㎡', 68) },
  ],
  ['wages', '工资结算单', { laborWageSettlement: records.wageSheet }],
  ['point-work', '点工申报', { pointWorkerDeclare: records.pointWork }],
  ['fine', '奖罚单', { rewardFine: records.rewardFine }, { applicant: people[4] }],
  ['injury', '工伤保险理赔', { injuryInsurance: records.injury }, { applicant: people[4] }],
  [
    'invoice',
    '发票登记',
    { invoiceCommit: invoices.find('iv2') },
    { businessType: 'INVOICE_COMMIT', businessKey: 'invoice' },
  ],
  [
    'rectification',
    '整改单',
    { rectification: detailOf(approvedOrder) },
    { businessType: 'RECTIFICATION', applicant: people[4] },
  ],
  [
    'contract-rejected',
    '材料合同审批',
    { contractApply: records.rejectedContract },
    rejected('MATERIAL_CONTRACT_APPLY'),
  ],
  ['contact-rejected', '工程联系单', { contactApply: records.rejectedContactSheet }, rejected('CONTACT_APPLY')],
  [
    'small-purchase-rejected',
    '零星采购单',
    { piecemealApprove: { ...records.smallPurchase, id: 'small2' } },
    rejected('PIECEMEAL_ORDER', 'PIECEMEAL_ORDER'),
  ],
  ['stock-rejected', '损耗出库单', { stock: records.wastage }, rejected('STOCK')],
];

/** One approval of each kind that no sample area starts from records of its own; all are copied to `me`. */
export const businessApprovalIds = samples.map(
  ([id, title, inputData, more], index) =>
    startApproval({
      processId: `wf-${id}`,
      title,
      inputData,
      applicant: people[9],
      state: 'approved',
      daysAgo: 2 + Math.floor(index / 3),
      ...more,
    }).processId,
);
