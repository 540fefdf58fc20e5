import type { DaySheet, MachineRegisterSheet } from '~/services/Machinery/machinery';
import { groupBy } from '~/utils/ArrayHelper';
import { sumOf } from '~/utils/amounts';
import { between, type collection, containing } from '../collection';
import { dailyLeaseSheets, machineSheets, otherFeeSheets } from '../data/daySheets';
import { leaseMachines } from '../data/machines';
import { me } from '../data/people';
import { type Endpoints, page } from '../types';

type Query = Record<string, string | undefined>;
type Sheets = ReturnType<typeof collection<DaySheet & { id: string }>>;

const matching = ({ projectId, supplierId, status, jobDate, startDate, endDate }: Query) => ({
  projectId,
  supplierId,
  status,
  jobDate: jobDate ?? between(startDate, endDate),
});
const workloadOf = (sheet: MachineRegisterSheet) => sheet.mechanicalWorkloads?.[0] ?? {};

const calendar =
  (sheets: Sheets) =>
  ({ projectId, months }: { projectId: string; months: string[] }) =>
    groupBy(
      sheets.filter({ projectId, jobDate: (day: unknown) => months.includes(String(day).slice(0, 7)) }),
      'jobDate',
    ).map(({ data }) => {
      const hasDraft = data.some(({ status }) => !status);
      return {
        jobDate: data[0].jobDate,
        quantity: data.length,
        status: Number(hasDraft),
        statusText: hasDraft ? '未提交' : '已提交',
      };
    });

function save(sheets: Sheets, { id, isPlaceholder: _, isEdit: __, ...fields }: DaySheet) {
  return id ? sheets.change(id, fields) : sheets.add({ ...fields, creatorName: me.userName });
}

const machines = (query: Query) =>
  page(
    leaseMachines.filter(({ materialName }) => containing(query.materialName)(materialName)),
    query,
  );

const machineSheetsFor = (query: Query) =>
  machineSheets
    .filter({ ...matching(query), isAbnormal: query.isAbnormal })
    .filter((sheet) => !query.supplierMaterial || workloadOf(sheet).supplierMaterial === query.supplierMaterial);

const modes = [
  ['subList', 1, '小时'],
  ['workloadSubList', 5, '台班'],
  ['inOutFactoryList', 6, '次'],
  ['mileageList', 7, '公里'],
  ['otherList', 8, '项'],
] as const;

/** The submitted sheets by machine (`groupBy` 1) or by supplier, with a table for each mode. */
function statistics(query: Query) {
  const lines = machineSheetsFor({ ...query, status: '1' })
    .map((sheet) => ({ ...workloadOf(sheet), ...sheet, periodType: workloadOf(sheet).periodType }))
    .filter(
      (line) => containing(query.materialName)(line.materialName) && containing(query.supplierName)(line.supplierName),
    );
  const figures = (some: typeof lines) => ({
    workloads: some.length,
    isAbnormal: sumOf(some, 'isAbnormal'),
    workingHours: sumOf(some, 'workingHours'),
    otherFeesCount: sumOf(some, ({ otherFees }) => otherFees?.length),
  });
  const by = Number(query.groupBy) === 1 ? 'supplierMaterial' : 'supplierId';
  const groups = groupBy(lines, by);
  return page(
    groups.map(({ key, data }) => {
      const { supplierId, supplierName, materialName, supplierMaterial } = data[0];
      const tables = modes.map(([table, mode, periodTypeText]) => {
        const inMode = data.filter(({ periodType }) => periodType === mode);
        const rows = groupBy(inMode, by).map(({ data: some }) => ({
          id: some[0].id,
          supplierName,
          materialName: some[0].materialName,
          periodTypeText,
          ...figures(some),
        }));
        return [
          table,
          [...rows, { id: 'sum', supplierName: '合计', materialName: '合计', periodTypeText, ...figures(inMode) }],
        ];
      });
      return { id: key, supplierId, supplierName, materialName, supplierMaterial, ...Object.fromEntries(tables) };
    }),
    query,
  );
}

export const machinery: Endpoints = {
  'POST /category/mechanical/workload/statPage/v1': statistics,
  'POST /category/mechanical/workload/page/v2': statistics,
  'POST /contract/budget/material/countAssort/page/v2': machines,
  'POST /category/mechanical/workload/history/v1': machines,
  'POST /category/mechanical/workload/calendar/v1': calendar(machineSheets),
  'POST /category/mechanical/workload/timeRange/v1': () => 20,
  'POST /category/mechanical/workload/list/v1': machineSheetsFor,
  'POST /category/app/mechanical/workload/add/v2': (sheet) => save(machineSheets, sheet),
  'POST /category/app/mechanical/workload/add/v1': ({ mechanicalWorkloads, ...record }) => {
    for (const workload of mechanicalWorkloads) {
      const schedules = [{ workingHours: workload.workingHours }];
      save(machineSheets, { ...record, status: 1, mechanicalWorkloads: [{ ...workload, periodType: 1, schedules }] });
    }
  },
  'POST /category/mechanical/workload/delete/v1': ({ id }) => machineSheets.remove(id),

  'POST /category/daily/lease/material/list': machines,
  'POST /category/daily/lease/calendar/v1': calendar(dailyLeaseSheets),
  'POST /category/daily/lease/list': ({ projectId, recordDate }) => dailyLeaseSheets.filter({ projectId, recordDate }),
  'POST /category/daily/lease/page': (query) =>
    dailyLeaseSheets.page(query, { ...matching(query), materialName: query.materialName }),
  'GET /category/daily/lease/detail': ({ id }) => dailyLeaseSheets.find(id),
  'POST /category/daily/lease/save-update': (sheet) => save(dailyLeaseSheets, { ...sheet, status: 1 }).id,
  'GET /category/daily/lease/delete': ({ id }) => dailyLeaseSheets.remove(id),

  'POST /category/otherFees/calendar/v1': calendar(otherFeeSheets),
  'POST /category/otherFees/list/v1': (query) => otherFeeSheets.filter(matching(query)),
  'POST /category/otherFees/page/v1': (query) => otherFeeSheets.page(query, matching(query)),
  'POST /category/otherFees/get/v1': ({ id }) => otherFeeSheets.find(id),
  'POST /category/otherFees/add/v1': (sheet) => save(otherFeeSheets, { ...sheet, status: 1 }).id,
  'GET /category/otherFees/delete/v1': ({ id }) => otherFeeSheets.remove(id),
};
