/*
 * Types and calls for what is late, exceeded or lacking in a company and its projects. The
 * counting calls say how many exceptions of a kind there are, the list calls fetch the rows behind
 * a kind, and an `ExceptionUrge` then reports that somebody was called or urged about one.
 * `getUrgeDetail` finds an earlier urge by record and kind, and `getMyUrgeList` follows up one's
 * own. Nothing is stored or reshaped here, so null answers and differing list shapes are left to
 * the caller. Several names that begin with `get` send an urge, so go by the path and the
 * parameter type before calling one.
 */
import type { PageQuery, PageResult } from '~/framework/PagedListStore';
import { get, post } from '~/utils/ApiClient';

/** When something late has been urged before; without `gmtCreated` it hasn't. */
export interface UrgeRecord {
  outId?: string | null;
  userId?: string | null;
  userName?: string | null;
  userMobile?: string | null;
  phone?: string | null;
  /**
   * Either a text or a number, so bring two of them into one form before comparing.
   */
  gmtCreated?: string | number | null;
  /** 1 once the person was called, or urged in the app. */
  whetherCall?: number | null;
  /**
   * Kept apart from `whetherCall`, so both can be 1 on the same record. As a plain number it
   * doesn't fit the literal 1 of an `ExceptionUrge` without a check.
   */
  whetherUrge?: number | null;
  detailName?: string | null;
  affiliatedInfo?: string | null;
}

/**
 * The type insists on the kind alone. A null `outId` compiles, so a caller that means one record
 * has to see that it is there.
 */
export interface UrgeLookup {
  /** The late record. */
  outId?: string | null;
  projectId?: string | null;
  /** A code of the exception kinds. */
  exceptionType: string;
}

/** An urge of my own, as I follow it up. */
export interface MyUrge extends UrgeRecord {
  id?: string | null;
  exceptionName?: string | null;
  projectName?: string | null;
  /** 1 open, 2 finished. */
  status?: number | null;
  /** How long it has waited; the sign says nothing. */
  waitingDay?: number | null;
  /** When it was finished. */
  gmtModified?: string | number | null;
  reply?: string | null;
  /** Pictures of the reply. */
  url?: readonly string[] | null;
}

/** Tells of one call or one urge: the person, what it's about, and whatever else its kind wants to know. */
export interface ExceptionUrge {
  /**
   * Leave a flag out when it doesn't apply: its type is the literal 1, so 0, false and null don't
   * compile.
   */
  whetherCall?: 1;
  whetherUrge?: 1;
  /**
   * Lets each kind add its own fields, at the price that a misspelt name compiles too: `{
   * whetherCal: 1 }` is accepted but sets no `whetherCall`.
   */
  [field: string]: unknown;
}

export interface ProjectExceptionCount {
  /** Of the reminders' rows only. */
  id?: string | null;
  /**
   * The key to rely on, since `id` is there for some rows only.
   */
  projectId: string;
  projectName?: string | null;
  /** "正常" among the reminders for a project without any. */
  count?: number | string | null;
}

export interface ExceptionKindCount {
  /** A code of the company's or of the project's kinds. */
  type?: string | null;
  name?: string | null;
  /**
   * Can arrive as text, so convert before adding: "3" + 2 gives "32", while Number("3") + 2 gives
   * 5.
   */
  count?: number | string | null;
  projectId?: string | null;
}

type Counts = readonly ExceptionKindCount[] | null;

/**
 * Counts by project and counts by kind, side by side. Either list can be null while the other is
 * filled, so test each by itself.
 */
export interface CompanyExceptions {
  projectExceptionCountVOList?: readonly ProjectExceptionCount[] | null;
  companyExceptionCountVOList?: Counts;
}

/**
 * The kinds of one project, split by subject. A total has to go through all five lists and take a
 * null one as empty: purchase kinds with 3 and 1, and null elsewhere, make 4.
 */
export interface ProjectExceptions {
  purchaseListVO?: Counts;
  contractListVO?: Counts;
  inOutListVO?: Counts;
  qualityListVO?: Counts;
  otherListVO?: Counts;
}

/**
 * One row type for three lists: unapproved, late and overpaid contracts. Only `id` is certain, so
 * a screen must cope with any of the amounts being absent.
 */
export interface ContractException {
  id: string;
  contractName?: string | null;
  partyBUnit?: string | null;
  modifierName?: string | null;
  modifierPhone?: string | null;
  gmtModified?: string | null;
  contractPaidAmount?: number | null;
  amountTaxTotal?: number | null;
  reconciliationSettlementAmount?: number | null;
  contractInvoiceAmount?: number | null;
}

/** Several payments can share their request's `applyOrderNo`. */
export interface PaymentException {
  /**
   * The key of a row. `applyOrderNo` would clash as soon as two payments belong to one request.
   */
  id: string;
  applyOrderNo?: string | null;
  source?: number | null;
  supplierName?: string | null;
  contractName?: string | null;
  operator?: string | null;
  operatorId?: string | null;
  phone?: string | null;
  payDate?: string | null;
  amount?: number | null;
  exceedAmount?: number | null;
  paymentAmount?: number | null;
}

/** A request that should have been paid by now. */
export interface OverduePayment {
  id: string;
  supplierName?: string | null;
  planPaymentDate?: string | null;
  specification?: string | null;
  materialName?: string | null;
  unitName?: string | null;
}

/**
 * Doesn't extend `MaterialException`: its fields are `name`, `specificationType` and `unit`,
 * against `materialName`, `specification` and `unitName` there, so code that shows one can't read
 * the other unchanged.
 */
export interface UnplannedMaterial {
  id: string;
  supplierMaterial?: string | null;
  name?: string | null;
  specificationType?: string | null;
  unit?: string | null;
}

export interface LateRectification {
  id: string;
  /** The rectification order; without it the host shows the inspection. */
  sourceId?: string | null;
  reason?: string | null;
  requiredProcessorName?: string | null;
  phone?: string | null;
  requiredTime?: string | null;
  exceedDays?: number | null;
}

export interface LateDiarist {
  id: string;
  userName?: string | null;
  phone?: string | null;
}

/**
 * A row stands for a day, not for a person. Two days with three names each are 2 rows but 6
 * entries, so count days and entries apart.
 */
export interface DayWithoutDiary {
  date?: string | null;
  unsubmitUserList?: readonly LateDiarist[] | null;
}

export interface LateApproval {
  id?: string | null;
  /**
   * Required where `id` isn't, so identify the approval by this field.
   */
  processId: string;
  title?: string | null;
  nextApprover?: string | null;
  nextApproverId?: string | null;
  nextApproverName?: string | null;
  nextApproverMobile?: string | null;
  waitTime?: string | null;
}

export interface LateTender {
  id?: string | null;
  taskId: string;
  taskName?: string | null;
  assigneeName?: string | null;
  assigneeMobile?: string | null;
  deadline?: string | null;
  /**
   * The process and its name can each be missing, so both steps need a null check, as in
   * `commonProcess?.name`.
   */
  commonProcess?: { name?: string | null } | null;
}

export interface ExpiringWarranty {
  id: string;
  warrantyName?: string | null;
  projectName?: string | null;
  warrantyExpireDate?: string | null;
  /** A warranty needn't be about a material. */
  supplierMaterial?: string | null;
  specification?: string | null;
  materialName?: string | null;
  unitName?: string | null;
}

/**
 * Carries no mark of the list it came in. `getCertificateTimeOut` answers with two lists, and
 * joining them loses the difference unless the caller adds a mark first.
 */
export interface ExpiringCertificate {
  id: string;
  /** Whose it is. */
  name?: string | null;
  nameText?: string | null;
  effectiveEndDate?: string | null;
}

export interface ExpiringInsurance {
  id: string;
  name?: string | null;
  endTime?: string | null;
}

/**
 * The columns that overdue purchases and undocumented receipts share. What `id` stands for isn't
 * shared: a receipt's is that of its receiving order, so don't hand one type's id to code for the
 * other.
 */
interface MaterialException {
  id: string;
  supplierMaterial?: string | null;
  materialName?: string | null;
  specification?: string | null;
  unitName?: string | null;
}

export interface OverduePurchase extends MaterialException {
  arrivalStartDate?: string | null;
  /** How many days it is late. */
  intervalDate?: number | null;
}

/** `id` is that of the receiving order. */
export interface UndocumentedReceipt extends MaterialException {
  signer?: string | null;
  signerMobile?: string | null;
  signTime?: string | null;
}

/**
 * A group has no id and its supplier's name can be null, so two nameless groups would collide if
 * the name were used as a key.
 */
export interface UndocumentedGroup {
  supplierName?: string | null;
  exceptionNoWaitingOrderItemVOList?: readonly UndocumentedReceipt[] | null;
}

export interface ExcessMaterial {
  id?: string | null;
  materialName?: string | null;
  specification?: string | null;
  unit?: string | null;
  excessCount?: number | null;
  contractCount?: number | null;
  receivedCount?: number | null;
  /**
   * Together with `supplierId` and `materialCode` this is what `getExcessDetail` asks for, so keep
   * the three on the row even where a screen doesn't show them.
   */
  projectId?: string | null;
  supplierId?: string | null;
  materialCode?: string | null;
}

export interface ExcessGroup {
  supplierName?: string | null;
  exceptionExcessItemVOList?: readonly ExcessMaterial[] | null;
}

export interface ExcessReceipt {
  id: string;
  signTime?: string | null;
  signer?: string | null;
  receiptCount?: number | null;
  unit?: string | null;
}

/** Which of these a kind of exception answers with is the service's choice. */
export type Rows<Row> = readonly Row[] | { list?: readonly Row[] | null; records?: readonly Row[] | null } | null;

/**
 * The project is optional to the compiler, so leaving it out by mistake isn't reported at the
 * call.
 */
interface OfProject {
  projectId?: string;
}

// How many there are.
export const getListCompany = (params: OfProject & { excType?: string }) =>
  get<CompanyExceptions | null>('/organization/app/exception/count/listCompany/v1', params);
/**
 * Takes no arguments, so unlike `getListCompany` it can't be narrowed to a project or an
 * `excType`. The answer has the same shape, and one reader can serve both.
 */
export const getListCompanyNsEliminate = () =>
  post<CompanyExceptions | null>('/organization/app/exception/count/listCompanyNoEliminate/v1');
export const getListProject = (query: OfProject) =>
  get<ProjectExceptions | null>('/organization/app/exception/count/listProject/v1', query);
/** `isEliminate` is 2 for the reminders. */
export const getNewListProject = (body: OfProject & { isEliminate: number }) =>
  post<ProjectExceptions | null>('/organization/app/exception/count/listProjectPost/v1', body);

// The company's.
export const getCertificateTimeOut = (body: OfProject) =>
  post<{
    abnormalList?: readonly ExpiringCertificate[] | null;
    soonAbnormalList?: readonly ExpiringCertificate[] | null;
  } | null>('/workflow/certificate/abnormal/abnormalList/v1', body);
export const submitCertificateUrge = (urge: ExceptionUrge) => post('/workflow/certificate/abnormal/urge/v1', urge);
export const getInsuranceTimeOut = (body: OfProject) =>
  post<{
    /**
     * Two lists as with the certificates, but under other names, and each can be null by itself.
     */
    hasExpiredVOs?: readonly ExpiringInsurance[] | null;
    duesoonVOs?: readonly ExpiringInsurance[] | null;
  } | null>('/organization/app/insure/listDue/v1', body);
export const getInsuranceTimeOutUrge = (urge: ExceptionUrge) => post('/organization/app/insure/addUrge/v1', urge);
export const getWarrantyTimeOut = (params: OfProject) =>
  get<{ minus?: readonly ExpiringWarranty[] | null } | null>('/office/warranty/exception/list', params);
export const getWarrantyTimeOutUrge = (urge: ExceptionUrge) => post('/office/warranty/exception/urge', urge);
/**
 * Takes the same argument as `getWarrantyTimeOutUrge`, so the compiler won't notice if the two are
 * swapped; only the path differs.
 */
export const getWarrantyUrge = (urge: ExceptionUrge) => post('/office/warranty/urge/v1', urge);
export const getTenderTimeOut = (params: OfProject) =>
  get<readonly LateTender[] | null>('/office/task/timeout', params);
/**
 * Sent with `get`, like the urge for approvals, where the other urges use `post`. The verb belongs
 * to the agreement with the service and can't be changed on this side alone.
 */
export const submitTenderTimeOutUrge = (urge: ExceptionUrge) => get('/office/task/urge', urge);
/** Of the whole company without a project. */
export const getCompanyApprovalTimeOut = (params: OfProject) =>
  get<readonly LateApproval[] | null>('/workflow/back/process/timeout', params);
export const submitApprovalTimeOutUrge = (urge: ExceptionUrge) => get('/workflow/mobile/instance/urge', urge);

// A project's contracts.
export const getContractNoApproval = (body: OfProject) =>
  post<Rows<ContractException>>('/contract/budget/unapproved/list/v1', body);
export const getContractTimeOut = (body: OfProject) =>
  post<Rows<ContractException>>('/contract/budget/timeOut/list/v1', body);
export const getContractTimeOutUrge = (urge: ExceptionUrge) => post('/contract/budget/urge/v1', urge);
export const getContractOverpay = (body: OfProject) =>
  post<Rows<ContractException>>('/contract/budget/overpay/list/v1', body);

// Its payments.
export const getPaymentApply = (body: OfProject) =>
  post<Rows<PaymentException>>('/contract/app/cost/payment/exception/apply/v1', body);
export const getPaymentNoInvoice = (body: OfProject) =>
  post<Rows<PaymentException>>('/contract/app/cost/payment/exception/noInvoice/v1', body);
export const getPaymentNoContract = (body: OfProject) =>
  post<Rows<PaymentException>>('/contract/app/cost/payment/exception/noContract/v1', body);
export const getPaymentNoApply = (body: OfProject) =>
  post<Rows<PaymentException>>('/contract/app/cost/payment/exception/noApply/v1', body);
/**
 * The name doesn't say so, but by its path this urge is about payments. Overdue requests have
 * their own, `getPaymentUrge`.
 */
export const getAddUrge = (urge: ExceptionUrge) => post('/contract/app/cost/payment/urge/v1', urge);
/**
 * Answers in pages, so the rows at hand may be only part of the whole and their number isn't the
 * total.
 */
export const getPaymentOvertime = (query: PageQuery) =>
  post<PageResult<OverduePayment> | null>('/contract/apply/payment/abnormal/abnormalPage/v1', query);
export const getPaymentUrge = (urge: ExceptionUrge) => post('/contract/apply/payment/abnormal/urge/v1', urge);

// Its materials.
export const getAbnormalList = (body: OfProject) =>
  post<{ abnormalList?: readonly OverduePurchase[] | null } | null>(
    '/contract/apply/material/abnormal/abnormalList/v1',
    body,
  );
export const getAbnormalUrge = (urge: ExceptionUrge) => post('/contract/apply/material/abnormal/urge/v1', urge);
export const getExcessList = (params: OfProject) =>
  get<readonly ExcessGroup[] | null>('/category/procurement/waiting/receipt/excess/item/list', params);
/**
 * Opens up one row of `getExcessList` into its receipts. The three fields can be null on that row,
 * so check them before asking.
 */
export const getExcessDetail = (params: Pick<ExcessMaterial, 'projectId' | 'supplierId' | 'materialCode'>) =>
  get<readonly ExcessReceipt[] | null>('/category/procurement/waiting/receipt/excess/item/detail', params);
export const getMaterialNoDocument = (params: OfProject) =>
  get<readonly UndocumentedGroup[] | null>('/category/procurement/receipt/v2/no/waiting/list', params);
export const getMaterialsOutOfPlan = (body: OfProject) =>
  post<Rows<UnplannedMaterial>>('/contract/material/machine/abnormal/list/v1', body);
export const getMaterialsOutOfPlanUrge = (urge: ExceptionUrge) => post('/contract/material/machine/urge/v1', urge);

// What is late on its site. Safety checks are in `safety.ts`.
export const getAbarbeitungANoReady = (body: OfProject) =>
  post<Rows<LateRectification>>('/workflow/app/inspection/exception/v1', body);
export const getAbarbeitungANoReadyUrge = (urge: ExceptionUrge) =>
  post('/workflow/app/inspection/exception/urge/v1', urge);
export const getConLogNoWrite = (body: OfProject) =>
  post<Rows<DayWithoutDiary>>('/workflow/constructionDiary/exception/v1', body);
export const submitConLogNoWriteUrge = (urge: ExceptionUrge) =>
  post('/workflow/constructionDiary/exception/urge/v1', urge);

// Urges.
export const getUrgeDetail = (lookup: UrgeLookup) => post<UrgeRecord | null>('/office/urge/detail', lookup);
/**
 * `status` is required, so open and finished urges are asked for separately: 1 for the open ones,
 * 2 for the finished.
 */
export const getMyUrgeList = (body: { status: number; exceptionName?: string }) =>
  post<readonly MyUrge[] | null>('/office/urge/list', body);
