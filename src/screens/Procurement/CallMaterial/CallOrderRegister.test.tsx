import { closeScreen, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { appliedLines, waitingOf } from '~/preview/service/data/applications';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { CallMaterialDetailsPermissions } from '~/utils/permissions';
import { bodyOf, faultOfRegistration } from './registerRules';

const expectTop = (name: string) => waitFor(() => expect(routeNames()?.at(-1)).toBe(name));
async function submit() {
  await tap('完成登记');
  await screen.findByText('是否确认提交?');
  await tap('提交');
}

const sand = { supplierMaterial: 'sm6', materialName: '黄砂', unit: '吨', calledCount: '2' };
const supplier = { supplierId: 's1', supplierName: '杭州恒固钢材有限公司' };
const filled = { ...supplier, approachDate: '2026-03-02' };
const school = { projectId: 'p2', projectName: '城西实验小学' };

test.each([
  [{}, '请先选择供应商'],
  [supplier, '请选择进场时间'],
  [{ ...filled, itemsList: [{ isShowEmptyTable: true }, { ...sand, isEdit: true }] }, '请选择材料'],
  [{ ...filled, itemsList: [{ ...sand, calledCount: 0, price: '3' }] }, '请输入叫料数量'],
  [{ ...filled, itemsList: [sand] }, undefined],
])('%j is refused with %s', (values, fault) => {
  expect(faultOfRegistration(values)).toBe(fault);
});

test('photos that lack their facts are named after their place', () => {
  const whole = { url: 'a.jpg', name: '甲.jpg', size: 9, uploadTime: 1 };
  const { itemsList } = bodyOf({ itemsList: [{ ...sand, images: [whole, { url: 'b.jpg', name: '乙.jpg' }] }] }, {});
  expect(itemsList?.[0].images).toEqual([whole, { url: 'b.jpg', name: '图片2.png', uploadTime: expect.any(Number) }]);
});

test('a waiting material is called, approved, and then offers what a passed call offers', async () => {
  await openAbove('ProcurementWait', {});
  const sent = watchRequests();
  await tap('普通硅酸盐水泥');
  await tap('叫料');
  await tap('供应商名称');
  await tap(supplier.supplierName);
  await screen.findByText('审批流程');
  await submit();
  await expectTop('PurchaseRecords');
  expect(sent('called/create')).toMatchObject([
    {
      source: 2,
      projectId: 'p1',
      ...supplier,
      itemsList: [{ calledCount: 12.5 }],
      approver: [{ nodeId: 'manager' }, {}],
    },
  ]);
  expect(waitingOf(appliedLines.find('line3-5'))).toBe(0);

  await tap('审批中');
  await tap('通过');
  await tap('确定');
  await screen.findByText('未送料');
  await tap('分享采购单');
  expect(JSON.stringify(phone.asked.at(-1))).toMatch(/bill\.html\?id=doc2-\d+&type=called/);
  expect(screen.queryByText('收料详情')).toBeNull();
});

test.each([true, false])(
  'the approval of a received call leads to its receipt only with the right (%s)',
  async (mayOpen) => {
    await openAbove('UpdatePage');
    jest
      .spyOn(getRootStore().permissionStore, 'checkPermission')
      .mockImplementation((code) => mayOpen && code === CallMaterialDetailsPermissions);
    await act(async () => push('ApprovalDetail', { processId: 'wf-doc1-5' }));
    await screen.findByText('分享采购单');
    expect(screen.getByText('指派')).toBeTruthy();
    expect(screen.queryAllByText('收料详情')).toHaveLength(Number(mayOpen));
    if (!mayOpen) return;
    await tap('收料详情');
    await expectTop('ReceiveMaterial');
  },
);

test('a rejected call keeps the ordinary footer, and is registered again from it', async () => {
  await openAbove('ApprovalDetail', { processId: 'wf-doc1-6' });
  const sent = watchRequests();
  await screen.findByText('已拒绝');
  expect(screen.queryByText('分享采购单')).toBeNull();
  await tap('重新发起');
  await screen.findByText('审批流程');
  expect(screen.queryByText('草稿箱')).toBeNull();
  await submit();
  await expectTop('PurchaseRecords');
  expect(sent('called/create')).toMatchObject([
    { supplierId: 's3', itemsList: [{ calledCount: 500 }], approver: [{}, {}] },
  ]);
});

test('nothing is sent while the approval setting is unknown; it is asked for again', async () => {
  const answers: Record<string, unknown> = { 'approval/setting': new Error('服务繁忙') };
  const sent = watchRequests(answers);
  await openAbove('AddCallMaterial', { itemsList: [sand], ...supplier });
  await screen.findByText('加载失败，点击重试');
  await tap('完成登记');
  await screen.findByText('未能获取审批设置，请稍后重新提交');
  expect(sent('called/create')).toEqual([]);

  delete answers['approval/setting'];
  await submit();
  await expectTop('PurchaseRecords');
  expect(sent('called/create')).toMatchObject([{ approver: [{}, {}] }]);
});

test("setting, drafts and records are those of the form's project", async () => {
  const sent = watchRequests();
  await openAbove('AddCallMaterial', { itemsList: [sand], ...supplier, ...school });
  await submit();
  await screen.findByText('待收料');
  const [order] = sent('called/create');
  expect(order).toMatchObject(school);
  expect(order).not.toHaveProperty('approver');
  expect(sent('draftBox')).toMatchObject([{ projectId: 'p2', type: 'PURCHASE_REGISTRATION' }]);
  expect(sent('called/list')).toContainEqual(expect.objectContaining({ projectId: 'p2', source: 2 }));
});

test('a form that is left comes back from the draft box, remark and all', async () => {
  await openAbove('AddCallMaterial', { itemsList: [sand], ...supplier });
  await write('备注', '周一送到');
  await act(async () => closeScreen(null));
  await screen.findByText('自动保存成功');
  await act(async () => push('AddCallMaterial'));
  await tap('编辑');
  await screen.findByText('黄砂');
  expect(screen.getByLabelText('备注').props.value).toBe('周一送到');
  await submit();
  await expectTop('PurchaseRecords');
});

test('an edit sends no approver and stays in its project; another order opened from the records loads', async () => {
  await openAbove('CallMaterialDetails', { id: 'doc1-1', ...school });
  const sent = watchRequests();
  await tap('修改叫料单');
  await write('黄砂数量', '45');
  await submit();
  await expectTop('PurchaseRecords');
  const [order] = sent('called/update');
  expect(order).toMatchObject({ id: 'doc1-1', projectId: 'p1', itemsList: [{}, { calledCount: '45' }] });
  expect(order).not.toHaveProperty('approver');

  await fireEventAsync.press((await screen.findAllByText('螺纹钢'))[0]);
  await screen.findByText('沙钢');
  expect(routeNames()?.slice(1)).toEqual(['CallMaterialDetails', 'PurchaseRecords', 'CallMaterialDetails']);
});

test('an order that failed to load offers a retry, and nothing of the one before', async () => {
  await openAbove('CallMaterialDetails', { id: 'doc1-1' });
  await screen.findByText('修改叫料单');
  await act(async () => closeScreen(null));
  watchRequests({ 'called/detail': new Error('服务繁忙') });
  await act(async () => push('CallMaterialDetails', { id: 'doc1-2' }));
  await screen.findAllByText('服务繁忙');
  expect(screen.queryByText('修改叫料单')).toBeNull();
  expect(screen.queryByText('黄砂')).toBeNull();
});

test('filtered records are still filtered on the way back from an edit', async () => {
  await openAbove('PurchaseRecords', { initialPage: 1 });
  await screen.findByText('未通过');
  await fireEventAsync.press(screen.getAllByText('状态')[0]);
  await tap('未送料');
  await tap('普通硅酸盐水泥、黄砂');
  await tap('修改叫料单');
  await submit();
  await screen.findByText('未通过');
  await act(async () => closeScreen(null));
  await act(async () => closeScreen(null));
  await screen.findByText('普通硅酸盐水泥、黄砂');
  await waitFor(() => expect(screen.queryByText('未通过')).toBeNull());
});

test('the records filter by status, and lose an order that is cancelled in its detail', async () => {
  await openAbove('PurchaseRecords', { initialPage: 1 });
  const sent = watchRequests();
  await screen.findByText('普通硅酸盐水泥、黄砂');
  await fireEventAsync.press(screen.getAllByText('状态')[0]);
  await tap('未送料');
  await waitFor(() => expect(screen.queryByText('未通过')).toBeNull());
  expect(sent('called/list').at(-1)).toMatchObject({ source: 2, status: 1 });

  await tap('普通硅酸盐水泥、黄砂');
  await tap('取消采购');
  await tap('删除');
  await expectTop('PurchaseRecords');
  const { calledListStore } = getRootStore().callMaterialStore;
  await waitFor(() => expect(calledListStore.list.map(({ id }) => id)).not.toContain('doc1-1'));
});
