import type { InvoiceRouteParams } from '~/screens/Expense/Invoice/routes';
import type { InvoiceConfirmRouteParams } from '~/screens/Expense/InvoiceConfirm/routes';
import { fileUrl } from '../../service/data/files';
import { invoices } from '../../service/data/invoices';
import { handBack, type Samples } from '../types';

const categoryList = [
  { id: 'cs-1-2-1', name: '钢材' },
  { id: 'cs-1-2-2', name: '商品混凝土' },
];

export const invoice: Samples<InvoiceRouteParams & InvoiceConfirmRouteParams> = {
  InvoiceIndex: [{}, { id: 'iv53' }],
  InvoiceListScreen: [{}, { entranceType: 'company' }],
  InvoiceDetail: [{ id: 'iv53' }, { id: 'iv55' }, { id: 'iv56' }, { id: 'iv57' }],
  InvoiceDetailApproval: { id: 'iv53', data: invoices.find('iv53'), onRefresh: handBack },

  InvoiceDetailContent: [
    { imageUrls: ['钢材发票.jpg', '工程款发票.jpg'].map(fileUrl), edit: true },
    { imageUrlData: JSON.stringify([fileUrl('模糊的发票.jpg')]) },
    { id: 'iv3', pageComeFrom: 1, onRefresh: handBack },
    { id: 'iv59', processId: 'wf-iv59', reset: true },
  ],
  InvoiceCategoryDetail: {
    costTotle: 19210,
    categoryList,
    selectCategoryList: [{ subjectId: 'cs-1-2-1', subjectName: '钢材', amount: '12000' }],
    callback: handBack,
  },
  InvoiceAddSuccess: undefined,
};
