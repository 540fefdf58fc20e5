import { materials } from '../service/data/materials';
import type { FormSample } from './formSamples';

const ofProject = {
  attribute: 2,
  project: { id: 'p1', projectId: 'p1', projectName: '滨江花园三期' },
  projectId: 'p1',
  projectName: '滨江花园三期',
};

/** Reimbursements, and what hangs on invoices. */
export const expenseSamples: Record<string, FormSample> = {
  EXPENSE: {
    label: '报销',
    name: 'expense',
    value: {
      title: '三月现场零星开支',
      ...ofProject,
      amount: 1628.5,
      isDeduction: 1,
      summaryId: 'pc2',
      cashPurpose: '零星材料及现场临时用工垫付',
      cashBalance: 8650.5,
      costCategory: 1,
      subjectId: 'cs-1-2-3',
      content: '现场零星材料、货车运费及工人饮用水',
      invoiceList: [{ id: 'iv2', number: '24332000000184538', billingAmountTax: 101 }],
      detailsList: [
        {
          reimbursementItem: '购买扎丝、铁钉',
          supplierId: 's3',
          supplierName: '杭州余杭区良渚街道顺达建筑材料经营部（个体工商户）',
          documentQuantity: 2,
          amount: '128.5',
        },
        { reimbursementItem: '临时货车运费（含装卸及过路过桥费）', amount: '1450' },
      ],
    },
  },
  SPORADIC_EXPENSE: {
    label: '零星费用报销',
    name: 'expense',
    value: {
      ...ofProject,
      title: '零星采购报销',
      amount: 1150,
      content: '外架补充扣件',
      detailsList: [
        {
          reimbursementItem: '零星费用报销',
          supplierId: 's1',
          supplierName: '杭州恒固钢材有限公司',
          documentQuantity: 1,
          amount: 1150,
        },
      ],
      materialDetails: [
        { ...materials[0], count: '12', price: '85', applyCount: 10, purchasePrice: 82 },
        { ...materials[1], count: '2', price: '65', applyCount: 8, origin: '2' },
      ],
    },
  },
};
