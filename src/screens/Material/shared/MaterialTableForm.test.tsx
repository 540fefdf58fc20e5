import { write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import type { MaterialTableFormProps } from './MaterialTableForm';

const columns = [
  { label: '数量', dataIndex: 'calledCount', type: 'numberInput', required: true },
  { label: '单价', dataIndex: 'price', type: 'numberInput' },
  { label: '品牌', dataIndex: 'brand', type: 'singleInput' },
];

const steel = { supplierMaterial: 'sm1', materialName: '螺纹钢', unit: '吨', images: [] };

function open(comConfig: Partial<MaterialTableFormProps> = {}, itemsList?: object[]) {
  const field = { dataKey: 'itemsList', type: 'tableMaterialForm', label: '材料明细' };
  return openForm([{ ...field, comConfig: { columns, businessType: 'call', ...comConfig } }], { data: { itemsList } });
}

test('the amount follows quantity and price, and nothing else', async () => {
  const onMaterialTotal = jest.fn();
  const { form } = await open({ onMaterialTotal }, [steel]);
  const amount = () => form.getFieldValue('itemsList')[0].subtotal;
  await write('螺纹钢数量', '2');
  expect(amount()).toBeUndefined();
  await write('螺纹钢单价', '1.5');
  expect(amount()).toBe('3.0000');
  await write('螺纹钢品牌', '沙钢');
  expect(amount()).toBe('3.0000');
  expect(onMaterialTotal).toHaveBeenLastCalledWith(3);
  await write('螺纹钢单价', '');
  expect(amount()).toBeUndefined();
  expect(onMaterialTotal).toHaveBeenLastCalledWith(0);
});

test('picked materials get the figures of the business, and keep what is typed before these arrive', async () => {
  const { form } = await open({}, [{ ...steel, brand: '沙钢' }]);
  await tap('材料');
  await tap('普通硅酸盐水泥');
  await tap('选好了');
  await write('普通硅酸盐水泥数量', '7');
  await waitFor(() => expect(form.getFieldValue('itemsList')[1]).toMatchObject({ remainingBudgetCount: 52.5 }));
  expect(form.getFieldValue('itemsList')).toMatchObject([
    { supplierMaterial: 'sm1', brand: '沙钢', images: [], actualPrice: 3860 },
    { supplierMaterial: 'sm5', calledCount: '7' },
  ]);
});

test('a material typed by hand is looked up, and no second row may name it', async () => {
  const { form } = await open({}, [steel]);
  await tap('手动输入材料');
  await write('材料名称', '螺纹钢');
  await write('单位', '吨');
  await write('数量', '5');
  await tap('保存');
  expect(await screen.findByText('此材料已添加，请勿重复添加')).toBeTruthy();
  await tap('取消');
  await tap('手动输入材料');
  expect(screen.queryByText('此材料已添加，请勿重复添加')).toBeNull();
  await write('单位', '吨');
  await write('数量', '5');
  await write('材料名称', '黄砂');
  await write('规格', '中砂');
  await tap('保存');
  await waitFor(() => expect(form.getFieldValue('itemsList')).toHaveLength(2));
  expect(form.getFieldValue('itemsList')[1]).toMatchObject({ supplierMaterial: 'sm6', materialName: '黄砂' });

  // Its own name is no second one; another name gives up what the library said of the first.
  await tap('黄砂');
  await tap('保存');
  await tap('黄砂');
  await write('材料名称', '石子');
  await tap('保存');
  await waitFor(() => expect(form.getFieldValue('itemsList')[1].materialName).toBe('石子'));
  expect(form.getFieldValue('itemsList')[1]).toMatchObject({ supplierMaterial: 'sm2001', addSource: 2 });
  expect(form.getFieldValue('itemsList')[1].actualPrice).toBeUndefined();
});

test('rows are deleted after a question, and picked names are not typed over', async () => {
  const { form } = await open({ materialNameHintText: '不可修改' }, [
    steel,
    { supplierMaterial: 'sm5', materialName: '水泥' },
  ]);
  await tap('螺纹钢');
  expect(await screen.findByText('不可修改')).toBeTruthy();
  await fireEventAsync.press(await screen.findByLabelText('删除螺纹钢'));
  expect(await screen.findByText('确认删除当前行么？')).toBeTruthy();
  await tap('确定');
  await waitFor(() => expect(form.getFieldValue('itemsList')).toMatchObject([{ materialName: '水泥' }]));
});

test('materials of a supplier need one, unless there are some already', async () => {
  const { form } = await open({ isSupplier: true });
  await tap('材料');
  expect(await screen.findByText('请先选择供应商')).toBeTruthy();
  await act(async () => form.setFieldsValue({ itemsList: [steel] }));
  await tap('材料');
  await screen.findByText('黄砂');
  await tap('螺纹钢');
  await tap('选好了');
  await waitFor(() => expect(form.getFieldValue('itemsList')).toEqual([{ tempId: expect.any(Number) }]));
});

test('typing into one of many rows draws that row alone', async () => {
  const drawn = jest.fn();
  const Brand = ({ data }: { data: { materialName: string } }) => {
    drawn(data.materialName);
    return null;
  };
  const rows = Array.from({ length: 200 }, (_, i) => ({ supplierMaterial: `sm${i}`, materialName: `材料${i}` }));
  await open({ columns: [...columns, { label: '标记', dataIndex: 'mark', component: Brand }] }, rows);
  await screen.findByLabelText('材料3数量');
  drawn.mockClear();
  await write('材料3数量', '7');
  expect(new Set(drawn.mock.calls.flat())).toEqual(new Set(['材料3']));
});

test('picked materials enter the table also when their figures can not be had', async () => {
  const serve = globalThis.fetch;
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url, request) => (String(url).includes('figures') ? Promise.reject() : serve(url, request)));
  const { form } = await open();
  await tap('材料');
  await tap('黄砂');
  await tap('选好了');
  await waitFor(() => expect(fetch.mock.calls.join()).toContain('figures'));
  expect(form.getFieldValue('itemsList')).toMatchObject([{ supplierMaterial: 'sm6' }]);
  fetch.mockRestore();
});

test('two lines of one material each get the figures that were asked for them', async () => {
  const lines = ['a', 'b'].map((id) => ({ ...steel, id, contractId: id }));
  const { form } = await open({}, lines);
  watchRequests({ figures: lines.map((line, i) => ({ ...line, remainingContractCount: i + 1 })) });
  await tap('材料');
  await tap('选好了');
  await waitFor(() =>
    expect(form.getFieldValue('itemsList')).toMatchObject([
      { id: 'a', contractId: 'a', remainingContractCount: 1 },
      { id: 'b', contractId: 'b', remainingContractCount: 2 },
    ]),
  );
});

test('figures that arrive while a deletion is asked about stay with the other rows', async () => {
  const { form } = await open({}, [steel]);
  watchRequests({ figures: [steel, { supplierMaterial: 'sm5', remainingContractCount: 9 }] });
  const release = holdAnswers('figures');
  await tap('材料');
  await tap('普通硅酸盐水泥');
  await tap('选好了');
  await fireEventAsync.press(await screen.findByLabelText('删除螺纹钢'));
  await act(async () => release());
  await waitFor(() => expect(form.getFieldValue('itemsList')[1].remainingContractCount).toBe(9));
  await tap('确定');
  await waitFor(() => expect(form.getFieldValue('itemsList')).toHaveLength(1));
  expect(form.getFieldValue('itemsList')[0].remainingContractCount).toBe(9);
});

test("a typed material is looked up in the document's project, and its amount follows the library's price", async () => {
  const { form } = await open({ materialOrigins: { projectId: 'p2' } });
  const sent = watchRequests({ 'library/exact': { supplierMaterial: 'sm9', price: '2.5' } });
  await tap('手动输入材料');
  await write('材料名称', '石子');
  await write('单位', '吨');
  await write('数量', '4');
  await tap('保存');
  await waitFor(() => expect(form.getFieldValue('itemsList')).toHaveLength(1));
  expect(sent('library/exact')).toMatchObject([{ projectId: 'p2' }]);
  expect(form.getFieldValue('itemsList')[0].subtotal).toBe('10.0000');
});

test("the business's figures leave alone what was filled in before the picker opened", async () => {
  const { form } = await open({}, [{ ...steel, calledCount: '7', price: '3800' }]);
  watchRequests({
    figures: [
      { supplierMaterial: 'sm1', calledCount: 1, price: 3900, brand: '沙钢', remainingBudgetCount: 34 },
      { supplierMaterial: 'sm5', price: 425 },
    ],
  });
  await tap('材料');
  await tap('普通硅酸盐水泥');
  await tap('选好了');
  await waitFor(() => expect(form.getFieldValue('itemsList')[1]).toMatchObject({ price: 425 }));
  expect(form.getFieldValue('itemsList')[0]).toMatchObject({
    calledCount: '7',
    price: '3800',
    subtotal: '26600.0000',
    brand: '沙钢',
    remainingBudgetCount: 34,
  });
});

test('a row that calls its material by `name` is one of the table', async () => {
  const { form } = await open({}, [{ supplierMaterial: 'sm6', name: '黄砂' }, steel]);
  await write('黄砂数量', '3');
  expect(form.getFieldValue('itemsList')).toMatchObject([{ materialName: '黄砂', calledCount: '3' }, steel]);
});
