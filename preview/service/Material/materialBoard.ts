import type { MaterialRow } from '~/services/Material/material';
import type { LinkTarget, OutBudgetMaterialRow } from '~/services/Material/materialBoard';
import { decimal, sumOf } from '~/utils/amounts';
import { approvedLines } from '../data/applications';
import { daysAgo } from '../data/dates';
import { catalogue, categories, materialContracts } from '../data/materials';
import { me } from '../data/people';
import { receivedLines } from '../data/receipts';
import { type Endpoints, page, Refusal } from '../types';

const times = (count: unknown, price: unknown) => decimal(count).times(decimal(price)).round(2).toNumber();

/** Most were settled at their lowest price, every third above the budget. */
function toRow(one: MaterialRow) {
  const received = Number(one.procurementCount ?? 0);
  const isDear = Number(one.supplierMaterial?.slice(2)) % 3 === 0;
  const settlementPrice = received ? (isDear ? times(one.actualPrice, 1.04) : Number(one.minPrice)) : null;
  const { supplierMaterial, materialName, specification, unit, source, budgetCount: consumption } = one;
  const actualPrice = source === 1 ? one.actualPrice : null;
  const facts = { supplierMaterial, materialName, specification, unit, source };
  return {
    ...facts,
    id: supplierMaterial,
    consumption,
    actualPrice,
    sumReceiptCount: received,
    // The same under the data centre's name for it.
    procurementCount: received,
    settlementPrice,
    payableAmountRed: source === 1 && Number(settlementPrice) > Number(actualPrice),
  };
}

type Row = ReturnType<typeof toRow>;

/** The data centre hasn't begun to buy. */
const rowsOf = (projectId: string) => (projectId === 'p4' ? [] : catalogue.map(toRow));
const isBudgeted = (row: Row) => row.source === 1;
const isBought = (row: Row) => row.sumReceiptCount > 0;
const isOverCount = (row: Row) => isBudgeted(row) && row.sumReceiptCount > Number(row.consumption);
const isOverPrice = (row: Row) => isBudgeted(row) && Number(row.settlementPrice) > Number(row.actualPrice);
const isAbnormal = (row: Row) => isOverCount(row) || isOverPrice(row);
const budgetOf = (rows: Row[]) => sumOf(rows, (row) => times(row.consumption, row.actualPrice));
const spentOn = (rows: Row[]) => sumOf(rows, (row) => times(row.sumReceiptCount, row.settlementPrice));
const named = (rows: Row[], text = '') => rows.filter(({ materialName }) => materialName?.includes(text));

/** By project and material. */
const decisions = new Map<string, Pick<OutBudgetMaterialRow, 'assMaterialMachine' | 'modifierName'>>([
  [
    'p1 sm50',
    { modifierName: '林晓燕', assMaterialMachine: { name: '商品混凝土', specificationType: 'C30 泵送', unit: 'm³' } },
  ],
  ['p1 sm255', { modifierName: '林晓燕' }],
]);

const outsideOf = (projectId: string, text?: string) =>
  named(rowsOf(projectId), text)
    .filter((row) => isBought(row) && !isBudgeted(row))
    .map(
      ({ supplierMaterial, materialName, specification, unit }): OutBudgetMaterialRow => ({
        supplierMaterial,
        name: materialName,
        specificationType: specification,
        unit,
        ...decisions.get(`${projectId} ${supplierMaterial}`),
      }),
    );

export function materialFigures(projectId: string) {
  const rows = rowsOf(projectId);
  const budget = rows.filter(isBudgeted);
  const [inside, open] = [budget.filter(isBought), budget.filter((row) => !isBought(row))];
  const bought = rows.filter(isBought);
  const outside = outsideOf(projectId);
  return {
    budgetCount: budget.length,
    budgetPrice: budgetOf(budget),
    budgetProcurementCount: inside.length,
    budgetNoProcurementCount: open.length,
    purchaseCostBudget: budgetOf(inside),
    notPurchaseCostBudget: budgetOf(open),
    procurementCount: bought.length,
    procurementNoBudgetCount: outside.length,
    purchasePrice: spentOn(bought),
    purchasePriceBudget: spentOn(inside),
    purchasePriceNotBudget: spentOn(bought.filter((row) => !isBudgeted(row))),
    overBudgetPrice: Math.max(sumOf([spentOn(inside), -budgetOf(inside)]), 0),
    hasCorrelate: outside.filter((row) => row.assMaterialMachine).length,
    stayCorrelate: outside.filter((row) => !row.modifierName).length,
    budgetNormalCount: inside.filter((row) => !isAbnormal(row)).length,
    budgetNormalPurchasePrice: spentOn(inside.filter((row) => !isAbnormal(row))),
    budgetUnNormalPurchasePrice: spentOn(inside.filter(isAbnormal)),
    exceedsUnitPriceAndCount: bought.filter(isAbnormal).length,
    exceedsUnitPriceAndCountV2: bought.filter(isAbnormal).length,
    exceedsBudgetCount: bought.filter(isOverCount).length,
    exceedsBudgetUnitPrice: bought.filter(isOverPrice).length,
  };
}

function find(supplierMaterial: string) {
  const one = catalogue.find((row) => row.supplierMaterial === supplierMaterial);
  if (!one) throw new Refusal('材料不存在或已被删除');
  return one;
}

/** All that has been received counts as settled. */
function deliveriesOf(supplierMaterial: string) {
  const { settlementPrice: price, unit } = toRow(find(supplierMaterial));
  return receivedLines()
    .filter(({ row }) => row.supplierMaterial === supplierMaterial)
    .map(({ one: { signer, signTime }, row: { receiptCount } }, i) => ({
      id: `${supplierMaterial}-${i}`,
      receiptCount,
      unit,
      price,
      totalPrice: times(receiptCount, price),
      signer,
      signTime,
      settlementPerson: '林晓燕',
      settlementDay: signTime,
    }));
}

const byLabel = [() => true, isBought, (row: Row) => !isBought(row)];
const byType = [() => true, (row: Row) => !isAbnormal(row), isOverCount, isOverPrice, isAbnormal, isAbnormal];

interface BoughtQuery {
  projectId: string;
  source?: number;
  type?: number;
  materialName?: string;
}

export const boughtMaterials = ({ projectId, source, type, materialName }: BoughtQuery) =>
  named(rowsOf(projectId), materialName)
    .filter((row) => isBought(row) && (!source || row.source === source))
    .filter(byType[type || 0]);

export const materialBoard: Endpoints = {
  'POST /contract/materialCenter/materialKanBan/v1': ({ projectId }) => materialFigures(projectId),
  'POST /contract/material/machine/kanBan/page/v1': ({ projectId, label = 0, name, ...paging }) =>
    page(named(rowsOf(projectId), name).filter(isBudgeted).filter(byLabel[label]), paging),
  'POST /contract/materialCenter/procurementPage/v1': (query) => page(boughtMaterials(query), query),
  'POST /contract/materialCenter/procurementPageLimit/v1': (query) => boughtMaterials(query).slice(0, 3),
  'POST /contract/material/machine/kanBan/correlate/page/v1': ({ projectId, isCorrelate, name, ...paging }) =>
    page(
      outsideOf(projectId, name).filter((row) => Boolean(row.modifierName) === Boolean(isCorrelate)),
      paging,
    ),
  'POST /contract/material/machine/kanBan/correlate/operation/v1': (
    decision: OutBudgetMaterialRow & LinkTarget & { projectId: string },
  ) => {
    const { newName: name, newSpecificationType: specificationType, newUnit: unit } = decision;
    decisions.set(`${decision.projectId} ${decision.supplierMaterial}`, {
      modifierName: me.userName,
      assMaterialMachine: name ? { name, specificationType, unit } : null,
    });
  },

  'POST /contract/materialCenter/materialDetail/v1': ({ projectId, supplierMaterial }) => {
    const one = find(supplierMaterial);
    const row = toRow(one);
    return {
      ...row,
      subjectCodeName: isBudgeted(row) ? categories.find(({ id }) => id === one.subjectId)?.name : null,
      budgetCount: row.consumption,
      applyCount: sumOf(approvedLines(projectId, supplierMaterial), 'applyCount'),
      contractCount: one.contractCount,
      sumSettlementCount: row.sumReceiptCount,
      budgetUnitPrice: row.actualPrice,
      budgetPrice: budgetOf([row]),
      sumTotalPrice: spentOn([row]),
    };
  },
  'POST /contract/budget/material/countAssort/page/v1': ({ supplierMaterial, ...paging }) =>
    page(
      materialContracts.flatMap(({ contractName, items }) =>
        items
          .filter((line) => line.supplierMaterial === supplierMaterial)
          .map((line) => ({
            ...line,
            contractName,
            modifierName: '林晓燕',
            signDate: daysAgo(75),
            quantity: line.contractCount,
            totalPriceTax: times(line.contractCount, line.unitPriceTax),
          })),
      ),
      paging,
    ),
  'POST /category/procurement/receipt/v2/material/order/list': ({ materialCode, ...paging }) =>
    page(deliveriesOf(materialCode), paging),
  'POST /contract/materialCenter/settlementItemPage/v1': ({ supplierMaterial, ...paging }) =>
    page(deliveriesOf(supplierMaterial), paging),
};
