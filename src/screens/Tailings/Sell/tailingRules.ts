import type { TailingBody, TailingItem } from '~/services/Tailings/tailing';
import { decimal, isMissing, isPositive } from '~/utils/amounts';
import { addressOf } from '~/utils/files';

export const MAX_PHOTOS = 9;

/** What saving goes along with. What is offered has to be there. */
export type SavingKind = 'add' | 'edit' | 'putOnSale' | 'takeOffSale';

interface TailingValues {
  tailingsName?: string | null;
  number?: string | null;
  unit?: string | null;
  model?: string | null;
  brand?: string | null;
  remark?: string | null;
  photoUrl?: readonly string[] | null;
}

/** What the form starts with. */
export const valuesOf = (item?: TailingItem): TailingValues => ({
  ...item,
  number: String(item?.number ?? ''),
  photoUrl: (item?.photoUrl ?? []).map(addressOf).filter((url) => url !== undefined),
});

/** The first thing that keeps the tailing from being saved, and the field that it is about. */
export function checkTailing(
  values: TailingValues,
  kind: SavingKind,
): [field: keyof TailingValues, message: string] | undefined {
  const isOffered = kind === 'add' || kind === 'putOnSale';
  if (!values.photoUrl?.length) return ['photoUrl', '请上传尾料照片'];
  if (!values.tailingsName?.trim()) return ['tailingsName', '请选择尾料名称'];
  if (isOffered && !isPositive(values.number)) return ['number', '请输入大于0的数量'];
  if (isMissing(values.number)) return ['number', '请输入数量'];
  if (!values.unit?.trim()) return ['unit', '请输入尾料单位'];
}

export const bodyOf = (values: TailingValues): TailingBody => ({
  tailingsName: values.tailingsName ?? '',
  number: isMissing(values.number) ? '' : decimal(values.number).toFixed(),
  unit: values.unit ?? '',
  brand: values.brand ?? '',
  model: values.model ?? '',
  remark: values.remark ?? '',
  photoUrl: values.photoUrl ?? [],
});

/** Whether somebody can be called. */
export const isContact = (name: string, phone: string) =>
  name.trim() !== '' && phone.trim() !== '' && phone.trim().length < 12;
