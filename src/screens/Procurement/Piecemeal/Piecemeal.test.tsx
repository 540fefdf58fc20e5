import { closeScreen, navigate, push } from '~/navigation/navigate';
import { appliedLines, waitingOf } from '~/preview/service/data/applications';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const cement = { id: 'line3-5', supplierMaterial: 'sm5', materialName: '水泥', unit: '吨', calledCount: 1.1 };
const waiting = () => waitingOf(appliedLines.find(cement.id));

test('a purchase is checked, confirmed and sent with exact amounts, and takes what was waiting', async () => {
  await openAbove('PiecemealCreate', { initSelectList: [cement] });
  const posted = watchRequests();
  await tap('提交');
  await screen.findByText('请选择供应商');
  await tap('供应商名称');
  await tap('杭州恒固钢材有限公司');
  await tap('提交');
  await screen.findByText('请完善采购单价或者采购数量');
  await write('水泥单价(元)', '4.123');
  await tap('提交');
  await tap('再想想');
  expect(posted('called/create')).toEqual([]);

  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('提交');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('PurchaseRecords'));
  const [body, ...others] = posted('called/create');
  expect(others).toEqual([]);
  expect(body).toMatchObject({ projectId: 'p1', supplierId: 's1', source: 1, settlementMethod: 0, receiveSetting: 0 });
  expect(body.itemsList).toMatchObject([{ isApply: 1, procurementPrice: 4.5353 }]);
  expect(body).not.toHaveProperty('approachDate');
  expect(waiting()).toBe(11.4);
});

test('an edited purchase stays in its own project', async () => {
  await openAbove('PiecemealDetail', { id: 'doc2-3', projectId: 'p2', projectName: '城西实验小学' });
  const posted = watchRequests();
  await tap('修改');
  await write('备注', '改为下周进场');
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('提交');
  await screen.findByText('采购申请提交成功');
  expect(posted('called/update')).toMatchObject([
    { id: 'doc2-3', projectId: 'p1', projectName: '滨江花园三期', remark: '改为下周进场', settlementMethod: 1 },
  ]);
});

test('a purchase that was not approved is registered anew with all that its approval held', async () => {
  const items = [
    { ...cement, calledCount: undefined, count: 2, price: 430, brand: '海螺', materialFile: [{ url: 'a.jpg' }] },
  ];
  const approveData = {
    id: 'old',
    projectId: 'p1',
    supplierId: 's3',
    supplierName: '顺达',
    contactUser: '何顺达',
    arrivalDate: '2026-12-12',
    settlementMethodText: '非现金支付',
    remark: '修补道路',
    items,
  };
  await openAbove('PiecemealCreate', { approveData });
  const posted = watchRequests();
  await submit();
  await screen.findByText('采购申请提交成功');
  const [body] = posted('called/create');
  expect(body).toMatchObject({
    supplierId: 's3',
    contactUser: '何顺达',
    approachDate: '2026-12-12',
    settlementMethod: 1,
    remark: '修补道路',
    itemsList: [{ calledCount: 2, price: 430, procurementPrice: 860, brand: '海螺', images: [{ url: 'a.jpg' }] }],
  });
  expect(body).not.toHaveProperty('id');
});

test('a cancelled purchase closes and tells its opener', async () => {
  const onRefresh = jest.fn();
  await openAbove('PiecemealDetail', { id: 'doc2-2', onRefresh });
  await tap('取消采购');
  await tap('确认删除');
  await screen.findByText('删除成功');
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(routeNames()?.at(-1)).toBe('UpdatePage');
});

const submit = async () => {
  await tap('提交');
  await screen.findByText('是否确认提交?');
  await tap('提交');
};

test('an empty answer is told, and the next try is sent without a second question', async () => {
  await openAbove('PiecemealCreate', { id: 'doc2-3' });
  const sent = watchRequests({ 'called/update': null });
  await submit();
  await screen.findByText('提交失败，请稍后再试');
  await tap('提交');
  await waitFor(() => expect(sent('called/update')).toHaveLength(2));
});

test('filtered records are still filtered on the way back from an edit', async () => {
  await openAbove('PiecemealShowList');
  await screen.findAllByText('845.2');
  const mentions = () => screen.getAllByText('杭州恒固钢材有限公司');
  const inRows = mentions().length;
  await tap('供应商');
  await waitFor(() => expect(mentions().length).toBe(inRows + 1));
  await fireEventAsync.press(mentions()[0]);
  await waitFor(() => expect(screen.queryAllByText('845.2').length).toBe(0));
  await fireEventAsync.press((await screen.findAllByText('3,260'))[0]);
  await tap('修改');
  await submit();
  await screen.findAllByText('845.2');
  await act(async () => closeScreen(null));
  await screen.findAllByText('3,260');
  await waitFor(() => expect(screen.queryAllByText('845.2')).toEqual([]));
});

test('a form that was left comes back as a draft, which ends with the purchase', async () => {
  const sent = watchRequests();
  await openAbove('PiecemealCreate', { initSelectList: [cement] });
  await tap('供应商名称');
  await tap('杭州恒固钢材有限公司');
  await write('水泥单价(元)', '430');
  await tap('非现金支付');
  await write('备注', '先送一半');
  await act(async () => closeScreen(null));
  await screen.findByText('自动保存成功');

  await act(async () => navigate('PiecemealCreate'));
  await tap('编辑');
  await screen.findByDisplayValue('430');
  await submit();
  await screen.findByText('采购申请提交成功');
  expect(sent('called/create')).toMatchObject([
    { supplierId: 's1', remark: '先送一半', settlementMethod: 1, itemsList: [{ id: cement.id, price: '430' }] },
  ]);
  expect(sent('called/create')[0]).not.toHaveProperty('id');
  await act(async () => navigate('PiecemealCreate'));
  await tap('草稿箱');
  await screen.findByText('暂无草稿');
});

// Last, since what is left here is kept as a draft.
test('a second purchase above leaves the first its materials', async () => {
  await openAbove('PiecemealCreate', { initSelectList: [cement] });
  await screen.findByText('水泥');
  const sand = { ...cement, id: 'other', supplierMaterial: 'sm6', materialName: '黄砂' };
  await act(async () => push('PiecemealCreate', { initSelectList: [sand] }));
  await screen.findByText('黄砂');
  await act(async () => closeScreen(null));
  expect(await screen.findByText('水泥')).toBeTruthy();
  expect(screen.queryByText('黄砂')).toBeNull();
});
