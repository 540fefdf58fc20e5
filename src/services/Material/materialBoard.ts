import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';

export { getCalledList as getBoardPiecemeal } from '~/services/Procurement/piecemeal';
export { appliedList as getBoardRequest } from '~/services/Procurement/procurementWait';
export { materialList as getBudgetOnlineList } from './material';

type Figure = number | string | null;
type Name = string | null;

/** Counts are kinds of material, amounts are in yuan. */
export interface MaterialBoardData {
  budgetCount?: Figure;
  budgetPrice?: Figure;
  /** Budget materials that have been bought, and those that haven't, with their amounts in the budget. */
  budgetProcurementCount?: Figure;
  budgetNoProcurementCount?: Figure;
  purchaseCostBudget?: Figure;
  notPurchaseCostBudget?: Figure;
  /** What has been bought and spent: in all, within the budget and beyond it. */
  procurementCount?: Figure;
  procurementNoBudgetCount?: Figure;
  purchasePrice?: Figure;
  purchasePriceBudget?: Figure;
  purchasePriceNotBudget?: Figure;
  overBudgetPrice?: Figure;
  /** What was bought within the budget: as planned, and over its quantity or price. */
  budgetNormalCount?: Figure;
  budgetNormalPurchasePrice?: Figure;
  budgetUnNormalPurchasePrice?: Figure;
  /** Materials beyond the budget that were linked to one in it, and those that wait for a decision. */
  hasCorrelate?: Figure;
  stayCorrelate?: Figure;
  /** Over their quantity or their price, then each of the two. */
  exceedsUnitPriceAndCount?: Figure;
  exceedsBudgetCount?: Figure;
  exceedsBudgetUnitPrice?: Figure;
  /** Over their quantity or their price. */
  exceedsUnitPriceAndCountV2?: Figure;
}

export interface BoardMaterialRow {
  id?: string;
  supplierMaterial?: Name;
  materialName?: Name;
  name?: Name;
  specification?: Name;
  specificationType?: Name;
  unit?: Name;
  /** The quantity in the budget. */
  consumption?: Figure;
  sumReceiptCount?: Figure;
  /** The unit price in the budget. */
  actualPrice?: Figure;
  settlementPrice?: Figure;
  /** Anything but 1 is beyond the budget. */
  source?: Figure;
}

export interface OverviewMaterialRow extends BoardMaterialRow {
  /** What has been received. */
  procurementCount?: Figure;
  payableAmountRed?: boolean | Name;
}

export interface NamedMaterial {
  name?: Name;
  specificationType?: Name;
  unit?: Name;
}

export interface OutBudgetMaterialRow extends NamedMaterial {
  supplierMaterial?: Name;
  /** The budget material that it was linked to. */
  assMaterialMachine?: NamedMaterial | null;
  /** Who decided. */
  modifierName?: Name;
}

export type BudgetOnlineRow = Pick<BoardMaterialRow, 'supplierMaterial' | 'materialName' | 'specification' | 'unit'>;

/** The budget material that another is linked to. */
export interface LinkTarget {
  newName?: Name;
  newUnit?: Name;
  newSpecificationType?: Name;
  newSupplierMaterial?: Name;
}

export interface BoardMaterialDetail {
  materialName?: Name;
  specification?: Name;
  subjectCodeName?: Name;
  source?: Figure;
  unit?: Name;
  budgetCount?: Figure;
  applyCount?: Figure;
  contractCount?: Figure;
  sumReceiptCount?: Figure;
  sumSettlementCount?: Figure;
  budgetUnitPrice?: Figure;
  settlementPrice?: Figure;
  budgetPrice?: Figure;
  sumTotalPrice?: Figure;
}

/** The pages about one material. */
export const PageTypeEnum = { Data: 1, Request: 2, Contract: 3, Piecemeal: 4, Goods: 5, Settlement: 6 } as const;

export const getMaterialBoardData = (params: { projectId?: string }) =>
  post<MaterialBoardData | null>('/contract/materialCenter/materialKanBan/v1', params);
export const getBudgetList = (query: PageQuery) =>
  post<PageResult<BoardMaterialRow> | null>('/contract/material/machine/kanBan/page/v1', query);
export const getPurchasedList = (query: PageQuery) =>
  post<PageResult<BoardMaterialRow> | null>('/contract/materialCenter/procurementPage/v1', query);
/** The first few of them. */
export const getMaterialOverviewList = (params: { projectId?: string; type?: number; source?: number }) =>
  post<readonly OverviewMaterialRow[] | null>('/contract/materialCenter/procurementPageLimit/v1', params);
export const getBudgetOuterList = (query: PageQuery) =>
  post<PageResult<OutBudgetMaterialRow> | null>('/contract/material/machine/kanBan/correlate/page/v1', query);
/** Without a target the material is confirmed as beyond the budget. */
export const getConnectMaterial = (decision: OutBudgetMaterialRow & LinkTarget & { projectId?: string }) =>
  post('/contract/material/machine/kanBan/correlate/operation/v1', decision);
export const getBoardMaterialDetailData = (params: { supplierMaterial?: Name; projectId?: string }) =>
  post<BoardMaterialDetail | null>('/contract/materialCenter/materialDetail/v1', params);
export const contractApprovalList = (query: PageQuery) => post('/contract/budget/material/countAssort/page/v1', query);
export const getBoardContract = contractApprovalList;
export const getBoardGoods = (query: PageQuery) => post('/category/procurement/receipt/v2/material/order/list', query);
export const getBoardSettlement = (query: PageQuery) => post('/contract/materialCenter/settlementItemPage/v1', query);
