import type { FormProject } from '~/components/hooks/useFormProject';
import { NO_CONTRACT, type PayChoice, type PayRequest } from '~/services/Payment/payRequest';
import type { PurchaseOrder } from '~/services/Procurement/purchaseOrder';
import { decimal, sumOf } from '~/utils/amounts';
import { formatDate, getToday } from '~/utils/date';
import { overlaid } from '~/utils/objects';
import { PayType, TypeConfig } from '../vocabulary';

type Text = string | null;

/** What the rows hold: the request's own fields, but whole records for who is chosen. */
export interface RequestValues extends PayRequest {
  applyUserInfo?: readonly { orgName?: Text; userName?: Text; userId?: Text }[] | null;
  supplierInfo?: { supplierId?: Text; supplierName?: Text } | null;
  teamInfo?: PayChoice | null;
  subpackageInfo?: PayChoice | null;
}

/** What a form was opened with. */
export interface RequestStart {
  type: number;
  /** Of the request that is changed. */
  id?: string;
  defaults?: PayRequest | null;
  /** The saved request, or the purchase order as one. */
  loaded?: PayRequest | null;
}

/** The order's approval, state, author and time are its own. */
export const requestFromOrder = ({
  processId: _process,
  status: _status,
  creatorName: _creator,
  gmtCreate: _created,
  ...order
}: PurchaseOrder): PayRequest => ({
  ...order,
  type: PayType.PURCHASE,
  applyAmount: order.totalPrice,
  relatePurchase: [{ ...order, id: order.id as string }],
});

export function initialValues(
  { type, id, defaults, loaded }: RequestStart,
  user: { orgName?: string; userId?: string },
): RequestValues {
  const { applyDate, contractId, applyUser, applyUserName, supplierId, supplierName, ...record } = loaded ?? {};
  const given = overlaid(defaults ?? {}, record);
  return {
    ...given,
    // An input shows the number 0 as empty.
    applyAmount: given.applyAmount || undefined,
    advanceDeductionAmount: given.advanceDeductionAmount || undefined,
    applyDate: String(formatDate(applyDate) || getToday()),
    typeText: TypeConfig[type]?.typeText,
    contractId: contractId || (id ? NO_CONTRACT : undefined),
    applyUserInfo: [{ orgName: applyUserName || user.orgName, userId: applyUser || user.userId }],
    supplierInfo: supplierId && type !== PayType.LABOR ? { supplierId, supplierName } : undefined,
    teamInfo: record.teamId ? { id: record.teamId, name: record.teamName } : undefined,
    subpackageInfo: record.subpackageId ? { id: record.subpackageId, name: record.subpackageName } : undefined,
  };
}

/** The most that each kind of linked documents allows; 0 is no limit. A document without an amount adds nothing. */
export const linkedTotals = (values: PayRequest) => ({
  relateSettlementTotal: sumOf(values.relateSettlement, 'applicableAmount'),
  invoiceTotal: sumOf(values.relateInvoice, 'taxAmount'),
  procTotal: sumOf(values.relatePurchase, 'totalPrice'),
});

export const deductionOf = (values: PayRequest) =>
  values.isAdvanceDeduction === 1 ? values.advanceDeductionAmount : undefined;

export const actualAmountOf = (values: PayRequest) =>
  decimal(values.applyAmount)
    .minus(decimal(deductionOf(values)))
    .toNumber();

/** The defaults, under what was loaded, under the rows that are shown. */
export function buildRequest(
  { type, id, defaults, loaded }: RequestStart,
  project: FormProject,
  values: RequestValues,
): PayRequest {
  const { supplierInfo, applyUserInfo, teamInfo, subpackageInfo, ...rows } = values;
  const applicant = applyUserInfo?.[0];
  const isAsSaved =
    supplierInfo?.supplierId === loaded?.supplierId && rows.contractId === (loaded?.contractId || NO_CONTRACT);
  const request: PayRequest = {
    ...defaults,
    ...loaded,
    ...rows,
    ...project,
    // A purchase order has an id and a type too.
    id,
    type,
    applyUser: applicant?.userId,
    applyUserName: applicant?.orgName || applicant?.userName,
    supplierId: supplierInfo?.supplierId,
    supplierName: supplierInfo?.supplierName,
    teamId: teamInfo?.id,
    teamName: teamInfo?.name,
    subpackageId: subpackageInfo?.id,
    subpackageName: subpackageInfo?.name,
    contractName: rows.contractId === loaded?.contractId ? loaded?.contractName : undefined,
    advanceAmount: isAsSaved ? loaded?.advanceAmount : undefined,
    relateSettlement: rows.relateSettlement,
    relateInvoice: rows.relateInvoice,
    relatePurchase: rows.relatePurchase,
    costCategoryInfo: rows.costCategoryInfo,
    accessories: rows.accessories,
    advanceDeductionAmount: deductionOf(rows),
    actualAmount: type === PayType.SUPPLIER ? actualAmountOf(rows) : undefined,
  };
  return Object.fromEntries(Object.entries(request).filter(([, value]) => value != null));
}
