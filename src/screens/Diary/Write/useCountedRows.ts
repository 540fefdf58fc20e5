import { type RefObject, useEffect } from 'react';
import { firstReports } from '~/components/form/firstReports';
import type { SchemaFormHandle } from '~/components/form/SchemaForm';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStores } from '~/stores/useStores';
import { withCounted } from './diaryRules';

interface Day {
  projectId?: string;
  date: string;
  /** Of a diary that has its rows already: what was deleted from it doesn't come back. */
  savedDate?: string | null;
}

/** Brings the headcount of the diary's day into its form. */
export function useCountedRows(handle: RefObject<SchemaFormHandle | null>, { projectId, date, savedDate }: Day) {
  const { diaryStore } = useStores();
  const counted = useLoaded(
    async () => (date === savedDate ? undefined : diaryStore.fetchSynchData({ projectId, date })),
    date,
  );
  const { data } = counted;
  useEffect(() => {
    const form = handle.current?.form;
    if (!data || !form) return;
    const rows = withCounted(form.getFieldsValue(['workerProblems', 'machineryProblems']), data);
    // Nothing would be lost with them.
    firstReports.run(() => form.setFieldsValue(rows));
  }, [handle, data]);
  return counted;
}
