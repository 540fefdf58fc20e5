import type { MaterialRow } from '~/services/Material/material';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { isPositive } from '~/utils/amounts';
import { addressOf, type UploadedFile } from '~/utils/files';
import type { OfProject } from './routes';

/** The `source` of call orders, which share their endpoints with piecemeal purchases. */
export const CALL_ORDER = 2;

const materialsOf = ({ itemsList }: CallOrder) =>
  (itemsList ?? []).filter((row) => !row.isEdit && !row.isShowEmptyTable);

/** The first thing that keeps the order from being registered. */
export function faultOfRegistration(values: CallOrder) {
  const rows = materialsOf(values);
  if (!values.supplierId) return '请先选择供应商';
  if (!values.approachDate) return '请选择进场时间';
  if (!rows.length) return '请选择材料';
  if (rows.some(({ calledCount }) => !isPositive(calledCount))) return '请输入叫料数量';
}

type Photo = UploadedFile & { size?: number; uploadTime?: number };

const toPhoto = (photo: Photo, index: number): Photo =>
  photo.name && photo.size && photo.uploadTime
    ? photo
    : { url: addressOf(photo) as string, name: `图片${index + 1}.png`, uploadTime: Date.now() + 1 };

export function bodyOf(values: CallOrder, project: OfProject): CallOrder {
  const { id, approachDate, supplierId, supplierName, remark } = values;
  const itemsList = materialsOf(values).map(
    (row): MaterialRow => (row.images?.length ? { ...row, images: row.images.map(toPhoto) } : row),
  );
  return { id, source: CALL_ORDER, ...project, approachDate, supplierId, supplierName, itemsList, remark };
}
