import { groupBy } from '~/utils/ArrayHelper';
import { sumOf } from '~/utils/amounts';
import { containing } from '../collection';
import { batchPayment, paymentConfirmations } from '../data/approvalRecords';
import { daysAgo } from '../data/dates';
import { file, fileUrl } from '../data/files';
import { openRequests, payments } from '../data/payments';
import { type Endpoints, page, Refusal } from '../types';

export const payment: Endpoints = {
  'POST /contract/applyPayment/batch/get/v1': () => ({
    ...batchPayment,
    auditStatus: 1,
    list: batchPayment.list.map((line) => ({ ...line, hasInvoiceText: line.hasInvoice ? '增值税专票' : '无发票' })),
  }),
  'POST /contract/app/cost/payment/page/v1': ({ projectId, supplierName, ...paging }) => {
    const found = payments.filter({ projectId, supplierName: containing(supplierName) });
    const records = groupBy(found, (one) => one.applyOrderNo ?? one.id).map(({ data }) => ({
      ...data[0],
      amount: sumOf(data, 'amount'),
      ...(data[0].applyOrderNo ? { source: 2, sourceText: '申请付款' } : { source: 1, sourceText: '直接付款' }),
    }));
    return page(records, paging);
  },
  'GET /contract/app/cost/payment/get/v1': ({ id }) => {
    const { payDate, remark, ...paid } = payments.find(id);
    return { ...paid, paymentDate: payDate, remarks: remark, payOrders: ['银行回单.jpg', '收据.jpg'].map(fileUrl) };
  },
  'POST /contract/payment/list/v2': ({ applyOrderNo }) => {
    const request = openRequests().find(({ id }) => id === applyOrderNo);
    if (!request) throw new Refusal('付款申请单不存在或已被删除');
    const { applyUserName, applyAmount, applyDate, type } = request;
    const paid = payments.filter({ applyOrderNo }).reverse();
    const { supplierName, contractId, contractName, category } = paid[0];
    return {
      supplierName,
      contractId,
      contractName,
      category,
      applyUserName,
      applyAmount,
      isAdvanceText: type === 4 ? '是' : '否',
      planPaymentDate: applyDate,
      actualPaidAmount: sumOf(paid, 'amount'),
      paymentList: paid.map(({ amount, payDate, remark }) => ({
        payAmount: amount,
        payDate,
        remark,
        paymentFile: [file('银行回单.jpg')],
      })),
    };
  },
  'POST /contract/paymentConfirm/history/v1': ({ id }) => {
    const index = paymentConfirmations.findIndex((one) => one.id === id);
    const { applyAmount } = batchPayment.list[index];
    const { confirmAmount } = paymentConfirmations[index];
    return {
      curr: { applyAmount, actualPaidAmount: confirmAmount, unpaidAmount: applyAmount - confirmAmount },
      list: [{ confirmDate: daysAgo(4), confirmAmount, confirmer: '赵敏' }],
    };
  },
};
