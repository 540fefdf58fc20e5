import type { FormProject } from '~/components/hooks/useFormProject';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { type HeaderProps, lightOptions } from '~/theme/headers';

interface Opened extends FormProject {
  title?: string;
  onRefresh?: () => unknown;
}

export interface OrderEnquiryRouteParams {
  /** A new quote on the order `purchaseOrderId`, or with `isEdit` a change of the quote `id`. */
  EnquiryMaterialCreate: Opened & { purchaseOrderId?: string; isEdit?: boolean; id?: string };
  EnquirySupplierDetail: { processId: string; title?: string };
  MaterialInputPrice: Opened & { purchaseOrderId: string };
  PricingSheetList: undefined;
  ProcurementEnquiryDetail: Opened & { id: string };
  PurchaseOrderEnquiryList: undefined;
  PurchaseOrderQuoteList: undefined;
}

const titled = (title: string) => lightOptions(title, {}, true);
const titledByOpener = (fallback: string) => (props: HeaderProps<Opened>) =>
  titled(props.route.params.title || fallback)(props);

export const orderEnquiryRoutes: Routes<OrderEnquiryRouteParams> = {
  EnquiryMaterialCreate: route(() => import('./EnquiryMaterialCreate'), { options: titled('录入线下报价') }),
  EnquirySupplierDetail: route(() => import('./EnquirySupplierDetail'), { options: titledByOpener('材料定价单') }),
  MaterialInputPrice: route(() => import('./MaterialInputPrice'), { options: titledByOpener('录入报价/选定供应商') }),
  PricingSheetList: route(() => import('./PricingSheetList'), {
    path: 'enquiry/pricingSheets',
    options: titled('查看供应商'),
  }),
  ProcurementEnquiryDetail: route(() => import('./ProcurementEnquiryDetail'), {
    options: titledByOpener('采购单询价'),
  }),
  PurchaseOrderEnquiryList: route(() => import('./PurchaseOrderEnquiryList'), {
    path: 'enquiry/orders',
    options: titled('采购单询价'),
  }),
  PurchaseOrderQuoteList: route(() => import('./PurchaseOrderQuoteList'), {
    path: 'enquiry/quotes',
    options: titled('录入报价/选定供应商'),
  }),
};
