import type { InquiryRouteParams } from '~/screens/Inquiry/ByCategory/routes';
import { handBack, type Samples } from '../types';

export const categoryInquiry: Samples<InquiryRouteParams> = {
  CategorySelect: { material: { supplierMaterial: 'sm7', name: '安全帽' }, onRefresh: handBack },
  InquiryDetail: [
    { inquirySubjectId: 'subject1', type: 2 },
    { inquirySubjectId: 'subject2', type: 1 },
  ],
  InquiryMaterialConfirm: {},
  InquiryPurchase: undefined,
  NoCategoryMaterial: { onRefresh: handBack },
};
