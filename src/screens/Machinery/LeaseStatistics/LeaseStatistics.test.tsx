import { company } from '~/preview/service/data/company';
import { machineSheets } from '~/preview/service/data/daySheets';
import { openAbove, routeNames } from '~/test/flows';
import { screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { getToday } from '~/utils/date';

test('a total of scaffolding opens its documents, which can only be read', async () => {
  await openAbove('LeaseStatistics');
  const posted = watchRequests();
  await tap('钢管盘扣');
  await tap('2000');
  await screen.findByText('1500');
  expect(posted('statistic/detail')).toMatchObject([
    { supplierMaterial: 'lm1', supplierId: 's5', type: 'leaseIn', nature: 1, isApp: 1, projectId: 'p1' },
  ]);
  await tap('一号楼外架进场');
  await screen.findByText('8000根');
  expect(screen.queryByText('修改')).toBeNull();
});

test('the sheets behind a total are those of the days that it was asked for', async () => {
  const workloads = [{ supplierId: 's5', materialName: '挖掘机', workingHours: 9 }];
  const posted = watchRequests({ getSupplierAndStat: [{ supplierId: 's5', workloads }] });
  await openAbove('LeaseStatistics');
  await tap('使用日期');
  await tap('确认');
  await waitFor(() => expect(posted('getSupplierAndStat')).toHaveLength(2));
  await tap('9');
  await waitFor(() => expect(posted('getWorkloadList')).toMatchObject([{ supplierId: 's5', startDate: getToday() }]));
});

test('a total without documents shows none of the total opened before', async () => {
  await openAbove('LeaseStatistics');
  await tap('钢管盘扣');
  await tap('44');
  await screen.findByText('一号楼外架拆除损耗');
  await tap('取消');
  await tap('/');
  await screen.findByText('暂无明细');
  expect(screen.queryByText('一号楼外架拆除损耗')).toBeNull();
  await tap('出租商维修内容分类统计');
  await screen.findByText('丢失赔偿\n(120)');
});

test("a machine's total is the sum of its sheets, which open with the mode of their workload", async () => {
  machineSheets.change('ms4', { supplierId: 's5', supplierName: '杭州宏力机械租赁有限公司' });
  await openAbove('LeaseStatistics');
  await tap('9');
  await tap(/台班登记单$/);
  await screen.findByText('基坑土方开挖');
  expect(screen.getByText('开关机时间')).toBeTruthy();
});

test("a lessor's other fees open their sheets", async () => {
  await openAbove('LeaseStatistics');
  await tap('其他租赁物');
  await tap('3,800.00');
  await screen.findByText('场内转运');
  expect(screen.queryByText('施工电梯检测')).toBeNull();
  await tap('场内转运');
  expect(routeNames()?.at(-1)).toBe('OtherFeesDetail');
  await screen.findByText(company.name);
});
