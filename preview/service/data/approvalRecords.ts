import { daysAgo, timeAgo } from './dates';
import { file, fileUrl } from './files';
import { materials } from './materials';
import { projects } from './projects';
import { accountOf, suppliers } from './suppliers';

// Business records as approvals carry them, for the kinds that no other sample area starts.

const [rebar, concrete, , pipe, cement] = materials;
const [steelworks, mixers, , , hire] = suppliers.map(({ supplierName }) => supplierName);
const project = { projectId: 'p1', projectName: projects[0].name };
const labor = { supplierName: '浙江诚达建筑劳务有限公司', contractName: '主体结构劳务分包合同' };
const inBudget = { origin: 1, source: 1 };

const crane = {
  ...inBudget,
  materialName: '塔式起重机',
  specification: 'QTZ80',
  unit: '台',
  quantity: 2,
  unitPriceTax: 22000,
  periodBilling: 10,
  periodType: 4,
  totalPriceTax: 468000,
  additionalCostsList: [
    { date: daysAgo(21), type: 1, amount: 30000, amount2: 30000, remark: '进出场及安拆费' },
    { date: daysAgo(21), type: -1, amount: 2000, amount2: -2000, remark: '春节停工减免' },
  ],
};

const contractMaterials = [
  {
    ...rebar,
    ...inBudget,
    brand: '中天',
    quantity: 100,
    unitPriceTax: 3920,
    totalPriceTax: 392000,
    consumption: 120,
    surplusAvailableQuantity: 34,
  },
  {
    materialName: '镀锌扎丝',
    specification: '22#',
    unit: '捆',
    origin: 1,
    source: 2,
    quantity: 200,
    unitPriceTax: 45,
    totalPriceTax: 9000,
    remark: '随车配送',
  },
];

const contract = {
  ...project,
  template: 'standard',
  socialCreditCode: '91330110MA2KX7P41B',
  ...accountOf('s1'),
  taxRate: 13,
  earlyWarningRatio: 80,
  nature: 1,
  projectMoney: '每月25日对账，次月15日前支付上月对账金额的80%，余款于主体封顶后三个月内付清。',
  partyAContactPersonList: [{ name: '林晓燕', phone: '13805710002' }],
  partyBContactPersonList: [{ name: '沈立新', phone: '13905710001' }],
  contractAccessoryList: [file('合同正文（双方盖章扫描件）.pdf'), file('营业执照.jpg')],
};

export const materialContract = {
  ...contract,
  id: 'ct1',
  category: 4,
  categoryText: '材料合同',
  materialType: 1,
  contractName: '钢材采购合同',
  partyBUnit: steelworks,
  amountTaxIncluded: 401000,
  amountTaxFree: 354867.26,
  taxAmount: 46132.74,
  costCategory: 1,
  costCategoryInfo: [{ subjectId: 'cs-1-2-1' }],
  budgetMaterialList: contractMaterials,
  performanceBondList: [
    {
      marginType: '履约保证金',
      paymentNode: '合同签订',
      dateText: '7',
      dateType: '日内',
      marginAmount: 20050,
      marginRatio: 5,
    },
  ],
};

export const rejectedContract = {
  ...materialContract,
  id: 'ct-rejected',
  contractNumber: 'CL-2026-031',
  contractName: '二号楼钢材采购合同',
  partyBId: suppliers[0].supplierId,
};

export const leaseContract = {
  ...contract,
  id: 'ct4',
  category: 1,
  categoryText: '租赁合同',
  contractName: '塔吊租赁合同',
  partyBUnit: hire,
  amountTaxIncluded: 468000,
  amountTaxFree: 414159.29,
  taxAmount: 53840.71,
  budgetLeaseList: [crane],
};

export const contractChange = {
  category: 4,
  materialType: 1,
  contractName: '钢材采购合同',
  contractNumber: 'CL-2026-018',
  partyBUnit: steelworks,
  reason: '地下车库顶板设计变更，钢筋用量增加。',
  budgetMaterialList: contractMaterials,
};

export const contactSheet = {
  contactNo: 'LX-2026-007',
  promoter: '王建军',
  contactTime: daysAgo(16),
  statusText: '已确认',
  costAdjust: 1,
  costAdjustText: '增加',
  costAdjustAmount: 36800,
  durationAdjust: -1,
  durationAdjustText: '缩短',
  durationAdjustDays: 3,
  accessories: [file('工程联系单.pdf')],
  remark: '二号楼基坑支护改用钢板桩。',
};

export const rejectedContactSheet = {
  ...contactSheet,
  contactNo: 'LX-2026-006',
  promoter: '陈国强',
  statusText: '发起',
};

export const qualifiedSupplier = {
  name: mixers,
  supplierTypeIdNames: [{ supplierTypeName: '材料供应商' }, { supplierTypeName: '机械租赁商' }],
  socialCreditCode: '91330100MA27W3D58K',
  legalPerson: '许海盛',
  businessScope: '商品混凝土、预拌砂浆的生产、销售及泵送',
  registerCapital: 5000,
  address: { provinceName: '浙江省', cityName: '杭州市', areaName: '余杭区', street: '仁和街道东山路88号' },
  bankCardNo: '1202020709900215836',
  openBank: '中国工商银行杭州仁和支行',
  contactsInfo: [{ contactUser: '许芳', contactPhone: '13905710002' }],
  certificationInfo: [file('营业执照.jpg'), file('预拌混凝土专业承包资质证书.pdf')],
};

export const tenderFee = (margin: number) => ({
  projectName: '未来科技城第三幼儿园新建工程',
  margin,
  payee: '杭州市公共资源交易中心',
  account: '3301040160008775421',
  payeeBank: '杭州银行市民中心支行',
  deadline: daysAgo(-5),
  depositPayer: '公司',
  leader: '陈国强',
  leaderPhone: '13805710001',
  idCard: '330110198203150000',
  contractor: '王建军',
  contractorPhone: '13805710003',
  balnkAccount: '公司基本户',
  agent: '浙江建正工程咨询有限公司',
  agentPhone: '0571-88001234',
  depositFile: [file('招标公告.pdf')],
  remark: '汇款时请注明项目编号。',
});

const payees = [
  { supplierName: steelworks, paymentContent: '十一月钢材款', contractName: '钢材采购合同' },
  { supplierName: mixers, paymentContent: '地下室底板混凝土款', contractName: '商品混凝土供应合同' },
];

export const batchPayment = {
  batchAmount: {
    prevPeriodAmount: 1260000,
    currPeriodAmount: 800000,
    currApplyAmount: 580000,
    projectSurplusAmount: 1480000,
    paymentFile: [file('资金计划表.xlsx'), file('对账单.jpg')],
  },
  list: [
    {
      ...payees[0],
      applyAmount: 200000,
      accumulateSettlementAmount: 331960,
      contractPaidAmount: 0,
      isAdvanceText: '月结',
      hasInvoice: 1,
      contractAmount: 401000,
      paymentRatio: 0,
      contractBalanceAmount: 331960,
      contractInvoiceAmount: 200000,
    },
    {
      ...payees[1],
      applyAmount: 380000,
      accumulateSettlementAmount: 609805,
      contractPaidAmount: 265314.5,
      isLitigation: 1,
      isAdvanceText: '月结',
      hasInvoice: 0,
      contractAmount: 651700,
      paymentRatio: 0.407111,
      contractBalanceAmount: 344490.5,
      contractInvoiceAmount: 265314.5,
    },
  ],
};

export const paymentConfirmations = payees.map((payee, index) => ({
  ...payee,
  ...project,
  id: `confirm${index + 1}`,
  confirmAmount: [120000, 300000][index],
  applyTime: timeAgo(18),
}));

export const reconciliation = {
  contracts: [
    {
      contractName: '钢材采购合同',
      receiptCount: 1,
      type: 1,
      totalPrice: 331460,
      payableAmountPercent: 80,
      payableAmount: 265168,
      costCategory: 1,
      costCategoryInfo: [{ subjectName: '钢材' }],
      remark: '已与磅单核对。',
      items: [
        {
          materialName: '螺纹钢',
          unit: '吨',
          receiptDate: daysAgo(32),
          receiptCount: 86,
          price: 3860,
          totalPrice: 331960,
          files: [file('磅单.jpg')],
        },
      ],
      increaseCostItems: [{ date: daysAgo(32), typeText: '扣减', remark: '锈蚀扣款', amount2: -500 }],
    },
    {
      contractName: '塔吊租赁合同',
      isLitigation: 1,
      receiptCount: 1,
      type: 3,
      totalPrice: 45200,
      payableAmountPercent: 100,
      payableAmount: 45200,
      costCategory: 2,
      costCategoryInfo: [
        { subjectName: '塔吊租赁', reconciliationAmount: 44000, payableAmount: 44000 },
        { subjectName: '挖掘机台班', reconciliationAmount: 1200, payableAmount: 1200 },
      ],
      items: [
        {
          materialName: '塔式起重机',
          unit: '台',
          receiptDate: daysAgo(38),
          receiptCount: 2,
          price: 22000,
          totalPrice: 44000,
        },
      ],
      otherLease: [
        {
          receiptDate: daysAgo(24),
          materialName: '基础清理',
          receiptCount: 1,
          price: 1200,
          increaseCost: 0,
          totalPrice: 1200,
        },
      ],
    },
  ],
};

export const rewardFine = {
  ...labor,
  teamName: '钢筋班组',
  date: daysAgo(20),
  rewardFineType: 2,
  rewardFineTypeText: '处罚',
  amount: 500,
  reason: '高处作业未系安全带',
  accessories: [file('现场照片.jpg')],
};

export const pointWork = {
  ...labor,
  dispatchTeamName: '杂工班组',
  useDate: daysAgo(17),
  totalQuantity: 5,
  totalAmount: 1340,
  useDesc: '暴雨后清理基坑积水及淤泥',
  smallWorker: [
    { name: '刘福生', quantity: 2, price: 220, amount: 440 },
    { name: '张来顺', quantity: 1, price: 220, amount: 220 },
  ],
  bigWorker: [{ name: '李德海', quantity: 2, price: 340, amount: 680 }],
  bearTeams: [
    { teamName: '钢筋班组', percent: 50, amount: 670 },
    { teamName: '木工班组', percent: 50, amount: 670 },
  ],
  accessories: [file('派工单.jpg')],
};

export const wageSheet = {
  ...labor,
  teamName: '钢筋班组',
  month: daysAgo(42).slice(0, 7),
  settlementWages: 18160,
  detailList: [
    {
      workerName: '李德海',
      position: '钢筋工',
      attendanceDays: 28,
      wageStandard: 340,
      payableWages: 9520,
      actualWages: 9520,
      bankCard: '6217001540012345678',
      idCard: '342423197905120000',
    },
    {
      workerName: '孙永贵',
      position: '钢筋工',
      attendanceDays: 27,
      wageStandard: 320,
      payableWages: 8640,
      actualWages: 8640,
      bankCard: '6217001540087654321',
      idCard: '342423198511030000',
    },
  ],
};

export const quantities = (subjectName: string, content: string, unit: string, settlementPrice: number) => ({
  ...labor,
  subjectName,
  periodStart: daysAgo(52),
  periodEnd: daysAgo(22),
  outputValue: 60 * settlementPrice,
  quantityFile: [file('工程量确认单.pdf')],
  items: [
    {
      content,
      unit,
      contractCount: 400,
      completeCount: 60,
      lastCount: 140,
      totalCount: 200,
      settlementPrice,
      outputValue: 60 * settlementPrice,
      lastOutputValue: 140 * settlementPrice,
      totalOutputValue: 200 * settlementPrice,
    },
  ],
});

export const injury = {
  ...project,
  teamName: '木工班组',
  workerName: '胡长明',
  age: 47,
  gender: 1,
  phone: '13705710036',
  idCard: '511324197908210000',
  address: '四川省南充市仪陇县金城镇',
  dangerTime: timeAgo(19),
  injuredPart: '左手食指',
  accidentLocation: '二号楼木工加工棚',
  accidentCategory: '机械伤害',
  accidentCause: '操作圆盘锯时木方回弹，手指被锯片划伤。',
  accidentConfirmInfo: [file('诊断证明.jpg'), file('劳动合同.pdf')],
};

export const statement = {
  type: 2,
  settlementDay: daysAgo(15),
  supplierName: labor.supplierName,
  settlementAmount: 54840,
  payableAmount: 43872,
  settlementFile: [file('劳务结算单.pdf')],
  multiContract: [
    {
      contractName: labor.contractName,
      subjectName: '钢筋班组',
      settlementAmount: 54840,
      payableAmount: 43872,
      outputValue: 54000,
      wages: 18160,
      temporaryWorker: 1340,
      rewards: -500,
      behalfPayAmount: 0,
      items: [{ name: '钢筋制作绑扎', quantity: 60, price: 900, totalPrice: 54000 }],
      laborWage: [wageSheet],
      pointWorker: [pointWork],
      rewardFine: [rewardFine],
    },
  ],
};

/** By a settlement's type. */
const settledContracts: Record<number, { contractId?: string; contractName: string }> = {
  1: { contractId: 'ct14', contractName: '挖掘机租赁合同' },
  3: { contractId: 'ct5', contractName: labor.contractName },
  4: { contractId: 'ct2', contractName: '商品混凝土供应合同' },
  6: { contractName: '无' },
};

const sheet = (
  id: string,
  type: number,
  name: string,
  supplierName: string,
  subjectName: string,
  settlementAmount: number,
) => ({
  id,
  type,
  name,
  supplierName,
  settlementAmount,
  version: 'V2',
  payableAmount: settlementAmount,
  settlementDay: daysAgo(14),
  ...settledContracts[type],
  costCategory: 1,
  subjectObj: [{ subjectName }],
  creatorName: '蒋文博',
  gmtCreate: timeAgo(14),
});

const receipt = (id: string, days: number, receiptCount: number) => {
  const totalPrice = receiptCount * 465.5;
  return {
    id,
    name: daysAgo(days).replaceAll('-', ''),
    signTime: timeAgo(days),
    totalPrice,
    deliverImages: [file('送货单.jpg')],
    itemList: [
      { ...concrete, receiptCount, price: 465.5, totalPrice, subjectName: '商品混凝土', subjectAmount: totalPrice },
    ],
  };
};

export const earlierSettlements = [{ id: 'st0', name: '十月混凝土', settlementAmount: 4655, creatorName: '蒋文博' }];

export const receiptSheet = {
  ...sheet('st1', 4, '十一月混凝土', mixers, '商品混凝土', 98255),
  orders: [receipt('ro1', 36, 120), receipt('ro2', 27, 80)],
  otherFees: [
    { name: '泵车加班费', sumSymbol: 1, amount: 800 },
    { name: '方量差扣款', sumSymbol: -1, amount: 300 },
  ],
  totalIncreaseAmount: 4655,
  increaseItems: [{ name: '上期补结', amount: 4655, bizType: 1, receiptOrderIds: ['st0'], projectId: 'p1' }],
};

const shift = (price: number, workingHours: number, subjectAmount: number) => ({
  supplierMaterial: 'excavator',
  materialName: '挖掘机',
  specification: 'PC200',
  periodType: 1,
  periodTypeText: '工时',
  subjectId: 'cs-1-3-2',
  subjectName: '挖掘机台班',
  price,
  workingHours,
  totalPrice: price * workingHours,
  subjectAmount,
});

export const machineSheet = {
  ...sheet('st2', 1, '十一月挖机', hire, '挖掘机台班', 4240),
  orders: [
    {
      id: 'ms1',
      name: '基坑开挖',
      jobDate: daysAgo(34),
      materials: [{ unit: '台', subjectAmount: 2680 }],
      itemList: [shift(260, 8, 2680), shift(300, 2, 2680)],
    },
    {
      id: 'ms2',
      name: '场地平整',
      jobDate: daysAgo(30),
      materials: [{ unit: '台', subjectAmount: 1560 }],
      itemList: [shift(260, 6, 1560)],
    },
  ],
};

export const laborSheet = {
  ...sheet('st4', 3, '十一月钢筋班组', labor.supplierName, '钢筋工', 54000),
  laborSettlementType: 1,
  teamName: '钢筋班组',
  orders: [
    {
      id: 'qs1',
      name: '二号楼',
      quantityTypeText: '工程量',
      startDate: daysAgo(52),
      endDate: daysAgo(22),
      totalPrice: 54000,
      itemList: [{ content: '钢筋制作绑扎', receiptCount: 60, unit: '吨', price: 900, totalPrice: 54000 }],
    },
  ],
};

export const dayWorkSheet = {
  ...sheet('st7', 3, '十一月木工点工', labor.supplierName, '木工', 5240),
  laborSettlementType: 2,
  teamName: '木工班组',
  orders: [
    {
      id: 'dw1',
      itemList: [
        { content: '地下室模板清理', receiptCount: 12, unit: '工日', price: 320, totalPrice: 3840 },
        { content: '夜间抢工支模', receiptCount: 4, unit: '工日', price: 400, totalPrice: 1600, remark: '含夜班补贴' },
      ],
    },
  ],
  deductionItems: [{ name: '工具损耗', amount: 200 }],
};

const rentPeriod = { startDate: daysAgo(51), endDate: daysAgo(22) };

export const leaseSheet = {
  ...sheet('st6', 6, '十一月钢管租赁', hire, '周转材料', 240),
  ...rentPeriod,
  orders: [
    {
      id: 'lg1',
      type: 1,
      totalPrice: 180,
      itemList: [
        {
          ...pipe,
          ...rentPeriod,
          reducedCount: 300,
          reducedUnitValue: 1,
          chargeUnit: '米',
          receiptCount: 300,
          days: 30,
          price: 0.02,
          totalPrice: 180,
        },
      ],
    },
    {
      id: 'lg2',
      type: 5,
      totalPrice: 60,
      itemList: [{ ...pipe, repairName: '调直', receiptCount: 40, price: 1.5, totalPrice: 60 }],
    },
  ],
};

export const reserveFund = {
  ...project,
  id: 'rf1',
  title: '十二月备用金',
  purpose: '零星材料垫付',
  amount: 10000,
  bankCardNo: '6222081202003456789',
  bank: '工商银行文一路支行',
};

const claim = {
  ...project,
  attribute: 2,
  isDeduction: 1,
  cashPurpose: '零星材料及现场临时用工垫付',
  cashBalance: 8650.5,
  costCategory: 1,
};

export const expense = {
  ...claim,
  title: '十一月差旅费',
  amount: 1000.5,
  content: '赴宁波考察电缆供应商',
  subjectId: 'cs-2-1-2',
  invoiceList: [
    {
      id: 'iv2',
      invoiceDate: daysAgo(24),
      number: '24332000000184538',
      billingAmountTax: 1000.5,
      counterPartyName: '宁波海逸酒店有限公司',
    },
  ],
  detailsList: [{ reimbursementItem: '住宿费', documentQuantity: 1, amount: 1000.5 }],
};

export const sporadicExpense = {
  ...claim,
  title: '零星水泥报销',
  amount: 860,
  content: '修补临时道路',
  subjectId: 'cs-1-2-2',
  materialDetails: [{ ...cement, count: 2, price: 430 }],
};

export const fixedQuote = {
  supplierName: steelworks,
  itemList: [
    { ...rebar, consumption: 30, quotePrice: 3820, subtotal: '114600', needDate: daysAgo(-7) },
    { ...pipe, consumption: 500, quotePrice: 17.2, subtotal: '8600', needDate: daysAgo(-10) },
  ],
};

export const requisition = {
  id: 'out1',
  opType: 2,
  stockOutType: 1,
  typeText: '领用出库',
  operator: '吴思远',
  stockName: '一号仓库',
  date: daysAgo(13),
  recipient: '李德海',
  recipientName: '钢筋班组',
  usedPart: '二号楼三层',
  amount: 21100,
  photos: [fileUrl('领料单.jpg')],
  remarks: '钢管用后归还。',
  itemInfoVOList: [
    { ...rebar, outCount: 5, price: 3860, amount: 19300, isReturn: 0 },
    { ...pipe, outCount: 100, price: 18, amount: 1800, isReturn: 1 },
  ],
};

export const wastage = {
  opType: 2,
  stockOutType: 3,
  typeText: '损耗出库',
  operator: '陈国强',
  stockName: '一号仓库',
  date: daysAgo(13),
  amount: 360,
  remarks: '拆架时弯折，无法调直。',
  itemInfoVOList: [
    { ...pipe, id: 'w1-sm4', stockId: 'w1', stockName: '一号仓库', outCount: 20, price: 18, amount: 360 },
  ],
};

export const callOrder = {
  ...project,
  id: 'call1',
  status: 0,
  creatorName: '王建军',
  calledDate: timeAgo(13),
  approachDate: timeAgo(-2),
  supplierName: mixers,
  remark: '早上七点前到场，从东门进。',
  itemsList: [{ ...concrete, id: 'call1-1', brand: '海盛', applyCount: 90, count: 80, calledCount: 80 }],
};

export const smallPurchase = {
  ...project,
  id: 'small1',
  supplierId: suppliers[2].supplierId,
  supplierName: suppliers[2].supplierName,
  contactUser: suppliers[2].contacts,
  arrivalDate: daysAgo(15),
  settlementMethodText: '现金支付',
  remark: '修补临时道路急用。',
  items: [
    {
      ...cement,
      id: 'small1-1',
      count: 2,
      applyCount: 1.5,
      price: 430,
      procurementPrice: 860,
      materialFile: [file('水泥.jpg')],
    },
  ],
};
