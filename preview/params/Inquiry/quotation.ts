import type { QuotationRouteParams } from '~/screens/Inquiry/Quotation/routes';
import { handBack, type Samples } from '../types';

export const quotation: Samples<QuotationRouteParams> = {
  AppointSupplier: { inquirySubjectId: 'subject1', onSelect: handBack },
  QuoteList: undefined,
  SupplierQuotes: {
    data: { inquirySubjectId: 'subject1', inquirySubjectName: '钢材', supplierCounts: 3 },
    onRefresh: handBack,
  },
};
