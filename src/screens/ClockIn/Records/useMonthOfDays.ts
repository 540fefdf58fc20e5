import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { failureOf } from '~/framework/loading';
import { monthBeside } from '~/screens/ClockIn/shared/MonthBar';
import type { AttendanceDay } from '~/services/ClockIn/attendance';
import { useStores } from '~/stores/useStores';

type Marks = Readonly<Record<string, AttendanceDay>>;

const NO_MARKS: Marks = {};

/** The selected day with the marks of its month. A month that can't be loaded leads back to the one before. */
export function useMonthOfDays(start: string | undefined) {
  const { attendanceStore } = useStores();
  const [day, select] = useState(() => dayjs(start || undefined).format('YYYY-MM-DD'));
  const month = day.slice(0, 7);
  const { data, isLoaded, loading, reload } = useLoaded(
    () => attendanceStore.fetchAttendanceCalender({ month }),
    month,
  );

  const last = useRef<{ day: string; marks: Marks }>(undefined);
  if (isLoaded) last.current = { day, marks: data ?? NO_MARKS };
  const isLast = last.current?.day.startsWith(month);

  const hasFailed = Boolean(failureOf(loading));
  useEffect(() => {
    if (hasFailed && last.current && !isLast) select(last.current.day);
  }, [hasFailed, isLast]);

  return {
    day,
    select,
    step: (by: 1 | -1) => select(`${monthBeside(month, by)}-01`),
    marks: (isLast && last.current?.marks) || NO_MARKS,
    /** Of a month that has never come. */
    loading: isLast ? 0 : loading,
    reload,
  } as const;
}
