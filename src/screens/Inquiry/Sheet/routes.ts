import type { FormProject } from '~/components/hooks/useFormProject';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { FromPlanParams } from '~/screens/Procurement/Order/routes';
import { lightOptions } from '~/theme/headers';

export interface SheetParams {
  /** The enquiry sheet. */
  orderId: string;
  /** After the sheet has changed. */
  onRefresh?: () => unknown;
}

export interface EnquirySheetRouteParams {
  EnquiryCompare: SheetParams;
  /** Changes the sheet `orderId`, or writes a new one. */
  EnquiryCreate: FromPlanParams & Partial<SheetParams>;
  EnquiryDetail: SheetParams;
  EnquiryEnterCreate: FormProject & {
    /** The enquiry sheet. */
    id: string;
    /** The quote to change. */
    quoteId?: string;
    onRefresh?: () => unknown;
  };
  EnquirySheetList: undefined;
  /** The quotes of an enquiry sheet as they led to the order `purchaseId`, or those on a purchase order itself. */
  EnquirySupplierComparisonDetail: { title?: string; projectId?: string } & (
    | (SheetParams & { purchaseId?: string })
    | { purchaseOrderId: string }
  );
}

const titled = (title: string) => lightOptions(title, {}, true);

export const enquirySheetRoutes: Routes<EnquirySheetRouteParams> = {
  EnquiryCompare: route(() => import('./EnquiryCompare'), { options: titled('询价结果') }),
  EnquiryCreate: route(() => import('./EnquiryCreate'), {
    options: (props) => titled(props.route.params.orderId ? '修改询价单' : '新建询价单')(props),
  }),
  EnquiryDetail: route(() => import('./EnquiryDetail'), { options: titled('询价单') }),
  EnquiryEnterCreate: route(() => import('./EnquiryEnterCreate'), { options: titled('录入线下报价') }),
  EnquirySheetList: route(() => import('./EnquirySheetList'), { path: 'enquiry/sheets', options: titled('询价单') }),
  EnquirySupplierComparisonDetail: route(() => import('./EnquirySupplierComparisonDetail'), {
    options: (props) => titled(props.route.params.title ?? '')(props),
  }),
};
