import { openAbove, watchPosts } from '../../../test/flows';
import { act, fireEventAsync, getRootStore, screen } from '../../../test/openModule';
import { tap } from '../../../test/tap';
import { hoursBetween } from '../Machinery/shared/sheetRules';
import { feeTotal, total } from './rules';

const type = async (label: string, text: string) =>
  fireEventAsync.changeText(await screen.findByLabelText(label), text);
const press = async (label: string) => fireEventAsync.press(await screen.findByLabelText(label));

test('figures are exact, and a count never entered is no cleared one', () => {
  expect([total('2.5', '', '4'), total(6, 0.5, ''), total(6, 1, undefined)]).toEqual(['10.000', '0.000', undefined]);
  expect(feeTotal({ quantity: '3', price: '0.1' })).toBe(0.3);
  expect(feeTotal({ quantity: '2', otherFees: [{ remarkPrice: '80' }] })).toBe(80);
  expect(hoursBetween('22:00', '05:30')).toBe(7.5);
});

test('a lease sheet is filled with a machine added on the way, and submitted', async () => {
  await openAbove('DailyLeaseCreat');
  const posted = watchPosts();
  await tap('提交');
  await screen.findByText('请选择供应商');
  await press('供应商');
  await tap('杭州宏力机械租赁有限公司');
  await press('品名');
  await tap('添加机械');
  await type('机械名称', '吊篮');
  await type('单位', '台');
  await tap('保存');
  await screen.findByText(/^吊篮\(/);
  await type('单价', '45');
  await type('今日进场', '3');
  await tap('提交');
  await screen.findByText('改单');
  expect(posted('lease/save-update')).toMatchObject([
    { supplierId: 's5', materialName: '吊篮', price: '45', settlementInCount: '3.000' },
  ]);
});

test('two saves of a blank sheet make one record', async () => {
  await openAbove('UpdatePage');
  const register = getRootStore().machineTeamStore.machineRegister('p2');
  await register.addBlank();
  const [entry] = register.entries;
  const posted = watchPosts();
  await act(() => Promise.all([register.save(entry), register.save(entry, { status: 1 })]));
  expect(posted('workload/add/v2')).toMatchObject([{ status: 0 }, { status: 1, id: expect.any(String) }]);
});

test('a draft keeps a period without its stop, which bars submitting; typing in one card redraws no other', async () => {
  await openAbove('MachineAffectingCreat');
  const posted = watchPosts();
  await press('供应商');
  await tap('杭州宏力机械租赁有限公司');
  await press('品名');
  await tap('挖掘机 PC200');
  await tap('+添加工作内容');
  await press('开机时间');
  await tap(/^确[定认]$/);
  await tap('保存');
  await tap('提交');
  await screen.findByText('请选择停机时间');

  await tap('新增登记单');
  await screen.findByText('NO.2');
  // A card makes its handlers anew whenever it is drawn.
  const handlers = () => screen.getAllByLabelText('备注').map(({ props }) => props.onChangeText);
  const before = handlers();
  await fireEventAsync.changeText(screen.getAllByLabelText('备注')[0], '夜班');
  expect(handlers().map((handler, i) => handler !== before[i])).toEqual([true, false]);
  expect(posted('workload/add/v2').at(-1)).toMatchObject({
    status: 0,
    mechanicalWorkloads: [{ schedules: [{ workingHours: 0 }] }],
  });
});
