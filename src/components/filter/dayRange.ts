import { Toast } from '~/utils/feedback';

/** Whether a filter may ask for these days, either of which may be missing. One that ends before it begins is refused. */
export function mayAskFor(start?: string | null, end?: string | null) {
  const isReversed = Boolean(start && end && end < start);
  if (isReversed) Toast.show('开始日期不能晚于结束日期');
  return !isReversed;
}
