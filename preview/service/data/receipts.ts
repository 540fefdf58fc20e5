import type { MaterialRow } from '~/services/Material/material';
import type { ReceiptPhoto, ReceivingSheet } from '~/services/Receiving/receiving';
import { decimal, sumOf } from '~/utils/amounts';
import { collection } from '../collection';
import { daysAgo } from './dates';
import { file, fileUrl } from './files';
import { catalogue, categories, findMaterial, materialContracts, materials } from './materials';
import { me, people } from './people';
import { projects } from './projects';
import { suppliers } from './suppliers';

export const [SAVED, CONFIRMED, VOIDED] = [1, 2, 3];

export interface ReceivedLine extends MaterialRow {
  /** Addresses; `photos` are the same with their types, as the order editor sent them. */
  imageList?: readonly string[] | null;
  photos?: readonly ReceiptPhoto[];
}

export interface SampleReceipt extends Omit<ReceivingSheet, 'itemInfoList' | 'receiptItemInfoList'> {
  id: string;
  /** Where it was entered: in the order editor or from a supplier's materials, on the sheet, or on the newest form. */
  kind: 'order' | 'sheet' | 'form';
  status: number;
  itemInfoList: readonly ReceivedLine[];
  receiptCode?: string;
  name?: string | null;
  /** 1 entered afterwards. */
  source?: number;
  /** A settled receipt can't be changed any more. */
  isSettled?: boolean;
}

export const categoryOf = (row: MaterialRow) =>
  [categories.find(({ id }) => id === findMaterial(row)?.subjectId)?.name ?? '其他', row.materialName].map(
    (categoryName) => ({ categoryName }),
  );

/** A material of the library as the lists of receiving give it. */
export const receivable = (one: MaterialRow): MaterialRow => ({
  ...one,
  id: one.materialId,
  materialCode: one.supplierMaterial,
  unitName: one.unit,
  category: categoryOf(one),
});

function lineOf(one: MaterialRow, receiptCount: number, more?: ReceivedLine): ReceivedLine {
  const price = more?.price ?? one.minPrice;
  const totalPrice = decimal(receiptCount).times(decimal(price)).toNumber();
  const receiptType = one.contractCount ? 2 : 1;
  const subjectName = categories.find(({ id }) => id === one.subjectId)?.name;
  const prices = { price, contractPrice: price, totalPrice };
  // As they stood before this delivery.
  const left = {
    remainingBudgetCount: sumOf([one.remainingBudgetCount, receiptCount]),
    remainingContractCount: sumOf([one.remainingContractCount, receiptCount]),
  };
  return { ...receivable(one), ...prices, ...left, subjectName, receiptType, receiptCount, imageList: [], ...more };
}

const line = (number: number, count: number, more?: ReceivedLine) => lineOf(materials[number - 1], count, more);
const addresses = (...names: string[]) => names.map((name) => fileUrl(`${name}.jpg`));

let serial = 0;
export const nextCode = (day: string) => `SL${day.replaceAll('-', '')}${String(++serial).padStart(3, '0')}`;

function receipt(
  id: string,
  kind: SampleReceipt['kind'],
  days: number,
  supplier: number,
  itemInfoList: ReceivedLine[],
  more?: Partial<SampleReceipt>,
): SampleReceipt {
  const { supplierId, supplierName } = suppliers[supplier - 1];
  const { userId: signerId, userName: signer } = days % 2 ? people[5] : me;
  const photos =
    kind === 'order'
      ? { imageList: addresses('送货单'), approvalImageList: addresses('送货单原图'), totalImageList: [] }
      : {
          deliverWatermarkImages: [file('送货单.jpg')],
          deliverImages: [file('送货单原图.jpg')],
          approachImages: [file('车辆正面.jpg'), file('货物总览.jpg')],
        };
  return {
    id,
    kind,
    status: CONFIRMED,
    receiptType: 2,
    receiptCode: nextCode(daysAgo(days)),
    name: itemInfoList[0]?.materialName?.slice(0, 24),
    projectId: 'p1',
    projectName: projects[0].name,
    supplierId,
    supplierName,
    signerId,
    signer,
    signTime: daysAgo(days),
    deliverOrderCode: `SH-${2600 - days}`,
    deliverOrderAmount: sumOf(itemInfoList, 'totalPrice'),
    itemInfoList,
    ...photos,
    ...more,
  };
}

const unloading = {
  collaborativeReceiving: '王建军',
  isHaveQuality: true,
  qualityRemark: '两捆表面有浮锈，已要求下次调换',
  qualityImages: [file('浮锈.jpg')],
  isHaveCost: true,
  receiptCostRemarkList: [{ id: 'fee1', remarkName: '卸车费', remarkCost: '300' }],
  remark: '已与磅单核对',
};
const crane = { supplierId: 's3', supplierName: suppliers[2].supplierName, costName: '吊车', count: 2, price: 400 };
const overview = addresses('车辆正面', '车辆背面', '货物总览', '过磅');
const school = { projectId: 'p2', projectName: projects[1].name };
/** All else that the library counts as bought. */
const sundries = catalogue.slice(materials.length).filter((one) => one.procurementCount);

/** Every receipt, however it was entered. The confirmed ones add up to what the library counts as received. */
export const receipts = collection<SampleReceipt>(
  [
    receipt('draft1', 'order', 0, 3, [line(5, 8, { residueCount: 47.5 }), line(6, 20, { residueCount: 120 })], {
      status: SAVED,
      receiptType: 1,
    }),
    receipt('receipt3', 'sheet', 0, 3, [line(8, 120)], { status: SAVED }),
    receipt('draft2', 'order', 1, 1, [line(1, 10, { residueCount: 14 })], { status: SAVED, totalImageList: overview }),
    receipt('receipt5', 'order', 1, 3, [line(7, 40), line(4, 300, { count: 280, imageList: addresses('钢管') })], {
      approvalStatus: 1,
      totalImageList: overview,
      receiptRemark: unloading,
    }),
    receipt('receipt6', 'order', 1, 4, [line(8, 60)], { status: VOIDED }),
    receipt('ro3', 'form', 3, 1, [line(1, 30, { brand: '沙钢', images: [file('螺纹钢.jpg')] })], {
      deliverOrderAmount: 114150,
      receiptRemark: unloading,
      thirdAmount: { ...crane, totalPrice: 800 },
    }),
    receipt('receipt1', 'sheet', 5, 3, [line(6, 80)]),
    receipt('receipt7', 'order', 6, 1, [line(1, 12)], { ...school, status: SAVED }),
    receipt('ro2', 'form', 27, 2, [line(2, 80, { price: 465.5 })], { isSettled: true }),
    receipt('receipt2', 'sheet', 32, 1, [line(1, 56)], { isSettled: true }),
    receipt('ro1', 'form', 36, 2, [line(2, 120, { price: 465.5 })], { isSettled: true }),
    receipt('ro4', 'form', 38, 3, [line(3, 4200)]),
    receipt('ro5', 'form', 40, 3, [line(5, 12.5, { brand: '海螺' })]),
    receipt('receipt8', 'order', 58, 2, [line(2, 1110)], { source: 1, approvalStatus: 0, isSettled: true }),
    receipt(
      'receipt9',
      'order',
      70,
      3,
      sundries.map((one) => lineOf(one, Number(one.procurementCount))),
      { source: 1, isSettled: true },
    ),
  ],
  { name: '收料单', prefix: 'receipt' },
);

/** The lines of the confirmed receipts, each with its receipt. */
export const receivedLines = (where: Partial<SampleReceipt> = {}) =>
  receipts.filter({ ...where, status: CONFIRMED }).flatMap((one) => one.itemInfoList.map((row) => ({ one, row })));

/** Brings the library's and the contracts' figures of these materials up to date with the receipts. */
export function recount(rows: readonly MaterialRow[]) {
  for (const material of new Set(rows.map(findMaterial))) {
    if (!material) continue;
    const isIt = (row: MaterialRow) => row.supplierMaterial === material.supplierMaterial;
    const procurementCount = sumOf(receivedLines(), ({ row }) => (isIt(row) ? row.receiptCount : 0));
    const surplusCount = sumOf([material.budgetCount, -procurementCount]);
    const left = material.contractCount ? sumOf([material.contractCount, -procurementCount]) : undefined;
    const figures = {
      procurementCount,
      surplusCount,
      remainingBudgetCount: surplusCount,
      remainingContractCount: left,
    };
    Object.assign(material, figures);
    for (const item of materialContracts.flatMap(({ items }) => items.filter(isIt)))
      Object.assign(item, figures, { residueCount: left, count: left });
  }
}
