import { write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { act, fireEvent, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { nextTap, tap } from '~/test/tap';
import type { MaterialSelectFormProps } from './MaterialSelectForm';

const steel = { supplierMaterial: 'sm1', materialName: '螺纹钢', specification: 'HRB400E Φ20', unit: '吨' };
const sand = { supplierMaterial: 'sm6', materialName: '黄砂', specification: '中砂', unit: '吨' };

async function open(infoList: object[] = [], comConfig: Partial<MaterialSelectFormProps> = {}) {
  const field = { dataKey: 'infoList', type: 'selectMaterialForm', label: '材料种类' };
  const config = { businessType: 'purchase', projectId: 'p1', ...comConfig };
  const { form } = await openForm([{ ...field, comConfig: config }], { data: { infoList } });
  return () => form.getFieldValue('infoList');
}

async function untick(category: string, name: string) {
  await tap(/^预算内\/外/);
  await tap(category);
  await screen.findAllByText(name === '黄砂' ? '碎石' : '盘螺');
  await tap(name);
}

test('a material typed by hand becomes a row with the facts of the library, and is refused a second time', async () => {
  const rows = await open([steel]);
  await tap('手动输入材料');
  expect(await screen.findByText('当前正在编辑 第 2 行')).toBeTruthy();
  await write('单位', '吨');
  await tap('保存');
  expect((await screen.findAllByText('材料名称必填')).length).toBeGreaterThan(0);
  await write('材料名称', '螺纹钢');
  await write('规格', 'HRB400E Φ20');
  await write('数量', '3');
  await write('单价(元)', '2.5');
  await tap('保存');
  expect(await screen.findByText('第1行已添加相同材料，请重新输入')).toBeTruthy();
  await write('材料名称', '黄砂');
  await write('规格', '中砂');
  await tap('保存');
  expect(rows()[1]).toMatchObject({ index: 1, materialName: '黄砂', consumption: 3, price: 2.5, totalPrice: 7.5 });
  await waitFor(() => expect(rows()[1]).toMatchObject({ supplierMaterial: 'sm6', price: 2.5, totalPrice: 7.5 }));
});

test('another name gives up the facts about the old material, other changes keep them', async () => {
  const rows = await open([{ ...steel, consumption: 4, price: 2, remarks: '急用', purchasePlanId: 'pp1' }]);
  await tap('螺纹钢');
  await write('数量', '5');
  await tap('保存');
  await waitFor(() => expect(rows()[0]).toMatchObject({ consumption: 5, purchasePlanId: 'pp1' }));
  await tap('螺纹钢');
  await write('材料名称', '圆钢');
  await tap('保存');
  expect(rows()[0].materialName).toBe('圆钢');
  await waitFor(() => expect(rows()[0]).toMatchObject({ consumption: 5, remarks: '急用', addSource: 2 }));
  expect(rows()[0].purchasePlanId).toBeUndefined();
});

test('picked rows replace those of the table, but not one that has to stay', async () => {
  const onSelectOrder = jest.fn();
  const rows = await open([steel, sand], {
    onSelectOrder,
    checkDisabled: ({ materialName }) => materialName === '黄砂',
  });
  await tap('材料');
  await untick('水泥砂石', '黄砂');
  await tap('确定');
  expect(await screen.findByText('当前材料不能删除')).toBeTruthy();
  await tap('黄砂');
  await tap('删除此条');
  expect(await screen.findByText('当前正在编辑 第 2 行')).toBeTruthy();
  expect(rows()).toHaveLength(2);
  await tap('取消');
  await tap('材料');
  await untick('钢材', '螺纹钢');
  await tap('五金劳保');
  await screen.findAllByText('扎丝');
  await tap('安全帽');
  await tap('确定');
  await waitFor(() =>
    expect(rows()).toMatchObject([
      { ...sand, index: 0 },
      { materialName: '安全帽', index: 1 },
    ]),
  );
  expect(onSelectOrder).toHaveBeenCalledTimes(1);
});

test('a picker confirmed untouched leaves the form its plan', async () => {
  const onSelectOrder = jest.fn();
  await open([sand], { onSelectOrder, selectedOrderId: 'plan2' });
  await tap('材料');
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('确定')).toBeNull());
  expect(onSelectOrder).not.toHaveBeenCalled();
});

test('the figures of the business come when the materials have changed, and leave alone what was typed', async () => {
  const onMaterialTotal = jest.fn((total?: number) => total);
  const rows = await open([{ ...steel, price: '9', consumption: '1', totalPrice: 9 }], { onMaterialTotal });
  expect(onMaterialTotal).toHaveBeenLastCalledWith(9);
  await waitFor(() => expect(rows()[0].remainingBudgetCount).toBe(34));
  expect(rows()[0]).toMatchObject({ price: '9', index: 0 });
});

test('the figures are those of the project in which the form was opened, whichever is current by then', async () => {
  const sent = watchRequests();
  const rows = await open([steel], { projectId: undefined });
  await act(async () => getRootStore().setProjectId('p2'));
  await waitFor(() => expect(rows()[0].remainingBudgetCount).toBe(34));
  expect(sent('selected/figures')[0]).toMatchObject({ projectId: 'p1' });
});

test('a row that the service sent without a total leaves the table without one', async () => {
  const onMaterialTotal = jest.fn();
  await open(
    [
      { ...steel, totalPrice: 9 },
      { ...sand, price: null, totalPrice: null },
    ],
    { onMaterialTotal },
  );
  expect(await screen.findByText('系统生成')).toBeTruthy();
  expect(onMaterialTotal).toHaveBeenLastCalledWith(undefined);
});

test('late figures never reach the row that has moved into the place of a deleted one', async () => {
  const rows = await open([{ supplierMaterial: 'sm5', materialName: '水泥' }, steel, sand]);
  const remove = async (name: string, left: number) => {
    fireEvent.press(await screen.findByLabelText(`删除${name}`));
    await tap('确定');
    await waitFor(() => expect(rows()).toHaveLength(left));
  };
  const release = holdAnswers('figures');
  const fetch = jest.spyOn(globalThis, 'fetch');
  await remove('水泥', 2);
  await waitFor(() => expect(fetch.mock.calls.join()).toContain('figures'));
  nextTap();
  await remove('螺纹钢', 1);
  fetch.mockRestore();
  await act(async () => release());
  await waitFor(() => expect(rows()[0].actualPrice).toBeDefined());
  expect(rows()).toMatchObject([{ supplierMaterial: 'sm6', actualPrice: 128 }]);
});

test('figures that the service leaves open take nothing from a row but what it is compared with', async () => {
  const line = { ...steel, id: 'line1', purchasePlanId: 'plan1' };
  const figures = [{ id: null, supplierMaterial: null, purchasePlanId: null, actualPrice: 3860, minPrice: null }];
  watchRequests({ figures });
  const rows = await open([{ ...line, minPrice: 3700 }]);
  await waitFor(() => expect(rows()[0].actualPrice).toBe(3860));
  expect(rows()[0]).toMatchObject({ ...line, minPrice: null });
});
