import { get } from '~/utils/ApiClient';

/** What the service's own check of a business record found. */
export interface BusinessWarning {
  title?: string | null;
  success?: boolean | null;
  abnormalMsg?: readonly string[] | null;
}

export const approvalWarning = (businessType: string, businessId: string | number) =>
  get<BusinessWarning | null>('/workflow/approval/businessWarning', { businessType, businessId }, { isSilent: true });
