import type { ReactNode } from 'react';
import type { FormFieldSchema, FormValues } from '../../../components/form/types';
import { DetailsUnavailable } from '../parts/DetailsUnavailable';
import type { List } from '../parts/values';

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

const renderUnavailable = () => <DetailsUnavailable />;

export const renderFixedApply = (_record: unknown) => <DetailsUnavailable />;

const businessViews: Readonly<Record<string, BusinessRender>> = {
  payApply: renderUnavailable,
  contractApply: renderUnavailable,
  planPayApply: renderUnavailable,
  materialApprove: renderUnavailable,
  qualifiedSuppliers: renderUnavailable,
  batchPayApply: renderUnavailable,
  confirmPayment: renderUnavailable,
  agentFeeApply: renderUnavailable,
  earnestFeeApply: renderUnavailable,
  enterFeeApply: renderUnavailable,
  confirmSettlement: renderUnavailable,
  settlement: renderUnavailable,
  reserveFund: renderUnavailable,
  EXPENSE: renderUnavailable,
  SPORADIC_EXPENSE: renderUnavailable,
  purchaseRegistration: renderUnavailable,
  PIECEMEAL_ORDER: renderUnavailable,
  stock: renderUnavailable,
  rectification: renderUnavailable,
  contractChangeApply: renderUnavailable,
  laborQuantity: renderUnavailable,
  laborWageSettlement: renderUnavailable,
  subcontractedQuantities: renderUnavailable,
  pointWorkerDeclare: renderUnavailable,
  rewardFine: renderUnavailable,
  contactApply: renderUnavailable,
  cashProcurement: renderUnavailable,
  cashOrder: renderUnavailable,
  invoice: renderUnavailable,
  injuryInsurance: renderUnavailable,
  shareProcureApply: renderUnavailable,
};

export const getBizCompsRenderFunc = (key?: string | null) =>
  key && Object.hasOwn(businessViews, key) ? businessViews[key] : undefined;
