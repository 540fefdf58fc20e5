import { NativeModules } from 'react-native';
import { navigate } from '~/navigation/navigate';
import { media } from '~/preview/host/media';
import { daysAgo } from '~/preview/service/data/dates';
import { fileUrl } from '~/preview/service/data/files';
import { invoices } from '~/preview/service/data/invoices';
import { choose, write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, openAlone, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { TimeRangeSheet } from './cells/TimeRangeSheet';

const open = (params: object) => openAbove('InvoiceDetailContent', params);
const press = async (label: string) => {
  const found = await screen.findAllByLabelText(label);
  await act(async () => void fireEvent.press(found[found.length - 1]));
};
const hasLeft = () => waitFor(() => expect(routeNames()).toEqual(['UpdatePage']), { timeout: 5000 });
/** Until what the form has asked for has come. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

test('photos are saved one after another; going back changes an invoice instead of adding it again', async () => {
  const sent = watchRequests();
  await openAbove('InvoiceManage', { projectId: 'p2' });
  await tap('进项发票');
  const imageUrls = ['钢材发票.jpg', '工程款发票.jpg'].map(fileUrl);
  await act(async () => navigate('InvoiceDetailContent', { imageUrls, projectId: 'p2' }));
  await screen.findByDisplayValue('杭州恒固钢材有限公司');
  await settle();
  expect(screen.queryByText('上一张')).toBeNull();
  await tap('未收款');
  await choose('请选择合同', '教学楼钢材采购合同');
  await tap('请选择');
  await tap('税金');
  await tapTwice('保存');
  await screen.findByDisplayValue('杭州滨江置业发展有限公司');
  expect(screen.getByText('确认发票内容（2/2）')).toBeTruthy();
  expect(sent('invoice/add')).toMatchObject([
    {
      projectId: 'p2',
      counterPartyName: '杭州恒固钢材有限公司',
      contractId: 'ct16',
      costCategoryInfo: [{ subjectId: 'cs-3', amount: 38420 }],
      approver: [{ nodeId: 'manager' }, { nodeId: 'boss' }],
    },
  ]);

  await write('备注', '还没填完');
  await tap('上一张');
  await screen.findByText('教学楼钢材采购合同');
  await write('备注', '补充说明');
  await tap('保存');
  await screen.findByDisplayValue('杭州滨江置业发展有限公司');
  expect(screen.getByLabelText('备注').props.value).toBe('还没填完');
  expect(sent('invoice/update')).toMatchObject([{ id: invoices.rows[0].id, projectId: 'p2', remarks: '补充说明' }]);

  await choose('请选择合同', '无');
  await tap('保存');
  await tap('继续添加');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'InvoiceManage']));
  expect(sent('invoice/add')[1]).toMatchObject({ nature: 2, isPayment: 0, contractName: '无', contractId: '' });
  expect(sent('invoice/page/v3').at(-1)).toMatchObject({ projectId: 'p2', nature: 1 });
}, 60_000);

test("a late recognition doesn't reach the next photo, and deleting the last one leaves", async () => {
  const answer = holdAnswers('slow');
  await open({ imageUrlData: JSON.stringify(['slow.jpg', '模糊的发票.jpg'].map(fileUrl)) });
  await tap('删除');
  await tap('确认');
  await screen.findByText('未能识别这张发票，请手动填写');
  answer();
  await settle();
  expect(screen.getByLabelText('发票号码').props.value).toBe('');
  await tap('删除');
  await tap('确认');
  await hasLeft();
});

test('contracts that are still on their way are waited for', async () => {
  const answer = holdAnswers('budget/list/v1');
  await open({ imageUrls: [fileUrl('钢材发票.jpg')] });
  await tap('请选择合同');
  await settle();
  answer();
  await tap('螺纹钢采购合同');
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('请选择合同')).toBeNull());
});

test("contracts that can't be had are not none: the next tap asks again", async () => {
  const answers: Record<string, unknown> = { 'budget/list/v1': new Error('网络错误') };
  watchRequests(answers);
  await open({ imageUrls: [fileUrl('钢材发票.jpg')] });
  await tap('请选择合同');
  await screen.findByText('网络错误');
  expect(screen.queryByText('无')).toBeNull();
  delete answers['budget/list/v1'];
  await choose('请选择合同', '螺纹钢采购合同');
});

test('further photos join the walk, and what was typed stays', async () => {
  await open({ imageUrls: [fileUrl('钢材发票.jpg')] });
  await write('备注', '第三批');
  await tap('继续拍照');
  await screen.findByText('确认发票内容（1/4）');
  await settle();
  expect(screen.getByLabelText('备注').props.value).toBe('第三批');
});

test('a photo that the network kept from being read is read again', async () => {
  const answers: Record<string, unknown> = { 'invoice/upload': new Error('网络错误') };
  watchRequests(answers);
  await open({ imageUrls: [fileUrl('钢材发票.jpg')] });
  await screen.findByText('未能识别这张发票，请手动填写');
  await write('备注', '第三批');
  await tap('重新识别');
  await screen.findByDisplayValue('第三批');
  await tap('进项发票');
  await settle();
  await tap('请选择');
  await tap('税金');
  delete answers['invoice/upload'];
  await tap('重新识别');
  await screen.findByDisplayValue('杭州恒固钢材有限公司');
  await screen.findByDisplayValue('第三批');
  await tap('进项发票');
  await screen.findByText('税金');
  await settle();
});

test('an invoice that was entered before is marked, refused and can be passed over', async () => {
  const { number, invoiceDate, billingAmountTax } = invoices.find('iv3');
  const read = { number, invoiceDate, billingAmountTax, sellerName: '路边五金店', type: '普通发票' };
  watchRequests({ 'invoice/upload': read });
  await open({ imageUrls: ['甲.jpg', '乙.jpg'].map(fileUrl) });
  await screen.findByText('此发票已被录入');
  await screen.findByText('此供应商未录入系统');
  await tap('已收款');
  await tap('请选择');
  await tap('税金');
  await choose('请选择合同', '无');
  await tap('保存');
  await screen.findByText('此发票已被录入，是否跳过这张发票？');
  await tap('确认');
  await screen.findByText('确认发票内容（1/1）');
});

test.each([{}, { imageUrlData: '[broken' }])('with %j there is nothing to confirm', async (params) => {
  await open(params);
  await screen.findByText('没有可确认的发票照片');
  await hasLeft();
});

test('opened by the host without photos, the module closes', async () => {
  const exit = jest.spyOn(NativeModules.NavigationModule, 'exit').mockImplementation(() => {});
  await openModule('InvoiceDetailContent', { imageUrlData: '[]' });
  await waitFor(() => expect(exit).toHaveBeenCalledTimes(1));
});

test('a rejected invoice is split anew and started again with its attachments', async () => {
  const sent = watchRequests();
  const [, document] = invoices.find('iv59').salesList ?? [];
  await openAbove('ApprovalDetail', { processId: 'wf-iv59' });
  await tap('重新发起');
  await screen.findByText('多分类');
  await settle();
  await tap('多分类');
  await write('第1行金额', '6840');
  await tap('请选择');
  await tap('税金');
  await tap('确认');
  await screen.findByText('请完善成本分类和发票金额');
  await act(async () => void fireEvent.press(screen.getAllByText('请选择')[0]));
  for (const step of ['间接费', '管理费', '差旅费', '确认']) await tap(step);
  await screen.findByText('70,000.00 元');
  await tap('重新发起');
  await hasLeft();
  expect(sent('anew/approval')).toMatchObject([
    {
      id: 'iv59',
      reset: true,
      auditStatus: 1,
      costCategory: 2,
      costCategoryInfo: [
        { subjectName: '差旅费', amount: '6840' },
        { subjectId: 'cs-3', amount: 70000 },
      ],
      salesList: [{ contractAccessoryRealUrl: fileUrl('销货清单.jpg') }, document],
    },
  ]);
}, 60_000);

test('attached photos are taken and deleted; one that is not uploaded is not kept', async () => {
  await open({ id: 'iv3', edit: true });
  media.failing = 1;
  await press('拍摄附件');
  await tap('放弃');
  await screen.findByText('图片上传失败，请重新上传');
  await press('拍摄附件');
  await tap('1张');
  await tap('删除');
  expect(screen.queryByText('继续拍摄')).toBeNull();
  expect(screen.queryByText('1张')).toBeNull();
});

test('a saved invoice is only read, unless it is deleted', async () => {
  const onRefresh = jest.fn();
  await open({ id: 'iv6', pageComeFrom: 1, onRefresh });
  await screen.findByText('销方名称');
  expect(screen.queryByText('保存')).toBeNull();
  await tap('删除发票');
  await tap('确认');
  await hasLeft();
  expect(invoices.find('iv6').status).toBe(2);
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test.each([
  [false, [daysAgo(0), '']],
  [true, [daysAgo(30), daysAgo(30)]],
])('the date sheet with isRange %p starts at %j', async (isRange, dates) => {
  const onConfirm = jest.fn();
  await openAlone(<TimeRangeSheet visible type="day" isRange={isRange} onClose={() => {}} onConfirm={onConfirm} />);
  if (isRange) await tap('结束日期');
  await tap('确定');
  expect(onConfirm).toHaveBeenCalledWith(...dates);
});

test('the date sheet opens at the date that was recognised', async () => {
  await open({ id: 'iv3', edit: true });
  const { invoiceDate } = invoices.find('iv3');
  await tap(String(invoiceDate));
  await tap('确定');
  expect(await screen.findByText(String(invoiceDate))).toBeTruthy();
});

test('a split that was begun is asked about before it is given up', async () => {
  await openAbove('InvoiceCategoryDetail', { costTotle: 100, categoryList: [] });
  await write('第1行金额', '30');
  await tap('取消');
  expect(await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?')).toBeTruthy();
  expect(routeNames()).toContain('InvoiceCategoryDetail');
});
