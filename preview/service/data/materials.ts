import type { MaterialRow } from '~/services/Material/material';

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
  // Without a contract there is none to exceed.
  remainingContractCount: contractCount ? contractCount - procurementCount : undefined,
  surplusCount: budgetCount - procurementCount,
  actualPrice,
  minPrice,
  ...more,
});

/** The materials that the sample documents are about, with the figures of budget, contracts and receipts. */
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

const kinds: [category: string, names: string[], unit: string, price: number, size: (i: number) => string][] = [
  ['钢材', ['盘螺', '圆盘条', '角钢', '槽钢', '工字钢'], '吨', 3900, (i) => `Q235B ${6 + i}mm`],
  ['混凝土', ['细石混凝土', '抗渗混凝土', '预拌砂浆'], 'm³', 440, (i) => `C${15 + (i % 8) * 5} 配比${i + 1}号`],
  ['砌体材料', ['页岩多孔砖', '混凝土实心砖', '轻质隔墙板'], '块', 1.2, (i) => `240×115×${53 + i}`],
  ['周转材料', ['覆膜模板', '方木', '十字扣件', '盘扣立杆'], '根', 14, (i) => `${900 + i * 30}mm`],
  ['水泥砂石', ['碎石', '机制砂', '矿粉'], '吨', 110, (i) => `粒径${5 + i}mm`],
  ['给排水', ['PPR 给水管', '镀锌钢管', '闸阀', '弯头'], '米', 22, (i) => `DN${15 + i * 5}`],
  ['电气材料', ['铜芯电缆', '镀锌线管', '电缆桥架'], '米', 35, (i) => `WDZ-${101 + i}`],
  ['五金劳保', ['膨胀螺栓', '扎丝', '铁钉', '防护网'], '包', 18, (i) => `M${6 + i}`],
];

export const categories = kinds.map(([name], i) => ({ id: `subject${i + 1}`, subjectId: `subject${i + 1}`, name }));

const subjectAt = (at: number) => ({ subjectId: categories[at].id, materialSubjectName: categories[at].name });

for (const [i, at] of [0, 1, 2, 3, 4, 4, 7, 5].entries()) Object.assign(materials[i], subjectAt(at));

/** Every fortieth has been bought: some beyond their quantity or price, some without being in the budget. */
function stocked(i: number) {
  const [, names, unit, price, size] = kinds[i % kinds.length];
  const turn = Math.floor(i / kinds.length);
  const isOutside = i % 205 === 41;
  const budget = isOutside ? 0 : 10 + ((i * 7) % 30);
  const received = i % 41 ? 0 : 8 + (i % 19);
  const unitPrice = Math.round(price * (100 + (i % 23))) / 100;
  return material(
    i + 9,
    names[turn % names.length],
    size(Math.floor(turn / names.length)),
    unit,
    [budget, received && budget, received, unitPrice, price],
    { ...subjectAt(i % kinds.length), ...(isOutside && { addSource: 2, source: 2 }) },
  );
}

/** The project's whole material library. */
export const catalogue = [...materials, ...Array.from({ length: 2000 - materials.length }, (_, i) => stocked(i))];

const isSame = (one: MaterialRow, other: MaterialRow) =>
  one.materialName === other.materialName &&
  (one.specification || '') === (other.specification || '') &&
  one.unit === other.unit;

/** The library's record of a material, found by its id or by its name, specification and unit. */
export const findMaterial = (row: MaterialRow) =>
  catalogue.find((one) => (row.supplierMaterial ? one.supplierMaterial === row.supplierMaterial : isSame(one, row)));

/** A material that the library doesn't hold yet joins it, beyond the budget. */
export function addMaterial({ materialName, specification, unit, unitName }: MaterialRow) {
  const typed = { materialName, specification: specification ?? '', unit: unit || unitName };
  const known = findMaterial(typed);
  if (known) return known;
  const number = catalogue.length + 1;
  const ids = { supplierMaterial: `sm${number}`, materialId: `mt${number}` };
  const added = { ...ids, ...typed, addSource: 2, source: 2, ...subjectAt(7) };
  catalogue.splice(materials.length, 0, added);
  return added;
}

const contract = (contractId: string, contractName: string, supplierId: string, numbers: number[]) => ({
  contractId,
  contractName,
  supplierId,
  items: numbers.map((number): MaterialRow => {
    const one = materials[number - 1];
    const left = one.remainingContractCount;
    const prices = { price: one.minPrice, unitPriceTax: one.minPrice };
    return { ...one, ...prices, id: `${contractId}-${number}`, contractId, residueCount: left, count: left };
  }),
});

export const materialContracts = [
  contract('ct1', '螺纹钢采购合同', 's1', [1]),
  contract('ct2', '商品混凝土供应合同', 's2', [2]),
  contract('ct3', '砌体及地材年度框架采购合同（含二次搬运与现场卸货）', 's3', [3, 4, 5, 6]),
];
