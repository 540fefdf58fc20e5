import { closeScreen, navigate } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { takeWaitingMaterials } from '~/preview/service/data/applications';
import { decideApproval } from '~/preview/service/workflow';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const selection = () => getRootStore().procurementWaitStore.selectedList.map(({ id }) => id);

test("ticked lines are shared and stay ticked, but not in another project's list", async () => {
  const posted = watchRequests();
  await openAbove('ProcurementWait');
  await screen.findByText('螺纹钢');
  expect(await screen.findByRole('button', { name: '零星采购' })).toBeDisabled();
  expect(posted('item/pages/v1')).toMatchObject([{ projectId: 'p1', purchaseStatus: 0 }]);
  await tap('螺纹钢');
  await tap('分享');
  await waitFor(() => expect(posted('material/share/v1')).toEqual([{ ids: ['line5-1'] }]));

  await act(async () => closeScreen(null));
  await act(async () => navigate('ProcurementWait', { projectId: 'p1' }));
  await screen.findByText('螺纹钢');
  expect(selection()).toEqual(['line5-1']);
  await act(async () => navigate('ProcurementWait', { projectId: 'p2' }));
  await screen.findByText('45 吨');
  expect(screen.queryByText(/^已选/)).toBeNull();
  expect(selection()).toEqual(['line5-1']);
});

test('what is left of a partly bought material is given up, and the quantities add up', async () => {
  takeWaitingMaterials({
    orderId: 'o1',
    projectId: 'p1',
    itemsList: [{ supplierMaterial: 'sm3', calledCount: 400.1 }],
  });
  const posted = watchRequests();
  await openAbove('ProcurementWait');
  await screen.findByText('1999.9 块');
  await fireEventAsync.press(screen.getAllByText('查看明细')[0]);
  await screen.findByText('400.1 块');
  await tap('终止采购');
  await tap('取消采购');
  await screen.findByText('终止成功');
  expect(routeNames()).toEqual(['UpdatePage', 'ProcurementWait']);
  const [sent] = posted('applyMaterialAbort/add/v1');
  expect(sent).toMatchObject({ projectId: 'p1', supplierMaterial: 'sm3', quantity: 2400, purchaseCount: 400.1 });
  expect(sent).not.toHaveProperty('remark');
  await waitFor(() => expect(screen.queryByText('1999.9 块')).toBeNull());

  await act(async () => navigate('ProcurementAbortDetail', { id: 'sm3' }));
  await screen.findByText('1999.9块');
});

test('ticking a line leaves the other rows undrawn', async () => {
  await openAbove('ProcurementWait');
  await screen.findByText('螺纹钢');
  await screen.findByText('零星采购');
  const rows = getRootStore().procurementWaitStore.waitProcurementStore.list;
  const drawn = jest.fn();
  for (const row of rows) Object.defineProperty(row, 'shareId', { get: () => void drawn(row.id), enumerable: false });
  await tap('螺纹钢');
  expect(selection()).toContain('line5-1');
  expect(new Set(drawn.mock.calls.flat())).toEqual(new Set(['line5-1']));
});

test('an approved application waits and goes into a piecemeal purchase; a bought line leads to its own', async () => {
  decideApproval('wf-apply2', 1);
  await openAbove('ProcurementWait');
  await act(async () => getRootStore().procurementWaitStore.clearSelected());
  await screen.findByText('40 吨');
  await fireEventAsync.press(screen.getAllByText('螺纹钢')[0]);
  await tap('零星采购');
  await screen.findByDisplayValue('40');
  expect(routeNames()).toEqual(['UpdatePage', 'PiecemealCreate']);

  await act(async () => navigate('ProcurementWait'));
  await tap('已采购');
  await tap('已零星采购');
  expect(routeNames()?.at(-1)).toBe('PiecemealDetail');
});

test('nothing is shared for somebody who has left', async () => {
  await openAbove('ProcurementWait');
  await act(async () => getRootStore().procurementWaitStore.clearSelected());
  await tap('安全帽');
  const shared = () => phone.asked.filter(({ method }) => method === 'shareWeb').length;
  const before = shared();
  const release = holdAnswers('material/share');
  await tap('分享');
  await act(async () => closeScreen(null));
  await act(async () => release());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(shared()).toBe(before);
});

test('the preview shows the ticked lines with their lateness, and sends them to suppliers', async () => {
  const posted = watchRequests();
  await openAbove('ProcurementWait');
  await act(async () => getRootStore().procurementWaitStore.clearSelected());
  await tap('安全帽');
  await act(async () => navigate('ContractInquiryPreview'));
  await screen.findByText('已选择 1 种材料');
  expect(screen.getByText('已超期')).toBeTruthy();
  await tap('发给供应商');
  await waitFor(() => expect(posted('material/share/v1')).toEqual([{ ids: ['line6-7'] }]));
});

const cancelPurchase = async () => {
  await tap('取消采购');
  await tap('确认删除');
  await screen.findByText('删除成功');
};

test("a purchase that is cancelled from a material's details waits again in all of them", async () => {
  await openAbove('ProcurementWait');
  await screen.findByText('56 顶');
  await tap('查看明细');
  await tap('4 顶');
  await tap('查看记录');
  await cancelPurchase();
  await screen.findByText('0顶');
  await act(async () => closeScreen(null));
  await waitFor(() => expect(screen.getAllByText('60 顶')).toHaveLength(2));
  await act(async () => closeScreen(null));
  await screen.findByText('60 顶');
});

test('a purchase that is cancelled from the bought lines waits again', async () => {
  await openAbove('ProcurementWait');
  await screen.findByText('25 吨');
  await tap('已采购');
  await tap('5 吨');
  await cancelPurchase();
  await tap(/^待采购$/);
  await screen.findByText('30 吨');
});

test('what a colleague has bought meanwhile is no longer ticked, or with what is left of it', async () => {
  await openAbove('ProcurementWait');
  await act(async () => getRootStore().procurementWaitStore.clearSelected());
  await tap('螺纹钢');
  await tap('安全帽');
  await screen.findByText('已选2种材料');
  // A filtered list lacks it for another reason.
  await act(async () => getRootStore().procurementWaitStore.waitProcurementStore.getSearchList({ materialName: '安' }));
  expect(selection()).toEqual(['line5-1', 'line6-7']);
  takeWaitingMaterials({
    orderId: 'o9',
    projectId: 'p1',
    itemsList: [
      { supplierMaterial: 'sm1', calledCount: 9999 },
      { supplierMaterial: 'sm7', calledCount: 1 },
    ],
  });
  const [, { applyCount }] = getRootStore().procurementWaitStore.selectedList;
  await act(async () => getRootStore().procurementWaitStore.waitProcurementStore.getSearchList({ materialName: '' }));
  await screen.findByText('已选1种材料');
  const left = Number(applyCount) - 1;
  expect(getRootStore().procurementWaitStore.selectedList).toMatchObject([
    { id: 'line6-7', applyCount: left, calledCount: left },
  ]);
});
