import { useState } from 'react';
import { useRunning } from '~/components/hooks/useRunning';
import type { PlanActualRow } from '~/services/diary';

/** What is asked about a tapped row, with the row; `show` asks about another, or closes the answer. */
export function useRowDetail<Answer>(ask: (row: PlanActualRow) => Promise<Answer>) {
  const [shown, setShown] = useState<{ row: PlanActualRow; answer: Answer }>();
  const [, run] = useRunning();
  const show = (row: PlanActualRow | undefined) => {
    if (!row) return setShown(undefined);
    run(async () => setShown({ row, answer: await ask(row) }));
  };
  return [shown, show] as const;
}
