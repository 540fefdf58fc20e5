import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';

/** Only what was confirmed (3) or has gone out already (4) can be inquired about. */
export const isUnconfirmed = ({ inquiryStatus }: InquiryMaterial) => ![3, 4].includes(Number(inquiryStatus));
