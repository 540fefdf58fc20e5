import type { OrderEnquiryRouteParams } from '~/screens/Inquiry/ByOrder/routes';
import type { Samples } from '../types';

export const orderEnquiry: Samples<OrderEnquiryRouteParams> = {
  EnquiryMaterialCreate: [{ purchaseOrderId: 'plan2' }, { isEdit: true, id: 'plan4-quote1' }],
  EnquirySupplierDetail: { processId: 'wf-pricing-sm5', title: '临时设施材料定价单' },
  MaterialInputPrice: [{ purchaseOrderId: 'plan2' }, { purchaseOrderId: 'plan4' }, { purchaseOrderId: 'plan3' }],
  PricingSheetList: undefined,
  ProcurementEnquiryDetail: { id: 'plan2', title: '二号楼二次结构材料采购单' },
  PurchaseOrderEnquiryList: undefined,
  PurchaseOrderQuoteList: undefined,
};
