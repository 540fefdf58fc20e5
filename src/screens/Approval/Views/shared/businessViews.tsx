import type { ComponentType, ReactNode } from 'react';
import type { FieldValue, FormFieldSchema, FormValues } from '~/components/form/types';
import { later } from '~/framework/later';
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
const InvoiceCommitView = later(() => import('~/screens/Expense/Invoice/shared/InvoiceCommitView'));
const LaborQuantityView = later(() => import('../labor/LaborQuantityView'));
const LaborWageSettlementView = later(() => import('./LaborWageSettlementView'));
const MaterialApproveView = later(() => import('../purchasing/MaterialApproveView'));
const PayApplyView = later(() => import('~/screens/Payment/PlannedRequest/shared/PayApplyView'));
const PaymentConfirmView = later(() => import('../payments/PaymentConfirmView'));
const PayRequestInfo = later(() => import('~/screens/Payment/Request/shared/PayRequestInfo'));
const PiecemealOrderView = later(() => import('../purchasing/PiecemealOrderView'));
const PlanPayApplyView = later(() => import('../payments/PlanPayApplyView'));
const PointWorkerDeclareView = later(() => import('../labor/PointWorkerDeclareView'));
const PurchaseOrderDetailBlock = later(async () => ({
  default: (await import('~/screens/Procurement/shared/PurchaseOrderDetailBlock')).PurchaseOrderDetailBlock,
}));
const PurchasePlanDetailBlock = later(async () => ({
  default: (await import('~/screens/Procurement/shared/PurchasePlanDetailBlock')).PurchasePlanDetailBlock,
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

const renderAgentFeeApply = renderFee('agentFeeApply');
const renderBatchPayment = needing('batchAmount', (input) => <BatchPaymentView inputData={input} />);
const renderOrderCash = needing('cashOrder', (input) => (
  <PurchaseOrderDetailBlock hasException data={input.cashOrder} projectId={input.projectId} />
));
const renderProcurementCash = needing('cashProcurement', (input) => (
  <CashProcurementView data={input.cashProcurement} type={input.settlementMethod} />
));
const renderPaymentVerify = needing('confirmPayment', (input) => <PaymentConfirmView inputData={input} />);
const renderConfirmSettlement = needing('confirmSettlement', (input) => <SettlementConfirmView inputData={input} />);
const renderContact = showing('contactApply', ContactSheetView);
const renderContractApply = showing('contractApply', ContractApplyView);
const renderContractChangeApply = showing('contractChangeApply', ContractChangeView);
const renderEarnestFeeApply = renderFee('earnestFeeApply');
const renderEnterFeeApply = renderFee('enterFeeApply');
const renderExpense = needing('expense', (input) => <ExpenseDetailView data={input} />);
const renderInjuryInsurance: BusinessRender = (input) => <InjuryInsuranceView data={input.injuryInsurance} />;
const renderInvoice = needing('invoiceCommit', (input) => <InvoiceCommitView value={input.invoiceCommit} />);
const renderLaborQuantityApply = showing('laborQuantity', LaborQuantityView);
const renderLaborWageSettlementApply = showing('laborWageSettlement', LaborWageSettlementView);
const renderMaterialApproval = needing('materialApprove', (input, processId) => (
  <MaterialApproveView data={input.materialApprove} processId={processId} />
));
const renderPayApply = needing('payApply', ({ payApply, projectId }) =>
  payApply.version === 'V2' ? (
    <PayRequestInfo hasException value={payApply} />
  ) : (
    <PayApplyView isInApprovalDetail data={{ projectId, ...payApply }} />
  ),
);
const renderPiecemealApprove = showing('piecemealApprove', PiecemealOrderView);
const renderPlanPayApply = showing('planPayApply', PlanPayApplyView);
const renderPointWorkerDeclareApply = showing('pointWorkerDeclare', PointWorkerDeclareView);
const renderCallMaterialApply: BusinessRender = (_input, _processId, _isFixed, header) => (
  <CallMaterialApprovalView data={header} />
);
const renderQualifiedSuppliers = showing('qualifiedSuppliers', QualifiedSupplierView);
const renderReserveFund: BusinessRender = (input) => <ReserveFundView data={input} />;
const renderRewardFineApply = showing('rewardFine', RewardFineView);
const renderStatement = needing('settlement', (input) =>
  input.settlement.version === 'V2' ? (
    <SettlementSheetView data={input.settlement} />
  ) : (
    <StatementView inputData={input} />
  ),
);
const renderProcurementPlan = needing('shareProcureApply', ({ shareProcureApply: plan }) => (
  <PurchasePlanDetailBlock hasException data={plan} projectId={plan.projectId} />
));
const renderPiecemealExpense = needing('expense', (input) => <SporadicExpenseView data={input} />);
const renderStockDetail = showing('stock', StockDocumentView);
const renderSubcontractedQuantitiesApply = showing('subcontractedQuantities', LaborQuantityView);

/** By the type of a template's field, what shows the business record that stands for it. */
const businessViews: Readonly<Record<string, BusinessRender>> = {
  agentFeeApply: renderAgentFeeApply,
  batchPayApply: renderBatchPayment,
  cashOrder: renderOrderCash,
  cashProcurement: renderProcurementCash,
  confirmPayment: renderPaymentVerify,
  confirmSettlement: renderConfirmSettlement,
  contactApply: renderContact,
  contractApply: renderContractApply,
  contractChangeApply: renderContractChangeApply,
  earnestFeeApply: renderEarnestFeeApply,
  enterFeeApply: renderEnterFeeApply,
  EXPENSE: renderExpense,
  injuryInsurance: renderInjuryInsurance,
  invoice: renderInvoice,
  laborQuantity: renderLaborQuantityApply,
  laborWageSettlement: renderLaborWageSettlementApply,
  materialApprove: renderMaterialApproval,
  payApply: renderPayApply,
  PIECEMEAL_ORDER: renderPiecemealApprove,
  planPayApply: renderPlanPayApply,
  pointWorkerDeclare: renderPointWorkerDeclareApply,
  purchaseRegistration: renderCallMaterialApply,
  qualifiedSuppliers: renderQualifiedSuppliers,
  rectification: renderUnavailable,
  reserveFund: renderReserveFund,
  rewardFine: renderRewardFineApply,
  settlement: renderStatement,
  shareProcureApply: renderProcurementPlan,
  SPORADIC_EXPENSE: renderPiecemealExpense,
  stock: renderStockDetail,
  subcontractedQuantities: renderSubcontractedQuantitiesApply,
};

export const getBizCompsRenderFunc = (key?: string | null) =>
  key && Object.hasOwn(businessViews, key) ? businessViews[key] : undefined;

/** A fixed quote is no business key: it stands among the plain fields. */
export const renderFixedApply = (quote: unknown) => (isRecord(quote) ? <EnquiryQuoteView data={quote} /> : null);
