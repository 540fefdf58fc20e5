/**
 * The groups in the order in which the workbench shows them: whose functions they hold, and in which colour.
 * The company works with the newer forms; the older ones, which some still use, have a group of their own.
 */
export const entryGroups = {
  审批: { scope: 'approval', color: '#E07B2E' },
  采购: { scope: 'project', color: '#3A79EF' },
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
  旧版单据: { scope: 'project', color: '#7A8699' },
  设置: { scope: 'company', color: '#7A8699' },
} as const;

export type EntryGroup = keyof typeof entryGroups;

/** What a new person finds first on a project's home page. */
export const everyday = ['施工日志', '材料叫料', '按单收料', '排款计划', '付款记录', '岗位权限'];

/**
 * A way in from the workbench. The link is a route's path or name, with a query where the screen needs one;
 * the picture is one of the icon library.
 */
export const entries: [name: string, link: string, group: EntryGroup, picture: string][] = [
  // 审批
  ['费用申请', 'approval/apply?flowId=flow-fee', '审批', 'hand-coins'],
  ['费用报销', 'approval/apply?flowId=flow-expense', '审批', 'receipt-text'],
  ['零星报销', 'approval/apply?flowId=flow-sporadic', '审批', 'receipt'],
  ['用章申请', 'approval/apply?flowId=flow-seal', '审批', 'stamp'],
  ['我发起的', 'approval/index', '审批', 'send'],
  ['抄送我的', 'approval/copyToMe', '审批', 'copy-check'],

  // 采购
  ['采购申请', 'materialApply/index?hasRecords=true', '采购', 'clipboard-pen'],
  ['用料申请', 'materialApply/list', '采购', 'package-plus'],
  ['待采购材料', 'procurement/wait', '采购', 'package-search'],
  ['采购计划', 'procurement/plans', '采购', 'calendar-check'],
  ['待采购列表', 'procurement/waitingPlans', '采购', 'list-todo'],
  ['询价单', 'enquiry/sheets', '采购', 'file-search'],
  ['采购单', 'procurement/purchaseOrders', '采购', 'shopping-cart'],
  ['材料叫料', 'callMaterial/create', '采购', 'megaphone'],
  ['叫料记录', 'callMaterial/records', '采购', 'list-clock'],
  ['零星采购', 'piecemeal/create', '采购', 'shopping-bag'],
  ['零星记录', 'piecemeal/records', '采购', 'rotate-ccw-clock'],
  ['现金登记', 'cashPurchase/create', '采购', 'banknote'],
  ['现金记录', 'cashPurchase/records', '采购', 'wallet'],
  ['材料看板', 'material/board', '采购', 'chart-column'],
  ['尾料管理', 'tailings/index', '采购', 'recycle'],

  // 收料
  ['按单收料', 'receiving/byOrder', '收料', 'clipboard-check'],
  ['手动收料', 'receiving/create', '收料', 'hand'],
  ['收料记录', 'receiving/materialRecords', '收料', 'file-clock'],

  // 仓库
  ['入库', 'warehouse/in', '仓库', 'arrow-down-to-line'],
  ['出库', 'warehouse/out', '仓库', 'arrow-up-from-line'],
  ['库存查询', 'warehouse/query', '仓库', 'boxes'],
  ['仓库管理', 'warehouse/manage', '仓库', 'warehouse'],
  ['待归还', 'warehouse/return', '仓库', 'undo-2'],

  // 合同
  ['合同台账', 'contract/index', '合同', 'book-text'],
  ['合同审批', 'contract/contractRequest', '合同', 'file-pen'],
  ['签署合同', 'contract/sign', '合同', 'signature'],
  ['甲方合同', 'contract/projects?type=1', '合同', 'handshake'],
  ['支出合同', 'contract/projects?type=2', '合同', 'file-output'],
  ['合同模板', 'contract/contractTemplate', '合同', 'file-stack'],
  ['补充合同', 'contract/subDetail?id=ct12&title=补充合同', '合同', 'file-plus'],
  ['合同附件', 'contract/attachments?id=ct1', '合同', 'files'],
  ['上传联系单', 'contactSheet/create', '合同', 'file-up'],
  ['联系单列表', 'contactSheet/list', '合同', 'mails'],

  // 付款
  ['排款计划', 'payment/plans', '付款', 'calendar-range'],
  ['排款资金', 'payment/planFunds?planId=plan1', '付款', 'landmark'],
  ['申请付款', 'payment/create', '付款', 'credit-card'],
  ['付款申请单', 'payment/index', '付款', 'badge-japanese-yen'],
  ['付款记录', 'payment/records', '付款', 'list-checks'],
  ['结算管理', 'payment/settlements', '付款', 'calculator'],

  // 发票费用
  ['发票登记', 'invoice/index', '发票费用', 'receipt-japanese-yen'],
  ['发票列表', 'invoice/list', '发票费用', 'list-ordered'],
  ['发票管理', 'invoice/manage', '发票费用', 'layers'],
  ['备用金申请', 'pettyCash/apply', '发票费用', 'wallet-cards'],
  ['待关联合同', 'invoice/pending', '发票费用', 'file-exclamation-point'],
  ['已录入发票', 'invoice/entered', '发票费用', 'badge-check'],
  ['现金使用', 'pettyCash/cashUses', '发票费用', 'banknote-arrow-up'],

  // 机械租赁
  ['机械台班登记', 'machine/index', '机械租赁', 'tractor'],
  ['租赁费用登记', 'dailyLease/create', '机械租赁', 'calendar-clock'],
  ['钢管盘扣登记', 'lease/scaffold/create', '机械租赁', 'construction'],
  ['租赁统计', 'lease/statistics', '机械租赁', 'chart-pie'],
  ['台班登记', 'machine/quick', '机械租赁', 'clock-plus'],
  ['机械台班记录', 'machine/records', '机械租赁', 'cog'],
  ['租赁记录', 'dailyLease/records', '机械租赁', 'book-open'],
  ['其他费用登记', 'otherFees/create', '机械租赁', 'badge-plus'],
  ['其他费用记录', 'otherFees/records', '机械租赁', 'book-bookmark'],
  ['钢管盘扣记录', 'lease/scaffold/records', '机械租赁', 'brick-wall'],

  // 劳务
  ['劳务管理', 'labour/index', '劳务', 'hard-hat'],
  ['班组信息', 'team/index', '劳务', 'users-round'],
  ['工人库', 'workers/index', '劳务', 'book-user'],
  ['工人录入', 'workers/entry', '劳务', 'id-card'],
  ['工时记录', 'workingHours/index', '劳务', 'clock'],
  ['工时管理', 'workload/index', '劳务', 'calendar-days'],
  ['施工分项', 'subitem/index', '劳务', 'list-tree'],
  ['工资发放', 'wage/pay', '劳务', 'japanese-yen'],
  ['工资统计', 'wage/summary', '劳务', 'chart-bar'],
  ['我的工资', 'wage/personal', '劳务', 'hand-coins'],
  ['劳务工程量', 'labour/register', '劳务', 'ruler'],
  ['分包工程量', 'subcontract/register', '劳务', 'ruler-dimension-line'],

  // 供应商
  ['采购首页', 'procurement/index', '供应商', 'store'],
  ['收货订单', 'procurement/deliveries', '供应商', 'package-open'],

  // 行政办公
  ['登记发票', 'invoice/index?entranceType=company', '行政办公', 'receipt-japanese-yen'],
  ['公司发票', 'invoice/list?entranceType=company', '行政办公', 'files'],
  ['收文', 'document/received', '行政办公', 'inbox'],
  ['发文', 'document/sent', '行政办公', 'mail-open'],
  ['考勤打卡', 'attendance/index', '行政办公', 'map-pin-check'],
  ['APP考勤', 'attendance/appRecords', '行政办公', 'smartphone'],
  ['考勤规则', 'attendance/sampleRules', '行政办公', 'clipboard-clock'],
  ['拜访记录', 'visit/drafts', '行政办公', 'person-walking'],
  ['销售日报', 'visit/salesDaily', '行政办公', 'newspaper'],

  // 数据中心
  ['公司看板', 'companyBoard/index', '数据中心', 'chart-no-axes-combined'],
  ['项目列表', 'project/list', '数据中心', 'building'],
  ['日志汇总', 'diary/companySummary', '数据中心', 'notebook-text'],
  ['项目健康', 'projectHealth/index', '数据中心', 'heart-pulse'],
  ['首页模块', 'dataCenter/homeModules', '数据中心', 'layout-grid'],
  ['产值记录', 'dataCenter/output', '数据中心', 'chart-column-increasing'],
  ['收支流水', 'dataCenter/balance', '数据中心', 'arrow-down-up'],
  ['发票清单', 'dataCenter/invoices', '数据中心', 'receipt'],
  ['发票详情', 'dataCenter/invoice?id=iv3', '数据中心', 'file-search'],
  ['往来供应商', 'dataCenter/supplier?id=s1&supplierType=4', '数据中心', 'building-2'],

  // 安全
  ['安全检查', 'safety/index', '安全', 'shield-check'],
  ['安全计划', 'safety/plans', '安全', 'shield-plus'],
  ['安全风险', 'safety/risks', '安全', 'triangle-alert'],
  ['问题整改单', 'rectify/index', '安全', 'wrench'],
  ['新增巡检', 'inspection/create', '安全', 'eye'],
  ['巡检记录', 'inspection/index', '安全', 'clipboard-list'],

  // 项目管理
  ['工作足迹', 'workbench/footprint?projectId=p1', '项目管理', 'footprints'],
  ['岗位权限', 'permission/posts', '项目管理', 'key-round'],
  ['倒数日', 'countdown/index', '项目管理', 'hourglass'],
  ['扫码上传', 'file/qrcodeUpload?key=web1&max=9', '项目管理', 'qr-code'],
  ['使用情况', 'permission/usage', '项目管理', 'chart-line'],
  ['项目日报', 'diary/projectDaily', '项目管理', 'newspaper'],
  ['施工日志', 'diary/index', '项目管理', 'notebook-pen'],
  ['点人员机械', 'diary/headcount', '项目管理', 'users'],
  ['日志总览', 'constructionLog/overview', '项目管理', 'library-big'],
  ['项目管理', 'ProjectManager', '项目管理', 'settings-2'],
  ['切换公司', 'message/switchCompany', '项目管理', 'arrow-left-right'],
  ['进度管理', 'schedule/index', '项目管理', 'chart-gantt'],
  ['进度计划', 'schedule/chart', '项目管理', 'chart-no-axes-gantt'],
  ['进度报表', 'schedule/report', '项目管理', 'chart-column'],

  // 监管
  ['管理建议', 'manager/suggest', '监管', 'lightbulb'],
  ['我的催办', 'supervision/myUrges', '监管', 'bell-ring'],
  ['异常清单', 'supervision/exceptions', '监管', 'triangle-alert'],
  ['异常提醒', 'supervision/reminders', '监管', 'bell-dot'],
  ['使用异常', 'supervision/abnormalUsage', '监管', 'smartphone'],
  ['异常项目', 'supervision/exceptionProjects', '监管', 'siren'],
  ['监管设置', 'supervision/setting', '监管', 'sliders-horizontal'],

  // 旧版单据
  ['日志日历', 'constructionLog/calendar', '旧版单据', 'calendar-days'],
  ['采购记录', 'procurement/purchaseRecords', '旧版单据', 'clipboard-list'],
  ['采购登记', 'procurement/register', '旧版单据', 'clipboard-plus'],
  ['采购单询价', 'enquiry/orders', '旧版单据', 'search-check'],
  ['选定供应商', 'enquiry/quotes', '旧版单据', 'user-check'],
  ['定价单', 'enquiry/pricingSheets', '旧版单据', 'tag'],
  ['材料询价', 'inquiry/materials', '旧版单据', 'tags'],
  ['询价采购', 'inquiry/purchase', '旧版单据', 'shopping-basket'],
  ['确认材料', 'inquiry/confirm', '旧版单据', 'package-check'],
  ['询价列表', 'inquiry/quotes', '旧版单据', 'list-filter'],
  ['材料收货', 'receiving/index', '旧版单据', 'truck'],
  ['待收料', 'receiving/waiting', '旧版单据', 'timer'],
  ['收料确认', 'receiving/sheets', '旧版单据', 'file-check'],
  ['收料单', 'receiving/orders', '旧版单据', 'file-text'],
  ['按排款申请', 'payment/plannedSuppliers', '旧版单据', 'calendar-plus'],
  ['申请列表', 'payment/plannedRequests', '旧版单据', 'list'],
  [
    '排款搜索',
    'SearchPaymentPlanList?planId=plan1&isEditable=1&remote=true&searchKey=supplierName&placeholder=请输入供应商名称&cacheKey=PaymentPlanDetailCacheKey',
    '旧版单据',
    'search',
  ],
  [
    '支付明细',
    'PaymentRequestPayList?paymentList=[{"creator":"赵敏","gmtCreate":"2026-03-28 10:12","payAmount":100000,"remark":"第一笔"}]',
    '旧版单据',
    'coins',
  ],

  // 设置
  ['常用设置', 'commonEdit/index?type=company&maxNum=11', '设置', 'settings'],
  ['OA入口', 'commonEdit/index?type=approval&maxNum=11', '设置', 'stamp'],
];
