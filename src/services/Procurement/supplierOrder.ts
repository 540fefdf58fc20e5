/*
 * Fetches supplier orders, a page at a time or one in full, and posts what has been received
 * against an order. A list row is flat, while the detail groups its fields under base, receiving
 * and despatch blocks. Any of these blocks may be null, so a reader has to allow for that before
 * going deeper.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';
import type { SupplierContact } from './supplier';

type Text = string | null;
type Category = { categoryName?: Text };

export interface SupplierOrderRow {
  id: string;
  orderCode?: Text;
  supplierName?: Text;
  projectName?: Text;
  orderStatus?: number | null;
  /**
   * A short form of the lines for list rows, without price, despatched or received quantities.
   * Here `category` is a list, whereas `OrderMaterialLine` has a single object, so code for one
   * shape doesn't fit the other.
   */
  orderMaterialList?:
    | readonly {
        id: string;
        materialName?: Text;
        orderQuantity?: number | null;
        unit?: Text;
        category?: readonly Category[] | null;
      }[]
    | null;
}

export interface OrderMaterialLine {
  id: string;
  materialName?: Text;
  materialCode?: Text;
  category?: Category | null;
  brand?: Text;
  specification?: Text;
  unit?: Text;
  price?: number | null;
  /** 0 a fixed price, 1 a floating one. */
  type?: number | null;
  orderQuantity?: number | null;
  despatchQuantity?: number | null;
  receivedQuantity?: number | null;
  remark?: Text;
}

/** What a company has ordered from a supplier for one project, with its shipment and its receipt. */
export interface SupplierOrder {
  orderBaseInfo?: {
    orderCode?: Text;
    orderStatus?: number | null;
    supplierId?: Text;
    supplierName?: Text;
    projectName?: Text;
    companyName?: Text;
    createDate?: Text;
    closeDate?: Text;
    closeReason?: Text;
    /** 0 when all prices are fixed. */
    priceType?: number | null;
  } | null;
  orderReceivingInfo?: {
    provisionsArrivalDate?: Text;
    address?: { allAddress?: Text } | null;
    contactInfo?: SupplierContact | null;
    code?: Text;
    receivingDate?: Text;
    operator?: { userName?: Text } | null;
    receivingEvidenceBuildUrl?: readonly string[] | null;
    remark?: Text;
  } | null;
  orderDespatchInfo?: {
    despatchDate?: Text;
    /** "1" by a carrier, anything else by express. */
    despatchWay?: Text;
    consignor?: SupplierContact | null;
    carrier?: SupplierContact | null;
    courierNumber?: Text;
    carNumber?: Text;
    remark?: Text;
  } | null;
  orderMaterialList?: readonly OrderMaterialLine[] | null;
}

export interface ReceiptSubmission {
  orderId: string;
  /**
   * The `count` goes out as text, although the quantities of an order are numbers; a caller has to
   * convert, for example 12 to "12".
   */
  orderMaterialCountList: readonly { id: string; count: string }[];
  receivingEvidenceUrl: readonly string[];
  remark?: string;
}

export const getProcurementOrderList = (query: PageQuery) =>
  post<PageResult<SupplierOrderRow> | null>('/procurement/order/company/page/v1', query);
/**
 * Takes the bare id and wraps it itself, so callers pass a string, not an object. The answer may
 * be null.
 */
export const getOrderDetail = (id: string) => get<SupplierOrder | null>('/procurement/order/detail/v1', { id });
export const submitReceipt = (receipt: ReceiptSubmission) => post('/procurement/order/receive/v1', receipt);
