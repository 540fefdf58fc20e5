import { useState } from 'react';
import { useRunning } from '~/components/hooks/useRunning';
import type { PlanActualRow } from '~/services/Diary/diary';

/**
 * What is asked about a tapped row of a record, with the row; `show` asks about another, or closes the answer.
 * One that comes once the screen shows another record isn't shown.
 */
export function useRowDetail<Answer>(record: unknown, ask: (row: PlanActualRow) => Promise<Answer>) {
  const [shown, setShown] = useState<{ record: unknown; row: PlanActualRow; answer: Answer }>();
  const [, run] = useRunning();
  const show = (row: PlanActualRow | undefined) => {
    if (!row) return setShown(undefined);
    run(async () => setShown({ record, row, answer: await ask(row) }));
  };
  return [shown?.record === record ? shown : undefined, show] as const;
}
