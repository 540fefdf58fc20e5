import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** Numbers come as numbers or as texts, and typed ones stay texts. */
type Figure = number | string | null;

/** One material as it travels through pickers, tables and documents; which members it has depends on where it comes from. */
export interface MaterialRow {
  /** The material in the project's library: tells rows apart everywhere. */
  supplierMaterial?: string | null;
  materialId?: string | null;
  /** The line of the contract, order, plan or budget that the row was taken from. */
  id?: string | null;
  orderId?: string | null;
  /** Tells apart rows that hold no material yet. */
  tempId?: number | string;
  /** The row's place in a table that keeps empty places. */
  index?: number;

  materialName?: string | null;
  /** In place of `materialName` in a few lists. */
  name?: string | null;
  specification?: string | null;
  specificationType?: string | null;
  unit?: string | null;
  unitName?: string | null;
  brand?: string | null;
  images?: readonly UploadedFile[] | null;

  /** 1 from the budget library, 2 added by hand. */
  addSource?: number | string | null;
  /** 1 within the budget, 2 beyond it. */
  source?: number | string | null;
  /** 2 beyond the purchase plan. */
  planSource?: number | string | null;
  purchasePlanId?: string | null;
  /** How the project came by the material. */
  origin?: number | string | null;
  /** "20" material, "12" lease. */
  budgetType?: string | null;
  /** 1 not bought yet, 2 by a contract, 3 by a small purchase. */
  receiptType?: number | null;
  isMaterialApply?: unknown;

  /** Of plans, purchase orders and enquiries. */
  consumption?: Figure;
  /** Of small purchases, leases and orders. */
  count?: Figure;
  number?: Figure;
  /** Applied for and not bought yet. */
  applyCount?: Figure;
  calledCount?: Figure;
  receiptCount?: Figure;
  inCount?: Figure;
  outCount?: Figure;
  /** Left on the contract. */
  residueCount?: Figure;
  /** May still be applied for or bought. */
  surplusCount?: Figure;
  remainingBudgetCount?: Figure;
  remainingPlanCount?: Figure;
  remainingContractCount?: Figure;
  /** Of a rent order: not given back yet. */
  remainingQuantity?: Figure;
  budgetCount?: Figure;
  contractCount?: Figure;
  /** Received so far. */
  procurementCount?: Figure;

  price?: Figure;
  unitPriceTax?: Figure;
  /** The price in the budget. */
  actualPrice?: Figure;
  minPrice?: Figure;
  subtotal?: Figure;
  totalPrice?: Figure;
  amount?: Figure;

  needDate?: string | null;
  arrivalDate?: string | null;
  remarks?: string | null;
  needRemarks?: string | null;
  remark?: string | null;

  /** The columns of a table may name any other member. */
  [field: string]: unknown;
}

/** Which business a table, picker or request works for; the service answers with that business's figures. */
export const MaterialBusinessType = {
  CONTRACT_BUSINESS: 'contract',
  PAYMENT_BUSINESS: 'payment',
  PAYMENT_APPLY_BUSINESS: 'paymentApply',
  CALL_MATERIAL_BUSINESS: 'call',
  RECEIPT_MATERIAL_BUSINESS: 'receipt',
  PURCHASE_BUSINESS: 'purchase',
  PURCHASE_PLAN_BUSINESS: 'purchasePlan',
  CASH_PURCHASE_BUSINESS: 'cash',
  MACHINE_BUSINESS: 'machine',
  LABOR_WORK_AMOUNT_BUSINESS: 'laborWorkAmount',
  SETTLEMENT_BUSINESS: 'settlement',
  INVOICE_BUSINESS: 'invoice',
  QUOTE_FIXED_BUSINESS: 'quote',
  INQUIRY_BUSINESS: 'inquiry',
  POINT: 'point',
  LEASE: 'lease',
} as const;

export type MaterialBusinessType = (typeof MaterialBusinessType)[keyof typeof MaterialBusinessType];

/** The sources that a form can ask the material picker to offer. */
export type MaterialSelectTabKey =
  | 'subject'
  | 'leasesProject'
  | 'cash'
  | 'call'
  | 'order'
  | 'purchase'
  | 'newContract'
  | 'receipt'
  | 'leasesContract'
  | 'leasesOrder'
  | 'leasesRepair'
  | 'wait'
  | 'proc'
  | 'contract'
  | 'budget'
  | 'common'
  | 'history';

/** What a row says of its material, with the project that it belongs to. */
export type TypedMaterial = MaterialRow & {
  projectId?: string | null;
  /** The budget library to look in. */
  type?: string | null;
  remainType?: string | null;
};

/** What the library knows of a material that was typed by hand. */
export const getExactMaterial = (material: TypedMaterial, options?: { isSilent?: boolean }) =>
  post<MaterialRow | null>('/contract/material/library/exact/v1', material, options);

export const getExactLeaseMaterial = (material: TypedMaterial) =>
  post<MaterialRow | null>('/contract/material/lease/exact/v1', material);

export interface ChosenMaterials {
  materials: readonly MaterialRow[];
  projectId?: string;
  supplierId?: string;
  businessType?: string;
  businessId?: string;
}

/** The figures that these materials have for a business now, in the order in which they were sent. */
export const getChangeMaterialSelectedList = (chosen: ChosenMaterials) =>
  post<(MaterialRow | null)[] | null>('/contract/material/selected/figures/v1', chosen, { isSilent: true });

type MaterialPage = PageResult<MaterialRow> | null;
type Lines = readonly MaterialRow[] | null;

/** A category of the budget or of what a project rents. */
export interface MaterialCategory {
  id?: string | null;
  subjectId?: string | null;
  name?: string | null;
  /** How many materials it holds. */
  countSize?: number | null;
}

/** Whose materials are asked for, and for which document. */
export interface SourceQuery {
  projectId?: string;
  supplierId?: string;
  businessType?: string;
  businessId?: string;
  searchName?: string;
}

export interface CategoryQuery extends SourceQuery {
  parentId?: number;
  /** The budget library. */
  type?: string;
  materialName?: string;
}

export interface OrderToPickFrom {
  orderId?: string | null;
  callOrderName?: string | null;
  items?: Lines;
}

export interface CashOrderToPickFrom {
  orderId?: string | null;
  subjectName?: string | null;
  /** Bought piecemeal. */
  isSporadic?: boolean | null;
  items?: Lines;
}

/** Whatever else a plan carries travels with it to the form. */
export interface PlanToPickFrom {
  orderId?: string;
  name?: string | null;
  materials?: Lines;
  [field: string]: unknown;
}

export interface MaterialSources {
  callOrders?: readonly OrderToPickFrom[] | null;
  contract?: { items?: Lines } | null;
  purchasePlanOrders?: readonly PlanToPickFrom[] | null;
}

export interface LeaseContractItems {
  /** What can be chosen. */
  items?: Lines;
  /** What the framework contract names. */
  frameworkItems?: Lines;
}

export const getMaterialOrigin = (params: { projectId?: string }) =>
  post<Figure>('/contract/material/summary/get/origin/v1', params);
export const materialList = (query: PageQuery) =>
  post<MaterialPage>('/contract/material/summary/online/page/v1', query);
/** Adds what was typed to the library. */
export const addMaterialTrilateral = (material: MaterialRow) =>
  post<MaterialRow | null>('/contract/budget/material/add/trilateral/v1', material);
export const addNewMaterial = addMaterialTrilateral;
export const addSingleMaterialTrilateralData = addMaterialTrilateral;
export const addMaterialTrilateralList = (params: { materialList: readonly MaterialRow[] }) =>
  post<Lines>('/contract/budget/material/add/trilateral/list/v1', params);

export const getSubjectMaterial = (query: PageQuery, options?: { isSilent?: boolean }) =>
  post<MaterialPage>('/contract/material/subject/page/v1', query, options);
export const getMaterialClassify = (query: CategoryQuery) =>
  post<readonly MaterialCategory[] | null>('/contract/material/subject/classify/v1', query);
export const getCommonMaterialsPage = (query: PageQuery) =>
  post<MaterialPage>('/contract/material/common/page/v1', query);

export const getLeaseProjectMaterial = (query: PageQuery) =>
  post<MaterialPage>('/contract/material/lease/page/v1', query);
export const getLeaseProjectClassify = (query: CategoryQuery) =>
  post<readonly MaterialCategory[] | null>('/contract/material/lease/classify/v1', query);
export const getContractSelectableMaterialList = (query: SourceQuery) =>
  post<LeaseContractItems | null>('/contract/material/lease/contract/v1', query);
/** What was rented from a lessor, with what is still to be given back. */
export const getLeasesOrderList = (query: SourceQuery) => post<Lines>('/contract/material/lease/rented/v1', query);

export const getCallContractMaterialList = (query: SourceQuery) =>
  post<{ items?: Lines } | null>('/contract/material/select/call/v1', query);
export const getReceiptMaterialList = (query: SourceQuery) =>
  post<Pick<MaterialSources, 'contract'> | null>('/contract/material/select/receipt/v1', query);
export const getMaterialSelectList = (query: SourceQuery) =>
  post<MaterialSources | null>('/contract/material/select/list/v1', query);
export const getCashMaterialList = (query: SourceQuery) =>
  post<readonly CashOrderToPickFrom[] | null>('/contract/material/select/cash/v1', query);
/** The lines of the contracts with a supplier, who is `partyBId`. */
export const getContractMaterialList = (query: SourceQuery & { partyBId?: string }) =>
  post<Lines>('/contract/material/select/contract/v1', query);
