import { write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { fireEventAsync, screen } from '~/test/openModule';
import { tap } from '~/test/tap';

test('the amounts of an invoice line follow its quantity, price and rate', async () => {
  const columns = [
    { label: '数量', dataIndex: 'quantity' },
    { label: '单价', dataIndex: 'unitPrice' },
    { label: '金额', dataIndex: 'billingAmount' },
    { label: '税率', dataIndex: 'taxRate', comConfig: { unit: '%' } },
    { label: '小计', dataIndex: 'totalAmount', comConfig: { editable: false } },
  ];
  const lines = [{ name: '运费', billingAmount: '7', taxAmount: '1.00', totalAmount: '8.00' }];
  const { submit } = await openForm(
    [{ dataKey: 'lines', type: 'invoiceForm', label: '发票明细', comConfig: { columns, hasTotal: true } }],
    { data: { lines } },
  );
  await tap('运费');
  await write('名称', '装卸费');
  await tap('保存');
  expect(await submit()).toEqual({ lines: [{ ...lines[0], name: '装卸费' }] });

  await tap('添加明细');
  await write('数量', '3');
  await write('单价', '0.1');
  await write('税率', '13');
  await tap('保存');
  expect(await screen.findByText('当前正在编辑 第 2 行')).toBeTruthy();
  await write('名称', '扎丝');
  await tap('保存');
  expect(await screen.findByText('8.34')).toBeTruthy();
  expect((await submit()).lines[1]).toMatchObject({ billingAmount: 0.3, taxAmount: '0.04', totalAmount: '0.34' });
});

test('quoted prices make subtotals and a total; agreed ones are locked', async () => {
  const columns = [
    { label: '数量', dataIndex: 'consumption' },
    {
      label: '报价',
      dataIndex: 'quotePrice',
      type: 'singleInput',
      comConfig: { keyboardType: 'numeric', isLock: true },
    },
    { label: '备注', dataIndex: 'remark', type: 'singleInput' },
  ];
  const onChangeTotal = jest.fn();
  const rows = [
    { supplierMaterial: 'sm1', name: '螺纹钢', consumption: 2 },
    { id: 'r2', supplierMaterial: 'sm2', name: '水泥', consumption: 4, quotePrice: '2.5', status: 3 },
    { name: '运费', subtotal: 5 },
  ];
  const { submit } = await openForm(
    [{ dataKey: 'rows', type: 'enquiryMaterialEdit', label: '报价', comConfig: { columns, onChangeTotal } }],
    { data: { rows } },
  );
  expect(await screen.findByLabelText('已锁定 2.5')).toBeTruthy();
  expect(screen.queryByLabelText('水泥报价')).toBeNull();
  expect(screen.queryByLabelText('运费备注')).toBeNull();

  await write('螺纹钢报价', '12.5元');
  expect(await screen.findByText('40.00')).toBeTruthy();
  expect(onChangeTotal).toHaveBeenLastCalledWith('40.00');
  expect(await submit()).toEqual({
    rows: [
      { ...rows[0], quotePrice: '12.5', subtotal: '25.00', tempId: 'sm1' },
      { ...rows[1], subtotal: '10.00', tempId: 'r2' },
      { ...rows[2], tempId: undefined },
    ],
  });
  for (const [price, subtotal] of [
    ['', undefined],
    ['1.0025', '2.01'],
    ['.5', '1.00'],
  ] as const) {
    await write('螺纹钢报价', price);
    expect((await submit()).rows[0].subtotal).toBe(subtotal);
  }
});

test('a leased item gets one row for each repair, and goes with the last of them', async () => {
  const columns = [
    { label: '维修内容', dataIndex: 'repairName', type: 'repairContent' },
    { label: '数量', dataIndex: 'count', type: 'numberInput' },
    { label: '备注', dataIndex: 'remark', type: 'singleInput' },
  ];
  const pipe = { supplierMaterial: 'sm1', materialName: '钢管', unit: '米' };
  const other = { supplierMaterial: 'sm2', materialName: '扣件', repairName: '除锈', count: '1', remark: '急' };
  const { submit } = await openForm(
    [{ dataKey: 'rows', type: 'repairForm', label: '租赁物', comConfig: { columns } }],
    { data: { rows: [pipe, other] } },
  );
  await tap('请选择');
  await tap('保存');
  expect(await screen.findByText('请完善信息')).toBeTruthy();
  await tap('维修项');
  await tap('弯曲校正');
  await write('维修数量', '3');
  await tap(/继续添加$/);
  await tap('维修项');
  await tap('弯曲校正');
  expect(await screen.findByText('维修项已存在')).toBeTruthy();
  await fireEventAsync.changeText(screen.getByPlaceholderText('维修项名称'), '补焊');
  await tap('确定');
  const counts = await screen.findAllByLabelText('维修数量');
  await fireEventAsync.changeText(counts[1], '2');
  await tap('保存');
  expect(await submit()).toEqual({
    rows: [{ ...pipe, repairName: '弯曲校正', count: '3' }, { ...pipe, repairName: '补焊', count: '2' }, other],
  });

  await tap('除锈');
  await tap('删除此条');
  await tap('保存');
  expect((await submit()).rows).toHaveLength(2);
});

test('leased items are picked once their lessor is known', async () => {
  const field = { dataKey: 'rows', type: 'repairForm', comConfig: { isSupplier: true, materialOrigins: {} } };
  await openForm([field]);
  await tap('添加租赁物');
  expect(await screen.findByText('请先选择出租商')).toBeTruthy();
});
