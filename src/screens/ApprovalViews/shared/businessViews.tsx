import type { ComponentType, ReactNode } from 'react';
import type { FieldValue, FormFieldSchema, FormValues } from '../../../components/form/types';
import { later } from '../../../framework/later';
import { DetailsUnavailable } from '../parts/DetailsUnavailable';
import { isRecord, type List } from '../parts/values';
import type { FeeKind } from '../sections/FeeApplicationView';

/** What of an approval's header its views read. */
export interface ApprovalContent {
  template?: List<FormFieldSchema>;
  inputData?: FormValues | null;
  status?: number | null;
}

export type BusinessRender = (
  inputData: FormValues,
  processId: string | undefined,
  isFixed: boolean,
  header: ApprovalContent,
) => ReactNode;

// Each loads when an approval of its kind is opened.
const BatchPaymentView = later(() => import('../payments/BatchPaymentView'));
const CallMaterialApprovalView = later(() => import('../purchasing/CallMaterialApprovalView'));
const CashProcurementView = later(() => import('./CashProcurementView'));
const ContactSheetView = later(() => import('../contracts/ContactSheetView'));
const ContractApplyView = later(() => import('../contracts/ContractApplyView'));
const ContractChangeView = later(() => import('../contracts/ContractChangeView'));
const EnquiryQuoteView = later(() => import('../purchasing/EnquiryQuoteView'));
const ExpenseDetailView = later(() => import('../expenses/ExpenseDetailView'));
const FeeApplicationView = later(() => import('../sections/FeeApplicationView'));
const InjuryInsuranceView = later(() => import('../labor/InjuryInsuranceView'));
const LaborQuantityView = later(() => import('../labor/LaborQuantityView'));
const LaborWageSettlementView = later(() => import('./LaborWageSettlementView'));
const MaterialApproveView = later(() => import('../purchasing/MaterialApproveView'));
const PaymentConfirmView = later(() => import('../payments/PaymentConfirmView'));
const PiecemealOrderView = later(() => import('../purchasing/PiecemealOrderView'));
const PlanPayApplyView = later(() => import('../payments/PlanPayApplyView'));
const PointWorkerDeclareView = later(() => import('../labor/PointWorkerDeclareView'));
const PurchaseOrderDetailBlock = later(async () => ({
  default: (await import('../../Procurement/shared/PurchaseOrderDetailBlock')).PurchaseOrderDetailBlock,
}));
const PurchasePlanDetailBlock = later(async () => ({
  default: (await import('../../Procurement/shared/PurchasePlanDetailBlock')).PurchasePlanDetailBlock,
}));
const QualifiedSupplierView = later(() => import('../sections/QualifiedSupplierView'));
const ReserveFundView = later(() => import('../expenses/ReserveFundView'));
const RewardFineView = later(() => import('../labor/RewardFineView'));
const SettlementConfirmView = later(() => import('../settlements/SettlementConfirmView'));
const SettlementSheetView = later(() => import('../settlements/SettlementSheetView'));
const SporadicExpenseView = later(() => import('../expenses/SporadicExpenseView'));
const StatementView = later(() => import('../settlements/StatementView'));
const StockDocumentView = later(() => import('../purchasing/StockDocumentView'));

const renderUnavailable = () => <DetailsUnavailable />;

/** Draws an approval that has its record under that key. */
const needing =
  (key: string, render: BusinessRender): BusinessRender =>
  (inputData, ...rest) =>
    isRecord(inputData[key]) ? render(inputData, ...rest) : renderUnavailable();

/** For a view that takes the record and nothing else. */
const showing = (key: string, RecordView: ComponentType<{ data: FieldValue }>) =>
  needing(key, (input) => <RecordView data={input[key]} />);

const renderFee = (kind: FeeKind) => needing(kind, (input) => <FeeApplicationView kind={kind} inputData={input} />);

/** By the type of a template's field, what shows the business record that stands for it. */
const businessViews: Readonly<Record<string, BusinessRender>> = {
  agentFeeApply: renderFee('agentFeeApply'),
  batchPayApply: needing('batchAmount', (input) => <BatchPaymentView inputData={input} />),
  cashOrder: needing('cashOrder', (input) => (
    <PurchaseOrderDetailBlock hasException data={input.cashOrder} projectId={input.projectId} />
  )),
  cashProcurement: needing('cashProcurement', (input) => (
    <CashProcurementView data={input.cashProcurement} type={input.settlementMethod} />
  )),
  confirmPayment: needing('confirmPayment', (input) => <PaymentConfirmView inputData={input} />),
  confirmSettlement: needing('confirmSettlement', (input) => <SettlementConfirmView inputData={input} />),
  contactApply: showing('contactApply', ContactSheetView),
  contractApply: showing('contractApply', ContractApplyView),
  contractChangeApply: showing('contractChangeApply', ContractChangeView),
  earnestFeeApply: renderFee('earnestFeeApply'),
  enterFeeApply: renderFee('enterFeeApply'),
  EXPENSE: needing('expense', (input) => <ExpenseDetailView data={input} />),
  injuryInsurance: (input) => <InjuryInsuranceView data={input.injuryInsurance} />,
  invoice: renderUnavailable,
  laborQuantity: showing('laborQuantity', LaborQuantityView),
  laborWageSettlement: showing('laborWageSettlement', LaborWageSettlementView),
  materialApprove: needing('materialApprove', (input, processId) => (
    <MaterialApproveView data={input.materialApprove} processId={processId} />
  )),
  payApply: renderUnavailable,
  PIECEMEAL_ORDER: showing('piecemealApprove', PiecemealOrderView),
  planPayApply: showing('planPayApply', PlanPayApplyView),
  pointWorkerDeclare: showing('pointWorkerDeclare', PointWorkerDeclareView),
  purchaseRegistration: (_input, _processId, _isFixed, header) => <CallMaterialApprovalView data={header} />,
  qualifiedSuppliers: showing('qualifiedSuppliers', QualifiedSupplierView),
  rectification: renderUnavailable,
  reserveFund: (input) => <ReserveFundView data={input} />,
  rewardFine: showing('rewardFine', RewardFineView),
  settlement: needing('settlement', (input) =>
    input.settlement.version === 'V2' ? (
      <SettlementSheetView data={input.settlement} />
    ) : (
      <StatementView inputData={input} />
    ),
  ),
  shareProcureApply: needing('shareProcureApply', ({ shareProcureApply: plan }) => (
    <PurchasePlanDetailBlock hasException data={plan} projectId={plan.projectId} />
  )),
  SPORADIC_EXPENSE: needing('expense', (input) => <SporadicExpenseView data={input} />),
  stock: showing('stock', StockDocumentView),
  subcontractedQuantities: showing('subcontractedQuantities', LaborQuantityView),
};

export const getBizCompsRenderFunc = (key?: string | null) =>
  key && Object.hasOwn(businessViews, key) ? businessViews[key] : undefined;

/** A fixed quote is no business key: it stands among the plain fields. */
export const renderFixedApply = (quote: unknown) => (isRecord(quote) ? <EnquiryQuoteView data={quote} /> : null);
