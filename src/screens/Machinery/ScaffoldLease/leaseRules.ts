import type { Fault } from '~/components/form/faults';
import type { FormValues } from '~/components/form/types';
import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import type { MaterialRow } from '~/services/Material/material';
import { CompareNum } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { isEmpty } from '~/utils/objects';
import type { Kind } from './kinds';
import { kindOf, TypeConfig } from './kinds';

export const namedItems = (rows?: readonly MaterialRow[] | null) => (rows ?? []).filter((row) => row.materialName);

/** What the form holds of a document. Its items lie under one name, whichever the kind. */
export function toValues(doc: ScaffoldLeaseDoc): FormValues {
  const { supplierId, supplierName, supplierContact, supplierPhone, purchaseUnitName, creatorId, creatorName } = doc;
  const nature = kindOf(doc);
  return {
    nature,
    name: doc.name,
    date: formatDate(doc.date),
    supplierInfo: { supplierId, supplierName },
    contactInfo: { supplierContact, supplierPhone },
    purchaseUnitInfo: {
      purchaseUnitName,
      creatorName,
      creatorInfo: creatorId ? [{ userId: creatorId, userName: creatorName }] : [],
    },
    items: doc[TypeConfig[nature].listKey],
    otherFees: doc.otherFees,
    evidenceImage: doc.evidenceImage,
  };
}

/** The first thing that keeps the document from being sent. */
export function faultOfLease({ nature, name, supplierInfo, contactInfo, date, items }: FormValues): Fault | undefined {
  const rows = namedItems(items);
  if (!nature) return ['nature', '请选择登记单类型'];
  if (!name?.trim()) return ['name', '请先完善单据名称'];
  if (!supplierInfo?.supplierId) return ['supplierInfo', '请先完善出租商信息'];
  if (!contactInfo?.supplierContact) return ['contactInfo', '请输入联系人'];
  if (!contactInfo.supplierPhone) return ['contactInfo', '请输入电话'];
  if (!date) return ['date', `请选择${TypeConfig[nature as Kind].dateText}`];
  if (!rows.length) return ['items', '请选择租赁物'];
  if (nature === '2' && rows.some((row) => (CompareNum(row.count, row.remainingQuantity) ?? 0) > 0)) {
    return ['items', '数量不能超过剩余数量'];
  }
  if (rows.some((row) => isEmpty(row.count))) return ['items', '请填写完整数量'];
  if (nature === '3' && rows.some((row) => !row.repairName)) return ['items', '请选择维修内容'];
}

export function buildLease(
  { supplierInfo, contactInfo, purchaseUnitInfo, items, ...values }: FormValues,
  { id, projectId, projectName }: ScaffoldLeaseDoc,
): ScaffoldLeaseDoc {
  const creator = purchaseUnitInfo?.creatorInfo?.[0];
  return {
    ...values,
    ...supplierInfo,
    ...contactInfo,
    ...purchaseUnitInfo,
    // A lessor's record has members of these names too.
    id,
    projectId,
    projectName,
    name: values.name,
    nature: values.nature,
    creatorName: creator?.userName,
    creatorId: creator?.userId,
    [TypeConfig[values.nature as Kind].listKey]: namedItems(items),
  };
}
