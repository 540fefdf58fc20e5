import type { MaterialRow } from '~/services/Material/material';
import { decimal, sumOf } from '~/utils/amounts';
import type { UploadedFile } from '~/utils/files';
import { collection } from '../collection';
import { daysAgo, now, timeAgo } from './dates';
import { file } from './files';
import { materials } from './materials';
import { me } from './people';
import { projects } from './projects';

export interface SampleApplication {
  id: string;
  projectId: string;
  projectName?: string;
  /** 0 a draft, 1 submitted. */
  status: number;
  /** 1 in review, 2 rejected, 3 approved. */
  auditStatus?: number;
  processId?: string;
  applyUserName: string;
  subjectName?: string;
  remark?: string;
  files?: UploadedFile[];
  gmtCreate: string;
}

/** A purchase that took some of a line. */
export interface Taking {
  orderId: string;
  /** 1 bought piecemeal, 2 called from a supplier or ordered. */
  method: number;
  /** What the list says instead of the method's own text. */
  methodText?: string;
  count: number;
  purchaser: string;
  supplierName?: string | null;
  processId?: string | null;
  gmtCreate: string;
}

export interface AppliedLine extends MaterialRow {
  id: string;
  applicationId: string;
  takings: Taking[];
  aborts: { quantity: number; userName: string; remark?: string; gmtCreate: string }[];
  shareId?: string;
}

const application = (
  number: number,
  days: number,
  auditStatus: number | undefined,
  applyUserName: string,
  subjectName: string,
  more?: Partial<SampleApplication>,
): SampleApplication => ({
  id: `apply${number}`,
  projectId: 'p1',
  projectName: projects[0].name,
  status: auditStatus ? 1 : 0,
  auditStatus,
  applyUserName,
  subjectName,
  gmtCreate: timeAgo(days),
  ...more,
});

export const applications = collection<SampleApplication>(
  [
    application(1, 0, undefined, me.userName, '泥工班组', { remark: '等三层放线后再定数量' }),
    application(2, 1, 1, '王建军', '钢筋班组', { remark: '二号楼五层梁板钢筋，请尽快安排' }),
    application(3, 3, 3, me.userName, '泥工班组', { remark: '二号楼二次结构用', files: [file('砌体排版图.jpg')] }),
    application(4, 6, 2, me.userName, '架子班组'),
    application(5, 12, 3, '王建军', '钢筋班组'),
    application(6, 35, 3, '周大海', '水电班组', { remark: '新进场工人劳保及临时排水' }),
    application(7, 4, 3, '王建军', '泥工班组', { projectId: 'p2', projectName: projects[1].name }),
  ],
  { name: '采购申请', prefix: 'apply' },
);

const categories = ['钢材', '混凝土', '砌体材料', '周转材料', '水泥砂石', '水泥砂石', '', '给排水'];

/** What a line says of its material, without the library's figures. */
export function factsOf(number: number): MaterialRow {
  const { supplierMaterial, materialId, materialName, specification, unit, addSource, source } = materials.find(
    (one) => one.supplierMaterial === `sm${number}`,
  ) as MaterialRow;
  const materialSubjectName = categories[number - 1];
  return { supplierMaterial, materialId, materialName, specification, unit, addSource, source, materialSubjectName };
}

const line = (apply: number, material: number, applyCount: number, inDays: number, more?: Partial<AppliedLine>) => ({
  ...factsOf(material),
  id: `line${apply}-${material}`,
  applicationId: `apply${apply}`,
  unitName: factsOf(material).unit,
  applyCount,
  arrivalDate: daysAgo(-inDays),
  takings: [],
  aborts: [],
  ...more,
});

export const appliedLines = collection<AppliedLine>(
  [
    line(1, 5, 8, 9),
    line(1, 6, 20, 9),
    line(2, 1, 40, 5, { brand: '沙钢' }),
    line(3, 3, 2400, 4),
    line(3, 5, 12.5, 2, { brand: '海螺', files: [file('水泥包装.jpg')] }),
    line(3, 6, 30, 2, { shareId: 'share1' }),
    line(4, 4, 900, 1),
    line(5, 1, 18, -2, { brand: '沙钢' }),
    line(5, 5, 6, -5),
    line(6, 7, 60, -30, { files: [file('安全帽样品.jpg')] }),
    line(6, 8, 120, -28, {
      aborts: [{ quantity: 120, userName: '林晓燕', remark: '改用库存旧管', gmtCreate: timeAgo(31) }],
    }),
    line(7, 6, 45, 3),
  ],
  { name: '申请材料', prefix: 'line' },
);

export const linesOf = (applicationId: string) => appliedLines.filter({ applicationId });

export const boughtOf = (one: AppliedLine) => sumOf(one.takings, 'count');
export const abortedOf = (one: AppliedLine) => sumOf(one.aborts, 'quantity');
export const waitingOf = (one: AppliedLine) =>
  decimal(one.applyCount).minus(boughtOf(one)).minus(abortedOf(one)).toNumber();

/** The lines of a project's approved applications: only these wait, and are bought or given up. */
export const approvedLines = (projectId?: string | null, supplierMaterial?: string | null) =>
  applications
    .filter({ projectId, auditStatus: 3 })
    .flatMap(({ id }) => appliedLines.filter({ applicationId: id, supplierMaterial }));

export const isApplied = (projectId: string | undefined, { supplierMaterial }: MaterialRow) =>
  applications
    .filter({ projectId, auditStatus: [1, 3] })
    .some(({ id }) => appliedLines.filter({ applicationId: id, supplierMaterial }).length);

interface Purchase extends Partial<Omit<Taking, 'count'>> {
  orderId: string;
  projectId?: string | null;
  /**
   * Each takes its `calledCount` from the waiting line of its `id`, else from the oldest of its material.
   * What is called from a purchase order, which a line's `orderId` names, was taken by that order.
   */
  itemsList?: readonly MaterialRow[] | null;
}

/** A piecemeal purchase or call order takes waiting materials. Called again for one order, it replaces the earlier. */
export function takeWaitingMaterials({ projectId, itemsList, ...purchase }: Purchase) {
  returnWaitingMaterials(purchase.orderId);
  for (const item of itemsList ?? []) {
    if (!item.supplierMaterial || item.orderId) continue;
    const lines = approvedLines(projectId, item.supplierMaterial).reverse();
    let left = decimal(item.calledCount);
    for (const one of [...lines.filter(({ id }) => id === item.id), ...lines.filter(({ id }) => id !== item.id)]) {
      const count = Math.min(left.toNumber(), waitingOf(one));
      if (count <= 0) continue;
      one.takings.push({ method: 1, purchaser: me.userName, gmtCreate: now(), ...purchase, count });
      left = left.minus(count);
    }
  }
}

/** What a cancelled purchase took waits again. */
export function returnWaitingMaterials(orderId: string) {
  for (const one of appliedLines.rows) one.takings = one.takings.filter((taking) => taking.orderId !== orderId);
}
