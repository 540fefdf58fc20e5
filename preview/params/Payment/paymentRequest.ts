import type { PaymentRequestRouteParams } from '~/screens/Payment/PlannedRequest/routes';
import { fileUrl } from '../../service/data/files';
import { handBack, type Samples } from '../types';

const sheet = {
  id: 'ct1-st2',
  settlementId: 'ct1-st2',
  settlementDate: '2026-03-25',
  settlementAmount: 130548,
  payableAmount: 104438.4,
};
const wages = { id: 'wage2', month: '2026-03', settlementWages: 18160 };
const labour = { projectId: 'p1', supplierId: 's23', contractId: 'ct5' };

const payApply = {
  ...labour,
  supplierName: '浙江诚达建筑劳务有限公司',
  contractName: '主体结构劳务分包合同',
  type: 3,
  planPaymentDate: '2026-04-15',
  paymentMethod: 1,
  bankCardNo: '33050161748300001205',
  bankCardName: '浙江诚达建筑劳务有限公司',
  openBank: '中国建设银行杭州余杭支行',
  accountObj: { type: 2, openBank: '工商银行西湖支行', bankCardNo: '1202020409900012345' },
  applyAmount: 200000,
  isDeductionAdvance: 1,
  laborWageSettlements: [wages],
  hasInvoice: 1,
  costCategory: 1,
  costCategoryInfo: [{ subjectId: 'cs-1-1-1' }],
};

export const paymentRequest: Samples<PaymentRequestRouteParams> = {
  PaymentRequestSelectList: undefined,
  PaymentRequestSelectListSearch: undefined,
  PaymentRequestCreate: [
    {},
    { id: 'plan1-s1', supplierId: 's1', planAmount: 120000 },
    { approveData: { processId: 'wf-pr2', header: { inputData: { payApply } } } },
  ],
  PaymentRequestResult: { id: 'pr1' },
  PaymentRequestShowList: undefined,
  PaymentRequestShowListSearch: undefined,
  PaymentRequestDetail: [{ id: 'pr1' }, { id: 'pr2' }],
  PaymentRequestPayList: [
    {
      paymentList: [
        {
          creator: '赵敏',
          gmtCreate: '2026-03-28 10:12',
          payAmount: 100000,
          paymentFile: [fileUrl('银行回单.jpg'), { url: fileUrl('收据.jpg') }],
          remark: '第一笔，余款待业主回款后支付',
        },
        { creator: '赵敏', gmtCreate: '2026-04-02 15:40', payAmount: 65314.5 },
      ],
    },
    {},
  ],
  StatementSelect: { projectId: 'p1', supplierId: 's1', initData: [sheet], callBack: handBack },
  StatementDetail: { initData: [sheet] },
  StatementSalarySelect: { ...labour, initData: [wages], callBack: handBack },
  StatementSalaryDetail: { initData: [wages] },
  LaborWageSettlement: { id: 'wage2' },
};
