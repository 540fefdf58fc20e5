import type { CategoryQuery, ChosenMaterials, MaterialRow, SourceQuery } from '~/services/Material/material';
import { sumOf } from '~/utils/amounts';
import { isApplied } from '../data/applications';
import { leaseMachines } from '../data/machines';
import { addMaterial, catalogue, categories, findMaterial, materialContracts, materials } from '../data/materials';
import { leftToCall, ordersToPickFrom } from '../data/ordersDue';
import { plannedOf, plansToPickFrom, purchaseOrders } from '../data/purchaseOrders';
import { receivable, receivedLines } from '../data/receipts';
import { itemsIn, leaseItems, scaffolds, stillOut } from '../data/scaffolds';
import { type Endpoints, page } from '../types';

const named = (rows: readonly MaterialRow[], text?: string) =>
  rows.filter(({ materialName }) => materialName?.includes(text ?? ''));

const inCategory = (rows: readonly MaterialRow[], subjectId?: string) =>
  rows.filter((one) => !subjectId || one.subjectId === subjectId);

const classify = (all: typeof categories, rows: readonly MaterialRow[]) =>
  all.map((one) => ({ ...one, countSize: inCategory(rows, one.subjectId).length })).filter((one) => one.countSize);

/** The groups that hold a material of that name, with those materials only. */
const holding = <Key extends string, Group extends Record<Key, MaterialRow[]>>(all: Group[], key: Key, text?: string) =>
  all.map((group) => ({ ...group, [key]: named(group[key], text) })).filter((group) => group[key].length);

/** As lists of the library give a material. */
const listed = (one: MaterialRow): MaterialRow => ({
  ...one,
  supplierMaterialId: one.materialId,
  unitName: one.unit,
  surplusAvailableQuantity: Math.max(Number(one.surplusCount) || 0, 0),
});

const listPage = (rows: readonly MaterialRow[], query: { materialName?: string; current?: number }) => {
  const found = page(named(rows, query.materialName), query);
  return { ...found, records: found.records.map(listed) };
};

/** Without a document, what is left of the budget may be received. */
const dueByBudget = (one: MaterialRow) => ({
  ...receivable(one),
  residueCount: one.budgetCount ? Math.max(Number(one.surplusCount), 0) : undefined,
});

/** A receipt that is changed may take again what it has taken itself. */
function figuresOf(row: MaterialRow, receiptId?: string): MaterialRow {
  const { supplierMaterial = row.supplierMaterial, ...one } = findMaterial(row) ?? {};
  const own = receiptId
    ? receivedLines({ id: receiptId }).filter((line) => line.row.supplierMaterial === supplierMaterial)
    : [];
  const left = (count: MaterialRow['count']) =>
    count === undefined ? undefined : sumOf([count, ...own.map((line) => line.row.receiptCount)]);
  return {
    ...one,
    supplierMaterial,
    remainingPlanCount: plannedOf(row),
    remainingBudgetCount: left(one.remainingBudgetCount),
    remainingContractCount: left(one.remainingContractCount),
  };
}

const contractLines = (supplierId?: string) =>
  materialContracts.flatMap((one) => (!supplierId || one.supplierId === supplierId ? one.items : []));

const leaseCategories = ['钢管扣件', '支撑体系'].map((name, i) => ({
  id: `lease${i + 1}`,
  subjectId: `lease${i + 1}`,
  name,
}));

export const material: Endpoints = {
  'POST /contract/material/summary/get/origin/v1': () => 1,
  'POST /contract/material/summary/online/page/v1': ({ source, isApply, ...query }) => {
    if (Number(query.budgetType) === 12) return listPage(leaseMachines, query);
    const category = query.categoryId ?? query.id;
    if (category) return listPage(inCategory(catalogue, category).map(dueByBudget), query);
    return listPage(
      catalogue
        .filter((one) => !source || one.source === source)
        .filter((one) => isApply === undefined || Number(isApplied(query.projectId, one)) === isApply),
      query,
    );
  },
  'POST /contract/material/subject/page/v1': ({ subjectId, materialName, ...paging }) =>
    page(named(inCategory(catalogue, subjectId), materialName), paging),
  'POST /contract/material/subject/classify/v1': ({ materialName }: CategoryQuery) =>
    classify(categories, named(catalogue, materialName)),
  'POST /contract/material/common/page/v1': (query) =>
    listPage(
      materials.slice(3).map((one) => ({ ...one, price: one.minPrice })),
      query,
    ),

  'POST /contract/material/library/exact/v1': addMaterial,
  'POST /contract/budget/material/add/trilateral/v1': (typed) => listed(addMaterial(typed)),
  'POST /contract/budget/material/add/trilateral/list/v1': ({ materialList }) =>
    materialList.map(addMaterial).map(listed),
  'POST /contract/material/selected/figures/v1': ({ materials: chosen, businessId }: ChosenMaterials) =>
    chosen.map((row) => figuresOf(row, businessId)),

  'POST /contract/material/select/call/v1': ({ supplierId }) => ({ items: contractLines(supplierId) }),
  'POST /contract/material/select/receipt/v1': ({ supplierId }) => ({ contract: { items: contractLines(supplierId) } }),
  'POST /contract/material/select/contract/v1': ({ partyBId }) => contractLines(partyBId),
  'POST /contract/material/select/list/v1': ({ projectId, supplierId, businessId, searchName }: SourceQuery) => ({
    callOrders: holding(
      ordersToPickFrom(projectId, supplierId, businessId).map((one) => ({
        ...one,
        callOrderName: one.items[0]?.materialName,
      })),
      'items',
      searchName,
    ),
    contract: supplierId && { items: contractLines(supplierId) },
    purchasePlanOrders: holding(plansToPickFrom(projectId, businessId), 'materials', searchName),
  }),
  'POST /contract/material/select/cash/v1': ({ projectId, searchName }: SourceQuery) =>
    holding(
      purchaseOrders.filter({ projectId, status: 3 }).map((order) => ({
        orderId: order.id,
        subjectName: order.name,
        isSporadic: order.type === 1,
        items: leftToCall(order),
      })),
      'items',
      searchName,
    ),

  'POST /contract/material/lease/exact/v1': (typed) =>
    leaseItems.find(({ materialName }) => materialName === typed.materialName) ?? addMaterial(typed),
  'POST /contract/material/lease/classify/v1': ({ materialName }: CategoryQuery) =>
    classify(leaseCategories, named(leaseItems, materialName)),
  'POST /contract/material/lease/page/v1': ({ subjectId, name, ...paging }) =>
    page(named(inCategory(leaseItems, subjectId), name), paging),
  'POST /contract/material/lease/contract/v1': ({ supplierId }) => ({
    items: supplierId === 's5' ? leaseItems.slice(0, 2) : [],
    frameworkItems: leaseItems.slice(2),
  }),
  'POST /contract/material/lease/rented/v1': ({ projectId, supplierId }) => {
    const docs = supplierId ? scaffolds.filter({ projectId, supplierId }) : [];
    return itemsIn(docs).map((item) => ({ ...item, remainingQuantity: stillOut(docs, item) }));
  },
};
