import type { FormValues } from '../../../components/form/types';
import { CONTRACT_TYPELIST } from '../../../services/contract';
import { type ApprovalInstance, ApprovalStatusEnum, ApprovalSuitType as Kind } from '../../../services/workflow';
import { plainCopy } from '../../../utils/plainCopy';

/** A route with its parameters. Named as text, since a form may belong to a feature that this version lacks. */
export type Destination = readonly [route: string, params: object];

const stockInRoutes: Record<number, string> = {
  1: 'ReceivingInWarehouseCreate',
  2: 'ReturnInWarehouseCreate',
  3: 'DirectInWarehouseCreate',
};
const stockOutRoutes: Record<number, string> = {
  1: 'ReceivingOutWarehouseCreate',
  2: 'TransferOutWarehouseCreate',
  3: 'OutWastageCreate',
};

type FormOf = (inputData: FormValues, instance: ApprovalInstance) => Destination | undefined;

const template: FormOf = (_, data) => ['ApprovalApply', { data }];
const contract: FormOf = (_, approveData) => [
  'ContractRequest',
  { approveData, update: false, isSign: false, reset: true },
];

/** The form in which each kind of record is written again; none where the approval lacks the record. */
const forms: Record<string, FormOf> = {
  [Kind.MATERIAL_BUY_APPLY]: ({ materialApprove }) =>
    materialApprove && ['MaterialApply', { id: materialApprove.id, reset: true }],
  [Kind.PAY_APPLY]: (_, approveData) => ['PaymentRequestCreate', { approveData }],
  [Kind.PAY_APPLY_V2]: ({ payApply }) => payApply && ['PayRequestDetail', { id: payApply.id }],
  ...Object.fromEntries(CONTRACT_TYPELIST.map((kind) => [kind, contract])),
  [Kind.PIECEMEAL_ORDER]: (_, { processId }) => ['PiecemealCreate', { processId }],
  [Kind.CALLED_ORDER_APPLY]: ({ purchaseRegistration }) => ['AddCallMaterial', { data: purchaseRegistration }],
  [Kind.STOCK]: ({ stock }) =>
    stock && [
      stock.opType === 1
        ? (stockInRoutes[stock.stockInType] ?? 'TransferInWarehouseCreate')
        : (stockOutRoutes[stock.stockOutType] ?? 'ReturnOutWarehouseCreate'),
      { approveData: stock },
    ],
  [Kind.CASH_REGISTRATION]: ({ cashOrder, cashProcurement }) =>
    cashOrder
      ? ['ProcDetail', { title: `${cashOrder.name ?? ''}采购单`, initData: cashOrder, orderId: cashOrder.id }]
      : cashProcurement && ['ProcurementCashDetail', { orderId: cashProcurement.orderId }],
  [Kind.CASH_PURCHASE_REIMBURSEMENT]: ({ cashProcurement }) =>
    cashProcurement && [
      'ProcurementCashApproval',
      { title: `${cashProcurement.callOrderName ?? ''}现金采购单`, initData: cashProcurement },
    ],
  [Kind.INVOICE_COMMIT]: (inputData, instance) => {
    const { invoiceCommit, project } = inputData;
    if (!invoiceCommit) return template(inputData, instance);
    if (invoiceCommit.version !== 'V1') return ['InvoiceDetail', { id: invoiceCommit.id }];
    const reset = project ? true : undefined;
    return ['InvoiceDetailContent', { id: invoiceCommit.id, processId: instance.processId, reset }];
  },
  [Kind.INCOME_CONTRACT_APPLY]: () => undefined,
  [Kind.TENDER_DEPOSIT_RETURN]: () => undefined,
};

/** Records that can't be started again from their approval. */
const finalRecords = [
  'planPayApply',
  'qualifiedSuppliers',
  'confirmPayment',
  'batchPayApply',
  'agentFeeApply',
  'earnestFeeApply',
  'enterFeeApply',
  'confirmSettlement',
  'settlement',
  'reserveFund',
  'rectification',
  'contractChangeApply',
  'contractAbortApply',
  'contractSettlementApply',
  'laborQuantity',
  'laborWageSettlement',
  'subcontractedQuantities',
  'pointWorkerDeclare',
  'fixedApply',
  'shareProcureApply',
  'rewardFine',
  'injuryInsurance',
  'pettyCashReserve',
];

/** Where the viewer can start this approval again, if they can. */
export function reinitiationOf(given: ApprovalInstance): Destination | undefined {
  const status = given.header?.status;
  if (!given.self || (status !== ApprovalStatusEnum.FAILED && status !== ApprovalStatusEnum.CANCELED)) return;
  const instance = plainCopy(given);
  const inputData = instance.header?.inputData ?? {};
  if (finalRecords.some((key) => inputData[key]) || inputData.contractApply?.category === 1) return;
  return (forms[instance.businessType ?? ''] ?? template)(inputData, instance) ?? undefined;
}
