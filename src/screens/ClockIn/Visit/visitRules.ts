import type { VisitPhoto, VisitRecord } from '~/services/ClockIn/visit';
import { formatDate } from '~/utils/date';

/** The two photos of a visit, by the `type` that the service keeps. */
export const photoSlots = [
  { type: '0', label: '进门' },
  { type: '1', label: '出门' },
] as const;

const isFilled = (text: unknown) => typeof text === 'string' && text.trim() !== '';

/** What keeps a visit from being submitted, in the order in which the form has it. */
export function faultOf(record: VisitRecord) {
  if (!isFilled(record.visitCompanyName)) return '请输入企业名称';
  if (!isFilled(record.address)) return '请输入企业地址';
  if (!record.result) return '请选择企业意向';
  if (!isFilled(record.contactPerson)) return '请输入企业联系人';
  if (!record.contactPost) return '请选择联系人职位';
  if ((record.images?.length ?? 0) < photoSlots.length) return '请上传规定图片';
  if (!isFilled(record.summary)) return '请输入工作总结';
  return undefined;
}

export const photosOf = ({ images }: VisitRecord, type: string) =>
  (images ?? []).filter((photo) => String(photo.type) === type);

/** The photos taken before the form opened: the first at the entry, a second at the exit. */
export const firstPhotos = (urls: readonly string[] = [], time?: number): VisitPhoto[] =>
  urls.slice(0, photoSlots.length).map((url, i) => ({ type: photoSlots[i].type, url, time }));

export const visitTime = (date: VisitRecord['visitDate']) =>
  date ? String(formatDate(date, 'YYYY-MM-DD HH:mm:ss')) : undefined;

export const placeOf = ({ province, city, area }: VisitRecord, mark: string) =>
  [province, city, area].filter(Boolean).join(mark);
