import { write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { tap } from '~/test/tap';

const numeric = { keyboardType: 'numeric' };
const columns = [
  { label: '出库数量', dataIndex: 'outCount', type: 'singleInput', required: true, comConfig: numeric },
  { label: '单价', dataIndex: 'price', type: 'singleInput', comConfig: { ...numeric, unit: '元' } },
  { label: '金额', dataIndex: 'amount' },
  { label: '是否归还', dataIndex: 'isReturn', type: 'radioButton' },
];

test('amounts follow quantity and price, in the table and in the sheet, and add up', async () => {
  const onChangeTotal = jest.fn();
  const itemList = [
    { supplierMaterial: 'sm1', materialName: '螺纹钢', outCount: 2, price: '0.1' },
    { supplierMaterial: 'sm6', materialName: '黄砂' },
  ];
  const comConfig = { columns, onChangeTotal, onSelect: jest.fn() };
  const { form } = await openForm(
    [{ dataKey: 'itemList', type: 'selectStockMaterial', label: '材料明细', comConfig }],
    {
      data: { itemList },
    },
  );
  const rows = () => form.getFieldValue('itemList');
  await waitFor(() => expect(onChangeTotal).toHaveBeenLastCalledWith(0.2));
  await write('螺纹钢出库数量', '3');
  expect(rows()[0]).toMatchObject({ outCount: '3', amount: 0.3 });

  await tap('黄砂');
  await write('出库数量', '5');
  await write('单价', '10');
  expect((await screen.findAllByText('50')).length).toBeGreaterThan(0);
  await fireEventAsync.press((await screen.findAllByText('是'))[2]);
  await tap('点击查看');
  expect(await screen.findByText('210/吨')).toBeTruthy();
  await fireEventAsync.press((await screen.findAllByLabelText('关闭'))[1]);
  await tap('保存');
  await waitFor(() => expect(rows()[1]).toMatchObject({ outCount: '5', price: '10', amount: 50, isReturn: 1 }));
  expect(onChangeTotal).toHaveBeenLastCalledWith(50.3);
});

test('of two lines of one material only the deleted one goes', async () => {
  const sand = { supplierMaterial: 'sm6', materialName: '黄砂' };
  const { form } = await openForm(
    [{ dataKey: 'itemList', type: 'selectStockMaterial', comConfig: { columns, onSelect: jest.fn() } }],
    { data: { itemList: [1, 2].map((outCount) => ({ ...sand, outCount })) } },
  );
  await fireEventAsync.press((await screen.findAllByLabelText('删除黄砂'))[1]);
  await tap('确定');
  await waitFor(() => expect(form.getFieldValue('itemList')).toMatchObject([{ outCount: 1 }]));
});
