import { ScrollView, View } from 'react-native';
import { navigate } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { daysAgo } from '~/preview/service/data/dates';
import { dailyLeaseSheets, machineSheets, otherFeeSheets } from '~/preview/service/data/daySheets';
import { hoursBetween, withSchedules } from '~/screens/Machinery/shared/sheetRules';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { delayAnswer, watchRequests } from '~/test/requests';
import { pressBack, tap } from '~/test/tap';
import { feeTotal, total } from './rules';

const press = async (label: string) => {
  const found = await screen.findByLabelText(label);
  await act(async () => void fireEvent.press(found));
};

test('figures are exact, and a count never entered is no cleared one', () => {
  expect([total('2.5', '', '4'), total(6, 0.5, ''), total(6, 1, undefined)]).toEqual(['10.000', '0.000', undefined]);
  expect(total('1,200.5', '', '.5')).toBe('600.250');
  expect(feeTotal({ quantity: '3', price: '0.1' })).toBe(0.3);
  expect(feeTotal({ quantity: '2', otherFees: [{ remarkPrice: '80' }] })).toBe(80);
  expect(hoursBetween('22:00', '05:30')).toBe(7.5);
  const third = { start: '08:00', end: '08:20', workingHours: 0.33 };
  expect(withSchedules([third, third, third], { unitPriceTax: 900, unit: '小时', periodType: 1 })).toMatchObject({
    workingHours: 1,
    totalPrice: 900,
  });
  for (const unit of ['台班', '天', '台/月'])
    expect(withSchedules([third], { unitPriceTax: 900, unit, periodType: 1 }).totalPrice).toBeUndefined();
});

test('a lease sheet is filled with a machine added on the way, and submitted', async () => {
  await openAbove('DailyLeaseCreat');
  const posted = watchRequests();
  await tap('提交');
  await screen.findByText('请选择供应商');
  await press('供应商');
  await tap('杭州宏力机械租赁有限公司');
  await press('品名');
  await tap('添加机械');
  await write('机械名称', '吊篮');
  await write('单位', '台');
  await tap('保存');
  await screen.findByText(/^吊篮\(/);
  await write('单价', '45');
  await write('今日进场', '3');
  await tap('提交');
  await screen.findByText('改单');
  expect(posted('lease/save-update')).toMatchObject([
    { supplierId: 's5', materialName: '吊篮', price: '45', settlementInCount: '3.000' },
  ]);
});

describe('a submitted lease sheet', () => {
  let id: string;
  beforeEach(async () => {
    for (const sheet of dailyLeaseSheets.filter({ projectId: 'p2' })) dailyLeaseSheets.remove(sheet.id);
    const { id: _, ...sample } = dailyLeaseSheets.find('dl1');
    ({ id } = dailyLeaseSheets.add({ ...sample, projectId: 'p2', recordDate: daysAgo(0) }));
    await openAbove('DailyLeaseCreat', { projectId: 'p2' });
  });

  test('is changed in place, shared and deleted', async () => {
    await tap('改单');
    await write('长度', '1.5');
    await tap('提交');
    await screen.findByText('提交成功');
    await tap('分享');
    await waitFor(() =>
      expect(phone.asked).toContainEqual({ method: 'navigateToShareBaseString', args: ['cGljdHVyZQ=='] }),
    );
    expect(dailyLeaseSheets.filter({ projectId: 'p2' })).toMatchObject([{ id, settlementInCount: '3.000' }]);
    await tap('删除');
    await screen.findByText('确认删除？');
    await tap('删除');
    await screen.findByText('提交');
    expect(dailyLeaseSheets.get(id)).toBeUndefined();
  });

  test('is asked about on the way to another day or out, as long as a change is unsent', async () => {
    await tap('改单');
    await write('今日进场', '7');
    await press(daysAgo(1));
    await screen.findByText('填写的内容尚未提交，确定切换日期吗？');
    await tap('取消');
    await pressBack();
    await screen.findByText('填写的内容尚未提交，确定离开吗？');
    await tap('取消');
    await tap('提交');
    await screen.findByText('7.000');
    await screen.findByText('改单');
    await pressBack();
    await waitFor(() => expect(routeNames()).not.toContain('DailyLeaseCreat'));
  });
});

test('a sheet begun on a day that failed to load offers the retry, and joins the others', async () => {
  const answers: Record<string, unknown> = { 'daily/lease/list': new Error('服务繁忙') };
  watchRequests(answers);
  await openAbove('DailyLeaseCreat');
  await press(daysAgo(1));
  await tap('新增登记单');
  await write('单价', '45');
  delete answers['daily/lease/list'];
  await tap('加载失败，点击重试');
  expect(await screen.findAllByText('改单')).toHaveLength(2);
  expect(screen.getByDisplayValue('45')).toBeTruthy();
});

test('a sheet that was filled bars a new one until it is submitted, a blank one until it is filled', async () => {
  await openAbove('DailyLeaseCreat', { projectId: 'p3' });
  await screen.findByText('提交');
  await tap('新增登记单');
  await screen.findByText('已有空白表单，无法继续添加');
  await write('单价', '45');
  const at = (top: number) => (tell: (...box: number[]) => void) => tell(0, 0, 0, 0, 0, top);
  jest.spyOn(View.prototype, 'measure').mockImplementation(at(900));
  const page = ScrollView.prototype as unknown as { getInnerViewRef: () => object; scrollTo: () => void };
  jest.spyOn(page, 'getInnerViewRef').mockReturnValue({ measure: at(100) });
  const scrollTo = jest.spyOn(page, 'scrollTo');
  await tap('新增登记单');
  await screen.findByText('这张登记单尚未提交');
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 788 });
  expect(screen.getAllByText('提交')).toHaveLength(1);
});

test('a day has no sheets only where they have been counted', async () => {
  const answers: Record<string, unknown> = { 'lease/calendar': new Error('服务繁忙') };
  watchRequests(answers);
  await openAbove('DailyLeaseCreat');
  await screen.findByText('服务繁忙');
  expect(screen.queryByText('0单')).toBeNull();
  answers['lease/calendar'] = [{ jobDate: daysAgo(1), quantity: 2 }];
  await press('选择日期');
  await fireEventAsync.press(screen.getAllByLabelText(daysAgo(1)).at(-1) as never);
  await screen.findByText('2单');
  expect(screen.getAllByText('0单').length).toBeGreaterThan(0);
});

test('a sheet saved without an id in the answer is taken from the list of its day', async () => {
  watchRequests({ 'otherFees/add/v1': null, 'otherFees/list/v1': [{ id: 'saved' }] });
  await openAbove('UpdatePage');
  const register = getRootStore().machineTeamStore.otherFeesRegister('p2');
  register.addBlank();
  await act(() => register.save(register.entries[0]));
  expect(register.entries.map(({ sheet }) => sheet.id)).toEqual(['saved']);
});

test('two saves of a blank sheet make one record', async () => {
  await openAbove('UpdatePage');
  const register = getRootStore().machineTeamStore.machineRegister('p2');
  register.addBlank();
  const [entry] = register.entries;
  const posted = watchRequests();
  await act(() => Promise.all([register.save(entry), register.save(entry, { status: 1 })]));
  expect(posted('workload/add/v2')).toMatchObject([{ status: 0 }, { status: 1, id: expect.any(String) }]);
});

test('a draft keeps a period without its stop, which bars submitting; typing in one card redraws no other', async () => {
  await openAbove('MachineAffectingCreat');
  const posted = watchRequests();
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

describe('a machinery sheet', () => {
  const fill = async (mode: string, quantity: string) => {
    await openAbove('MachineAffectingCreat', { projectId: 'p2' });
    await press('供应商');
    await tap('杭州宏力机械租赁有限公司');
    await press('品名');
    await tap('挖掘机 PC200');
    await press('登记方式');
    await tap(mode);
    await tap(/^确[定认]$/);
    await tap('+添加工作内容');
    await write(quantity, '1.5');
    await tap('保存');
  };
  beforeEach(() => {
    for (const { id } of machineSheets.filter({ projectId: 'p2' })) machineSheets.remove(id);
  });

  test.each([
    ['台班', '台班数', 5, 390],
    ['里程数', '里程(公里)', 7, undefined],
    ['进出场次数', '次数', 6, undefined],
    ['其他', '数量', 8, undefined],
  ])('is submitted by %s, with a sum where its price is for that', async (mode, quantity, periodType, totalPrice) => {
    await fill(mode, quantity);
    await tap('提交');
    await screen.findByText('改单');
    expect(machineSheets.filter({ projectId: 'p2' })).toMatchObject([
      { status: 1, mechanicalWorkloads: [{ periodType, workingHours: 1.5 }] },
    ]);
    expect(machineSheets.filter({ projectId: 'p2' })[0].mechanicalWorkloads?.[0].totalPrice).toBe(totalPrice);
  });

  test('keeps the status that the service holds when 提交 or 改单 fails', async () => {
    const answers: Record<string, unknown> = {};
    watchRequests(answers);
    await fill('台班', '台班数');
    const fails = async (button: string) => {
      answers['workload/add/v2'] = new Error(`${button}未成功`);
      await tap(button);
      await screen.findByText(`${button}未成功`);
      delete answers['workload/add/v2'];
    };
    await fails('提交');
    expect(screen.queryByText('改单')).toBeNull();
    await tap('提交');
    await screen.findByText('改单');
    await fails('改单');
    expect(screen.queryByText('提交')).toBeNull();
    await tap('改单');
    await screen.findByText('提交');
    expect(screen.getByText('1.5')).toBeTruthy();
  });

  test('whose save failed keeps its entries when its day is loaded again', async () => {
    const answers: Record<string, unknown> = {};
    watchRequests(answers);
    await fill('台班', '台班数');
    await write('备注', '夜班');
    answers['workload/add/v2'] = new Error('服务繁忙');
    await fireEventAsync(screen.getByLabelText('备注'), 'blur');
    await screen.findByText('服务繁忙');
    delete answers['workload/add/v2'];
    await press(daysAgo(0));
    await tap('提交');
    await screen.findByText('改单');
    expect(machineSheets.filter({ projectId: 'p2' })).toMatchObject([{ mechanicalWorkloads: [{ content: '夜班' }] }]);
  });

  test('sends no row of the mode it had before', async () => {
    await fill('里程数', '里程(公里)');
    await press('登记方式');
    await tap('其他');
    await tap(/^确[定认]$/);
    await screen.findByText(/^已填写的工作内容和照片将清空/);
    await tap('确定');
    await tap('+添加工作内容');
    await write('数量', '2');
    await tap('保存');
    await tap('提交');
    await screen.findByText('改单');
    expect(machineSheets.filter({ projectId: 'p2' })[0].mechanicalWorkloads).toMatchObject([
      { periodType: 8, schedules: [{ workingHours: 2 }] },
    ]);
  });

  test('saves a remark on the way out, and nothing when it was only looked into', async () => {
    await fill('台班', '台班数');
    const posted = watchRequests();
    await fireEventAsync(screen.getByLabelText('备注'), 'blur');
    expect(posted('workload/add/v2')).toEqual([]);
    await write('备注', '夜班');
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    await waitFor(() => expect(routeNames()).not.toContain('MachineAffectingCreat'));
    expect(posted('workload/add/v2')).toMatchObject([{ mechanicalWorkloads: [{ content: '夜班' }] }]);
  });

  test('asks before a tap beside its editor drops a period', async () => {
    await openAbove('MachineAffectingCreat', { projectId: 'p2' });
    await tap('+添加工作内容');
    await press('开机时间');
    await tap(/^确[定认]$/);
    await press('关闭');
    await screen.findByText('填写的内容尚未保存，确定放弃吗？');
    await tap('取消');
    await tap('保存');
    expect(await screen.findByText(/^\d\d:\d\d$/)).toBeTruthy();
  });

  test("tells how near its photos must be by the project's setting", async () => {
    watchRequests({ 'workload/timeRange/v1': 30 });
    await openAbove('MachineAffectingCreat', { projectId: 'p2' });
    await tap('+添加工作内容');
    await screen.findByText('请在开机、停机前后30分钟内拍照');
  });
});

test('a sheet submitted elsewhere stays so, whatever is still unsent in an older copy of it', async () => {
  const day = daysAgo(0);
  for (const { id } of machineSheets.filter({ projectId: 'p2' })) machineSheets.remove(id);
  const [draft, other] = [0, 0].map((status) => machineSheets.add({ projectId: 'p2', jobDate: day, status }));
  await openAbove('MachineAffectingCreat', { projectId: 'p2' });
  const remarks = await screen.findAllByLabelText('备注');
  expect(remarks).toHaveLength(2);
  await fireEventAsync.changeText(remarks[0], '夜班');
  for (const { id } of [draft, other]) machineSheets.change(id, { status: 1 });
  await act(async () => navigate('DailyLeaseRecordList'));
  await pressBack();
  await waitFor(() => expect(screen.getAllByText('改单')).toHaveLength(2));
  await pressBack();
  await waitFor(() => expect(routeNames()).not.toContain('MachineAffectingCreat'));
  expect(machineSheets.filter({ projectId: 'p2' }).map(({ status }) => status)).toEqual([1, 1]);
  expect(JSON.stringify(machineSheets.filter({ projectId: 'p2' }))).toContain('夜班');
});

test('an older load that comes late takes back no submission', async () => {
  await openAbove('UpdatePage');
  const register = getRootStore().machineTeamStore.dailyLeaseRegister('p1');
  await register.open(daysAgo(1));
  const { id } = register.entries[0].sheet;
  dailyLeaseSheets.change(id, { status: 0 });
  const answer = delayAnswer('daily/lease/list');
  const older = register.open(daysAgo(1));
  await register.calendar([daysAgo(1).slice(0, 7)]);
  dailyLeaseSheets.change(id, { status: 1 });
  await register.open(daysAgo(1));
  answer();
  await older;
  expect(register.entries[0].sheet).toMatchObject({ id, status: 1 });
});

test('a day whose load fails shows no sheet of the day before', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('UpdatePage');
  const register = getRootStore().machineTeamStore.dailyLeaseRegister('p1');
  await register.open(daysAgo(1));
  expect(register.entries).toHaveLength(2);
  answers['daily/lease/list'] = new Error('服务繁忙');
  await act(() => register.open(daysAgo(2)).catch(() => {}));
  expect(register.entries).toEqual([]);
});

test("a fee sheet keeps an item that came with one amount only, and its entries outlive another's deletion", async () => {
  const sheet = { projectId: 'p2', jobDate: daysAgo(0), supplierId: 's5', supplierName: '宏力', price: '0.1' };
  const kept = otherFeeSheets.add({ ...sheet, content: '转运', otherFees: [{ remarkName: '拖车', remarkCost: '80' }] });
  otherFeeSheets.add({ ...sheet, content: '检测' });
  await openAbove('OtherFeesCreat', { projectId: 'p2' });
  await tap('改单');
  await write('数量', '3');
  await tap('修改');
  await tap('保存');
  await act(async () => void fireEvent.press(screen.getAllByText('删除')[0]));
  await screen.findByText('确认删除？');
  // The first card's dialog follows its buttons.
  await fireEventAsync.press(screen.getAllByText('删除')[1]);
  await waitFor(() => expect(screen.queryByText('检测')).toBeNull());
  await tap('提交');
  await screen.findByText('改单');
  expect(otherFeeSheets.filter({ projectId: 'p2' })).toMatchObject([
    { id: kept.id, quantity: '3', totalPrice: 80.3, otherFees: [{ remarkPrice: '80', remarkCost: '80' }] },
  ]);
});

test('the lease records ask for submitted sheets of the chosen supplier, and open one', async () => {
  const sent = watchRequests();
  await openAbove('DailyLeaseRecordList');
  await screen.findAllByText('挖掘机 PC200');
  await act(async () => void fireEvent.press(screen.getAllByText('供应商')[0]));
  await waitFor(() => expect(screen.getAllByText('绍兴大通塔吊租赁有限公司')).toHaveLength(4));
  await fireEventAsync.press(screen.getAllByText('绍兴大通塔吊租赁有限公司')[0]);
  await waitFor(() => expect(screen.queryByText('压路机 18吨')).toBeNull());
  expect(sent('daily/lease/page').at(-1)).toMatchObject({ projectId: 'p1', status: '1', supplierId: 's6' });
  await tap('汽车吊 25吨');
  await screen.findByText('分享');
  expect(screen.getByText('320元')).toBeTruthy();
});
