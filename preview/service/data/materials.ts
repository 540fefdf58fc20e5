import type { MaterialRow } from '../../../src/services/material';

type Figures = [budget: number, contract: number, received: number, price: number, lowest: number];

const material = (
  number: number,
  materialName: string,
  specification: string,
  unit: string,
  [budgetCount, contractCount, procurementCount, actualPrice, minPrice]: Figures,
  more?: MaterialRow,
): MaterialRow => ({
  supplierMaterial: `sm${number}`,
  materialId: `mt${number}`,
  materialName,
  specification,
  unit,
  addSource: 1,
  source: 1,
  budgetCount,
  contractCount,
  procurementCount,
  remainingBudgetCount: budgetCount - procurementCount,
  remainingContractCount: contractCount - procurementCount,
  remainingPlanCount: Math.round(budgetCount / 4),
  surplusCount: budgetCount - procurementCount,
  actualPrice,
  minPrice,
  ...more,
});

/** The project's material library with the figures of its budget, contracts and receipts. */
export const materials: MaterialRow[] = [
  material(1, '螺纹钢', 'HRB400E Φ20', '吨', [120, 100, 86, 3860, 3795]),
  material(2, '商品混凝土', 'C30 泵送，坍落度180±20mm，含外加剂及运输', 'm³', [1280, 1400, 1310, 465.5, 452]),
  material(3, '蒸压加气混凝土砌块（二号楼三层以上填充墙专用）', '600×200×200', '块', [12000, 9000, 4200, 3.25, 3.1]),
  material(4, '脚手架钢管', 'Φ48×3.0', '米', [860, 860, 300, 18, 16.5]),
  material(5, '普通硅酸盐水泥', 'P.O 42.5', '吨', [65, 60, 12.5, 430, 415]),
  material(6, '黄砂', '中砂', '吨', [210, 200, 80, 128, 120]),
  material(7, '安全帽', '', '顶', [0, 0, 40, 24, 22], { addSource: 2, source: 2 }),
  material(8, 'PVC 排水管', 'DN110', '米', [420, 0, 0, 16.8, 15.9], { planSource: 2 }),
];

const isSame = (one: MaterialRow, other: MaterialRow) =>
  one.materialName === other.materialName &&
  (one.specification || '') === (other.specification || '') &&
  one.unit === other.unit;

/** The library's record of a material, found by its id or by its name, specification and unit. */
export const findMaterial = (row: MaterialRow) =>
  materials.find((one) => (row.supplierMaterial ? one.supplierMaterial === row.supplierMaterial : isSame(one, row)));
