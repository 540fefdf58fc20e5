import type { OrderEnquiryRouteParams } from '~/screens/Inquiry/ByOrder/routes';
import type { EnquirySheetRouteParams } from '~/screens/Inquiry/Sheet/routes';
import { purchasePlans } from '../../service/data/purchaseOrders';
import type { Samples } from '../types';

const plan = purchasePlans.find('plan2');

export const enquiry: Samples<EnquirySheetRouteParams & OrderEnquiryRouteParams> = {
  EnquiryCompare: [{ orderId: 'enquiry1' }, { orderId: 'enquiry3' }],
  EnquiryCreate: [
    {},
    { orderId: 'enquiry2' },
    { planId: plan.id, planName: plan.subjectName, list: plan.infoList.slice(1, 3), launchType: 'waitList' },
  ],
  EnquiryDetail: [{ orderId: 'enquiry2' }, { orderId: 'enquiry4' }],
  EnquiryEnterCreate: [{ id: 'enquiry1' }, { id: 'enquiry1', quoteId: 'enquiry1-quote2' }],
  EnquiryMaterialCreate: [{ purchaseOrderId: 'plan2' }, { isEdit: true, id: 'plan4-quote1' }],
  EnquirySheetList: undefined,
  EnquirySupplierComparisonDetail: [
    { orderId: 'enquiry4', purchaseId: 'order5' },
    { purchaseOrderId: 'plan5', title: '临时设施材料定价单' },
  ],
  EnquirySupplierDetail: { processId: 'wf-pricing-sm5', title: '临时设施材料定价单' },
  MaterialInputPrice: [{ purchaseOrderId: 'plan2' }, { purchaseOrderId: 'plan4' }, { purchaseOrderId: 'plan3' }],
  PricingSheetList: undefined,
  ProcurementEnquiryDetail: { id: 'plan2', title: '二号楼二次结构材料采购单' },
  PurchaseOrderEnquiryList: undefined,
  PurchaseOrderQuoteList: undefined,
};
