import { scaffolds } from '~/preview/service/data/scaffolds';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { pressBack, tap } from '~/test/tap';
import { buildLease, faultOfLease } from './leaseRules';
import { withPicked } from './shared/itemRows';

const pipe = { supplierMaterial: 'lm1', materialName: '钢管', remainingQuantity: 12 };
const whole = {
  nature: '2',
  name: '退场',
  supplierInfo: { supplierId: 's5', id: 'link9', name: '宏力' },
  contactInfo: { supplierContact: '马', supplierPhone: '139' },
  date: '2026-01-02',
  items: [{ ...pipe, count: '12' }, {}],
};

test.each([
  [{}, undefined],
  [{ name: ' ' }, '请先完善单据名称'],
  [{ supplierInfo: {} }, '请先完善出租商信息'],
  [{ contactInfo: undefined }, '请输入联系人'],
  [{ contactInfo: { supplierContact: '马' } }, '请输入电话'],
  [{ date: null }, '请选择退租日期'],
  [{ items: [{}] }, '请选择租赁物'],
  [{ items: [pipe, { ...pipe, count: '12.1' }] }, '数量不能超过剩余数量'],
  [{ items: [pipe] }, '请填写完整数量'],
  [{ items: [{ ...pipe, count: '0' }] }, undefined],
  [{ nature: '1', items: [{ ...pipe, count: '13' }] }, undefined],
  [{ nature: '3' }, '请选择维修内容'],
])('a return with %j is answered with %s', (change, problem) => {
  expect(faultOfLease({ ...whole, ...change })?.[1]).toBe(problem);
});

test('a new document is flat, holds only its own list, and takes neither id nor name from its lessor', () => {
  expect(buildLease({ ...whole, nature: '3' }, { projectId: 'p1' })).toEqual({
    nature: '3',
    name: '退场',
    projectId: 'p1',
    supplierId: 's5',
    supplierContact: '马',
    supplierPhone: '139',
    date: '2026-01-02',
    leaseRepairList: [{ ...pipe, count: '12' }],
  });
});

test('picking more keeps the quantities and repairs of what stays', () => {
  const repairs = [
    { ...pipe, repairName: '校正', count: '1' },
    { ...pipe, repairName: '丢失', count: '2' },
  ];
  const clamp = { supplierMaterial: 'lm2' };
  expect(withPicked([...repairs, { supplierMaterial: 'lm3' }], [pipe, pipe, clamp])).toEqual([...repairs, clamp]);
});

test('a return is written from what the lessor has delivered, and shown', async () => {
  await openAbove('ScaffoldLeaseForm');
  const posted = watchRequests();
  await tap('租货单');
  await tap('退租单');
  await tap(/^确[定认]$/);
  await write('单据名称', '二号楼退场');
  await tap('出租商');
  await tap('杭州宏力机械租赁有限公司');
  await tap('添加租赁物');
  await tap('可调顶托');
  await tap('确定');
  await write('可调顶托退租数量', '351');
  await screen.findByText('仅剩');
  await write('可调顶托退租数量', '50');
  await tap('+增加');
  await write('计费事项', '运费');
  await write('金额', '300');
  await tap('保存');
  await tap('提交');
  await screen.findByText('是否确认提交退租单?');
  await tap(/^确[定认]$/);
  await screen.findByText('50根');
  await screen.findByText('运费: 300元');
  expect(routeNames()).not.toContain('ScaffoldLeaseForm');
  expect(posted('lease/commit')).toMatchObject([
    { nature: '2', projectId: 'p1', supplierId: 's5', creatorId: 'u1', leaseItemList: [{ count: '50' }] },
  ]);
});

test("a delivery is written from the lessor's contract, in the company's name", async () => {
  await openModule('ScaffoldLeaseForm');
  const posted = watchRequests();
  await write('单据名称', '三号楼进场');
  await tap('出租商');
  await tap('杭州宏力机械租赁有限公司');
  await tap('添加租赁物');
  await tap('直角扣件');
  await tap('确定');
  await write('直角扣件租赁数量', '600');
  await tap('提交');
  await screen.findByText('是否确认提交租货单?');
  await tap(/^确[定认]$/);
  await screen.findByText('600根');
  expect(posted('lease/commit')).toMatchObject([
    {
      nature: '1',
      purchaseUnitName: '浙江筑安建设集团有限公司',
      supplierContact: '马宏力',
      leaseItemList: [{ supplierMaterial: 'lm2', count: '600' }],
    },
  ]);
});

test('a document is changed and deleted from the records, which follow', async () => {
  await openAbove('ScaffoldLeaseRecords');
  await tap('地下室支模架进场');
  await tap('修改');
  await write('单据名称', '车库支模架');
  await write('可调顶托租赁数量', '400');
  await tap('提交');
  await tap(/^确[定认]$/);
  await screen.findByText('400根');
  await tap('删除');
  await tap(/^确[定认]$/);
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ScaffoldLeaseRecords'));
  await waitFor(() => expect(screen.queryByText('车库支模架')).toBeNull());
  expect(scaffolds.get('scaffold2')).toBeUndefined();
});

test('another lessor takes the items away', async () => {
  await openAbove('ScaffoldLeaseForm', { id: 'scaffold1' });
  await screen.findByText('直角扣件');
  await tap('出租商');
  await tap('清空');
  await tap('绍兴大通塔吊租赁有限公司');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ScaffoldLeaseForm'));
  expect(screen.queryByText('直角扣件')).toBeNull();
});

test('a further repair of an item becomes a row of its own, without the remark of the first', async () => {
  const item = { ...pipe, unit: '根' };
  const first = { ...item, repairName: '弯曲校正', count: '3', remark: '北侧' };
  scaffolds.change('scaffold4', { leaseRepairList: [first] });
  await openAbove('ScaffoldLeaseForm', { id: 'scaffold4' });
  const posted = watchRequests();
  await tap('弯曲校正');
  await tap(/继续添加$/);
  await tap('维修项');
  await screen.findByText('更换插销');
  await tap('弯曲校正');
  await screen.findByText('维修项已存在');
  await tap('更换插销');
  await fireEventAsync.changeText((await screen.findAllByLabelText('维修数量'))[1], '2');
  await tap('保存');
  await tap('提交');
  await tap(/^确[定认]$/);
  await screen.findByText('2根');
  expect(posted('lease/commit')[0].leaseRepairList).toEqual([first, { ...item, repairName: '更换插销', count: '2' }]);
});

test('an item without a key is repaired by itself', async () => {
  const items = ['钢管', '套管'].map((materialName) => ({ materialName, unit: '根' }));
  scaffolds.change('scaffold4', { leaseRepairList: items });
  await openAbove('ScaffoldLeaseForm', { id: 'scaffold4' });
  await screen.findByText('套管');
  await tap('请选择');
  await tap('维修项');
  await tap('弯曲校正');
  await write('维修数量', '2');
  await tap('保存');
  await screen.findByText('弯曲校正');
  const shown = screen.getAllByText(/^(钢管|套管|弯曲校正|请选择)$/).map(({ props }) => props.children);
  expect(shown).toEqual(['钢管', '请选择', '套管', '弯曲校正']);
});

test('another kind takes the items away, since it draws on other ones', async () => {
  await openAbove('ScaffoldLeaseForm', { id: 'scaffold1' });
  await screen.findByText('直角扣件');
  await tap('租货单');
  await tap('清空');
  await tap('退租单');
  await tap(/^确[定认]$/);
  await screen.findByText('退租日期');
  expect(screen.queryByText('直角扣件')).toBeNull();
});

test('the records are searched by name within their kind, and by the lessors of the project', async () => {
  await openAbove('ScaffoldLeaseRecords');
  await screen.findByText('一号楼外架进场');
  const posted = watchRequests();
  await tap('单据名');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入单据名'), '没有的单据');
  await tap('确认');
  await waitFor(() => expect(screen.queryByText('一号楼外架进场')).toBeNull());
  expect(posted('').at(-1)).toMatchObject({ name: '没有的单据', nature: 1, projectId: 'p1' });
  await tap('出租商');
  await waitFor(() => expect(posted('listBySupplier').at(-1)).toMatchObject({ projectId: 'p1', supplierType: 1 }));
});

test('a document that becomes one of another kind moves to its tab, which is open already', async () => {
  const { id: _, ...sample } = scaffolds.find('scaffold1');
  const [item] = sample.leaseItemList ?? [];
  const { id } = scaffolds.add({ ...sample, name: '样板段外架', leaseItemList: [{ ...item, count: '7' }] });
  await openAbove('ScaffoldLeaseRecords');
  await tap('退租单');
  await screen.findByText('一号楼外架退场');
  await tap('租货单');
  await tap('样板段外架');
  await screen.findByText('7根');
  scaffolds.change(id, { nature: '2' });
  await tap('修改');
  await tap('提交');
  await tap(/^确[定认]$/);
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('OtherLeasesDetail'));
  await pressBack();
  await tap('退租单');
  await screen.findByText('样板段外架');
});
