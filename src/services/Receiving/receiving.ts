/*
 * Holds the data shapes and service calls for receiving goods: settings, receipts, drafts, audits,
 * waiting orders and statistics. Several generations of the service are used side by side, so a
 * receipt has more than one shape and more than one key. `Receipt` and `Delivery` carry the fields
 * that those shapes share. Some exports are second names for a function declared above them or
 * imported; they are bound while the module loads, so their order matters.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { getSelectCategorys } from '~/services/Inquiry/categoryInquiry';
import type { MaterialRow } from '~/services/Material/material';
import { calledInvalid, getCalledDetail } from '~/services/Procurement/piecemeal';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

type Text = string | null;
type Addresses = readonly string[] | null;
type Pictures = readonly UploadedFile[] | null;
/**
 * May be a number or text, so it needs converting before it is added up: "12" + 1 gives "121", not
 * 13.
 */
type Figure = number | Text;
/** Counts as yes when it reads "true". */
type Verdict = boolean | string | null;

/**
 * Turns the value into text first, so both true and "true" count as yes. Everything that reads
 * otherwise is no, including null, undefined, 1 and "TRUE".
 */
export const isYes = (verdict: unknown) => String(verdict) === 'true';

/** The `status` of a receipt that is saved and not yet submitted. */
export const TYPE_DRAFT = 1;
/**
 * The `as const` keeps the literal numbers in the type. `UNCOMMITTED` has the same value as
 * `TYPE_DRAFT`, so a change to one has to be weighed against the other.
 */
export const ReceivingOrderStatus = { NEW: 0, UNCOMMITTED: 1, COMMITTED: 2, DISCARD: 3 } as const;
/** Where the materials of a receiving order come from: what the supplier owes, or the project's categories. */
export const SourceType = { SUPPLIER: 1, MATERIAL: 2 } as const;
/** Of receiving more than is due. */
export const ApprovalStatus = { BEGIN: 1, FAILURE: 2, SUCCEED: 3 } as const;
/** Type 5 holds a material's free photos and has no label. */
export const ReceiptImageType = { 1: '材料正面照', 2: '材料反面照', 3: '材料侧面照', 4: '材料称重照' } as const;

/** Percent above what is due: more than `startScope`, up to `endScope` if it has one. */
export interface OverReceiptBand {
  /**
   * The lower bound is left out and the upper one counts. If 100 are due and 105 come, that is 5
   * percent: it belongs to a band from 0 to 5, not to one from 5 to 10.
   */
  startScope?: number | null;
  endScope?: number | null;
  approveId?: Text;
}

export interface ReceivingSetting {
  needApprove?: boolean | null;
  needReceiptImage?: boolean | null;
  /** Receiving by supplier begins with the overview photos. */
  needTotalImage?: boolean | null;
  /**
   * Plain numbers, not limited by the type to the keys of `ReceiptImageType`, so a label looked up
   * with one of them may be undefined.
   */
  receiptImageSettingList?: readonly number[] | null;
  approveSettingList?: readonly OverReceiptBand[] | null;
}

export interface ReceiptPhoto {
  /**
   * Typed as a plain number because type 5 occurs too, for which `ReceiptImageType` has no entry.
   */
  receiptImageType: number;
  imageUrl?: Text;
  /**
   * Both the single address and this list are optional, so the type doesn't promise that either is
   * filled.
   */
  imageUrls?: Addresses;
}

export interface ReceivingOrderItem extends MaterialRow {
  category?: readonly { categoryName?: Text }[] | null;
  approvalStatus?: number | null;
  imageList?: readonly ReceiptPhoto[] | null;
}

/**
 * The common core of both receipt shapes. `Signer` and `ReceivedSupplier` are picked from it, so
 * renaming a field here changes them as well.
 */
interface Receipt {
  projectId?: Text;
  projectName?: Text;
  supplierId?: Text;
  supplierName?: Text;
  signer?: Text;
  signerId?: Text;
  signTime?: Text;
  itemTypeNumber?: number | null;
}

export interface ReceivingOrderRecord extends Receipt {
  id?: string;
  receiptCode?: Text;
  receiptStatus?: number | null;
  /** The same, as the records and the drafts read it. */
  status?: number | null;
  /** 1 entered afterwards. */
  source?: number | null;
  receiptType?: number | null;
  /**
   * Bare addresses, unlike the `imageList` of a `ReceivingOrderItem`, which holds photos with
   * their type.
   */
  imageList?: Addresses;
  /** The materials are answered under the first name and sent under the second. */
  receiptItemInfoList?: readonly ReceivingOrderItem[] | null;
  /**
   * A record that was fetched and is to be sent back needs its materials moved here from
   * `receiptItemInfoList`; the type accepts either name and won't report a slip.
   */
  itemInfoList?: readonly ReceivingOrderItem[] | null;
  itemNumber?: number | null;
  imageNumber?: number | null;
  code?: Text;
  itemAbstract?: Text;
  totalImageList?: Addresses;
}

export type ReceiptCostRemark = { id?: string; remarkName?: Text; remarkCost?: Figure };

/** Paid to another supplier for the delivery. Without `supplierId` it is no fee. */
export interface ThirdPartyFee {
  supplierId?: Text;
  supplierName?: Text;
  costName?: Text;
  count?: Figure;
  price?: Figure;
  totalPrice?: Figure;
}

export interface ReceiptRemark {
  remark?: Text;
  collaborativeReceiving?: Text;
  isHaveQuality?: unknown;
  qualityRemark?: Text;
  qualityImages?: Pictures;
  /**
   * Typed `unknown`, like `isHaveQuality`, so it can't be compared or used as text without a
   * check; `isYes` takes such a value as it is.
   */
  isHaveCost?: unknown;
  receiptCostRemarkList?: readonly ReceiptCostRemark[] | null;
}

/**
 * What a `ReceivingSheet` and a `MaterialReceiptRecord` have in common. Pictures here are
 * `UploadedFile` objects, whereas the sheet's own image lists are plain addresses, so the two
 * can't be swapped without converting.
 */
interface Delivery extends Receipt {
  calledOrderId?: Text;
  itemInfoList?: readonly MaterialRow[] | null;
  deliverOrderCode?: Text;
  deliverOrderAmount?: Figure;
  thirdAmount?: ThirdPartyFee | null;
  deliverWatermarkImages?: Pictures;
  /** The same pictures without their watermark. */
  deliverImages?: Pictures;
  approachImages?: Pictures;
  /** Of list rows. */
  typeSource?: Text;
  materialNameJoin?: Text;
  receiptRemark?: ReceiptRemark | null;
}

/**
 * Inherits `itemInfoList` and adds `receiptItemInfoList`, so a sheet can carry materials under
 * either name.
 */
export interface ReceivingSheet extends Delivery {
  id?: string;
  /** 1 saved, 2 confirmed. */
  status?: number | null;
  receiptType?: number | null;
  receiptItemInfoList?: readonly MaterialRow[] | null;
  /**
   * Wider than on a `ReceivingOrderItem`: it may be a boolean here, so comparing it with the
   * numbers of `ApprovalStatus` doesn't cover every case.
   */
  approvalStatus?: boolean | number | null;
  totalImageList?: Addresses;
  imageList?: Addresses;
  /** The delivery notes without their watermark. */
  approvalImageList?: Addresses;
  calledOrderSource?: number | Text;
}

export interface MaterialReceiptRecord extends Delivery {
  /**
   * The key of this shape, where a `ReceivingSheet` has `id`. The v5 detail and delete calls ask
   * for it under this name.
   */
  receiptOrderId?: string;
  name?: Text;
  canDelete?: boolean | null;
  canEdit?: boolean | null;
  shareUrl?: Text;
}

/** A call order or cash purchase whose goods have yet to come. */
export interface WaitingOrder {
  orderId: string;
  callOrderName?: Text;
  /** 1 a cash purchase, else a call order. */
  source?: number | null;
  supplierName?: Text;
  /** The day under which it is listed. */
  date?: Text;
  gmtCreate?: Text;
}

export interface DayCount {
  date?: Text;
  count?: number | null;
}

/** One audit of a received material. */
export interface MaterialAudit {
  id: string;
  approvalDate?: Text;
  approvalUserName?: Text;
  approvalCount?: Figure;
  remark?: Text;
}

/** What one receipt, known by `id`, holds of a material. */
export interface ReceiptLine extends Pick<MaterialRow, 'receiptCount' | 'unit' | 'unitName'> {
  id: string;
  supplierName?: Text;
  signTime?: Text;
}

/**
 * Every field is optional, so the type accepts an empty query; a caller has to see to it that the
 * material is named.
 */
export interface ReceiptLineQuery {
  id?: Text;
  projectId?: string;
  supplierName?: string;
  signerId?: string;
  signTimeStart?: string;
  signTimeEnd?: string;
}

export type Signer = Pick<Receipt, 'signerId' | 'signer'>;
export type ReceivedSupplier = Pick<Receipt, 'supplierId' | 'supplierName'>;
/**
 * Picked from `Delivery` so that the field types stay in step with it. The picks keep their
 * optional marks, so an empty object fits too.
 */
export type QuickReceipt = Pick<
  Delivery,
  'projectId' | 'projectName' | 'supplierId' | 'supplierName' | 'deliverImages' | 'deliverWatermarkImages'
>;

export interface MaterialCategoryNode {
  id: string;
  title?: Text;
  /**
   * The type refers to itself, so the tree may be of any depth. A leaf may have null, nothing or
   * an empty list here, and a walk through the tree has to accept all three.
   */
  child?: readonly MaterialCategoryNode[] | null;
}

export type ReceiptKey = { receiptOrderId: string };
export type AuditQuery = { id?: Text; materialCode?: unknown; receiptOrderId?: unknown };
export type ReceivedItem = { receiptId: string; materialId?: Text };

export const getReceivingOrderList = (query: PageQuery) =>
  post<PageResult<ReceivingOrderRecord> | null>('/category/procurement/receipt/list', query);
/**
 * Uses the same path as `getReceivingOrderList` but with GET, and gives its answer no type of its
 * own.
 */
export const getMaterialList = (query: object) => get('/category/procurement/receipt/list', query);
export const getReceivingOrderSetting = (params: { projectId?: string }) =>
  get<ReceivingSetting | null>('/category/procurement/setting/detail', params);
export const getReceivingOrderDetail = (params: { id: string }) =>
  get<ReceivingOrderRecord | null>('/category/procurement/receipt/detail', params);
export const saveReceivingOrder = (order: ReceivingOrderRecord) =>
  post<Text>('/category/procurement/receipt/save', order);
export const updateReceivingOrder = (order: ReceivingOrderRecord) =>
  post('/category/procurement/receipt/supplement/update', order);
/**
 * Accepts both the older record and the sheet, which is why `submitReceivingOrder` can be the very
 * same function.
 */
export const commitReceivingOrder = (order: ReceivingOrderRecord | ReceivingSheet) =>
  post('/category/procurement/receipt/commit', order);
export const invalidReceivingOrder = (params: { id: string }) =>
  post('/category/procurement/receipt/v4/invalid', params);
export const deleteMaterial = (item: ReceivedItem) => post('/category/procurement/receipt/delete/item', item);
export const submitMaterialToApproval = (item: ReceivedItem & Pick<MaterialRow, 'receiptCount'>) =>
  post('/category/procurement/receipt/approval/item', item);
export const auditReceivingOrder = (body: object) => post('/category/procurement/receipt/v2/approval/item', body);

export const createReceivingOrder = (sheet: ReceivingSheet) => post('/category/procurement/receipt/v2/create', sheet);
/**
 * Copies the function when the module loads, so it has to stand below `commitReceivingOrder`;
 * above it, reading the constant would throw and the module would fail to load.
 */
export const submitReceivingOrder = commitReceivingOrder;
export const registerReceipt = (receipt: object) => post('/category/procurement/receipt/v4/register', receipt);
export const confirmReceivingOrder = (sheet: ReceivingSheet) => post('/category/procurement/receipt/v4/confirm', sheet);
/**
 * The same function as `getReceivingOrderList`, so its rows are typed as `ReceivingOrderRecord`,
 * not as `MaterialReceiptRecord`. For those rows there is `receiptPageList`.
 */
export const getMaterialReceiptList = getReceivingOrderList;
export const receiptList = (query: PageQuery) => post('/category/procurement/receipt/v4/list', query);
export const getMaterialReceiptDetail = (params: { id: string }) =>
  get<ReceivingSheet | null>('/category/procurement/receipt/v4/detail', params);
/**
 * The answer may be a boolean, text or null, and the text "false" is truthy. Testing it directly
 * would take "false" for yes; `isYes` tells them apart.
 */
export const getMaterialIsSettlement = (params: ReceiptKey) =>
  get<Verdict>('/contract/reconciliation/isSettlement/v1', params);
export const getCanReAuditReceiveMaterialData = getMaterialIsSettlement;
/**
 * Reads the import while this module loads. If the piecemeal module came to import this one, the
 * function might not be ready yet at that moment.
 */
export const getCallMaterialReceiptDetail = getCalledDetail;
/**
 * Deletes by a GET that carries both the id and the status, so the caller has to know the draft's
 * status beforehand.
 */
export const deleteDraft = (id: string, status: number) =>
  get('/category/procurement/receipt/v2/delete/order', { id, status });
/**
 * Goes through the call order service and not through `invalidReceivingOrder`, so it needs the id
 * that `calledInvalid` expects. It reads the import when called, not at load.
 */
export const invalidDraft = (id: string) => calledInvalid({ id });
export const canDelete = (receiptId: string) =>
  get<Verdict>('/category/procurement/waiting/receipt/exist/receipt/relation', { receiptId });

export const getSignerList = (projectId: string | undefined) =>
  get<readonly Signer[] | null>('/category/procurement/receipt/v2/signer/list', {
    projectId,
  });
export const getMaterialSupplierList = (projectId: string | undefined) =>
  get<readonly ReceivedSupplier[] | null>('/category/procurement/receipt/received/supplier', { projectId });
export const getMaterialApprovalList = (params: AuditQuery) =>
  get<readonly MaterialAudit[] | null>('/category/procurement/receipt/v2/item/approval/list', params);
/**
 * Answers with a `Verdict`, so the result has to go through `isYes` before it decides anything.
 */
export const fetchMaterialApprovalIsExist = (projectId: string | undefined) =>
  get<Verdict>('/category/procurement/approval/setting/isExist', { projectId });
export const getAllMaterialList = (query: PageQuery) =>
  post('/category/procurement/receipt/v2/material/statistical', query);
/**
 * Answers with a plain list, not a page, so there is no further page to ask for.
 */
export const getMaterialDetail = (query: ReceiptLineQuery) =>
  post<readonly ReceiptLine[] | null>('/category/procurement/receipt/v2/material/statistical/detail', query);
export const getStatisticalBySupplier = (query: object) =>
  post('/category/procurement/receipt/v3/statistical/supplier', query);
export const getStatisticalByMaterial = (query: object) =>
  post('/category/procurement/receipt/v3/statistical/material', query);
/**
 * Another name for `getStatisticalByMaterial`; it doesn't share a path with `getAllMaterialList`,
 * which posts to v2.
 */
export const getAllMaterialListV3 = getStatisticalByMaterial;
export const getReceiveMaterialDetailList = (query: PageQuery) =>
  post('/category/procurement/receipt/v3/statistical/material/supplier', query);
export const getReceiveMaterialCalendarData = (query: object) =>
  post('/category/procurement/receipt/v3/calendar', query);

/**
 * Without an argument it asks for the children of parent 0.
 */
export const categoryTreeService = (parentId: number | string = 0) => getSelectCategorys({ parentId });
/**
 * The project comes first here, unlike in `categoryTreeService`, where the first argument is the
 * parent. Called with "p1" alone, it sends parent 0 and budget type 20. To change just the budget
 * type, pass undefined as the parent and its default still applies.
 */
export const materialCategoryTreeService = (
  projectId: string | undefined,
  parentId: number | string = 0,
  budgetType = 20,
) =>
  post<readonly MaterialCategoryNode[] | null>('/contract/material/summary/tree/v1', {
    parentId,
    projectId,
    budgetType,
  });

export const getReceiveCreate = (receipt: MaterialReceiptRecord) =>
  post<Text>('/category/procurement/receipt/v5/create', receipt);
/**
 * Takes the same record as `getReceiveCreate`. As `receiptOrderId` is optional in it, the compiler
 * doesn't notice an update that lacks its key.
 */
export const getReceiveUpdate = (receipt: MaterialReceiptRecord) =>
  post<Text>('/category/procurement/receipt/v5/update', receipt);
export const getReceiveDetail = (params: ReceiptKey) =>
  get<MaterialReceiptRecord | null>('/category/procurement/receipt/v5/detail', params);
export const getReceiveDelete = (params: ReceiptKey) => get('/category/procurement/receipt/v5/delete', params);
export const receiptPageList = (query: PageQuery) =>
  post<PageResult<MaterialReceiptRecord> | null>('/category/procurement/receipt/v5/page', query);
export const receiveOrderList = (query: PageQuery) =>
  post<PageResult<WaitingOrder> | null>('/category/procurement/calledV2/waitReceiptPage', query);

/**
 * The project may be left out but the supplier may not, as both lists below are about one
 * supplier.
 */
type SupplierOfProject = { projectId?: string; supplierId: string };

/** What a supplier still owes by its contracts and orders. */
export const getSupplierMaterialList = (params: SupplierOfProject) =>
  post<readonly MaterialRow[] | null>('/category/procurement/waiting/receipt/items', params);
/** What it has brought before. */
export const getSupplierOftenMaterialList = (params: SupplierOfProject) =>
  post<readonly MaterialRow[] | null>('/category/procurement/receipt/history/supplier/item/list', params);
