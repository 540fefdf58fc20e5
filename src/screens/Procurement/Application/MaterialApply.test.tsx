import { closeScreen, currentNavigator, navigate } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { applications, linesOf } from '~/preview/service/data/applications';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { faultOfApplication } from './applicationRules';

const cart = () => getRootStore().materialInfo.selectedList.map(({ materialName }) => materialName);
const leave = () => act(async () => closeScreen(null));
beforeAll(() => {
  phone.isCompany = true;
});
afterEach(() => act(async () => getRootStore()?.materialInfo.clearSelected()));

test.each([
  [{ applyCount: '', arrivalDate: '2026-05-01' }, '请完善材料申请数量和进场时间'],
  [{ applyCount: '1' }, '请完善材料申请数量和进场时间'],
  ...[0, '0', '-1', '三'].map((applyCount) => [{ applyCount, arrivalDate: '2026-05-01' }, '申请数量只能为大于0的数字']),
  [{ applyCount: '0.5', arrivalDate: '2026-05-01' }, undefined],
] as [object, string | undefined][])('a line %j is answered with %s', (line, message) => {
  expect(faultOfApplication([{ ...line }])).toBe(message);
});

test('materials from the library are applied for, with a warning about the one beyond the budget', async () => {
  const posted = watchRequests();
  await openAbove('MaterialApplySearch', { hasRecords: true });
  await tap('脚手架钢管');
  await tap('选好了');
  await fireEventAsync.changeText(await screen.findByLabelText('脚手架钢管申请数量'), '9,000');
  await tap('提交');
  await screen.findByText('请完善材料申请数量和进场时间');

  await tap('批量设置');
  await tap('选择进场时间');
  await screen.findByText('请先选择材料');
  await fireEventAsync.press(screen.getAllByRole('checkbox')[0]);
  await tap('选择进场时间');
  await tap(/^确[定认]$/);
  await tap('完成');
  await waitFor(() => expect(getRootStore().materialInfo.materialCountMap.sm4?.isRed).toBe(true));
  await tap('提交');
  await screen.findByText('您当前提交的采购有1条材料有异常是否继续提交？');
  await tap('提交');

  await screen.findByText('提交成功');
  const [sent] = posted('material/add/v1');
  expect(sent).toMatchObject({ status: 1, projectId: 'p1', itemList: [{ applyCount: '9000' }] });
  expect(sent.approver).not.toHaveLength(0);
  expect(cart()).toEqual([]);
});

test('a search that finds nothing leads to the other tab where that one has the material', async () => {
  await openAbove('MaterialApplySearch');
  const search = async (text: string) => {
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入材料名称'), text);
    await screen.findByText('“未申请”里没有找到');
  };
  await search('没有的');
  await screen.findByText('可以点“新增材料”添加');
  await search('螺纹');
  await tap('去看“已申请”里找到的');
  await screen.findByText(/^螺纹钢/);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('已申请');
});

test('the nulls of the library take nothing from a line: all new materials join the cart, with what can be applied for', async () => {
  const unsaid = { materialId: null, unitName: null, applyCount: null };
  watchRequests({
    'trilateral/list': ['甲料', '乙料'].map((materialName, i) => ({
      ...unsaid,
      materialName,
      unit: '捆',
      supplierMaterialId: `new${i}`,
    })),
    'summary/online/page': { records: [{ ...unsaid, id: 'mt9', materialName: '丙料', surplusAvailableQuantity: 7 }] },
  });
  await openAbove('MaterialApplySearch');
  await tap('新增材料');
  await fireEventAsync.changeText(await screen.findByLabelText('材料名称'), '甲料');
  await fireEventAsync.changeText(screen.getByLabelText('单位'), '捆');
  await tap('确认新增');
  await waitFor(() => expect(cart()).toEqual(['甲料', '乙料']));
  await tap('丙料');
  expect(getRootStore().materialInfo.selectedList).toMatchObject([
    { materialId: 'new0', unitName: '捆' },
    { materialId: 'new1' },
    { materialId: 'mt9', applyCount: 7 },
  ]);
});

test('a draft that is left asks about its changes, and leaves the cart of new applications alone', async () => {
  await openAbove('MaterialApplySearch');
  await tap(/^商品混凝土/);
  await act(async () => navigate('MaterialApply', { draftId: 'apply1' }));
  await fireEventAsync.changeText(await screen.findByDisplayValue('等三层放线后再定数量'), '改了');
  await act(async () => currentNavigator()?.goBack());
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'MaterialApplySearch']));
  expect(cart()).toEqual(['商品混凝土']);
});

test('going back for one more material keeps the remark and the approvers, and a quantity is compared once it can be', async () => {
  const release = holdAnswers('get/origin');
  await openAbove('MaterialApplySearch');
  await tap('细石混凝土');
  await tap('选好了');
  await fireEventAsync.changeText(await screen.findByLabelText('细石混凝土申请数量'), '9000');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入备注'), '急用');
  await fireEventAsync.press((await screen.findAllByLabelText(/^移除/))[0] as never);
  const approvers = screen.queryAllByLabelText(/^移除/).length;
  await act(async () => currentNavigator()?.goBack());
  await tap('碎石');
  await tap('选好了');
  await screen.findByDisplayValue('急用');
  await screen.findByText('碎石');
  await act(async () => release());
  await waitFor(() => expect(screen.queryAllByLabelText(/^移除/)).toHaveLength(approvers));
  expect(getRootStore().materialInfo.materialCountMap.sm10?.isRed).toBe(true);
});

test('a draft loses a deleted line at once, is saved under its id and can be deleted', async () => {
  await openAbove('MaterialApplyDraft');
  await tap('泥工班组');
  await fireEventAsync.press(await screen.findByLabelText('删除黄砂'));
  await tap('删除');
  await waitFor(() => expect(linesOf('apply1')).toHaveLength(1));
  await tap('存草稿');
  await tap('确认');
  await screen.findByText('保存成功');
  await tap('知道了');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'MaterialApplyDraft']));
  await tap('泥工班组');
  await tap('存草稿');
  await tap('确认');
  await tap('查看详情');
  await tap('删除草稿');
  await tap('确定');
  await screen.findByText('暂无数据');
  expect(routeNames()).toEqual(['UpdatePage', 'MaterialApplyDraft']);
  expect(applications.get('apply1')).toBeUndefined();
});

test("the copy of another project's application is a new one there, and its project ends with the form", async () => {
  const posted = watchRequests();
  await openAbove('MaterialApply', { id: 'apply7', draftId: 'apply2', reset: true });
  await tap('存草稿');
  await tap('确认');
  await screen.findByText('添加成功');
  const [sent] = posted('material/add/v1');
  expect(sent).toMatchObject({ projectId: 'p2', status: 0 });
  expect([sent.id, sent.itemList[0].id]).toEqual([undefined, undefined]);
  await waitFor(() => expect(getRootStore().materialInfo.getProjectInfo().projectId).toBe('p1'));
  expect(cart()).toEqual([]);
});

test('reading an application and picking for a receipt both leave the cart alone', async () => {
  await openAbove('MaterialApplySearch');
  await tap(/^商品混凝土/);
  await act(async () => navigate('MaterialApplyApply', { id: 'apply3', isDetail: true }));
  await screen.findByDisplayValue('二号楼二次结构用');
  expect(screen.queryByText('提交')).toBeNull();
  await leave();

  const callback = jest.fn();
  await act(async () => navigate('UpdatePage'));
  await act(async () => navigate('MaterialApplySearch', { hiddenDraft: true, callback }));
  await tap('黄砂');
  await tap('新增材料');
  await fireEventAsync.changeText(await screen.findByLabelText('材料名称'), '扎丝');
  await tap('确认新增');
  await screen.findByText('请填写材料1的单位');
  await fireEventAsync.changeText(screen.getByLabelText('单位'), '捆');
  await tap('确认新增');
  await tap('选好了');
  expect(callback.mock.calls[0][0]).toMatchObject([
    { materialId: 'mt6' },
    { materialName: '扎丝', materialId: expect.any(String) },
  ]);
  expect(cart()).toEqual(['商品混凝土']);
});

test('the records open on the tab asked for, under months with their counts', async () => {
  const posted = watchRequests();
  await openAbove('MaterialApplyRecord', { page: 1 });
  await screen.findByText('周大海');
  expect(screen.getAllByText(/^\d{4}年\d\d月\(\d\)$/).length).toBeGreaterThan(1);
  expect(posted('apply/material/page/v1')).toMatchObject([{ auditStatus: 3, applyUserName: '', projectId: 'p1' }]);
});

test('a rejected application is started again from its approval', async () => {
  await openAbove('ApprovalDetail', { processId: 'wf-apply4' });
  await screen.findByText('架子班组');
  await tap('重新发起');
  await screen.findByDisplayValue('900');
  expect(routeNames()).toEqual(['UpdatePage', 'MaterialApply']);
});

test('the cart stays behind with its project', async () => {
  await openAbove('MaterialApplySearch');
  await tap(/^商品混凝土/);
  await leave();
  expect(cart()).toEqual(['商品混凝土']);
  await act(async () => getRootStore().setProjectId('p2'));
  const left = cart();
  await act(async () => getRootStore().setProjectId('p1'));
  expect(left).toEqual([]);
});

test("another project's application that comes after its form was left doesn't take over the next one", async () => {
  const release = holdAnswers('apply/material/detail');
  await openAbove('MaterialApply', { id: 'apply7' });
  await leave();
  await act(async () => release());
  await act(async () => navigate('MaterialApplySearch'));
  await screen.findByText(/^商品混凝土/);
  expect(getRootStore().materialInfo.getProjectInfo().projectId).toBe('p1');
  expect(cart()).toEqual([]);
});

test('a draft that is no more offers no form', async () => {
  watchRequests({ 'apply/material/detail': null });
  await openAbove('MaterialApply', { draftId: 'gone' });
  await screen.findByText('这条记录不存在，可能已被删除');
});

test('a double tap deletes one of the typed materials', async () => {
  await openAbove('MaterialApplyAdd', { name: '扎丝' });
  await tap('继续添加');
  await tap('继续添加');
  await screen.findByText('材料3');
  await tap('删除');
  await tap('删除');
  expect(screen.getByText('材料2')).toBeTruthy();
  expect(screen.queryByText('材料3')).toBeNull();
});
