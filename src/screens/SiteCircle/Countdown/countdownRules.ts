import { push } from '~/navigation/navigate';
import type { CountdownCategory, CountdownItem } from '~/services/SiteCircle/countdown';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

export const CategoryEnums = {
  Overtimed: { category: 2, text: '已超时', textColor: '#FF1515FF' },
  UnOvertime: { category: 0, text: '未超时', textColor: '#121212FF' },
  Processed: { category: 1, text: '已处理', textColor: '#25B488FF' },
} as const;

/** In the order in which they are shown. */
export const categories = [CategoryEnums.Overtimed, CategoryEnums.UnOvertime, CategoryEnums.Processed];

export const getCategoryEnum = (category: CountdownCategory | undefined) =>
  categories.find((one) => one.category === category);

const isOvertime = (item: Partial<CountdownItem> | undefined) => (item?.days ?? 0) < 0;
export const isProcessed = (item: Partial<CountdownItem> | undefined) => item?.status === 1;

/** How far the day is, or how long it has passed; nothing where the service hasn't counted. */
export function daysOf(item: Partial<CountdownItem>) {
  if (item.days == null) return undefined;
  const isLate = isOvertime(item);
  return { prefix: isLate ? '超时' : '还有', days: Math.abs(item.days), isLate };
}

/** "StatisticsTeamPage" marks what is looked at for the team: others' work isn't begun from there. */
export type LauncherType = 'StatisticsTeamPage';

/** Opens countdowns, and the records in which they are dealt with. */
export function useCountdownLinks() {
  const root = useStores();
  const openRecord = ({ scheme }: CountdownItem) => {
    if (scheme) root.redirect(scheme, !root.checkPersonalProject());
    else Toast.show('请在Vorrim电脑端进行处理');
  };
  const openItem = (item: CountdownItem, launcherType?: LauncherType) => {
    if (item.contentType === 1) push('CountdownDetails', { data: { ...item, launcherType } });
    else if (item.contentType === 2) openRecord(item);
  };
  return { openRecord, openItem };
}
