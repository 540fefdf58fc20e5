import type { EnquirySheetRouteParams } from '~/screens/Inquiry/Sheet/routes';
import { purchasePlans } from '../../service/data/purchaseOrders';
import type { Samples } from '../types';

const plan = purchasePlans.find('plan2');

export const enquirySheet: Samples<EnquirySheetRouteParams> = {
  EnquiryCompare: [{ orderId: 'enquiry1' }, { orderId: 'enquiry3' }],
  EnquiryCreate: [
    {},
    { orderId: 'enquiry2' },
    { planId: plan.id, planName: plan.subjectName, list: plan.infoList.slice(1, 3), launchType: 'waitList' },
  ],
  EnquiryDetail: [{ orderId: 'enquiry2' }, { orderId: 'enquiry4' }],
  EnquiryEnterCreate: [{ id: 'enquiry1' }, { id: 'enquiry1', quoteId: 'enquiry1-quote2' }],
  EnquirySheetList: undefined,
  EnquirySupplierComparisonDetail: [
    { orderId: 'enquiry4', purchaseId: 'order5' },
    { purchaseOrderId: 'plan5', title: '临时设施材料定价单' },
  ],
};
