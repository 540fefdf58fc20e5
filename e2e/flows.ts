import type { Page } from 'playwright-core';
import { excessOfStart, screenCodeRun } from './start';

type Open = (path: string, params?: object, more?: Record<string, string>) => Promise<unknown>;

/** What people do, from start to end; a step that can't be done fails the flow. */
export const flows: Record<string, (page: Page, open: Open) => Promise<void>> = {
  打开一个页面时不执行其他页面的代码: async (page, open) => {
    await open('UpdatePage');
    await page.getByText('立即更新体验').waitFor();
    const screens = await screenCodeRun(page);
    if (screens.join() !== 'src/screens/Workbench/Home/UpdatePage.tsx')
      throw new Error(`多执行了：${screens.join('、')}`);
  },
  首页只带它需要的代码: async (page, open) => {
    let goOn = () => {};
    const held = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    // The page shows without what follows its first frame.
    await page.route(/(routeTable|featureStores)\.bundle/, (route) => held.then(() => route.continue()));
    const loaded = open('PersonalProject', undefined, { code: 'lazy' });
    await page.getByText('滨江花园三期').first().waitFor();
    await page.getByText('其他功能').waitFor();
    const excess = await excessOfStart(page);
    goOn();
    await loaded;
    if (excess.length) throw new Error(`首页多带了\n${excess.join('\n')}`);
  },
  '调整排款金额并发起审批，列表里多一个审批中': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('PaymentPlanList');
    await tap('待排款');
    await tap('调整金额');
    await page.getByLabel('杭州恒固钢材有限公司排款金额').fill('200000');
    await page.getByText('超出本月最大可用余额').waitFor();
    await page.getByLabel('杭州恒固钢材有限公司排款金额').fill('100000.5');
    await tap('完成修改');
    await tap('发起审批');
    await tap('确认提交');
    await tap('查看排款计划');
    await page.getByText('445,000.50', { exact: true }).waitFor();
    await page.getByText('审批中').nth(1).waitFor();
  },
  地址写错时说明原因: async (page, open) => {
    await open('NoSuchPage');
    await page.getByText(/没有名为“NoSuchPage”的页面/).waitFor();
  },
  '把预算外材料关联到预算，再次打开看板时待关联少一种': async (page, open) => {
    await open('MaterialBoard');
    await page.getByText(/^仍有9种材料未确认/).waitFor();
    await page.getByText('预算外待关联').first().tap();
    await page.getByText('处理', { exact: true }).first().tap();
    await page.getByText('黄砂').tap();
    await page.getByText(/我已知晓/).tap();
    await page.getByText('完成关联').tap();
    await page.getByText('已处理材料').tap();
    await page.getByText('安全帽').waitFor();
    await open('MaterialBoard');
    await page.getByText(/^仍有8种材料未确认/).waitFor();
  },
  从公司数据走到项目看板和一项待处理工作: async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('MainTab');
    await tap('数据中心');
    await tap('公司数据');
    await page.getByLabel('更多').first().tap();
    await tap('滨江花园三期');
    // Other flows decide approvals meanwhile: any that waits will do.
    const work = page.getByText(/^[^的]{2,4}的\S*(申请|申报|申请单)$/).locator('visible=true');
    await work.first().tap();
    await page.getByText('审批进度').locator('visible=true').first().waitFor();
    await page.getByLabel('返回').locator('visible=true').last().tap();
    await page
      .getByText(/^待处理工作：\d+$/)
      .locator('visible=true')
      .waitFor();
  },
  '申请预付款，发起审批并通过': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('PayRequestTypeSelect');
    await page.getByText('请先选择款项类型').waitFor();
    await tap('预付款');
    await page.getByLabel('单据名称').fill('电缆定金');
    await tap('收款单位');
    await tap('宁波东方线缆销售有限公司');
    await tap('合同');
    await tap('无');
    await page.getByLabel('申请支付金额(元)').fill('2000');
    await tap('单分类');
    await tap('分类明细');
    for (const text of ['税金', '提交', '确定', '发起审批', '提交审批', '确定', '审批详情', '通过', '确定'])
      await tap(text);
    await page.getByText('已同意').locator('visible=true').first().waitFor();
    await page.getByLabel('返回').locator('visible=true').last().tap();
    await page.getByText('陈国强发起的付款申请', { exact: true }).locator('..').getByText('已通过').waitFor();
  },
  '给木工班组发基本工资，审批通过后计入累计工资': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('WageLabor');
    const total = page.getByText('累计通过总工资(元)').locator('..');
    const [before] = (await total.innerText()).split('\n');
    for (const text of [
      '发放申请',
      '发放类型',
      '基本工资',
      '确定',
      '选择月份',
      '确定',
      '选择班组',
      '木工班组',
      '下一步',
    ])
      await tap(text);
    await tap('胡建平');
    await tap('确定');
    await page.getByText(/^上工时间/).waitFor();
    await tap('确定');
    await page.getByText('申请成功').waitFor();
    await page.getByText('审批中', { exact: true }).locator('visible=true').first().tap();
    for (const text of ['通过', '确定']) await tap(text);
    await page.getByText('已同意').locator('visible=true').first().waitFor();
    await page.getByLabel('返回').locator('visible=true').last().tap();
    await total.filter({ hasNotText: before }).waitFor();
  },
  '改整个班组的工时，上报后不能重复上报': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    const report = async () => {
      await page.getByLabel('更多').locator('visible=true').last().tap();
      await tap('工时上报');
    };
    await open('WorkloadList');
    for (const text of ['全选', '修改工时', '上班工时', '8小时', '确定', '确认修改']) await tap(text);
    await page.getByText('修改成功').waitFor();
    await report();
    await tap('下一步');
    await page.getByText('缺勤').first().waitFor();
    await tap('提交');
    await page.getByText('再想想').waitFor();
    await tap('提交');
    await page.getByText('提交成功').waitFor();
    await report();
    await page.getByText(/^您已经提交了工时上报审批/).waitFor();
    await tap('确定');
    await page.getByText('修改工时').locator('visible=true').waitFor();
  },
  签署合同后在台账里找到它并送审: async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('ContractSignList');
    await tap('二次结构劳务合同');
    await page.getByLabel('合同名称').waitFor();
    await tap('签署');
    await tap('提交');
    await page.getByText('签署成功').waitFor();
    await open('ContractLedger');
    await tap('二次结构劳务合同');
    await tap('送审');
    await page.getByLabel('送审合同金额').fill('538000');
    await tap('保存');
    await page.getByText('送审成功').waitFor();
  },
  切换公司后各页都换成新公司: async (page, open) => {
    await open('MainTab');
    await page.getByText('待整改').waitFor();
    await page.getByLabel('通讯录').tap();
    await page.getByText(/^工程管理部/).waitFor();
    await page.getByText('浙江筑安建设集团有限公司').locator('visible=true').tap();
    await page.getByText('筑安控股集团有限公司').tap();
    await page.getByText(/^第1项目部/).waitFor();
    await page.getByLabel('待办', { exact: true }).tap();
    await page.getByText('暂无待办', { exact: true }).waitFor();
  },
  '发起费用申请，撤销后重新发起': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('ApprovalApply', { flowId: 'flow-fee' });
    await tap('请选择');
    await tap('滨江花园三期');
    await page.getByPlaceholder('请输入申请金额').fill('8000');
    await page.getByText('会签').waitFor();
    await page.getByPlaceholder('请输入申请事由').fill('临时用电整改');
    await tap('提交');
    await tap('撤销');
    await tap('确定');
    await tap('重新发起');
    await page.getByText('会签').waitFor();
    await tap('提交');
    await page.getByText('催办').waitFor();
  },
  '无单据收料：超收的材料经审批后提交': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('SelectMaterialCategory');
    for (const text of ['土建材料', '钢材', '螺纹钢', '请选择供应商', '杭州恒固钢材有限公司']) await tap(text);
    await page.getByLabel('螺纹钢收料数量').fill('40');
    await page.getByLabel('拍摄单据照片').tap();
    await page.getByLabel('删除图片').waitFor();
    await tap('提交审批');
    await page.getByText('审批中').waitFor();
    await open('ReceivingOrderList');
    await page.getByText('收料数量：40', { exact: true }).tap();
    await page.getByText('审批通过').waitFor();
    await tap('提交');
    await tap('确定');
    await page.getByText('提交成功').waitFor();
  },
  '从采购首页按供应商收料，剩余可收的数量随之减少': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('ProcurementHome');
    for (const text of ['供应商', '杭州恒固钢材有限公司', '黄砂', '选好了']) await tap(text);
    await page.getByLabel('黄砂收料数量').fill('2');
    await page.getByLabel('拍摄上传送货单照片').tap();
    await page.getByText(/上传送货单照片\(\s*1/).waitFor();
    await tap('结束收料');
    await tap('是');
    await page.getByText('提交成功').waitFor();
    await open('SupplierList');
    await tap('杭州恒固钢材有限公司');
    await page.getByText('3/吨', { exact: true }).waitFor();
  },
  '拍照确认发票，删去其余两张，审批通过后列表里多了一张': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().tap();
    await open('InvoiceManage');
    await page.getByText('5张(未关联1)').waitFor();
    for (const text of ['新增发票', '拍照', '未收款', '请选择合同', '确定', '请选择', '税金', '保存']) await tap(text);
    for (const place of ['2/3', '2/2']) {
      await page.getByText(`确认发票内容（${place}）`).waitFor();
      await tap('删除');
      await tap('确认');
    }
    await open('MyWaitingTasksList');
    for (const text of ['陈国强的发票登记', '通过', '确定']) await tap(text);
    await page.getByText('已同意').first().waitFor();
    await open('InvoiceManage');
    await page.getByText('6张(未关联1)').waitFor();
  },
  一批碎石从采购申请走到付款记录: async (page, open) => {
    const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).locator('visible=true');
    const tap = async (...texts: (string | RegExp)[]) => {
      for (const text of texts) await shown(text).last().tap();
    };
    const supplier = /^杭州余杭区良渚街道顺达/;

    await open('materialApply/index', { hasRecords: true });
    await tap('碎石', '选好了');
    await page.getByLabel('碎石申请数量').fill('12');
    await tap('批量设置');
    await page.getByRole('checkbox').first().tap();
    await tap('选择进场时间', '确定', '完成', '提交', '提交', '查看详情', '通过', '确定');
    await shown('已同意').first().waitFor();
    await open('procurement/wait');
    await shown('碎石').waitFor();

    await open('ProcCreate');
    await page.getByLabel('单据名称').fill('三号楼碎石');
    await tap(
      '供应商',
      supplier,
      '采购方式',
      '大宗采购',
      '到场日期',
      '确定',
      '无发票',
      /选择\s*材料/,
      /^预算内/,
      '水泥砂石',
    );
    await shown('碎石').first().tap();
    await tap('确定');
    await page.getByLabel('碎石数量').fill('12');
    await page.getByLabel(/^碎石单价/).fill('115');
    await tap('确认', '确定', '发起审批');
    await shown('何志勇').waitFor();
    await tap('提交审批', '确定', '审批详情', '通过', '确定');
    await shown('已同意').first().waitFor();
    await open('procurement/wait');
    await shown('蒸压加气混凝土砌块（二号楼三层以上填充墙专用）').waitFor();
    if (await shown('碎石').count()) throw new Error('已下单的碎石仍在待采购');

    await open('callMaterial/create');
    await tap('点击输入或选择', supplier, /选择\s*材料/, '碎石采购单(1)', '碎石', '确定');
    await page.getByLabel(/^碎石叫料数量/).fill('12');
    await tap('确认', '确定');
    await shown('碎石叫料单').waitFor();

    await open('receiving/byOrder');
    await page.getByPlaceholder('搜索单据名称').fill('碎石');
    await shown('普通硅酸盐水泥收料单').first().waitFor({ state: 'hidden' });
    await tap('去收料');
    await page.getByLabel('碎石数量').fill('10');
    // The first is for pictures of the material.
    await page.getByLabel('添加图片').locator('visible=true').nth(1).tap();
    await page.getByLabel('拍摄照片').locator('visible=true').tap();
    await tap('使用照片');
    await page.getByLabel('查看图片').first().waitFor();
    await tap('确认', '确定');
    await shown('分享').waitFor();

    // Two tonnes were missing: they can be called again.
    await open('callMaterial/create');
    await tap('点击输入或选择', supplier, /选择\s*材料/, '碎石采购单(1)');
    await shown(/采购量剩:2吨/).waitFor();

    await open('warehouse/in');
    await tap('收料单入库', '碎石', '选好了');
    await shown('单据照片').waitFor();
    await tap('仓库名称', '确定', '提交', '确定');
    await shown('入库成功').waitFor();

    await open('payment/create');
    await tap('供应商结算款');
    await page.getByLabel('单据名称').fill('碎石款');
    await tap('收款单位', supplier, '合同', /^砌体及地材年度框架采购合同/, '关联结算单');
    // Four fifths of what came, by the contract.
    await shown('920').waitFor();
    await page.getByRole('checkbox').locator('visible=true').nth(1).tap();
    await tap('确定');
    await page.getByLabel('申请支付金额(元)').fill('920');
    await tap('提交', '确定', '发起审批', '提交审批', '确定', '审批详情', '通过', '确定');
    await shown('已同意').first().waitFor();
    // The cashier takes a moment.
    await page.waitForTimeout(11_000);
    await open('payment/records');
    await shown('0.09').waitFor();
  },
  '询价单：从采购计划询价，比价后下单并完成询价': async (page, open) => {
    const shown = (text: string) => page.getByText(text, { exact: true }).locator('visible=true');
    const tap = async (...texts: string[]) => {
      for (const text of texts) await shown(text).last().tap();
    };
    await open('ProcurementPlanDetail', { orderId: 'plan2' });
    await tap('询价采购', '黄砂', '安全帽', '生成询价单');
    await shown('单据名称').waitFor();
    await tap('确认', '确定', '去询价', '复制链接');
    await shown('已将链接复制到剪切板').waitFor();
    await open('EnquirySheetList');
    await tap('询价中(4)', '黄砂询价单');
    await page.getByLabel('关闭提示').tap();
    await page.getByRole('checkbox').first().tap();
    await tap('生成采购单(1)', '采购方式', '零星采购', '确认', '确定', '发起审批');
    await shown('何志勇').waitFor();
    await tap('提交审批', '确定', '审批详情', '通过', '确定');
    await shown('已通过').first().waitFor();
    await open('EnquirySheetList');
    await tap('询价中(4)', '黄砂询价单');
    await page.getByLabel('关闭提示').tap();
    await tap('更多', '完成询价');
    await shown('还有1个材料待采购，确定完成询价吗？').waitFor();
    await tap('确定');
    await shown('关联的单据').waitFor();
  },
  '采购单询价：分享，选定供应商，定价单审批通过': async (page, open) => {
    const shown = (text: string) => page.getByText(text, { exact: true }).locator('visible=true');
    const tap = async (...texts: string[]) => {
      for (const text of texts) await shown(text).last().tap();
    };
    await open('PurchaseOrderEnquiryList');
    await tap('去询价', '分享询价', '复制链接');
    await shown('分享记录').waitFor();
    await open('PurchaseOrderQuoteList');
    await tap('地下室排水材料采购单');
    await shown('全选').first().tap();
    await tap('确认选择');
    await shown('在这里发起审批').waitFor();
    await page.touchscreen.tap(200, 500);
    await tap('查看供应商（1家）');
    await shown('何志勇').waitFor();
    await tap('发起审批', '确定', '审批详情', '通过', '确定');
    await shown('已通过').first().waitFor();
    await open('PricingSheetList');
    await tap('地下室排水材料定价单', '查看比价情况');
    await shown('已指定').waitFor();
  },
  切换项目后首页显示新项目: async (page, open) => {
    await open('PersonalProject');
    await page.getByText('滨江花园三期').first().tap();
    await page.getByText('城西实验小学').tap();
    await page.getByText('城西实验小学').first().waitFor();
    await page.getByText('当前项目 城西实验小学').waitFor();
  },
  '在搜索页查合同，选中后回到列表，再次搜索时有历史': async (page, open) => {
    await open('KitGallery', { section: '搜索与选择' });
    await page.getByText('请输入合同名称').tap();
    await page.getByPlaceholder('请输入合同名称').fill('电梯');
    await page.keyboard.press('Enter');
    await page.getByText('电梯工程分包合同 016号').tap();
    await page.getByText('选了电梯工程分包合同 016号').waitFor();
    await page.getByText('请输入合同名称').tap();
    await page.getByText('搜索历史', { exact: true }).waitFor();
    await page.getByText('电梯', { exact: true }).waitFor();
  },
  在表单里搜索并添加参与人员: async (page, open) => {
    // The gallery names its people itself, by texts.
    await open('FormGallery', { type: 'personSelect' }, { service: '' });
    await page.getByText('林晓燕，买买提·阿不都热合曼').first().tap();
    await page.getByText('已选 2 人').waitFor();
    await page.getByText('搜索人员').tap();
    await page.getByPlaceholder('搜索人员').fill('安全员');
    await page.getByText('周大海').last().tap();
    await page.getByText('已选 3 人').waitFor();
    await page.getByText('确定').last().tap();
    await page.getByText('林晓燕，买买提·阿不都热合曼，周大海').waitFor();
  },
  公司从项目列表查看项目的班组: async (page, open) => {
    await open('ProjectStageTabs', undefined, { identity: 'COMPANY' });
    await page.getByText('城西实验小学').first().tap();
    await page.getByText('班组总览').tap();
    await page.getByText('砌筑抹灰班组').locator('visible=true').first().waitFor();
  },
  上传中断后不用重选照片就能重传: async (page, open) => {
    await open('KitGallery', { section: '图片与附件' });
    await page.getByText('让下一次上传失败').tap();
    await page.getByLabel('添加图片').first().tap();
    await page.getByText('从相册选择').tap();
    await page.getByText('重新上传', { exact: true }).tap();
    await page.getByLabel('删除图片').nth(2).waitFor();
    await page.getByLabel('查看图片').nth(2).tap();
    await page.getByLabel('删除', { exact: true }).tap();
    await page.getByLabel('返回').last().tap();
    await page.getByLabel('删除图片').nth(2).waitFor({ state: 'detached' });
  },
  '管理员邀请一位同事，审核通过后又将其移除': async (page, open) => {
    const tap = (text: string) => page.getByText(text, { exact: true }).first().tap();
    const back = () => page.getByLabel('返回').last().tap();
    // With each screen's code built when it is opened, as after `npm start`.
    await open('ProjectManager', undefined, { code: 'lazy' });
    await tap('成员管理');
    await tap('邀请人员');
    await tap('分享到微信');
    await page.getByText('赵敏打开了邀请').waitFor();
    await back();
    await back();
    await tap('待审核成员');
    await page.getByText('赵敏邀请').waitFor();
    await tap('通过');
    await page.getByText('赵敏', { exact: true }).waitFor();
    await back();
    await tap('成员管理');
    await page.getByPlaceholder('搜索人员').fill('赵敏');
    await tap('移除');
    await tap('删除');
    await page.getByText('赵敏', { exact: true }).waitFor({ state: 'detached' });
  },
  保存的邀请海报能扫出邀请链接: async (page, open) => {
    await open('InviteIndex');
    const saving = page.waitForEvent('download');
    await page.getByText('保存图片').first().tap();
    await page.addScriptTag({ path: require.resolve('jsqr') });
    const link = await page.evaluate(async (address) => {
      const poster = new Image();
      poster.src = address;
      await poster.decode();
      const { width, height } = poster;
      const canvas = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d');
      canvas?.drawImage(poster, 0, 0);
      const { jsQR } = globalThis as unknown as { jsQR: typeof import('jsqr').default };
      return jsQR(canvas?.getImageData(0, 0, width, height).data ?? new Uint8ClampedArray(), width, height)?.data;
    }, (await saving).url());
    if (!link?.includes('/invitation.html?token=')) throw new Error(`海报上的二维码是：${link}`);
  },
};
