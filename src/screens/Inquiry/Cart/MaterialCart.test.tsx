import { closeScreen, push } from '~/navigation/navigate';
import { projects } from '~/preview/service/data/projects';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const expectTop = (name: string) => waitFor(() => expect(routeNames()?.at(-1)).toBe(name));
const store = () => getRootStore().materialsInquiryStore;
const registerCart = () => store().registerSelectedList.map(({ materialName }) => materialName);

async function addMaterial(name: string, unit: string, specification = '') {
  await write('材料名称', name);
  await write('材料单位', unit);
  await write('材料规格', specification);
  await tap('确认添加新材料');
}

test.each([
  ['查看详情', 'CashProcurementDetail'],
  ['知道了', 'UpdatePage'],
])('a purchase is registered from the cart, which is empty after %s', async (button, route) => {
  await openAbove('ProcurementRegister');
  const sent = watchRequests();
  await tap('黄砂');
  await tap('选好了');
  await tap('提交');
  await screen.findByText('请选择供应商');
  await tap('供应商名称');
  await tap('杭州恒固钢材有限公司');
  await write('黄砂数量', '3');
  await tap('提交');
  await screen.findByText('请完善采购单价或者采购数量');
  await write('黄砂单价(元)', '125');
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('提交');
  await screen.findByText('提交成功');
  expect(registerCart()).toEqual([]);
  expect(sent('called/create')).toMatchObject([
    {
      projectId: 'p1',
      supplierId: 's1',
      items: [{ supplierMaterial: 'sm6', specification: '中砂', unitName: '吨', price: '125' }],
    },
  ]);
  await tap(button);
  await expectTop(route);
  if (button === '查看详情') await screen.findByText('现金支付');
});

test('a new material is checked, survives a failure, and never takes a row out of the cart', async () => {
  const answers: Record<string, unknown> = { trilateral: new Error('服务繁忙') };
  watchRequests(answers);
  await openAbove('ProcurementRegister');
  await tap('黄砂');
  await tap('新增材料');
  await addMaterial('黄砂', '');
  await screen.findByText('请输入材料单位');
  await addMaterial('黄砂', '吨', '中砂');
  await screen.findAllByText('服务繁忙');
  expect(screen.getByLabelText('材料规格').props.value).toBe('中砂');

  delete answers.trilateral;
  await tap('确认添加新材料');
  await expectTop('ProcurementRegister');
  expect(registerCart()).toEqual(['黄砂']);
  await tap('新增材料');
  expect((await screen.findByLabelText('材料名称')).props.value).toBe('');
});

test('a search result goes into the cart, and the library is whole again; the emptied sheet stays open', async () => {
  await openAbove('ProcurementRegister');
  await tap('请输入您想采购的材料名称');
  const input = await screen.findByPlaceholderText('请输入材料名称');
  await fireEventAsync.changeText(input, '安全帽');
  await fireEventAsync(input, 'submitEditing', { nativeEvent: { text: '安全帽' } });
  await waitFor(() => expect(store().materialListStore.list).toHaveLength(1));
  await tap(/^安全帽/);
  await screen.findByText('黄砂');
  expect(registerCart()).toEqual(['安全帽']);

  await tap('目前选择件数');
  await tap('清空');
  expect(screen.getByText('去选择材料')).toBeTruthy();
  expect(registerCart()).toEqual([]);
});

test('a waiting and a new material are inquired about, and the inquiry is cancelled', async () => {
  await openAbove('MaterialsInquiry');
  const sent = watchRequests();
  await tap('黄砂');
  await tap('新增材料');
  await addMaterial('土工布', '卷');
  await tap('发起询价');
  await screen.findByText('请输入土工布的询价数量');
  await write('土工布询价数量', '8');
  await tap('发起询价');
  await screen.findByText('8卷');
  expect(sent('trilateral')).toMatchObject([{ budgetType: '20', addSource: 2, origin: 1, projectId: 'p1' }]);
  expect(sent('inquiry/add')).toMatchObject([
    { projectId: 'p1', itemList: [{ materialName: '黄砂' }, { applyCount: '8' }] },
  ]);
  expect(store().selectedList).toEqual([]);

  await act(async () => void fireEvent.press(screen.getAllByText('取消询价')[0]));
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('8卷')).toBeNull());
});

test('the inquiry cart knows a row by its id where it has no other key', async () => {
  const row = { id: 'line9', materialName: '扎丝', unitName: '捆', applyCount: 3 };
  watchRequests({ waitPurchase: { records: [row, { id: 'line10', supplierMaterial: 'sm6' }], total: 2 } });
  await openAbove('MaterialsInquiry');
  await tap('扎丝');
  await tap('扎丝');
  expect(store().selectedList).toEqual([]);
  await tap('扎丝');
  expect(store().selectedList).toEqual([{ ...row, supplierMaterial: 'line9', unit: '捆' }]);
});

test.each(['MaterialsInquiry', 'ProcurementRegister'] as const)(
  'the cart of %s is kept for the next visit, but not for another project',
  async (name) => {
    const reopen = async (projectId: string) => {
      await act(async () => closeScreen(null));
      await act(async () => getRootStore().setProjectId(projectId));
      await act(async () => push(name));
    };
    await openAbove(name);
    await tap('黄砂');
    await reopen('p1');
    await screen.findByText('选好了');
    await reopen('p2');
    await screen.findByText('请选择材料');
  },
);

test('without a current project the purchase is registered in the one that is picked', async () => {
  await openAbove('ProcurementRegister');
  jest.spyOn(getRootStore(), 'getProjectId').mockResolvedValue(undefined);
  await act(async () => getRootStore().setProjectId(undefined));
  const sent = watchRequests();
  await tap('黄砂');
  await tap('选好了');
  await tap(projects[1].name);
  await tap('供应商名称');
  await tap('杭州恒固钢材有限公司');
  await write('黄砂数量', '3');
  await write('黄砂单价(元)', '125');
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('提交');
  await screen.findByText('提交成功');
  expect(sent('called/create')).toMatchObject([{ projectId: 'p2', projectName: projects[1].name }]);
});
