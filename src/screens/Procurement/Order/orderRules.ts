import { faultOf } from '~/components/form/faults';
import type { FormValues } from '~/components/form/types';
import { plainCopy } from '~/utils/plainCopy';
import { namedLines } from './shared/documentRules';
import { hasTaxRate } from './shared/vocabulary';

/** What keeps the form from being sent, if anything. */
export function faultOfOrder(values: FormValues, type?: number | null) {
  const lines = namedLines(values.infoList);
  return faultOf([
    [!type, 'type', '请选择采购方式'],
    [!values.name, 'name', '请先完善单据名称'],
    [!values.arrivalDate, 'arrivalDate', '请先选择到场日期'],
    [!values.supplierInfo?.supplierId, 'supplierInfo', '请先完善供应商信息'],
    [!values.contactInfo?.contactName, 'contactInfo', '请输入联系人'],
    [!values.contactInfo?.contactPhone, 'contactInfo', '请输入电话'],
    [values.invoiceType == null, 'invoiceType', '请选择发票类型'],
    [hasTaxRate(values.invoiceType) && !String(values.invoiceTaxRate ?? ''), 'invoiceTaxRate', '请输入发票税率'],
    [!lines.length, 'infoList', '请选择材料'],
    [
      lines.some(({ consumption, price }) => !Number(consumption) || !Number(price)),
      'infoList',
      '请填写完整数量和单价',
    ],
    [values.totalPrice < 0, 'totalPrice', '当前单据总金额为负，不可提交。'],
  ]);
}

/** The order as it is sent: the form over `base`, and over both what the screen knows. */
export function buildOrder(base: object | null | undefined, form: FormValues, known: object) {
  const { supplierInfo, contactInfo, ...values } = form;
  return plainCopy({
    // Below all else: a supplier has a name and remarks of its own.
    ...supplierInfo,
    ...base,
    ...values,
    infoList: namedLines(values.infoList),
    supplierId: supplierInfo.supplierId,
    supplierName: supplierInfo.supplierName,
    contactName: contactInfo.contactName,
    contactPhone: contactInfo.contactPhone,
    invoiceTaxRate: hasTaxRate(values.invoiceType) ? values.invoiceTaxRate : undefined,
    ...known,
  });
}
