import { materials } from '../service/data/materials';
import type { FormSample } from './formSamples';

const ofProject = {
  attribute: 2,
  project: { id: 'p1', projectId: 'p1', projectName: '滨江花园三期' },
  projectId: 'p1',
  projectName: '滨江花园三期',
};

const numeric = { keyboardType: 'numeric', placeholder: '请输入' };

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
  invoiceForm: {
    label: '发票明细',
    comConfig: {
      placeholder: '请填写发票明细',
      hasTotal: true,
      fixed: true,
      columns: [
        { label: '数量', dataIndex: 'quantity', type: 'numberInput' },
        { label: '单价(元)', dataIndex: 'unitPrice', type: 'numberInput', width: 120, align: 'flex-end' },
        {
          label: '金额(元)',
          dataIndex: 'billingAmount',
          width: 120,
          required: true,
          align: 'flex-end',
          comConfig: numeric,
        },
        { label: '税率', dataIndex: 'taxRate', width: 90, comConfig: { ...numeric, unit: '%' } },
        { label: '税额', dataIndex: 'taxAmount', width: 120, align: 'flex-end', comConfig: { editable: false } },
        { label: '小计', dataIndex: 'totalAmount', width: 120, comConfig: { editable: false } },
      ],
    },
    value: [
      {
        name: '*黑色金属冶炼压延品*热轧带肋钢筋',
        specification: 'HRB400E Φ20',
        unitName: '吨',
        quantity: '35.26',
        unitPrice: '3850',
        billingAmount: 135751,
        taxRate: '13',
        taxAmount: '17647.63',
        totalAmount: '153398.63',
      },
      { name: '*运输服务*运费', billingAmount: '1200', taxRate: '9', taxAmount: '108.00', totalAmount: '1308.00' },
    ],
  },
  enquiryMaterialEdit: {
    label: '材料报价',
    comConfig: {
      placeholder: '请填写报价',
      columns: [
        { label: '数量', dataIndex: 'consumption' },
        {
          label: '报价(元)',
          dataIndex: 'quotePrice',
          type: 'singleInput',
          required: true,
          comConfig: { keyboardType: 'numeric', isLock: true },
        },
        { label: '小计', dataIndex: 'subtotal', align: 'flex-end' },
        { label: '需要日期', dataIndex: 'needDate', type: 'date' },
        { label: '备注', dataIndex: 'remark', type: 'textarea', width: 120 },
      ],
    },
    value: [
      { ...materials[0], consumption: '12.5', quotePrice: '3850', needDate: '2026-04-12' },
      { ...materials[1], consumption: 260, quotePrice: 512.5, status: 1, needDate: '2026-04-20', remark: '分两车送' },
      { ...materials[2], consumption: 40 },
    ],
  },
  repairForm: {
    label: '维修/丢失明细',
    comConfig: {
      placeholder: '请选择租赁物',
      materialOrigins: { tabKeys: ['leasesRepair'], supplierId: 's5' },
      columns: [
        { label: '维修内容', dataIndex: 'repairName', type: 'repairContent', required: true, width: 110 },
        {
          label: '数量',
          dataIndex: 'count',
          type: 'numberInput',
          required: true,
          width: 100,
          comConfig: {
            placeholder: '请输入',
            compareList: [{ key: 'remainingQuantity', title: '仅剩', hasLow: false, showTotalNum: true }],
          },
        },
        { label: '备注', dataIndex: 'remark', type: 'singleInput', width: 120 },
      ],
    },
    value: [
      { ...materials[3], remainingQuantity: 12, repairName: '弯曲校正', count: '15' },
      { ...materials[3], remainingQuantity: 12, repairName: '丢失赔偿', count: '2', remark: '三号楼北侧' },
      { ...materials[4], remainingQuantity: 300 },
    ],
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
