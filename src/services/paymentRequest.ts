import { post } from '../utils/ApiClient';

export const contractCategories = {
  CONTRACT_LEASE: 1,
  CONTRACT_SUB: 2,
  CONTRACT_WORKER: 3,
  CONTRACT_MATERIAL: 4,
  CONTRACT_OTHER: 5,
  CONTRACT_CLIENT: 6,
} as const;

/** What has been confirmed of one payment so far. */
export interface ConfirmHistory {
  curr?: { applyAmount?: number | null; actualPaidAmount?: number | null; unpaidAmount?: number | null } | null;
  list?: { confirmDate?: string | null; confirmAmount?: number | null; confirmer?: string | null }[] | null;
}

export const getConfirmHistory = (id: string) => post<ConfirmHistory>('/contract/paymentConfirm/history/v1', { id });
