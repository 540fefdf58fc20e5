import { getToday } from '~/utils/date';

/** The day with which somebody's calendar begins: of the day or month that was on screen before, else today. */
export function startDay(shown = '') {
  const today = getToday();
  if (today.startsWith(shown)) return today;
  return shown.length === 'YYYY-MM'.length ? `${shown}-01` : shown;
}
