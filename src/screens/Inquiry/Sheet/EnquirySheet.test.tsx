import Clipboard from '@react-native-clipboard/clipboard';
import { ActivityIndicator } from 'react-native';
import { closeScreen, currentNavigator, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { purchaseOrders, purchasePlans, waitingIn } from '~/preview/service/data/purchaseOrders';
import { answer } from '~/preview/service/data/quotes';
import { enquirySheets } from '~/preview/service/Inquiry/enquirySheet';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { ENQUIRY_HINT, ENQUIRY_PURCHASE_HINT, removeItem, setItem } from '~/utils/storage';

beforeEach(() => Promise.all([setItem(ENQUIRY_HINT, true), setItem(ENQUIRY_PURCHASE_HINT, true)]));

let made = 0;
/** Cement and sand with three quotes, of which the second has no price for sand. */
function quotedSheet() {
  const sample = enquirySheets.find('enquiry1');
  const sheet = enquirySheets.add({ ...sample, id: `sheet${++made}`, infoList: sample.infoList.slice(1, 3) });
  answer(sheet.id, sheet.infoList);
  return sheet.id;
}

const more = async (entry: string | RegExp) => {
  await tap('更多');
  await tap(entry);
};
const tick = async (label: RegExp) => fireEventAsync.press(await screen.findByLabelText(label));
const goBack = () => act(async () => currentNavigator()?.goBack());
const standsAt = (...names: string[]) => waitFor(() => expect(routeNames()).toEqual(['UpdatePage', ...names]));

async function order(...cells: RegExp[]) {
  for (const cell of cells) await tick(cell);
  await tap(`生成采购单(${cells.length})`);
  await tap('采购方式');
  await tap('零星采购');
  await tap('确认');
  await tap('确定');
  await standsAt('EnquiryCompare', 'ProcDetail');
  await screen.findByText('发起审批');
}

test('the tabs count what the search finds, and a sheet opens by its status', async () => {
  const sent = watchRequests();
  await openAbove('EnquirySheetList');
  await screen.findByText('询价中(3)');
  await tap('排水管材询价单');
  await standsAt('EnquirySheetList', 'EnquiryDetail');
  await screen.findByText('去询价');
  await goBack();

  await fireEventAsync.changeText(screen.getByPlaceholderText(/搜索材料/), '黄砂');
  await tap('询价中(1)');
  await screen.findByText('三号楼砌体询价单');
  expect(screen.getByText('报价供应商数: 4')).toBeTruthy();
  const asked = sent('inquirySheet/v1/page');
  expect([asked[0], asked.at(-1)]).toMatchObject([
    { projectId: 'p1', status: 0 },
    { status: 1, name: '黄砂' },
  ]);
  await tap('三号楼砌体询价单');
  await screen.findByText('生成采购单(0)');
});

test("a plan's materials become a sheet, which is changed, sent and deleted", async () => {
  const plan = purchasePlans.find('plan2');
  const sent = watchRequests();
  await openAbove('EnquiryCreate', { planId: plan.id, planName: plan.subjectName, list: plan.infoList.slice(1, 3) });
  await tap('确认');
  await tap('确定');
  await standsAt('EnquiryDetail');
  expect(sent('inquirySheet/v1/add')[0]).toMatchObject({
    name: '普通硅酸盐水泥',
    projectId: 'p1',
    purchasePlanId: 'plan2',
    infoList: [{ consumption: 15, needRemarks: '袋装' }, { consumption: 50 }],
  });
  expect(waitingIn(plan)).toHaveLength(2);
  const { id } = enquirySheets.rows[0];

  await tap('修改');
  await fireEventAsync.changeText(await screen.findByDisplayValue('50'), '55');
  await tap('确认');
  await tap('确定');
  await screen.findByText('55');
  expect(sent('inquirySheet/v1/add')[1]).toMatchObject({ id, purchasePlanId: 'plan2' });

  await tap('去询价');
  await tap('复制链接');
  await screen.findByText('已将链接复制到剪切板');
  const { newHtmlHost } = getRootStore();
  expect(await Clipboard.getString()).toBe(`${newHtmlHost}share/inquiry/index?from=app&shareId=share-${id}&quoteId=`);

  await tap('删除');
  await tap('确定');
  await standsAt();
  expect(waitingIn(plan)).toHaveLength(4);
});

test('only the link that asks one supplier to change prices names a quote; without a share id none is made', async () => {
  const orderId = quotedSheet();
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('EnquiryCompare', { orderId });
  await tap('改价');
  await tap('发送给供应商改价');
  await tap('微信');
  await waitFor(() => expect(screen.queryByText('分享至')).toBeNull());
  await more('再次询价');
  await tap('微信');
  await waitFor(() => expect(screen.queryByText('分享至')).toBeNull());
  answers['v1/share'] = null;
  await more('再次询价');
  await tap('微信');
  await screen.findByText('未能生成链接，请稍后再试');

  const card = { title: '【通知】陈国强向你发起材料询价!', description: '普通硅酸盐水泥,黄砂' };
  expect(phone.asked.filter(({ method }) => method === 'shareWeb').map(({ args }) => args[0])).toMatchObject([
    { ...card, suffixUri: expect.stringMatching(`&quoteId=${orderId}-quote\\d$`) },
    { ...card, suffixUri: expect.stringMatching(/&quoteId=$/) },
  ]);
});

test('an order that waits blocks completing until it is deleted', async () => {
  const orderId = quotedSheet();
  const sent = watchRequests();
  await openAbove('EnquiryCompare', { orderId });
  await tap('生成采购单(0)');
  await screen.findByText('请先选择供应商报价');
  await order(/^黄砂 杭州恒固/);
  expect(sent('v4/appoint')[0]).toEqual({ id: `${orderId}-quote1`, itemIds: ['sm6'] });
  await goBack();
  await screen.findByText('已指定');
  expect(screen.queryByLabelText(/^黄砂 /)).toBeNull();

  await more('完成询价');
  await screen.findByText('当前不可完成询价');
  await tap('查看采购单');
  await tap('三号楼砌体采购单');
  await tap('删除');
  await tap('确定');
  await screen.findByLabelText(/^黄砂 杭州恒固/);
  expect(sent('v1/complete')).toEqual([]);

  await more('完成询价');
  await screen.findByText('还有2个材料待采购，确定完成询价吗？');
  await tap('确定');
  await standsAt('EnquiryDetail');
  await screen.findByText('材料明细');
  expect(sent('v1/complete')).toEqual([{ id: orderId, projectId: 'p1' }]);
  for (const text of ['删除', '修改', '去询价']) expect(screen.queryByText(text)).toBeNull();
});

test("an order belongs to its quotes' project, though another was chosen meanwhile", async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  await openAbove('EnquiryCompare', { orderId: quotedSheet() });
  await screen.findByText('黄砂');
  const quote = { name: '黄砂', supplierId: 's1', supplierName: '恒固', contactName: '沈', contactPhone: '139' };
  const infoList = [{ supplierMaterial: 'sm6', materialName: '黄砂', consumption: 2, price: 120, totalPrice: 240 }];
  answers['appoint/get'] = { ...quote, invoiceType: 0, arrivalDate: '2026-12-30', infoList };
  await act(async () => getRootStore().setProjectInfo({ id: 'p3', name: '枢纽' }));
  try {
    await order(/^黄砂 杭州恒固/);
    expect(sent('purchase/addOrEdit')).toMatchObject([{ projectId: 'p1', projectName: '滨江花园三期' }]);
  } finally {
    await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  }
});

test('leaving the order that has completed the sheet closes the results as well', async () => {
  await openAbove('EnquiryCompare', { orderId: quotedSheet() });
  await order(/^黄砂 杭州恒固/, /^普通硅酸盐水泥 杭州恒固/);
  await act(async () => push('ProcList'));
  purchaseOrders.rows[0].status = 3;
  await act(async () => closeScreen(null));
  await screen.findByText('去报销');
  await goBack();
  await standsAt();
});

test('the filter and the ticks outlast a look at the sheet; deleting the sheet closes its results', async () => {
  const orderId = quotedSheet();
  const [, sand] = enquirySheets.find(orderId).infoList;
  const infoList = [{ ...sand, quoteId: `${orderId}-quote1` }];
  purchaseOrders.add({ ...purchaseOrders.find('order4'), id: 'sand', inquiryId: orderId, infoList });
  await openAbove('EnquiryCompare', { orderId });
  await screen.findByText('黄砂');
  await more('仅看未指定');
  await screen.findByText('(1个)');
  await tap('全选');
  await more('查看询价单');
  await screen.findByText('关联的单据');
  await goBack();
  await waitFor(() => expect(screen.getByText('生成采购单(1)')).toBeEnabled());
  await more('查看全部材料');
  await screen.findByText('黄砂');

  await more('查看询价单');
  await tap('删除');
  await tap('确定');
  await standsAt();
});

test("a comparison that fails to load shows no other sheet's quotes, and loads on a retry", async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('EnquiryCompare', { orderId: quotedSheet() });
  await screen.findByText('黄砂');
  answers['v4/compare'] = new Error('服务繁忙');
  await act(async () => push('EnquirySupplierComparisonDetail', { orderId: 'enquiry4', purchaseId: 'order5' }));
  await screen.findByText('服务繁忙');
  expect(screen.queryByText('黄砂')).toBeNull();
  delete answers['v4/compare'];
  await tap(/重试|重新加载|刷新/);
  await screen.findByText('主体混凝土询价单比价情况');
  expect(screen.getAllByText('已指定')).toHaveLength(1);
  await goBack();
  await screen.findByText('黄砂');
});

test('a quote by telephone counts unpriced rows as 0 and becomes a column; "无发票" sends no rate', async () => {
  const orderId = quotedSheet();
  const sent = watchRequests();
  await openAbove('EnquiryCompare', { orderId });
  await more('录入线下报价');
  await write('供应商', '老赵砂石场');
  await write('联系人', '老赵');
  await write('电话', '13800001111');
  await tap('专票');
  await write('发票税率', '13');
  await tap('无发票');
  await write('黄砂报价(元)', '110.1');
  await tap('提交');
  await tap('确定');
  await screen.findByText(/老赵砂石场/);

  const [quote] = sent('v4/add');
  expect(quote).toMatchObject({ purchaseOrderId: orderId, projectName: '滨江花园三期', contactPhone: '13800001111' });
  expect(quote).toMatchObject({ invoiceType: 0, totalPrice: 6606, infoList: [{}, { totalPrice: '6606.0000' }] });
  expect(Object.keys(quote ?? {})).not.toContain('id');
  expect(Object.keys(quote ?? {})).not.toContain('invoiceTaxRate');
});

test('a changed quote keeps its id and its fees', async () => {
  const id = quotedSheet();
  const sent = watchRequests();
  await openAbove('EnquiryEnterCreate', { id, quoteId: `${id}-quote2` });
  await write('普通硅酸盐水泥报价(元)', '400');
  await tap('提交');
  await tap('确定');
  await standsAt();
  expect(sent('v4/add')).toMatchObject([
    { id: `${id}-quote2`, purchaseOrderId: id, invoiceTaxRate: '3', totalPrice: 8300 },
  ]);
});

test.each([
  ['a new quote', undefined],
  ['a changed quote', 'enquiry1-quote2'],
])('%s is left at once while untouched, and asks before a typed price is lost', async (_, quoteId) => {
  const params = { id: 'enquiry1', quoteId };
  await openAbove('EnquiryEnterCreate', params);
  await screen.findByLabelText('黄砂报价(元)');
  await goBack();
  await standsAt();
  await act(async () => push('EnquiryEnterCreate', params));
  await write('黄砂报价(元)', '99');
  await goBack();
  await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
  await tap('取消');
  expect(screen.getByDisplayValue('99')).toBeTruthy();
});

test('a changed sheet keeps materials that the service names by `name` alone', async () => {
  const infoList = [{ supplierMaterial: 'sm6', name: '黄砂', consumption: 8 }];
  const sent = watchRequests({ 'inquirySheet/v1/get': { ...enquirySheets.find('enquiry2'), infoList } });
  await openAbove('EnquiryCreate', { orderId: quotedSheet() });
  await screen.findByText('黄砂');
  await tap('确认');
  await tap('确定');
  await standsAt();
  expect(sent('inquirySheet/v1/add')).toMatchObject([{ infoList }]);
});

test('while the filter is slow the screen says so, orders nothing and keeps its other entries', async () => {
  const orderId = quotedSheet();
  const sent = watchRequests();
  await openAbove('EnquiryCompare', { orderId });
  await tick(/^黄砂 杭州恒固/);
  const release = holdAnswers('v4/compare');
  await more('仅看未指定');
  await more('再次询价');
  const isShared = Boolean(screen.queryByText('分享至'));
  const isWaiting = screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
  expect(screen.getByText('生成采购单(1)')).toBeDisabled();
  await act(async () => release());
  expect({ isShared, isWaiting }).toEqual({ isShared: true, isWaiting: true });
  await waitFor(() => expect(screen.getByText('生成采购单(1)')).toBeEnabled());
  expect(sent('v4/compare')).toEqual([
    { id: orderId, projectId: 'p1' },
    { id: orderId, projectId: 'p1', isAppointDisplay: 0 },
  ]);
});

test('the hint shows on the first visit only', async () => {
  await removeItem(ENQUIRY_HINT);
  await openAbove('EnquiryCompare', { orderId: 'enquiry3' });
  await tick(/关闭提示/);
  await goBack();
  await act(async () => push('EnquiryCompare', { orderId: 'enquiry3' }));
  await screen.findByText('供应商报价中，请耐心等待');
  expect(screen.queryByText(/^点击查看询价单/)).toBeNull();
});
