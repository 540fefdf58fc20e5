import { affectingTypes, workloadOf } from '~/screens/Machinery/shared/sheetRules';
import type { MaterialRow } from '~/services/Material/material';
import { groupBy } from '~/utils/ArrayHelper';
import { sumOf } from '~/utils/amounts';
import { between, containing } from '../collection';
import { machineSheets, otherFeeSheets } from '../data/daySheets';
import { countIn, itemsIn, itemsOf, scaffolds, stillOut } from '../data/scaffolds';
import type { Endpoints } from '../types';

const named = (text?: string) => (item: MaterialRow) => containing(text)(item.materialName);

const byRepair = (rows: readonly MaterialRow[]) =>
  groupBy(rows, 'repairName').map(({ key, data }) => ({ repairName: key, count: sumOf(data, 'count') }));

const units: Record<string, string> = { 1: '小时', 5: '台班', 6: '次', 7: '公里' };

type Query = Record<string, string | undefined>;

const submitted = ({ projectId, supplierId, startDate, endDate }: Query) => ({
  projectId,
  supplierId,
  status: 1,
  jobDate: between(startDate, endDate),
});

const workloads = (query: Query) =>
  machineSheets
    .filter(submitted(query))
    .map((sheet) => {
      const { materialName, specification, supplierMaterial, periodType, workingHours } = workloadOf(sheet);
      const { id, jobDate, supplierId, supplierName } = sheet;
      const total = {
        supplierId,
        supplierName,
        materialName,
        specification,
        supplierMaterial,
        periodType,
        periodTypeText: affectingTypes.find((mode) => mode.id === periodType)?.label,
        periodTypeUnit: units[String(periodType)],
      };
      return { id, jobDate, workingHours, total };
    })
    .filter(({ total }) => !query.periodType || total.periodType === Number(query.periodType));

export const leaseStatistics: Endpoints = {
  'POST /category/mechanical/workload/getSupplierAndStat/v1': (query) =>
    groupBy(
      workloads(query).filter(({ total }) => containing(query.materialName)(total.materialName)),
      ({ total }) => total.supplierId,
    ).map(({ key, data }) => ({
      supplierId: key,
      supplierName: data[0].total.supplierName,
      workloads: groupBy(data, ({ total }) =>
        [total.materialName, total.supplierMaterial, total.periodType].join(),
      ).map(({ data: same }) => ({
        ...same[0].total,
        workingHours: sumOf(same, 'workingHours'),
      })),
    })),
  'POST /category/mechanical/workload/getWorkloadList/v1': (query) =>
    workloads(query)
      .filter(
        ({ total }) => total.materialName === query.materialName && total.supplierMaterial === query.supplierMaterial,
      )
      .map(({ total, ...sheet }) => ({ ...sheet, periodTypeUnit: total.periodTypeUnit })),
  'POST /category/mechanical/workload/get/v1': ({ id }) => machineSheets.find(id),

  'POST /category/otherFees/getSupplierStat/v1': (query) =>
    groupBy(otherFeeSheets.filter(submitted(query)), 'supplierId').map(({ key, data }) => ({
      supplierId: key,
      supplierName: data[0].supplierName,
      quantity: sumOf(data, 'quantity'),
      totalPrice: sumOf(data, 'totalPrice'),
    })),
  'POST /category/otherFees/getOtherFeesList/v1': (query) => otherFeeSheets.filter(submitted(query)),

  'POST /category/scaffold/lease/statistic/list': ({ projectId, supplierId, materialName, start, end }) =>
    groupBy(scaffolds.filter({ projectId, supplierId, date: between(start, end) }), 'supplierId').flatMap(
      ({ key, data: docs }) =>
        itemsIn(docs)
          .filter(named(materialName))
          .map((item) => ({
            ...item,
            supplierId: key,
            supplierName: docs[0].supplierName,
            leaseInSum: countIn(docs, '1', item),
            leaseOutSum: countIn(docs, '2', item),
            leaseSumSub: stillOut(docs, item),
            leaseRepairCount: countIn(docs, '3', item),
          })),
    ),
  'POST /category/scaffold/lease/statistic/detail': ({ projectId, supplierId, nature, supplierMaterial, start, end }) =>
    scaffolds
      .filter({ projectId, supplierId, nature, date: between(start, end) })
      .filter((doc) => itemsOf(doc).some((row) => row.supplierMaterial === supplierMaterial))
      .map((doc) => ({
        id: doc.id,
        name: doc.name,
        date: doc.date,
        count: countIn([doc], String(nature), { supplierMaterial }),
      })),
  'POST /category/scaffold/lease/statistic/supplier/repair/detail/app': ({
    projectId,
    supplierId,
    materialName,
    start,
    end,
  }) => {
    const docs = scaffolds.filter({ projectId, supplierId, nature: '3', date: between(start, end) });
    const rows = docs.flatMap(itemsOf).filter(named(materialName));
    return {
      total: byRepair(rows),
      scaffoldLeaseStatisticRepair: itemsIn(docs)
        .filter(named(materialName))
        .map((item) => ({
          ...item,
          leaseRepairList: byRepair(rows.filter((row) => row.supplierMaterial === item.supplierMaterial)),
        })),
    };
  },
};
