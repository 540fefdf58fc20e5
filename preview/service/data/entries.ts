/** The groups in the order in which the workbench shows them: whose functions they hold, and in which colour. */
export const entryGroups = {
  审批: { scope: 'approval', color: '#E07B2E' },
  材料: { scope: 'project', color: '#2E9C9C' },
  采购: { scope: 'project', color: '#3A79EF' },
  询价: { scope: 'project', color: '#1F8FD6' },
  收料: { scope: 'project', color: '#33A06F' },
  仓库: { scope: 'project', color: '#4F8A8B' },
  合同: { scope: 'project', color: '#7A5FD0' },
  付款: { scope: 'project', color: '#C2554D' },
  发票费用: { scope: 'project', color: '#D4663A' },
  机械租赁: { scope: 'project', color: '#C98A1B' },
  劳务: { scope: 'project', color: '#B5651D' },
  供应商: { scope: 'company', color: '#6C7BE0' },
  行政办公: { scope: 'company', color: '#33A06F' },
  数据中心: { scope: 'company', color: '#3A79EF' },
  安全: { scope: 'project', color: '#B4572E' },
  项目管理: { scope: 'project', color: '#5B6B8C' },
  监管: { scope: 'company', color: '#C2554D' },
  设置: { scope: 'company', color: '#7A8699' },
} as const;

export type EntryGroup = keyof typeof entryGroups;

/** A way in from the workbench. The link is a route's path or name, with a query where the screen needs one. */
export const entries: [name: string, link: string, group: EntryGroup][] = [
  // 审批
  ['费用申请', 'approval/apply?flowId=flow-fee', '审批'],
  ['费用报销', 'approval/apply?flowId=flow-expense', '审批'],
  ['零星报销', 'approval/apply?flowId=flow-sporadic', '审批'],
  ['用章申请', 'approval/apply?flowId=flow-seal', '审批'],
  ['我发起的', 'approval/index', '审批'],
  ['抄送我的', 'approval/copyToMe', '审批'],

  // 材料
  ['材料看板', 'material/board', '材料'],
  ['采购申请', 'materialApply/index?hasRecords=true', '材料'],
  ['用料申请', 'materialApply/list', '材料'],
  ['尾料管理', 'tailings/index', '材料'],

  // 采购
  ['待采购材料', 'procurement/wait', '采购'],
  ['采购计划', 'procurement/plans', '采购'],
  ['采购单', 'procurement/purchaseOrders', '采购'],
  ['零星采购', 'piecemeal/create', '采购'],
  ['零星记录', 'piecemeal/records', '采购'],
  ['现金登记', 'cashPurchase/create', '采购'],
  ['现金记录', 'cashPurchase/records', '采购'],
  ['材料叫料', 'callMaterial/create', '采购'],
  ['叫料记录', 'callMaterial/records', '采购'],
  ['采购记录', 'procurement/purchaseRecords', '采购'],
  ['待采购列表', 'procurement/waitingPlans', '采购'],
  ['采购登记', 'procurement/register', '采购'],

  // 询价
  ['询价单', 'enquiry/sheets', '询价'],
  ['采购单询价', 'enquiry/orders', '询价'],
  ['选定供应商', 'enquiry/quotes', '询价'],
  ['定价单', 'enquiry/pricingSheets', '询价'],
  ['材料询价', 'inquiry/materials', '询价'],
  ['询价采购', 'inquiry/purchase', '询价'],
  ['确认材料', 'inquiry/confirm', '询价'],
  ['询价列表', 'inquiry/quotes', '询价'],

  // 收料
  ['材料收货', 'receiving/index', '收料'],
  ['待收料', 'receiving/waiting', '收料'],
  ['按单收料', 'receiving/byOrder', '收料'],
  ['收料记录', 'receiving/materialRecords', '收料'],
  ['收料确认', 'receiving/sheets', '收料'],
  ['收料单', 'receiving/orders', '收料'],
  ['手动收料', 'receiving/create', '收料'],

  // 仓库
  ['入库', 'warehouse/in', '仓库'],
  ['出库', 'warehouse/out', '仓库'],
  ['库存查询', 'warehouse/query', '仓库'],
  ['仓库管理', 'warehouse/manage', '仓库'],
  ['待归还', 'warehouse/return', '仓库'],

  // 合同
  ['合同台账', 'contract/index', '合同'],
  ['合同审批', 'contract/contractRequest', '合同'],
  ['签署合同', 'contract/sign', '合同'],
  ['甲方合同', 'contract/projects?type=1', '合同'],
  ['支出合同', 'contract/projects?type=2', '合同'],
  ['合同模板', 'contract/contractTemplate', '合同'],
  ['补充合同', 'contract/subDetail?id=ct12&title=补充合同', '合同'],
  ['合同附件', 'contract/attachments?id=ct1', '合同'],
  ['上传联系单', 'contactSheet/create', '合同'],
  ['联系单列表', 'contactSheet/list', '合同'],

  // 付款
  ['申请付款', 'payment/create', '付款'],
  ['付款申请单', 'payment/index', '付款'],
  ['排款计划', 'payment/plans', '付款'],
  ['结算管理', 'payment/settlements', '付款'],
  ['付款记录', 'payment/records', '付款'],
  ['排款资金', 'payment/planFunds?planId=plan1', '付款'],
  [
    '排款搜索',
    'SearchPaymentPlanList?planId=plan1&isEditable=1&remote=true&searchKey=supplierName&placeholder=请输入供应商名称&cacheKey=PaymentPlanDetailCacheKey',
    '付款',
  ],
  ['按排款申请', 'payment/plannedSuppliers', '付款'],
  ['申请列表', 'payment/plannedRequests', '付款'],
  [
    '支付明细',
    'PaymentRequestPayList?paymentList=[{"creator":"赵敏","gmtCreate":"2026-03-28 10:12","payAmount":100000,"remark":"第一笔"}]',
    '付款',
  ],

  // 发票费用
  ['发票登记', 'invoice/index', '发票费用'],
  ['发票列表', 'invoice/list', '发票费用'],
  ['发票管理', 'invoice/manage', '发票费用'],
  ['备用金申请', 'pettyCash/apply', '发票费用'],
  ['待关联合同', 'invoice/pending', '发票费用'],
  ['已录入发票', 'invoice/entered', '发票费用'],
  ['现金使用', 'pettyCash/cashUses', '发票费用'],

  // 机械租赁
  ['机械台班登记', 'machine/index', '机械租赁'],
  ['租赁费用登记', 'dailyLease/create', '机械租赁'],
  ['钢管盘扣登记', 'lease/scaffold/create', '机械租赁'],
  ['租赁统计', 'lease/statistics', '机械租赁'],
  ['台班登记', 'machine/quick', '机械租赁'],
  ['机械台班记录', 'machine/records', '机械租赁'],
  ['租赁记录', 'dailyLease/records', '机械租赁'],
  ['其他费用登记', 'otherFees/create', '机械租赁'],
  ['其他费用记录', 'otherFees/records', '机械租赁'],
  ['钢管盘扣记录', 'lease/scaffold/records', '机械租赁'],

  // 劳务
  ['劳务管理', 'labour/index', '劳务'],
  ['工人录入', 'workers/entry', '劳务'],
  ['工时记录', 'workingHours/index', '劳务'],
  ['工时管理', 'workload/index', '劳务'],
  ['施工分项', 'subitem/index', '劳务'],
  ['我的工资', 'wage/personal', '劳务'],
  ['劳务工程量', 'labour/register', '劳务'],
  ['分包工程量', 'subcontract/register', '劳务'],

  // 供应商
  ['采购首页', 'procurement/index', '供应商'],
  ['收货订单', 'procurement/deliveries', '供应商'],

  // 行政办公
  ['登记发票', 'invoice/index?entranceType=company', '行政办公'],
  ['公司发票', 'invoice/list?entranceType=company', '行政办公'],
  ['收文', 'document/received', '行政办公'],
  ['发文', 'document/sent', '行政办公'],
  ['考勤打卡', 'attendance/index', '行政办公'],
  ['APP考勤', 'attendance/appRecords', '行政办公'],
  ['考勤规则', 'attendance/sampleRules', '行政办公'],
  ['拜访记录', 'visit/drafts', '行政办公'],
  ['销售日报', 'visit/salesDaily', '行政办公'],

  // 数据中心
  ['公司看板', 'companyBoard/index', '数据中心'],
  ['项目健康', 'projectHealth/index', '数据中心'],
  ['首页模块', 'dataCenter/homeModules', '数据中心'],
  ['产值记录', 'dataCenter/output', '数据中心'],
  ['收支流水', 'dataCenter/balance', '数据中心'],
  ['发票清单', 'dataCenter/invoices', '数据中心'],
  ['发票详情', 'dataCenter/invoice?id=iv3', '数据中心'],
  ['往来供应商', 'dataCenter/supplier?id=s1&supplierType=4', '数据中心'],

  // 安全
  ['安全检查', 'safety/index', '安全'],
  ['安全计划', 'safety/plans', '安全'],
  ['安全风险', 'safety/risks', '安全'],
  ['问题整改单', 'rectify/index', '安全'],
  ['新增巡检', 'inspection/create', '安全'],
  ['巡检记录', 'inspection/index', '安全'],

  // 项目管理
  ['工作足迹', 'workbench/footprint?projectId=p1', '项目管理'],
  ['岗位权限', 'permission/posts', '项目管理'],
  ['倒数日', 'countdown/index', '项目管理'],
  ['扫码上传', 'file/qrcodeUpload?key=web1&max=9', '项目管理'],
  ['使用情况', 'permission/usage', '项目管理'],
  ['项目日报', 'diary/projectDaily', '项目管理'],
  ['施工日志', 'constructionLog/calendar', '项目管理'],
  ['日志总览', 'constructionLog/overview', '项目管理'],
  ['项目管理', 'ProjectManager', '项目管理'],
  ['切换公司', 'message/switchCompany', '项目管理'],
  ['进度管理', 'schedule/index', '项目管理'],
  ['进度计划', 'schedule/chart', '项目管理'],
  ['进度报表', 'schedule/report', '项目管理'],

  // 监管
  ['管理建议', 'manager/suggest', '监管'],
  ['我的催办', 'supervision/myUrges', '监管'],
  ['使用异常', 'supervision/abnormalUsage', '监管'],
  ['异常项目', 'supervision/exceptionProjects', '监管'],
  ['监管设置', 'supervision/setting', '监管'],

  // 设置
  ['常用设置', 'commonEdit/index?type=company&maxNum=11', '设置'],
  ['OA入口', 'commonEdit/index?type=approval&maxNum=11', '设置'],
];
