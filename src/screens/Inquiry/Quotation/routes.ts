import type { FormProject } from '~/components/hooks/useFormProject';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { QuotedMaterial, QuoteSubjectRow } from '~/services/Inquiry/quotation';
import type { SupplierChoice } from '~/stores/Inquiry/QuotationStore';
import { lightOptions } from '~/theme/headers';

export interface QuotationRouteParams {
  QuoteList: undefined;
  SupplierQuotes: { data: QuoteSubjectRow; onRefresh?: () => unknown };
  AppointSupplier: FormProject & {
    inquirySubjectId: string;
    /** The materials that a supplier is appointed for. */
    checkedList?: readonly QuotedMaterial[];
    /** The screen stays while what this starts runs, and when that fails. */
    onSelect?: (suppliers: SupplierChoice[]) => unknown;
  };
}

export const quotationRoutes: Routes<QuotationRouteParams> = {
  QuoteList: route(() => import('./QuoteList'), {
    path: 'inquiry/quotes',
    options: lightOptions('询价列表', {}, true),
  }),
  SupplierQuotes: route(() => import('./SupplierQuotes'), {
    options: (props) => lightOptions(`${props.route.params.data?.inquirySubjectName ?? '供应商'}报价`)(props),
  }),
  AppointSupplier: route(() => import('./AppointSupplier'), { options: lightOptions('指定供应商') }),
};
