import { write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { nextTap, tap } from '~/test/tap';
import type { EditableMaterialTableProps } from './EditableMaterialTable';

const columns = [
  { label: '数量', dataIndex: 'receiptCount', type: 'singleInput', comConfig: { keyboardType: 'numeric' } },
  {
    label: '单价',
    dataIndex: 'price',
    type: 'singleInput',
    comConfig: { keyboardType: 'numeric', unit: '元', isActualPrice: true },
  },
  { label: '科目', dataIndex: 'subjectName', type: 'selectSubject' },
  { label: '明细', dataIndex: 'receiptCountDetails', type: 'countDetail' },
];

const steel = { supplierMaterial: 'sm1', materialName: '螺纹钢', surplusCount: 10, actualPrice: 5.5 };
const sand = { supplierMaterial: 'sm6', materialName: '黄砂' };

async function open(items: object[], comConfig: Partial<EditableMaterialTableProps> = {}) {
  const field = { dataKey: 'items', type: 'selectMaterial', label: '材料明细' };
  const { form } = await openForm([{ ...field, comConfig: { columns, ...comConfig } }], { data: { items } });
  return () => form.getFieldValue('items');
}

const isRed = async (label: string) => {
  const { style } = (await screen.findByLabelText(label)).props;
  return style.flat(9).some((part: { color?: string } | undefined) => part?.color === '#E80000');
};

test('figures beyond what they should keep to are red', async () => {
  await open([steel]);
  await write('螺纹钢数量', '10');
  expect(await isRed('螺纹钢数量')).toBe(false);
  await write('螺纹钢数量', '12');
  expect(await isRed('螺纹钢数量')).toBe(true);
  expect(await isRed('螺纹钢单价')).toBe(false);
  await write('螺纹钢单价', '5');
  expect(await isRed('螺纹钢单价')).toBe(true);
  expect(screen.getByText('预算价:5.5')).toBeTruthy();
});

test('materials are picked and taken away, and the last one leaves an empty row', async () => {
  const items = await open([]);
  await tap('选择材料');
  await tap('黄砂');
  await tap('安全帽');
  await tap('选好了');
  await waitFor(() => expect(items()).toMatchObject([sand, { materialName: '安全帽', tempId: expect.any(Number) }]));
  for (const name of ['黄砂', '安全帽']) {
    await fireEventAsync.press(await screen.findByLabelText(`删除${name}`));
    await tap('确定');
    await waitFor(() => expect(screen.queryByLabelText(`删除${name}`)).toBeNull());
    nextTap();
  }
  expect(items()).toEqual([{ tempId: expect.any(Number), isShowEmptyTable: true }]);
});

test('one material gets both levels of a category, several get the first alone', async () => {
  const items = await open([steel, sand], { hasSettingSubject: true });
  await fireEventAsync.press((await screen.findAllByText('请选择'))[0]);
  await tap('主体材料');
  await tap('钢材');
  await tap('确定');
  await waitFor(() => expect(items()[0]).toMatchObject({ subjectName: '主体材料', subjectNextName: '钢材' }));

  await tap('批量设置');
  await tap('设置科目');
  expect(await screen.findByText('请先选择材料')).toBeTruthy();
  await fireEventAsync.press((await screen.findAllByRole('checkbox'))[0]);
  await tap('设置科目');
  await tap('周转材料');
  await tap('确定');
  await waitFor(() => expect(items()[1]).toMatchObject({ subjectId: 'cg2', subjectName: '周转材料' }));
  expect(items()[0].subjectNextName).toBeUndefined();
});

test('the deliveries of a quantity are complete and numbered', async () => {
  const items = await open([steel]);
  await tap('添加明细');
  await write('第1次数量', '4');
  await tap('继续添加');
  await tap('确定');
  expect(await screen.findByText('请完善信息')).toBeTruthy();
  await write('第2次数量', '8');
  await tap('确定');
  await waitFor(() =>
    expect(items()[0].receiptCountDetails).toEqual([
      { count: '4', sequence: 1 },
      { count: '8', sequence: 2 },
    ]),
  );
});
