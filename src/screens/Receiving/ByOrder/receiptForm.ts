import type { Fault } from '~/components/form/faults';
import type { FormValues } from '~/components/form/types';
import { namedRows } from '~/screens/Material/shared/rows';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import type { MaterialReceiptRecord, ReceivedSupplier } from '~/services/Receiving/receiving';
import { decimal, isNothing, sumOf } from '~/utils/amounts';

export const titleOf = (name: string | null | undefined) => `${name ?? ''}收料单`;

const supplierOf = ({ supplierId, supplierName }: ReceivedSupplier) =>
  supplierId ? { supplierId, supplierName } : undefined;

/** What the delivery note should come to: materials and extra fees, without what a third party is paid. */
export const totalsOf = ({ itemInfoList, receiptCostRemarkList }: FormValues) => [
  sumOf(namedRows(itemInfoList), 'totalPrice'),
  sumOf<FormValues>(receiptCostRemarkList, 'remarkCost'),
];

/** An order as if all of it had come. */
export function valuesOfOrder(order: CallOrder): FormValues {
  const itemInfoList = order.itemsList?.map((row) => ({
    ...row,
    receiptCount: row.calledCount,
    totalPrice: decimal(row.calledCount).times(decimal(row.price)).toNumber(),
  }));
  return {
    ...order,
    name: order.callOrderName,
    supplierInfo: supplierOf(order),
    itemInfoList,
    deliverOrderAmount: sumOf(totalsOf({ itemInfoList })) || undefined,
  };
}

/** A receipt in the groups that the form edits. */
export function valuesOfReceipt(receipt: MaterialReceiptRecord): FormValues {
  const { signTime, signerId, signer, deliverWatermarkImages, deliverImages, approachImages } = receipt;
  const { remark, qualityRemark, qualityImages, receiptCostRemarkList } = receipt.receiptRemark ?? {};
  return {
    ...receipt,
    supplierInfo: supplierOf(receipt),
    dateUserInfo: { signTime, signerInfo: [{ userId: signerId, orgName: signer }] },
    deliverImagesInfo: { deliverWatermarkImages, deliverImages },
    approachImagesInfo: { approachImages },
    qualityImagesInfo: { qualityImages, qualityRemark },
    remark,
    receiptCostRemarkList,
  };
}

/** The first thing that keeps the receipt from being sent. */
export function faultOfReceipt(values: FormValues): Fault | undefined {
  const rows = namedRows(values.itemInfoList);
  if (!values.name) return ['name', '请先完善单据名称'];
  if (!values.supplierInfo?.supplierId) return ['supplierInfo', '请先完善供应商信息'];
  if (!rows.length) return ['itemInfoList', '请选择材料'];
  if (rows.some(({ receiptCount }) => isNothing(receiptCount))) return ['itemInfoList', '请填写完整数量'];
  if (!values.deliverImagesInfo?.deliverWatermarkImages?.length) return ['deliverImagesInfo', '请上传送货单照片'];
}

type Context = Pick<MaterialReceiptRecord, 'projectId' | 'projectName' | 'calledOrderId' | 'receiptOrderId'>;

/** The groups laid flat; the service gets the groups themselves as well. */
export function toReceipt(values: FormValues, { projectId, projectName, ...ids }: Context): MaterialReceiptRecord {
  const { dateUserInfo, deliverImagesInfo, approachImagesInfo, qualityImagesInfo } = values;
  const signer = dateUserInfo?.signerInfo?.[0];
  return {
    ...values,
    projectId,
    projectName,
    ...values.supplierInfo,
    signTime: dateUserInfo?.signTime,
    signerId: signer?.userId,
    signer: signer?.orgName || signer?.userName,
    deliverWatermarkImages: deliverImagesInfo?.deliverWatermarkImages,
    deliverImages: deliverImagesInfo?.deliverImages,
    approachImages: approachImagesInfo?.approachImages,
    receiptRemark: {
      remark: values.remark,
      qualityRemark: qualityImagesInfo?.qualityRemark,
      qualityImages: qualityImagesInfo?.qualityImages,
      receiptCostRemarkList: values.receiptCostRemarkList,
    },
    itemInfoList: namedRows(values.itemInfoList),
    ...ids,
  };
}
