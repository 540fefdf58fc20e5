/*
 * Describes warehouse stock and offers the requests that list it, book it in or out and remove
 * such bookings. Small factories turn a path into a request function, so an endpoint is mostly one
 * line tying a path to the type of its answer. `StockItem` is the common row on which documents,
 * warehouse groups and the detail with its movements are built. Nothing is remembered between
 * calls: an argument goes straight on to the API client.
 */
import type { ConstructionPart } from '~/services/Diary/diary';
import type { MaterialRow } from '~/services/Material/material';
import { get, post } from '~/utils/ApiClient';

export const StockDirection = { In: 1, Out: 2 } as const;
/**
 * The numbers overlap with those for stock going out, so a kind means nothing without its
 * direction: 2 is a return here but a transfer in `StockOutTypeEnum`.
 */
export const StockInTypeEnum = { Receiving: 1, Return: 2, Direct: 3, Transfer: 4 } as const;
export const StockOutTypeEnum = { Receiving: 1, Transfer: 2, Wastage: 3, Return: 4 } as const;

/**
 * May arrive as text, so convert it before calculating: '2' + 1 gives '21', not 3.
 */
type Figure = number | string | null;
/**
 * Both the answer and its `list` can be null, so a reader has to guard the two levels, as in
 * `answer?.list ?? []`.
 */
type Listed<Item> = { list?: readonly Item[] | null } | null;

export interface WarehouseRecord {
  id: string;
  name?: string | null;
  contractPerson?: string | null;
  contractPhone?: string | null;
  projectId?: string;
}

/**
 * Nearly everything is optional because one row type serves stock lists, returns, transfers and
 * documents, which fill different members.
 */
export type StockItem = MaterialRow & {
  inCount?: Figure;
  outCount?: Figure;
  amount?: Figure;
  /** 0 when what is taken needn't come back. */
  isReturn?: Figure;
  toReturnCount?: Figure;
  /** Of a transfer, still to be taken in. */
  remainCount?: Figure;
  stockId?: string | null;
  stockName?: string | null;
  recipient?: string | null;
  date?: string | null;
  /** The project that transferred it. */
  projectId?: string | null;
  receiptId?: string | null;
  receiptName?: string | null;
  version?: string | null;
  checked?: boolean;
};

/** What goes into a warehouse or out of it. */
export interface StockDocument {
  id?: string;
  projectId?: string | null;
  /** A `StockDirection`. */
  opType?: number | null;
  /** The kind of a saved document. */
  type?: number | null;
  stockInType?: number | null;
  stockOutType?: number | null;
  /** The kind, as the service words it. */
  typeText?: string | null;
  stockId?: string | null;
  stockName?: string | null;
  date?: string | null;
  operator?: string | null;
  /** The person who took it, and their team. */
  recipient?: string | null;
  recipientName?: string | null;
  usedPart?: string | null;
  receiveProject?: string | null;
  receiveProjectName?: string | null;
  materialDesc?: string | null;
  /** The rows: as posted; of a saved stock-in or an approval; of a saved stock-out. */
  itemList?: readonly StockItem[] | null;
  itemInfoVOList?: readonly StockItem[] | null;
  itemInfoList?: readonly StockItem[] | null;
  amount?: Figure;
  photos?: readonly string[] | null;
  remarks?: string | null;
  /** 1 when it is bound to an approval. */
  isApproval?: Figure;
  processId?: string | null;
  failureTip?: string | null;
}

export interface StockMovement {
  id: string;
  type?: string | null;
  count?: Figure;
  unitName?: string | null;
  recipient?: string | null;
  operator?: string | null;
  date?: string | null;
}

export type StockItemDetail = StockItem & { inOutList?: readonly StockMovement[] | null };

export interface StockProject {
  projectId: string;
  projectName?: string | null;
  count?: Figure;
}

/**
 * The heading is a name without an id; a warehouse id can come only from `stockId` of the rows,
 * where it is optional too.
 */
export interface StockGroup {
  stockName?: string | null;
  items?: readonly StockItem[] | null;
}

export interface StockOperator {
  userId: string;
  userName?: string | null;
}

/**
 * Works in two steps: the first call fixes the path and the answer type, the second sends the
 * body. `Answer` is erased at run time, so nothing here checks what really arrives. Left out, it
 * is `unknown`, and the caller must narrow the result before reading it. The body is any object,
 * so a misspelt member passes the compiler.
 */
const posting =
  <Answer = unknown>(path: string) =>
  (body: object) =>
    post<Answer>(path, body);
const getting =
  <Answer = unknown>(path: string) =>
  (query: object) =>
    get<Answer>(path, query);
/**
 * The id is optional and the whole answer may be null, so check for it before opening the saved
 * document.
 */
const saving = (path: string) => posting<{ id?: string } | null>(path);

export const warehouseList = posting<Listed<WarehouseRecord>>('/category/app/stock/list/v1');
export const addWarehouse = posting('/category/app/stock/add/v1');
export const editWarehouse = posting('/category/app/stock/edit/v1');
export const warehouseProjectListWithCompany = getting<Listed<StockProject>>('/category/app/stock/project/list/v1');
/**
 * Answers with the bare figure instead of an object; 1 and '1' are both possible by its type, so a
 * strict comparison with one of them can miss the other.
 */
export const getIsApproval = posting<Figure>('/category/stock/isApproval/v1');

export const getOutMaterialList = posting('category/app/stock/item/page/v1');
export const warehouseStockList = posting<Listed<StockGroup>>('/category/app/stock/item/list/v1');
export const getWarehouseQueryDetail = posting<StockItemDetail | null>('/category/app/stock/item/detail/v1');
export const returnMaterialList = posting('/category/app/stock/item/toReturn/page/v1');
export const getReturnMaterialDetail = posting<StockItemDetail | null>('/category/app/stock/item/toReturn/detail/v1');

export const getInWarehouseList = posting('category/app/stockIn/page/v1');
export const getReceivingInWarehouseList = posting('category/app/stockIn/item/toDistribute/list/v2');
export const getReturnInWarehouseList = posting('category/app/stockOut/item/toReturn/page/v1');
export const getTransferInWarehouseList = posting('/category/app/stockOut/allot/item/page/v1');
/**
 * Each kind of stock-in has its own path, so the caller picks the function by kind; 3 in
 * `StockInTypeEnum`, for instance, goes with `addDirectOrderInWarehouse`.
 */
export const addReceivingOrderInWarehouse = saving('category/app/stockIn/receipt/add/v2');
export const addReturnOrderInWarehouse = saving('category/app/stockIn/return/add/v2');
export const addDirectOrderInWarehouse = saving('/category/app/stockIn/direct/add/v1');
export const addTransferOrderInWarehouse = saving('/category/app/stockIn/allot/add/v1');
/**
 * Read the rows of this answer from `itemInfoVOList`; those of `getOutWarehouseDetail` are in
 * `itemInfoList`.
 */
export const getInWarehouseDetail = getting<StockDocument | null>('category/app/stockIn/get/v1');
export const deleteInWarehouse = posting('category/app/stockIn/remove/v1');
export const operatorList = getting<Listed<StockOperator>>('/category/app/stockIn/operator/list/v1');

export const getOutWarehouseList = posting('category/app/stockOut/page/v1');
export const stockOut = saving('/category/app/stockOut/recipient/add/v1');
export const stockAllotOut = saving('/category/app/stockOut/allot/add/v1');
export const stockWastageOut = saving('/category/app/stockOut/wastage/add/v1');
export const stockReturnOut = saving('/category/app/stockOut/return/add/v1');
export const getOutWarehouseDetail = getting<StockDocument | null>('category/app/stockOut/get/v1');
export const deleteOutWarehouse = posting('category/app/stockOut/remove/v1');
/**
 * Single entries may be null as well as the list, so drop those before showing or comparing names.
 */
export const getWarehouseTeamList = posting<Listed<string | null>>('category/app/stockOut/recipient/team/list/v1');
export const recipientList = posting<Listed<string | null>>('category/app/stockOut/recipient/list/v1');
export const getWarehouseProjectList = posting('category/app/stockOut/recipient/project/list/v1');
/** Where material that was taken out has been used. */
export const getStockHistoryPartList = (query: { projectId?: string }) =>
  get<{ usePlaceList?: readonly ConstructionPart[] | null } | null>('/category/stock/out/history/v1', query);
