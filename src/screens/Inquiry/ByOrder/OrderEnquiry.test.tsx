import Clipboard from '@react-native-clipboard/clipboard';
import dayjs from 'dayjs';
import { currentNavigator, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { purchasePlans } from '~/preview/service/data/purchaseOrders';
import { answer } from '~/preview/service/data/quotes';
import { pricingSheets } from '~/preview/service/Inquiry/orderEnquiry';
import { flowNode } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openShowing, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { dateParts } from './lists/DateGroupLabel';

let made = 0;
/** Cement and sand with three quotes; `won` gives each of them to one of the first two suppliers. */
function quotedOrder({ won = false } = {}) {
  const id = `quoted${++made}`;
  const { infoList } = purchasePlans.add({ ...purchasePlans.find('plan5'), id, projectId: 'p2' });
  answer(id, infoList);
  for (const [at, material] of won ? ['sm6', 'sm5'].entries() : []) {
    pricingSheets.add({ purchaseOrderId: id, quoteId: `${id}-quote${at + 1}`, materials: [material], status: 0 });
  }
  return id;
}

const tick = async (label: RegExp) => fireEventAsync.press(await screen.findByLabelText(label));
const goBack = () => act(async () => currentNavigator()?.goBack());

test.each([
  ['2026-01-07 09:00:00', ['今天']],
  ['2026-01-06', ['昨天']],
  ['2026-01-02', ['02', '/01月']],
  ['2025-12-31', ['31', '/12/25年']],
  ['2026-03-05', ['05', '/03月']],
  [null, ['-']],
])('on 7 January 2026, %s is headed %j', (date, parts) => {
  expect(dateParts(date, dayjs('2026-01-07 23:00'))).toEqual(parts);
});

test('the tabs count what the search finds, and a day is headed once', async () => {
  const order = (id: string, confirmDate: string, isShare?: number) => ({ id, subjectName: id, confirmDate, isShare });
  watchRequests({
    dateList: [
      order('砂一', '2020-03-05', 0),
      order('石', '2020-03-04', 0),
      order('砂二', '2020-03-05', 0),
      order('砂三', ''),
    ],
  });
  await openAbove('PurchaseOrderEnquiryList');
  await screen.findByText('未询价(3)');
  expect(screen.getAllByText(/^共/).map(({ props }) => props.children)).toEqual(['共(2)张', '共(1)张']);
  await fireEventAsync.changeText(screen.getByPlaceholderText('搜索材料名称'), '砂');
  expect(screen.getByText('未询价(2)')).toBeTruthy();
  await tap('已询价(1)');
  await screen.findByText('砂三材料采购单(0)');
  expect(screen.queryByText('去询价')).toBeNull();
});

test('WeChat gets the path and the clipboard the address, and each share is recorded, also in the list', async () => {
  await openAbove('PurchaseOrderEnquiryList');
  await tap('地下室排水材料采购单(1)');
  await tap('分享询价');
  expect(screen.queryByText('分享记录')).toBeNull();
  await tap('微信');
  await screen.findByText('分享记录');
  await tap('复制链接');
  await waitFor(() => expect(screen.queryByText('分享至')).toBeNull());
  await tap('分享记录');
  await screen.findByText('最近2次分享记录');

  const path = '/inquirySheetNew.html?projectId=p1&shareId=plan3&quoteAuditStatus=0';
  expect(phone.asked.find(({ method }) => method === 'shareWeb')?.args).toMatchObject([
    { suffixUri: path, description: 'PVC 排水管' },
  ]);
  expect(await Clipboard.getString()).toBe(`https://h5.vorrim.example${path}`);

  await tap('取消');
  await goBack();
  await screen.findByText('未询价(0)');
});

test('a link without a status leaves its value empty', async () => {
  watchRequests({ 'getInfo/v1': null });
  await openAbove('ProcurementEnquiryDetail', { id: 'plan2' });
  await tap('分享询价');
  await tap('复制链接');
  expect(await Clipboard.getString()).toMatch(/&shareId=plan2&quoteAuditStatus=$/);
});

test('a choice can be confirmed again after a failure, and after its sheet was deleted', async () => {
  const purchaseOrderId = quotedOrder();
  const answers: Record<string, unknown> = { confirmAppoint: new Error('服务繁忙') };
  const sent = watchRequests(answers);
  await openAbove('MaterialInputPrice', { purchaseOrderId });
  expect(await screen.findByText('确认选择')).toBeDisabled();
  await tick(/^黄砂 杭州恒固/);
  await tap('(剩余1种材料未选)');
  await screen.findByText('服务繁忙');
  delete answers.confirmAppoint;
  await tap('确认选择');
  await screen.findByText('查看供应商（1家）');
  await screen.findByText('在这里发起审批');
  expect(screen.getByText('确认选择')).toBeDisabled();
  const ticked = { id: `${purchaseOrderId}-quote1:sm6`, isSelect: true, isAppoint: 1 };
  expect(sent('confirmAppoint')[1]).toMatchObject({
    purchaseOrderId,
    projectId: 'p1',
    itemList: [{}, { quoteList: expect.arrayContaining([expect.objectContaining(ticked)]) }],
  });

  await tap(/^查看供应商/);
  await tap('删除定价单');
  await tap('确定');
  await screen.findByText('当前没有被选择的供应商');
  expect(sent('fixed/remove')).toEqual([{ projectId: 'p1', projectName: '滨江花园三期', ids: [ticked.id] }]);
  await tap('选定供应商');
  await tick(/^黄砂 杭州恒固/);
  expect(screen.getByText('确认选择')).toBeEnabled();
});

test('each pricing sheet looks up its own approvers, who count as chosen; then it shows its approval', async () => {
  const purchaseOrderId = quotedOrder({ won: true });
  const answers: Record<string, unknown> = {
    getApprovalUser: { approverList: [flowNode('nobody', [], { edit: true })] },
  };
  const sent = watchRequests(answers);
  await openAbove('MaterialInputPrice', { purchaseOrderId });
  await tap('查看供应商（2家）');
  await screen.findByText('审批流程');
  await tap('发起审批');
  await screen.findByText('请选择审批人');

  delete answers.getApprovalUser;
  await tap('浙江海盛商品混凝土有限公司');
  await screen.findByText('何志勇');
  expect(sent('getApprovalUser')).toMatchObject([
    { suitType: 'QUOTE_FIXED', inputData: { supplierName: '杭州恒固钢材有限公司' } },
    { suitType: 'QUOTE_FIXED', inputData: { supplierName: '浙江海盛商品混凝土有限公司', suitType: 'QUOTE_FIXED' } },
  ]);
  await tap('发起审批');
  await tap('确定');
  await tap('审批详情');
  const { id } = pricingSheets.rows[0];
  expect(sent('startApproval')).toMatchObject([
    { purchaseOrderId, id, projectId: 'p1', approver: [{ nodeId: 'manager' }, { nodeId: 'boss' }] },
  ]);

  await screen.findByText('普通硅酸盐水泥');
  pricingSheets.change(id, { status: 2 });
  await goBack();
  await screen.findByText('删除定价单');
});

test('an open pricing sheet keeps its approvers while the person looks at another', async () => {
  await openAbove('MaterialInputPrice', { purchaseOrderId: quotedOrder({ won: true }) });
  await tap('查看供应商（2家）');
  await screen.findByText('何志勇');
  const removable = () => screen.queryAllByLabelText(/^移除/);
  await fireEventAsync.press(removable()[0]);
  expect(removable()).toEqual([]);
  await tap('浙江海盛商品混凝土有限公司');
  await waitFor(() => expect(removable()).toHaveLength(1));
  await tap('杭州恒固钢材有限公司');
  await screen.findByText('何志勇');
  expect(removable()).toEqual([]);
});

test('a deleted sheet can be neither sent nor deleted again while the sheets are slow to reload', async () => {
  await openAbove('MaterialInputPrice', { purchaseOrderId: quotedOrder({ won: true }) });
  await tap('查看供应商（2家）');
  await screen.findByText('何志勇');
  const release = holdAnswers('fixed/get');
  await tap('删除定价单');
  await tap('确定');
  await waitFor(() => expect(pricingSheets.filter({ purchaseOrderId: `quoted${made}` })).toHaveLength(1));
  const buttons = () => [screen.getByText('删除定价单'), screen.getAllByText('发起审批').at(-1)];
  try {
    for (const at of [0, 1]) await waitFor(() => expect(buttons()[at]).toBeDisabled());
  } finally {
    await act(async () => release());
  }
  await screen.findByText('查看供应商（1家）');
  for (const button of buttons()) expect(button).toBeEnabled();
});

test('ticks that wait to be confirmed outlast a way from an open sheet to another screen', async () => {
  const purchaseOrderId = quotedOrder();
  pricingSheets.add({ purchaseOrderId, quoteId: `${purchaseOrderId}-quote2`, materials: ['sm5'], status: 0 });
  await openAbove('MaterialInputPrice', { purchaseOrderId });
  await tick(/^黄砂 杭州恒固/);
  await tap('查看供应商（1家）');
  await screen.findByText('何志勇');
  await act(async () => push('PricingSheetList'));
  await screen.findByText('共(2)张');
  await goBack();
  await tap('选定供应商');
  await waitFor(() => expect(screen.getByText('确认选择')).toBeEnabled());
  expect(screen.getByLabelText(/^黄砂 杭州恒固/)).toBeChecked();
});

test('an offline quote is checked from top to bottom, sent without line ids and becomes a column', async () => {
  const purchaseOrderId = quotedOrder();
  const sent = watchRequests();
  await openAbove('MaterialInputPrice', { purchaseOrderId });
  await screen.findByText('确认选择');
  await tap('录入线下报价');
  for (const [message, label, text] of [
    ['请输入供应商', '供应商', '老赵砂石场'],
    ['请输入电话', '电话', '13800001111'],
    ['请输入联系人', '联系人', '老赵'],
    ['最少填写一个报价', '黄砂报价(元)', '110.1'],
  ]) {
    await tap('提交');
    await screen.findAllByText(message);
    await write(label, text);
  }
  await goBack();
  await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
  await tap('取消');
  await tap('提交');
  await tap('确定');
  await screen.findByText(/老赵砂石场/);

  const [quote] = sent('app/quote/add');
  expect(quote).toMatchObject({ purchaseOrderId, contactName: '老赵', itemList: [{}, { subtotal: '2752.50' }] });
  expect(JSON.stringify(quote)).not.toContain('"id"');
});

test('a quote that loads late belongs to the project in which it was opened', async () => {
  const purchaseOrderId = quotedOrder();
  const sent = watchRequests();
  const release = holdAnswers('machine/share/get');
  await openAbove('EnquiryMaterialCreate', { purchaseOrderId });
  const close = await openShowing('UpdatePage', {}, { projectId: 'p3', projectName: '枢纽' });
  await act(async () => release());
  await write('黄砂报价(元)', '110');
  await close();
  for (const [label, text] of Object.entries({ 供应商: '老赵', 电话: '13800001111', 联系人: '老赵' })) {
    await write(label, text);
  }
  await tap('提交');
  await tap('确定');
  await waitFor(() => expect(sent('app/quote/add')).toMatchObject([{ projectId: 'p1' }]));
});

test("an offline quote belongs to its order's project, though another was chosen meanwhile", async () => {
  const sent = watchRequests();
  await openAbove('MaterialInputPrice', { purchaseOrderId: quotedOrder() });
  await screen.findByText('确认选择');
  await act(async () => getRootStore().setProjectInfo({ id: 'p3', name: '枢纽' }));
  try {
    await tap('录入线下报价');
    await write('黄砂报价(元)', '110');
    for (const [label, text] of Object.entries({ 供应商: '老赵', 电话: '13800001111', 联系人: '老赵' })) {
      await write(label, text);
    }
    await tap('提交');
    await tap('确定');
    await waitFor(() =>
      expect(sent('app/quote/add')).toMatchObject([{ projectId: 'p1', projectName: '滨江花园三期' }]),
    );
  } finally {
    await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  }
});

test('of a quote with a price in approval only the other prices can be changed', async () => {
  const sent = watchRequests();
  await openAbove('EnquiryMaterialCreate', { isEdit: true, id: 'plan4-quote1' });
  await write('商品混凝土报价(元)', '450');
  for (const label of ['供应商', '联系人', '备注', '螺纹钢报价(元)']) expect(screen.queryByLabelText(label)).toBeNull();
  await tap('提交');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  const [quote] = sent('app/quote/add');
  expect(quote).toMatchObject({ id: 'plan4-quote1', supplierName: '杭州恒固钢材有限公司', contactName: '沈立新' });
  expect(quote).not.toHaveProperty('purchaseOrderId');
  expect(JSON.stringify(quote?.itemList)).not.toContain('"id"');
});

test("a pricing sheet is found by its supplier, and leads to its buyer and its order's quotes", async () => {
  const sent = watchRequests();
  await openAbove('PricingSheetList');
  await screen.findByText('共(2)张');
  await fireEventAsync.changeText(screen.getByPlaceholderText(/供应商名称/), '恒固');
  await screen.findByText('共(1)张');
  await tap('临时设施材料定价单');
  await tap('购货商');
  await screen.findByText('杭州市余杭区文一西路');
  await tap('取消');
  await tap('查看比价情况');
  expect(await screen.findAllByText('已指定')).toHaveLength(2);
  expect(sent('quote/itemList')).toEqual([{ purchaseOrderId: 'plan5', projectId: 'p1' }]);
});

test.each([
  ['MaterialInputPrice', 'quote/itemList', { purchaseOrderId: 'plan5' }, { purchaseOrderId: 'plan4' }, '确认选择'],
  [
    'EnquiryMaterialCreate',
    'quote/get',
    { isEdit: true, id: 'plan5-quote1' },
    { isEdit: true, id: 'plan4-quote1' },
    '提交',
  ],
  [
    'EnquirySupplierDetail',
    'process/get',
    { processId: 'wf-pricing-sm5' },
    { processId: 'wf-pricing-sm1' },
    '查看比价情况',
  ],
] as const)(
  '%s offers nothing of the record before when its own fails to load',
  async (name, path, first, second, button) => {
    const answers: Record<string, unknown> = {};
    watchRequests(answers);
    await openAbove(name, first);
    await screen.findAllByText('普通硅酸盐水泥');
    answers[path] = new Error('服务繁忙');
    await act(async () => push(name, second as never));
    await screen.findByText('服务繁忙');
    for (const text of ['普通硅酸盐水泥', button]) expect(screen.queryByText(text)).toBeNull();
    delete answers[path];
    await tap(/重试|重新加载|刷新/);
    await screen.findByText(button);
    await screen.findAllByText('螺纹钢');
  },
);
