import { useLoaded } from '../../../components/hooks/useLoaded';
import { NO_CONTRACT, type PayScope } from '../../../services/paymentRequest';
import { useStores } from '../../../stores/useStores';
import { PayType } from '../vocabulary';
import type { RequestStart } from './requestValues';

/** What is left to deduct of the advances to the payee and contract that are chosen now, and to no other. */
export function useAvailableAdvance({ type, loaded }: RequestStart, scope: PayScope) {
  const { paymentRequestStore } = useStores();
  const { projectId, contractId, supplierId, applyId } = scope;
  const query = { projectId, contractId, supplierId, applyId };
  const ask = async () =>
    type === PayType.SUPPLIER && supplierId ? paymentRequestStore.fetchAdvanceAmount(query) : undefined;
  const { data, isLoaded } = useLoaded(ask, query);

  const isAsSaved = supplierId === loaded?.supplierId && contractId === (loaded?.contractId || NO_CONTRACT);
  const advance = data ?? (isAsSaved ? loaded?.advanceAmount : undefined);
  return {
    advance,
    /** Asks once more where the lookup still runs or has failed. */
    forSubmit: async () => (isLoaded ? advance : ((await ask().catch(() => undefined)) ?? advance)),
  };
}
