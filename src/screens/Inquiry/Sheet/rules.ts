import { faultOf } from '~/components/form/faults';
import type { FormValues } from '~/components/form/types';
import type { FromPlanParams } from '~/screens/Procurement/Order/routes';
import { firstMaterialName, namedLines, placeless } from '~/screens/Procurement/Order/shared/documentRules';
import { hasTaxRate } from '~/screens/Procurement/Order/shared/vocabulary';
import type { EnquirySheet, SupplierQuote } from '~/services/Inquiry/enquirySheet';
import type { MaterialRow } from '~/services/Material/material';
import { formatDate } from '~/utils/date';
import { isEmpty } from '~/utils/objects';
import { plainCopy } from '~/utils/plainCopy';

/** What a new sheet takes from its opener. A plan's remarks are the buyer's; on a quote `remarks` are the supplier's. */
export const fromPlan = ({
  planId,
  planName,
  arrivalDate,
  list,
  projectId,
  projectName,
}: FromPlanParams): EnquirySheet => ({
  ...(projectId && { projectId, projectName }),
  ...(arrivalDate && { arrivalDate }),
  ...(list && {
    name: firstMaterialName(placeless(list)),
    purchasePlanId: planId,
    purchasePlanName: planName,
    infoList: placeless(list).map(({ remarks, status: _, ...row }) => ({
      ...row,
      needRemarks: row.needRemarks ?? remarks,
      purchasePlanId: row.purchasePlanId ?? planId,
    })),
  }),
});

/** A sheet or quote as its form begins. */
export const forForm = <Loaded extends Pick<EnquirySheet, 'arrivalDate' | 'infoList'>>(record: Loaded) => ({
  ...record,
  arrivalDate: formatDate(record.arrivalDate),
  infoList: record.infoList && placeless(record.infoList),
});

/** What keeps an enquiry sheet from being saved, if anything. */
export function faultOfSheet(values: FormValues) {
  const lines = namedLines(values.infoList);
  return faultOf([
    [!values.name, 'name', '请先完善单据名称'],
    [!values.arrivalDate, 'arrivalDate', '请先选择到场日期'],
    [!lines.length, 'infoList', '请选择材料'],
    [lines.some(({ consumption }) => !Number(consumption)), 'infoList', '请填写完整数量'],
  ]);
}

/** What keeps a quote from being sent, if anything. */
export const faultOfQuote = (values: FormValues) =>
  faultOf([
    [!values.supplierName, 'supplierName', '请先完善供应商名称'],
    [!values.infoList, 'infoList', '请选择材料'],
    [!values.contactInfo?.contactName, 'contactInfo', '请输入联系人'],
    [!values.contactInfo?.contactPhone, 'contactInfo', '请输入联系人电话'],
    [isEmpty(values.invoiceType), 'invoiceType', '请选择发票类型'],
    [hasTaxRate(values.invoiceType) && isEmpty(values.invoiceTaxRate), 'invoiceTaxRate', '请输入发票税率'],
    [!values.infoList?.some(({ quotePrice }: MaterialRow) => Number(quotePrice)), 'infoList', '最少填写一个报价'],
    [values.totalPrice < 0, 'totalPrice', '当前单据总金额为负，不可提交。'],
  ]);

/** The quote as it is sent: the form over what was loaded, which for a new quote is the sheet with its own id. */
export const buildQuote = (loaded: object, values: FormValues, ids: { id: string; quoteId?: string }): SupplierQuote =>
  plainCopy({
    ...loaded,
    ...values,
    purchaseOrderId: ids.id,
    id: ids.quoteId,
    contactName: values.contactInfo.contactName,
    contactPhone: values.contactInfo.contactPhone,
    invoiceTaxRate: hasTaxRate(values.invoiceType) ? values.invoiceTaxRate : undefined,
  });
