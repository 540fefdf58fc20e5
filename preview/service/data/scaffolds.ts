import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import type { MaterialRow } from '~/services/Material/material';
import { decimal, sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { company } from './company';
import { daysAgo } from './dates';
import { me } from './people';
import { projects } from './projects';
import { suppliers } from './suppliers';

export const leaseItems = (
  [
    ['脚手架钢管', 'Φ48×3.0 6米', 1, 5200],
    ['直角扣件', '铸铁', 1, 18000],
    ['旋转扣件', '', 1, 3000],
    ['可调顶托', 'Φ36×600', 2, 0],
  ] as const
).map(
  ([materialName, specification, category, remainingBudgetCount], i): MaterialRow => ({
    supplierMaterial: `lm${i + 1}`,
    materialName,
    specification,
    unit: '根',
    subjectId: `lease${category}`,
    source: remainingBudgetCount ? 1 : 2,
    remainingBudgetCount,
  }),
);

export type Scaffold = ScaffoldLeaseDoc & { id: string };
type Line = [item: number, count: string, repairName?: string];

const { supplierId, supplierName, contacts, phone } = suppliers[4];
const doc = (id: string, nature: string, name: string, days: number, lines: Line[]): Scaffold => ({
  id,
  nature,
  name,
  date: daysAgo(days),
  projectId: projects[0].id,
  projectName: projects[0].name,
  purchaseUnitName: company.name,
  supplierId,
  supplierName,
  supplierContact: contacts,
  supplierPhone: phone,
  creatorId: me.userId,
  creatorName: me.userName,
  [nature === '3' ? 'leaseRepairList' : 'leaseItemList']: lines.map(([item, count, repairName]) => ({
    ...leaseItems[item],
    count,
    repairName,
  })),
});

export const scaffolds = collection<Scaffold>(
  [
    doc('scaffold4', '3', '一号楼外架拆除损耗', 2, [
      [0, '36', '弯曲校正'],
      [0, '8', '切割接长'],
      [1, '120', '丢失赔偿'],
    ]),
    doc('scaffold3', '2', '一号楼外架退场', 3, [
      [0, '800'],
      [1, '1600'],
      [2, '500'],
    ]),
    doc('scaffold2', '1', '地下室支模架进场', 20, [
      [0, '500'],
      [3, '350'],
    ]),
    {
      ...doc('scaffold1', '1', '一号楼外架进场', 45, [
        [0, '1500'],
        [1, '8000'],
        [2, '500'],
      ]),
      otherFees: [{ remarkName: '运费', remarkCost: 1200 }],
    },
  ],
  { name: '单据', prefix: 'scaffold' },
);

export const itemsOf = (one: Scaffold) => one.leaseRepairList ?? one.leaseItemList ?? [];

/** How many of an item the documents of one kind name. */
export const countIn = (docs: readonly Scaffold[], nature: string, { supplierMaterial }: MaterialRow) =>
  sumOf(
    docs
      .filter((one) => one.nature === nature)
      .flatMap(itemsOf)
      .filter((row) => row.supplierMaterial === supplierMaterial),
    'count',
  );

export const stillOut = (docs: readonly Scaffold[], item: MaterialRow) =>
  decimal(countIn(docs, '1', item))
    .minus(countIn(docs, '2', item))
    .toNumber();

/** Each item that the documents name, once. */
export const itemsIn = (docs: readonly Scaffold[]): MaterialRow[] => [
  ...new Map(
    docs
      .toReversed()
      .flatMap(itemsOf)
      .map(({ supplierMaterial, materialName, specification, unit }) => [
        supplierMaterial,
        { supplierMaterial, materialName, specification, unit },
      ]),
  ).values(),
];
