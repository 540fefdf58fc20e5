import type { FormValues } from '~/components/form/types';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { ApprovalSuitType } from '~/services/Approval/approval';

const suitType = ApprovalSuitType.CONTACT_APPLY;

/** Looked up anew with every change of the sheet. */
export function useSheetApprovers(project: { projectId?: string }, values: FormValues | undefined) {
  const inputData = values
    ? { contact: { ...values, ...project, suitType }, suitType }
    : { materialApprove: { projectId: project.projectId } };
  return useApprovers({ suitType, inputData });
}
