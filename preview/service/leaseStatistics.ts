import type { MaterialRow } from '../../src/services/material';
import { groupBy } from '../../src/utils/ArrayHelper';
import { sumOf } from '../../src/utils/amounts';
import { between, containing } from './collection';
import { countIn, itemsIn, itemsOf, scaffolds, stillOut } from './data/scaffolds';
import type { Endpoints } from './types';

const named = (text?: string) => (item: MaterialRow) => containing(text)(item.materialName);

const byRepair = (rows: readonly MaterialRow[]) =>
  groupBy(rows, 'repairName').map(({ key, data }) => ({ repairName: key, count: sumOf(data, 'count') }));

export const leaseStatistics: Endpoints = {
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
  'POST /category/scaffold/lease/statistic/detail': ({ projectId, supplierId, nature, supplierMaterial }) =>
    scaffolds
      .filter({ projectId, supplierId, nature })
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
