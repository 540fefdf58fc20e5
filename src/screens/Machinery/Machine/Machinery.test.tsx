import dayjs from 'dayjs';
import { withMachine } from '~/screens/Machinery/shared/sheetRules';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { showSystemDialogs } from '~/test/systemDialog';
import { tap, tapTwice } from '~/test/tap';
import { faultOfPeriods } from './dayParts';

const press = async (label: string) => fireEventAsync.press(await screen.findByLabelText(label));
const day = (date = dayjs()) => date.format('YYYY-MM-DD');

test.each([
  [{}, undefined],
  [{ morningStart: '08:00', morningEnd: '11:30' }, undefined],
  [{ morningStart: '08:00' }, '请选择上午结束时间'],
  [{ morningStart: '09:00', morningEnd: '08:00', afternoonEnd: '17:00' }, '请选择下午开始时间'],
  [{ eveningStart: '19:00', eveningEnd: '19:00' }, '结束时间需大于开始时间'],
])('the periods %j are answered with %s', (times, fault) => {
  expect(faultOfPeriods(times)).toBe(fault);
});

test.each([
  ['in the same mode keeps the rows, at its own price', { unitPriceTax: 0.1 }, [7, 1, 0.3]],
  ['without a price keeps no amount of the former', {}, [7, 1, undefined]],
  ['that is hired by the shift begins anew', { periodType: 5, unitPriceTax: 900 }, [5, 0, 0]],
])('another machine %s', (_, machine, expected) => {
  const workload = { periodType: 7, schedules: [{ workingHours: 3 }], totalPrice: 780 };
  const { periodType, schedules, totalPrice } = withMachine(workload, machine);
  expect([periodType, schedules?.length, totalPrice]).toEqual(expected);
});

describe('the records', () => {
  test.each([
    ['今天', dayjs()],
    ['近7天', dayjs().subtract(7, 'day')],
    ['近14天', dayjs().subtract(14, 'day')],
    ['本月', dayjs().startOf('month')],
  ])('are narrowed to %s at a tap', async (preset, start) => {
    const sent = watchRequests();
    await openAbove('MachineTeamRecords');
    await tap('选择日期');
    await tap(preset);
    await screen.findByText(`${day(start)}-${day()}`);
    expect(sent('statPage').at(-1)).toMatchObject({ startDate: day(start), endDate: day(), groupBy: 2, status: 1 });
  });

  test('take no span that lacks an end', async () => {
    const sent = watchRequests();
    await openAbove('MachineTeamRecords');
    await tap('选择日期');
    await tap('重置');
    await tap('确认');
    expect(screen.getByText('结束日期')).toBeTruthy();
    expect(sent('statPage')).toHaveLength(1);
  });

  test('open the sheets of the chosen machine', async () => {
    const sent = watchRequests();
    await openAbove('MachineTeamRecords');
    await tap('选择机械');
    await screen.findByText('全部机械');
    await tap('压路机 18吨');
    await tap('按机械');
    await tap('压路机 18吨');
    await screen.findAllByText('台班数');
    expect(sent('workload/list/v1')).toEqual([{ projectId: 'p1', supplierMaterial: 'machine3', status: 1 }]);
    expect(screen.queryByText('只看异常')).toBeNull();
  });

  test('show only the abnormal sheets, and none of the others when that fails', async () => {
    const answers: Record<string, unknown> = {};
    watchRequests(answers);
    await openAbove('MachineTeamDetail', { supplierId: 's5' });
    expect(await screen.findAllByText('品名')).toHaveLength(3);
    await tap('只看异常');
    await waitFor(() => expect(screen.getAllByText('品名')).toHaveLength(1));
    expect(screen.getByText('照片时间异常')).toBeTruthy();
    answers['workload/list/v1'] = new Error('服务繁忙');
    await tap('只看异常');
    await screen.findByText('立即刷新');
    expect(screen.queryByText('品名')).toBeNull();
  });
});

test('the quick register checks in order, takes a machine once, and is sent once', async () => {
  const sent = watchRequests();
  await openAbove('MachineTeamRegister');
  const refused = async (text: string) => {
    await tap('提交');
    await screen.findByText(text);
  };
  const addExcavator = async () => {
    await tap('添加机械');
    await screen.findByText('汽车吊 25吨');
    await tap('挖掘机 PC200');
  };
  await refused('请先选择供应商');
  await press('供应商选择');
  await tap('杭州宏力机械租赁有限公司');
  await refused('请先选择作业日期');
  await press('作业日期');
  await tap(/^确[定认]$/);
  await refused('请先添加机械');
  await addExcavator();
  await refused('合计时长不能为空');
  await write('合计时长（小时）', '8.5');
  await write('合计时长（小时）', '8.5.');
  await addExcavator();
  await screen.findByText('该材料已经选择');
  await tap('知道了');
  await tapTwice('提交');
  await waitFor(() => expect(routeNames()).not.toContain('MachineTeamRegister'));
  expect(sent('workload/add/v1')).toMatchObject([
    {
      projectId: 'p1',
      supplierId: 's5',
      jobDate: day(),
      mechanicalWorkloads: [{ id: 'm1', materialId: 'm1', workingHours: '8.5', category: [] }],
      settlementFile: [],
    },
  ]);
});

test('the quick register asks before it is left, and before it drops a machine', async () => {
  showSystemDialogs();
  await openAbove('MachineTeamRegister');
  await tap('添加机械');
  await tap('挖掘机 PC200');
  await write('合计时长（小时）', '8');
  await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
  await screen.findByText('填写的内容尚未提交，确定离开吗？');
  await tap('取消');
  await tap('删除');
  await screen.findByText('确定删除该机械吗');
  await tap('确定');
  await screen.findByText('删除成功');
  await tap('添加机械');
  await tap('挖掘机 PC200');
  expect((await screen.findByLabelText('合计时长（小时）')).props.value).toBe('');
});

test('a machine is added with the origin of its own project, and a clean price', async () => {
  const sent = watchRequests({ 'get/origin': 7 });
  await openAbove('MachineAdd', { projectId: 'p2' });
  await write('机械名称', '吊篮');
  await write('单位', '台');
  await write('单价', '1,200..5');
  await tap('保存');
  await waitFor(() => expect(routeNames()).not.toContain('MachineAdd'));
  const added = sent('/').find((body) => body?.materialName === '吊篮');
  expect(added).toMatchObject({ projectId: 'p2', addSource: 2, budgetType: 12, origin: 7, unitPriceTax: '1200.5' });
  expect(sent('get/origin')).toEqual([{ projectId: 'p2' }]);
});
