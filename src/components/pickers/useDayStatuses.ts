import { useRef, useState } from 'react';
import type { DateValue } from '~/utils/date';
import { formatDate } from '~/utils/date';
import { getMonthsToLoad } from '~/utils/dayStrip';
import { quietly } from '~/utils/quietly';

/** The records of days, loaded month by month. */
export function useDayStatuses<T extends object>(
  api: ((months: string[]) => Promise<readonly T[] | null | undefined>) | undefined,
  dateKey: keyof T,
) {
  const [statuses, setStatuses] = useState<{ readonly [dateString: string]: T }>({});
  const loaded = useRef(new Set<string>()).current;

  const load = async (months: string[]) => {
    if (!api || !months.length) return;
    const records = (await api(months)) ?? [];
    const dated = records.flatMap((record) => {
      const day = formatDate(record?.[dateKey] as DateValue);
      return day ? [[day, record] as const] : [];
    });
    for (const month of months) loaded.add(month);
    setStatuses((held) => {
      // A day whose last record was deleted is missing from the answer.
      const others = Object.entries(held).filter(([day]) => !months.includes(day.slice(0, 7)));
      return Object.fromEntries([...others, ...dated]);
    });
  };
  // Whoever failed has said so; the months are asked for again when they are next in sight.
  const tryLoad = (months: string[]) => quietly(load(months));

  return {
    statuses,
    /** Loads the months around some days, unless they are there. */
    loadAround: (dates: string[]) => tryLoad(getMonthsToLoad(dates, loaded)),
    /** Loads months again, once there is anything. */
    reload: (months: string[]) => {
      if (loaded.size) tryLoad(months);
    },
  };
}
