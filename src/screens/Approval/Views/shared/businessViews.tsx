import type { ComponentType, ReactNode } from 'react';
import type { FieldValue, FormFieldSchema, FormValues } from '~/components/form/types';
import type { Loaded } from '~/components/hooks/useLoaded';
import { later } from '~/framework/later';
import type { BusinessDetail } from '~/stores/Approval/ApprovalDetailStore';
import { DetailsUnavailable } from '../parts/DetailsUnavailable';
import { isRecord, type List } from '../parts/values';
import type { FeeKind } from '../sections/FeeApplicationView';
import { ViewOnItsWay } from './detailsOnTheirWay';

/** What of an approval's header its views read. */
export interface ApprovalContent {
  template?: List<FormFieldSchema>;
  inputData?: FormValues | null;
  status?: number | null;
  /** What the service keeps beside the approval. */
  business?: Loaded<BusinessDetail>;
}

export type BusinessRender = (
  inputData: FormValues,
  processId: string | undefined,
  isFixed: boolean,
  header: ApprovalContent,
) => ReactNode;

// Each loads when an approval of its kind is opened.
const view = <Props extends object>(load: Parameters<typeof later<Props>>[0]) => later(load, ViewOnItsWay);
const BatchPaymentView = view(() => import('../payments/BatchPaymentView'));
const CallMaterialApprovalView = view(() => import('../purchasing/CallMaterialApprovalView'));
const CashProcurementView = view(() => import('./CashProcurementView'));
const ContactSheetView = view(() => import('../contracts/ContactSheetView'));
const ContractApplyView = view(() => import('../contracts/ContractApplyView'));
const ContractChangeView = view(() => import('../contracts/ContractChangeView'));
const EnquiryQuoteView = view(() => import('../purchasing/EnquiryQuoteView'));
const ExpenseDetailView = view(() => import('../expenses/ExpenseDetailView'));
const FeeApplicationView = view(() => import('../sections/FeeApplicationView'));
const InjuryInsuranceView = view(() => import('../labor/InjuryInsuranceView'));
const InvoiceCommitView = view(() => import('~/screens/Expense/Invoice/shared/InvoiceCommitView'));
const LaborQuantityView = view(() => import('../labor/LaborQuantityView'));
const LaborWageSettlementView = view(() => import('./LaborWageSettlementView'));
const MaterialApproveView = view(() => import('../purchasing/MaterialApproveView'));
const PayApplyView = view(() => import('~/screens/Payment/PlannedRequest/shared/PayApplyView'));
const PaymentConfirmView = view(() => import('../payments/PaymentConfirmView'));
const PayRequestInfo = view(() => import('~/screens/Payment/Request/shared/PayRequestInfo'));
const PiecemealOrderView = view(() => import('../purchasing/PiecemealOrderView'));
const PlanPayApplyView = view(() => import('../payments/PlanPayApplyView'));
const PointWorkerDeclareView = view(() => import('../labor/PointWorkerDeclareView'));
const PurchaseOrderDetailBlock = view(async () => ({
  default: (await import('~/screens/Procurement/shared/PurchaseOrderDetailBlock')).PurchaseOrderDetailBlock,
}));
const PurchasePlanDetailBlock = view(async () => ({
  default: (await import('~/screens/Procurement/shared/PurchasePlanDetailBlock')).PurchasePlanDetailBlock,
}));
const QualifiedSupplierView = view(() => import('../sections/QualifiedSupplierView'));
const RectificationSheet = view(async () => ({
  default: (await import('~/screens/Safety/Rectify/shared/RectificationSheet')).RectificationSheet,
}));
const ReserveFundView = view(() => import('../expenses/ReserveFundView'));
const RewardFineView = view(() => import('../labor/RewardFineView'));
const SettlementConfirmView = view(() => import('../settlements/SettlementConfirmView'));
const SettlementSheetView = view(() => import('../settlements/SettlementSheetView'));
const SporadicExpenseView = view(() => import('../expenses/SporadicExpenseView'));
const StatementView = view(() => import('../settlements/StatementView'));
const StockDocumentView = view(() => import('../purchasing/StockDocumentView'));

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
const renderRectification = needing('rectification', (input) => (
  <RectificationSheet isFromApprovalDetail dataSource={input.rectification} />
));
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
  rectification: renderRectification,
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
