import { useRef } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { NO_CONTRACT, type PayScope } from '~/services/Payment/payRequest';
import { useStores } from '~/stores/useStores';
import { PayType } from '../vocabulary';
import type { RequestStart } from './requestValues';

/** What is left to deduct of the advances to the payee and contract that are chosen now, and to no other. */
export function useAvailableAdvance({ type, loaded }: RequestStart, scope: PayScope) {
  const { paymentRequestStore, loading: cover } = useStores();
  const { projectId, contractId, supplierId, applyId } = scope;
  const query = { projectId, contractId, supplierId, applyId };
  const ask = async () =>
    type === PayType.SUPPLIER && supplierId ? paymentRequestStore.fetchAdvanceAmount(query) : undefined;
  const asked = useRef<ReturnType<typeof ask>>(undefined);
  const { data, isLoaded, loading, reload } = useLoaded(() => {
    asked.current = ask();
    return asked.current;
  }, query);

  const isAsSaved = supplierId === loaded?.supplierId && contractId === (loaded?.contractId || NO_CONTRACT);
  const advance = data ?? (isAsSaved ? loaded?.advanceAmount : undefined);

  /** Waits for a lookup that runs and repeats one that failed, covered, so that the payee stays the one asked about. */
  const forSubmit = async () => {
    if (isLoaded) return advance;
    if (loading !== 1) reload();
    const answer = asked.current?.catch(() => undefined);
    cover.setFullLoading(answer);
    return (await answer) ?? advance;
  };
  return { advance, forSubmit };
}
