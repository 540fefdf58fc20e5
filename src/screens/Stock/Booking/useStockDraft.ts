import { useEffect, useState } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import type { StockKind } from '~/screens/Stock/shared/kinds';
import type { StockDocument } from '~/services/Stock/stock';
import { type PendingDocument, StockDraft } from '~/stores/Stock/StockDraft';
import { useStores } from '~/stores/useStores';

/** The document of the screen below, or a new one. */
export function useStockDraft(
  { way, type }: StockKind,
  given: StockDraft | undefined,
  saved?: StockDocument,
  begin?: () => PendingDocument,
) {
  const { kinds } = useStores()[way.store];
  const project = useFormProject(given?.project, saved);
  const [draft] = useState(() => given ?? new StockDraft(kinds[type], project, begin?.()));
  useEffect(() => {
    draft.screens += 1;
    return () => {
      draft.screens -= 1;
    };
  }, [draft]);
  return draft;
}

/** Whoever leaves the last screen that shows the document is asked first. */
export const useDraftGuard = (draft: StockDraft) =>
  useLeaveGuard(() => draft.isChanged && draft.screens === 1 && confirmLoss(), {
    mayHoldWork: () => draft.isChanged,
  });
