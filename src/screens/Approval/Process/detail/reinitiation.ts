import type { FormValues } from '~/components/form/types';
import type { RouteName, RouteParams } from '~/navigation/RouteParams';
import { kindsOfWay, stockDirections } from '~/screens/Stock/shared/kinds';
import { type ApprovalInstance, ApprovalStatusEnum, ApprovalSuitType as Kind } from '~/services/Approval/approval';
import { CONTRACT_TYPELIST } from '~/services/Contract/contract';
import { plainCopy } from '~/utils/plainCopy';

/** A route with its parameters. */
export type Destination = { [Name in RouteName]: readonly [route: Name, params: RouteParams[Name]] }[RouteName];

type FormOf = (inputData: FormValues, instance: ApprovalInstance, onRefresh?: () => unknown) => Destination | undefined;

const template: FormOf = (_, data, onSubmitted) => ['ApprovalApply', { data, onSubmitted }];

const contract: FormOf = (_, approveData, onRefresh) => [
  'ContractRequest',
  { approveData, update: false, isSign: false, reset: true, onRefresh },
];

/** An unknown type counts as the last of its direction: a transfer in, a return to the supplier. */
const stockDocument: FormOf = ({ stock }) => {
  if (!stock) return;
  const way = Number(stock.opType) === 1 ? stockDirections.in : stockDirections.out;
  const kinds = kindsOfWay(way);
  const { form } = kinds.find(({ type }) => type === Number(stock[way.typeKey])) ?? kinds[kinds.length - 1];
  return [form, { approveData: stock }];
};

/** Both kinds of order start their approvals under one business type. */
const order: FormOf = ({ cashOrder, cashProcurement }, _, onRefresh) => {
  if (cashOrder) {
    const title = `${cashOrder.name ?? ''}采购单`;
    return ['ProcDetail', { title, initData: cashOrder, orderId: cashOrder.id, onRefresh }];
  }
  if (cashProcurement) return ['ProcurementCashDetail', { orderId: cashProcurement.orderId, onRefresh }];
};

const invoice: FormOf = (inputData, instance, onRefresh) => {
  const { invoiceCommit, project } = inputData;
  if (!invoiceCommit) return template(inputData, instance, onRefresh);
  const { id, version } = invoiceCommit;
  if (version !== 'V1') return ['InvoiceDetail', { id, onRefresh }];
  return ['InvoiceDetailContent', { id, processId: instance.processId, reset: project ? true : undefined, onRefresh }];
};

/** The form in which each kind of record is written again; none where the approval lacks the record. */
const forms: Record<string, FormOf> = {
  [Kind.MATERIAL_BUY_APPLY]: ({ materialApprove }) =>
    materialApprove ? ['MaterialApply', { id: materialApprove.id, reset: true }] : undefined,
  [Kind.PAY_APPLY]: (_, approveData) => ['PaymentRequestCreate', { approveData }],
  [Kind.PAY_APPLY_V2]: ({ payApply }, _, onRefresh) =>
    payApply ? ['PayRequestDetail', { id: payApply.id, onRefresh }] : undefined,
  ...Object.fromEntries(CONTRACT_TYPELIST.map((kind) => [kind, contract])),
  [Kind.PIECEMEAL_ORDER]: ({ piecemealApprove: approveData }, { processId }, onRefresh) => [
    'PiecemealCreate',
    { approveData, processId, onRefresh },
  ],
  [Kind.CALLED_ORDER_APPLY]: ({ purchaseRegistration: data }, _, doRefresh) => ['AddCallMaterial', { data, doRefresh }],
  [Kind.STOCK]: stockDocument,
  [Kind.CASH_REGISTRATION]: order,
  [Kind.CASH_PURCHASE_REIMBURSEMENT]: ({ cashProcurement: initData }, _, onRefresh) =>
    initData
      ? ['ProcurementCashApproval', { title: `${initData.callOrderName ?? ''}现金采购单`, initData, onRefresh }]
      : undefined,
  [Kind.INVOICE_COMMIT]: invoice,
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

/** Where the viewer can start this approval again, if they can. Forms that report a change do so to `onRefresh`. */
export function reinitiationOf(given: ApprovalInstance, onRefresh?: () => unknown): Destination | undefined {
  const status = given.header?.status;
  if (!given.self || (status !== ApprovalStatusEnum.FAILED && status !== ApprovalStatusEnum.CANCELED)) return;
  const instance = plainCopy(given);
  const inputData = instance.header?.inputData ?? {};
  if (finalRecords.some((key) => inputData[key]) || Number(inputData.contractApply?.category) === 1) return;
  return (forms[instance.businessType ?? ''] ?? template)(inputData, instance, onRefresh);
}
