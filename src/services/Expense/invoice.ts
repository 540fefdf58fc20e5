import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import type { ApprovalFlowNode } from '~/services/Approval/approval';
import { getPatContractList } from '~/services/Payment/payRequest';
import { get, post } from '~/utils/ApiClient';
import type { UploadedFile } from '~/utils/files';

/** A cost category; only one without `children` can be booked to. */
export interface CostSubject {
  id: string;
  name: string;
  children?: readonly CostSubject[] | null;
}

/** A part of an amount with the category that it is booked to. */
export interface CostCategoryLine {
  subjectId?: string | null;
  subjectName?: string | null;
  amount?: number | string | null;
  /** The category's path, as it was when it was chosen. */
  showName?: string | null;
}

/** A line printed on an invoice. What was typed is a text. */
export type InvoiceItem = {
  name?: string | null;
  specification?: string | null;
  unitName?: string | null;
  quantity?: string | number | null;
  unitPrice?: string | number | null;
  /** Without tax. */
  billingAmount?: string | number | null;
  /** In percent. */
  taxRate?: string | number | null;
  taxAmount?: string | number | null;
  /** With tax. */
  totalAmount?: string | number | null;
};

type Figure = string | number | null;

/** The other side of an invoice: the seller of one received, the purchaser of one issued. */
export interface InvoiceParty {
  counterPartyName?: string | null;
  /** The taxpayer's number. */
  counterRegisterNum?: string | null;
  counterPartyBank?: string | null;
  counterPartyBankAccount?: string | null;
}

/** A picture or file of a first-generation invoice. */
export interface InvoiceAccessory {
  contractAccessoryName?: string | null;
  contractAccessoryUrl?: string | null;
  /** The address to show. */
  contractAccessoryRealUrl?: string | null;
}

export interface InvoiceRecord extends InvoiceParty {
  id?: string;
  /** "V1" for those that were confirmed photo by photo. */
  version?: string | null;
  /** None for an invoice of the company itself. */
  projectId?: string | null;
  projectName?: string | null;
  /** 1 received (进项), 2 issued (销项). */
  nature?: number | null;
  /** 1 special (专票), 2 ordinary (普票). */
  type?: number | null;
  isElectronic?: number | null;
  /** 1 when its tax is deductible. */
  isDebits?: number | null;
  isPayment?: number | null;
  /** The id of the supplier or client, which the service finds by the name. */
  counterParty?: string | null;
  sellerName?: string | null;
  sellerInfo?: InvoiceParty | null;
  purchaserInfo?: InvoiceParty | null;
  contractId?: string | null;
  contractName?: string | null;
  contractNumber?: string | null;
  /** 1 once it is linked to a contract or said to need none. */
  bindContract?: number | null;
  invoiceDate?: string | null;
  /** When it went into the books. */
  enterDate?: string | null;
  number?: string | null;
  code?: string | null;
  /** Without tax. */
  billingAmount?: Figure;
  taxAmount?: Figure;
  billingAmountTax?: Figure;
  invoiceDetailsList?: readonly InvoiceItem[] | null;
  /** 1 one cost category, 2 several. */
  costCategory?: number | null;
  costCategoryInfo?: readonly CostCategoryLine[] | null;
  /** The photo and the further attachments of the first generation. */
  accessoryList?: readonly InvoiceAccessory[] | null;
  salesList?: readonly InvoiceAccessory[] | null;
  /** Those of the second. */
  invoiceFile?: UploadedFile | UploadedFile[] | null;
  files?: readonly UploadedFile[] | null;
  remarks?: string | null;
  /** See `InvoiceStatus`. */
  status?: number | null;
  /** See `auditStatuses`. */
  auditStatus?: number | null;
  processId?: string | null;
  isOwner?: boolean | null;
  creatorName?: string | null;
  avatar?: string | null;
  invalidReason?: string | null;
  gmtCreate?: string | null;
  approver?: readonly ApprovalFlowNode[];
  /** Saving starts its approval again. */
  reset?: boolean;
  addType?: number;
}

export type SavedInvoice = InvoiceRecord & { id: string };

/** What was read off a photo. Its kind and date are as printed, and `counterPartyName` is the purchaser. */
export interface RecognisedInvoice extends Omit<InvoiceRecord, 'type'> {
  type?: string | null;
}

export const InvoiceStatus = { DRAFT: 1, VOIDED: 2, RUNNING: 3, REJECTED: 4, APPROVED: 5, REFUNDED: 6 } as const;

/** The code of the refusal to add an invoice a second time. */
export const INVOICE_EXISTS = 26036;

/** A contract that invoices can be linked to. */
export interface InvoiceContract {
  id: string;
  contractName?: string | null;
  contractNumber?: string | null;
  signDate?: string | null;
  category?: number | null;
  /** 5 when it was ended early. */
  status?: number | null;
}

/** What a page of invoices tells beside its rows: how many were registered on each day. */
export interface InvoiceDays {
  groupDate?: readonly { date?: string | null; count?: number | null }[] | null;
}

export interface CostSubjectQuery {
  projectId?: string;
  /** 1 what is spent, 2 what is earned. */
  type?: number;
}

/** Answers with the root, whose `children` are the top categories. */
export const invoiceCatagerySubject = (params: CostSubjectQuery) =>
  post<CostSubject | null>('/contract/app/cost/subject/getByProjectId/v1', params);
export const invoiceNewCatagerySubject = (params: CostSubjectQuery) =>
  post<CostSubject | null>('/contract/app/cost/subject/new/getByProjectId/v1', params);

export const uploadInvoice = (params: { imgUrl: string }) =>
  get<RecognisedInvoice | null>('third/baidu/invoice/upload', params);
/** Finds a registered supplier (`type` 2) or client (1) by its name. */
export const checkSupplier = (params: { name: string; type: 1 | 2 }) =>
  post<{ id?: string | null } | null>('organization/app/supplier/client/listByName/v1', params);
/** True when another invoice than that of `id` has this number. Only a hint, so it fails without a word. */
export const checkInvoiceNumber = (params: { number: string; id?: string }) =>
  get<boolean | null>('contract/budget/invoice/checkNumber/v1', params, { isSilent: true });
export const getInvoiceSetting = () =>
  get<{ isApproval?: boolean | null } | null>('/contract/budget/invoice/audit/get/v1');

export const addInvoice = (record: InvoiceRecord) => post<string | null>('contract/budget/invoice/add/v2', record);
export const getInvoiceDetail = (params: { id: string }) =>
  get<InvoiceRecord | null>('/contract/budget/invoice/get/v1', params);
export const updateInvoice = (record: InvoiceRecord) => post('/contract/budget/invoice/update/v2', record);
export const approvalResetInvoice = (record: InvoiceRecord) => post('/contract/budget/invoice/anew/approval', record);
export const deleteInvoice = (params: { id: string }) => get('/contract/budget/invoice/obsolete/v2', params);

export interface InvoiceApprovalRequest {
  id: string;
  projectId?: string;
  projectName?: string;
  approver: readonly ApprovalFlowNode[];
}

/** Adds the invoice, or changes that of its `id`; answers with the id. */
export const getInvoiceCreate = (record: InvoiceRecord) =>
  post<string | null>('/contract/budget/invoice/v2/commit', record);
export const getInvoiceList = (query: PageQuery) =>
  post<(PageResult<SavedInvoice> & InvoiceDays) | null>('/contract/budget/invoice/v2/page', query);
export const getInvoiceDetailV2 = (params: { id: string }) =>
  get<InvoiceRecord | null>('/contract/budget/invoice/v2/detail', params);
export const getInvoiceRequestApproval = (request: InvoiceApprovalRequest) =>
  post('/contract/budget/invoice/v2/approval/commit', request);
export const getInvoiceInvalid = (params: { id: string; invalidReason?: string }) =>
  post('/contract/budget/invoice/v2/invalid', params);
export const getContractList = (params: { projectId?: string }) => getPatContractList<InvoiceContract>(params);
