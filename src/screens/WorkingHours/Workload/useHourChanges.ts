import dayjs from 'dayjs';
import { useMemo, useState } from 'react';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { confirmBySystem } from '~/native/systemDialog';
import { startDay } from '~/screens/WorkingHours/shared/startDay';
import { LOCKED, type WorkloadDay, type WorkloadMonth } from '~/services/WorkingHours/workload';
import { type Changes, type HourKind, withChange } from './changes';

const NO_CHANGES: Changes = {};

/** The day that is being looked at, what is recorded of its month, and the hours that are to change. */
export function useHourChanges(load: (month: string) => Promise<WorkloadMonth>, startMonth?: string) {
  const [day, select] = useState(() => startDay(startMonth));
  const [changes, setChanges] = useState(NO_CHANGES);
  const month = day.slice(0, 7);
  const { data, isLoaded, loading, reload } = useLoaded(() => load(month), month);
  const known = useMemo(() => Object.fromEntries((data?.list ?? []).map((one) => [one.date, one])), [data]);
  const isChanged = Object.keys(changes).length > 0;
  useLeaveGuard(() => isChanged && confirmBySystem('', '返回后将丢失修改内容，是否继续？'), {
    mayHoldWork: () => isChanged,
  });

  return {
    day,
    select,
    month,
    known,
    updates: data?.updateInfo ?? [],
    loading: isLoaded ? 0 : loading,
    reload,
    changes,
    isChanged,
    /** Until the month has come nobody knows what is locked. */
    canChange: isLoaded && known[day]?.auditStatus !== LOCKED,
    change: (kind: HourKind, value: number, recorded?: WorkloadDay) =>
      setChanges((before) => withChange(before, day, kind, value, recorded)),
    forget: () => setChanges(NO_CHANGES),
    /** The neighbouring month, with all changes made so far. */
    swipe: (step: 1 | -1) => select(dayjs(`${month}-01`).add(step, 'month').format('YYYY-MM-DD')),
    /** For the month bar: another month begins without changes. */
    askToDrop: () => isChanged && confirmBySystem('', '切换月份后将丢失修改内容，是否继续？'),
    goTo: (next: string) => {
      setChanges(NO_CHANGES);
      select(`${next}-01`);
    },
  } as const;
}

export type HourChanges = ReturnType<typeof useHourChanges>;
