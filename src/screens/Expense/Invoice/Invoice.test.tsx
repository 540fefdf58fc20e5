import { closeScreen } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { invoices } from '~/preview/service/data/invoices';
import { choose, write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import InvoiceCommitView from './shared/InvoiceCommitView';

const upload = async (button: string) => {
  await tap(button);
  await tap('从相册选择');
};
const submit = async (button = '提交') => {
  await tapTwice(button);
  await tap('确定');
};

test('a photographed invoice is registered, approved and voided', async () => {
  const sent = watchRequests();
  await openAbove('InvoiceIndex');
  await upload('上传发票');
  await screen.findByText('发票识别中');
  await screen.findByDisplayValue('杭州恒固钢材有限公司', {}, { timeout: 8000 });
  await choose('合同名称', '商品混凝土供应合同');
  await tap('销项发票');
  expect(screen.getByLabelText('交易方').props.value).toBe('浙江筑安建设集团有限公司');
  await tap('进项发票');
  await write('开户银行', '余杭农商银行');
  await tap('进项发票');
  await tap('提交');
  await screen.findByText('请选择合同');
  await choose('合同名称', '螺纹钢采购合同');
  await tap('纸质发票');
  await submit();

  await tap('发起审批');
  expect(sent('invoice/upload')).toHaveLength(1);
  expect(sent('v2/commit')).toMatchObject([
    {
      projectId: 'p1',
      nature: 1,
      type: 1,
      counterPartyName: '杭州恒固钢材有限公司',
      counterPartyBank: '余杭农商银行',
      contractId: 'ct1',
      invoiceDate: daysAgo(3),
      enterDate: daysAgo(0),
      billingAmountTax: 38420,
      invoiceFile: { url: expect.stringContaining('http') },
    },
  ]);
  await screen.findByText('审批流程');
  await submit('提交审批');
  await tap('审批详情');
  await screen.findByText('审批明细');
  await screen.findByText('38,420.00');
  await tap('通过');
  await tap('确定');
  await waitFor(() => expect(invoices.rows[0].status).toBe(5));
  await act(async () => closeScreen(null));
  expect(routeNames()).toEqual(['UpdatePage', 'InvoiceDetail']);

  await tap('作废发票');
  await fireEventAsync.changeText(screen.getByPlaceholderText('作废原因'), '抬头有误');
  await tap('作废');
  await screen.findByText('作废原因：抬头有误');
}, 60_000);

test('after a failed recognition the photo stays, and the invoice is typed in', async () => {
  const sent = watchRequests({ 'invoice/upload': new Error('识别失败') });
  await openAbove('InvoiceIndex', { entranceType: 'company' });
  await upload('上传发票');
  await screen.findByText('未能识别这张发票，请手动填写');
  expect(screen.getByLabelText('发票号码').props.value).toBe('');
  for (const chip of ['进项发票', '增值税普票', '电子发票']) await tap(chip);
  const typed = {
    交易方: '文具店',
    纳税人识别号: '9133',
    发票号码: '77',
    '金额合计(元)': '100',
    '税额合计(元)': '3',
    '价税合计(元)': '103',
  };
  for (const [label, text] of Object.entries(typed)) await write(label, text);
  await tap('开票日期');
  await tap('确定');
  await tap('添加明细');
  await write('名称', '打印纸');
  await write('金额(元)', '100');
  await write('税率', '3');
  await tap('保存');
  await screen.findByText('3%');
  await submit();
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'InvoiceDetail']));
  const [body] = sent('v2/commit');
  expect(body).toMatchObject({ number: '77', invoiceFile: { url: expect.stringContaining('http') } });
  expect(body).not.toHaveProperty('projectId');
  expect(sent('simple/list')).toEqual([]);
}, 60_000);

test.each([new Error('识别失败'), null])(
  "an invoice that is edited keeps its fields when its new photo can't be read: %s",
  async (answer) => {
    const sent = watchRequests({ 'invoice/upload': answer });
    const { number, billingAmountTax } = invoices.find('iv53');
    await openAbove('InvoiceIndex', { id: 'iv53' });
    await write('备注', '重拍');
    await write('税额合计(元)', '-1,3.5.');
    await upload('重新上传发票');
    await screen.findByText('未能识别这张发票，请手动填写');
    await submit();
    await waitFor(() => expect(sent('v2/commit')).toHaveLength(1));
    expect(sent('v2/commit')).toMatchObject([
      {
        id: 'iv53',
        number,
        billingAmountTax,
        taxAmount: '-13.5',
        remarks: '重拍',
        invoiceFile: { url: expect.stringContaining('http') },
      },
    ]);
  },
  60_000,
);

test('an issued invoice of another project stays so through its edit and its approval, and the list hears of both', async () => {
  invoices.change('iv57', { projectId: 'p2', projectName: '城西实验小学', status: 1, billingAmountTax: 2572400 });
  const sent = watchRequests();
  await openAbove('InvoiceListScreen', { entranceType: 'company' });
  await tap('￥2572400');
  await tap('修改');
  await write('备注', '十一月进度款');
  await submit();
  await screen.findByText('十一月进度款');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'InvoiceListScreen', 'InvoiceDetail']));
  await tap('发起审批');
  await screen.findByText('审批流程');
  await submit('提交审批');
  await screen.findByText('审批详情');

  const project = { projectId: 'p2', projectName: '城西实验小学' };
  expect(sent('simple/list')).toEqual([{ projectId: 'p2' }]);
  expect(sent('v2/commit')).toMatchObject([
    { id: 'iv57', nature: 2, counterPartyName: '杭州滨江置业发展有限公司', ...project },
  ]);
  expect(sent('getApprovalUser')).toMatchObject([{ inputData: { invoiceCommit: project } }]);
  expect(sent('approval/commit')).toMatchObject([{ id: 'iv57', ...project }]);
  expect(sent('v2/page')).toEqual(Array(3).fill({ current: 1, size: 20 }));
}, 60_000);

test.each([
  [undefined, { projectId: 'p1' }],
  ['company', {}],
])('the list of %s filters within its project', async (entranceType, project) => {
  const sent = watchRequests();
  await openAbove('InvoiceListScreen', { entranceType });
  await screen.findByText('昨天');
  await tap('状态');
  await fireEventAsync.press((await screen.findAllByText('已退税'))[0]);
  await waitFor(() => expect(screen.queryByText('昨天')).toBeNull());
  expect(screen.getByText('共1份')).toBeTruthy();
  const page = { ...project, current: 1, size: 20 };
  expect(sent('v2/page')).toEqual([page, { ...page, status: 6 }]);
});

test('an edit is not left without a question', async () => {
  await openAbove('InvoiceIndex', { id: 'iv53' });
  await write('备注', '改过');
  await act(async () => void fireEvent.press(screen.getAllByLabelText('返回').at(-1) as never));
  await tap('留下');
  expect(routeNames()).toContain('InvoiceIndex');
});

test('the progress follows a step of the approval that leaves the invoice as it is', async () => {
  const step = (orgName: string) => ({ approveUser: [{ nodeId: 'n', approvals: [{ userId: 'a', orgName }] }] });
  const answers = { 'dynamic/detail': step('甲会计') };
  watchRequests(answers);
  await openAbove('InvoiceDetail', { id: 'iv54' });
  await screen.findByText(/甲会计/);
  await tap('审批详情');
  await waitFor(() => expect(routeNames()).toContain('ApprovalDetail'));
  answers['dynamic/detail'] = step('乙会计');
  await act(async () => closeScreen(null));
  await screen.findByText(/乙会计/);
});

test('voiding is asked for once, and the person hears when it has not happened', async () => {
  const sent = watchRequests({ 'v2/invalid': false });
  await openAbove('InvoiceDetail', { id: 'iv4' });
  await tap('作废发票');
  await tapTwice('作废');
  await screen.findByText('作废失败，请稍后再试');
  expect(sent('v2/invalid')).toEqual([{ id: 'iv4' }]);
});

test('a first approver is needed, and nothing is sent without one', async () => {
  const sent = watchRequests({ getApprovalUser: { approverList: [{ nodeId: 'n', edit: true, approvals: [] }] } });
  await openAbove('InvoiceDetailApproval', { id: 'iv53', data: {}, entranceType: 'company' });
  await tap('提交审批');
  await screen.findByText('请选择审批人');
  expect(sent('approval/commit')).toEqual([]);
});

test('a rejected invoice is started again from its approval', async () => {
  await openAbove('ApprovalDetail', { processId: 'wf-iv55' });
  await screen.findByText('*非金属矿物制品*普通硅酸盐水泥');
  await tap('重新发起');
  await screen.findByText('重新发起审批');
  expect(screen.queryByText('审批详情')).toBeNull();
});

test("a company's invoice of the first generation is shown with its own rows", async () => {
  const invoiceDetailsList = [
    { name: '苗木', taxRate: '免税', totalAmount: '10.5' },
    { name: '运费', taxRate: 0, totalAmount: '20.25' },
  ];
  await openAlone(
    <InvoiceCommitView value={{ version: 'V1', isDebits: 0, status: 6, taxAmount: 0, invoiceDetailsList }} />,
  );
  for (const text of ['不可抵扣', '0(已退税)', '免税', '30.75']) expect(await screen.findByText(text)).toBeTruthy();
  for (const text of ['合同名称', '分类明细', '0%']) expect(screen.queryByText(text)).toBeNull();
});
