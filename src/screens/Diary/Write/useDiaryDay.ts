import { type RefObject, useEffect, useRef, useState } from 'react';
import { firstReports } from '~/components/form/firstReports';
import type { SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';
import { broughtBy, type DayRows, dayRowsOf, withDay, withoutDay } from './diaryRules';

interface FirstDay {
  projectId?: string;
  date?: string | null;
  /** The diary has its rows already: what was deleted from it doesn't come back. */
  isSaved: boolean;
}

/** The day that a diary is about, whose headcount comes into its form. */
export function useDiaryDay(handle: RefObject<SchemaFormHandle | null>, { projectId, date: first, isSaved }: FirstDay) {
  const { diaryStore } = useStores();
  const [date, setDate] = useState(first);
  /** What the form held of other days as it left them. */
  const left = useRef(new Map<string, DayRows>()).current;
  const rows = useLoaded(async () => {
    if (!date || left.has(date)) return left.get(date ?? '');
    if (isSaved && date === first) return undefined;
    return dayRowsOf(await diaryStore.fetchSynchData({ projectId, date }));
  }, date);

  const { data } = rows;
  useEffect(() => {
    const form = handle.current?.form;
    if (!data || !form) return;
    // It is no work of the person's.
    firstReports.run(() => form.setFieldsValue(withDay(form.getFieldsValue(), data)));
  }, [handle, data]);

  const moveTo = (day: string, values: FormValues) => {
    if (date && rows.isLoaded) left.set(date, broughtBy(values));
    setDate(day);
    handle.current?.form.setFieldsValue(withoutDay(values));
  };
  return { date, rows, moveTo };
}
